/*
 * Edits the artwork layers in the form below the cover. The selected place in the draft decides
 * which layer gets controls, and each edit goes through the design functions with that place, not
 * with a layer object. Hidden layers stay in the array and keep their place, so they are still
 * counted in the title and can be brought back by number.
 */
import type { MerchLayer } from '../../../core/record/merch';
import { Amount } from '../../../ui/amount';
import { Chip } from '../../../ui/chip';
import { SectionTitle } from '../../../ui/section-title';
import { Swatches } from '../../../ui/swatches';
import { TextField } from '../../../ui/text-field';
import { addLayer, changeLayer, moveLayer, removeLayer } from './design';
import { STICKERS, TEXT_COLORS } from './design.data';
import { draft, type MerchDraft } from './draft';

const NAMES = { text: 'Text', image: 'Image', sticker: 'Sticker' };

/** Lets the player edit the texts, photos and stickers on a cover. */
export function Layers({ product }: { product: MerchDraft }) {
  const { merchLayers: layers = [], layer: selected, hasStickers } = product;
  // Undefined when there are no layers or when the selected place matches none, and then the
  // controls are left out. Being hidden is not checked here, so a selected layer keeps its
  // controls while it is hidden.
  const layer = layers[selected];
  // Bringing a layer back also selects it, so that its controls open without a second tap.
  const show = (place: number) => {
    changeLayer(place, { hidden: false });
    draft.change({ layer: place });
  };
  return (
    <>
      <SectionTitle title="Artwork layers" aside={String(layers.length)} />
      <p class="mb-3 text-ink-2">Tap a layer, then drag it on the cover.</p>
      {hasStickers && (
        <div class="mb-3 flex flex-wrap gap-2">
          {STICKERS.map(([ref, label]) => (
            <Chip key={ref} onClick={() => addLayer({ kind: 'sticker', ref })}>
              {label}
            </Chip>
          ))}
        </div>
      )}
      {layer && <LayerControls layer={layer} place={selected} />}
      <div class="flex flex-wrap gap-2 [&:not(:empty)]:mt-3">
        {layers.map(
          ({ kind, hidden }, place) =>
            hidden && (
              <Chip key={place} onClick={() => show(place)}>
                {`Show hidden ${kind} ${place + 1}`}
              </Chip>
            ),
        )}
      </div>
      {layers.length === 0 && (
        <p class="card small">Use + on the preview to add text, an image, or a sticker.</p>
      )}
    </>
  );
}

/**
 * Just one layer is edited at a time, which is why the text field can have a fixed id.
 */
function LayerControls({ layer, place }: { layer: MerchLayer; place: number }) {
  // These defaults fill the controls for a layer that lacks the fields. They are not written to
  // the layer until the player changes something.
  const { kind, text = '', color = '#111111', scale = 1, opacity = 1 } = layer;
  const change = (fields: Partial<MerchLayer>) => changeLayer(place, fields);
  // The layer stores parts of one, but the player sees percent. A scale of 1 shows as 100, and
  // choosing 150 stores 1.5. The limits are in percent too, so size runs from 0.2 to 3 and opacity
  // from 0 to 1. The second entry is the name of the field to write, so it must match the one in
  // MerchLayer.
  const shares = [
    ['Size', 'scale', scale, 20, 300],
    ['Opacity', 'opacity', opacity, 0, 100],
  ] as const;
  return (
    <div class="card">
      <div class="flex items-center justify-between">
        <b>{NAMES[kind]} layer</b>
        <button type="button" class="finger font-[680] text-down" onClick={() => removeLayer(place)}>
          Remove
        </button>
      </div>
      {kind === 'text' && (
        <>
          <TextField
            id="layer-text"
            label="Text"
            placeholder="TEXT"
            isOneLine
            longest={60}
            value={text}
            onChange={(typed) => change({ text: typed })}
          />
          <p class="label mt-3 mb-2">Text color</p>
          <div class="mb-3">
            <Swatches
              colours={TEXT_COLORS}
              current={color}
              of="Text color"
              onChange={(colour) => change({ color: colour })}
            />
          </div>
        </>
      )}
      {shares.map(([label, field, value, least, most]) => (
        <Amount
          key={field}
          label={label}
          least={least}
          most={most}
          value={value * 100}
          onChange={(percent) => change({ [field]: percent / 100 })}
        />
      ))}
      <div class="flex flex-wrap gap-2">
        <Chip onClick={() => moveLayer(place, -1)}>Send back</Chip>
        <Chip onClick={() => moveLayer(place, 1)}>Bring forward</Chip>
        <Chip onClick={() => change({ hidden: true })}>Hide</Chip>
      </div>
    </div>
  );
}

import type { MerchLayer } from '../../../core/record/merch';
import { Amount } from '../../../ui/amount';
import { Chip } from '../../../ui/chip';
import { SectionTitle } from '../../../ui/section-title';
import { Swatches } from '../../../ui/swatches';
import { TextField } from '../../../ui/text-field';
import { addLayer, changeLayer, moveLayer, removeLayer, upload } from './design';
import { STICKERS, TEXT_COLORS } from './design.data';
import type { MerchDraft } from './draft';
import { Remove } from './remove';

interface LayersProps {
  product: MerchDraft;
  selected: number;
  select: (layer: number) => void;
}

const NAMES = { text: 'Text', image: 'Image', sticker: 'Sticker' };

/** Lets the player edit the texts, photos and stickers on a cover. */
export function Layers({ product, selected, select }: LayersProps) {
  const { merchLayers: layers = [], designImg } = product;
  const layer = layers[selected];
  const add = (fields: MerchLayer) => select(addLayer(fields));
  return (
    <>
      <SectionTitle title="Artwork layers" aside={layers.length > 0 && layers.length} />
      <p class="mb-3 text-ink-2">
        {layers.length > 0
          ? 'Tap a layer, then drag it on the cover.'
          : 'Add text, an image, or a sticker to the cover.'}
      </p>
      <div class="flex flex-wrap gap-2">
        <Chip
          isOn={false}
          onClick={() => add({ kind: 'text', text: 'NEW TEXT', color: designImg ? '#ffffff' : '#111111' })}
        >
          + Text
        </Chip>
        <Chip isOn={false} onClick={() => upload((src) => add({ kind: 'image', src }))}>
          + Image
        </Chip>
        {STICKERS.map(([ref, label]) => (
          <Chip key={ref} isOn={false} onClick={() => add({ kind: 'sticker', ref })}>
            + {label}
          </Chip>
        ))}
      </div>
      {layers.length > 0 && (
        <div class="mt-3 flex flex-wrap gap-2">
          {layers.map(({ kind, hidden }, place) => (
            <Chip key={place} isOn={place === selected} onClick={() => select(place)}>
              {NAMES[kind]} {place + 1}
              {hidden && ' · hidden'}
            </Chip>
          ))}
        </div>
      )}
      {layer && <LayerControls layer={layer} place={selected} select={select} />}
    </>
  );
}

interface LayerControlsProps {
  layer: MerchLayer;
  place: number;
  select: (layer: number) => void;
}

function LayerControls({ layer, place, select }: LayerControlsProps) {
  const { kind, text = '', color = '#111111', scale = 1, opacity = 1, hidden = false } = layer;
  const change = (fields: Partial<MerchLayer>) => changeLayer(place, fields);
  const shares = [
    ['Size', 'scale', scale, 20, 300],
    ['Opacity', 'opacity', opacity, 0, 100],
  ] as const;
  return (
    <div class="card mt-3">
      <div class="flex items-center justify-between">
        <b>{NAMES[kind]} layer</b>
        <Remove label="Remove layer" onClick={() => select(removeLayer(place))} />
      </div>
      {kind === 'text' && (
        <>
          <TextField
            id="layer-text"
            label="Text"
            placeholder="TEXT"
            longest={60}
            value={text}
            onChange={(typed) => change({ text: typed })}
          />
          <div class="my-3">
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
        <Chip isOn={false} onClick={() => select(moveLayer(place, -1))}>
          Send back
        </Chip>
        <Chip isOn={false} onClick={() => select(moveLayer(place, 1))}>
          Bring forward
        </Chip>
        <Chip isOn={hidden} onClick={() => change({ hidden: !hidden })}>
          {hidden ? 'Show' : 'Hide'}
        </Chip>
      </div>
    </div>
  );
}

/*
 * Draws the rail of layer buttons beside the cover and the menu that adds new layers. It holds no
 * state of its own: the layers, the selected place and both open flags come from the product
 * passed in. Clicks go to draft.change or addLayer, so a button looks different only once the
 * changed draft is passed in again.
 */
import type { MerchLayer } from '../../../core/record/merch';
import { Cover } from '../../../ui/cover';
import { addLayer, upload } from './design';
import { STICKERS } from './design.data';
import { draft, type MerchDraft } from './draft';
import css from './studio.module.css';

/** Adds and selects layers right beside the cover. */
export function LayerRail({ product }: { product: MerchDraft }) {
  // A layer is known by its place in the array, not by an id. Key, label and pressed state all
  // follow that place, so they shift when layers are moved or removed.
  const { merchLayers: layers = [], layer: selected, isAdding, hasStickers } = product;
  // Text adds a layer at once, and Image waits until upload hands over a picture. Stickers adds
  // nothing: it closes this list and flips hasStickers, so the sticker names take its place.
  const kinds = [
    ['Text', () => addLayer({ kind: 'text', text: 'NEW TEXT', color: '#111111' })],
    ['Image', () => upload((src) => addLayer({ kind: 'image', src }))],
    ['Stickers', () => draft.change({ isAdding: false, hasStickers: !hasStickers })],
  ] as const;
  return (
    <>
      {layers.length > 0 && (
        <fieldset aria-label="Design layers" class={css.rail}>
          {layers.map((layer, place) => (
            <button
              key={place}
              type="button"
              aria-label={`Select ${layer.kind} layer ${place + 1}`}
              aria-pressed={place === selected}
              onClick={() => draft.change({ layer: place })}
            >
              <Thumbnail layer={layer} />
            </button>
          ))}
        </fieldset>
      )}
      <div class={css.adding}>
        <button
          type="button"
          aria-label="Add a design layer"
          aria-expanded={isAdding}
          class={css.add}
          onClick={() => draft.change({ isAdding: !isAdding })}
        >
          {isAdding ? '×' : '+'}
        </button>
        <div class={css.offered}>
          {isAdding &&
            kinds.map(([name, add]) => (
              <button key={name} type="button" onClick={add}>
                {name}
              </button>
            ))}
          {hasStickers &&
            STICKERS.map(([ref, , name]) => (
              <button key={ref} type="button" onClick={() => addLayer({ kind: 'sticker', ref })}>
                {name}
              </button>
            ))}
        </div>
      </div>
    </>
  );
}

function Thumbnail({ layer: { kind, src, ref } }: { layer: MerchLayer }) {
  // An image layer without a source falls through to the signs below, where it gets the same star
  // as a sticker.
  if (kind === 'image' && src) return <Cover src={src} size={30} />;
  return <span aria-hidden="true">{kind === 'text' ? 'T' : ref === 'ripped' ? '▥' : '✦'}</span>;
}

import { useState } from 'preact/hooks';
import type { MerchLayer } from '../../../core/record/merch';
import { Cover } from '../../../ui/cover';
import { addLayer, upload } from './design';
import { STICKERS } from './design.data';
import { draft, type MerchDraft } from './draft';
import css from './studio.module.css';

export interface LayersProps {
  product: MerchDraft;
  /** Whether the stickers are offered. */
  hasStickers: boolean;
  showStickers: (isOn: boolean) => void;
}

/** Adds and selects layers right beside the cover. */
export function LayerRail({ product, hasStickers, showStickers }: LayersProps) {
  const [isOpen, open] = useState(false);
  const { merchLayers: layers = [], layer: selected } = product;
  const then = (act: () => unknown) => () => {
    open(false);
    act();
  };
  const kinds = [
    ['Text', () => addLayer({ kind: 'text', text: 'NEW TEXT', color: '#111111' })],
    ['Image', () => upload((src) => addLayer({ kind: 'image', src }))],
    ['Stickers', () => showStickers(!hasStickers)],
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
        {isOpen &&
          kinds.map(([name, add]) => (
            <button key={name} type="button" onClick={then(add)}>
              {name}
            </button>
          ))}
        {!isOpen &&
          hasStickers &&
          STICKERS.map(([ref, , name]) => (
            <button
              key={ref}
              type="button"
              onClick={() => {
                showStickers(false);
                addLayer({ kind: 'sticker', ref });
              }}
            >
              {name}
            </button>
          ))}
        <button
          type="button"
          aria-label="Add a design layer"
          aria-expanded={isOpen}
          class={css.add}
          onClick={() => open(!isOpen)}
        >
          {isOpen ? '×' : '+'}
        </button>
      </div>
    </>
  );
}

function Thumbnail({ layer: { kind, src, ref } }: { layer: MerchLayer }) {
  if (kind === 'image' && src) return <Cover src={src} size={30} />;
  return <span aria-hidden="true">{kind === 'text' ? 'T' : ref === 'ripped' ? '▥' : '✦'}</span>;
}

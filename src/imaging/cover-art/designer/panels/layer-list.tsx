import { drawn } from '../../../../i18n/sentence';
import { Chip } from '../../../../ui/chip';
import { EmptyState } from '../../../../ui/empty-state';
import { Icon } from '../../../../ui/icon';
import { useLive } from '../../../../ui/use-live';
import type { CoverDesign, ImageLayer, ShapeLayer, TextLayer } from '../design';
import css from '../designer.module.css';
import { choose, chosen, duplicateLayer, KINDS, type Kind, type Layer, moveLayer } from '../edit';
import { SHAPES } from '../paint/shapes';
import type { PanelProps } from './pieces';
import { ShapeSign } from './shape-sign';

export function LayersPanel({ design }: PanelProps) {
  const now = useLive(chosen);
  const isEmpty = KINDS.every((kind) => design[kind].length === 0);
  if (isEmpty) return <EmptyState icon="layer-group" title="No layers yet" />;
  return (
    <>
      <LayerList design={design} kinds={KINDS} />
      {now && (
        <Chip isOn={false} onClick={() => duplicateLayer(now)}>
          Duplicate Selected Layer
        </Chip>
      )}
    </>
  );
}

/** The layers as they lie on the cover, the topmost first. */
export function LayerList({ design, kinds }: { design: CoverDesign; kinds: readonly Kind[] }) {
  const now = useLive(chosen);
  const rows = kinds.flatMap((kind) => design[kind].map((layer, place) => ({ kind, layer, place })));
  return (
    <ul class={css.layers}>
      {rows.toReversed().map(({ kind, layer, place }) => {
        const name = nameOf(kind, layer, place);
        return (
          <li key={layer.id} class={layer.id === now?.id ? css.isChosen : ''}>
            <button type="button" class={css.layer} onClick={() => choose(kind, layer.id)}>
              <Sign kind={kind} layer={layer} />
              <span dir="auto" class="min-w-0 flex-1 truncate text-left">
                {name}
              </span>
            </button>
            {([1, -1] as const).map((by) => (
              <button
                key={by}
                type="button"
                aria-label={by > 0 ? drawn`Up: ${name}` : drawn`Down: ${name}`}
                disabled={!design[kind][place + by]}
                class={css.step}
                onClick={() => moveLayer({ kind, id: layer.id }, by)}
              >
                <Icon name={by > 0 ? 'chevron-up' : 'chevron-down'} />
              </button>
            ))}
          </li>
        );
      })}
    </ul>
  );
}

function nameOf(kind: Kind, layer: Layer, place: number): string {
  if (kind === 'texts') return (layer as TextLayer).text.trim() || `Text ${place + 1}`;
  if (kind === 'images') return `Image ${place + 1}`;
  const { type, label } = layer as ShapeLayer;
  const [, name] = SHAPES.find(([each]) => each === type) ?? [];
  return label ? `${name} “${label}”` : `${name} ${place + 1}`;
}

const Sign = ({ kind, layer }: { kind: Kind; layer: Layer }) => (
  <span class={css.thumb}>
    {kind === 'images' ? (
      <img src={(layer as ImageLayer).src} alt="" />
    ) : kind === 'shapes' ? (
      <ShapeSign type={(layer as ShapeLayer).type} colour={(layer as ShapeLayer).color} />
    ) : (
      <Icon name="font" />
    )}
  </span>
);

/*
 * Shows the layers of all kinds in one list, from which the player can choose, move or duplicate
 * them. LayerList joins the three lists of the design in the order of KINDS and shows them
 * reversed. A tap on a row sets both the chosen layer and the open tool; the arrows change only
 * the order within a kind.
 */
import { drawn } from '../../../../i18n/sentence';
import { untilEnd } from '../../../../ui/at-end';
import { Chip } from '../../../../ui/chip';
import { leadTo } from '../../../../ui/focus';
import { Icon } from '../../../../ui/icon';
import { useLive } from '../../../../ui/use-live';
import type { CoverDesign, ImageLayer } from '../design';
import css from '../designer.module.css';
import { duplicateChosen, moveLayer } from '../edit';
import { layerName } from '../layer-name';
import { choose, chosen, KINDS, type Kind } from '../selection';
import type { PanelProps } from './pieces';

export const LayersPanel = ({ design }: PanelProps) => (
  <>
    <h3 class="small">Layer Order (tap to select)</h3>
    <Chip onClick={duplicateChosen}>Duplicate Selected Layer</Chip>
    <LayerList design={design} />
  </>
);

/** The layers as they lie on the cover, the topmost first. */
function LayerList({ design }: { design: CoverDesign }) {
  // Rows are keyed and marked by id alone, without the kind, so an id must not occur twice in a
  // design, even in different lists.
  const now = useLive(chosen);
  // `place` is the index within the layer's own kind, not the row. Two images and one text show as
  // text, image 1, image 0. For image 1, Up looks for design.images[2], finds nothing and counts
  // as the end, though a text still lies above it.
  const rows = KINDS.flatMap((kind) => design[kind].map((layer, place) => ({ kind, layer, place })));
  if (rows.length === 0) return <p class="small">No layers yet</p>;
  return (
    <ul class={css.layers}>
      {rows.toReversed().map(({ kind, layer, place }) => {
        const name = layerName(design, kind, layer);
        return (
          <li key={layer.id} class={layer.id === now?.id ? css.isChosen : ''}>
            <button
              type="button"
              aria-pressed={layer.id === now?.id}
              class={css.layer}
              onClick={() => {
                // Comes before the focus moves, since choose also opens the tool of this kind. An
                // element with the id `cover-tool-` plus the kind must be on the page.
                choose(kind, layer.id);
                // This list gives way to the tools for the layer, and whoever can't see them goes on there.
                leadTo(document.getElementById(`cover-tool-${kind}`)!);
              }}
            >
              <span class={css.thumb}>
                {kind === 'images' ? (
                  <img src={(layer as ImageLayer).src} alt="" />
                ) : kind === 'shapes' ? (
                  '◆'
                ) : (
                  'T'
                )}
              </span>
              <span dir="auto" class="min-w-0 flex-1 truncate text-left">
                {name}
              </span>
              <span class="small">{KIND_NAMES[kind]}</span>
            </button>
            {([1, -1] as const).map((by) => (
              <button
                key={by}
                type="button"
                aria-label={by > 0 ? drawn`Up: ${name}` : drawn`Down: ${name}`}
                class={css.step}
                {...untilEnd(!design[kind][place + by], () => moveLayer({ kind, id: layer.id }, by))}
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

/**
 * The Record type makes a new kind in KINDS fail to compile until it has a name here.
 */
const KIND_NAMES: Record<Kind, string> = { images: 'IMAGE', shapes: 'SHAPE', texts: 'TEXT' };

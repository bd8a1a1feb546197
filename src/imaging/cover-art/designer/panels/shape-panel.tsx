/*
 * Adds shapes, edits the chosen one and lists those on the cover. Tiles call addShape with a type
 * from SHAPES; a tap in the list calls choose, and Editor then shows ShapeEditor for that layer.
 * Each control sends only its own field to changeLayer, and the new design comes back through the
 * props. ShapeSign draws the tile pictures from the same CORNERS as the paint code.
 */
import { inLanguage, inSense } from '../../../../i18n/in-language';
import { Chip } from '../../../../ui/chip';
import { closeKeyboard } from '../../../../ui/growing-field';
import { FIELD } from '../../../../ui/text-field';
import { useLive } from '../../../../ui/use-live';
import type { ShapeKind, ShapeLayer } from '../design';
import css from '../designer.module.css';
import { addShape, changeLayer, removeLayer } from '../edit';
import { CORNERS, SHAPES } from '../paint/shapes';
import { type Chosen, choose, chosen } from '../selection';
import { LayerSliders, OPACITY } from './layer-sliders';
import { Colour, Editor, type PanelProps, Row, Tile } from './pieces';

export const ShapePanel = ({ design }: PanelProps) => (
  <>
    <Row name="Add Shape">
      {SHAPES.map(([type, name]) => (
        <Tile key={type} name={inSense(name, 'a shape')} onClick={() => addShape(type)}>
          <span class={css.sign}>
            <ShapeSign type={type} />
          </span>
        </Tile>
      ))}
    </Row>
    <Editor design={design} kind="shapes" of={ShapeEditor} />
    <ShapeList shapes={design.shapes} />
  </>
);

/**
 * The sliders come in three groups only to sit beside what they belong to: stroke width under the
 * stroke colour, label size under the label colour. The label is saved at every keystroke, and its
 * fixed element id allows just one such editor on the page.
 */
function ShapeEditor({ layer }: { layer: ShapeLayer }) {
  const which: Chosen = { kind: 'shapes', id: layer.id };
  // Partial, so that a control can't overwrite fields it doesn't show.
  const change = (fields: Partial<ShapeLayer>) => changeLayer(which, fields);
  return (
    <>
      <LayerSliders
        which={which}
        layer={layer}
        measures={[['size', 'Size', [20, 400]], OPACITY, ['rotation', 'Rotate', [0, 360], '°']]}
      />
      <div class={css.picks}>
        <Colour name="Fill" value={layer.color} onChange={(color) => change({ color })} />
        <Colour name="Stroke" value={layer.strokeColor} onChange={(strokeColor) => change({ strokeColor })} />
      </div>
      <LayerSliders which={which} layer={layer} measures={[['strokeWidth', 'Stroke', [0, 20]]]} />
      <label class="small" for="cd-shape-label">
        Label (center text)
      </label>
      <input
        id="cd-shape-label"
        type="text"
        dir="auto"
        autocomplete="off"
        enterkeyhint="done"
        placeholder="e.g. ★ or your name"
        class={`${FIELD} ${css.words}`}
        value={layer.label}
        onInput={({ currentTarget }) => change({ label: currentTarget.value })}
        onKeyDown={closeKeyboard}
      />
      <div class={css.picks}>
        <Colour
          name="Label Color"
          value={layer.labelColor}
          onChange={(labelColor) => change({ labelColor })}
        />
      </div>
      <LayerSliders which={which} layer={layer} measures={[['labelSize', 'Label Size', [8, 100]]]} />
      <Chip onClick={() => removeLayer(which)}>Delete</Chip>
    </>
  );
}

/** The lowest shape comes first. */
function ShapeList({ shapes }: { shapes: readonly ShapeLayer[] }) {
  // Marks the chosen row. Without shapes the list is simply empty, with no message.
  const now = useLive(chosen);
  return (
    <ul class={css.layers}>
      {shapes.map(({ id, type, color, opacity, label, size }) => {
        // Every stored type must be listed in SHAPES, or this lookup throws. The name is turned
        // into text here because it may become part of a longer string: a star labelled A reads
        // `Star "A"`, while an empty label leaves the name alone.
        const name = inLanguage(inSense(SHAPES.find(([each]) => each === type)![1], 'a shape'));
        // The dab takes the layer's opacity unchanged, since CSS also counts from 0 to 1.
        return (
          <li key={id} class={id === now?.id ? css.isChosen : ''}>
            <button type="button" class={css.layer} onClick={() => choose('shapes', id)}>
              <i class={css.dab} style={{ background: color, opacity }} />
              <span dir="auto" class="min-w-0 flex-1 truncate text-left">
                {label ? `${name} "${label}"` : name}
              </span>
              <span class="small">{size}px</span>
            </button>
          </li>
        );
      })}
    </ul>
  );
}

/** A shape as a small sign for its button. */
const ShapeSign = ({ type }: { type: ShapeKind }) => (
  <svg viewBox="-54 -54 108 108" width="100%" fill="currentColor" aria-hidden="true">
    {CORNERS[type] ? (
      <polygon points={CORNERS[type](50).join(' ')} />
    ) : type === 'crescent' ? (
      <path d="M40.5 29.4A50 50 0 1 1 40.5-29.4L50.6-13.2A40 40 0 1 0 50.6 23.2Z" />
    ) : (
      <circle r={type === 'ring' ? 41 : 50} {...(type === 'ring' && RING)} stroke="currentColor" />
    )}
  </svg>
);

/**
 * A stroke of 18 around radius 41 covers 32 to 50, so the ring reaches as far out as the polygons
 * and the disc, and stays inside the view box, which ends at 54. For other types the spread of
 * `false` adds nothing.
 */
const RING = { fill: 'none', 'stroke-width': 18 };

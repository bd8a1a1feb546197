import { Chip } from '../../../../ui/chip';
import { closeKeyboard } from '../../../../ui/growing-field';
import { FIELD } from '../../../../ui/text-field';
import type { ShapeLayer } from '../design';
import css from '../designer.module.css';
import { addShape, type Chosen, changeLayer, chosenOf, duplicateLayer, removeLayer, SIZES } from '../edit';
import { SHAPES } from '../paint/shapes';
import { LayerColour } from './layer-colour';
import { LayerList } from './layer-list';
import { LayerSliders, OPACITY } from './layer-sliders';
import { type PanelProps, Row, Tile } from './pieces';
import { ShapeSign } from './shape-sign';

export function ShapePanel({ design }: PanelProps) {
  const layer = chosenOf(design, 'shapes');
  return (
    <>
      <Row name="Add Shape">
        {SHAPES.map(([type, name]) => (
          <Tile key={type} name={name} onClick={() => addShape(type)}>
            <span class={css.sign}>
              <ShapeSign type={type} />
            </span>
          </Tile>
        ))}
      </Row>
      {layer && <ShapeEditor layer={layer} />}
      <LayerList design={design} kinds={['shapes']} />
    </>
  );
}

function ShapeEditor({ layer }: { layer: ShapeLayer }) {
  const which: Chosen = { kind: 'shapes', id: layer.id };
  const change = (fields: Partial<ShapeLayer>) => changeLayer(which, fields);
  const isRing = layer.type === 'ring';
  return (
    <>
      <LayerColour of="Shape color" current={layer.color} onChange={(color) => change({ color })} />
      <LayerSliders
        which={which}
        layer={layer}
        measures={[
          ['size', 'Size', SIZES.shape],
          OPACITY,
          ['rotation', 'Rotate', [0, 360], '°'],
          ...(isRing ? [] : [['strokeWidth', 'Stroke', [0, 20]] as const]),
        ]}
      />
      {!isRing && layer.strokeWidth > 0 && (
        <LayerColour
          of="Stroke color"
          current={layer.strokeColor}
          onChange={(strokeColor) => change({ strokeColor })}
        />
      )}
      <input
        id="cd-shape-label"
        type="text"
        dir="auto"
        autocomplete="off"
        enterkeyhint="done"
        aria-label="Label (center text)"
        placeholder="e.g. ★ or your name"
        maxLength={40}
        class={`${FIELD} ${css.words}`}
        value={layer.label}
        onInput={({ currentTarget }) => change({ label: currentTarget.value })}
        onKeyDown={closeKeyboard}
      />
      {layer.label && (
        <>
          <LayerColour
            of="Label color"
            current={layer.labelColor}
            onChange={(labelColor) => change({ labelColor })}
          />
          <LayerSliders which={which} layer={layer} measures={[['labelSize', 'Label', [8, 100]]]} />
        </>
      )}
      <div class="flex gap-2">
        <Chip isOn={false} onClick={() => duplicateLayer(which)}>
          Duplicate
        </Chip>
        <Chip isOn={false} onClick={() => removeLayer(which)}>
          Delete
        </Chip>
      </div>
    </>
  );
}

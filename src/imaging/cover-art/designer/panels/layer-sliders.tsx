import { Amount } from '../../../../ui/amount';
import { changeLayer } from '../edit';
import type { Chosen } from '../selection';

/** A figure of a layer that has a slider. */
type Measure<Field extends string> = readonly [
  field: Field,
  name: string,
  limits: readonly [least: number, most: number],
  unit?: '%' | '°',
];

interface LayerSlidersProps<Field extends string> {
  which: Chosen;
  layer: Readonly<Record<Field, number>>;
  measures: readonly Measure<Field>[];
}

/** Below this, the player couldn't find the layer again. */
const FAINTEST = 5;
export const OPACITY: Measure<'opacity'> = ['opacity', 'Opacity', [FAINTEST, 100], '%'];

export const LayerSliders = <Field extends string>({ which, layer, measures }: LayerSlidersProps<Field>) => (
  <>
    {measures.map(([field, name, [least, most], unit]) => {
      // Opacity is a share of 1, but the slider shows percent.
      const scale = field === 'opacity' ? 100 : 1;
      return (
        <Amount
          key={field}
          label={name}
          least={least}
          most={most}
          unit={unit ?? ''}
          value={layer[field] * scale}
          onChange={(value) => changeLayer(which, { [field]: value / scale })}
        />
      );
    })}
  </>
);

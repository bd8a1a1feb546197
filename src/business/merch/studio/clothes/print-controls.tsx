import type { ApparelGraphic } from '../../../../core/record/merch';
import { PRINT_FONTS } from '../../../../imaging/products/garment';
import { placesOn } from '../../../../imaging/products/print-area';
import { Amount } from '../../../../ui/amount';
import { Chip } from '../../../../ui/chip';
import { Icon } from '../../../../ui/icon';
import { Swatches } from '../../../../ui/swatches';
import { TextField } from '../../../../ui/text-field';
import { changeGraphic, copyGraphic, moveGraphic, nextInOrder, removeGraphic } from '../design';
import { INKS } from '../design.data';
import type { MerchDraft } from '../draft';
import { SIZES } from '../lay-out';
import css from '../studio.module.css';

interface PrintControlsProps {
  product: MerchDraft;
  print: ApparelGraphic;
  select: (id: number | null) => void;
}

const FONTS = [
  ['sans', 'Sans'],
  ['serif', 'Serif'],
  ['impact', 'Impact'],
  ['mono', 'Mono'],
  ['script', 'Script'],
] as const;

/** Text must stay between the seams. Pictures may be larger. */
const WIDEST_TEXT = 1.2;

/** Everything that can be done with the print in hand. Fingers on the garment do the most common things. */
export function PrintControls({ product, print, select }: PrintControlsProps) {
  const { kind, scale = 1, rot = 0, opacity = 1, color = '#111111', fit } = print;
  const change = (fields: Partial<ApparelGraphic>) => changeGraphic(print.id, fields);
  return (
    <div class="card mt-3">
      {kind === 'text' && <Words print={print} change={change} />}
      {kind !== 'image' && (
        <Swatches
          colours={INKS}
          current={color}
          of="Ink"
          onChange={(colour) => change({ color: colour })}
          isFree
          isRow
        />
      )}
      <div class={css.strip}>
        {placesOn(product, product.previewSide).map(([name, [x, y, most]]) => {
          const size = kind === 'text' ? Math.min(most, WIDEST_TEXT) : most;
          return (
            <Chip
              key={name}
              isOn={print.x === x && print.y === y && scale === size}
              onClick={() => change({ x, y, scale: size })}
            >
              {name}
            </Chip>
          );
        })}
      </div>
      <Amount
        label="Size"
        least={SIZES[0] * 100}
        most={SIZES[1] * 100}
        value={scale * 100}
        onChange={(percent) => change({ scale: percent / 100 })}
      />
      <Amount
        label="Turn"
        least={-180}
        most={180}
        value={upright(rot)}
        unit="°"
        onChange={(degrees) => change({ rot: degrees })}
      />
      <Amount
        label="Opacity"
        least={20}
        most={100}
        value={opacity * 100}
        onChange={(percent) => change({ opacity: percent / 100 })}
      />
      {kind === 'image' && (
        <div class={css.strip}>
          <Chip isOn={fit !== 'cover'} onClick={() => change({ fit: 'contain' })}>
            Show whole image
          </Chip>
          <Chip isOn={fit === 'cover'} onClick={() => change({ fit: 'cover' })}>
            Crop to fill
          </Chip>
        </div>
      )}
      <Acts product={product} print={print} select={select} />
    </div>
  );
}

interface WordsProps {
  print: ApparelGraphic;
  change: (fields: Partial<ApparelGraphic>) => void;
}

const Words = ({ print: { ref, font = 'sans' }, change }: WordsProps) => (
  <>
    <TextField
      id="print-text"
      label="Text"
      placeholder="Type text"
      longest={60}
      value={ref}
      onChange={(typed) => change({ ref: typed })}
    />
    <div class={css.strip}>
      {FONTS.map(([name, label]) => (
        <Chip key={name} isOn={name === font} onClick={() => change({ font: name })}>
          <span style={{ fontFamily: PRINT_FONTS[name], fontStretch: name === 'impact' ? '75%' : '' }}>
            {label}
          </span>
        </Chip>
      ))}
    </div>
  </>
);

const MOVES = [
  ['Backward', 'Send backward', 'arrow-down', -1],
  ['Forward', 'Bring forward', 'arrow-up', 1],
] as const;

const Acts = ({ product, print: { id }, select }: PrintControlsProps) => (
  <div class={css.acts}>
    {MOVES.map(([label, name, icon, by]) => (
      <button
        key={label}
        type="button"
        aria-label={name}
        disabled={nextInOrder(product.graphics, id, by) === null}
        onClick={() => moveGraphic(id, by)}
      >
        <Icon name={icon} />
        {label}
      </button>
    ))}
    <button type="button" onClick={() => select(copyGraphic(id))}>
      <Icon name="clone" />
      Copy
    </button>
    <button type="button" class="text-down" onClick={() => removeGraphic(id)}>
      <Icon name="trash" />
      Delete
    </button>
  </div>
);

/** The same angle from -180 to 180 degrees. Fingers can turn a print more than once. */
const upright = (degrees: number): number => degrees - 360 * Math.round(degrees / 360);

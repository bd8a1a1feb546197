/*
 * Edits the print that the draft names as in hand, or explains how to get one when there is none.
 * The controls read the print from the product and send partial changes to changeGraphic under its
 * id, so the stage and these sliders work on the same stored values. Which controls appear depends
 * on the kind: text gets words and fonts, images get a crop choice, and ink is for everything but
 * images.
 */
import type { ApparelGraphic } from '../../../../core/record/merch';
import { inSense } from '../../../../i18n/in-language';
import { PRINT_FONTS } from '../../../../imaging/products/garment';
import { placesOn } from '../../../../imaging/products/print-area';
import { Amount } from '../../../../ui/amount';
import { Chip } from '../../../../ui/chip';
import { Swatches } from '../../../../ui/swatches';
import { TextField } from '../../../../ui/text-field';
import { changeGraphic, copyGraphic, moveGraphic, removeGraphic } from '../design';
import { INKS } from '../design.data';
import type { MerchDraft } from '../draft';
import { SIZES } from '../lay-out';
import css from '../studio.module.css';

/** Everything that can be done with the print in hand. Fingers on the garment do the most common things. */
export function PrintControls({ product }: { product: MerchDraft }) {
  const { graphics, inHand } = product;
  // When inHand is null, or names a print that is gone, nothing matches and the hint is shown.
  const print = graphics.find(({ id }) => id === inHand);
  // The key builds the controls anew for another print, so no state inside a field carries over
  // from the last one.
  if (print) return <Controls key={print.id} product={product} print={print} />;
  return (
    <p class="small mt-4">
      {graphics.length > 0
        ? 'Tap a movable layer on the preview to edit it.'
        : 'Add an image or text above. Full-garment artwork is adjusted with the sliders; movable artwork can be dragged on the preview.'}
    </p>
  );
}

/**
 * Needs an entry for each kind of print, since the heading looks its word up here without a
 * fallback.
 */
const KINDS = { text: 'TEXT', image: 'PHOTO', shape: 'GRAPHIC' };

/**
 * Each entry has a short label, a full name for screen readers and tooltips, and an act that takes
 * the print's id. The labels also serve as keys, so they must differ. A step of -1 goes towards
 * the back, 1 towards the front.
 */
const ACTS = [
  ['Back', 'Send backward', (id: number) => moveGraphic(id, -1)],
  ['Front', 'Bring forward', (id: number) => moveGraphic(id, 1)],
  ['Copy', 'Duplicate', copyGraphic],
  ['Delete', 'Delete', removeGraphic],
] as const;

function Controls({ product, print }: { product: MerchDraft; print: ApparelGraphic }) {
  // The defaults only fill the display; nothing is stored until a control is used. Scale and
  // opacity are factors shown as percentages, so 0.8 appears as 80. The angle may lie beyond the
  // slider's range and is folded for display: 270 gives 270 - 360 * 1 = -90, and 450 gives 450 -
  // 360 * 1 = 90.
  const { id, kind, scale = 1, rot = 0, opacity = 1, color = '#111111', fit } = print;
  // Only the given fields are passed on, so each control can change its own without knowing the
  // others.
  const change = (fields: Partial<ApparelGraphic>) => changeGraphic(id, fields);
  // An empty list, as for a poster, hides the quick placements. A chip lights only when x, y and
  // scale all match exactly, so a small drag turns it off.
  const places = placesOn(product, product.previewSide);
  return (
    <section class="card mt-4">
      <h3 class="font-[700]">Selected {KINDS[kind]}</h3>
      <div class={css.acts}>
        {ACTS.map(([label, name, act]) => (
          <button key={label} type="button" aria-label={name} title={name} onClick={() => act(id)}>
            {inSense(label, 'to move')}
          </button>
        ))}
      </div>
      {kind === 'text' && <Words print={print} change={change} />}
      {places.length > 0 && (
        <>
          <p class="label mt-3">Quick placement</p>
          <div class={css.strip}>
            {places.map(([name, [x, y, size]]) => (
              <Chip
                key={name}
                isOn={print.x === x && print.y === y && scale === size}
                onClick={() => change({ x, y, scale: size })}
              >
                {inSense(name, 'side')}
              </Chip>
            ))}
          </div>
        </>
      )}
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
      <Amount
        label="Size"
        least={SIZES[0] * 100}
        most={SIZES[1] * 100}
        value={scale * 100}
        onChange={(percent) => change({ scale: percent / 100 })}
      />
      <Amount
        label="Rotate"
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
      {kind !== 'image' && (
        <Swatches
          colours={INKS}
          current={color}
          of="Ink color"
          onChange={(colour) => change({ color: colour })}
          isFree
          isRow
        />
      )}
    </section>
  );
}

/**
 * A change may hold several fields at once, but here each one is sent alone.
 */
interface WordsProps {
  print: ApparelGraphic;
  change: (fields: Partial<ApparelGraphic>) => void;
}

/**
 * The words of a text print are stored in ref, the same field that holds the picture of an image
 * print. Each edit goes straight to the design, so the preview follows the typing. Fonts are
 * stored by their name in PRINT_FONTS; the family only styles the chip.
 */
const Words = ({ print: { ref, font = 'sans' }, change }: WordsProps) => (
  <>
    <TextField
      id="ap-text-edit"
      label="Text"
      placeholder="Type text"
      isOneLine
      longest={null}
      value={ref}
      onChange={(typed) => change({ ref: typed })}
    />
    <div class={css.strip}>
      {Object.entries(PRINT_FONTS).map(([name, family]) => (
        <Chip key={name} isOn={name === font} onClick={() => change({ font: name })}>
          <span style={{ fontFamily: family }}>{name}</span>
        </Chip>
      ))}
    </div>
  </>
);

/** The same angle from -180 to 180 degrees. Fingers can turn a print more than once. */
const upright = (degrees: number): number => degrees - 360 * Math.round(degrees / 360);

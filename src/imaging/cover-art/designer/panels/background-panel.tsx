/*
 * Sets what lies behind the cover's layers: ready layouts, gradients, solid colours, a gradient of
 * the player's own, or an uploaded photo. BackgroundPanel reads the current design from its prop
 * and never changes it in place. Fills go through fillBackground, a layout replaces the design
 * through changeDesign, and the brightness slider writes to the draft. Layouts and OwnGradient
 * also read live values of their own, the visit and the gradient being mixed.
 */
import { showToast } from '../../../../core/page';
import { inSense } from '../../../../i18n/in-language';
import { Amount } from '../../../../ui/amount';
import { Chip } from '../../../../ui/chip';
import { Swatches } from '../../../../ui/swatches';
import { useLive } from '../../../../ui/use-live';
import { changeBackgroundPhoto } from '../add-photos';
import { wordsOf } from '../begin';
import { draft, MIDNIGHT } from '../design';
import css from '../designer.module.css';
import { fillBackground } from '../edit';
import { changeDesign } from '../history';
import { laidOut } from '../layouts';
import { LAYOUT_KINDS, LAYOUTS, type Layout } from '../layouts.data';
import { ownGradient } from '../own-gradient';
import { measured } from '../paint/text-line';
import { chosen } from '../selection';
import { SmallCover } from '../small-cover';
import { COVER_GRADIENTS, COVER_SOLIDS, DIRECTIONS } from '../style.data';
import { visit } from '../visit';
import { Colour, type PanelProps, Row, Tile } from './pieces';

/**
 * A preset gradient passes its label to fillBackground as well, and its button counts as pressed
 * while design.swatch equals that label, so labels must be unique. The player's own gradient and
 * "Clear" pass no label. `bg` holds a colour only while bgType is 'solid', so the swatches get it
 * only then. "Clear" puts the MIDNIGHT gradient in place of the photo.
 */
export const BackgroundPanel = ({ design }: PanelProps) => (
  <>
    <Layouts design={design} />
    <Row name="Gradients">
      {COVER_GRADIENTS.map(([gradient, label]) => (
        <button
          key={label}
          type="button"
          title={label}
          aria-pressed={design.swatch === label}
          class={css.gradient}
          style={{ background: gradient }}
          onClick={() => fillBackground('gradient', gradient, label)}
        />
      ))}
    </Row>
    <section class={css.row}>
      <h3 class="small mb-2">Solid Colors</h3>
      <Swatches
        colours={COVER_SOLIDS}
        current={design.bgType === 'solid' ? design.bg : ''}
        of="Background color"
        onChange={(colour) => fillBackground('solid', colour)}
      />
    </section>
    <OwnGradient />
    <div class="flex flex-wrap gap-2">
      <Chip onClick={changeBackgroundPhoto}>Upload Background</Chip>
      {design.bgType === 'image' && (
        <Chip onClick={() => fillBackground('gradient', MIDNIGHT)}>{inSense('Clear', 'remove')}</Chip>
      )}
    </div>
    <Amount
      label="Background Brightness"
      least={20}
      most={180}
      value={design.brightness}
      onChange={(brightness) => draft.change({ brightness })}
    />
  </>
);

/** Each layout as it would look with the player's own words and photos. */
function Layouts({ design }: PanelProps) {
  // Without a visit, wordsOf gets an empty object, so the layouts can still be drawn.
  const words = wordsOf(useLive(visit) ?? {});
  return (
    <Row name="Quick Layouts">
      {LAYOUT_KINDS.map((kind) => {
        // Here keepsPhotos only picks the wording of the toast. The new design itself comes from
        // laidOut.
        const { name, keepsPhotos }: Layout = LAYOUTS[kind];
        // A function, not a finished design: SmallCover calls it when it draws, so a moving slider
        // doesn't lay out every kind again at each step.
        const look = () => laidOut(design, kind, words, measured);
        // Lays out again at the tap, from the design and words of the latest render. The choice is
        // dropped afterwards, so no layer stays marked. An editor that still finds its last layer
        // by id stays open but disabled.
        const use = () => {
          changeDesign(look());
          chosen.set(null);
          showToast(
            'Layout Applied',
            keepsPhotos ? 'Artwork and editable layers are stable.' : 'You can move and edit every layer.',
            'success',
          );
        };
        return (
          <Tile key={kind} name={name} onClick={use}>
            <SmallCover design={look} />
          </Tile>
        );
      })}
    </Row>
  );
}

/** Nothing changes until the player applies it. */
function OwnGradient() {
  // Shared state outside the component, so the mix outlives a closed panel. Each control writes a
  // whole new object, and the spread keeps the two fields it doesn't touch.
  const gradient = useLive(ownGradient);
  const { from, to, angle } = gradient;
  // Apply builds the CSS text that is stored as the background: 90, #112233 and #445566 give
  // "linear-gradient(90deg,#112233,#445566)". groundOf in readable.ts reads the colours back out
  // of such text, so its form matters beyond the page.
  return (
    <section>
      <h3 class="small mb-2">Custom Gradient</h3>
      <fieldset class="flex flex-wrap gap-2" aria-label="Custom Gradient">
        <Colour
          name={inSense('From', 'color')}
          value={from}
          onChange={(from) => ownGradient.set({ ...gradient, from })}
        />
        <Colour name="To" value={to} onChange={(to) => ownGradient.set({ ...gradient, to })} />
        <span class="w-full" />
        {DIRECTIONS.map(([degrees, name]) => (
          <Chip
            key={name}
            isOn={degrees === angle}
            onClick={() => ownGradient.set({ ...gradient, angle: degrees })}
          >
            {name}
          </Chip>
        ))}
        <span class="w-full" />
        <button
          type="button"
          class="finger rounded-full bg-violet-deep px-5 py-2 font-[680] text-[13px] text-white"
          onClick={() => fillBackground('gradient', `linear-gradient(${angle}deg,${from},${to})`)}
        >
          Apply
        </button>
      </fieldset>
    </section>
  );
}

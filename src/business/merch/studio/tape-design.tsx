/*
 * Edits the label and the shell of a cassette. TapeDesign shows Label above Shell; both read the
 * product prop, fill gaps with defaults for display, and write each choice to the shared draft.
 * The label is either a picture or a design of text lines, font, colours and stripe, and the
 * controls for the latter disappear while there is a picture. Only Line has state of its own, for
 * the text being typed.
 */
import { useState } from 'preact/hooks';
import { state } from '../../../core/state';
import { asNamed, inSense } from '../../../i18n/in-language';
import { LABEL_FONTS } from '../../../imaging/products/cassette-art';
import { Chip } from '../../../ui/chip';
import { PlainButton } from '../../../ui/plain-button';
import { SectionTitle } from '../../../ui/section-title';
import { Swatches } from '../../../ui/swatches';
import { TextField } from '../../../ui/text-field';
import { upload } from './design';
import { LABEL_COLORS, TAPE_COLORS, WINDOWS } from './design.data';
import { draft, type MerchDraft } from './draft';
import { inkOn } from './lay-out';

interface Props {
  product: MerchDraft;
}

/** Lets the player design the cassette that lies beside its case. */
export const TapeDesign = ({ product }: Props) => (
  <>
    <Label product={product} />
    <Shell product={product} />
  </>
);

function Shell({ product }: Props) {
  // These defaults show a selection for a tape that has none yet. Apart from casBodyB, which is
  // written when two colors are chosen, they stay out of the draft until the player picks
  // something.
  const { casBodyA = '#111111', casBodyB = '#7c3aed', casTwoTone = false } = product;
  const { casReelColor = '#2a2a2a', casWindowTint = 'smoke' } = product;
  // Choosing two colors also stores casBodyB, so the lower half that is marked here is in the
  // draft even if the player never touches its swatches. Going back to one color passes only the
  // flag, so the second colour is still known if the player returns to two.
  return (
    <>
      <SectionTitle title="Shell color" />
      <Swatches
        colours={TAPE_COLORS}
        current={casBodyA}
        of="Shell color"
        onChange={(colour) => draft.change({ casBodyA: colour })}
        isFree
        isRow
      />
      <div class="mt-3 flex flex-wrap gap-2">
        <Chip isOn={!casTwoTone} onClick={() => draft.change({ casTwoTone: false })}>
          One color
        </Chip>
        <Chip isOn={casTwoTone} onClick={() => draft.change({ casTwoTone: true, casBodyB })}>
          Two colors
        </Chip>
      </div>
      {casTwoTone && (
        <div class="mt-3">
          <Swatches
            colours={TAPE_COLORS}
            current={casBodyB}
            of="Lower half"
            onChange={(colour) => draft.change({ casBodyB: colour })}
            isFree
            isRow
          />
        </div>
      )}
      <p class="label mt-4 mb-2">Window</p>
      <div class="flex flex-wrap gap-2">
        {WINDOWS.map(([glass, label]) => (
          <Chip
            key={glass}
            isOn={glass === casWindowTint}
            onClick={() => draft.change({ casWindowTint: glass })}
          >
            {inSense(label, 'of a tape')}
          </Chip>
        ))}
      </div>
      <p class="label mt-4 mb-2">{inSense('Reels', 'of a tape')}</p>
      <Swatches
        colours={TAPE_COLORS}
        current={casReelColor}
        of={inSense('Reels', 'of a tape')}
        onChange={(colour) => draft.change({ casReelColor: colour })}
        isFree
        isRow
      />
    </>
  );
}

/**
 * The first value is stored in the draft and also looks up the typeface in LABEL_FONTS, so that
 * each chip is written in its own font.
 */
const FONTS = [
  ['sans', 'Modern'],
  ['serif', 'Classic'],
  ['mono', 'Mono'],
  ['hand', 'Handwritten'],
] as const;

function Label({ product }: Props) {
  // The stripe counts as on unless the draft says false, so a fresh label has one.
  const { casLabelBg = '#f0e6d3', casLabelAccent = '#7c3aed', casLabelStripe = true } = product;
  const { casLabelFont = 'sans', casLabelArt } = product;
  // Draft field, label and usual text of each line. The first line takes the player's name, or
  // 'Artist' if that is empty.
  const fields = [
    ['casLine1', 'Artist name', state.name || 'Artist'],
    ['casLine2', 'Side A title', 'Side A'],
    ['casSideB', 'Side B title', 'Side B'],
  ] as const;
  // A label colour is stored together with the ink that inkOn derives from it, so the text colour
  // follows the background. Picking a stripe colour also turns the stripe on, because the choice
  // would otherwise not show after 'No stripe'. That chip is a toggle, and a second press brings
  // the stripe back. Removing the picture passes on casLabelArt alone, so the text and colours
  // chosen earlier appear again.
  return (
    <>
      {!casLabelArt && (
        <>
          <div class="mt-3 flex flex-col gap-3">
            {fields.map(([field, label, usual]) => (
              <Line key={field} field={field} label={label} usual={usual} product={product} />
            ))}
          </div>
          <div class="my-3 flex flex-wrap gap-2">
            {FONTS.map(([font, label]) => (
              <Chip
                key={font}
                isOn={font === casLabelFont}
                onClick={() => draft.change({ casLabelFont: font })}
              >
                <span style={{ fontFamily: LABEL_FONTS[font] }}>{label}</span>
              </Chip>
            ))}
          </div>
          <p class="label mt-4 mb-2">Label color</p>
          <Swatches
            colours={LABEL_COLORS}
            current={casLabelBg}
            of="Label color"
            onChange={(colour) => draft.change({ casLabelBg: colour, casLabelTxt: inkOn(colour) })}
            isFree
            isRow
          />
          <p class="label mt-4 mb-2">Stripe</p>
          <Swatches
            colours={TAPE_COLORS}
            current={casLabelAccent}
            of="Stripe"
            onChange={(colour) => draft.change({ casLabelAccent: colour, casLabelStripe: true })}
            isFree
            isRow
          />
          <div class="mt-3 flex">
            <Chip isOn={!casLabelStripe} onClick={() => draft.change({ casLabelStripe: !casLabelStripe })}>
              No stripe
            </Chip>
          </div>
        </>
      )}
      <div class="mt-4 flex gap-2">
        <PlainButton onClick={() => upload((picture) => draft.change({ casLabelArt: picture }), 640)}>
          {casLabelArt ? 'Change label picture' : 'Use a picture as the label'}
        </PlainButton>
        {casLabelArt && (
          <PlainButton danger onClick={() => draft.change({ casLabelArt: null })}>
            Remove
          </PlainButton>
        )}
      </div>
    </>
  );
}

interface LineProps extends Props {
  /**
   * Doubles as the id of the input and the key written to the draft.
   */
  field: 'casLine1' | 'casLine2' | 'casSideB';
  label: string;
  /** What stands there if the player types nothing. */
  usual: string;
}

/** A line of the label. The player can empty it to type another one, so the usual text only comes back later. */
function Line({ field, label, usual, product }: LineProps) {
  // The starting value is read only when the line is first mounted, so later changes of the
  // product do not reach an open field. An empty or missing value shows the usual text, which is
  // not written to the draft until the player types.
  const [text, setText] = useState(product[field] || usual);
  // The text is kept twice. The draft gets each keystroke, while the local copy lets the field
  // stay empty: with product[field] || usual as its value, deleting the last letter of a title
  // would put 'Side A' back at once. After a remount, an empty line starts with the usual text
  // again.
  const type = (typed: string) => {
    setText(typed);
    draft.change({ [field]: typed });
  };
  return (
    <TextField
      id={field}
      label={label}
      placeholder={asNamed(usual)}
      isOneLine
      longest={null}
      value={text}
      onChange={type}
    />
  );
}

/*
 * Offers the choices for the look of a vinyl record and of a CD. Both components take the whole
 * draft, show its current values or a default, and write single fields back through changeDraft.
 * They keep no state, so the pressed buttons and the small discs follow the draft. Uploaded
 * pictures are written from a callback, once upload hands one over.
 */
import { RecordDisc } from '../../../imaging/products/disc';
import { Chip } from '../../../ui/chip';
import { PlainButton } from '../../../ui/plain-button';
import { SectionTitle } from '../../../ui/section-title';
import { Swatches } from '../../../ui/swatches';
import { OwnCovers } from './artwork';
import { upload } from './design';
import { BLENDS, CASES, DISC_COLORS, PRESS_COLORS, PRESSINGS, TAPE_COLORS } from './design.data';
import { changeDraft, type MerchDraft } from './draft';
import css from './studio.module.css';

/**
 * Compared as an exact string, so the same black written in another way would count as a chosen
 * colour.
 */
const BLACK = '#111111';
/**
 * Stands in for black when the player moves to a finish with colours, as that finish would
 * otherwise look like a plain black record.
 */
const FIRST_COLOR = '#9b243d';

interface Props {
  product: MerchDraft;
}

/** Lets the player choose the look of the record itself. */
export function RecordDesign({ product }: Props) {
  // The default label colour only marks a swatch here. It is not saved until the player picks a
  // colour.
  const { pressingStyle, vinylColor, designImg, pictureImage, labelImage, labelColor = '#c8a84b' } = product;
  // A missing or unknown style falls back to the first pressing, so one button is shown as
  // pressed. This needs a list with at least one entry. The buttons compare by identity, which
  // works because the match comes from the same list.
  const pressing = PRESSINGS.find(({ name }) => name === pressingStyle) ?? PRESSINGS[0]!;
  /** After a black record, a coloured finish starts with the first colour. */
  const isBlack = !vinylColor || (vinylColor === BLACK && !pressing.hasColours);
  // A pressing with a fixed colour wins over everything. Otherwise, going from a black record
  // without colours to a coloured finish turns #111111 into #9b243d. Black that was picked by hand
  // under a coloured finish survives a move to another coloured finish, because isBlack is false
  // there. A pressing with neither a fixed colour nor a choice keeps the stored colour, which may
  // be undefined.
  const colourFor = ({ colour, hasColours }: (typeof PRESSINGS)[number]) =>
    colour ?? (hasColours && isBlack ? FIRST_COLOR : vinylColor);
  // Each small disc uses the same colourFor as its click, so the sample shows the colour that will
  // be stored. The picture differs: without a disc image the sample is given the sleeve art, but a
  // click doesn't save that, and checkDesign still refuses a Picture record without its own image.
  // The view box runs from -1 to 1, which fits a disc of radius 1 around the origin. A label image
  // hides the label colours, but the stored colour stays in the draft.
  return (
    <>
      <SectionTitle title="Make the record" />
      <p class="mb-3 text-ink-2">Choose one finish. Each pressing changes the record in your preview.</p>
      <div class="grid grid-cols-2 gap-2.5 large-text:grid-cols-1">
        {PRESSINGS.map((each) => (
          <button
            key={each.name}
            type="button"
            aria-pressed={each === pressing}
            class={`flex items-center gap-3 ${css.type}`}
            onClick={() =>
              changeDraft({
                pressingStyle: each.name,
                editionType: each.edition,
                vinylColor: colourFor(each),
              })
            }
          >
            <svg aria-hidden="true" viewBox="-1 -1 2 2" class="isolate w-10 shrink-0">
              <RecordDisc
                look={{
                  ...product,
                  pressingStyle: each.name,
                  vinylColor: colourFor(each),
                  pictureImage: pictureImage ?? designImg,
                }}
                x={0}
                y={0}
                radius={1}
              />
            </svg>
            <span class="min-w-0">
              <b class="block leading-tight">{each.name}</b>
              <span class="small block leading-tight">{each.line}</span>
            </span>
          </button>
        ))}
      </div>
      {pressing.hasColours && (
        <>
          <p class="label mt-4 mb-2">Primary color</p>
          <Swatches
            colours={PRESS_COLORS}
            current={vinylColor ?? BLACK}
            of="Record color"
            onChange={(colour) => changeDraft({ vinylColor: colour })}
          />
        </>
      )}
      {pressing.name === 'Picture' && (
        <>
          <p class="label mt-4">Disc artwork</p>
          <p class="small">Use a different image from the cover for a full picture disc.</p>
          <OwnCovers onPick={(cover) => changeDraft({ pictureImage: cover })} />
          <div class="mt-3 flex gap-2">
            <PlainButton onClick={() => upload((picture) => changeDraft({ pictureImage: picture }), 900)}>
              {pictureImage ? 'Change disc image' : 'Upload disc image'}
            </PlainButton>
            {pictureImage && (
              <PlainButton danger onClick={() => changeDraft({ pictureImage: null })}>
                Remove
              </PlainButton>
            )}
          </div>
        </>
      )}
      <p class="label mt-4 mb-2">Center label</p>
      {!labelImage && (
        <div class="mb-3">
          <Swatches
            colours={TAPE_COLORS}
            current={labelColor}
            of="Label color"
            onChange={(colour) => changeDraft({ labelColor: colour })}
            isFree
            isRow
          />
        </div>
      )}
      <PlainButton onClick={() => upload((picture) => changeDraft({ labelImage: picture }), 480)}>
        {labelImage ? 'Change center label' : 'Add center label image'}
      </PlainButton>
    </>
  );
}

/**
 * Lets the player choose the colours, the image and the case of a CD. The second colour is also
 * the switch between one and two colours: there is no separate flag, so clearing it is what makes
 * the disc plain.
 */
export function DiscDesign({ product }: Props) {
  // Shown while the draft has no value of its own. cdColor2 has no default on purpose of the
  // switch, since any colour here would turn every disc into a two-coloured one.
  const { cdColor1 = '#e8e8e8', cdColor2, cdGradDir = 'radial', cdCaseColor = 'clear', discImage } = product;
  // Tapping the chip for two colours again keeps the present second colour. After a return to one
  // colour it is gone, so the next switch starts from #7c3aed, while the chosen blend is still in
  // the draft.
  return (
    <>
      <SectionTitle title="Disc color" />
      <Swatches
        colours={DISC_COLORS}
        current={cdColor1}
        of="Disc color"
        onChange={(colour) => changeDraft({ cdColor1: colour })}
      />
      <div class="mt-3 flex flex-wrap gap-2">
        <Chip isOn={!cdColor2} onClick={() => changeDraft({ cdColor2: undefined })}>
          One color
        </Chip>
        <Chip isOn={Boolean(cdColor2)} onClick={() => changeDraft({ cdColor2: cdColor2 ?? '#7c3aed' })}>
          Two colors
        </Chip>
      </div>
      {cdColor2 && (
        <>
          <div class="my-3">
            <Swatches
              colours={TAPE_COLORS}
              current={cdColor2}
              of="Second color"
              onChange={(colour) => changeDraft({ cdColor2: colour })}
              isFree
              isRow
            />
          </div>
          <div class="flex flex-wrap gap-2">
            {BLENDS.map(([blend, label]) => (
              <Chip key={blend} isOn={blend === cdGradDir} onClick={() => changeDraft({ cdGradDir: blend })}>
                {label}
              </Chip>
            ))}
          </div>
        </>
      )}
      <div class="mt-4">
        <PlainButton onClick={() => upload((picture) => changeDraft({ discImage: picture }), 900)}>
          {discImage ? 'Change disc image' : 'Add image to disc'}
        </PlainButton>
      </div>
      <p class="label mt-4 mb-2">Jewel case</p>
      <div class="flex flex-wrap gap-2">
        {CASES.map(([look, label]) => (
          <Chip key={look} isOn={look === cdCaseColor} onClick={() => changeDraft({ cdCaseColor: look })}>
            {label}
          </Chip>
        ))}
      </div>
    </>
  );
}

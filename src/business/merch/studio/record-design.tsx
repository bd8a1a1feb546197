/*
 * Offers the pressings of a record with a small preview of each, then the options that suit the
 * chosen one. The pressing found from the draft decides whether the colour chips or the disc
 * artwork appear, while the center label is offered for every pressing. Each choice is written to
 * the shared draft, and the next render reads it back from the product prop.
 */
import { inSense } from '../../../i18n/in-language';
import { RecordDisc } from '../../../imaging/products/disc';
import { Chip } from '../../../ui/chip';
import { PlainButton } from '../../../ui/plain-button';
import { SectionTitle } from '../../../ui/section-title';
import { Swatches } from '../../../ui/swatches';
import { PRESS_COLORS, PRESSINGS, TAPE_COLORS } from './design.data';
import { uploadDiscImage, uploadLabel } from './disc-design';
import { draft, type MerchDraft } from './draft';
import { OwnCovers } from './own-covers';
import css from './studio.module.css';

/** Lets the player choose the look of the record itself. */
export function RecordDesign({ product }: { product: MerchDraft }) {
  // The default colour is used for comparing and for the change below. It enters the draft once
  // the player picks a pressing that brings no colour of its own.
  const { pressingStyle, vinylColor = '#111111', designImg, pictureImage, labelImage } = product;
  // A missing or unknown name falls back to the first pressing, so the list must not be empty. The
  // result is an item of PRESSINGS itself, which is why the buttons can compare with === to find
  // the pressed one.
  const pressing = PRESSINGS.find(({ name }) => name === pressingStyle) ?? PRESSINGS[0]!;
  // A pressing sets its name, edition and colour in one change, so the three stay in step; one
  // without a colour keeps the current one. In the small previews, the cover artwork stands in for
  // a missing disc image, and a radius of 1 fills the view box from -1 to 1. Only the draft's
  // colour is put in lower case, so the entries of PRESS_COLORS have to be in lower case to match.
  // The label color is offered only while no label image covers it.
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
              draft.change({
                pressingStyle: each.name,
                editionType: each.edition,
                vinylColor: each.colour ?? vinylColor,
              })
            }
          >
            <svg aria-hidden="true" viewBox="-1 -1 2 2" class="isolate w-10 shrink-0">
              <RecordDisc
                look={{ ...product, pressingStyle: each.name, pictureImage: pictureImage ?? designImg }}
                x={0}
                y={0}
                radius={1}
              />
            </svg>
            <span class="min-w-0">
              <b class="block leading-tight">{inSense(each.name, 'a pressing')}</b>
              <span class="small block leading-tight">{each.line}</span>
            </span>
          </button>
        ))}
      </div>
      {pressing.hasColours && (
        <>
          <p class="label mt-4 mb-2">Primary color</p>
          <div class="flex flex-wrap gap-2">
            {PRESS_COLORS.map(([colour, label]) => (
              <Chip
                key={colour}
                isOn={colour === vinylColor.toLowerCase()}
                onClick={() => draft.change({ vinylColor: colour })}
              >
                <i class={css.dot} style={{ background: colour }} />
                {label}
              </Chip>
            ))}
          </div>
        </>
      )}
      {pressing.name === 'Picture' && (
        <>
          <p class="label mt-4">Disc artwork</p>
          <p class="small mb-3">Use a different image from the cover for a full picture disc.</p>
          <PlainButton onClick={uploadDiscImage}>
            {pictureImage ? 'Change disc image' : 'Upload disc image'}
          </PlainButton>
          {pictureImage && (
            <button
              type="button"
              class="finger mt-3 font-[680] text-down"
              onClick={() => draft.change({ pictureImage: null })}
            >
              Remove disc image
            </button>
          )}
          <OwnCovers
            isUsed={(cover) => cover === pictureImage}
            onPick={(cover) => draft.change({ pictureImage: cover })}
          />
        </>
      )}
      <p class="label mt-4 mb-2">Center label</p>
      <PlainButton onClick={uploadLabel}>
        {labelImage ? 'Change center label' : 'Add center label image'}
      </PlainButton>
      {!labelImage && (
        <div class="mt-3">
          <Swatches
            colours={TAPE_COLORS}
            current={product.labelColor ?? '#c8a84b'}
            of="Label color"
            onChange={(colour) => draft.change({ labelColor: colour })}
            isFree
            isRow
          />
        </div>
      )}
    </>
  );
}

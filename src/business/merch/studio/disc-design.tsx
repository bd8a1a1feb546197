/*
 * Shows the controls for the look of a disc: its colour or blend of two, its picture and its jewel
 * case. Values come in through `product`, and each choice goes straight into `draft`, so the
 * component keeps no state of its own. The two upload functions outside it fill other picture
 * fields than the button inside does.
 */
import { Chip } from '../../../ui/chip';
import { PlainButton } from '../../../ui/plain-button';
import { Swatches } from '../../../ui/swatches';
import { upload } from './design';
import { BLENDS, CASES, DISC_COLORS, TAPE_COLORS } from './design.data';
import { draft, type MerchDraft } from './draft';

/** The picture on a CD, or across a picture disc. */
const DISC_EDGE = 900;

/**
 * If no picture comes back, `upload` doesn't call this function and the old picture stays.
 */
export const uploadDiscImage = (): Promise<void> =>
  upload((picture) => draft.change({ pictureImage: picture }), DISC_EDGE);
export const uploadLabel = (): Promise<void> =>
  upload((picture) => draft.change({ labelImage: picture }), 480, 'round');

/**
 * `cdColor2` is also the switch between one colour and two: undefined means one. Pressing "Two
 * colors" again keeps the second colour already chosen, and `cdGradDir` outlasts a return to one
 * colour.
 */
export function DiscDesign({ product }: { product: MerchDraft }) {
  // These defaults mark a choice on the screen but aren't written to the draft.
  const { cdColor1 = '#e8e8e8', cdColor2, cdGradDir = 'radial', cdCaseColor = 'clear', discImage } = product;
  return (
    <>
      <p class="label mt-4 mb-2">Disc color</p>
      <Swatches
        colours={DISC_COLORS}
        current={cdColor1}
        of="Disc color"
        onChange={(colour) => draft.change({ cdColor1: colour })}
      />
      <div class="mt-4">
        <PlainButton onClick={() => upload((picture) => draft.change({ discImage: picture }), DISC_EDGE)}>
          {discImage ? 'Change disc image' : 'Add image to disc'}
        </PlainButton>
      </div>
      <div class="mt-3 flex flex-wrap gap-2">
        <Chip isOn={!cdColor2} onClick={() => draft.change({ cdColor2: undefined })}>
          One color
        </Chip>
        <Chip isOn={Boolean(cdColor2)} onClick={() => draft.change({ cdColor2: cdColor2 ?? '#7c3aed' })}>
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
              onChange={(colour) => draft.change({ cdColor2: colour })}
              isFree
              isRow
            />
          </div>
          <div class="flex flex-wrap gap-2">
            {BLENDS.map(([blend, label]) => (
              <Chip key={blend} isOn={blend === cdGradDir} onClick={() => draft.change({ cdGradDir: blend })}>
                {label}
              </Chip>
            ))}
          </div>
        </>
      )}
      <p class="label mt-4 mb-2">Jewel case</p>
      <div class="flex flex-wrap gap-2">
        {CASES.map(([look, label]) => (
          <Chip key={look} isOn={look === cdCaseColor} onClick={() => draft.change({ cdCaseColor: look })}>
            {label}
          </Chip>
        ))}
      </div>
    </>
  );
}

/*
 * Shows the main design screen for clothes and posters: a live stage, an upload button, the
 * player's own covers and the base color. Nothing here holds state. Each control writes to the
 * shared draft through the design functions or draft.change, and the new look comes back down as
 * the product prop. Finer work on prints happens behind More options.
 */
import { MERCH_TYPES } from '../../../../data/merch-types';
import { inLanguage } from '../../../../i18n/in-language';
import { drawn } from '../../../../i18n/sentence';
import { Chip } from '../../../../ui/chip';
import { PlainButton } from '../../../../ui/plain-button';
import { Swatches } from '../../../../ui/swatches';
import { hasArtwork, printOn, putArtwork, upload, wrapAround } from '../design';
import { COLORS } from '../design.data';
import { draft, type MerchDraft } from '../draft';
import { openMoreOptions } from '../more-options';
import { OwnCovers } from '../own-covers';
import { ApparelStage } from './apparel-stage';

/** Lets the player design clothes and posters. */
export function ApparelDesign({ product }: { product: MerchDraft }) {
  // Only the visible side counts: the hint below switches as soon as that side has a full print
  // with a picture.
  const { type, fullPrints, previewSide } = product;
  // A poster hands its upload to wrapAround, all other types to printOn.
  const use = type === 'poster' ? wrapAround : printOn;
  return (
    <>
      <h2 class="title">Design your {MERCH_TYPES[type].short.toLowerCase()}</h2>
      <p class="mt-1 mb-3 text-ink-2">Upload your own artwork and see it on the product.</p>
      <ApparelStage product={product} />
      <div class="mt-3 grid grid-cols-2 gap-2 large-text:grid-cols-1 [&>button]:px-3">
        <PlainButton onClick={() => upload(use)}>Upload design</PlainButton>
        <PlainButton onClick={openMoreOptions}>More options</PlainButton>
      </div>
      <p class="small mt-3">
        {fullPrints[previewSide]?.src
          ? 'Full-product artwork is applied. Adjust it in More options.'
          : 'For an all-over image, choose Full product image in More options. A standard upload is a movable print.'}
      </p>
      <OwnCovers
        isUsed={type === 'poster' ? (cover) => hasArtwork(product, cover) : undefined}
        onPick={putArtwork}
      />
      <Cloth product={product} />
    </>
  );
}

/**
 * Types missing here are called "Garment", so a hoodie-like type needs no entry.
 */
const WORDS: Partial<Record<string, string>> = { tote: 'Bag', beanie: 'Beanie', poster: 'Poster' };

/**
 * The washed and clean finishes are left out for posters. Any tint other than 'washed', even a
 * missing one, lights the Clean chip.
 */
function Cloth({ product: { type, color, tintStyle } }: { product: MerchDraft }) {
  const word = WORDS[type] ?? 'Garment';
  return (
    <section class="card mt-5">
      <h2 class="title">{word} color</h2>
      <p class="small mt-1 mb-3">Choose a base color; your artwork stays on top.</p>
      <Swatches
        colours={COLORS}
        current={color}
        of={drawn`${inLanguage(word)} color`}
        onChange={(colour) => draft.change({ color: colour })}
        isFree
      />
      {type !== 'poster' && (
        <div class="mt-4 flex gap-2">
          <Chip isOn={tintStyle !== 'washed'} onClick={() => draft.change({ tintStyle: 'clean' })}>
            Clean
          </Chip>
          <Chip isOn={tintStyle === 'washed'} onClick={() => draft.change({ tintStyle: 'washed' })}>
            Washed
          </Chip>
        </div>
      )}
    </section>
  );
}

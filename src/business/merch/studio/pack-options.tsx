/*
 * Draws the design controls for a record, CD, cassette or bottle, chosen by the kind that
 * MERCH_TYPES gives for the type of the draft. PackOptions hands records to RecordOptions, and
 * gives other kinds one artwork button followed by the block for their kind. Nothing is stored
 * here: values come in with the product prop, colour and bottle choices go out through
 * draft.change, and images through the imported upload functions.
 */
import { FRAGRANCE_BOTTLES, MERCH_TYPES } from '../../../data/merch-types';
import { Bottle } from '../../../imaging/products/pack';
import { PlainButton } from '../../../ui/plain-button';
import { SectionTitle } from '../../../ui/section-title';
import { Swatches } from '../../../ui/swatches';
import { putArtwork, upload } from './design';
import { RECORD_COLORS } from './design.data';
import { DiscDesign, uploadDiscImage, uploadLabel } from './disc-design';
import { draft, type MerchDraft } from './draft';
import css from './studio.module.css';
import { TapeDesign } from './tape-design';

interface Props {
  product: MerchDraft;
}

/**
 * Section titles by kind. A record needs no entry, because PackOptions returns before the lookup;
 * a kind without one gets an empty title.
 */
const TITLES: Partial<Record<string, string>> = {
  cd: 'CD label',
  cassette: 'Cassette label',
  fragrance: 'Product artwork',
};

/** The details of a record, CD, cassette or bottle. */
export function PackOptions({ product }: Props) {
  const { type, designImg } = product;
  const { kind } = MERCH_TYPES[type];
  // Records leave early because RecordOptions has its own sleeve button beside the two disc
  // images, so the shared artwork button would appear twice.
  if (kind === 'record') return <RecordOptions product={product} />;
  return (
    <>
      <SectionTitle title={TITLES[kind] ?? ''} />
      <PlainButton onClick={() => upload(putArtwork)}>
        {designImg ? 'Change artwork' : 'Upload artwork'}
      </PlainButton>
      {kind === 'cd' && <DiscDesign product={product} />}
      {kind === 'cassette' && <TapeDesign product={product} />}
      {kind === 'fragrance' && <BottleDesign product={product} />}
    </>
  );
}

function RecordOptions({ product }: Props) {
  // The default only marks a swatch as current. It reaches the draft when the player picks a
  // colour.
  const { labelImage, pictureImage, vinylColor = '#111111' } = product;
  // Heading, button text and action of each image. The heading is also the key, so it must differ
  // per row.
  const pictures = [
    ['Sleeve art', 'Upload front cover', () => upload(putArtwork)],
    ['Disc label image', labelImage ? 'Change center label' : 'Upload center label', uploadLabel],
    ['Picture-disc image', pictureImage ? 'Change disc image' : 'Upload disc image', uploadDiscImage],
  ] as const;
  return (
    <>
      <SectionTitle title="Vinyl details" />
      {pictures.map(([label, button, choose]) => (
        <div key={label} class="mb-3">
          <p class="label mb-2">{label}</p>
          <PlainButton onClick={choose}>{button}</PlainButton>
        </div>
      ))}
      <p class="label mb-2">Record color</p>
      <Swatches
        colours={RECORD_COLORS}
        current={vinylColor}
        of="Record color"
        onChange={(colour) => draft.change({ vinylColor: colour })}
      />
      <p class="small mt-3">
        A barcode is generated automatically. The disc image is independent of the sleeve artwork.
      </p>
    </>
  );
}

function BottleDesign({ product }: Props) {
  const { bottleStyle = FRAGRANCE_BOTTLES[0].id } = product;
  // Each button draws the current product with just bottleStyle replaced. The size of 92 plus 4 on
  // either side fills the view box of 100.
  return (
    <>
      <SectionTitle title="Bottle" />
      <div class="grid grid-cols-3 gap-2.5">
        {FRAGRANCE_BOTTLES.map(({ id, name }) => (
          <button
            key={id}
            type="button"
            aria-pressed={id === bottleStyle}
            class={`text-center ${css.type}`}
            onClick={() => draft.change({ bottleStyle: id })}
          >
            <svg aria-hidden="true" viewBox="0 0 100 100" class="block w-full">
              <Bottle look={{ ...product, bottleStyle: id }} x={4} y={4} size={92} />
            </svg>
            <b class="block">{name}</b>
          </button>
        ))}
      </div>
    </>
  );
}

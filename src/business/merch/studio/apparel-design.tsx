import { MERCH_TYPES } from '../../../data/merch-types';
import { hasBack, isOnSide } from '../../../imaging/products/look';
import { Chip } from '../../../ui/chip';
import { Cover } from '../../../ui/cover';
import { Icon } from '../../../ui/icon';
import { SectionTitle } from '../../../ui/section-title';
import { SegmentedTabs } from '../../../ui/segmented-tabs';
import { Slider } from '../../../ui/slider';
import { Artwork } from './artwork';
import { changePrint, upload, wrapAround } from './design';
import { COLORS } from './design.data';
import { changeDraft, type MerchDraft } from './draft';
import { Stage } from './stage';
import { Swatches } from './swatches';

const CALLED: Partial<Record<string, string>> = { tote: 'Bag', beanie: 'Beanie', poster: 'Poster' };

/** Cloth with a print on it. */
export function ApparelDesign({ product }: { product: MerchDraft }) {
  const { type, color, previewSide } = product;
  const thing = `${CALLED[type] ?? 'Garment'} color`;
  return (
    <>
      <Stage product={product} stays />
      {hasBack(product) && (
        <div class="mt-3">
          <SegmentedTabs
            label="Side"
            tabs={[
              ['front', 'Front'],
              ['back', 'Back'],
            ]}
            current={previewSide}
            onChange={(side) => changeDraft({ previewSide: side })}
          />
        </div>
      )}
      <SectionTitle title={`Design your ${MERCH_TYPES[type].short.toLowerCase()}`} />
      <p class="text-ink-2">Upload your own artwork and see it on the product.</p>
      <Artwork product={product}>Upload design</Artwork>
      <Prints product={product} />
      <SectionTitle title={thing} />
      <p class="mb-3 text-ink-2">Choose a base color; your artwork stays on top.</p>
      <Swatches
        colours={COLORS}
        current={color}
        of={thing}
        onChange={(colour) => changeDraft({ color: colour })}
      />
    </>
  );
}

/** What lies on this side, and how. */
function Prints({ product }: { product: MerchDraft }) {
  const { type, previewSide, graphics, fullPrints } = product;
  const print = fullPrints[previewSide];
  const prints = graphics.filter((graphic) => isOnSide(graphic, previewSide));
  const remove = (id: number) => changeDraft({ graphics: graphics.filter((graphic) => graphic.id !== id) });
  return (
    <>
      {type !== 'poster' && (
        <div class="mt-3 flex flex-wrap gap-2">
          <Chip isOn={Boolean(print)} onClick={() => upload(wrapAround)}>
            Full product image
          </Chip>
        </div>
      )}
      {print && (
        <div class="card mt-4">
          <div class="flex items-center gap-3">
            <Cover src={print.src} size={44} />
            <b class="flex-1">Full product image</b>
            <Remove label="Remove full image" onClick={() => changePrint(null)} />
          </div>
          <div class="my-3 flex gap-2">
            <Chip isOn={print.fit === 'contain'} onClick={() => changePrint({ fit: 'contain' })}>
              Fit whole image
            </Chip>
            <Chip isOn={print.fit !== 'contain'} onClick={() => changePrint({ fit: 'cover' })}>
              Fill product
            </Chip>
          </div>
          <Slider
            label="Zoom"
            least={100}
            most={250}
            step={5}
            value={Math.round((print.zoom ?? 1) * 100)}
            onChange={(percent) => changePrint({ zoom: percent / 100 })}
          />
        </div>
      )}
      {prints.length > 0 && (
        <div class="card mt-4 divide-y divide-line py-0">
          {prints.map(({ id, kind, ref }, place) => (
            <div key={id} class="flex items-center gap-3 py-2.5">
              <Cover src={kind === 'image' ? ref : null} size={40} />
              <span class="min-w-0 flex-1 truncate">Print {place + 1}</span>
              <Remove label={`Remove print ${place + 1}`} onClick={() => remove(id)} />
            </div>
          ))}
        </div>
      )}
    </>
  );
}

export const Remove = ({ label, onClick }: { label: string; onClick: () => void }) => (
  <button
    type="button"
    aria-label={label}
    class="-mr-2 grid size-11 place-items-center text-ink-2"
    onClick={onClick}
  >
    <Icon name="trash" />
  </button>
);

/*
 * Brings together the picture of the product, the upload of artwork, the list of prints and the
 * choice of a base colour. Side and colour are written to the draft with changeDraft and come back
 * through the product prop. What is kept here is which graphic is selected, shared by the stage
 * and the list so that both mark the same one.
 */
import { useState } from 'preact/hooks';
import { MERCH_TYPES } from '../../../data/merch-types';
import { hasBack } from '../../../imaging/products/look';
import { SectionTitle } from '../../../ui/section-title';
import { SegmentedTabs } from '../../../ui/segmented-tabs';
import { Artwork } from './artwork';
import { dragGraphic } from './design';
import { COLORS } from './design.data';
import { changeDraft, type MerchDraft } from './draft';
import { Prints } from './prints';
import { Stage } from './stage';
import { Swatches } from './swatches';

/**
 * Types that are missing here are called "Garment", so a tote has a "Bag color" and a hoodie a
 * "Garment color".
 */
const CALLED: Partial<Record<string, string>> = { tote: 'Bag', beanie: 'Beanie', poster: 'Poster' };

/** Lets the player design clothes. */
export function ApparelDesign({ product }: { product: MerchDraft }) {
  const [selected, select] = useState(0);
  const { type, color, previewSide } = product;
  const onPress = (event: PointerEvent, id: number) => {
    // A second finger sizes what the first one holds, whatever lies below it.
    if (!event.isPrimary) return;
    // Selecting comes before dragging, so that the graphic under the finger is also the one that
    // the list of prints works on.
    select(id);
    dragGraphic(event, id);
  };
  // Serves twice: as the heading above the swatches and as the name of what they colour.
  const thing = `${CALLED[type] ?? 'Garment'} color`;
  return (
    <>
      <Stage product={product} stays handles={{ onPress, selected }} />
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
      <Prints product={product} selected={selected} select={select} />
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

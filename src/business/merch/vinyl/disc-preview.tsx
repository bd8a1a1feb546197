import { drawn } from '../../../i18n/sentence';
import { RecordDisc } from '../../../imaging/products/disc';
import type { ProductLook } from '../../../imaging/products/look';
import { Cover } from '../../../ui/cover';
import css from './vinyl.module.css';

interface DiscPreviewProps {
  look: ProductLook;
  cover: string | null;
  name: string;
}

/** The record halfway out of its sleeve. It turns, and the light stays where it is. */
export const DiscPreview = ({ look, cover, name }: DiscPreviewProps) => (
  <figure role="img" aria-label="Vinyl preview" class={css.preview}>
    <div class={css.turning}>
      <svg aria-hidden="true" viewBox="-1 -1 2 2" class={css.disc}>
        <RecordDisc look={look} isSleeved x={0} y={0} radius={1} />
      </svg>
      <i class={css.light} />
    </div>
    <div class={css.sleeve}>
      <Cover src={cover} size="100%" radius={3} alt={drawn`${name} cover`} />
    </div>
  </figure>
);

/** A small disc for a choice. */
export const SmallDisc = ({ look }: { look: ProductLook }) => (
  <svg aria-hidden="true" viewBox="-1.04 -1.04 2.08 2.08" class="block w-full">
    <RecordDisc look={look} x={0} y={0} radius={1} />
  </svg>
);

import { Cover } from '../../../ui/cover';
import { CoverGlow } from '../../../ui/cover-glow';
import { Icon } from '../../../ui/icon';
import { textSize } from '../../../ui/text-size';
import { WholeParts } from '../../../ui/whole-parts';
import { Stars } from '../pieces/stars';
import { StoreHeader } from '../pieces/store-header';
import { way } from '../way';
import css from './product.module.css';

interface ProductHeaderProps {
  title: string;
  cover: string | null;
  artist: string;
  onArtist: () => void;
  /** "Pop", "Single · 3:21", "Released Mar 2025". */
  lines: readonly string[];
  /** Stars and the number of ratings, for songs. */
  rating?: readonly [stars: number, ratings: string];
  price: string;
  /** The copies that were sold, as text. */
  sold: string;
}

/** What is sold, for how much, and how often it was bought. */
export const ProductHeader = ({
  title,
  cover,
  artist,
  onArtist,
  lines,
  rating,
  price,
  sold,
}: ProductHeaderProps) => (
  <>
    <CoverGlow src={cover} />
    <StoreHeader />
    <button type="button" class={css.back} onClick={() => way.returnTo('profile')}>
      <Icon name="chevron-left" /> Profile
    </button>
    <section class={css.product}>
      <Cover src={cover} size="100%" radius={8} class={css.cover} />
      <div class="min-w-0">
        <h2
          dir="auto"
          class={`line-clamp-4 ${css.title}`}
          style={{ fontSize: textSize([...title].length > 24 ? 21 : 27) }}
        >
          {title}
        </h2>
        <button type="button" class={`finger line-clamp-2 ${css.artist}`} onClick={onArtist}>
          <bdi>{artist}</bdi> {'>'}
        </button>
        {lines.map((line) => (
          <p key={line} class="small">
            <WholeParts of={line} />
          </p>
        ))}
        {rating && (
          <p class={css.stars}>
            <Stars filled={Math.floor(rating[0])} label={`${rating[0]} of 5 stars`} />
            <span class="small">({rating[1]})</span>
          </p>
        )}
        <p class={css.sold}>
          <b class={css.price}>{price}</b> <span class="small">{sold} sold</span>
        </p>
      </div>
    </section>
  </>
);

/** Shown beside the tracks of everything that the store sells. */
export const DigitalMaster = () => (
  <p class={css.master}>
    <Icon name="wave-square" />
    <span>
      <b>iMusic</b>
      <br />
      Digital Master
    </span>
  </p>
);

export const Awards = ({ lines }: { lines: readonly string[] }) => (
  <>
    {lines.map((line) => (
      <p key={line} class={css.award}>
        <Icon name="trophy" /> Award: <b>{line}</b>
      </p>
    ))}
  </>
);

/** Nobody reviews their own music, so it leads nowhere. */
export const WriteReview = () => (
  <button type="button" class={css.write}>
    Write a Review
  </button>
);

/** The last line of a product page. */
export const Rights = ({ artist }: { artist: string }) => (
  <p class="small px-edge pt-5 text-center">
    © <bdi>{artist}</bdi> · All rights reserved
  </p>
);

import { Icon } from '../../../ui/icon';
import { starShares } from '../ratings';
import { counted } from '../song-facts';
import css from './pieces.module.css';

const FIVE = [1, 2, 3, 4, 5];

/** Five stars, of which so many are filled. */
export const Stars = ({ filled, label }: { filled: number; label?: string }) => (
  <span role="img" aria-label={label ?? `${filled} of 5 stars`} class={css.stars}>
    {FIVE.map((star) => (
      <Icon key={star} name="star" class={star <= filled ? css.filled : ''} />
    ))}
  </span>
);

/** How many buyers gave five stars, four and so on. */
const StarBars = ({ quality }: { quality: number }) => (
  <ul class={css.bars} aria-label="Ratings by stars">
    {starShares(quality).map((percent, place) => (
      <li key={place} aria-label={`${counted(5 - place, 'star')}: ${percent}%`}>
        <Stars filled={5 - place} />
        <span class={css.bar}>
          <span class={css.share} style={{ width: `${percent}%` }} />
        </span>
      </li>
    ))}
  </ul>
);

interface RatingProps {
  rating: number | string;
  quality: number;
  /** "1,204 ratings". */
  ratings: string;
}

/** The rating in large digits, with the bars beside it. */
export const Rating = ({ rating, quality, ratings }: RatingProps) => (
  <div class={css.rating}>
    <div>
      <b class={css.score}>{rating}</b>
      <Stars filled={Math.round(Number(rating))} />
      <span class="small">out of 5 · {ratings}</span>
    </div>
    <StarBars quality={quality} />
  </div>
);

import { type StarCounts, totalOf } from '../../common/fan-rating';
import { quoted } from '../../common/quoted';
import { formatNumber } from '../../core/format';
import type { FanReview } from '../../core/record/press';
import { Avatar } from '../../ui/avatar';
import { Icon } from '../../ui/icon';
import { opinionOf } from './mood';
import css from './voduvozir.module.css';

/** Five stars, as many of them lit as the rating says. */
export const Stars = ({ rating, colour }: { rating: number; colour: string }) => (
  <span role="img" aria-label={`${rating} of 5 stars`} class={css.stars} style={{ '--lit': colour }}>
    {[1, 2, 3, 4, 5].map((star) => (
      <Icon key={star} name="star" class={star <= Math.round(rating) ? css.lit : ''} />
    ))}
  </span>
);

/** How many fans gave how many stars. `height` is that of a bar for all of them. */
export function Histogram({ counts, height }: { counts: StarCounts; height: number }) {
  const total = totalOf(counts);
  return (
    <div class={css.histogram}>
      {([5, 4, 3, 2, 1] as const).map((star) => (
        <span key={star}>
          <b>{formatNumber(counts[star])}</b>
          <i
            style={{
              height: `${Math.max(4, Math.round((height * counts[star]) / total))}px`,
              background: opinionOf(star).colour,
            }}
          />
          ★{star}
        </span>
      ))}
    </div>
  );
}

/** A cover behind a part of the screen, blurred and dark. */
export const Backdrop = ({ src }: { src?: string | null }) =>
  src ? (
    <img src={src} alt="" aria-hidden="true" loading="lazy" class={`fills-frame ${css.backdrop}`} />
  ) : null;

interface MessageProps {
  review: FanReview;
  /** Its place among all reviews of the work, from 0, where they are listed. */
  place?: number;
  cover?: string | null;
}

/** What one fan wrote, as a message. */
export function Message({ review, place, cover }: MessageProps) {
  const { reviewer, week, rating, text, likes, isViral } = review;
  const { word, colour } = opinionOf(rating);
  const [isListed, isTop] = [place !== undefined, place === 0];
  return (
    <span class={css.message}>
      <Avatar name={reviewer} size={34} />
      <span class={css.bubble} style={isTop ? { borderColor: colour } : undefined}>
        {isListed && (
          <span class={css.strip}>
            <Backdrop src={cover} />
          </span>
        )}
        <span class={css.fan}>
          <b>@{reviewer}</b> {isListed ? `Week ${week}` : `Wk ${week}`}
          {isViral && <em>🔥 VIRAL</em>}
          {isTop && <em>TOP</em>}
        </span>
        <span class={css.said}>{quoted(text)}</span>
        <span class={css.below}>
          <Stars rating={rating} colour={colour} />
          {isListed && <b style={{ color: colour }}>{rating}</b>}
          <span style={{ color: colour }}>{word}</span>
          <span>{formatNumber(likes)} found helpful</span>
        </span>
      </span>
    </span>
  );
}

import { Fragment } from 'preact';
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

/** How many fans gave how many stars. */
export function Histogram({ counts }: { counts: StarCounts }) {
  const total = totalOf(counts);
  return (
    <div class={css.histogram}>
      {([5, 4, 3, 2, 1] as const).map((star) => (
        <Fragment key={star}>
          <span>★{star}</span>
          <span class={css.track}>
            <i style={{ width: `${(100 * counts[star]) / total}%`, background: opinionOf(star).colour }} />
          </span>
          <b>{formatNumber(counts[star])}</b>
        </Fragment>
      ))}
    </div>
  );
}

/** What one fan wrote, as a message. */
export function Message({ review, isTop }: { review: FanReview; isTop?: boolean }) {
  const { reviewer, week, rating, text, likes, isViral } = review;
  const { word, colour } = opinionOf(rating);
  return (
    <span class={css.message}>
      <Avatar name={reviewer} size={34} />
      <span class={css.bubble} style={isTop ? { borderColor: colour } : undefined}>
        <span class={css.fan}>
          <b>@{reviewer}</b> Week {week}
          {isViral && <em>🔥 VIRAL</em>}
          {isTop && <em>TOP</em>}
        </span>
        <span class={css.said}>{quoted(text)}</span>
        <span class={css.below}>
          <Stars rating={rating} colour={colour} />
          <span style={{ color: colour }}>{word}</span>
          <span>{formatNumber(likes)} found helpful</span>
        </span>
      </span>
    </span>
  );
}

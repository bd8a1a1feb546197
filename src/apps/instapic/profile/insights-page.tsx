/*
 * Shows the figures that `insightsOf` derives from one post: a row of reactions with icons, then
 * four tiles with totals. The page gets only an id and looks the post up on each render, so it
 * draws what the state holds at that moment. Nothing here changes the post.
 */
import { formatCompact } from '../../../core/format';
import type { InstapicPost } from '../../../core/record/social';
import { inSense } from '../../../i18n/in-language';
import { useLeaveIfGone } from '../../../shell/phone/app-pages';
import { Cover } from '../../../ui/cover';
import { FactTile } from '../../../ui/fact-tile';
import { Icon } from '../../../ui/icon';
import { ScreenHeader } from '../../../ui/screen-header';
import print from '../pieces/print.module.css';
import { photosOf, postWith } from '../post-facts';
import { insightsOf, type Reaction } from './insights';
import css from './insights.module.css';

/**
 * `Record` makes the compiler ask for an icon as soon as a reaction is added to the list in
 * `insights`.
 */
const ICONS: Record<Reaction, string> = {
  likes: 'heart',
  comments: 'comment',
  reposts: 'retweet',
  shares: 'paper-plane',
  saves: 'bookmark',
};

/** The reactions to one post. */
export function InsightsPage({ id }: { id: InstapicPost['id'] }) {
  // Undefined when no post has this id, for example after it was deleted.
  const post = postWith(id);
  // Has to stand above the early return, because hooks must run in the same order on every render.
  useLeaveIfGone(post);
  if (!post) return null;
  // The rate is already in percent, so it is only rounded for display: 6.4 becomes "6.40%".
  const { reactions, total, rate, accounts, actions } = insightsOf(post);
  return (
    <>
      <ScreenHeader title="Post insights" />
      <div class="px-edge">
        <div class={`${print.print} ${css.photo}`}>
          <Cover src={photosOf(post)[0]} size="100%" radius={2} alt={inSense('Post', 'on Instapic')} />
        </div>
        <ul class={css.reactions}>
          {reactions.map(([of, people]) => (
            <li key={of} aria-label={of}>
              <Icon name={ICONS[of]} />
              <b class="figure">{formatCompact(people)}</b>
            </li>
          ))}
        </ul>
        <h2 class="title mb-3 text-[17px]">Engagements</h2>
        <div class="grid grid-cols-2 gap-2.5">
          <FactTile label="Total engagements" figure={formatCompact(total)} />
          <FactTile label="Engagement rate" figure={`${rate.toFixed(2)}%`} />
          <FactTile label="Accounts engaged" figure={formatCompact(accounts)} />
          <FactTile label="Profile actions" figure={formatCompact(actions)} />
        </div>
        <p class="small mt-4">Engagements are recorded from this post only and remain attached to it.</p>
      </div>
    </>
  );
}

/*
 * Shows one trophy in large, with its details and a button that shares it. The page receives only
 * the id of a win, looks up the win in the shared state and from there the show that gave it. If
 * either is gone, it renders nothing and leaves. Sharing adds a post under the player's name and
 * then refreshes the screen.
 */
import { addPostToFeed } from '../../../common/posts';
import { afterThe } from '../../../core/format';
import { updateUI } from '../../../core/page';
import { getPlayerPlatformName } from '../../../core/player-profile';
import type { AwardWin } from '../../../core/record/stage';
import { state } from '../../../core/state';
import { textOrName } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { useLeaveIfGone } from '../../../shell/phone/app-pages';
import { Icon } from '../../../ui/icon';
import { ScreenHeader } from '../../../ui/screen-header';
import { AWARD_SHOWS, type AwardShow } from '../award-shows.data';
import { _aw } from '../palette';
import { Trophy } from '../pieces/trophy';
import { type Pages, way } from '../way';
import css from './cabinet.module.css';

/** A single trophy in large. */
export function TrophyPage({ id }: Pages['trophy']) {
  // The uniqueId stands for one win, while the id of a win is that of its show. Two trophies from
  // the same show therefore differ only in the first.
  const win = state.myAwards.find(({ uniqueId }) => uniqueId === id);
  const show = AWARD_SHOWS.find((each) => each.id === win?.id);
  // This is a hook and has to run in every render, so it must stay above the early return.
  useLeaveIfGone(win && show);
  if (!win || !show) return null;
  // The rows appear in this order. The name is also the key of its row, and the row called
  // 'Status' gets the accent colour, so a new wording there has to be repeated in the comparison
  // below.
  const lines = [
    ['Artist', getPlayerPlatformName()],
    ['Organization', show.name],
    ['Year', win.year],
    ['Status', '✓ Verified'],
  ] as const;
  return (
    <div class={css.display} style={{ '--accent': _aw(show.id).accent }}>
      <ScreenHeader title="" />
      <p class="label mt-3 text-(--accent)">OFFICIAL WINNER</p>
      <div class={css.held}>
        <Trophy showId={show.id} size={148} floats />
      </div>
      <p class={css.pill}>{show.name}</p>
      <h2 class={`figure ${css.honour}`}>{win.category}</h2>
      {win.title && (
        <p dir="auto" class="mt-3 text-[17px] text-ink-2 italic">
          "{win.title}"
        </p>
      )}
      <i aria-hidden="true" class={css.divider} />
      <dl class="card w-full">
        {lines.map(([name, value]) => (
          <div key={name} class="flex min-h-9 flex-wrap items-baseline justify-between gap-x-4">
            <dt class="small">{name}</dt>
            <dd
              dir="auto"
              class={`ms-auto text-end font-[680] ${name === 'Status' ? 'text-(--accent)' : ''}`}
            >
              {textOrName(value)}
            </dd>
          </div>
        ))}
      </dl>
      <button type="button" class={`wide-button mt-6 ${css.flex}`} onClick={() => flex(win, show)}>
        Flex on Socials <Icon name="share-nodes" />
      </button>
      <button
        type="button"
        class="min-h-12 w-full text-[14px] text-ink-2 active:opacity-60"
        onClick={() => way.goToTab('cabinet')}
      >
        Back to Trophy Room
      </button>
    </div>
  );
}

/**
 * The post is added first, so that the refresh can already show it.
 */
function flex({ year, category }: AwardWin, { name }: AwardShow): void {
  addPostToFeed(
    state.name,
    sentence`Still looking at my ${year} ${afterThe(name)} for ${category}. Grateful 🙏🏆`,
    {
      byHand: 'shared',
    },
  );
  updateUI();
}

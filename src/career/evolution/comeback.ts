/*
 * Turns the player's wish for a comeback into its effects: it works out the buzz and fans, takes
 * the price, and opens a span of weeks in which new songs get a boost. The launch writes the first
 * and last week of that span into the career evolution record, and the weekly welcome reads them
 * from there. A launch needs `comebackReady` and clears it, so a second call does nothing until it
 * is set again.
 */
import { type Price, pay } from '../../common/price';
import { dateText } from '../../core/calendar';
import { formatCompact } from '../../core/format';
import { sameId } from '../../core/ids';
import { orZero } from '../../core/numbers';
import { showToast, updateUI } from '../../core/page';
import type { CareerEvolution, ComebackPlan, ComebackTier } from '../../core/record/career-evolution';
import { isReleased } from '../../core/record/is-it-out';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import type { WeeklyEventLog } from '../../sim/week/week';
import { remember } from './history';
import { cvtEnsureCareerEvolution } from './record';
import { playMore } from './resurgences';

/**
 * The multiplier scales buzz and fans alike. The rollout and the length of the break are not
 * affected by the tier.
 */
interface Tier {
  name: string;
  price: Price;
  multiplier: number;
}

/**
 * The refusal text is built from the same amount that is charged, so the two can't drift apart.
 */
const costing = (cash: number): Price => ({
  cash,
  bookedAs: 'Promotion',
  of: 'Comeback',
  tooPoor: ['Not enough cash', sentence`This comeback needs $${formatCompact(cash)}.`],
});

export const COMEBACK_TIERS: Record<ComebackTier, Tier> = {
  quiet: { name: 'Quiet Return', price: {}, multiplier: 0.6 },
  focused: { name: 'Focused Campaign', price: costing(25_000), multiplier: 1 },
  event: { name: 'Major Event', price: costing(100_000), multiplier: 1.55 },
};

/** In weeks. */
export const ROLLOUTS = [
  [2, 'surprise'],
  [4, 'balanced'],
  [6, 'full build'],
] as const;

/** The player's choices for a comeback. */
export type ComebackWish = Pick<ComebackPlan, 'tier' | 'leadSongId' | 'rolloutWeeks'>;

/**
 * `leadOf` searches the same shortened list, so an unreleased song beyond the first 60 can't lead
 * a comeback even if its id is given.
 */
const LEADS = 60;

/** Songs that can lead the comeback: all that aren't out. */
export const leadCandidates = (): Song[] => state.songs.filter((song) => !isReleased(song)).slice(0, LEADS);

/**
 * A song that has come out since it was chosen is no longer a candidate, and the comeback then
 * counts as one without a lead.
 */
export const leadOf = ({ leadSongId }: ComebackWish): Song | undefined =>
  leadSongId ? leadCandidates().find(({ id }) => sameId(id, leadSongId)) : undefined;

/** What the planner opens with. */
export const USUAL_COMEBACK: ComebackWish = { tier: 'focused', leadSongId: '', rolloutWeeks: 4 };

/** The immediate effect of a comeback. */
function comebackGain(wish: ComebackWish): { buzz: number; fans: number } {
  const away = Math.max(1, cvtEnsureCareerEvolution().break.totalWeeks);
  const lead = leadOf(wish);
  // Without a lead, 50 is assumed. A lead with a lower quality therefore brings less than none at
  // all.
  const quality = lead ? Math.max(1, lead.quality) : 50;
  const { multiplier } = COMEBACK_TIERS[wish.tier];
  const fans = orZero(state.fans);
  // Adding 10 keeps the logarithm defined for an artist with no fans. Ten weeks away, quality 80,
  // 99,990 fans and a 4-week rollout give 17 + 33.6 + 35 + 8 = 93.6, so 94 buzz for the focused
  // tier and 145 for the event.
  const buzz = away * 1.7 + quality * 0.42 + Math.log10(fans + 10) * 7 + Math.max(2, wish.rolloutWeeks) * 2;
  const won = fans * 0.006 + quality * 45 + away * 130;
  // The minimums apply after the multiplier, so they hold for the quiet tier as well.
  return {
    buzz: Math.max(12, Math.round(buzz * multiplier)),
    fans: Math.max(100, Math.round(won * multiplier)),
  };
}

/** Launches the comeback and returns its effect. Undefined if the artist wasn't on a break. */
export function cvtLaunchComebackPlan(wish: ComebackWish): { buzz: number; fans: number } | undefined {
  const evolution = cvtEnsureCareerEvolution();
  if (!evolution.comebackReady) return;
  const lead = leadOf(wish);
  // Has to be worked out before the state changes, because it depends on the number of fans, which
  // is raised below.
  const gain = comebackGain(wish);
  // Paying comes before the changes below. If it throws, the artist is still ready for a comeback.
  pay(COMEBACK_TIERS[wish.tier].price);
  state.buzz += gain.buzz;
  state.fans += gain.fans;

  const { week } = state;
  evolution.comebackReady = evolution.break.comebackReady = false;
  const leadSongId = lead ? String(lead.id) : '';
  // Replaces the id from the wish with that of the song actually found, or with an empty one, so
  // the plan doesn't name a song that can't lead.
  evolution.comebackPlan = { ...wish, leadSongId, launchedWeek: week };
  // Songs that come out until then count as part of the comeback. People wait longer after a long break.
  evolution.comebackLaunchedWeek = week;
  // A launch in week 100 with a 4-week rollout after a 10-week break gives 110, and week 110
  // itself still counts.
  evolution.comebackBoostUntil = week + Math.max(wish.rolloutWeeks, evolution.break.totalWeeks);
  const brought = sentence`+${formatCompact(gain.fans)} fans · +${formatCompact(gain.buzz)} buzz`;
  remember({
    type: 'comeback',
    title: 'Comeback launched',
    detail: lead ? `${brought} · ${lead.title}` : brought,
    date: dateText(state.date),
  });
  updateUI();
  showToast('Comeback launched', brought, 'success');
  return gain;
}

/** A song that comes out soon after a comeback has more listeners, and brings buzz. One song a week. */
export function welcomeComeback(
  { comebackLaunchedWeek = 0, comebackBoostUntil = 0 }: CareerEvolution,
  heard: readonly Song[],
  log: WeeklyEventLog,
): void {
  if (state.week > comebackBoostUntil) return;
  // The mark on the song prevents a second boost. Songs released before the launch week are passed
  // over.
  const song = heard.find((each) => !each._ceComebackApplied && releaseWeekOf(each) >= comebackLaunchedWeek);
  if (!song) return;
  // 4,000 weekly streams bring 1,400 more. A song with 1,000 or fewer would get 350, which is
  // raised to 500.
  playMore(song, Math.max(500, Math.floor(Math.max(song.weeklyStreams, 1_000) * 0.35)));
  song._ceComebackApplied = song.isComeback = true;
  state.buzz += 75;
  log.push({
    kind: 'hype',
    parts: sentence`🚀 Comeback release boost: ${{ bold: song.title }} arrived with major anticipation.`,
  });
}

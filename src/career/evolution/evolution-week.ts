/*
 * Moves Career Evolution on by one week and reports the news in the weekly log. The week takes one
 * of two paths: on a break, buzz is held and energy added; otherwise trends, returning songs, the
 * comeback and the fans are handled in that order. Both paths change the shared state and the
 * evolution record directly. Fans aren't counted during a break, so the stored fan total isn't
 * updated here until the artist is back.
 */
import { CAREER_BREAKS } from '../../common/career-breaks.data';
import { counted } from '../../common/counted';
import { receive } from '../../common/price';
import { addNewest } from '../../core/add-newest';
import { dateText } from '../../core/calendar';
import { isEnergyUnlimited } from '../../core/energy';
import { orZero, within } from '../../core/numbers';
import type { CareerEvolution } from '../../core/record/career-evolution';
import { isReleased } from '../../core/record/is-it-out';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { releasedSongs } from '../../core/released-songs';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import type { WeeklyEventLog } from '../../sim/week/week';
import { welcomeComeback } from './comeback';
import { ceRefreshFanTiers, fansNow } from './fanbase';
import { remember } from './history';
import { cvtEnsureCareerEvolution } from './record';
import { moveFans } from './regions';
import { letOneReturn, playMore, playResurgences } from './resurgences';
import { ceRotateTrend, trendLift } from './trend';

/** One week of the career between releases: trends, old songs and fans, or the artist's break. Runs once a week. */
export function cvtProcessCareerEvolutionWeek(log: WeeklyEventLog): void {
  const evolution = cvtEnsureCareerEvolution();
  // Marking the week before any work makes a second call in the same week harmless: no streams,
  // royalties or energy are added twice.
  if (evolution._processedWeek === state.week) return;
  evolution._processedWeek = state.week;
  if (evolution.break.active) rest(evolution, log);
  else liveOn(evolution, log);
}

/** One week of a break. The artist's figures stay the same. */
function rest(evolution: CareerEvolution, log: WeeklyEventLog): void {
  const { break: pause } = evolution;
  const { name, energy, weeks } = CAREER_BREAKS[pause.type];
  // Keeps the first buzz above zero that the break sees. Later weeks put this value back, whatever
  // the normal week did to it.
  pause.frozenBuzz ||= Math.max(0, state.buzz);
  state.buzz = pause.frozenBuzz;
  // The normal week adds energy first, and the break adds more.
  const isRefilled = !isEnergyUnlimited();
  if (isRefilled) state.energy = orZero(state.energy) + energy;
  // A break with 1 week left reaches 0 here and ends in this same run; with 2 left it goes on for
  // another week.
  pause.remainingWeeks = Math.max(0, pause.remainingWeeks - 1);
  const { week } = state;
  evolution._ce3TimelineWeek = week;
  const news = isRefilled
    ? sentence`${name}: buzz paused · +${energy} energy`
    : sentence`${name}: buzz paused`;
  log.push({ kind: 'info', parts: [news] });

  if (pause.remainingWeeks > 0) {
    const left = counted(pause.remainingWeeks, 'week');
    const detail = isRefilled
      ? sentence`Energy +${energy} · ${left} remaining · buzz stayed frozen`
      : sentence`${left} remaining · buzz stayed frozen`;
    addNewest('careerEvolution.break.events', { week, title: 'Recovery week completed', detail });
    return;
  }
  // From the next week on, the weekly step takes the normal path again.
  pause.active = false;
  evolution.comebackReady = pause.comebackReady = true;
  const detail = 'Comeback planning is now available.';
  addNewest('careerEvolution.break.events', { week, title: 'Break completed', detail });
  remember({
    type: 'break',
    title: `${name} completed`,
    detail: sentence`${weeks} weeks away`,
    date: dateText(state.date),
  });
  log.push({
    kind: 'hype',
    parts: ['Career break complete: comeback planning unlocked'],
    strong: true,
  });
}

/** Released songs whose first week has been counted. */
const heardSongs = (): Song[] => state.songs.filter((song) => isReleased(song) && !song.pendingDebut);

function payRoyalties(royalties: number): void {
  // Without income nothing is booked, so a quiet week leaves no empty entry.
  if (royalties > 0) receive({ cash: royalties, bookedAs: 'Streaming', of: 'Trends and old songs' });
}

function liveOn(evolution: CareerEvolution, log: WeeklyEventLog): void {
  evolution.lastProcessedWeek = state.week;
  const released = releasedSongs();
  // The trend changes before streams are added, so a new genre counts in its first week.
  if (state.week >= evolution.trend.endsWeek) ceRotateTrend(evolution, log);
  const heard = heardSongs();
  const royalties = followTrend(evolution, heard);
  // This comes before playResurgences, so that a song which returns now can be played in the same
  // week.
  letOneReturn(heard, log);
  // Both incomes are paid as one sum, which makes one booking a week.
  payRoyalties(royalties + playResurgences(evolution, heard));
  welcomeComeback(evolution, heard, log);
  countFans(evolution, released);
}

/** Adds streams to songs of the popular genre, and returns the income. */
function followTrend({ trend }: CareerEvolution, released: readonly Song[]): number {
  let royalties = 0;
  for (const song of released) {
    // Gives quiet songs something to grow from. With 20 weekly streams and 90,000 in total, the
    // candidates are 20, 45 and 50, so the base is 50.
    const base = Math.max(song.weeklyStreams, Math.floor(song.streams * 0.0005), 50);
    const streams = Math.floor(base * trendLift(trend, song));
    if (streams <= 0) continue;
    const earned = playMore(song, streams);
    // playMore returns the income but doesn't add it to the song's earnings.
    song.earnings += earned;
    royalties += earned;
  }
  // The cash is rounded down once, after adding up, so fractions from several songs can still make
  // a dollar.
  return Math.floor(royalties);
}

/** Updates the loyalty of the fans: it rises with new music and falls in weeks without. */
function countFans(evolution: CareerEvolution, released: readonly Song[]): void {
  const { fanbase, regions } = evolution;
  const fans = fansNow();
  // In week 40, a release from week 36 still counts and one from week 35 doesn't.
  const isHeard = released.some((song) => state.week - releaseWeekOf(song) <= 4);
  // The stored value is brought into 5 to 100 before the change, and the result again after it.
  const loyalty = within(5, within(5, orZero(fanbase.loyalty), 100) + (isHeard ? 0.8 : -0.15), 100);
  // The groups are worked out from the exact loyalty, such as 49.85. Only then is it rounded, here
  // to 49.9.
  fanbase.loyalty = loyalty;
  ceRefreshFanTiers(evolution);
  fanbase.loyalty = Math.round(10 * loyalty) / 10;
  // Needs the total of the last count, so it must run before that total is replaced.
  moveFans(regions, fans, fans - orZero(fanbase.lastFanTotal));
  fanbase.lastFanTotal = fans;
  // Returns stay on record for 26 weeks after their end. The filter makes a new array, so earlier
  // references go stale.
  evolution.resurgences = evolution.resurgences.filter(({ endWeek }) => state.week - endWeek <= 26);
}

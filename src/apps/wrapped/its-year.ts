import { sendMail } from '../../common/mail';
import { open, updateUI } from '../../core/page';
import { firstYear } from '../../core/past-weeks';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { careerMemory } from '../../core/this-career';
import { showNotice } from '../../shell/alerts/alert-history';
import type { WeeklyEventLog } from '../../sim/week/week';
import { makeWrap } from './make-wrap';
import { keepWrap, wrapOf } from './wrap';

/** The year whose story has just come, until the player has opened it or has been told. */
const news = careerMemory<number | null>(() => null);

/**
 * Tells the old year as a story, in the first week that the artist lives in the new one. That is January, unless they
 * were in jail. A long sentence can hide a whole January, and then both years are told. It is the last step of a week,
 * because by then the charts are printed.
 */
export function wrapUpYear(log: WeeklyEventLog): void {
  const present = state.date.getFullYear();
  // Older careers didn't write down which years they had told.
  state.lastWrappedCalendarYear ??= Math.max(firstYear(), present - 1);
  for (let year = state.lastWrappedCalendarYear; year < present; year++) {
    generateSoundifyWrapped(year);
    state.lastWrappedCalendarYear = year + 1;
    state.forceHitCount = 0;
    log.push({
      kind: 'good',
      strong: true,
      parts: [`🎁 Soundify Wrapped ${year} is ready!`],
      leadsTo: () => openWrap(year),
    });
  }
}

/** Writes the story of a year and sends the mail about it. A year has one story: the newest. */
export function generateSoundifyWrapped(year: number): void {
  const wrap = makeWrap(year);
  keepWrap(wrap);
  sendMail('wrapped', {
    sender: 'Corvanta',
    subject: `🏆 Your ${year} Artist Wrap of the Year is Ready`,
    // Nobody would say this of a year without new music.
    body:
      wrap.totalSongsReleased > 0
        ? 'Your most defining year yet. See the full story.'
        : 'See the full story.',
    data: { year },
  });
  news.set(year);
}

/** Opens the story of last year, whenever the player asks for it. If it was never told, it's told now. */
export function forceWrapped(): void {
  const year = state.date.getFullYear() - 1;
  if (year < firstYear()) throw new Refusal('Error', 'No previous year to wrap!');
  if (!wrapOf(year)) generateSoundifyWrapped(year);
  openWrap(year);
}

/** A notice for players who have read the week's review without opening the story. */
export function tellOfWrap(): void {
  const year = news.value;
  news.set(null);
  if (year === null) return;
  const message = `Your ${year} Artist Wrap of the Year is in your inbox!`;
  showNotice({ title: '🏆 Artist Wrap', message, kind: 'info' }, { wrapYear: year });
  updateUI();
}

export function openWrap(year: number): void {
  if (!wrapOf(year)) return;
  if (news.value === year) news.set(null);
  open('wrap-story', { year });
}

import { sendMail } from '../../common/mail';
import { open, updateUI } from '../../core/page';
import { firstYear } from '../../core/past-weeks';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { later } from '../../core/this-career';
import { showNotice } from '../../shell/alerts/alert-history';
import { readNotice, removeToast } from '../../shell/overlays/toast';
import type { WeeklyEventLog } from '../../sim/week/week';
import { makeWrap } from './make-wrap';
import { keepWrap, wrapWith } from './wrap';

const TELLING_MS = 1_000;

/**
 * Tells the old year as a story, in the first week that the artist lives in the new one. That is January, unless they
 * were in jail. A long sentence can hide a whole January, and then both years are told. It is the last step of a week,
 * because by then the charts are printed.
 */
export function wrapUpYear(log: WeeklyEventLog): void {
  const present = state.date.getFullYear();
  // The first January has no old year to tell, but hits can be forced anew in it, as in any other.
  if (state.lastWrappedCalendarYear === undefined) state.forceHitCount = 0;
  // Older careers didn't write down which years they had told.
  state.lastWrappedCalendarYear ??= Math.max(firstYear(), present - 1);
  for (let year = state.lastWrappedCalendarYear; year < present; year++) {
    const id = generateSoundifyWrapped(year);
    state.lastWrappedCalendarYear = year + 1;
    state.forceHitCount = 0;
    log.push({
      kind: 'good',
      strong: true,
      parts: [`🎁 Soundify Wrapped ${year} is ready!`],
      leadsTo: () => openWrap(id),
    });
  }
}

/** Writes the story of a year, sends the mail with it and tells the player. Returns the story's id. */
function generateSoundifyWrapped(year: number): number {
  const id = keepWrap(makeWrap(year));
  sendMail('wrapped', {
    sender: 'Corvanta',
    subject: `🏆 Your ${year} Artist Wrap of the Year is Ready`,
    body: 'Your most defining year yet. See the full story.',
    data: { year, wrapId: id },
  });
  const message = `Your ${year} Artist Wrap of the Year is in your inbox!`;
  showNotice({ title: '🏆 Artist Wrap', message, kind: 'info' }, { wrapYear: id });
  return id;
}

/** Tells the story of last year once more, whenever the player asks for it. */
export function forceWrapped(): void {
  const year = state.date.getFullYear() - 1;
  if (year < firstYear()) throw new Refusal('Error', 'No previous year to wrap!');
  const id = generateSoundifyWrapped(year);
  const notice = readNotice('Generating...', `Creating Wrapped ${year}`, 'info');
  showNotice(notice);
  updateUI();
  later(TELLING_MS, () => {
    removeToast(notice);
    openWrap(id);
  });
}

export function openWrap(id: number): void {
  if (wrapWith(id)) open('wrap-story', { id });
}

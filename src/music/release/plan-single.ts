/*
 * Releases singles, either at once or in a planned week, and takes a plan back. What the player
 * starts is checked first and refused by throwing, so the song in the state is changed only after
 * the checks have passed. The weekly run can't ask the player, so it moves a song whose guest is
 * silent and returns a declined one to the vault. While a song is planned, scheduledReleaseWeek
 * and releasedWeek hold the same week and have to be changed together.
 */
import { refuseOnBreak } from '../../common/career-guard';
import { addPostToFeed } from '../../common/posts';
import { type Price, pay } from '../../common/price';
import { showToast, updateUI } from '../../core/page';
import { canComeOut, isAhead, isDeclined, isScheduled, wasReleased } from '../../core/record/is-it-out';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { Refusal, refuseUnread } from '../../core/refusal';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { tellForSure } from '../../shell/overlays/tell-for-sure';
import { log, type WeeklyEventLog } from '../../sim/week/week';
import { songWith } from '../catalog/find';
import { ownSongs } from '../catalog/ownership';
import { refuseUncleared } from './clearance';
import { holdBack, tellOfReturn } from './held';
import { dateInWeeks } from './release-date';
import { releaseSongInternal } from './release-song';

/** The price of making CDs and vinyl records. */
export const PRESSING = {
  cash: 5_000,
  bookedAs: 'nowhere',
  tooPoor: ['Broke', 'You need $5,000 to manufacture physical copies.'],
} satisfies Price;

/**
 * The last week allowed, itself included. The date sheet shows the same number as its maximum.
 */
export const FURTHEST_WEEK = 52;

/** Refuses if the label or a guest hasn't agreed to the release. */
function refuseUnlessFree(song: Song): void {
  // Runs before the guest is looked at, so the label's refusal is the one shown if both stand in
  // the way.
  refuseUncleared(song);
  const { mateApprovalStatus, mateApprovalName, title } = song;
  if (isDeclined(song)) {
    const mate = mateApprovalName || 'Your collaborator';
    throw new Refusal(
      'Approval Rejected',
      sentence`${mate} declined to release "${title}". This song cannot be released.`,
    );
  }
  if (mateApprovalStatus === 'pending') {
    const mate = mateApprovalName || 'your collaborator';
    throw new Refusal(
      'Awaiting Approval',
      sentence`"${title}" is still waiting for ${mate} to approve. Check back next week.`,
    );
  }
}

/** Releases a single now. If it refuses, nothing is paid or changed. */
export function dropSingle(id: number, formats: { digital: boolean; physical: boolean }): void {
  const song = songWith(id);
  // An unknown song or one that is already out is ignored without a message, so a second call
  // can't charge or release again.
  if (!song || !isAhead(song)) return;
  refuseOnBreak('release');
  refuseUnlessFree(song);
  refuseUnread();
  // The last step that may refuse, and therefore placed before the first change to the song. With
  // $4,999 it throws, and the formats and sales stay as they were.
  if (formats.physical) pay(PRESSING);
  Object.assign(song, {
    hasDigital: formats.digital,
    hasPhysical: formats.physical,
    digitalSales: 0,
    physicalSales: 0,
  });
  // Has to be read before the release. Afterwards this song counts as released itself, and the
  // answer would be false.
  const isFirst = isFirstSingle();
  releaseSongInternal(song);
  addPostToFeed(state.name, sentence`New drop "${song.title}" out now on all platforms! 🎵`);
  showToast('Released', 'Track is now live!', 'info');
  if (isFirst) tellForSure('firstSingleOut', { id });
  updateUI();
}

/** Nobody has ever heard anything by this artist. */
const isFirstSingle = (): boolean => !ownSongs().some(wasReleased);

/** Sets the week in which a single is released automatically. */
export function scheduleSingle(id: number, weeks: number): void {
  const song = songWith(id);
  if (!song || !canComeOut(song)) return;
  refuseOnBreak('release');
  // Only the label is asked here. A single may be planned while a guest is still undecided;
  // isHeldBack looks at the answer once the date has come.
  refuseUncleared(song);
  // The test for whole numbers also catches NaN, for which both comparisons are false. 1 and 52
  // are accepted.
  if (!Number.isInteger(weeks) || weeks < 1 || weeks > FURTHEST_WEEK) {
    throw new Refusal('Error', sentence`Release date must be between 1 and ${FURTHEST_WEEK} weeks out.`);
  }
  refuseUnread();
  // Counted from the current week: in week 10, a choice of 4 gives week 14.
  const week = state.week + weeks;
  const date = dateInWeeks(weeks);
  Object.assign(song, {
    status: 'scheduled',
    scheduledReleaseWeek: week,
    releasedWeek: week,
    releaseDate: date,
  });
  addPostToFeed(state.name, sentence`I've scheduled my new song "${song.title}" for release on ${date}!`);
  showToast('Scheduled', sentence`"${song.title}" set to release on ${date}.`, 'success');
  updateUI();
}

export function cancelScheduledSingle(id: number): void {
  const song = songWith(id);
  if (!song || !isScheduled(song)) return;
  callOff(song);
  showToast('Release Cancelled', sentence`"${song.title}" is back in your vault.`, 'info');
  updateUI();
}

/** Removes the release date. The pre-saves are lost. */
export function callOff(song: Song): void {
  // A guest's refusal goes straight to backToVault, which leaves the pre-saves and pendingDebut
  // alone. Only calling off the plan clears them here.
  backToVault(song);
  Object.assign(song, { preReleasePreSaves: 0, pendingDebut: false });
}

function backToVault(song: Song): void {
  // The three date fields are emptied with the status, so no old week is left to be shown or to
  // fall due.
  Object.assign(song, {
    status: 'unreleased',
    scheduledReleaseWeek: null,
    releasedWeek: null,
    releaseDate: null,
  });
}

/**
 * Releases the singles whose date has come. Runs every week after the date has moved on, and also catches up on weeks
 * in jail.
 */
export function releaseScheduledSingles(events: WeeklyEventLog): void {
  // A missing week must not count as due, hence the test for more than 0. The comparison with <=
  // finds skipped weeks: a plan for week 14 is still due in week 16.
  const isDue = (song: Song) =>
    isScheduled(song) && releaseWeekOf(song) > 0 && releaseWeekOf(song) <= state.week;
  // The filter makes its own list before anything changes, so a song moved to next week isn't met
  // again in this run.
  for (const song of state.songs.filter(isDue)) {
    if (isHeldBack(song, events)) continue;
    // Asked for each song just before its release. If two debut singles are due together, only the
    // first one brings the card.
    if (isFirstSingle()) tellForSure('firstSingleOut', { id: song.id });
    releaseSongInternal(song);
    report(song, events);
  }
}

/** True if a guest still has to answer. If they have refused, the date is cancelled. */
function isHeldBack(song: Song, events: WeeklyEventLog): boolean {
  const { mateApprovalStatus, mateApprovalName, title } = song;
  if (mateApprovalStatus === 'pending') {
    waitAWeek(song);
    const mate = mateApprovalName || 'your collaborator';
    showToast('Awaiting Approval', sentence`"${title}" is on hold until ${mate} answers.`, 'warning');
    return true;
  }
  // Any answer other than 'pending' or 'rejected', including none, lets the release go on.
  if (mateApprovalStatus !== 'rejected') return false;
  backToVault(song);
  tellOfReturn(events, song, mateApprovalName || 'your collaborator');
  showToast(
    'Approval Rejected',
    sentence`${mateApprovalName || 'Your collaborator'} declined to release "${title}".`,
    'error',
  );
  return true;
}

function waitAWeek(song: Song): void {
  // Counted from the current week and not from the old plan, so an overdue song gets a date ahead
  // and is checked again next week.
  const next = state.week + 1;
  Object.assign(song, {
    scheduledReleaseWeek: next,
    releasedWeek: next,
    releaseDate: dateInWeeks(1),
  });
  holdBack(song);
}

function report({ title, releaseEvent }: Song, weeklyEventsLog: WeeklyEventLog): void {
  const name = { bold: title };
  // A hit brings 50 buzz and 5,000 fans on top of the release itself. A flop only changes the log
  // line, and any other result gets the plain one. dropSingle doesn't pass through here.
  if (releaseEvent === 'hit') {
    state.buzz += 50;
    state.fans += 5_000;
    log({ weeklyEventsLog }, 'hype', ...sentence`🌟 "${name}" is a HIT!`);
  } else if (releaseEvent === 'flop') log({ weeklyEventsLog }, 'muted', ...sentence`📉 "${name}" FLOPPED.`);
  else log({ weeklyEventsLog }, 'plain', ...sentence`Released "${name}"`);
}

import { addNewest } from '../../core/add-newest';
import { open, updateUI } from '../../core/page';
import { releasedSongs } from '../../core/released-songs';
import { state } from '../../core/state';
import { steps } from '../../core/steps';
import { careerMemory, later } from '../../core/this-career';
import { readInPeace } from '../../shell/overlays/modal';
import { currentView, isView, path } from '../../shell/router/path';
import { switchView } from '../../shell/router/switch-view';
import { settleServices } from '../model/listening';
import { neighbours } from './neighbours';
import { updateNetWorth } from './net-worth';
import { settleCurve } from './song-streams';
import { summarise, type WeekSummary } from './summary';
import { keepUnread, markRead, unreadReview } from './unread-review';
import type { EventLine, Week } from './week';

export const weekSummary = careerMemory<WeekSummary | null>(() => null);
/**
 * Cards wait until the review is closed. Only in the week of an award show do they open over it, because its night begins
 * while the player is reading.
 */
const isInterrupted = careerMemory(() => false);
readInPeace(
  () => (currentView.value === 'summary' && !isInterrupted.value) || currentView.value === 'loading',
);
export const interruptReview = (): void => isInterrupted.set(true);

/** Runs when the review has appeared. */
export const onSummaryShown = steps('the summary is shown');
const SHOWN_MS = 260;

/**
 * Runs when the player has read the review and is back on the dashboard. Events such as interviews open here, one after
 * another, so that they don't keep the player from reading it.
 */
export const onSummaryClosed = steps('the summary is closed');

/** Returns to the dashboard, and opens whatever waited for the end of the review. */
export function closeSummary(): void {
  switchView('dashboard');
  markRead();
  updateUI();
  onSummaryClosed.run();
}

/** For players who go on without reading the review, or without closing it. */
function skipReview(): void {
  markRead();
  onSummaryClosed.run();
}

const isOnTheWay = careerMemory(() => false);

/**
 * Called after every change of view. A notice that is tapped during the review opens in front of it, and some of the
 * screens there end at home, with no way back to the review. After an award night, it opens when the player comes home.
 */
export function noticeLeftReview(): void {
  const isStillThere = path.value.some((place) => isView(place) && place.view === 'summary');
  const isLeft = isOnTheWay.value && !isStillThere;
  isOnTheWay.set(isStillThere);
  // Whoever has closed the review marks it as read in the same moment.
  if (isInterrupted.value) {
    if (currentView.value === 'dashboard') later(0, readAfterNight);
  } else if (isLeft) later(0, () => unreadReview() && skipReview());
}

/**
 * Opens the review that an award night has interrupted, if there is one. Without it, what waits for its end would be
 * missed, such as a festival night in the last week of the year.
 */
export function readAfterNight(): boolean {
  if (!isInterrupted.value || !unreadReview()) return false;
  isInterrupted.set(false);
  open('summary');
  return true;
}

/** Opens the review again if the game was closed while the player was reading it. */
export function goOnReading(): void {
  const summary = unreadReview();
  if (!summary) return;
  weekSummary.set(summary);
  open('summary');
}

/** Closes the review and opens the screen that this line leads to. */
export function leaveFor(place: NonNullable<EventLine['leadsTo']>): void {
  switchView('dashboard');
  markRead();
  place();
  onSummaryClosed.run();
}

export function endWeek(week: Week): void {
  for (const song of releasedSongs()) {
    settleServices(song);
    settleCurve(song);
  }
  // The hooks of the week may have changed the cash.
  updateNetWorth();
  write(summarise(week));
  isInterrupted.set(false);
  later(SHOWN_MS, onSummaryShown.run);
  const isTaken = week.copEncounter && neighbours.triggerPoliceEncounter(week.copEncounter);
  // The police come first. They open the summary or the dashboard afterwards, if the player is still free.
  if (!isTaken) open('summary');
}

function write(summary: WeekSummary): void {
  weekSummary.set(summary);
  keepUnread(summary);
  remember(summary);
}

/** Adds the week to the history of the last weeks. What was written about it before is replaced. */
function remember(summary: WeekSummary): void {
  const { week, revenue, fansDiff, buzzDiff, streams, listeners, fans, events } = summary;
  const report = {
    week,
    revenue,
    fansDiff,
    buzzDiff,
    streams,
    listeners,
    fans,
    buzz: state.buzz,
    events: events.map(eventText),
  };
  state.weeklyReportHistory = state.weeklyReportHistory.filter((each) => each.week !== week);
  addNewest('weeklyReportHistory', report);
}

export const eventText = ({ parts }: EventLine): string =>
  parts.map((part) => (typeof part === 'string' ? part : part.bold)).join('');

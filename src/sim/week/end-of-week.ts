import { addNewest } from '../../core/add-newest';
import { open, updateUI } from '../../core/page';
import { isReleased } from '../../core/record/is-it-out';
import { state } from '../../core/state';
import { steps } from '../../core/steps';
import { careerMemory, later } from '../../core/this-career';
import { readInPeace } from '../../shell/overlays/modal';
import { currentView, isView, path } from '../../shell/router/path';
import { switchView } from '../../shell/router/switch-view';
import { settleServices } from '../model/listening';
import { neighbours } from './neighbours';
import { updateNetWorth } from './net-worth';
import { settleCurve, tellDebuts } from './song-streams';
import { summarise, type WeekSummary } from './summary';
import { keepUnread, markRead, unreadReview } from './unread-review';
import type { EventLine, Week } from './week';

export const weekSummary = careerMemory<WeekSummary | null>(() => null);
readInPeace(() => currentView.value === 'summary' || currentView.value === 'loading');

/**
 * Runs when the player has read the review and is back on the dashboard. Events such as interviews open here, one after
 * another, because anything shown over the review would keep the player from reading it.
 */
export const onSummaryClosed = steps('the summary is closed');

interface WayBack {
  /** The week in which the player left. */
  week: number;
  open: () => void;
}

/** The screen where the player let the week pass, if it isn't the dashboard. */
export const wayBack = careerMemory<WayBack | null>(() => null);

/** Returns to the dashboard or to where the week began, and opens whatever waited for the end of the review. */
export function closeSummary(): void {
  switchView('dashboard');
  const from = wayBack.value;
  wayBack.set(null);
  markRead();
  // A week without a review leaves an old way back behind.
  if (from?.week === state.week - 1) from.open();
  updateUI();
  onSummaryClosed.run();
}

/** For players who go on without reading the review, or without closing it. */
export function skipReview(): void {
  markRead();
  onSummaryClosed.run();
}

const isOnTheWay = careerMemory(() => false);

/**
 * Called after every change of view. A notice that is tapped during the review opens in front of it, and some of the
 * screens there end at home, with no way back to the review.
 */
export function noticeLeftReview(): void {
  const isStillThere = path.value.some((place) => isView(place) && place.view === 'summary');
  // Whoever has closed the review marks it as read in the same moment.
  if (isOnTheWay.value && !isStillThere) later(0, () => unreadReview() && skipReview());
  isOnTheWay.set(isStillThere);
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
  tellDebuts(week);
  for (const song of state.songs.filter(isReleased)) {
    settleServices(song);
    settleCurve(song);
  }
  // The hooks of the week may have changed the cash.
  updateNetWorth();
  write(summarise(week));
  const isTaken = week.copEncounter && neighbours.triggerPoliceEncounter(week.copEncounter);
  // The police come first. They open the summary or the dashboard afterwards, if the player is still free.
  if (!isTaken) open('summary');
}

/** Adds what has happened since the review was written, such as a bribe for the police. */
export function addToReview(line: EventLine): void {
  const written = weekSummary.value;
  if (!written) return;
  updateNetWorth();
  write({ ...written, netWorth: state.netWorth, events: [line, ...written.events] });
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

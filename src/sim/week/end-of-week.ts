import { EXTRA_INCOMES } from '../../common/extra-incomes';
import { addNewest } from '../../core/add-newest';
import { orZero } from '../../core/numbers';
import { open, updateUI } from '../../core/page';
import { isReleased } from '../../core/record/is-it-out';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { steps } from '../../core/steps';
import { careerMemory } from '../../core/this-career';
import { switchView } from '../../shell/router/switch-view';
import { heardInAll, heardLastWeek, type Listening, settleServices } from '../model/listening';
import { INCOMES } from './incomes';
import { neighbours } from './neighbours';
import { updateNetWorth } from './net-worth';
import { tellDebuts } from './song-streams';
import { isRead, keepUnread, unreadReview } from './unread-review';
import type { EventLine, Week } from './week';
import { noteBeginning } from './week-began';

/** The results of a week. They are copied, because the career changes while the player reads them. */
export interface WeekSummary {
  /** The week that begins now. */
  week: number;
  /** The date of the week that is over. */
  date: Date;
  netWorth: number;
  revenue: number;
  /** By source, in dollars. */
  income: Income[];
  /** The label's share of the income. */
  labelCut: number;
  streams: number;
  fansDiff: number;
  buzzDiff: number;
  fans: number;
  listeners: number;
  services: Share[];
  lifetimeServices: Share[];
  followers: Share[];
  top:
    | (Pick<Song, 'id' | 'title' | 'coverArt' | 'weeklyStreams' | 'streams' | 'radioPlays'> & {
        isAllTimeFirst: boolean;
      })
    | null;
  events: readonly EventLine[];
  /** If nothing happened this week: a hint what the player could have done. */
  missing: string;
}

export interface Share {
  label: string;
  amount: number;
  colour: string;
}

interface Income extends Share {
  /** Opens the screen with more about this line. */
  leadsTo?: () => void;
}

const SERVICES = [
  ['Soundify', 'spotify', '#1db954'],
  ['Tunix', 'apple', '#fc3c44'],
  ['Pulse', 'pulse', '#ff0050'],
  ['Tixdal', 'tidal', '#22d3ee'],
  ['SoundWave', 'soundcloud', '#ff9838'],
] as const;

export const weekSummary = careerMemory<WeekSummary | null>(() => null);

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
  isRead();
  // A week without a review leaves an old way back behind.
  if (from?.week === state.week - 1) from.open();
  updateUI();
  onSummaryClosed.run();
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
  isRead();
  place();
  onSummaryClosed.run();
}

/**
 * Income and expenses since the last review that were not part of the weekly settlement. The cash already includes
 * them.
 */
function countOthers(): Income[] {
  const incomes = Object.entries(EXTRA_INCOMES).map(([label, income]) => ({
    label,
    ...income,
    amount: orZero(state.extraIncomes[label]),
  }));
  state.extraIncomes = {};
  addNewest('stageHistory', Math.round(inAll(incomes)));
  addNewest('expenseHistory', Math.round(state.spentSinceReview));
  state.spentSinceReview = 0;
  return incomes;
}

const inAll = (shares: readonly Share[]): number => shares.reduce((sum, { amount }) => sum + amount, 0);

export function endWeek(week: Week): void {
  tellDebuts(week);
  for (const song of state.songs) if (isReleased(song)) settleServices(song);
  // The hooks of the week may have changed the cash.
  updateNetWorth();
  write(summarise(week));
  noteBeginning();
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

const WEEK_MS = 7 * 24 * 60 * 60 * 1_000;

function summarise(week: Week): WeekSummary {
  const extra = countOthers();
  const released = state.songs.filter(isReleased);
  const byService = (heardBy: (song: Song) => Listening): Share[] => {
    const heard = released.map(heardBy);
    return SERVICES.map(([label, service, colour]) => ({
      label,
      colour,
      amount: heard.reduce((sum, streams) => sum + streams[service], 0),
    }));
  };
  return {
    week: state.week,
    date: new Date(state.date.getTime() - WEEK_MS),
    netWorth: state.netWorth,
    revenue: Math.max(0, Math.ceil(week.grossIncome + inAll(extra))),
    income: [...INCOMES.map(({ of, label, colour }) => ({ label, colour, amount: week[of] })), ...extra],
    labelCut: week.labelCut,
    streams: state.songs.reduce((sum, { weeklyStreams }) => sum + weeklyStreams, 0),
    fansDiff: state.fans - week.prevFans,
    buzzDiff: week.isBuzzFrozen ? 0 : Math.floor(state.buzz - week.prevBuzz),
    fans: state.fans,
    listeners: state.listeners,
    services: byService(heardLastWeek),
    lifetimeServices: byService(heardInAll),
    followers: [
      { label: 'Chirp', amount: state.chirpFollowers, colour: '#1d9bf0' },
      { label: 'Instapic', amount: state.instapicFollowers, colour: '#e1306c' },
      { label: 'ClipTok', amount: state.cliptokFollowers, colour: '#69c9d0' },
      { label: 'VidTube', amount: state.ytSubscribers, colour: '#ff0000' },
    ],
    top: topSong(released),
    events: week.weeklyEventsLog,
    missing: neighbours.whatWasMissing(),
  };
}

/** If two songs have the same streams, the newer one wins. */
function topSong(released: readonly Song[]): WeekSummary['top'] {
  const first = (of: (song: Song) => number) =>
    released.reduce<Song | null>((best, song) => (best && of(best) >= of(song) ? best : song), null);
  const top = first(({ weeklyStreams }) => weeklyStreams);
  if (!top) return null;
  const { id, title, coverArt, weeklyStreams, streams, radioPlays } = top;
  return {
    id,
    title,
    coverArt,
    weeklyStreams,
    streams,
    radioPlays,
    isAllTimeFirst: released.length > 1 && top.streams > 0 && first((song) => song.streams) === top,
  };
}

/** Adds the week to the history of the last weeks, unless it is there already. */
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

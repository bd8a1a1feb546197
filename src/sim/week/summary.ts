import { clipTokFollowers } from '../../common/clip-followers';
import { EXTRA_INCOMES } from '../../common/extra-incomes';
import { subscribersShown } from '../../common/video-channel';
import { addNewest } from '../../core/add-newest';
import { orZero } from '../../core/numbers';
import { isReleased } from '../../core/record/is-it-out';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { heardInAll, heardLastWeek, type Listening } from '../model/listening';
import { INCOMES } from './incomes';
import type { EventLine, Week } from './week';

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

const WEEK_MS = 7 * 24 * 60 * 60 * 1_000;

/** Call it once a week, because it also begins to count other incomes and expenses anew. */
export function summarise(week: Week): WeekSummary {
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
      { label: 'ClipTok', amount: clipTokFollowers(), colour: '#69c9d0' },
      { label: 'VidTube', amount: subscribersShown(), colour: '#ff0000' },
    ],
    top: topSong(released),
    events: week.weeklyEventsLog,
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

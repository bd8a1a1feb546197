/*
 * Condenses a finished week into one plain object for the review. The function summarise combines
 * the figures that the week's phases left in Week with the career as it stands in state, so it has
 * to run after those phases have updated both. The helpers byService and topSong reduce the songs
 * to chart shares and to the best song. The result is also what unread-review stores until the
 * player closes the review.
 */
import { clipTokFollowers } from '../../common/clip-followers';
import { subscribersShown } from '../../common/video-channel';
import type { Song } from '../../core/record/song';
import { releasedSongs } from '../../core/released-songs';
import { state } from '../../core/state';
import { heardInAll, heardLastWeek, type Listening } from '../model/listening';
import { INCOMES } from './incomes';
import type { EventLine, Week } from './week';

/** The results of a week. They are copied, because the career changes while the player reads them. */
export interface WeekSummary {
  /** The week that begins now, and its date. */
  week: number;
  date: Date;
  netWorth: number;
  /**
   * Whole dollars, rounded up and never below 0: a gross income of 1,234.2 gives 1,235.
   */
  revenue: number;
  /** By source, in dollars. */
  income: Share[];
  streams: number;
  /**
   * May be negative, like buzzDiff and netWorth. The stored review lists these three as signed for
   * that reason.
   */
  fansDiff: number;
  buzzDiff: number;
  fans: number;
  listeners: number;
  /**
   * Last week's streams of the released songs only, whereas lifetimeServices counts every song of
   * the career.
   */
  services: Share[];
  lifetimeServices: Share[];
  followers: Share[];
  top:
    | (Pick<Song, 'id' | 'title' | 'coverArt' | 'weeklyStreams' | 'streams'> & { isAllTimeFirst: boolean })
    | null;
  /**
   * The week's own log rather than a copy. A line may carry a leadsTo function, which can't be
   * stored, so keepUnread takes it off.
   */
  events: readonly EventLine[];
}

export interface Share {
  label: string;
  amount: number;
  colour: string;
}

/**
 * Shown label, field of Listening, and colour. The order is that of the rows in the chart.
 */
const SERVICES = [
  ['Soundify', 'spotify', '#1db954'],
  ['Tunix', 'apple', '#fc3c44'],
  ['Pulse', 'pulse', '#ff4500'],
  ['SoundWave', 'soundcloud', '#ff5500'],
  ['Tixdal', 'tidal', '#00ffff'],
] as const;
/**
 * Taken by position, so a change of order in SERVICES must be repeated here, or LIFETIME mixes up
 * its services.
 */
const [soundify, tunix, pulse, soundWave, tixdal] = SERVICES;
/** The ring for the whole career has an order of its own, and another colour for Pulse. */
const LIFETIME = [soundify, tunix, [pulse[0], pulse[1], '#8b5cf6'], tixdal, soundWave] as const;

/**
 * Adds up one service over all the songs given. Without songs each service stays in the list with
 * an amount of 0.
 */
const byService = (services: typeof SERVICES | typeof LIFETIME, heard: readonly Listening[]): Share[] =>
  services.map(([label, service, colour]) => ({
    label,
    colour,
    amount: heard.reduce((sum, streams) => sum + streams[service], 0),
  }));

/**
 * The differences compare state with the values noted before the week was worked out. Buzz is
 * rounded down, so a rise of 2.4 shows as 2 and a fall of 1.5 as -2.
 */
export function summarise(week: Week): WeekSummary {
  const released = releasedSongs();
  return {
    week: state.week,
    date: new Date(state.date),
    netWorth: state.netWorth,
    revenue: Math.max(0, Math.ceil(week.grossIncome)),
    income: INCOMES.map(({ of, label, colour }) => ({ label, colour, amount: week[of] })),
    streams: state.songs.reduce((sum, { weeklyStreams }) => sum + weeklyStreams, 0),
    fansDiff: state.fans - week.prevFans,
    buzzDiff: week.isBuzzFrozen ? 0 : Math.floor(state.buzz - week.prevBuzz),
    fans: state.fans,
    listeners: state.listeners,
    services: byService(SERVICES, released.map(heardLastWeek)),
    lifetimeServices: byService(LIFETIME, state.songs.map(heardInAll)),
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

/** If two songs have the same streams, the first in the list wins. */
function topSong(released: readonly Song[]): WeekSummary['top'] {
  // Finds the song with the highest value, or null in an empty list. With 5, 9 and 9 the second
  // song stays, because an equal value doesn't replace it.
  const first = (of: (song: Song) => number) =>
    released.reduce<Song | null>((best, song) => (best && of(best) >= of(song) ? best : song), null);
  const top = first(({ weeklyStreams }) => weeklyStreams);
  if (!top) return null;
  const { id, title, coverArt, weeklyStreams, streams } = top;
  // The flag compares the song objects themselves. If two songs share the highest lifetime
  // streams, only the earlier one can have it.
  return {
    id,
    title,
    coverArt,
    weeklyStreams,
    streams,
    isAllTimeFirst: first((song) => song.streams) === top,
  };
}

import { AGE_YEAR } from '../../core/calendar';
import { sumOf } from '../../core/numbers';
import { bestPlaceOf } from '../../core/record/chart-run';
import { isReleased } from '../../core/record/is-it-out';
import { releasedSongs } from '../../core/released-songs';
import { state } from '../../core/state';
import { hitsAmong, NEVER_CHARTED } from '../../sim/model/hits';
import { getPlayerAwardWinCount } from '../awards/award-history';

/** The figures that decide the career level. */
export interface CareerStats {
  songs: number;
  albums: number;
  videos: number;
  fans: number;
  buzz: number;
  cash: number;
  revenue: number;
  netWorth: number;
  awards: number;
  gigs: number;
  label: boolean;
  hits: number;
  maxLikes: number;
  /** The best rank ever, where lower is better. */
  chartPeak: number;
  /** Whole years since the start of the career. */
  age: number;
}

const ALBUM_TYPES = ['Album', 'EP', 'LP', 'Mixtape'];

let measured: CareerStats | undefined;

/** The current figures. Repeated calls within the same turn of the script are cached. */
export function evaluateCareerLevel(): CareerStats {
  if (measured) return measured;
  const stats = measure();
  measured = stats;
  queueMicrotask(() => {
    if (measured === stats) measured = undefined;
  });
  return stats;
}

/** Clears the cache after something relevant has changed. */
export function forgetMeasured(): void {
  measured = undefined;
}

function measure(): CareerStats {
  const released = releasedSongs();
  return {
    songs: released.filter((song) => !song.isRemix && !song.originalId).length,
    albums: state.projects.filter(
      (album) => isReleased(album) && ALBUM_TYPES.some((kind) => album.type.includes(kind)),
    ).length,
    videos: state.videos.length,
    fans: state.fans,
    buzz: state.buzz,
    cash: state.cash,
    revenue: sumOf(state.songs, (song) => song.earnings) + sumOf(state.merch, (item) => item.revenue),
    netWorth: Math.floor(state.netWorth),
    awards: getPlayerAwardWinCount(),
    gigs: state.pastEvents.length,
    label: state.label.signed,
    hits: hitsAmong(state.songs).length,
    maxLikes: state.posts.reduce((most, post) => Math.max(most, post.stats.likes), 0),
    chartPeak: bestRank(),
    age: Math.floor(state.week / AGE_YEAR),
  };
}

/** The best rank of the career. It is taken from songs, because old charts are deleted. */
function bestRank(): number {
  let best = NEVER_CHARTED;
  for (const week of state.chartHistory.hot100) {
    const mine = week.find((entry) => entry.isPlayer);
    if (mine?.rank) best = Math.min(best, mine.rank);
  }
  return Math.min(best, ...state.songs.map((song) => bestPlaceOf(song) ?? best));
}

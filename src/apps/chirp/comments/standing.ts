import { formatCompact, theCountry } from '../../../core/format';
import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { COUNTRY_DATA } from '../../../data/countries';

/** What fans who comment know about the career. */
export interface Standing {
  /** Enough fans, streams or buzz to fill rooms on a tour. */
  isReadyToTour: boolean;
  /** The facts as comments write them. `top` is empty if no song is out. */
  words: Record<'market' | 'venue' | 'top' | 'topWeekly' | 'fans' | 'buzz', string>;
}

const VENUES = [
  [15_000_000, 'stadiums'],
  [1_500_000, 'arenas'],
  [200_000, 'theatres'],
  [25_000, 'clubs'],
  [Number.NEGATIVE_INFINITY, 'small venues'],
] as const;

export function standing(): Standing {
  const { fans, buzz } = state;
  const released = state.songs.filter(isReleased);
  const weekly = released.reduce((sum, { weeklyStreams }) => sum + weeklyStreams, 0);
  const top = strongest(released);
  return {
    isReadyToTour: fans >= 25_000 || weekly >= 100_000 || buzz >= 20,
    words: {
      market: theCountry(topStreamingMarket().name),
      venue: VENUES.find(([least]) => fans >= least)![1],
      top: top?.title ?? '',
      topWeekly: formatCompact(top?.weeklyStreams || weekly),
      fans: formatCompact(fans),
      buzz: formatCompact(buzz),
    },
  };
}

const strongest = (songs: readonly Song[]): Song | undefined =>
  songs.reduce<Song | undefined>((best, song) => {
    const lead = best ? song.weeklyStreams - best.weeklyStreams || song.streams - best.streams : 1;
    return lead > 0 ? song : best;
  }, undefined);

/** The country with the most streams. The player's home if they have no streams. */
export function topStreamingMarket(): { code: string; name: string; streams: number } {
  const markets = new Map<string, number>();
  for (const { regionalStreams } of state.songs.filter(isReleased)) {
    for (const [code, streams] of Object.entries(regionalStreams)) {
      markets.set(code, (markets.get(code) ?? 0) + (streams ?? 0));
    }
  }
  let code = state.country ?? '';
  let most = 0;
  for (const [market, streams] of markets) if (streams > most) [code, most] = [market, streams];
  const country = Object.hasOwn(COUNTRY_DATA, code) ? COUNTRY_DATA[code] : undefined;
  return { code, name: country?.name || code || 'your home market', streams: most };
}

/*
 * Turns a post's subject into finished comment lines. The type, and sometimes the subject or text,
 * selects a list, and the gaps in it are filled from the career as it stands at the time of the
 * call. Those figures come from the shared state and the released songs, which are read again on
 * each call, and nothing here changes them.
 */
import { type Words, worded } from '../../../common/worded';
import { formatCompact, theCountry } from '../../../core/format';
import type { Song } from '../../../core/record/song';
import { releasedSongs } from '../../../core/released-songs';
import { state } from '../../../core/state';
import { COUNTRY_DATA } from '../../../data/countries';
import { POOLS } from './pools.data';
import type { Subject } from './subject';
import { says } from './subject';

/** All lines that people may write under a post about this subject. */
export function commentPool(about: Subject): string[] {
  const { isReadyToTour, words } = standing();
  const title = about.subject ? `“${about.subject}”` : 'this post';
  const lines = linesFor(about);
  // Compares the array itself, not its content, so linesFor has to return POOLS.tour and not a
  // copy, or the direct answer disappears.
  const answer = lines === POOLS.tour ? [isReadyToTour ? READY : NOT_READY] : [];
  return [...answer, ...lines].map((line) => worded(line, { ...words, title }));
}

const READY = 'Yes — {venue} fit your current {fans}-fan reach.';
const NOT_READY = 'I would build one more release first, then start with small venues.';

function linesFor({ type, subject, text }: Subject): readonly string[] {
  switch (type) {
    case 'general':
      if (says('sold out|sellout').test(text)) return POOLS.soldOut;
      if (says('peace|love|grateful|blessed|thank you|thanks', 'thanks').test(text)) return POOLS.warm;
      if (says('hi|hey|hello|good morning|good night', 'greeting').test(text)) return POOLS.greeting;
      return POOLS.context;
    case 'question':
      return POOLS.plainQuestion;
    case 'musicQuestion':
      if (subject) return POOLS.musicQuestion;
      if (says('album|ep|mixtape').test(text)) return POOLS.projectQuestion;
      return says('video|visual').test(text) ? POOLS.videoQuestion : POOLS.openMusicQuestion;
    case 'music':
      return subject ? POOLS.release : POOLS.openMusic;
    case 'tourQuestion':
      return POOLS.tour;
    case 'live':
      return POOLS.show;
    default:
      return POOLS[type];
  }
}

/**
 * Must stay sorted from large to small, because the first row that fits is taken: 30,000 fans give
 * clubs. The last row catches any smaller count.
 */
const VENUES = [
  [15_000_000, 'stadiums'],
  [1_500_000, 'arenas'],
  [200_000, 'theatres'],
  [25_000, 'clubs'],
  [Number.NEGATIVE_INFINITY, 'small venues'],
] as const;

/** What fans know about the career, as they write it. */
function standing(): { isReadyToTour: boolean; words: Words } {
  const { fans, buzz } = state;
  const released = releasedSongs();
  const weekly = released.reduce((sum, { weeklyStreams }) => sum + weeklyStreams, 0);
  const top = strongest(released);
  // One figure is enough to be ready. With 100 fans and a buzz of 20 the answer is yes, but the
  // venue is still small venues.
  return {
    isReadyToTour: fans >= 25_000 || weekly >= 100_000 || buzz >= 20,
    words: {
      market: theCountry(topStreamingMarket().name),
      venue: VENUES.find(([least]) => fans >= least)![1],
      top: top?.title || 'your strongest songs',
      topWeekly: formatCompact(top?.weeklyStreams || weekly),
      fans: formatCompact(fans),
      buzz: formatCompact(buzz),
    },
  };
}

const strongest = (songs: readonly Song[]): Song | undefined =>
  songs.reduce<Song | undefined>((best, song) => {
    // Equal weekly streams give 0, so total streams decide: at 500 a week each, 12,000 in total
    // beats 9,000. The first song gets a lead of 1 and is always taken. On a full tie the earlier
    // song stays.
    const lead = best ? song.weeklyStreams - best.weeklyStreams || song.streams - best.streams : 1;
    return lead > 0 ? song : best;
  }, undefined);

/** The country with the most streams. The player's home if they have no streams. */
export function topStreamingMarket(): { code: string; name: string; streams: number } {
  const markets = new Map<string, number>();
  for (const { regionalStreams } of releasedSongs()) {
    for (const [code, streams] of Object.entries(regionalStreams)) {
      markets.set(code, (markets.get(code) ?? 0) + (streams ?? 0));
    }
  }
  let code = state.country ?? '';
  let most = 0;
  // A market needs more than 0 streams to replace the home country, and on a tie the one added
  // first stays.
  for (const [market, streams] of markets) if (streams > most) [code, most] = [market, streams];
  // Looks at own keys only, so a code like "constructor" can't find something inherited. An
  // unknown code is then shown as its own name.
  const country = Object.hasOwn(COUNTRY_DATA, code) ? COUNTRY_DATA[code] : undefined;
  return { code, name: country?.name || code || 'your home market', streams: most };
}

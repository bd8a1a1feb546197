import { addPostToFeed } from '../../common/posts';
import { within } from '../../core/numbers';
import { showToast, updateUI } from '../../core/page';
import { state } from '../../core/state';
import { careerMemory } from '../../core/this-career';
import { ideaForTitle } from '../../data/titles';
import { sentence } from '../../i18n/sentence';
import { NO_CHOICES } from './credits';
import { makeAlbum, recordSongs } from './make';
import { beginPlan } from './plan';
import { NOT_ORDERED, ORDERED } from './promotion';
import { MOST_TRACKS } from './quota';
import { orderedTitles } from './titles';

/** What the player has ordered in their own words. */
export interface CommandPlan {
  count: number;
  genre: string;
  low: number;
  high: number;
  promote: boolean;
  album: boolean;
  /** The number of tracks on the album. */
  albumCount: number;
  titles: readonly string[];
}

/** The order that was read and waits for the player's word. */
export const pending = careerMemory<CommandPlan | null>(() => null);

/** Tried in this order, also inside longer words. */
const GENRES: readonly (readonly [genre: string, written: RegExp])[] = [
  ['Pop', /pop/i],
  ['Hip-Hop', /hip[- ]?hop/i],
  ['R&B', /r&?b/i],
  ['Rock', /rock/i],
  ['Electronic', /electronic/i],
  ['Afrobeats', /afrobeats/i],
  ['Country', /country/i],
  ['Jazz', /jazz/i],
  ['Dancehall', /dancehall/i],
];
const PROMOTION = /promot|campaign|snippet|cliptok|chirp|instapic/i;
const SONGS = /(\d+)[^.!?\n]{0,24}song/i;
const QUALITY = /(?:quality|rating)\D*(\d+)(?:\D*?(?:and|to|-|–)\D*(\d+))?/i;
const BEST = /(?:best|use)\s+(\d+)\s+song/i;

/** Reads an order such as "12 hip-hop songs, quality 75 to 95, and an album of the best 10 songs". */
export function readCommand(text: string): Omit<CommandPlan, 'titles'> {
  const number = (written: string | undefined) => (written === undefined ? undefined : Number(written));
  const count = within(1, number(SONGS.exec(text)?.[1]) ?? 1, MOST_TRACKS);
  const [, from, to] = QUALITY.exec(text) ?? [];
  const low = within(10, number(from) ?? 65, 100);
  return {
    count,
    genre:
      GENRES.find(([, written]) => written.test(text))?.[0] ??
      (state.mogulEra?.genre || state.genre || 'Pop'),
    low,
    high: within(low, number(to) ?? number(from) ?? 90, 100),
    promote: PROMOTION.test(text),
    album: /\balbum\b/i.test(text),
    albumCount: within(3, number(BEST.exec(text)?.[1]) ?? Math.min(12, count), 20),
  };
}

export function mogulPlanCommand(text: string): void {
  const read = readCommand(text);
  pending.set({ ...read, titles: orderedTitles(read.count) });
}

const LEAST_TRACKS = 3;

/** An album needs three songs, or only the songs are made. */
export const makesAlbum = ({ album, count }: CommandPlan): boolean => album && count >= LEAST_TRACKS;

/** Makes what was ordered. Pass the order that the player saw, so that a second tap makes nothing. */
export function mogulExecuteCommand(order: CommandPlan): void {
  if (order !== pending.value) return;
  const { titles, genre, low, high, promote, albumCount } = order;
  const promotion = promote ? ORDERED : NOT_ORDERED;
  const songs = recordSongs({ titles, genre, low, high, promotion, credits: NO_CHOICES, isHired: true });
  if (makesAlbum(order)) {
    // Of equally good songs, the later one comes first.
    const best = [...songs].reverse().sort((one, other) => other.quality - one.quality);
    const title = ideaForTitle('album');
    makeAlbum(best.slice(0, albumCount), { title, type: 'Album', genre, promotion });
  }
  if (promote) {
    state.buzz += Math.round(songs.reduce((sum, { quality }) => sum + quality, 0) / 8);
    const text =
      songs.length === 1
        ? 'The next chapter is in motion. A new record is taking shape.'
        : `The next chapter is in motion. ${songs.length} new records are taking shape.`;
    addPostToFeed(state.name, text, { postImg: songs.at(-1)!.coverArt });
  }
  pending.set(null);
  beginPlan();
  showToast(
    'Command Complete',
    songs.length === 1
      ? '1 fully credited song was added to your vault.'
      : sentence`${songs.length} fully credited songs were added to your vault.`,
    'success',
  );
  updateUI();
}

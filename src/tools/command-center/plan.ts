import { type Price, whyNotPay } from '../../common/price';
import { within } from '../../core/numbers';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { counted } from '../../music/catalog/counted';
import { guestFees, NO_CHOICES } from './credits';
import { BATCH_FORMATS, type BatchFormat } from './formats.data';
import { MOST_ALBUMS, MOST_TRACKS, type Room, roomLeft } from './quota';
import { type BatchPlan, plan } from './record';

export { type BatchPlan, plan };

export const LEAST_QUALITY = 20;

/** The lowest and highest number of tracks. No album gets more than the command center makes in four weeks. */
export function tracksOf(type: BatchFormat): readonly [min: number, max: number] {
  const [min, max] = BATCH_FORMATS[type];
  return [min, Math.min(MOST_TRACKS, max)];
}

const USUAL_TRACKS = 10;

/** An album of ten tracks, or as much as can still be made in these four weeks. */
export function freshPlan(): BatchPlan {
  const room = roomLeft();
  const [least] = tracksOf('Studio Album');
  const isRoomForAlbum = room.albums > 0 && room.tracks >= least;
  const isFull = room.tracks === 0;
  return {
    mode: isRoomForAlbum || isFull ? 'albums' : 'songs',
    songs: within(1, room.tracks, USUAL_TRACKS),
    type: 'Studio Album',
    albums: 1,
    per: isRoomForAlbum ? Math.min(USUAL_TRACKS, room.tracks) : USUAL_TRACKS,
    genre: state.genre || 'Pop',
    low: 65,
    high: 90,
    promo: 'Major',
    credits: NO_CHOICES,
  };
}

/** Each visit starts with a new plan. */
export const beginPlan = (): void => plan.set(freshPlan());

/** Changes the plan, and keeps it possible: tracks follow the format, and the best song is no worse than the worst. */
export function changePlan(change: Partial<BatchPlan>): void {
  if (!plan.value) return;
  const next = { ...plan.value, ...change };
  const low = within(LEAST_QUALITY, Math.round(next.low), 100);
  const [min, max] = tracksOf(next.type);
  plan.set({
    ...next,
    songs: within(1, next.songs, MOST_TRACKS),
    albums: within(1, next.albums, MOST_ALBUMS),
    per: within(min, next.per, max),
    low,
    high: within(low, Math.round(next.high), 100),
  });
}

export const songsIn = ({ mode, songs, albums, per }: BatchPlan): number =>
  mode === 'albums' ? albums * per : songs;
export const albumsIn = ({ mode, albums }: BatchPlan): number => (mode === 'albums' ? albums : 0);

export const fits = (made: BatchPlan, { tracks, albums }: Room): boolean =>
  songsIn(made) <= tracks && albumsIn(made) <= albums;

/** Only guests cost something. They want their fee for each song. */
export const priceOf = (made: BatchPlan): Price => ({
  cash: guestFees(made.credits.collab) * songsIn(made),
  bookedAs: 'Song Guest',
  of: made.credits.collab.join(', '),
});

/** Why the music can't be made now, in a few words for the button. */
export function whatStops(made: BatchPlan, room = roomLeft()): string | null {
  if (room.tracks === 0 || room.albums < Math.min(1, albumsIn(made)))
    return sentence`Again in week ${room.resets}`;
  if (albumsIn(made) > room.albums) return 'Only 1 album left';
  if (!fits(made, room)) return sentence`Only ${counted(room.tracks, 'track')} left`;
  return whyNotPay(priceOf(made));
}

import { within } from '../../core/numbers';
import { state } from '../../core/state';
import { NO_CHOICES } from './credits';
import { BATCH_FORMATS, type BatchFormat } from './formats.data';
import { bulkQuota, MOST_ALBUMS, MOST_TRACKS, type Room } from './quota';
import { type BatchForm, form } from './record';

export const LEAST_QUALITY = 20;

/** The lowest and highest number of tracks. No album gets more than the command center makes in four weeks. */
export function tracksOf(type: BatchFormat): readonly [min: number, max: number] {
  const [min, max] = BATCH_FORMATS[type];
  return [min, Math.min(MOST_TRACKS, max)];
}

/** Each visit begins with a new form. From the first one on, only what is made here counts for the four weeks. */
export function beginPlan(): void {
  state.mogulBulkQuota = bulkQuota();
  form.set({
    mode: 'albums',
    songs: 10,
    type: 'Studio Album',
    albums: 1,
    per: 10,
    genre: state.genre || 'Pop',
    low: 65,
    high: 90,
    promo: 'None',
    credits: NO_CHOICES,
  });
}

/** Another format keeps the number of tracks, if it can have as many. */
export function mogulFormatChanged(type: BatchFormat): void {
  const [min, max] = tracksOf(type);
  form.change({ type, per: within(min, form.value?.per ?? min, max) });
}

/** What a form asks for, with every figure held to its limits. */
export interface BatchPlan extends Pick<BatchForm, 'mode' | 'type' | 'genre' | 'promo' | 'credits'> {
  albums: number;
  per: number;
  /** All songs together. */
  count: number;
  low: number;
  high: number;
}

export function planOf({ mode, type, genre, promo, credits, ...typed }: BatchForm): BatchPlan {
  const [min, max] = tracksOf(type);
  const albums = mode === 'albums' ? within(1, typed.albums || 1, MOST_ALBUMS) : 0;
  const per = within(min, typed.per || min, max);
  const low = within(LEAST_QUALITY, typed.low || 65, 100);
  return {
    mode,
    type,
    genre,
    promo,
    credits,
    albums,
    per,
    count: mode === 'albums' ? albums * per : within(1, typed.songs || 1, MOST_TRACKS),
    low,
    high: within(low, typed.high || 90, 100),
  };
}

export const fits = ({ count, albums }: BatchPlan, room: Room): boolean =>
  count <= room.tracks && albums <= room.albums;

import { anyAlbum, type Ideas } from '../../../testing/choice';
import { chance, pick, whole } from '../../core/chance';
import { state } from '../../core/state';
import { VIDEO_FORMATS } from '../../data/video-formats';
import { newVideo, songsToFilm } from './making/draft';
import { videoPrice } from './making/plan';
import { CONCEPTS, LOCATIONS, VIDEO_DIRECTOR_TIERS } from './making/production.data';
import { publishFullVideo } from './making/publish';

const anyOf = (table: object): string => pick(Object.keys(table))!;

export const choices: Ideas = {
  'make a video': () => {
    const song = pick(songsToFilm());
    if (!song) return;
    const order = {
      ...newVideo({ songId: song.id, ...(chance(0.5) && { type: anyOf(VIDEO_FORMATS) }) }),
      directorTier: anyOf(VIDEO_DIRECTOR_TIERS),
      concept: anyOf(CONCEPTS),
      location: anyOf(LOCATIONS),
      quality: pick(['Low', 'Medium', 'High'])!,
      premiere: chance(0.3),
      adBudget: chance(0.3) ? whole(1, 50) * 1_000 : 0,
      scheduledWeek: chance(0.4) ? state.week + whole(1, 12) : null,
    };
    return { on: song.title, price: videoPrice(order), tap: () => publishFullVideo(order) };
  },
  'tease an album': () => {
    const album = anyAlbum();
    if (!album || album.status === 'released') return;
    const song = state.songs.find(({ project }) => project === album.id);
    if (!song) return;
    const order = newVideo({ songId: song.id, projectId: album.id, type: 'teaser' });
    return { on: album.title, price: videoPrice(order), tap: () => publishFullVideo(order) };
  },
};

import { state } from '../../core/state';
import { isSameGenre } from '../../data/genres';
import type { Track } from './tracks';

type Rule = (track: Pick<Track, 'genre' | 'age'>) => boolean;

const RAP = /rap|hip.hop/;
const AFRO = /afro|amapiano/;

const RULES: Readonly<Partial<Record<string, Rule>>> = {
  rap: ({ genre }) => RAP.test(genre),
  pop: ({ genre }) => genre.includes('pop'),
  rock: ({ genre }) => /rock|alt/.test(genre),
  indie: ({ genre }) => /indie|alt/.test(genre),
  afro: ({ genre }) => AFRO.test(genre),
  afrostation: ({ genre }) => AFRO.test(genre),
  street: ({ genre }) => RAP.test(genre) || genre.includes('afro'),
  soul: ({ genre }) => /r&b|soul|jazz/.test(genre),
  late: ({ genre }) => /r&b|soul|jazz|indie/.test(genre),
  rising: ({ age }) => age <= 8,
  rewind: ({ age }) => age > 8,
  friday: ({ age }) => age <= 1,
  radar: ({ age }) => age <= 4,
  discover: ({ genre, age }) => isSameGenre(genre, state.genre) || age <= 8,
};

/** Whether one of Soundify's own playlists adds a song automatically. Playlists without a rule take every song. */
export const soundifyPlaylistMatches = (playlistId: string, track: Pick<Track, 'genre' | 'age'>): boolean =>
  RULES[playlistId]?.(track) ?? true;

/** Whether the newest songs come first on a playlist instead of the biggest. */
export const isByAge = (playlistId: string): boolean => playlistId === 'friday' || playlistId === 'radar';

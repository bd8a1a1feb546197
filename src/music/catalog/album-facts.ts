import { isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import { usualGenre } from '../../data/genres';
import { goneLabel } from './gone';
import { projectAllTracks, type TrackRow } from './tracks';

/** For later editions, `albumMeta` holds the format. Their `type` is that of the original album. */
export const albumTypeOf = ({ albumMeta, type }: Project): string => albumMeta.albumType || type || 'Album';

export const albumGenreOf = ({ albumMeta, genre }: Project): string => albumMeta.genre || genre || 'Unknown';

/** The cover of the album or, if it has none, that of the first track that has one. */
export const albumCoverOf = (
  album: Project,
  tracks: readonly TrackRow[] = projectAllTracks(album),
): string | null => album.coverArt || tracks.find(({ coverArt }) => coverArt)?.coverArt || null;

interface AlbumStage {
  name: string;
  colour: string;
}

/** How far the album is on its way to the release. */
export function albumStageOf(album: Project): AlbumStage {
  if (isReleased(album)) return { name: 'Released', colour: 'var(--color-up)' };
  const gone = goneLabel(album);
  if (gone) return { name: gone, colour: 'var(--color-ink-3)' };
  return { name: 'Recording', colour: 'var(--color-violet)' };
}

const ACCENTS: Readonly<Partial<Record<string, string>>> = {
  'Hip-Hop': '#f97316',
  Pop: '#ec4899',
  'R&B': '#8b5cf6',
  Electronic: '#06b6d4',
  Rock: '#ef4444',
  Jazz: '#22c55e',
  Country: '#f59e0b',
  Dancehall: '#8b5cf6',
  Afrobeats: '#22c55e',
};

/** The colour for details on an album's page. It depends on the genre. */
export const albumAccent = (genre: string): string => ACCENTS[usualGenre(genre)] ?? '#7c3aed';

/** The same colour for letters and icons: violet is too dark for them. */
export const inkOf = (accent: string): string =>
  accent === '#7c3aed' || accent === '#8b5cf6' ? '#9875f6' : accent;

const COLOURED: readonly string[] = ['Hip-Hop', 'Pop', 'R&B', 'Electronic', 'Rock'];

/** In long lists, only the common genres have their own colour. */
export const genreAccent = (genre = ''): string =>
  albumAccent(COLOURED.includes(usualGenre(genre)) ? genre : '');

import { isGone, isReleased, isScheduled } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';

/** An edition says in its meta what it is; its `type` stays that of the album it came from. */
export const albumTypeOf = ({ albumMeta, type }: Project): string => albumMeta.albumType || type || 'Album';

export const albumGenreOf = ({ albumMeta, genre }: Project): string => albumMeta.genre || genre || 'Unknown';

/** Whom a Label Album was made for. */
export const albumLabelOf = ({ isLabelAlbum, billedTo, labelName }: Project): string | null =>
  (isLabelAlbum && (billedTo || labelName)) || null;

export interface AlbumStage {
  name: string;
  colour: string;
}

/** How far it is on the way from the studio to the world. */
export function albumStageOf(album: Project): AlbumStage {
  if (isReleased(album)) return { name: 'Released', colour: 'var(--color-up)' };
  if (isScheduled(album) && album.scheduledReleaseWeek) {
    return { name: 'Scheduled', colour: 'var(--color-gold)' };
  }
  if (isGone(album)) return { name: 'Scrapped', colour: 'var(--color-ink-3)' };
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

/** The one colour on an album's page that is neither its cover's nor the game's. */
export const albumAccent = (genre: string): string => ACCENTS[genre] ?? '#7c3aed';

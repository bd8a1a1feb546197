import { inWork } from '../../../core/in-work';
import { isAhead, isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { songWith } from '../../../music/catalog/find';
import { LENGTHS } from './directions.data';
import type { Direction } from './worth';

/** Trends and duets can be posted without a song. */
export type PostStyle = 'trend' | 'promote' | 'duet';

/** A clip in the making. */
export interface ClipDraft extends Direction {
  caption: string;
  cover: string | null;
  songId: number | null;
  style: PostStyle;
  /** In seconds. */
  duration: number;
}

const BLANK: ClipDraft = {
  caption: '',
  cover: null,
  songId: null,
  style: 'trend',
  concept: 'Performance',
  visualStyle: 'Raw',
  duration: LENGTHS[0],
};

export const draft = inWork<ClipDraft>();

/** A new draft, which promotes the song if one is given. */
export const newClip = (songId?: number): ClipDraft =>
  songId === undefined ? BLANK : { ...BLANK, songId, style: 'promote' };

/** The song of the clip, unless it was taken down or given up in the meantime. */
export function songOf({ songId }: ClipDraft): Song | undefined {
  const song = songId === null ? undefined : songWith(songId);
  return song && (isReleased(song) || isAhead(song)) ? song : undefined;
}

/** Chooses a song as the sound. */
export const selectTikTokSong = ({ id }: Song): void => draft.change({ songId: id, style: 'promote' });

/** Inserts a sign at the cursor, after a space if needed. Returns the new text and the new place of the cursor. */
export function withSign(text: string, sign: '#' | '@', from: number, to: number): [string, number] {
  const room = from > 0 && text[from - 1] !== ' ' ? ' ' : '';
  const before = `${text.slice(0, from)}${room}${sign}`;
  return [before + text.slice(to), before.length];
}

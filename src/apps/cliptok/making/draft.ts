import { sameId } from '../../../core/ids';
import type { Song } from '../../../core/record/song';
import { unfinished } from '../../../core/unfinished';
import { livingSong } from '../../../music/catalog/find';
import { LENGTHS } from './directions.data';
import type { Direction } from './worth';

/** To ask people to listen a clip needs a song; a trend or a duet can do without. */
export type PostStyle = 'trend' | 'promote' | 'duet';

/** The clip that the player is making. */
export interface ClipDraft extends Direction {
  caption: string;
  /** A picture of the player's choice. Without one it is the cover of the song. */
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

/** Whoever has only chosen among buttons does so again. */
const isBegun = ({ caption, cover }: ClipDraft): boolean => caption.trim() !== '' || cover !== null;

export const draft = unfinished<ClipDraft>('clip', isBegun, {
  least: BLANK,
  leadsToSongs: { songId: [] },
});

/** A clip about this song, or about nothing yet. */
export const newClip = (songId?: number): ClipDraft =>
  songId === undefined ? BLANK : { ...BLANK, songId, style: 'promote' };

export const songOf = ({ songId }: ClipDraft): Song | undefined =>
  songId === null ? undefined : livingSong(songId);

export const coverOf = (clip: ClipDraft): string | null => clip.cover || songOf(clip)?.coverArt || null;

/** Whoever taps the chosen song again takes it out. */
export function selectTikTokSong({ id }: Song): void {
  const isOut = sameId(draft.value?.songId, id);
  draft.change(isOut ? { songId: null, style: 'trend' } : { songId: id, style: 'promote' });
}

/** Puts a sign where the player is writing, with room before it. Answers the text and where they go on. */
export function withSign(text: string, sign: '#' | '@', from: number, to: number): [string, number] {
  const room = from > 0 && text[from - 1] !== ' ' ? ' ' : '';
  const before = `${text.slice(0, from)}${room}${sign}`;
  return [before + text.slice(to), before.length];
}

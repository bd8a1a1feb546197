/*
 * Defines the card that the shelves are made of, builds one for an editorial playlist, and tells
 * whether a card matches a search. A card carries its own destination, so whoever draws it needs
 * no knowledge of what it stands for.
 */
import type { SoundifyPlaylist } from '../../../data/soundify-playlists.data';
import { type DesignedArt, editorialCover, soundifyDesignedArt } from '../pieces/designed-art';
import type { Track } from '../tracks';
import type { Destination } from '../way';

/** A card on a shelf, and the page that it opens. */
export interface Card {
  title: string;
  line: string;
  cover?: string | null;
  art?: DesignedArt | null;
  badge?: string;
  isArtist?: boolean;
  to: Destination;
}

export const soundifyPlaylistCard = (playlist: SoundifyPlaylist, tracks: readonly Track[]): Card => ({
  title: playlist.name,
  line: playlist.desc,
  cover: editorialCover(playlist.id),
  art: soundifyDesignedArt(playlist, tracks),
  to: ['editorialPlaylist', { id: playlist.id }],
});

/** Whether any text on the card contains the search. */
export function isFound({ title, line, badge = '', art }: Omit<Card, 'to'>, query: string): boolean {
  // An empty or blank search becomes an empty string, which every text contains, so all cards
  // match.
  const wanted = query.trim().toLowerCase();
  // Missing parts become empty in the join. The order matters for a search that runs across two
  // parts, such as the end of the title and the start of the line.
  const text = [badge, art && `SOUNDIFY ${art.word} ${art.name}`, title, line].join(' ');
  return text.toLowerCase().includes(wanted);
}

import { isAhead, isGone, isReleased, isScheduled } from '../../../core/record/is-it-out';
import { releaseWeekOf } from '../../../core/record/release';
import type { Song } from '../../../core/record/song';
import { ownSongs } from '../../../music/catalog/ownership';

const isOffered = (song: Song): boolean =>
  !isGone(song) && (isReleased(song) || (isAhead(song) && !isScheduled(song)));

/** The player's songs that can be used in a clip, latest release first. */
export const clipAudioSongs = (): Song[] =>
  ownSongs()
    .filter(isOffered)
    .sort((one, other) => releaseWeekOf(other) - releaseWeekOf(one) || Number(other.id) - Number(one.id));

/** The songs whose title or genre contains the query. */
export function soundsFor(query: string): Song[] {
  const wanted = query.trim().toLowerCase();
  return clipAudioSongs().filter((song) =>
    [song.title, song.genre].some((text) =>
      String(text ?? '')
        .toLowerCase()
        .includes(wanted),
    ),
  );
}

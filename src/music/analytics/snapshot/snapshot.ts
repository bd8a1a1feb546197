import { live } from '../../../core/live';
import { count } from '../../../core/numbers';
import type { Song } from '../../../core/record/song';
import type { SongCard } from '../../../imaging/cards/song-card';
import type { SnapshotPlatform } from './platform-totals';
import { songSnapshot } from './song-snapshot';

/** The service whose figures the player looked at last; the next song's snapshot begins with it. */
export const snapshotPlatform = live<SnapshotPlatform>('total');

/** Whether a song is out, or was: older careers say it in several ways. */
export function isKnownToBeOut(song: Song): boolean {
  const written = song as Song & { released?: unknown; isReleased?: unknown; dateReleased?: unknown };
  return (
    String(song.status).toLowerCase() === 'released' ||
    written.released === true ||
    written.isReleased === true ||
    (song.releasedWeek ?? song.releaseWeek ?? null) !== null ||
    Boolean(song.releaseDate || written.dateReleased) ||
    count(song.streams) > 0
  );
}

/** The card on the screen. What comes after nothing has doubled; the picture of it leaves that open. */
export function shownSnapshot(song: Song, platform: SnapshotPlatform): SongCard {
  const card = songSnapshot(song, platform);
  const comesFromNothing = song.prevWeeklyStreams === 0 && card.thisWeek > 0;
  return comesFromNothing ? { ...card, change: 100 } : card;
}

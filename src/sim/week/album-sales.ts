import { uniform } from '../../core/chance';
import { sumOf } from '../../core/numbers';
import { isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { noStreams } from '../../core/record/streams';
import { state } from '../../core/state';
import { ownSongsByAlbum } from '../model/album-songs';
import { addPlatforms } from '../model/platform-split';
import type { Week } from './week';

/** This many weekly streams count as one listener of the album, and this share of the listeners buys a copy. */
const LISTEN = 1_500;
const BUYERS = 0.06;
const COPY_PRICE = 12;

/** Sells vinyl, CDs and cassettes, depending on how much all tracks of the album are played. */
export function sellAlbumCopies(week: Week): void {
  const songs = ownSongsByAlbum();
  for (const album of state.projects) {
    if (!isReleased(album) || !album.hasPhysical) continue;
    const tracks = (songs.get(String(album.id)) ?? []).filter(isReleased);
    const listens = sumOf(tracks, ({ weeklyStreams }) => weeklyStreams) / LISTEN;
    const copies = Math.floor(listens * BUYERS * uniform(0.75, 1.25));
    const earned = copies * COPY_PRICE;
    album.physicalSales += copies;
    album.earnings += earned;
    week.weeklyEarnings += earned;
  }
}

export function recordAlbumDebuts(): void {
  const songs = ownSongsByAlbum();
  for (const album of state.projects) {
    if (!isReleased(album)) continue;
    const tracks = songs.get(String(album.id)) ?? [];
    const age = state.week - releaseWeekOf(album);
    if (age === 0 && !album.officialDebutStreams) recordDebut(album, tracks.filter(isReleased));
    if (age === 4 && !album.firstFourWeekStreams) {
      album.firstFourWeekStreams = sumOf([...tracks, ...album.labelTracks], ({ streams }) => streams);
    }
  }
}

/**
 * Records the first week of an album: the streams of all its tracks, including those released earlier. This never
 * changes afterwards.
 */
function recordDebut(album: Project, tracks: readonly Song[]): void {
  if (tracks.length === 0) return;
  album.officialDebutStreams = sumOf(tracks, ({ weeklyStreams }) => weeklyStreams);
  album.officialDebutWeek = state.week;
  album.officialDebutPlatforms = noStreams();
  for (const track of tracks) addPlatforms(album.officialDebutPlatforms, track.lastWeeklyPlatformStreams);
  album.firstWeekStreams = album.officialDebutStreams;
}

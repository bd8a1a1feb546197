import { uniform } from '../../core/chance';
import { isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { noStreams } from '../../core/record/streams';
import { state } from '../../core/state';
import { addPlatforms } from '../model/platform-split';
import type { Week } from './week';

/** So many weekly streams are one listen of the album, and so many of its listeners buy it. */
const LISTEN = 1_500;
const BUYERS = 0.06;
const COPY_PRICE = 12;

/** On vinyl, CD and cassette an album sells by what its tracks were played together. */
export function sellAlbumCopies(week: Week): void {
  const streams = new Map<string, number>();
  for (const song of state.songs) {
    const { project, weeklyStreams } = song;
    if (!isReleased(song) || !project) continue;
    streams.set(String(project), (streams.get(String(project)) ?? 0) + weeklyStreams);
  }
  for (const album of state.projects) {
    if (!isReleased(album) || !album.hasPhysical) continue;
    const listens = (streams.get(String(album.id)) ?? 0) / LISTEN;
    const copies = Math.floor(listens * BUYERS * uniform(0.75, 1.25));
    album.physicalSales += copies;
    album.earnings += copies * COPY_PRICE;
    week.weeklyEarnings += copies * COPY_PRICE;
  }
}

export function recordAlbumDebuts(): void {
  for (const album of state.projects) {
    if (!isReleased(album)) continue;
    const age = state.week - releaseWeekOf(album);
    if (age === 0 && !album.officialDebutStreams) recordDebut(album);
    if (age === 4 && !album.firstFourWeekStreams) {
      album.firstFourWeekStreams = sum([...songsOf(album), ...album.labelTracks], ({ streams }) => streams);
    }
  }
}

/** What all its tracks were played in the week it came out, those included that were out before. It never changes. */
function recordDebut(album: Project): void {
  const tracks = songsOf(album).filter(isReleased);
  if (tracks.length === 0) return;
  album.officialDebutStreams = sum(tracks, ({ weeklyStreams }) => weeklyStreams);
  album.officialDebutWeek = state.week;
  album.officialDebutPlatforms = noStreams();
  for (const track of tracks) addPlatforms(album.officialDebutPlatforms, track.lastWeeklyPlatformStreams);
  album.firstWeekStreams = album.officialDebutStreams;
}

const songsOf = ({ id }: Project): Song[] =>
  state.songs.filter(({ project }) => String(project) === String(id));

const sum = <T>(list: readonly T[], figureOf: (entry: T) => number): number =>
  list.reduce((total, entry) => total + figureOf(entry), 0);

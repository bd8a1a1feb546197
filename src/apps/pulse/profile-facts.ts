import { sumOf } from '../../core/numbers';
import { isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { releasedSongs } from '../../core/released-songs';
import { state } from '../../core/state';
import { ownSongsOf } from '../../music/catalog/tracks';
import { pulsePlays } from './catalogue';

type Work = Song | Project;

/** Ids grow with the time. */
const newestFirst = (one: Work, other: Work): number => other.id - one.id;

const playsOf = (songs: readonly Song[]): number => sumOf(songs, pulsePlays);

/** The player's music and figures on Pulse. Tracks of albums count for the figures, but aren't listed as singles. */
export function profileFacts() {
  const { fans, buzz } = state;
  const songs = releasedSongs();
  const singles = songs.filter(({ project }) => !project).sort(newestFirst);
  const albums = state.projects.filter(isReleased).sort(newestFirst);
  const streams = playsOf(songs);
  return {
    singles,
    albums,
    latest: latestOf(singles[0], albums[0]),
    streams,
    listeners: Math.floor((streams * 35) / 100),
    followers: fans,
    hasMark: fans >= 1_000_000 && buzz >= 1_000,
  };
}

function latestOf(single: Song | undefined, album: Project | undefined) {
  if (album && !(single && newestFirst(single, album) < 0)) {
    const { id, title, coverArt, type } = album;
    // The album's own page adds up its whole track list. Here only the songs that belong to it count.
    const plays = playsOf(ownSongsOf(album));
    return { page: 'album' as const, id, title, coverArt, type: type || 'Album', plays };
  }
  if (!single) return;
  const { id, title, coverArt } = single;
  return { page: 'song' as const, id, title, coverArt, type: 'Single', plays: pulsePlays(single) };
}

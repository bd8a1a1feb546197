import { sameId } from '../../../core/ids';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { untilChange } from '../../../shell/until-change';
import { hasOthers, ownSongsByAlbum } from '../../../sim/model/album-songs';
import { songsOnTunix, tunixStreams } from '../../../world/charts/tunix-charts';
import { streamsOfAlbum } from '../album-tracks';
import { byStreams, own, projects, type Track } from '../catalogue';

const MOST_TOP_SONGS = 12;

export const topSongs = (): Track[] => [...own()].sort(byStreams).slice(0, MOST_TOP_SONGS);

export const isAlbum = ({ type }: Project): boolean => /album/i.test(type);
/** Whole words only: "Concept Album" isn't an EP. */
const isShort = ({ type }: Project): boolean => /\bep\b|mixtape/i.test(type);
const isLive = ({ type, isLiveAlbum }: Project): boolean => Boolean(isLiveAlbum) || /live/i.test(type);

/** Everything on the player's page below the most played songs. A live album is on two shelves. */
export const shelves = untilChange(() => {
  const albums = projects().filter(isAlbum);
  const songs = songsOnTunix();
  const tracks = new Map(own().map((track) => [track.id, track]));
  const shelf = (belongs: (song: Song) => unknown): Track[] =>
    songs.filter(belongs).flatMap(({ id }) => tracks.get(id) ?? []);
  return {
    albums,
    essentials: essentialAlbums(albums),
    short: projects().filter(isShort),
    singles: shelf(({ project }) => !project),
    appearances: shelf(({ isFeature }) => isFeature).sort(byStreams),
    videos: shelf(songsWithVideo()),
    live: projects().filter(isLive),
  };
});

/** The albums that the player has chosen. Without a choice, the most played one. */
function essentialAlbums(albums: readonly Project[]): Project[] {
  const chosen = albums.filter(({ id }) => state.tunixEssentials.some((each) => sameId(each, id)));
  if (chosen.length > 0 || albums.length === 0) return chosen;
  // Looks at each song once. Asking every album for its tracks takes long in a great career.
  const songs = ownSongsByAlbum();
  const ofSongs = ({ id }: Project) =>
    (songs.get(String(id)) ?? []).reduce((sum, song) => sum + tunixStreams(song), 0);
  const streams = new Map(
    albums.map((album) => [album, hasOthers(album) ? streamsOfAlbum(album) : ofSongs(album)]),
  );
  return [albums.reduce((best, album) => (streams.get(album)! > streams.get(best)! ? album : best))];
}

/** Older videos have no song id, only the title. */
function songsWithVideo(): (song: Song) => boolean {
  const videos = state.videos.filter(({ videoType, type }) => (videoType || type) === 'music_video');
  const ids = new Set(videos.map(({ songId }) => String(songId)));
  const titles = new Set(videos.map(({ songTitle }) => songTitle));
  return ({ id, title }) => ids.has(String(id)) || titles.has(title);
}

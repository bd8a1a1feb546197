import { sameId } from '../../../core/ids';
import { isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { untilChange } from '../../../shell/until-change';
import { albumTracks } from '../album-tracks';
import { byStreams, own, projects, type Track, trackOf } from '../catalogue';

const MOST_TOP_SONGS = 12;

export const topSongs = (): Track[] => [...own()].sort(byStreams).slice(0, MOST_TOP_SONGS);

export const isAlbum = ({ type }: Project): boolean => /album/i.test(type);
/** Whole words only: "Concept Album" isn't an EP. */
const isShort = ({ type }: Project): boolean => /\bep\b|mixtape/i.test(type);
const isLive = ({ type, isLiveAlbum }: Project): boolean => Boolean(isLiveAlbum) || /live/i.test(type);

/** Everything on the player's page below the most played songs. A live album is on two shelves. */
export const shelves = untilChange(() => {
  const albums = projects().filter(isAlbum);
  const songs = state.songs.filter(isReleased);
  const filmed = songsWithVideo();
  return {
    albums,
    essentials: essentialAlbums(albums),
    short: projects().filter(isShort),
    singles: songs.filter(({ project }) => !project).map(trackOf),
    appearances: songs
      .filter(({ isFeature }) => isFeature)
      .map(trackOf)
      .sort(byStreams),
    videos: songs.filter(filmed).map(trackOf),
    live: projects().filter(isLive),
  };
});

/** The albums that the player has chosen. Without a choice, the most played one. */
function essentialAlbums(albums: readonly Project[]): Project[] {
  const chosen = albums.filter(({ id }) => state.tunixEssentials.some((each) => sameId(each, id)));
  if (chosen.length > 0 || albums.length === 0) return chosen;
  const streams = new Map(albums.map((album) => [album, streamsOf(album)]));
  return [albums.reduce((best, album) => (streams.get(album)! > streams.get(best)! ? album : best))];
}

export const streamsOf = (album: Project): number =>
  albumTracks(album).reduce((sum, { streams }) => sum + streams, 0);

/** Older videos have no song id, only the title. */
function songsWithVideo(): (song: Song) => boolean {
  const videos = state.videos.filter(({ videoType, type }) => (videoType || type) === 'music_video');
  const ids = new Set(videos.map(({ songId }) => String(songId)));
  const titles = new Set(videos.map(({ songTitle }) => songTitle));
  return ({ id, title }) => ids.has(String(id)) || titles.has(title);
}

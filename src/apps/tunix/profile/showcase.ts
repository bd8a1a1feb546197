import { sameId } from '../../../core/ids';
import { sumOf } from '../../../core/numbers';
import { showToast, updateUI } from '../../../core/page';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { untilChange } from '../../../shell/until-change';
import { hasOthers, ownSongsByAlbum } from '../../../sim/model/album-songs';
import { songsOnTunix, tunixStreams } from '../../../world/charts/tunix-charts';
import { streamsOfAlbum } from '../album-tracks';
import { byStreams, own, projects, type Track } from '../catalogue';
import { userPlaylist } from '../playlists';
import type { TunixFeatured, TunixUserPlaylist } from '../record';

const MOST_TOP_SONGS = 12;

export const topSongs = (): Track[] => [...own()].sort(byStreams).slice(0, MOST_TOP_SONGS);

const isAlbum = ({ type }: Project): boolean => /album/i.test(type);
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
  const chosen = albums.filter(isEssential);
  if (chosen.length > 0 || albums.length === 0) return chosen;
  // Looks at each song once. Asking every album for its tracks takes long in a great career.
  const songs = ownSongsByAlbum();
  const ofSongs = ({ id }: Project) => sumOf(songs.get(String(id)) ?? [], tunixStreams);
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

/** The albums that can be called essential, the newest first. */
export const albumsToChoose = (): Project[] =>
  projects()
    .filter(({ type }) => type.includes('Album'))
    .sort((one, other) => Number(other.id) - Number(one.id));

export const isEssential = ({ id }: Pick<Project, 'id'>): boolean =>
  state.tunixEssentials.some((each) => sameId(each, id));

export function tunixToggleEssential({ id }: Pick<Project, 'id'>): void {
  const others = state.tunixEssentials.filter((each) => !sameId(each, id));
  state.tunixEssentials = others.length < state.tunixEssentials.length ? others : [...others, id];
  updateUI();
}

export type Featured = { album: Project; playlist?: never } | { playlist: TunixUserPlaylist; album?: never };

/**
 * What visitors of the page see first. The choice stays stored while its album can't be heard, so it comes back with
 * the album.
 */
export function featured(): Featured | null {
  const { tunixFeatured: chosen } = state;
  if (chosen?.type === 'album') {
    const album = projects().find(({ id }) => sameId(id, chosen.id));
    return album ? { album } : null;
  }
  const playlist = chosen && userPlaylist(String(chosen.id));
  return playlist ? { playlist } : null;
}

/** Null leaves the place empty. */
export function feature(choice: TunixFeatured | null): void {
  state.tunixFeatured = choice;
  updateUI();
}

export function tunixToggleFollow(): void {
  state.tunixFollowing = !state.tunixFollowing;
  updateUI();
  showToast('Tunix', state.tunixFollowing ? sentence`Following ${state.name || 'artist'}` : 'Unfollowed');
}

import type { MusicVideo } from '../../../core/record/catalogue';
import type { Project } from '../../../core/record/project';
import { state } from '../../../core/state';
import type { VidTubePlaylist } from '../channel-record';
import '../channel-record';

/**
 * Every album with videos has a playlist, which new videos join by themselves. What the player has taken out of one
 * stays out, and a playlist that they have deleted doesn't come back.
 */
export function syncAlbumPlaylists(): void {
  const unwanted = new Set(state.ytPlaylistOptOut.map(String));
  const known = new Map(state.ytPlaylists.map((playlist) => [String(playlist.projectId), playlist]));
  const uploads = uploadsByAlbum();
  for (const album of state.projects) {
    const key = String(album.id);
    const videos = uploads.get(key);
    if (!videos || unwanted.has(key)) continue;
    const playlist = known.get(key) ?? begin(album);
    const others = new Set([...playlist.videoIds, ...(playlist.removedIds ?? [])].map(String));
    playlist.videoIds.push(...videos.map(({ id }) => id).filter((id) => !others.has(String(id))));
    playlist.cover ||= album.coverArt || videos[0]!.cover || '';
  }
  dropLostVideos();
}

/** Uploads that are gone leave every playlist, whoever took them from the channel. */
export function dropLostVideos(): void {
  const uploads = new Set(state.videos.map(({ id }) => String(id)));
  for (const playlist of state.ytPlaylists) {
    if (playlist.videoIds.every((id) => uploads.has(String(id)))) continue;
    playlist.videoIds = playlist.videoIds.filter((id) => uploads.has(String(id)));
  }
}

function begin({ id, title }: Project): VidTubePlaylist {
  const playlist: VidTubePlaylist = {
    id: `pl_${id}`,
    title,
    cover: '',
    desc: `Every official video from ${title}.`,
    projectId: id,
    videoIds: [],
    createdWeek: state.week,
    auto: true,
    saved: false,
    plays: 0,
  };
  state.ytPlaylists.unshift(playlist);
  return playlist;
}

/** The videos of each album by its id, in the order of its songs. A career of ten years has hundreds of all three. */
function uploadsByAlbum(): Map<string, MusicVideo[]> {
  const albumOf = albumFinder();
  const uploads = new Map<string, MusicVideo[]>();
  for (const video of state.videos) {
    const album = albumOf(video);
    if (album === null) continue;
    const others = uploads.get(album);
    if (others) others.push(video);
    else uploads.set(album, [video]);
  }

  const placeOf = placeFinder(uploads);
  for (const [album, videos] of uploads) {
    const places = new Map(videos.map((video) => [video, placeOf(album, video)]));
    videos.sort((one, other) => places.get(one)! - places.get(other)! || one.id - other.id);
  }
  return uploads;
}

/** An upload belongs to the album of its song. Trailers and films carry the title of the album itself. */
function albumFinder(): (video: MusicVideo) => string | null {
  const byId = new Map<string, string>();
  const byTitle = new Map<string, string>();
  for (const { id, title, project } of state.songs) {
    if (!project) continue;
    byId.set(String(id), String(project));
    if (!byTitle.has(title)) byTitle.set(title, String(project));
  }
  const albums = new Map([...state.projects].reverse().map(({ id, title }) => [title, String(id)]));
  return ({ songId, songTitle, projectId }) =>
    byId.get(String(songId)) ??
    (songTitle ? (byTitle.get(songTitle) ?? albums.get(songTitle)) : undefined) ??
    (projectId ? String(projectId) : null);
}

/** For what is about no song of the album: behind all the others. */
const LAST = 999;

function placeFinder(albums: ReadonlyMap<string, unknown>): (album: string, video: MusicVideo) => number {
  const places = new Map<string, number>();
  const songs = new Map<string, number>();
  const note = (key: string, place: number) => places.has(key) || places.set(key, place);
  for (const { id, title, project } of state.songs) {
    const album = String(project);
    if (!albums.has(album)) continue;
    const place = songs.get(album) ?? 0;
    songs.set(album, place + 1);
    note(`${album} id ${id}`, place);
    note(`${album} title ${title}`, place);
  }
  return (album, { songId, songTitle }) =>
    Math.min(places.get(`${album} id ${songId}`) ?? LAST, places.get(`${album} title ${songTitle}`) ?? LAST);
}

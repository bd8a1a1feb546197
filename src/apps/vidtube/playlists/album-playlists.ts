import { sameId } from '../../../core/ids';
import type { MusicVideo } from '../../../core/record/catalogue';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import type { VidTubePlaylist } from '../channel-record';
import '../channel-record';

/**
 * Gives every album with videos a playlist and adds its new videos at the end. Leaves out videos that the player has
 * removed from it, and albums whose playlist they have deleted.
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

/** Removes deleted videos from all playlists. Videos also disappear when their song is scrapped. */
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

/**
 * The videos of each album, by album id and in the order of its songs. A long career has hundreds of albums, songs and
 * videos, so this goes through each list once.
 */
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

  const tracks = new Map([...uploads.keys()].map((album): [string, Song[]] => [album, []]));
  for (const song of state.songs) if (song.project) tracks.get(String(song.project))?.push(song);
  for (const [album, videos] of uploads) {
    const songs = tracks.get(album)!;
    const places = new Map(videos.map((video) => [video, placeOf(video, songs)]));
    videos.sort((one, other) => places.get(one)! - places.get(other)! || one.id - other.id);
  }
  return uploads;
}

/** Videos about the album as a whole come after those about its songs. */
function placeOf({ songId, songTitle }: MusicVideo, songs: readonly Song[]): number {
  const place = songs.findIndex(({ id, title }) => sameId(id, songId) || title === songTitle);
  return place < 0 ? songs.length : place;
}

/** A video belongs to the album of its song. Trailers and films have the title of the album in place of a song's. */
function albumFinder(): (video: MusicVideo) => string | null {
  const byId = new Map<string, string>();
  const byTitle = new Map<string, string>();
  for (const { id, title, project } of state.songs) {
    if (!project) continue;
    byId.set(String(id), String(project));
    if (!byTitle.has(title)) byTitle.set(title, String(project));
  }
  const albums = new Map([...state.projects].reverse().map(({ id, title }) => [title, String(id)]));
  return ({ songId, songTitle }) =>
    byId.get(String(songId)) ??
    (songTitle ? (byTitle.get(songTitle) ?? albums.get(songTitle)) : undefined) ??
    null;
}

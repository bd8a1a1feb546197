import { count, sumOf } from '../../../core/numbers';
import { showToast, updateUI } from '../../../core/page';
import { releasedSongs } from '../../../core/released-songs';
import { state } from '../../../core/state';
import { SOUNDIFY_PLAYLISTS, type SoundifyPlaylist } from '../../../data/soundify-playlists.data';
import { isByAge, soundifyPlaylistMatches } from '../playlist-rules';
import { byPlays, industryTracks, newestFirst, type Track, trackOfMine } from '../tracks';

export const editorialPlaylistWith = (id: string): SoundifyPlaylist | undefined =>
  SOUNDIFY_PLAYLISTS.find((playlist) => playlist.id === id);

/** These playlists are made for each listener, so the player's songs are added without an editor. */
const OPEN_TO_ALL: ReadonlySet<string> = new Set(['radar', 'friday', 'discover']);
const SIZE = 25;

interface PlaylistTracks {
  tracks: Track[];
  /** How many of the player's songs an editor has added. */
  placed: number;
}

/** All songs of the player that belong on the playlist, then songs of other artists until it is full. */
export function editorialTracks(id: string): PlaylistTracks {
  const mine = releasedSongs();
  const placed = mine.filter(({ playlists }) => playlists.includes(id)).map(trackOfMine);
  const others = OPEN_TO_ALL.has(id)
    ? mine
        .filter(({ playlists }) => !playlists.includes(id))
        .map(trackOfMine)
        .filter((track) => soundifyPlaylistMatches(id, track))
    : [];
  const own = [...placed, ...others];
  return { tracks: [...own, ...fromIndustry(id, Math.max(0, SIZE - own.length))], placed: placed.length };
}

function fromIndustry(id: string, most: number): Track[] {
  const tracks = industryTracks().filter((track) => soundifyPlaylistMatches(id, track));
  return tracks.sort(isByAge(id) ? newestFirst : byPlays).slice(0, most);
}

export const savesOf = ({ difficulty }: SoundifyPlaylist, tracks: readonly Track[]): number =>
  Math.floor(25_000 + 3_200 * difficulty + sumOf(tracks, (track) => count(track.weeklyStreams)) / 300);

/** The total length, such as "1h 27m". */
export function playingTime(tracks: readonly Track[]): string {
  const minutes = sumOf(tracks, ({ seconds }) => Math.max(2, Math.round(seconds / 60)));
  return `${Math.floor(minutes / 60)}h ${minutes % 60}m`;
}

/** How hard it is to get on the playlist. */
export function gradeOf({ difficulty }: SoundifyPlaylist): { label: string; colour: string } {
  if (difficulty > 80) return { label: 'Hard', colour: 'var(--color-down)' };
  if (difficulty > 60) return { label: 'Moderate', colour: 'var(--color-gold)' };
  return { label: 'Easy', colour: 'var(--color-up)' };
}

export const isSaved = (playlistId: string): boolean => state.soundifySavedPlaylists.includes(playlistId);

export function toggleSoundifyPlaylistSaved(playlistId: string): void {
  const wasSaved = isSaved(playlistId);
  const others = state.soundifySavedPlaylists.filter((id) => id !== playlistId);
  state.soundifySavedPlaylists = wasSaved ? others : [...others, playlistId];
  updateUI();
  const said = wasSaved
    ? 'Playlist removed from your saved lists.'
    : 'Playlist saved. It stays available offline.';
  showToast('Soundify', said, 'success');
}

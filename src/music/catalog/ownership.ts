import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { creditLine, guestNames } from '../../core/record/song-credits';
import { state } from '../../core/state';
import { isCompilation, onlyLists } from '../../sim/model/album-songs';

/** Marks the player's own songs, including those recorded under an earlier name. */
export function repairPlayerOwnership(): void {
  for (const song of ownSongs()) creditToPlayer(song);
}

/** All recordings by the player, newest first. Songs by their label's artists and guest features are left out. */
export const ownSongs = (): Song[] => state.songs.filter(isLedByPlayer);

function isOwn(song: Song): boolean {
  return !song.guestFeature && !song.isNpcTrack && !song.rosterArtistId && !song.labelArtistId;
}

/** On a joint album, some tracks are led by another artist. The player can't change their credits. */
export const isLedByPlayer = (song: Song): boolean => isOwn(song) && !(song.jointAlbum && song.isFeature);

export function creditToPlayer(song: Song): void {
  if (!isLedByPlayer(song)) return;
  const guests = guestNames(song.collabs);
  song.playerOwned = true;
  song.ownerArtist = song.mainArtist = song.artist = state.name;
  song.featureArtists = guests;
  song.isFeature = false;
  song.artistCredit = creditLine(state.name, guests);
}

/**
 * In older versions, compilations took their songs away from other albums. Gives them back, and returns how many were
 * changed.
 */
export function repairCompilationSongOwnership(): number {
  markOlderAlbums();
  const compilations = state.projects.filter(isCompilation);
  state._compilationOwnershipRepairVersion = 1;
  if (compilations.length === 0) return 0;
  const listed = new Set(compilations.flatMap((compilation) => songIds(compilation)));
  const songs = new Map(state.songs.map((song) => [String(song.id), song]));
  let returned = 0;

  for (const compilation of compilations) compilation.isCompilation = true;
  for (const project of state.projects) {
    if (project.isCompilation) continue;
    for (const id of songIds(project)) {
      const song = listed.has(id) && songs.get(id);
      if (!song || String(song.project) === String(project.id)) continue;
      song.project = project.id;
      returned += 1;
    }
  }
  return returned;
}

/** Albums of older versions don't say that they use songs of albums that were there before them. */
function markOlderAlbums(): void {
  const earlier = new Set<string>();
  for (const album of state.projects.toReversed()) {
    if (onlyLists(album)) continue;
    const ids = songIds(album);
    if (!album.isDeluxe && ids.some((id) => earlier.has(id))) album.isCompilation = true;
    for (const id of ids) earlier.add(id);
  }
}

const songIds = ({ songs }: Project): string[] => songs.map(String);

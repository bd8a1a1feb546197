import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { creditLine, guestNames } from '../../core/record/song-credits';
import { state } from '../../core/state';
import { isCompilation } from '../../sim/model/album-songs';

/** Songs that are the player's own say so, whatever the artist was called when they were recorded. */
export function repairPlayerOwnership(): void {
  for (const song of ownSongs()) creditToPlayer(song);
}

/** What the player recorded, newest first: nothing of their label's artists, and no feature on somebody else's song. */
export const ownSongs = (): Song[] => state.songs.filter(isLedByPlayer);

function isOwn(song: Song): boolean {
  return !song.guestFeature && !song.isNpcTrack && !song.rosterArtistId && !song.labelArtistId;
}

/** Somebody else may lead a track of a joint album. Its credit is not the player's to change. */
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
 * Compilations once took the songs that they list away from their albums. Gives them back and answers how many
 * changed hands.
 */
export function repairCompilationSongOwnership(): number {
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

const songIds = ({ songs }: Project): string[] => songs.map(String);

import type { Song } from '../../core/record/song';
import { state } from '../../core/state';

/** Songs that are the player's own say so, whatever the artist was called when they were recorded. */
export function repairPlayerOwnership(): void {
  for (const song of state.songs) if (isOwn(song)) claim(song);
}

function isOwn(song: Song): boolean {
  return !song.guestFeature && !song.isNpcTrack && !song.rosterArtistId && !song.labelArtistId;
}

function claim(song: Song): void {
  const guests = (song.collabs ?? [])
    .map((guest) => (typeof guest === 'string' ? guest : guest?.name))
    .filter((name): name is string => Boolean(name))
    .slice(0, 4);
  song.playerOwned = true;
  song.ownerArtist = song.mainArtist = song.artist = state.name;
  song.featureArtists = guests;
  song.isFeature = false;
  song.artistCredit = guests.length > 0 ? `${state.name} feat. ${guests.join(', ')}` : state.name;
}

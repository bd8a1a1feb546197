/*
 * Checks whether an album can have a listening party or a film, and carries out the party. Both
 * checks return the album when all is well, null when there is nothing to go on with, and throw a
 * `Refusal` when cash or energy is lacking. `confirmListeningParty` runs its check again before it
 * takes anything, so a confirmation that comes late is judged by the state of that moment.
 */
import { addPostToFeed } from '../../../common/posts';
import { uniform, whole } from '../../../core/chance';
import { energyCost } from '../../../core/energy';
import { formatMoney } from '../../../core/format';
import { showToast, updateUI } from '../../../core/page';
import { isGone } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { projectWith } from '../../catalog/find';
import { ownSongsOf } from '../tracks';

/**
 * The energy is a base figure: `energyCost` turns it into what is asked, in the check and in the
 * deduction alike.
 */
export const PARTY = { cash: 10_000, energy: 25 };
export const FILM = { cash: 25_000, energy: 20 };

/** Streams that the guests bring, shared out over the tracks. */
const guestStreams = () => Math.min(state.fans * 0.005 + 2_000, 25_000);

/** The album, if the player can hold its listening party now. */
export function albumForParty(id: number): Project | null {
  const album = projectWith(id);
  if (!album || isGone(album)) return null;
  if (album.listeningPartyHosted) {
    throw new Refusal('Limit Reached', 'You already hosted an event for this project.');
  }
  if (state.cash < PARTY.cash) throw new Refusal('Broke', 'Need $10,000 to rent the venue.');
  if (state.energy < energyCost(PARTY.energy)) {
    throw new Refusal('Exhausted', 'Need 25 energy to host the event.');
  }
  return album;
}

export function confirmListeningParty(id: number): void {
  const album = albumForParty(id);
  if (!album) return;
  // This mark is what `albumForParty` looks at, so a second confirmation is refused before it
  // costs or brings anything.
  album.listeningPartyHosted = true;
  state.cash -= PARTY.cash;
  state.energy -= energyCost(PARTY.energy);

  const songs = ownSongsOf(album).filter((song) => !isGone(song));
  // With 10,000 fans the guests bring 2,050 streams, which is 410 for each of 5 songs: 328 to
  // about 492 in total streams after chance, and a fixed 164 on Spotify. The divisor is at least
  // 1, so an album with no song left to gain does not divide by zero.
  const share = guestStreams() / Math.max(songs.length, 1);
  for (const song of songs) {
    song.streams += Math.floor(share * uniform(0.8, 1.2));
    song.platStreams.spotify += Math.floor(share * 0.4);
  }
  state.buzz += whole(2, 5);
  addPostToFeed(
    'SMZ',
    `Spotted: Industry insiders attending ${state.name}'s private listening event last night. 📸`,
  );
  showToast('Event Concluded', 'The listening party generated some solid local traction.', 'success');
  updateUI();
}

/** The album, if the player can make its film now. */
export function albumForFilm(id: number): Project | null {
  const album = projectWith(id);
  if (!album || isGone(album)) return null;
  // An existing film gives a toast and null where the party throws, so the caller simply stops.
  if (album.movieCreated) {
    showToast('Already Done', 'You already created a movie for this album.', 'info');
    return null;
  }
  if (state.cash < FILM.cash) {
    throw new Refusal('Insufficient Funds', `Movie production costs ${formatMoney(FILM.cash)}.`);
  }
  if (state.energy < energyCost(FILM.energy)) throw new Refusal('Exhausted', `Need ${FILM.energy} NRG.`);
  return album;
}

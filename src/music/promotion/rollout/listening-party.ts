/*
 * Lets the player host one paid listening event per album, which gives its songs some streams and
 * the artist a little buzz. albumForParty does the checks, and confirmListeningParty runs them
 * again before it pays and hands out the effects.
 */
import { SPECIAL_ACCOUNTS } from '../../../common/outlets.data';
import { addPostToFeed } from '../../../common/posts';
import { checkPrice, type Price, pay } from '../../../common/price';
import { uniform, whole } from '../../../core/chance';
import { showToast, updateUI } from '../../../core/page';
import { isGone } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { projectWith } from '../../catalog/find';
import { ownSongsOf } from '../../catalog/tracks';

export const PARTY = {
  cash: 10_000,
  bookedAs: 'nowhere',
  energy: 25,
  tooPoor: ['Broke', 'Need $10,000 to rent the venue.'],
  tooTired: ['Exhausted', 'Need 25 energy to host the event.'],
} satisfies Price;

/** How many people listen because of the guests. They play one track each. */
const guestStreams = (): number => Math.min(state.fans * 0.005 + 2_000, 25_000);

/** The album if the player can hold a listening party for it now, or null. */
export function albumForParty(id: number): Project | null {
  const album = projectWith(id);
  if (!album || isGone(album)) return null;
  // A second party is refused by an exception, while an album that is missing or gone just gives
  // null.
  if (album.listeningPartyHosted) {
    throw new Refusal('Limit Reached', 'You already hosted an event for this project.');
  }
  checkPrice(PARTY);
  return album;
}

export function confirmListeningParty(id: number): void {
  const album = albumForParty(id);
  if (!album) return;
  pay(PARTY);
  album.listeningPartyHosted = true;

  const songs = ownSongsOf(album);
  // All songs share the guests: 2,000 streams over four songs make 500 each. Math.max avoids a
  // division by zero for an album without own songs.
  const share = guestStreams() / Math.max(songs.length, 1);
  for (const song of songs) {
    // The factor is drawn for each song, so a share of 500 becomes 400 to 600. The Spotify part
    // below uses the plain share, here 200.
    song.streams += Math.floor(share * uniform(0.8, 1.2));
    song.platStreams.spotify += Math.floor(share * 0.4);
  }
  state.buzz += whole(2, 5);
  addPostToFeed(
    SPECIAL_ACCOUNTS.smz.name,
    sentence`Spotted: Industry insiders attending ${state.name}'s private listening event last night. 📸`,
  );
  showToast('Event Concluded', 'The listening party generated some solid local traction.', 'success');
  updateUI();
}

import { type Price, pay } from '../../../common/price';
import { formatMoney } from '../../../core/format';
import { showToast, updateUI } from '../../../core/page';
import type { Song } from '../../../core/record/song';
import type { CollabEntry } from '../../../core/record/song-credits';
import { Refusal } from '../../../core/refusal';
import { sentence } from '../../../i18n/sentence';
import { songWith } from '../find';
import { MOST_GUESTS } from '../guest-lists';
import { creditToPlayer, isLedByPlayer } from '../ownership';

/** The quality that a guest adds to a finished song. */
const LIFT = 5;

/** Older songs store a single guest in another field. */
export function guestsOf(song: Song): CollabEntry[] {
  const { collabs, collabArtist } = song;
  if (collabs.length > 0 || !isLedByPlayer(song) || !collabArtist?.name) return collabs;
  const { name, img = '', price, cost } = collabArtist as Partial<CollabEntry> & { name: string };
  return [{ name, img, price: Number(price || cost) || 0 }];
}

export interface Guest {
  name: string;
  price: number;
  pic: string | null;
}

export const guestFee = ({ price }: Pick<Guest, 'price'>): Price => ({
  cash: price,
  bookedAs: 'Song Guest',
  tooPoor: ['Broke', `Need ${formatMoney(price)}`],
});

/** Pays an artist, who is then on the song at once. The same artist can be added again for another verse. */
export function addGuest(songId: number, guest: Guest): void {
  const song = songWith(songId);
  if (!song) return;
  const guests = guestsOf(song);
  if (guests.length >= MOST_GUESTS)
    throw new Refusal('Limit Reached', sentence`Max ${MOST_GUESTS} collaborators.`);
  pay(guestFee(guest));
  const { name, price, pic } = guest;
  song.quality = Math.min(100, song.quality + LIFT);
  creditGuests(song, [...guests, { name, price, ...(pic && { img: pic }) }]);
  showToast('Added', sentence`${name} added to track.`, 'success');
  updateUI();
}

/** The fee isn't paid back, and the song keeps its quality. */
export function removeGuest(songId: number, guest: CollabEntry, place: number): void {
  const song = songWith(songId);
  const guests = song ? guestsOf(song) : [];
  if (!song || guests[place]?.name !== guest.name) return;
  creditGuests(song, guests.toSpliced(place, 1));
  updateUI();
}

/** Updates the credits of a song that the player leads: first the player, then the guests after "feat.". */
export function creditGuests(song: Song, guests: CollabEntry[]): void {
  song.collabs = guests;
  if (!isLedByPlayer(song)) return;
  creditToPlayer(song);
  const [first] = guests;
  const before = song.collabArtist;
  song.collabArtist = first ? { ...(before?.name === first.name && before), ...first } : null;
}

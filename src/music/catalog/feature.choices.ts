/*
 * Offers random actions on songs for tests to try: rename, add a guest, remove one, or scrap. Each
 * idea picks its subject from the current state and returns what it acts on with a tap that does
 * it, or something falsy if there is no subject.
 */
import { anySong, type Ideas, nextTitle } from '../../../testing/choice';
import { picture } from '../../../testing/picture';
import { pick, whole } from '../../core/chance';
import { state } from '../../core/state';
import { buildFullCollabPool } from '../../world/artists/collab-pool';
import { saveSongEdits } from './works/edit-song';
import { purgeSongsFromCareer } from './works/purge';
import { addGuest, guestFee, guestsOf, removeGuest } from './works/song-guests';

export const choices: Ideas = {
  'rename a song': () => {
    const song = anySong();
    const edits = { title: nextTitle(), cover: picture(), trackNumber: String(whole(1, 9)) };
    return song && { on: song.title, tap: () => saveSongEdits(song.id, edits) };
  },
  'pay a guest for a finished song': () => {
    const song = anySong();
    // Only guests within reach of the current buzz are drawn, so the pick can come up empty.
    const guest = pick(buildFullCollabPool().filter(({ requiredBuzz }) => state.buzz >= requiredBuzz));
    return song && guest && { on: song.title, price: guestFee(guest), tap: () => addGuest(song.id, guest) };
  },
  'take a guest off a song': () => {
    const song = pick(state.songs.filter((song) => guestsOf(song).length > 0));
    // Without a song the list is empty and guest is undefined, which ends the idea below.
    const [guest] = song ? guestsOf(song) : [];
    return song && guest && { on: song.title, tap: () => removeGuest(song.id, guest, 0) };
  },
  'scrap a song': () => {
    const song = anySong();
    return song && { on: song.title, isOnce: true, tap: () => purgeSongsFromCareer([song.id]) };
  },
};

/*
 * Offers work in the studio and on songs already recorded. A song comes about in two ways: at once
 * from a random session, or through the shared session that some ideas open, change, finish or
 * leave. Ideas that need that session give nothing while there is none, and those that open one
 * give nothing while there is. Titles come from one counter that recording, finishing and renaming
 * all move on.
 */
import { chance, pick, whole } from '../../src/core/chance';
import { state } from '../../src/core/state';
import { saveSongEdits } from '../../src/music/catalog/works/edit-song';
import { purgeSongsFromCareer } from '../../src/music/catalog/works/purge';
import { addGuest, guestFee, guestsOf, removeGuest } from '../../src/music/catalog/works/song-guests';
import { createVersion, VERSIONS } from '../../src/music/editions/versions';
import { attemptCollabNegotiation } from '../../src/music/studio/collabs/collab-talks';
import { clearDraftAndOpen, openSongCreator } from '../../src/music/studio/enter';
import { goOn, replay } from '../../src/music/studio/go-on';
import { discardDraft, saveDraft } from '../../src/music/studio/leave';
import { creditOf, freshSession, ROSTERS } from '../../src/music/studio/new-session';
import { STUDIO_TAKES, STUDIO_TOUCHES } from '../../src/music/studio/options.data';
import { receiptOf, totalOf } from '../../src/music/studio/receipt';
import { createSongFull } from '../../src/music/studio/record-song';
import {
  chartSources,
  chooseSample,
  clearSampleLicense,
  licenceFee,
  ownSources,
} from '../../src/music/studio/samples/samples';
import { changeSession, type Session, session, step } from '../../src/music/studio/session';
import { renameCollab, resetCollabName } from '../../src/world/artists/collab-names';
import { buildFullCollabPool } from '../../src/world/artists/collab-pool';
import { anySong, type Ideas, songThatIsOut } from './choice';

export const inTheStudio: Ideas = {
  'record a song': () => {
    // The session is made once, so that the bill is for exactly what gets recorded. Two accepted
    // taps may make two songs, and then cost twice.
    const made = randomSession();
    // The roll and the session are made inside the tap, so a double tap brings two different
    // sessions.
    return { on: made.title, price: totalOf(receiptOf(made)), tap: () => createSongFull(made) };
  },
  'open the studio': () => !session.value && { tap: () => openSongCreator(chance(0.5), randomSession()) },
  'begin anew instead of the draft': () => !session.value && { tap: clearDraftAndOpen },
  'ask a guest to join the session': () => {
    const guest = session.value && pick(buildFullCollabPool());
    return guest && { on: guest.name, tap: () => attemptCollabNegotiation(guest) };
  },
  'sample a song': () => {
    const source = session.value && pick([...ownSources(), ...chartSources()]);
    return source && { on: source.title, tap: () => chooseSample(source) };
  },
  'clear the sample': () => {
    const sample = session.value?.sample;
    return sample && { price: licenceFee(sample), isOnce: true, tap: clearSampleLicense };
  },
  'finish the session': () => {
    if (!session.value) return;
    // Unlike the other ideas, this one changes the game before its tap. The title and the steps up
    // to 3 are settled first, so that the receipt is complete when the price is read and only the
    // last goOn is measured. The loop relies on goOn raising the step or throwing.
    if (!session.value.title) changeSession({ title: nextTitle() });
    while (step.value < 3) goOn();
    const price = totalOf(receiptOf(session.value));
    return { on: session.value.title, price, isOnce: true, tap: goOn };
  },
  'record the same way again': () => ({ tap: replay }),
  'leave the studio': () => session.value && { tap: chance(0.7) ? saveDraft : discardDraft },
  'call an artist by another name': () => {
    const artist = pick(buildFullCollabPool());
    if (!artist) return;
    const { origName } = artist;
    // Keeps at most 12 characters of the name and adds a space and a digit, so a name of 20
    // characters becomes one of 14.
    const name = `${origName.slice(0, 12)} ${whole(1, 9)}`;
    return {
      on: origName,
      // Rolled at each tap, so a double tap may rename the artist and then reset the name, or the
      // other way round.
      tap: () => (chance(0.5) ? renameCollab(origName, name) : resetCollabName(origName)),
    };
  },
};

export const withRecordings: Ideas = {
  'make another version of a song': () => {
    const song = songThatIsOut();
    const kind = pick(VERSIONS);
    if (!song || !kind) return;
    const { price, type } = kind;
    return {
      on: `${song.title}, ${type}`,
      price,
      isOnce: true,
      tap: () => createVersion(song.id, type),
    };
  },
  'rename a song': () => {
    const song = anySong();
    // The title is drawn even when there is no song, so the counter can move on without a rename.
    const edits = { title: nextTitle(), cover: null, trackNumber: String(whole(1, 9)) };
    return song && { on: song.title, tap: () => saveSongEdits(song.id, edits) };
  },
  'pay a guest for a finished song': () => {
    const song = anySong();
    // Guests who ask for more buzz than the player has are left out before the draw. With 40 buzz,
    // one who requires 50 is not offered.
    const guest = pick(buildFullCollabPool().filter(({ requiredBuzz }) => state.buzz >= requiredBuzz));
    return song && guest && { on: song.title, price: guestFee(guest), tap: () => addGuest(song.id, guest) };
  },
  'take a guest off a song': () => {
    // Songs without guests are dropped first, so the destructuring below finds a guest whenever it
    // finds a song. It takes the first one.
    const song = pick(state.songs.filter((song) => guestsOf(song).length > 0));
    const [guest] = song ? guestsOf(song) : [];
    return song && guest && { on: song.title, tap: () => removeGuest(song.id, guest, 0) };
  },
  'scrap a song': () => {
    const song = anySong();
    return song && { on: song.title, isOnce: true, tap: () => purgeSongsFromCareer([song.id]) };
  },
};

let titles = 0;

/** The last one before has this title with a probability that real players reach, too. */
function nextTitle(): string {
  // After Song 7 this mostly gives Song 8, and about once in twenty calls Song 7 again.
  titles += chance(0.95) ? 1 : 0;
  return `Song ${titles}`;
}

function randomSession(): Session {
  const hired = (kind: keyof typeof ROSTERS) => {
    // Each of the four roles may cost a sixth of the cash, so together they stay within two thirds
    // and leave the rest for takes and touches. With 6000 dollars that is 1000 for each and 4000
    // in all. If nobody is that cheap, the first on the roster is hired whatever the cost, and the
    // limit no longer holds.
    const affordable = ROSTERS[kind].filter(({ cost }) => cost <= state.cash / 6);
    return [creditOf(pick(affordable) ?? ROSTERS[kind][0]!)];
  };
  return {
    ...freshSession(),
    title: nextTitle(),
    credits: {
      writers: hired('writers'),
      beats: hired('beats'),
      composers: hired('composers'),
      mixers: hired('mixers'),
    },
    takes: pick(STUDIO_TAKES)?.id ?? 1,
    touches: STUDIO_TOUCHES.filter(() => chance(0.3)).map(({ id }) => id),
  };
}

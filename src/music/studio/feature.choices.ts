/*
 * Offers random but possible moves in the studio. Each idea looks at the current state and gives
 * back either nothing, when the move makes no sense now, or a tap that carries it out, often with
 * its subject and price. Most random picks are made while the idea is built, so that the subject
 * and price belong to what the tap will do.
 */
import { type Ideas, nextTitle } from '../../../testing/choice';
import { picture } from '../../../testing/picture';
import { chance, pick, whole } from '../../core/chance';
import { state } from '../../core/state';
import { renameCollab, resetCollabName } from '../../world/artists/collab-names';
import { buildFullCollabPool } from '../../world/artists/collab-pool';
import { attemptCollabNegotiation } from './collabs/collab-talks';
import { clearDraftAndOpen, openSongCreator } from './enter';
import { replay, studioSteps } from './go-on';
import { discardDraft, saveDraft } from './leave';
import { MOODS, type Mood, STYLES, type Style } from './lyrics/choices';
import { ASSISTANT, generateCustomAiLyrics } from './lyrics/lyrics';
import { creditOf, freshSession, ROSTERS } from './new-session';
import { STUDIO_TAKES, STUDIO_TOUCHES } from './options.data';
import { receiptOf, totalOf } from './receipt';
import { createSongFull } from './record-song';
import { chartSources, chooseSample, clearSampleLicense, licenceFee, ownSources } from './samples/samples';
import { changeSession, type Session, session } from './session';

function randomSession(): Session {
  const hired = (kind: keyof typeof ROSTERS) => {
    // Each of the four hires may cost up to a sixth of the cash, so together they take at most two
    // thirds. With 6,000 in cash the limit is 1,000 each. If nobody fits, the first of the roster
    // is taken.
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

export const choices: Ideas = {
  'record a song': () => {
    // Made outside the tap, so the title and price belong to the very song that is recorded.
    const made = randomSession();
    return { on: made.title, price: totalOf(receiptOf(made)), tap: () => createSongFull(made) };
  },
  'open the studio': () => !session.value && { tap: () => openSongCreator(chance(0.5), randomSession()) },
  'begin anew instead of the draft': () => !session.value && { tap: () => clearDraftAndOpen() },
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
  'let the assistant write lyrics': () => {
    const [mood, style] = [pick(Object.keys(MOODS) as Mood[])!, pick(Object.keys(STYLES) as Style[])!];
    const tap = () => generateCustomAiLyrics({ mood, style, word: '' });
    return session.value && { price: ASSISTANT, tap };
  },
  'finish the session': () => {
    if (!session.value) return;
    // Building this idea already changes the session: it fills in the title and cover and walks to
    // the last step. Only the last goOn is left for the tap.
    changeSession({ title: session.value.title || nextTitle(), cover: picture() });
    // The session is read again each round because goOn moves it on.
    while (!studioSteps.at(session.value).isLast) studioSteps.goOn();
    const price = totalOf(receiptOf(session.value));
    return { on: session.value.title, price, isOnce: true, tap: studioSteps.goOn };
  },
  'record the same way again': () => ({ tap: replay }),
  'leave the studio': () => session.value && { tap: chance(0.7) ? saveDraft : discardDraft },
  'call an artist by another name': () => {
    const artist = pick(buildFullCollabPool());
    if (!artist) return;
    const { origName } = artist;
    // Built from the original name, so repeated renames don't pile up numbers: "Closet Booth Clay"
    // may become "Closet Booth 4".
    const name = `${origName.slice(0, 12)} ${whole(1, 9)}`;
    return {
      on: origName,
      // This draw happens at the tap, so the idea itself doesn't tell whether the artist is
      // renamed or reset.
      tap: () => (chance(0.5) ? renameCollab(origName, name) : resetCollabName(origName)),
    };
  },
};

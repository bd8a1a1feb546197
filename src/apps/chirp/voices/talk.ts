import { handleOf } from '../../../common/accounts';
import { SPECIAL_ACCOUNTS } from '../../../common/outlets.data';
import type { Account } from '../../../common/posts';
import { chance, pick, whole } from '../../../core/chance';
import { state } from '../../../core/state';
import { isSeveralPeople } from '../../../data/bands';
import { npcHandleHash } from '../../../world/artists/artist-name';
import { kindOf } from '../../../world/artists/faces';
import { firstNameOf } from '../../../world/artists/pool';
import { getNPCProfile } from '../../../world/artists/profile';
import { FAN_NAMES } from '../fan-names.data';
import { ANSWERS, ANSWERS_TO_ARTISTS } from './answers.data';
import { BAND, TEMPERS } from './artists.data';
import { chartHappenings, songsInTheAir } from './chart-happenings';
import { FAN_CLUBS, PEOPLE, PLAYERS_FANS } from './fans.data';
import type { Happening, Lines, Occasion } from './happenings';
import { playerHappenings, songsOfPlayer } from './player-happenings';
import { PRESS } from './press.data';
import { REGULARS } from './regulars.data';
import { beginTalk, type Speaker, type Talk } from './speak';

/** The biggest days in an artist's career. One outlet and one fan post about these before anything else. */
const GREATEST: readonly Occasion[] = ['double', 'takesTop', 'backOnTop', 'albumTakesTop'];

/**
 * Writes the week's posts by the press, artists, people and fans, in this order. Call it when the charts are printed,
 * because the posts only use these charts and the career.
 */
export function talkAboutTheWeek(): void {
  if (state.settings.disableNPCChirps) return;
  const doings = playerHappenings();
  const charts = chartHappenings();
  const talk = beginTalk();
  letPressSpeak(talk, doings, charts);
  letArtistSpeak(talk, charts);
  letPeopleSpeak(talk, charts);
  letFansSpeak(talk, [...doings, ...charts.filter(({ isPlayer }) => isPlayer), ...songsOfPlayer()]);
}

/** With fewer fans, only the smallest outlet reports what the player does outside the charts. */
const KNOWN = 25_000;
const READERS = 5_000_000;

/** Each week one outlet posts nothing, and no outlet repeats the news of another. */
function letPressSpeak(talk: Talk, doings: readonly Happening[], charts: readonly Happening[]): void {
  const greatest = greatestOf(charts);
  let untold = [...doings, ...charts];
  for (let place = 1; place < PRESS.length; place++) {
    const { outlet, says } = PRESS[(state.week + place) % PRESS.length]!;
    const isCurious = state.fans >= KNOWN || outlet === SPECIAL_ACCOUNTS.musicenthusiast;
    const known = isCurious ? untold : untold.filter((each) => !doings.includes(each));
    const told = tell(talk, { account: outlet, says, audience: READERS }, greatest, known);
    if (told) untold = untold.filter(({ words }) => words.title !== told.words.title);
  }
}

const greatestOf = (happenings: readonly Happening[]): Set<Happening> =>
  new Set(happenings.filter(({ isPlayer, occasion }) => isPlayer && GREATEST.includes(occasion)));

/** Posts the biggest news for which the speaker has texts and that nobody has posted yet. */
function tell(
  talk: Talk,
  speaker: Speaker,
  greatest: Set<Happening>,
  others: readonly Happening[],
): Happening | undefined {
  const told = talk.speak(speaker, [...greatest]) ?? talk.speak(speaker, others);
  if (told) greatest.delete(told);
  return told;
}

/** An artist always has the same temper. */
const temperOf = (artist: string): Lines =>
  kindOf(firstNameOf(artist)) === 'bands' || isSeveralPeople(artist)
    ? BAND
    : TEMPERS[npcHandleHash(firstNameOf(artist)) % TEMPERS.length]!;

/** In most weeks an artist posts about their own place on the charts. */
function letArtistSpeak(talk: Talk, charts: readonly Happening[]): void {
  const moved = charts.filter(({ isPlayer, words, occasion, stage }) => {
    const says = temperOf(words.artist);
    return !isPlayer && (says[occasion] ?? (stage && says[stage]));
  });
  const chosen = pick(moved);
  if (!chosen || !chance(0.8)) return;
  const { name, handle, verified, followers } = getNPCProfile(chosen.words.artist);
  const speaker = { account: { name, handle, verified }, says: temperOf(name), audience: followers / 5 };
  talk.speak(speaker, [{ ...chosen, cover: null }]);
}

/** Songs down to this rank are heard everywhere. */
const HEARD = 20;

/** The fewer fans the player has, the more posts are about other artists. */
function letPeopleSpeak(talk: Talk, charts: readonly Happening[]): void {
  const outlets = new Set(Object.values(SPECIAL_ACCOUNTS).map(({ handle }) => handle));
  const answersTo = ({ handle, verified }: { handle: string; verified?: boolean }) =>
    outlets.has(handle) ? ANSWERS[handle] : verified ? ANSWERS_TO_ARTISTS : undefined;
  // Everybody talks about the player once a song is high enough to be played in shops.
  const heard = charts.filter(({ isPlayer, words }) => !isPlayer || Number(words.rank) <= HEARD);

  const regulars = [...REGULARS];
  const count = state.fans >= 250_000 ? 2 : state.fans >= KNOWN ? 3 : 4;
  for (let spoken = 0; spoken < count; spoken++) {
    const [{ says, ...account }] = regulars.splice(whole(0, regulars.length - 1), 1) as [
      (typeof REGULARS)[number],
    ];
    talk.speak({ account, says }, chance(0.5) ? [...heard, ...songsInTheAir()] : songsInTheAir());
  }
  talk.speak({ account: somebody(), says: PEOPLE }, [...heard, ...songsInTheAir()]);
  if (chance(0.8)) talk.answer(somebody(), answersTo);
}

/** Several fans may post about each of these events. All other news is only posted once. */
const GREAT_NEWS: readonly Occasion[] = ['takesTop', 'backOnTop', 'newAlbum', 'newSong'];

function letFansSpeak(talk: Talk, happenings: readonly Happening[]): void {
  const { fans } = state;
  const voices = fans >= 1_000_000 ? 4 : fans >= 250_000 ? 3 : fans >= 5_000 ? 2 : 1;
  const club = pick(FAN_CLUBS.filter(({ from }) => fans >= from));
  const speakers: Speaker[] = Array.from({ length: voices }, () => ({
    account: somebody(),
    says: PLAYERS_FANS,
  }));
  if (club) speakers.push({ account: clubOf(club), says: club.says });
  const greatest = greatestOf(happenings);
  let untold = happenings;
  for (const speaker of speakers) {
    const told = tell(talk, speaker, greatest, untold);
    untold = untold.filter((each) => each !== told || GREAT_NEWS.includes(each.occasion));
  }
}

const clubOf = ({ name, handle }: Account): Account => ({
  name: `${state.name} ${name}`,
  handle: `${handleOf(state.name)}${handle}`,
});

function somebody(): Account {
  const name = `${pick(FAN_NAMES)}${whole(0, 998)}`;
  return { name, handle: name.toLowerCase() };
}

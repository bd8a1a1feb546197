import { SPECIAL_ACCOUNTS } from '../../../common/outlets.data';
import { reachOfOthers } from '../../../common/post-reach';
import { type Account, postOfOthers } from '../../../common/posts';
import { chance, pick, whole } from '../../../core/chance';
import { state } from '../../../core/state';
import { npcHandleHash } from '../../../world/artists/artist-name';
import { getNPCProfile } from '../../../world/artists/profile';
import { FAN_NAMES } from '../fan-names.data';
import { worded } from '../worded';
import { TEMPERS } from './artists.data';
import { chartHappenings } from './chart-happenings';
import { PEOPLE, PLAYERS_FANS } from './fans.data';
import type { Happening } from './happenings';
import { playerHappenings } from './player-happenings';
import { type Lines, PRESS } from './press.data';
import { inTurn } from './rotation';

/**
 * The press, an artist and fans post about what happened this week. Call it when the charts are printed: they say only
 * what these and the career show.
 */
export function talkAboutTheWeek(): void {
  if (state.settings.disableNPCChirps) return;
  const doings = playerHappenings();
  const charts = chartHappenings();
  letPressSpeak(doings, charts);
  letArtistSpeak(charts);
  const ofOthers = charts.filter(({ isPlayer }) => !isPlayer);
  speak(fan(), PEOPLE, ofOthers);
  letFansSpeak([...doings, ...charts.filter(({ isPlayer }) => isPlayer)]);
}

/** With fewer fans only the smallest outlet notices what somebody does off the charts. */
const KNOWN = 25_000;
const READERS = 5_000_000;

/** In every week one of them rests, and nobody repeats another. */
function letPressSpeak(doings: readonly Happening[], charts: readonly Happening[]): void {
  let untold = [...doings, ...charts];
  for (let place = 1; place < PRESS.length; place++) {
    const { outlet, says } = inTurn(PRESS, state.week + place);
    const isCurious = state.fans >= KNOWN || outlet === SPECIAL_ACCOUNTS.musicenthusiast;
    const known = isCurious ? untold : untold.filter((each) => !doings.includes(each));
    const told = speak(outlet, says, known, READERS);
    if (told) untold = untold.filter(({ words }) => words.title !== told.words.title);
  }
}

/** Most weeks somebody from the charts has feelings about them. */
function letArtistSpeak(charts: readonly Happening[]): void {
  const temper = ({ words }: Happening): Lines => TEMPERS[npcHandleHash(words.artist) % TEMPERS.length]!;
  const moved = charts.filter((each) => !each.isPlayer && temper(each)[each.occasion]);
  const chosen = pick(moved);
  if (!chosen || !chance(0.7)) return;
  const { name, handle, verified, followers } = getNPCProfile(chosen.words.artist);
  speak({ name, handle, verified }, temper(chosen), [{ ...chosen, cover: null }], followers / 5);
}

function letFansSpeak(happenings: readonly Happening[]): void {
  const voices = state.fans >= 250_000 ? 3 : state.fans >= 5_000 ? 2 : 1;
  let untold = happenings;
  for (let spoken = 0; spoken < voices; spoken++) {
    const told = speak(fan(), PLAYERS_FANS, untold);
    untold = untold.filter((each) => each !== told);
  }
}

function fan(): Account {
  const name = `${pick(FAN_NAMES)}${whole(0, 998)}`;
  return { name, handle: name.toLowerCase() };
}

/** Posts about one of these, mostly one of the first, and returns it. Who has nothing to say on any is silent. */
function speak(
  account: Account,
  says: Lines,
  happenings: readonly Happening[],
  audience?: number,
): Happening | undefined {
  const fitting = happenings.filter(({ occasion }) => says[occasion]);
  const chosen = fitting.find(() => chance(0.6)) ?? fitting[0];
  if (!chosen) return undefined;
  const text = worded(inTurn(says[chosen.occasion]!), chosen.words);
  const picture = account.verified && chosen.cover ? { postImg: chosen.cover } : {};
  postOfOthers(account, text, { ...picture, stats: reachOfOthers(audience) });
  return chosen;
}

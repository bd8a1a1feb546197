import { updateUI } from '../../../core/page';
import { state } from '../../../core/state';
import { type BillRow, fesBill } from '../bill';
import { _fesRnd, _fesSeed } from '../seeds';
import { type Encounter, FES_ENCOUNTERS } from './encounters.data';
import { type NightHere, nightAt, writeDown } from './night';

export const ENCOUNTERS_A_NIGHT = 2;
/** So many nobody meets again, wherever they play next. */
const REMEMBERED = 6;
const FEW = 3;

/** What happens behind the stage, and with whom. */
export interface Scene {
  encounter: Encounter;
  who: string;
  /** May be empty. */
  pic: string;
}

/** Draws what happens next. It is the same scene until the player has answered. */
export function nextEncounter({ festival, night }: NightHere): void {
  const pool = FES_ENCOUNTERS.filter(({ id }) => !night.seen.includes(id));
  const fresh = pool.filter(({ id }) => !state.fes.lastEnc.includes(id));
  const from = fresh.length >= FEW ? fresh : pool;
  const seed = _fesSeed(`${night.fid}${night.year}`) + night.enc * 977 + state.week;
  const { id } = from[Math.floor(_fesRnd(seed) * from.length)] ?? FES_ENCOUNTERS[0];
  const others = othersOn({ festival, night });
  const who = others[Math.floor(_fesRnd(seed + 3) * others.length)]?.name ?? 'Another artist';
  night._enc = { id, who };
}

const othersOn = ({ festival, night }: NightHere): BillRow[] =>
  fesBill(festival, night.year).filter(({ isPlayer }) => !isPlayer);

export function sceneNow(here: NightHere): Scene | null {
  const { id, who } = here.night._enc ?? {};
  const encounter = FES_ENCOUNTERS.find((each) => each.id === id);
  if (!encounter || who === undefined) return null;
  return { encounter, who, pic: othersOn(here).find(({ name }) => name === who)?.pic ?? '' };
}

/** The player's answer to the scene of this id. */
export function fesNightEncounter(id: string, option: number): void {
  const here = nightAt('backstage');
  const scene = here && sceneNow(here);
  const answer = scene?.encounter.o[option];
  if (!here || !answer || scene.encounter.id !== id) return;
  const { night } = here;
  writeDown(here, 'Backstage', answer.r.replaceAll('@', scene.who), answer.v);
  night.seen.push(id);
  state.fes.lastEnc = [...state.fes.lastEnc, id].slice(-REMEMBERED);
  night.enc += 1;
  delete night._enc;
  if (night.enc < ENCOUNTERS_A_NIGHT) nextEncounter(here);
  else night.step = 'setlist';
  updateUI();
}

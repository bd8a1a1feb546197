/*
 * Runs the scenes backstage. `nextEncounter` draws one and stores its id and the other act's name
 * in `night._enc`; `sceneNow` turns these into texts and a picture; `fesNightEncounter` scores the
 * answer, then draws another scene or moves on to the setlist. Two memories prevent repeats:
 * `night.seen` for this night, and `state.fes.lastEnc` across festivals.
 */
import { updateUI } from '../../../core/page';
import { state } from '../../../core/state';
import { agreeing } from '../../../data/bands';
import { inLanguage } from '../../../i18n/in-language';
import { type BillRow, fesBill } from '../bill';
import type { FestivalNight } from '../record';
import { _fesRnd, _fesSeed } from '../seeds';
import { type Encounter, FES_ENCOUNTERS } from './encounters.data';
import { type NightHere, nightAt, writeDown } from './night';

export const ENCOUNTERS_A_NIGHT = 2;
/** The last scenes backstage are not repeated, even at the next festival. */
const REMEMBERED = 6;
const FEW = 3;

/** A scene backstage, and the person in it. */
export interface Scene {
  /** The scene, with `who` in place of "@". */
  encounter: Encounter;
  who: string;
  /** Can be empty. */
  pic: string;
}

/** Draws the next scene. It stays until the player has answered. */
export function nextEncounter(here: NightHere): void {
  here.night._enc = drawEncounter(here);
}

function drawEncounter({ festival, night }: NightHere): NonNullable<FestivalNight['_enc']> {
  const pool = FES_ENCOUNTERS.filter(({ id }) => !night.seen.includes(id));
  const fresh = pool.filter(({ id }) => !state.fes.lastEnc.includes(id));
  // Recent scenes are allowed again if fewer than three others are left, but those of this night
  // stay excluded.
  const from = fresh.length >= FEW ? fresh : pool;
  const { id } = from[Math.floor(_fesRnd(seedOf(night)) * from.length)] ?? FES_ENCOUNTERS[0];
  const others = othersOn({ festival, night });
  const act = others[Math.floor(_fesRnd(seedOf(night) + 3) * others.length)];
  return { id, who: act?.name ?? 'Another artist' };
}

/**
 * `enc` is part of the seed, so that the second scene of a night has a seed of its own.
 */
const seedOf = ({ fid, year, enc }: FestivalNight): number =>
  _fesSeed(`${fid}${year}`) + enc * 977 + state.week;

const othersOn = ({ festival, night }: NightHere): BillRow[] =>
  fesBill(festival, night.year).filter(({ isPlayer }) => !isPlayer);

export function sceneNow(here: NightHere): Scene {
  // Without a stored scene, one is drawn but not saved, so drawing the page doesn't change the
  // night.
  const { id, who } = here.night._enc ?? drawEncounter(here);
  const { t, s, ...rest } = FES_ENCOUNTERS.find((each) => each.id === id) ?? FES_ENCOUNTERS[0];
  const said = (text: string) => agreeing(inLanguage(text), who);
  const encounter = { ...rest, t: said(t), s: said(s) };
  return { encounter, who, pic: othersOn(here).find(({ name }) => name === who)?.pic ?? '' };
}

/** Answers the scene with this id. */
export function fesNightEncounter(id: string, option: number): void {
  const here = nightAt('backstage');
  if (!here) return;
  const { night } = here;
  const { encounter, who } = sceneNow(here);
  const answer = encounter.o[option];
  // Ignores a tap that belongs to a scene other than the current one, so no scene is scored with
  // another's answer.
  if (!answer || encounter.id !== id) return;
  writeDown(here, 'Backstage', answer.r.replaceAll('@', who), answer.v);
  // The memories and the count have to change before the next draw, which reads all three.
  // Otherwise the scene just answered could come straight back.
  night.seen.push(id);
  state.fes.lastEnc = [...state.fes.lastEnc, id].slice(-REMEMBERED);
  night.enc += 1;
  delete night._enc;
  if (night.enc < ENCOUNTERS_A_NIGHT) nextEncounter(here);
  else night.step = 'setlist';
  updateUI();
}

import { uniform, whole } from '../../core/chance';
import { isEnergyUnlimited } from '../../core/energy';
import { count, orZero } from '../../core/numbers';
import { open, saveGame, showToast, type ToastKind, updateUI } from '../../core/page';
import type { Jail } from '../../core/record/life';
import { hurrySave, markChanged } from '../../core/saving/changes';
import { state } from '../../core/state';
import { steps } from '../../core/steps';
import { careerMemory } from '../../core/this-career';
import { closeModal } from '../../shell/overlays/modal';
import { tellForSure } from '../../shell/overlays/tell-for-sure';
import { triggerDeathSequence } from '../death/death';
import type { News } from './news';
import { NEWS } from './news.data';

/** Runs before a week inside begins: whatever the artist was booked for in that week is missed. */
export const onWeekInside = steps('a week inside');
/** Runs when the calendar has moved on. */
export const afterWeekInside = steps('after a week inside');

/** The tab of the jail. */
export type JailTab = 'cell' | 'legal' | 'shop' | 'studio';
export const currentJailTab = careerMemory<JailTab>(() => 'cell');

const LONGEST = 49;
const SHORTEST = 10;

/** The health with which a sentence begins. Those who ran from the police have lost some. */
const UNHURT = 100;
export const BEATEN = 80;

/** Begins a sentence. It is stored at once, so that closing the game doesn't undo it. */
export function triggerArrest(jobName: string, health = UNHURT): void {
  state.jail = {
    active: true,
    sentence: whole(SHORTEST, LONGEST),
    health,
    bail: whole(20_000_000, 49_999_999),
    rep: 20,
    phoneTier: 1,
    shivs: 0,
    songsRecordedThisSentence: 0,
    appealsLevel: 0,
    history: [`Arrested for ${jobName}.`],
  };
  state.prisonTerms.push({ week: state.week, served: 0 });
  state.job = null;
  state.buzz = count(state.buzz);
  closeModal();
  open('jail');
  showToast('BUSTED!', 'You have been arrested.', 'error');
  updateUI();
  hurrySave();
  saveGame();
}

/** The health that every week inside costs. */
const WEARS_OUT = 5;
const AMBUSH = 20;
/** Below this reputation, others attack the artist. */
const EASY_PREY = 30;
const RESPECTED = 70;

/**
 * One week inside. Only the calendar and the sentence move on; the industry goes on without the artist. `deed` says what
 * the artist did in it.
 */
export function advanceJailTime(deed = '', kind: ToastKind = 'info'): void {
  const { jail } = state;
  onWeekInside.run();
  state.week += 1;
  markChanged();
  const date = new Date(state.date);
  date.setDate(date.getDate() + 7);
  state.date = date;
  // The dates of the past depend on it, and what runs next may ask for them.
  const term = state.prisonTerms.at(-1);
  if (term) term.served += 1;
  afterWeekInside.run();
  jail.sentence = Math.max(0, jail.sentence - 1);
  jail.health -= WEARS_OUT;
  if (!isEnergyUnlimited()) state.energy = Math.min(100, orZero(state.energy) + 100);
  const incident = whatHappens(jail);
  const isFree = jail.health > 0 && jail.sentence <= 0;
  // A week in which the artist was attacked wasn't quiet.
  const week = deed || (incident || jail.health <= 0 ? '' : 'Served a quiet week.');
  // Only the last one is shown, and both are in the alerts.
  if (incident) showToast(...incident);
  if (week && !isFree) showToast(week.split('.')[0]!, week, kind);

  if (jail.health <= 0) triggerDeathSequence();
  else if (isFree) walkFree(NEWS.released);
  updateUI();
}

/** The artist has died in prison, and the player comes back to the career. */
export function mournInmate(): void {
  if (state.jail.active && state.jail.health <= 0) triggerDeathSequence();
}

type Notice = [title: string, message: string, kind: ToastKind];

/** One roll decides about everything that can happen in a week. Returns what the player is told about it. */
function whatHappens(jail: Jail): Notice | null {
  const roll = uniform(0, 100);
  if (jail.rep < EASY_PREY && roll < 15) {
    jail.health -= AMBUSH;
    return ['Ambushed!', `Jumped in your sleep. -${AMBUSH} HP`, 'error'];
  }
  if (jail.rep > RESPECTED && roll < 15 && jail.sentence > 0) {
    jail.sentence -= 1;
    return ['Respect', 'Guards knocked a week off your sentence.', 'success'];
  }
  if (roll < 5 && jail.shivs > 0) {
    jail.shivs = 0;
    jail.sentence += 2;
    return ['Busted', 'Guards found your shiv. +2 Weeks.', 'error'];
  }
  return null;
}

/** Ends the sentence, however it came about. Then comes what the new week has in store. */
export function walkFree(news: News): void {
  state.jail.active = false;
  state.jail.sentence = 0;
  open('dashboard');
  tellForSure('tellFate', news);
  updateUI();
}

/*
 * Runs a police raid from the knock to its end. triggerPoliceEncounter stores the raid and opens
 * its view; then running, bribing or surrendering empties it through leaveDoor, so a further tap
 * finds no raid and does nothing.
 */
import { type Price, pay } from '../../common/price';
import { uniform, whole } from '../../core/chance';
import { open, updateUI } from '../../core/page';
import type { Job } from '../../core/record/life';
import { state } from '../../core/state';
import { careerMemory } from '../../core/this-career';
import { closeModal } from '../../shell/overlays/modal';
import { tellForSure } from '../../shell/overlays/tell-for-sure';
import { markRead } from '../../sim/week/unread-review';
import { NEWS } from './news.data';
import { BEATEN, triggerArrest } from './sentence';

/** The police at the door. It isn't stored: if the game is closed now, they go away, but the job stays dangerous. */
export const raid = careerMemory<{ job: Job; bribe: number } | null>(() => null);

/** Ends the week with the police instead of the review. */
export function triggerPoliceEncounter(job: Job): true {
  // The bribe is rolled once, so the figure shown is the one charged: a wage of 2,000 and a roll
  // of 3 make 6,000.
  raid.set({ job, bribe: job.wage * whole(2, 5) });
  open('dashboard');
  open('policeRaid');
  return true;
}

export const RUNNING: Price = { energy: 30, tooTired: ['Tired', 'Not enough energy to run!'] };

export const bribeFor = (cash: number): Price => ({
  cash,
  bookedAs: 'nowhere',
  tooPoor: ['Broke', "You don't have enough cash for the bribe!"],
});

export function attemptEscapePolice(): void {
  const { job } = raid.value ?? {};
  if (!job) return;
  pay(RUNNING);
  if (uniform(0, 1) > 0.5) getAway(job);
  else arrest(job, BEATEN);
}

/**
 * With no weeks left on the job, the card tells of an escape with pay.
 */
function getAway({ weeksLeft }: Job): void {
  loseJob();
  markRead();
  tellForSure('tellFate', weeksLeft > 0 ? NEWS.escaped : NEWS.escapedWithPay);
  updateUI();
}

export function attemptBribePolice(): void {
  if (!raid.value) return;
  const { bribe } = raid.value;
  pay(bribeFor(bribe));
  loseJob();
  tellForSure('tellFate', NEWS.bribed);
  updateUI();
}

export function surrenderToPolice(): void {
  if (raid.value) arrest(raid.value.job);
}

/**
 * Without a health, triggerArrest falls back to its own default of 100. It also clears the job, so
 * loseJob isn't needed here.
 */
function arrest({ name }: Job, health?: number): void {
  leaveDoor();
  triggerArrest(name, health);
}

function leaveDoor(): void {
  raid.set(null);
  closeModal();
}

function loseJob(): void {
  leaveDoor();
  state.job = null;
}

import { type Price, pay } from '../../common/price';
import { uniform, whole } from '../../core/chance';
import { formatCompact } from '../../core/format';
import { open, updateUI } from '../../core/page';
import type { Job } from '../../core/record/life';
import { state } from '../../core/state';
import { careerMemory } from '../../core/this-career';
import { sentence } from '../../i18n/sentence';
import { tellForSure } from '../../shell/overlays/tell-for-sure';
import { addToReview } from '../../sim/week/end-of-week';
import { NEWS } from './news.data';
import { BEATEN, triggerArrest } from './sentence';

/** The police at the door. It isn't stored: if the game is closed now, they go away, but the job stays dangerous. */
export const raid = careerMemory<{ job: Job; bribe: number } | null>(() => null);

/** Ends the week with the police instead of the review. */
export function triggerPoliceEncounter(job: Job): true {
  raid.set({ job, bribe: job.wage * whole(2, 5) });
  open('raid');
  return true;
}

export const RUNNING: Price = { energy: 30, tooTired: ['Tired', 'Not enough energy to run!'] };

export const bribeFor = (cash: number): Price => ({
  cash,
  bookedAs: 'Fines',
  of: 'Bribe',
  tooPoor: ['Broke', "You don't have enough cash for the bribe!"],
});

export function attemptEscapePolice(): void {
  const { job } = raid.value ?? {};
  if (!job) return;
  pay(RUNNING);
  if (uniform(0, 1) > 0.5) getAway(job);
  else arrest(job, BEATEN);
}

function getAway({ weeksLeft }: Job): void {
  loseJob();
  tellInReview('The police came, and you got away over a fence.');
  open('dashboard');
  tellForSure('tellFate', weeksLeft > 0 ? NEWS.escaped : NEWS.escapedWithPay);
  updateUI();
}

export function attemptBribePolice(): void {
  if (!raid.value) return;
  const { bribe } = raid.value;
  pay(bribeFor(bribe));
  loseJob();
  tellInReview(sentence`The police came, and left with a bribe of $${formatCompact(bribe)}.`);
  open('dashboard');
  tellForSure('tellFate', NEWS.bribed);
  updateUI();
}

export function surrenderToPolice(): void {
  if (raid.value) arrest(raid.value.job);
}

function arrest({ name }: Job, health?: number): void {
  raid.set(null);
  triggerArrest(name, health);
}

function loseJob(): void {
  raid.set(null);
  state.job = null;
}

const tellInReview = (text: string): void => addToReview({ kind: 'cost', parts: [text] });

export const bribeText = (bribe: number): string => `−$${formatCompact(bribe)}`;

/*
 * Makes the week's job offers and moves the artist into and out of a job, all through the shared
 * `state`. An offer is a template with a random wage, length and title. Accepting copies its terms
 * from `availableJobs` to `state.job`, and quitting turns that job into an entry of `jobHistory`.
 * There's one job at a time, so a new one can't be accepted before the old one is gone.
 */
import { pick, uniform, whole } from '../../core/chance';
import { now } from '../../core/clock';
import { withArticle } from '../../core/format';
import { open, showToast, updateUI } from '../../core/page';
import { state } from '../../core/state';
import { careerMemory } from '../../core/this-career';
import { getGameDateString } from '../../core/today';
import { sentence } from '../../i18n/sentence';
import { confirmSheet } from '../../shell/overlays/question';
import { JOB_PREFIXES, JOB_TEMPLATES, type JobTemplate } from './job-templates.data';
import type { JobOffer } from './record';
import './record';

/** The tab of the job centre that is open. */
export type JobTab = 'avail' | 'active' | 'history';
export const jobTab = careerMemory<JobTab>(() => 'avail');

/**
 * Lifts the poorest draws: a Flyer Distributor at 0.7 times 1_000 would get 700 and gets 1_000.
 */
const LEAST_WAGE = 1_000;
const LEGAL_WAGE = 20_000;
/**
 * A Cartel Boss at 1.3 times 50_000 would get 65_000 and is cut to this.
 */
const ILLEGAL_WAGE = 50_000;

/** The highest wage at the artist's level. */
function wageCap(): number {
  // The cap works twice: it keeps dearer trades out of the pool and trims the drawn wage. Up to
  // level 4, a Drug Dealer (32_000) isn't offered, and Credit Card Fraud at 1.3 times 25_000 drops
  // from 32_500 to 30_000. From level 5 on, the cap is above the whole table and the fixed limits
  // decide.
  const { careerLevel } = state;
  if (careerLevel <= 4) return 30_000;
  if (careerLevel <= 7) return 90_000;
  return careerLevel <= 10 ? 350_000 : Number.POSITIVE_INFINITY;
}

/** Creates new job offers every week. */
export function generateWeeklyJobs(): void {
  const cap = wageCap();
  const pool = JOB_TEMPLATES.filter(({ baseWage }) => baseWage <= cap);
  // Read once for the whole batch. The place in the list is what tells the ids of one week apart.
  const time = now();
  // Replaces the old list, so the id of an earlier offer is no longer found by `acceptJob`. The
  // same trade may be picked more than once.
  state.availableJobs = Array.from({ length: whole(6, 8) }, (_, place) =>
    offerOf(pick(pool) ?? JOB_TEMPLATES[0]!, `job_${time}_${place}`, cap),
  );
}

/**
 * The order of the fields matters: `needs` is spread after the defaults 'none' and 0 and overrides
 * them, and a trade without `needs` keeps them.
 */
function offerOf(template: JobTemplate, id: string, cap: number): JobOffer {
  const { name, baseWage, risk, needs, desc } = template;
  // No job pays enough for `high` yet.
  const band = risk ? 'illegal' : baseWage >= 150_000 ? 'high' : baseWage >= 20_000 ? 'mid' : 'low';
  const wage = Math.floor(baseWage * uniform(0.7, 1.3));
  return {
    id,
    name: `${pick(JOB_PREFIXES[band])} ${name}`,
    wage: Math.max(LEAST_WAGE, Math.min(wage, cap, risk ? ILLEGAL_WAGE : LEGAL_WAGE)),
    weeks: whole(2, 12),
    reqType: 'none',
    reqVal: 0,
    ...needs,
    desc,
    isIllegal: risk !== undefined,
    risk: risk ?? 0,
  };
}

/** Whether the artist has the skills or the fame that the job asks for. */
export function isEligible({ reqType, reqVal }: JobOffer): boolean {
  // `production` may be absent. Without the default the sum would be NaN, and no skill job would
  // accept the artist.
  const { vocals, writing, production = 0 } = state.skills;
  if (reqType === 'skill') return vocals + writing + production >= reqVal;
  return reqType === 'fans' ? state.fans >= reqVal : true;
}

export function acceptJob(id: string): void {
  const offer = state.availableJobs.find((each) => each.id === id);
  // An outdated id, a job already held or an unmet requirement ends the call without any message.
  if (!offer || state.job || !isEligible(offer)) return;
  // The job gets its own copy of the terms, so it outlives the offer when next week's list
  // replaces this one.
  const { name, wage, isIllegal, risk, weeks } = offer;
  state.job = { id, name, wage, isIllegal, risk, weeksLeft: weeks, totalWeeks: weeks, earned: 0 };
  showToast('Hired!', sentence`You are now working as ${withArticle(name)}`, 'success');
  open('renderJobCenter', { tab: 'active' });
  updateUI();
}

export function quitJob(): void {
  // Runs when the player confirms and reads the job again at that moment. If the job is gone by
  // then, no history entry is written. The note "(left)" must keep this exact form, because the
  // job sign strips it to find the trade.
  const quit = () => {
    const { job } = state;
    if (job) {
      state.jobHistory.push({
        name: `${job.name} (left)`,
        date: getGameDateString(),
        totalEarned: job.earned || 0,
      });
    }
    state.job = null;
    open('renderJobCenter', { tab: 'avail' });
    updateUI();
  };
  confirmSheet("Are you sure? You won't get paid for this week.", quit, {
    title: 'Quit this job?',
    yesLabel: 'Quit',
    noLabel: 'Stay',
  });
}

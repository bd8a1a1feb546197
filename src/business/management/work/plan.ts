import { awardSeasonYear } from '../../../core/award-year';
import { formatMoney } from '../../../core/format';
import { updateUI } from '../../../core/page';
import { refuseUnread } from '../../../core/refusal';
import { state } from '../../../core/state';
import { fesById } from '../../../live/festivals/catalogue.data';
import { atWork, hired } from '../manager';
import type { ManagerCategory, ManagerGoal, ManagerMode } from '../record';
import { ABILITIES, SOCIAL } from './abilities';
import { openAwardShows, openFestivals } from './applications';
import { type CampaignTarget, canWorkOn, focus, targetWith } from './campaign-target';
import { announcement } from './social-post';
import { prepare } from './tasks';

/** Prepares this week's tasks. */
export function preparePlan(): void {
  if (!atWork()) return;
  const target = focus();
  if (target && canWorkOn(target)) {
    const { key, work } = target;
    prepare('promotion', `promotion:${key}:${state.week}`, `Campaign: ${work.title}`, { target: key });
    planPost(target);
  }
  const year = awardSeasonYear();
  for (const { id, name, cost } of openAwardShows()) {
    const label = `Submit to ${name} · entry fee ${formatMoney(cost)}`;
    prepare('awards', `award:${id}:${year}`, label, { id, year });
  }
  for (const { fid, year } of openFestivals()) {
    const label = `Apply to ${fesById(fid)?.name ?? fid}`;
    prepare('events', `festival:${fid}:${year}`, label, { id: fid, year });
  }
}

/** Prepares the tasks now instead of next week. */
export function askForPlan(): void {
  // The manager may pay for some of it at once.
  refuseUnread();
  preparePlan();
  updateUI();
}

/** The first text announces the release. The others are about anything. */
const CAPTIONS: readonly ((work: CampaignTarget['work']) => string)[] = [
  (work) => `${announcement(work)} What part are you most excited about?`,
  () => 'Vibing today. What have you had on repeat?',
  () => 'What did I miss while I was away? Put me on.',
  () => 'Quick check-in. How is everybody feeling today?',
  () => 'Been thinking about the next sound. What are you listening to?',
];

/**
 * Plans an occasional post, each time on another app and in other words. The weeks in between vary, so that it doesn't
 * look automatic.
 */
function planPost({ key, work }: CampaignTarget): void {
  const { management, week } = state;
  const { lastSocialPlanWeek, socialPlans, modes } = management;
  if (lastSocialPlanWeek !== null && week - lastSocialPlanWeek < 5 + (socialPlans % 3)) return;
  const apps = SOCIAL.filter((app) => modes[app] !== 'off' && ABILITIES[app].tier <= (hired()?.tier ?? 0));
  const app = apps[socialPlans % apps.length];
  if (!app) return;
  const style = socialPlans % CAPTIONS.length;
  const useReleaseArt = style === 0;
  const label = `Post on ${app}: ${useReleaseArt ? work.title : 'Artist check-in'}`;
  const data = { target: key, caption: CAPTIONS[style]!(work), useReleaseArt };
  if (!prepare(app, `${app}:${key}:${week}`, label, data)) return;
  management.lastSocialPlanWeek = week;
  management.socialPlans += 1;
}

/** Decides whether the manager may do this kind of work. Applies from next week on. */
export function setMode(category: ManagerCategory, mode: ManagerMode): void {
  if (ABILITIES[category].tier > (hired()?.tier ?? 0)) return;
  state.management.modes[category] = mode;
  updateUI();
}

export function setGoal(goal: ManagerGoal): void {
  state.management.goal = goal;
  updateUI();
}

export function setFocus(key: string): void {
  if (!targetWith(key)) return;
  state.management.target = key;
  updateUI();
}

import { addPostToFeed } from '../../../common/posts';
import { type Price, pay } from '../../../common/price';
import { uniform } from '../../../core/chance';
import { formatCompact } from '../../../core/format';
import { saveGame, showToast, updateUI } from '../../../core/page';
import { canComeOut } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { projectWith } from '../../catalog/find';

export const PRESAVE_CAMPAIGN = {
  cash: 3_000,
  tooPoor: ['Not Enough Money', 'You need $3.0K to launch the pre-save campaign.'],
  bookedAs: 'Pre-Save Campaign',
  activity: 'promotion',
} satisfies Price;
/** What the campaign adds to the hype and the marketing of the album. */
const CAMPAIGN_PUSH = 10_000;

type Planned = Pick<Project, 'scheduledReleaseWeek'>;

/** The weeks until the automatic release. 0 if there is no future date. */
export const weeksAhead = ({ scheduledReleaseWeek }: Planned): number =>
  Math.max(0, (scheduledReleaseWeek || 0) - state.week);

export const hasCampaign = ({ presaveEnabled, promoSettings }: Project): boolean =>
  Boolean(presaveEnabled || promoSettings.presaves);

/** Also true if the campaign was paid for before there was a date, and waits for one. */
export const isPaidFor = (project: Project): boolean =>
  hasCampaign(project) || Boolean(project.presaveStartWeek);

export function switchCampaign(project: Project, isOn: boolean): void {
  project.presaveEnabled = isOn;
  project.promoSettings.presaves = isOn;
}

/** Starts the pre-save campaign of a scheduled album. If it is running already, nothing is paid again. */
export function albumReleaseEnablePresave(id: number): void {
  const project = projectWith(id);
  if (!project) throw new Refusal('Error', 'Project not found.');
  if (!canComeOut(project)) {
    throw new Refusal('Already Released', 'Pre-save is only available before release.');
  }
  if (!weeksAhead(project)) {
    throw new Refusal(
      'Schedule It First',
      'Set a release date with Schedule Album Drop, then open pre-saves.',
    );
  }
  if (!isPaidFor(project)) launchCampaign(project);
  ensurePresaveListing(project);
  const saved = formatCompact(project.presaveCount);
  showToast(
    'Pre-Save Enabled',
    sentence`${saved} pre-saves · now visible on Soundify Coming Soon.`,
    'success',
  );
  updateUI();
}

function launchCampaign(project: Project): void {
  pay({ ...PRESAVE_CAMPAIGN, of: project.title });
  project.promoHype += CAMPAIGN_PUSH;
  project.marketing += CAMPAIGN_PUSH;
  addPostToFeed(state.name, sentence`Pre-save now available for "${project.title}" on Soundify.`);
}

/** Lists a scheduled album under "coming soon". Without a future date, its campaign ends, and its pre-saves stay. */
export function ensurePresaveListing(project: Project): void {
  if (project.presaveCount < 1) project.presaveCount = openingCount();
  project.presaveStartWeek ??= state.week;
  const isPlanned = weeksAhead(project) > 0;
  switchCampaign(project, isPlanned);
  if (isPlanned && canComeOut(project)) project.status = 'scheduled';
}

/** Puts campaigns right that were started on another screen. Call this before Soundify shows "coming soon". */
export function repairPresaveListings(): void {
  const wrong = state.projects.filter(
    (project) =>
      canComeOut(project) && hasCampaign(project) && !(project.presaveEnabled && weeksAhead(project) > 0),
  );
  for (const project of wrong) ensurePresaveListing(project);
  if (wrong.length > 0) saveGame();
}

/** Adds the pre-saves of a week, until the album is released. */
export function growPresaveCounts(): void {
  for (const project of state.projects) {
    if (!canComeOut(project) || !hasCampaign(project)) continue;
    const isDated = Boolean(project.scheduledReleaseWeek);
    if (isDated && !weeksAhead(project)) continue;
    project.presaveCount += newPreSaves(isDated ? weeksAhead(project) : 4);
  }
}

/** The pre-saves on the first day of a campaign. */
const openingCount = (): number =>
  Math.max(500, Math.floor(state.fans * 0.02 + state.buzz * 0.5 + uniform(0, 5_000)));

/** The new pre-saves in a week, depending on the weeks left. */
function newPreSaves(weeksLeft: number): number {
  const steady = Math.floor(state.fans * 0.003 + state.buzz * 0.1 + uniform(0, 2_000));
  const urgency = weeksLeft <= 2 ? 1.8 : weeksLeft <= 4 ? 1.3 : 1;
  return Math.floor(steady * urgency);
}

import { refuseOnBreak } from '../../../common/career-guard';
import { count } from '../../../core/numbers';
import { open } from '../../../core/page';
import { isDeclined, isScheduled } from '../../../core/record/is-it-out';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { albumToSetUp } from '../../../music/release/album/plan-album';
import { isCleared } from '../../../music/release/clearance';
import { dateInWeeks } from '../../../music/release/release-date';
import { goBack } from '../../../shell/router/path';
import { atWork } from '../manager';
import { type CampaignTarget, canWorkOn, targets, targetWith, tracksOf } from '../work/campaign-target';

const UNFINISHED = ['recording', 'in_production', 'creating', 'draft'];
const MOST_AT_ONCE = 3;
const FURTHEST_WEEK = 52;

interface TimingAdvice {
  ready: boolean;
  /** Weeks until the suggested date. 0 if the release isn't ready. */
  weeks: number;
  date: string;
  reason: string;
}

const statusOf = ({ status }: { status: string }): string => status.toLowerCase();

/** Music that is out, has a date or was given up needs no advice. Songs on vinyl only can't get another date. */
const SETTLED = [
  'released',
  'scheduled',
  'scrapped',
  'deleted',
  'delisted',
  'vinyl-exclusive',
  'vinyl-scheduled',
];

/**
 * Releases that can get a date now. Those that have waited longest come first. An album that the label hasn't heard yet can
 * be submitted where its date is chosen.
 */
export const releaseCandidates = (): CampaignTarget[] =>
  targets()
    .filter(
      (target) =>
        canWorkOn(target) &&
        !SETTLED.includes(statusOf(target.work)) &&
        !isDeclined(target.work) &&
        (target.type === 'album' || isCleared(target.work)),
    )
    .reverse()
    .slice(0, MOST_AT_ONCE);

/**
 * Suggests a release date. Good music that many people wait for should come out soon, but never together with another
 * release.
 */
export function timingAdvice(target: CampaignTarget): TimingAdvice {
  const tracks = tracksOf(target);
  const isFinished = [target.work, ...tracks].every((each) => !UNFINISHED.includes(statusOf(each)));
  if (!isFinished || tracks.length === 0) {
    const reason = 'Finish recording and check release requirements before choosing a date.';
    return { ready: false, weeks: 0, date: 'Not ready', reason };
  }
  const quality = tracks.reduce((sum, track) => sum + count(track.quality), 0) / tracks.length;
  const hype = count(target.type === 'album' ? target.work.promoHype : target.work.promotionBudget);
  const { lead, reason } = leadFor(quality, hype);
  const others = scheduledWeeks(target);
  const isBeside = (weeks: number, distance: number) =>
    others.some((week) => Math.abs(week - (state.week + weeks)) <= distance);
  let weeks = lead;
  while (isBeside(weeks, 1) && weeks < FURTHEST_WEEK) weeks += 1;
  const nearby = isBeside(weeks, 2)
    ? ' Another release is nearby; review the calendar before confirming.'
    : '';
  return { ready: true, weeks, date: dateInWeeks(weeks), reason: reason + nearby };
}

function leadFor(quality: number, hype: number): { lead: number; reason: string } {
  if (quality < 60) {
    const reason =
      'The current quality score is low. Use the lead time to improve the release and its campaign.';
    return { lead: 8, reason };
  }
  if (hype < 500) return { lead: 4, reason: 'Allow time to build anticipation before launch.' };
  const reason = 'The release has campaign momentum; a shorter lead time may keep it moving.';
  return { lead: 2, reason };
}

const scheduledWeeks = ({ work }: CampaignTarget): number[] =>
  [...state.songs, ...state.projects]
    .filter((other) => other !== work && isScheduled(other))
    .map(({ scheduledReleaseWeek }) => count(scheduledReleaseWeek))
    .filter((week) => week > 0);

/** Leaves the manager and opens the screen for setting a release date, with their suggestion filled in if possible. */
export function openScheduler(key: string): void {
  const target = targetWith(key);
  const advice = target && atWork() && canWorkOn(target) ? timingAdvice(target) : null;
  if (!target || !advice?.ready) {
    throw new Refusal(
      'Release date unavailable',
      'Finish the release or restore your manager contract, then try again.',
    );
  }
  const { id } = target.work;
  // If the album is too short, or a song waits for the end of a break, the player stays with the manager.
  if (target.type === 'album') albumToSetUp(id);
  else refuseOnBreak('release');
  goBack();
  if (target.type === 'song') open('promptReleaseDate', { id, weeks: advice.weeks });
  else open('openAlbumReleaseSetup', { id });
}

import { counted } from '../../common/counted';
import { uniform, whole } from '../../core/chance';
import { nextId } from '../../core/ids';
import { orZero, within } from '../../core/numbers';
import { showToast, updateUI } from '../../core/page';
import type { FormatId, LabelProject, OwnedLabel, RosterArtist } from '../../core/record/own-label';
import { Refusal, refuseUnread } from '../../core/refusal';
import { getRandomLocalCover } from '../../data/pictures';
import { sentence } from '../../i18n/sentence';
import { checkBank, spendFromBank } from './bank';
import { inLuck } from './contracts';
import { artistNamed } from './inbox';
import { lblNum } from './money-text';
import { formatOf, putOut } from './releases';
import { lblSkill } from './staff';
import { lblGainMgmt, lblLogFeed } from './standing';
import type { LabelFormat } from './tables.data';
import { _lblTitleFor } from './titles';
import { upgradeLevel } from './upgrades';

/**
 * Finds a project at whatever stage it is. A delivered record still counts, so its artist can't
 * take a new commission until it is released or shelved.
 */
export const projectOf = (label: OwnedLabel, artist: string): LabelProject | undefined =>
  label.projects.find(({ artistName }) => artistName === artist);

export const projectWith = (label: OwnedLabel, id: string): LabelProject | undefined =>
  label.projects.find((project) => project.id === id);

export const STAGES: Readonly<Record<LabelProject['stage'], string>> = {
  writing: 'Writing',
  recording: 'Recording',
  mixing: 'Mixing',
  ready: 'Delivered',
};

/** The points of work that the project takes. */
export const lblWorkNeeded = ({ work, format }: Pick<LabelProject, 'work' | 'format'>): number =>
  work > 0 ? work : formatOf(format).work;

/**
 * Just the traits that `pace` reads, so that STAND_IN can take the place of a roster artist.
 */
type Worker = Pick<RosterArtist, 'mood' | 'workEthic' | 'perfectionism'>;
/** Whoever finishes the record of an artist who has left. */
const STAND_IN: Worker = { mood: 70, workEthic: 60, perfectionism: 30 };

/** The points of work in a normal week. */
function pace(label: OwnedLabel, { mood, workEthic, perfectionism }: Worker): number {
  // A mood below 50 slows the work down. With no upgrades and no creative skill, STAND_IN makes 12
  // + 25.2 + 3.6 - 2.4 = 38.4 points a week.
  const studio = upgradeLevel(label, 'recording') * 2.4 + upgradeLevel(label, 'mastering') * 1.2;
  const rate = 12 + workEthic * 0.42 + (mood - 50) * 0.18 + studio + lblSkill(label, 'creative') * 0.22;
  return rate - perfectionism * 0.08;
}

/**
 * Keeps the estimate from dividing by zero or less, and the work from standing still: mood 0,
 * workEthic 0 and perfectionism 100 would otherwise give -5 points.
 */
const LEAST_PACE = 6;

/**
 * Leaves out the weekly luck, so the real time may differ. 100 points of work at a pace of 38.4
 * come to 2.6 weeks, shown as 3.
 */
export function lblPaceEstimate(label: OwnedLabel, artist: RosterArtist, format: LabelFormat): string {
  const weeks = Math.max(1, Math.round(format.work / Math.max(LEAST_PACE, pace(label, artist))));
  return sentence`~${counted(weeks, 'week')} at their pace`;
}

/**
 * The default steps in when the artist lookup gives undefined. The minimum is applied after the
 * luck, so even a bad week brings 6 points.
 */
const workOfWeek = (label: OwnedLabel, artist: Worker = STAND_IN): number =>
  Math.max(LEAST_PACE, pace(label, artist) * uniform(0.8, 1.25));

/**
 * Throws instead of returning a result, so a caller that runs it first stops before any money is
 * spent.
 */
export function checkCommission(label: OwnedLabel, artist: RosterArtist): void {
  if (projectOf(label, artist.name)) {
    throw new Refusal('Already Working', sentence`${artist.name} is already in the studio.`);
  }
}

/** The odds in percent that the artist doesn't want to record now. */
const refusalOdds = (label: OwnedLabel, { mood }: Pick<RosterArtist, 'mood'>): number =>
  Math.max(0, 55 - mood - lblSkill(label, 'ops') * 0.25) * 0.9;

/** Commissions a record from an artist. An unhappy one may refuse. */
export function lblStartProject(label: OwnedLabel, name: string, formatId: FormatId): void {
  const artist = artistNamed(label, name);
  const format = formatOf(formatId);
  if (!artist) return;
  checkCommission(label, artist);
  checkBank(label, format.cost, 'Not enough to fund this project.');
  refuseUnread();
  // At mood 30 without ops skill the odds are 25 * 0.9 = 22.5 percent; from mood 55 on they are 0.
  // A refusal costs no money, but the lost mood makes the next one likelier.
  if (inLuck(refusalOdds(label, artist))) {
    artist.mood = Math.max(0, artist.mood - 3);
    showToast('Refused', sentence`${name} is not willing to commit to that right now.`, 'info');
    updateUI();
    return;
  }
  begin(label, artist, format);
  artist.mood = Math.min(100, artist.mood + 6);
  showToast('In the Studio', sentence`${name} has started work.`, 'success');
  updateUI();
}

/** Pays for the studio and sends the artist there. */
export function begin(label: OwnedLabel, { name, img }: RosterArtist, format: LabelFormat): LabelProject {
  // Nothing here asks whether the artist already has a project. lblStartProject has done so by
  // now, and other callers must do it themselves.
  spendFromBank(label, format.cost);
  const project: LabelProject = {
    id: `p${nextId()}`,
    artistName: name,
    artistImg: img,
    format: format.id,
    formatName: format.name,
    icon: format.icon,
    title: _lblTitleFor(),
    tracks: whole(format.min, format.max),
    stage: 'writing',
    progress: 0,
    work: format.work,
    cover: getRandomLocalCover(),
  };
  label.projects.push(project);
  return project;
}

/** A week of work. */
export function lblAdvanceProject(label: OwnedLabel, project: LabelProject): void {
  // Meant for projects that aren't ready yet: on a delivered one, `finish` would run again and
  // roll a new quality.
  const artist = artistNamed(label, project.artistName);
  const need = lblWorkNeeded(project);
  // Capped at the need, so that surplus work in the last week is dropped and `done` ends at
  // exactly 1.
  project.progress = Math.min(need, orZero(project.progress) + workOfWeek(label, artist));
  const done = project.progress / need;
  // The stage follows from the progress alone. Of 100 points, 39 are still writing, 40 are
  // recording, 78 are mixing, and 100 deliver the record.
  if (done >= 1) finish(label, project, 0);
  else project.stage = done < 0.4 ? 'writing' : done < 0.78 ? 'recording' : 'mixing';
}

/** How good a record becomes, with average luck. */
function likelyQuality(label: OwnedLabel, artist: RosterArtist | undefined): number {
  // For an artist who has left, talent 50 and mood 70 give 25 + 4.4 = 29.4 before skills and
  // upgrades are added.
  const { talent, mood } = artist ?? { talent: 50, mood: 70 };
  return (
    talent * 0.5 +
    (mood - 50) * 0.22 +
    lblSkill(label, 'creative') * 0.16 +
    upgradeLevel(label, 'recording') * 2.2 +
    upgradeLevel(label, 'mastering') * 1.4
  );
}

/** Ends the work. `shortfall` is the part that is missing, from 0 to 1. */
function finish(label: OwnedLabel, project: LabelProject, shortfall: number): void {
  const artist = artistNamed(label, project.artistName);
  // A record rushed at 60 percent has a shortfall of 0.4 and loses 16.8 points on top of the usual
  // luck. Finished in full, it moves by at most 11 either way.
  const luck = uniform(-11, 11) - Math.max(0, shortfall) * 42;
  // With talent 80, mood 70, no skills or upgrades and even luck, 44.4 becomes 44; the rush above
  // would make it 28.
  const quality = within(15, Math.round(likelyQuality(label, artist) + luck), 100);
  project.quality = quality;
  project.stage = 'ready';
  showToast('Delivered', sentence`${project.artistName} has finished ${project.title}.`, 'success');
  lblLogFeed(
    'fa-compact-disc',
    quality >= 75 ? '#4ade80' : '#a78bfa',
    sentence`${project.title} delivered`,
    sentence`${project.artistName} turned in ${formatInText(project)} rated ${quality}.`,
  );
}

/** "a studio album", "an EP". */
export const formatInText = ({ format, formatName }: Pick<LabelProject, 'format' | 'formatName'>): string =>
  format === 'ep' ? 'an EP' : `a ${formatName.toLowerCase()}`;

/**
 * Stays between 0 and 1, so the shortfall that lblRushProject takes from it does too.
 */
export const donePart = (project: LabelProject): number =>
  within(0, orZero(project.progress) / lblWorkNeeded(project), 1);

/** Ends the work before its time. The record suffers, and so does the artist. */
export function lblRushProject(label: OwnedLabel, id: string): void {
  const project = projectWith(label, id);
  // A delivered record is left alone, so a second click neither rates it again nor costs more
  // mood.
  if (!project || project.stage === 'ready') return;
  refuseUnread();
  // Has to be measured before the progress is filled up in the next step, or it would be 0 and
  // rushing would cost nothing.
  const shortfall = 1 - donePart(project);
  project.progress = lblWorkNeeded(project);
  finish(label, project, shortfall);
  const artist = artistNamed(label, project.artistName);
  // Comes after `finish`, which reads the mood for the quality; the other way round, the rush
  // would count against the record twice. A shortfall of 0.4 takes 7 points.
  if (artist) artist.mood = Math.max(0, artist.mood - Math.round(shortfall * 18));
  updateUI();
}

export function lblReleaseProject(label: OwnedLabel, id: string): void {
  const project = projectWith(label, id);
  // Also covers an unknown id, since the stage of undefined is undefined.
  if (project?.stage !== 'ready') return;
  refuseUnread();
  // putOut takes the project off the label's list, so the same id can't be released twice. The
  // `project` object itself stays usable for the lines below.
  const { title, debutStreams } = putOut(label, project);
  lblGainMgmt(formatOf(project.format).repMul, 'You shipped a release.');
  showToast('Released', sentence`${title} is out. ${lblNum(debutStreams)} first-week streams.`, 'success');
  updateUI();
}

/** Throws a finished record away. */
export function lblShelveProject(label: OwnedLabel, id: string): void {
  const project = projectWith(label, id);
  if (!project) return;
  refuseUnread();
  const artist = artistNamed(label, project.artistName);
  if (artist) artist.mood = Math.max(0, artist.mood - 22);
  // The stage isn't checked, so work in progress can go as well. The studio's cost isn't paid
  // back, and the artist is free for a new commission.
  label.projects = label.projects.filter((each) => each !== project);
  showToast('Shelved', sentence`${project.title} will not see release.`, 'info');
  updateUI();
}

/**
 * Each bound belongs to the better verdict: 70 is Strong, 69 is Serviceable.
 */
export function verdictOn(quality: number): string {
  if (quality >= 85) return 'Exceptional';
  if (quality >= 70) return 'Strong';
  if (quality >= 55) return 'Serviceable';
  return quality >= 40 ? 'Weak' : 'A mess';
}

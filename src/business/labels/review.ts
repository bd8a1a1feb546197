import { sendMail } from '../../common/mail';
import { type Price, pay } from '../../common/price';
import { freshLine } from '../../common/read-lately';
import { worded } from '../../common/worded';
import { chance, uniform } from '../../core/chance';
import { open, showToast, updateUI } from '../../core/page';
import { canComeOut, isScheduled } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { projectWith, songWith } from '../../music/catalog/find';
import { tracksToHear } from '../../music/catalog/tracks';
import { raiseHype } from '../../music/promotion/hype';
import { untilRelease } from '../../music/release/release-date';
import type { EventKind, WeeklyEventLog } from '../../sim/week/week';
import { ALBUM_LIKED, BUDGETED, LIKED, PASSED } from './letters.data';
import { albumNotes, inOneText, objectionsTo } from './objections';
import { executiveName } from './standing';

export type PitchKind = 'song' | 'project';

export const LABEL_PITCH: Price & { energy: number } = {
  energy: 10,
  tooTired: ['Tired', 'Need 10 Energy to pitch.'],
};
/** The latest week of the answer, and the chance of one in each week before. */
const ANSWER: Record<PitchKind, { weeks: number; early: number }> = {
  song: { weeks: 2, early: 0.4 },
  project: { weeks: 3, early: 0.3 },
};

/** Songs that are only on vinyl also need the label's word before they can be streamed. */
const isForLabel = (item: Song | Project): boolean =>
  canComeOut(item) || ('physicalOnly' in item && item.physicalOnly === true);

/** Sends unreleased music to the label. False if that isn't possible. */
export function pitchItemToLabel(kind: PitchKind, id: number): boolean {
  const item = kind === 'song' ? songWith(id) : projectWith(id);
  // Music that is being reviewed already is not paid for again.
  if (!item || !isForLabel(item) || !state.label.signed || item.approvalStatus === 'pending') return false;
  pay(LABEL_PITCH);
  Object.assign(item, {
    approvalStatus: 'pending',
    pitchedWeek: state.week,
    reviewDueWeek: state.week + ANSWER[kind].weeks,
  });
  showToast('Pitched!', 'Sent to Label A&R. Await their email.', 'info');
  updateUI();
  return true;
}

/** The label decides each week about some of the music, and about everything that has waited long enough. */
export function processLabelApprovals(weeklyEventsLog: WeeklyEventLog): void {
  if (!state.label.signed) return;
  for (const song of state.songs) if (isDecided('song', song)) answerSong(song, { weeklyEventsLog });
  for (const project of state.projects) {
    if (isDecided('project', project)) answerProject(project, { weeklyEventsLog });
  }
}

function isDecided(kind: PitchKind, item: Song | Project): boolean {
  if (!isForLabel(item) || item.approvalStatus !== 'pending') return false;
  const { weeks, early } = ANSWER[kind];
  item.reviewDueWeek ??= item.pitchedWeek === undefined ? state.week : item.pitchedWeek + weeks;
  return state.week >= item.reviewDueWeek || chance(early);
}

const LABEL_MARKETING = 50_000;

interface Report {
  weeklyEventsLog: WeeklyEventLog;
}

const isLiked = (percent: number): boolean => uniform(0, 100) < percent;

/** With this much buzz, the label expects more of the player. */
const TALKED_ABOUT = 1_000;

/** The chance in percent that the label approves a song in its weekly review. */
export const songOdds = ({ quality }: Pick<Song, 'quality'>): number =>
  quality + state.label.relationship / 2 + (state.buzz > TALKED_ABOUT ? 20 : 0);

/** Approves a song, and adds the label's promotion. */
export function approveSong(song: Song): void {
  song.approvalStatus = 'approved';
  // The label adds as much hype as is missing to 10,000.
  raiseHype(song, 10_000 - song.promotionBudget);
}

/** The player has waited for the answer, so it stands above the other events of the week. */
function tell({ weeklyEventsLog }: Report, work: Song | Project, kind: EventKind, text: string): void {
  const leadsTo = () => open('songs' in work ? 'showProjectDetails' : 'showSongDetails', { id: work.id });
  weeklyEventsLog.push({ kind, about: 'label', parts: [text], leadsTo, isNews: true });
}

const praiseFor = (praise: typeof LIKED, quality: number) =>
  (praise.find(([from]) => quality >= from) ?? praise.at(-1)!)[1];

/** The label answers many times in a year, so it doesn't use the same words each time. */
const say = ({ id, title }: Song | Project, lines: readonly [string, ...string[]]): string =>
  worded(freshLine(`label on ${id} in week ${state.week}: ${lines[0]}`, lines), { title });

function answerSong(song: Song, report: Report): void {
  const { title } = song;
  const sender = `${state.label.name || 'Label'} A&R`;
  if (isLiked(songOdds(song))) {
    approveSong(song);
    const when = isScheduled(song)
      ? `It comes out ${untilRelease(song)}, as you planned.`
      : song.physicalOnly
        ? "You can upload it whenever you're ready."
        : "You can schedule the release whenever you're ready.";
    const body = `${say(song, praiseFor(LIKED, song.quality))} ${when} ${say(song, BUDGETED)}`;
    sendMail('info', { sender, subject: 'Track Approved!', body });
    tell(report, song, 'good', sentence`Label approved "${title}"!`);
  } else {
    song.approvalStatus = 'rejected';
    const body = `${say(song, PASSED)}\n\n${inOneText(objectionsTo(song))}\n\n— ${executiveName()}`;
    sendMail('info', { sender, subject: 'Track Passed', body });
    tell(report, song, 'severe', sentence`Label rejected "${title}".`);
  }
}

function answerProject(project: Project, report: Report): void {
  const { title } = project;
  const sender = state.label.name || 'Label';
  const songs = tracksToHear(project).flatMap(({ song }) => song ?? []);
  const mean = songs.reduce((sum, { quality }) => sum + quality, 0) / Math.max(1, songs.length);
  if (isLiked(mean + state.label.relationship / 2 + 10)) {
    project.approvalStatus = 'approved';
    // Keep the player's own spending if it is higher.
    project.marketing = Math.max(project.marketing, LABEL_MARKETING);
    const body = say(project, praiseFor(ALBUM_LIKED, mean));
    sendMail('info', { sender, subject: 'Project Approved!', body });
    tell(report, project, 'good', sentence`Label approved project "${title}"!`);
  } else {
    project.approvalStatus = 'rejected';
    const body = `"${title}" is not cohesive yet. It needs a stronger lead single before we can put it out.${albumNotes(songs)}\n\n— ${executiveName()}`;
    sendMail('info', { sender, subject: 'Project Revisions Needed', body });
    tell(report, project, 'severe', sentence`Label rejected project "${title}".`);
  }
}

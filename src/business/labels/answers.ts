/*
 * Answers pending songs and projects once a week while the player is signed. An item is decided
 * when its due week has come or an early draw succeeds; a second draw against its odds then
 * approves or rejects it. Either result changes the status, sends a letter and adds an event to
 * the log of the week. Leaving the pending state is what keeps an item from being answered twice.
 */
import { sendMail } from '../../common/mail';
import { worded } from '../../common/worded';
import { chance, pick, uniform } from '../../core/chance';
import { open } from '../../core/page';
import { isScheduled } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { ownSongsOf } from '../../music/catalog/tracks';
import { untilRelease } from '../../music/release/release-date';
import type { EventKind, WeeklyEventLog } from '../../sim/week/week';
import { ALBUM_LIKED, BUDGETED, LIKED, PASSED } from './letters.data';
import { albumNotes, inOneText, objectionsTo } from './objections';
import { ANSWER, approveSong, isForLabel, type PitchKind, songOdds } from './review';
import { executiveName } from './standing';

/** The label decides each week about some of the music, and about everything that has waited long enough. */
export function processLabelApprovals(weeklyEventsLog: WeeklyEventLog): void {
  if (!state.label.signed) return;
  for (const song of state.songs) if (isDecided('song', song)) answerSong(song, { weeklyEventsLog });
  for (const project of state.projects) {
    if (isDecided('project', project)) answerProject(project, { weeklyEventsLog });
  }
}

/**
 * Not a pure test: it stores the due week on an item that has none. The early draw is made only
 * while the item is not due yet, so a due item uses up no chance.
 */
function isDecided(kind: PitchKind, item: Song | Project): boolean {
  if (!isForLabel(item) || item.approvalStatus !== 'pending') return false;
  const { weeks, early } = ANSWER[kind];
  // An item without a pitched week is due at once. Otherwise the wait counts from the pitch:
  // pitched in week 12 with a wait of 3, it is due in week 15. A due week that is already stored
  // stays as it is.
  item.reviewDueWeek ??= item.pitchedWeek === undefined ? state.week : item.pitchedWeek + weeks;
  return state.week >= item.reviewDueWeek || chance(early);
}

/**
 * The least marketing of an approved project: 20,000 is raised to this sum, while 80,000 stays.
 */
const LABEL_MARKETING = 50_000;

interface Report {
  weeklyEventsLog: WeeklyEventLog;
}

/**
 * The odds need no limits of their own, because the draw lies between 0 and 100: 110 passes like a
 * certainty, and 0 or less fails.
 */
const isLiked = (percent: number): boolean => uniform(0, 100) < percent;

/** The player has waited for the answer, so it stands above the other events of the week. */
function tell({ weeklyEventsLog }: Report, work: Song | Project, kind: EventKind, text: string): void {
  // Only a project has a list of songs, which tells the two apart. The page opens when the
  // function is called, not when the event is logged.
  const leadsTo = () => open('songs' in work ? 'showProjectDetails' : 'showSongDetails', { id: work.id });
  weeklyEventsLog.push({ kind, parts: [text], leadsTo });
}

/**
 * Takes the first entry whose threshold the quality reaches, so the entries must run from the
 * highest threshold down. A quality below all of them gets the last entry.
 */
const praiseFor = (praise: typeof LIKED, quality: number) =>
  (praise.find(([from]) => quality >= from) ?? praise.at(-1)!)[1];

const say = ({ title }: Song | Project, lines: readonly [string, ...string[]]): string =>
  worded(pick(lines), { title });

function answerSong(song: Song, report: Report): void {
  const { title } = song;
  const sender = `${state.label.name || 'Label'} A&R`;
  if (isLiked(songOdds(song))) {
    approveSong(song);
    // A planned date goes first, so a scheduled song that is physical only is still told its date.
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
  const songs = ownSongsOf(project);
  // A project without songs has a mean of 0, since dividing by at least 1 avoids NaN.
  const mean = songs.reduce((sum, { quality }) => sum + quality, 0) / Math.max(1, songs.length);
  // A mean of 60 and a relationship of 50 give 60 + 25 + 10, a chance of 95 percent.
  if (isLiked(mean + state.label.relationship / 2 + 10)) {
    project.approvalStatus = 'approved';
    // Keep the player's own spending if it is higher.
    project.marketing = Math.max(project.marketing, LABEL_MARKETING);
    // The praise goes by the mean alone. A good relationship helps the approval, but does not make
    // the letter warmer.
    const body = say(project, praiseFor(ALBUM_LIKED, mean));
    sendMail('info', { sender, subject: 'Project Approved!', body });
    tell(report, project, 'good', sentence`Label approved project "${title}"!`);
  } else {
    project.approvalStatus = 'rejected';
    const verdict = `"${title}" is not cohesive yet. It needs a stronger lead single before we can put it out.`;
    const body = `${verdict}${albumNotes(songs)}\n\n— ${executiveName()}`;
    sendMail('info', { sender, subject: 'Project Revisions Needed', body });
    tell(report, project, 'severe', sentence`Label rejected project "${title}".`);
  }
}

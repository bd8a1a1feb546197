import { canComeOut, isReleased, isScheduled } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { usesUnclearedSample } from '../catalog/gone';
import { isLedByPlayer } from '../catalog/ownership';
import { isCleared, isTurnedDown } from './clearance';

/** The best number of weeks between two releases. Sooner, the second one takes listeners from the first. */
const WEEKS_BETWEEN = 4;

/** Released so recently that people are still discovering it. */
export const isNew = (work: Song | Project): boolean =>
  isReleased(work) && state.week - releaseWeekOf(work) < WEEKS_BETWEEN;

/** Unreleased singles that could come out today, newest first. Those that will be taken down soon are the last. */
export function waitingSongs(): Song[] {
  const songs = songsInVault().filter((song) => isCleared(song) && hasEverybodysWord(song));
  return [...songs.filter(isSafe), ...songs.filter(usesUnclearedSample)];
}

const isSafe = (song: Song): boolean => !usesUnclearedSample(song);

/** The same without the last ones, but with singles that the label or a guest still has to approve. */
export const recordedSongs = (): Song[] =>
  songsInVault().filter((song) => !isTurnedDown(song) && isSafe(song));

/** Few songs of a long career are unreleased, so whose they are is asked last. */
const songsInVault = (): Song[] =>
  state.songs.filter((song) => song.status === 'unreleased' && isSingleAhead(song) && isLedByPlayer(song));

/** A song that will be released as a single. If it is on an album, only with a date of its own. */
export const isSingleAhead = (song: Song): boolean =>
  canComeOut(song) && !song.physicalOnly && (!song.project || isScheduled(song));

const hasEverybodysWord = ({ mateApprovalStatus }: Song): boolean =>
  !mateApprovalStatus || mateApprovalStatus === 'approved';

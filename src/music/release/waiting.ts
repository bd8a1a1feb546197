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

/** The work has a release date, and nothing holds it back. */
const isOnItsWay = (work: Song | Project): boolean => isScheduled(work) && isCleared(work);

const allWorks = (): (Song | Project)[] => [...state.songs, ...state.projects];

/** A verse on somebody else's song is no release of the player's. Few works are in question, so this is asked last. */
const isOwn = (work: Song | Project): boolean => 'songs' in work || isLedByPlayer(work);

/** The weeks since the last release. 0 if another one is scheduled or nothing was ever released. */
export function weeksOfSilence(): number {
  let last = Number.NEGATIVE_INFINITY;
  for (const work of allWorks()) {
    if (isReleased(work)) {
      const week = releaseWeekOf(work);
      if (week > last && isOwn(work)) last = week;
    } else if (isOnItsWay(work) && isOwn(work)) return 0;
  }
  return Number.isFinite(last) ? state.week - last : 0;
}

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

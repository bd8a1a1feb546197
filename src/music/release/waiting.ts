import { canComeOut, isReleased, isScheduled } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { canComeOutHere } from '../catalog/live-album';
import { ownSongs } from '../catalog/ownership';
import { isLongEnough, isSignedOff } from './album/readiness';
import { isCleared } from './clearance';

/** A release needs that long before the next one takes nothing from it. */
const WEEKS_BETWEEN = 4;

/** People still discover it. */
export const isNew = (work: Song | Project): boolean =>
  isReleased(work) && state.week - releaseWeekOf(work) < WEEKS_BETWEEN;

/** Nothing is new, and nothing has a date. */
export const isTimeForMusic = (): boolean =>
  ![...state.songs, ...state.projects].some((work) => isScheduled(work) || isNew(work));

/** So long ago the last music came out. None where more is on its way, or nothing was ever out. */
export function weeksOfSilence(): number {
  const works = [...state.songs, ...state.projects];
  const weeks = works.filter(isReleased).map(releaseWeekOf);
  return weeks.length === 0 || works.some(isScheduled) ? 0 : state.week - Math.max(...weeks);
}

/** They lie in the vault, belong to no album and could come out today. The newest first. */
export const waitingSongs = (): Song[] =>
  ownSongs().filter((song) => isInVault(song) && isCleared(song) && hasEverybodysWord(song));

/** The same with those that a label or a guest has not answered yet. */
export const recordedSongs = (): Song[] =>
  ownSongs().filter((song) => isInVault(song) && canComeOut(song) && !isTurnedDown(song));

const isTurnedDown = (song: Song): boolean =>
  !isCleared(song) && (song.approvalStatus === 'rejected' || song.approvalStatus === 'shelved');

const isInVault = ({ status, project, physicalOnly }: Song): boolean =>
  status === 'unreleased' && !project && !physicalOnly;

const hasEverybodysWord = ({ mateApprovalStatus }: Song): boolean =>
  !mateApprovalStatus || mateApprovalStatus === 'approved';

/** They are finished and have no date. */
const finishedAlbums = (): Project[] =>
  state.projects.filter(
    (album) =>
      album.status === 'unreleased' && isLongEnough(album) && isSignedOff(album) && canComeOutHere(album),
  );

/** It could come out today. */
export const waitingAlbum = (): Project | undefined => finishedAlbums().find(isCleared);

/** Only the label's word is missing. */
export const albumAtLabel = (): Project | undefined => finishedAlbums().find((album) => !isCleared(album));

/** The label lets nothing out that it has not heard: the newest song that nobody has played to them. */
export const unheardSong = (): Song | undefined => songAnswered('none');

/** The newest song that it has said no to. Nothing was done about it yet. */
export const turnedDownSong = (): Song | undefined => songAnswered('rejected');

const songAnswered = (answer: Song['approvalStatus']): Song | undefined =>
  ownSongs().find(
    (song) => isInVault(song) && !isCleared(song) && (song.approvalStatus ?? 'none') === answer,
  );

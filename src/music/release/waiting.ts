import { canComeOut, isReleased, isScheduled } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { canComeOutHere } from '../catalog/live-album';
import { ownSongs } from '../catalog/ownership';
import { isLongEnough, isSignedOff } from './album/readiness';
import { isCleared, isTurnedDown } from './clearance';

/** A release needs that long before the next one takes nothing from it. */
const WEEKS_BETWEEN = 4;

/** People still discover it. */
export const isNew = (work: Song | Project): boolean =>
  isReleased(work) && state.week - releaseWeekOf(work) < WEEKS_BETWEEN;

/** It has a date, and keeps it. */
export const isOnItsWay = (work: Song | Project): boolean => isScheduled(work) && isCleared(work);

/** Nothing is new, and nothing is on its way. */
export const isTimeForMusic = (): boolean =>
  ![...state.songs, ...state.projects].some((work) => isOnItsWay(work) || isNew(work));

/** So long ago the last music came out. None where more is on its way, or nothing was ever out. */
export function weeksOfSilence(): number {
  const works = [...state.songs, ...state.projects];
  const weeks = works.filter(isReleased).map(releaseWeekOf);
  return weeks.length === 0 || works.some(isOnItsWay) ? 0 : state.week - Math.max(...weeks);
}

/** They lie in the vault, belong to no album and could come out today. The newest first. */
export const waitingSongs = (): Song[] =>
  ownSongs().filter((song) => isInVault(song) && isCleared(song) && hasEverybodysWord(song));

/** The same with those that a label or a guest has not answered yet. */
export const recordedSongs = (): Song[] =>
  ownSongs().filter((song) => isInVault(song) && !isTurnedDown(song));

const isInVault = (song: Song): boolean => song.status === 'unreleased' && isSingleAhead(song);

/** It comes out alone, whether it has a date or not. Only with one does a song leave its album behind. */
const isSingleAhead = (song: Song): boolean =>
  canComeOut(song) && !song.physicalOnly && (!song.project || isScheduled(song));

const hasEverybodysWord = ({ mateApprovalStatus }: Song): boolean =>
  !mateApprovalStatus || mateApprovalStatus === 'approved';

const finishedAlbums = (): Project[] =>
  state.projects.filter(
    (album) => canComeOut(album) && isLongEnough(album) && isSignedOff(album) && canComeOutHere(album),
  );

/** It could come out today, and has no date. */
export const waitingAlbum = (): Project | undefined =>
  finishedAlbums().find((album) => !isScheduled(album) && isCleared(album));

/** Only the label's word is missing. It may have signed the player after the date was set. */
export const albumAtLabel = (): Project | undefined => finishedAlbums().find((album) => !isCleared(album));

/** The label lets nothing out that it has not heard: the newest song that nobody has played to them. */
export const unheardSong = (): Song | undefined => songAnswered('none');

/** The newest song that it has said no to. Nothing was done about it yet. */
export const turnedDownSong = (): Song | undefined => songAnswered('rejected');

const songAnswered = (answer: Song['approvalStatus']): Song | undefined =>
  ownSongs().find(
    (song) => isSingleAhead(song) && !isCleared(song) && (song.approvalStatus ?? 'none') === answer,
  );

/** What will be heard next, and keeps its date. */
export const plannedWork = (): Song | Project | undefined =>
  [...state.songs, ...state.projects].find(isOnItsWay);

/** What could be heard if the label had said yes. First comes what the player can do something about. */
export function workAtLabel(): Song | Project | undefined {
  const album = albumAtLabel();
  const isAnswered = album?.approvalStatus !== 'pending';
  return (isAnswered && album) || unheardSong() || turnedDownSong() || album || songAnswered('pending');
}

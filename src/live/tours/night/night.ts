import { cvtCareerActionAllowed } from '../../../common/career-guard';
import { sameId } from '../../../core/ids';
import { wasReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import type { Tour } from '../../../core/record/tour';
import { isPending, type TourStop } from '../../../core/record/tour-stop';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { careerMemory } from '../../../core/this-career';
import { closeBottomSheet } from '../../../shell/overlays/sheet';
import { cvtPrepareHeavyAction } from '../../../shell/performance/prepare-heavy-action';
import { settleShow } from '../settle-show';

/** The show that is being played. It has no effect until the end. */
export interface Night {
  tourId: string;
  stopId: string;
  isOnStage: boolean;
}

export const night = careerMemory<Night | null>(() => null);

/** The running show with its tour and date, or null if either is gone. */
export function tonight(): (Night & { tour: Tour; stop: TourStop }) | null {
  const { tour } = state;
  const here = night.value;
  if (!here || !tour.active || tour.id !== here.tourId) return null;
  const stop = tour.schedule.find(({ id }) => sameId(id, here.stopId));
  return stop && isPending(stop) ? { ...here, tour, stop } : null;
}

/** Starts the first half of the show. */
export function cvtTourLiveNext(): void {
  if (night.value) night.set({ ...night.value, isOnStage: true });
}

/** Plays the second half and ends the show. `debut` is an unreleased song. Returns the id of the date. */
export function cvtTourLiveFinish(debut?: unknown): string | null {
  const here = tonight();
  if (!here) {
    closeBottomSheet();
    return null;
  }
  const { id } = here.stop;
  if (!isPlayed(id, debut)) return null;
  night.set(null);
  return id;
}

function isPlayed(id: string, debut: unknown): boolean {
  try {
    return playShow(id, debut) !== null;
  } catch (thrown) {
    if (!(thrown instanceof Refusal)) throw thrown;
    throw new Refusal('Show not completed', 'Check energy, ticket setup and your weekly show limit.');
  }
}

/** Songs that nobody has heard yet. Those that will never come out can be played, too. */
export const possibleDebuts = (): Song[] => state.songs.filter((song) => !wasReleased(song));

/** Plays a show, with an unreleased song if one was chosen. The song creates buzz but stays unreleased. */
export function playShow(id: unknown, debut?: unknown): TourStop | null {
  cvtPrepareHeavyAction();
  if (!cvtCareerActionAllowed('performance')) return null;
  const song = possibleDebuts().find((each) => sameId(each.id, debut));
  const stop = settleShow(id);
  if (!song) return stop;
  const { id: songId, title, quality, liveDebuts = 0 } = song;
  const buzz = Math.max(2, Math.round(quality / 10));
  stop.liveDebut = { songId, title, buzz };
  song.liveDebuts = liveDebuts + 1;
  state.buzz += buzz;
  return stop;
}

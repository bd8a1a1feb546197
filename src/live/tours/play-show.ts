import { cvtCareerActionAllowed } from '../../common/career-guard';
import { sameId } from '../../core/ids';
import { wasReleased } from '../../core/record/is-it-out';
import type { Song } from '../../core/record/song';
import type { TourStop } from '../../core/record/tour-stop';
import { state } from '../../core/state';
import { cvtPrepareHeavyAction } from '../../shell/performance/prepare-heavy-action';
import { settleShow } from './settle-show';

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

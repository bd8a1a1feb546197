import { orZero } from '../../core/numbers';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { releasedSongs } from '../../core/released-songs';
import { state } from '../../core/state';
import { merchIncome, tourIncome } from '../finance/figures';

/** What the label's pages count for each stream, in dollars. The weekly payments have rules of their own. */
const PER_STREAM = 0.004;

export const worthOf = ({ streams }: Song): number => Math.floor(orZero(streams) * PER_STREAM);

/** What all released songs bring in an average week, before the label's cut. */
export const weeklyEstimate = (): number =>
  releasedSongs().reduce(
    (sum, song) => sum + Math.floor(orZero(song.streams) / weeksOut(song)) * PER_STREAM,
    0,
  );

/** Songs without a week count as those of the first one. */
const weeksOut = (song: Song): number => Math.max(1, state.week - (releaseWeekOf(song) || 1));

/** What they have brought in all their time. */
export const lifetimeEstimate = (): number =>
  releasedSongs().reduce((sum, { streams }) => sum + orZero(streams) * PER_STREAM, 0);

/** The cut of a 360 deal, as it was announced: a fifth of the income from merch and the tour. */
export function estimate360(): { merch: number; tour: number; total: number } {
  const [merch, tour] = [merchIncome(), tourIncome()];
  const fifth = (dollars: number) => Math.floor(dollars * 0.2);
  return { merch: fifth(merch), tour: fifth(tour), total: fifth(merch + tour) };
}

/*
 * Builds the sentence for a player who missed a chart, or an empty string when there is nothing to
 * tell. The last row sets the bar, and the player's best released song is measured against it, by
 * its streams in the given country or else by its total for the week.
 */
import { formatCompact } from '../../core/format';
import { isReleased } from '../../core/record/is-it-out';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { getSongRegionalChartStreams } from './country-charts';

interface Row {
  isPlayer?: boolean;
  rank?: number | null;
  weeklyStreams?: number;
}

/** Tells a player who isn't on the chart how much is missing: "#100 had 2.5M last week, you 1.1M". */
export function distanceTo(
  chart: readonly Row[],
  country?: string,
  songs = state.songs,
  streamsOf = country ? inCountry : everywhere,
): string {
  const last = chart.at(-1);
  if (!last || chart.some(({ isPlayer }) => isPlayer)) return '';
  const out = songs.filter(isReleased);
  if (out.length === 0) return '';
  const best = Math.max(...out.map((song) => streamsOf(song, country!)));
  const needed = last.weeklyStreams ?? 0;
  // Enough streams for the last place leave no gap to report, even if the song isn't on this
  // chart.
  if (best >= needed) return '';
  return sentence`#${last.rank ?? chart.length} had ${formatCompact(needed)} last week, you had ${formatCompact(best)}`;
}

/**
 * These constants may stand below distanceTo, since its default parameters are only evaluated when
 * it is called.
 */
const inCountry = getSongRegionalChartStreams;
const everywhere = ({ weeklyStreams }: Song): number => Math.floor(weeklyStreams);

/*
 * Puts together the figures shown for an artist, whoever they are. Name matches decide where they
 * come from: the chart, the player's own state or the roster of the player's label, with random
 * numbers filling the gaps. Nothing is stored, so two calls for the same artist can differ.
 */
import { uniform, whole } from '../../../core/chance';
import { CHART_DATA } from '../../../core/chart-world';
import { letterPicture } from '../../../core/letter-picture';
import type { ChartArtist } from '../../../core/record/chart';
import { state } from '../../../core/state';
import { listenersOrEstimate } from '../../../sim/model/monthly-listeners';

interface ArtistFigures {
  picture: string;
  listeners: number;
  followers: number;
  isVerified: boolean;
  rank: number;
  /** Artists whom the same fans like. */
  related: readonly Pick<ChartArtist, 'name' | 'pic'>[];
}

const USUAL_FANS = 500_000;
const VERIFIED_LISTENERS = 1_000_000;
const VERIFIED_BUZZ = 1_000;
const LAST_RANK = 2_000;

/** What Soundify says about an artist today. Much of it is random, so call this only once when the page opens. */
export function artistFigures(name: string): ArtistFigures {
  const known = CHART_DATA.artists.find((artist) => artist.name === name);
  // A charted artist without a fan count gets the usual 500,000; one off the chart gets a random
  // number.
  const fans = known ? known.totalFans || USUAL_FANS : whole(100_000, 5_099_999);
  const isPlayer = name === state.name;
  const signed = state.ownedLabel?.roster.find((artist) => artist.name === name);
  // A signed artist whose monthly count is missing or 0 falls through to the estimate from fans.
  const listeners = isPlayer
    ? listenersOrEstimate()
    : signed?.monthly || Math.floor(fans * uniform(0.35, 0.5));
  // A million listeners verify other artists; the player needs a buzz of 1,000 as well.
  return {
    picture: known?.pic || letterPicture(name, '#111111', 3.5),
    listeners,
    followers: Math.floor(fans * 1.1),
    isVerified: listeners >= VERIFIED_LISTENERS && (!isPlayer || state.buzz >= VERIFIED_BUZZ),
    rank: whole(1, LAST_RANK),
    related: drawn(
      CHART_DATA.artists.filter((artist) => artist.name !== name),
      6,
    ),
  };
}

/** Picks up to `most` random entries. */
function drawn<T>(list: readonly T[], most: number): T[] {
  // Picks are removed from this copy, so nobody is drawn twice and the caller's list stays whole.
  const left = [...list];
  // The length is fixed before the first pick, so the shrinking list doesn't cut the draw short. A
  // list of four gives all four in random order, an empty one gives none.
  return Array.from({ length: Math.min(most, left.length) }, () =>
    left.splice(whole(0, left.length - 1), 1),
  ).flat();
}

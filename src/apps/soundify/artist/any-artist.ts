import { seeded, whole } from '../../../core/chance';
import { CHART_DATA } from '../../../core/chart-world';
import { letterPicture } from '../../../core/letter-picture';
import type { ChartArtist } from '../../../core/record/chart';
import { state } from '../../../core/state';
import { stockFace } from '../../../world/artists/faces';
import { firstNameOf } from '../../../world/artists/pool';
import { worldRank } from './my-page';

export interface ArtistFigures {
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

/**
 * The current figures of an artist, which stay the same all week. The related artists are random, so call this only once
 * when the page opens.
 */
export function artistFigures(name: string): ArtistFigures {
  const luck = seeded(`${firstNameOf(name)} ${state.week}`);
  const known = CHART_DATA.artists.find((artist) => artist.name === name);
  const fans = known ? known.totalFans || USUAL_FANS : 100_000 + Math.floor(luck() * 5_000_000);
  const isPlayer = name === state.name;
  const signed = state.ownedLabel?.roster.find((artist) => artist.name === name);
  const listeners = isPlayer
    ? state.listeners || Math.floor(state.fans * 0.3)
    : signed?.monthly || Math.floor(fans * (0.35 + 0.15 * luck()));
  return {
    picture: known?.pic || (isPlayer ? letterPicture(name, '#111111') : stockFace(name)),
    listeners,
    followers: Math.floor(fans * 1.1),
    isVerified: listeners >= VERIFIED_LISTENERS && (!isPlayer || state.buzz >= VERIFIED_BUZZ),
    // Many of the greatest would share the first place.
    rank: Math.max(worldRank(listeners), isPlayer ? 1 : placeOf(fans)),
    related: drawn(
      CHART_DATA.artists.filter((artist) => artist.name !== name),
      6,
    ),
  };
}

const placeOf = (fans: number): number =>
  1 + CHART_DATA.artists.filter(({ totalFans }) => (totalFans || USUAL_FANS) > fans).length;

/** Picks up to `most` random entries. */
function drawn<T>(list: readonly T[], most: number): T[] {
  const left = [...list];
  return Array.from({ length: Math.min(most, left.length) }, () =>
    left.splice(whole(0, left.length - 1), 1),
  ).flat();
}

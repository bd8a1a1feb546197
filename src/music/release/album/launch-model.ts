/** A track as the launch of its album sees it. */
export interface LaunchTrack {
  quality: number;
  streams: number;
  weeklyStreams: number;
  /** It was out before, and people have played it. */
  isProven: boolean;
}

/** What carries a launch beside its tracks. */
export interface LaunchScene {
  fans: number;
  buzz: number;
  /** Everything that was put into the album: dollars, hype and what its pre-saves count for. */
  promotion: number;
}

export interface AlbumLaunch {
  /** Streams that the launch adds to the first counted week. */
  boost: number;
  /** The same by track. */
  shares: number[];
}

const MOST = 500_000_000;
/** Beyond that, more and more fans only follow. */
const CLOSE_FANS = 2_000_000;

/** The moment when a whole album comes out, in streams. */
export function albumLaunch(tracks: readonly LaunchTrack[], scene: LaunchScene): AlbumLaunch {
  const proven = tracks.filter(({ isProven }) => isProven);
  const mean = sum(tracks, qualityOf) / Math.max(1, tracks.length);
  const quality = Math.min(1.35, Math.max(0.65, mean / 78));
  const promotion = 1 + Math.min(0.7, Math.log10(Math.max(0, scene.promotion) + 1) * 0.105);
  const demand = demandFor(proven, tracks.length - proven.length, scene) * quality * promotion;

  const held = sum(proven, ({ weeklyStreams }) => Math.max(0, weeklyStreams)) * 0.3;
  const boost = Math.min(MOST, Math.max(0, Math.floor(Math.max(demand, held))));
  const weights = tracks.map(weightOf);
  const all = sum(weights, (weight) => weight) || 1;
  return { boost, shares: weights.map((weight) => Math.floor((boost * weight) / all)) };
}

/** What people who know a song already bring to an album that has it. */
export const demandForKnown = ({ streams }: Pick<LaunchTrack, 'streams'>): number =>
  Math.min(60_000_000, Math.max(0, streams) ** 0.72 * 14);

function demandFor(proven: readonly LaunchTrack[], fresh: number, { fans, buzz }: LaunchScene): number {
  const close = fans <= CLOSE_FANS ? Math.max(0, fans) : CLOSE_FANS + (fans - CLOSE_FANS) ** 0.68;
  const talk = Math.log10(Math.max(0, buzz) + 1);
  return (
    sum(proven, demandForKnown) +
    Math.min(35_000_000, close * 0.12) +
    Math.min(20_000_000, talk * 1_800_000) +
    fresh * Math.min(4_500_000, 180_000 + close * 0.012 + talk * 120_000)
  );
}

/** New songs are what an album is played for. */
function weightOf(track: LaunchTrack): number {
  const quality = qualityOf(track);
  const weight = track.isProven ? Math.sqrt(Math.max(0, track.streams)) + quality * 350 : quality * 1_800;
  return Math.max(1, weight);
}

const qualityOf = ({ quality }: LaunchTrack): number => quality || 50;

const sum = <T>(list: readonly T[], figureOf: (entry: T) => number): number =>
  list.reduce((total, entry) => total + figureOf(entry), 0);

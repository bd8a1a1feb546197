/*
 * Chooses what the papers say about an album. Each rule gives a quote or `false`, the `false` ones
 * are dropped, and the first three that remain are printed. The order of the rules is therefore
 * their priority: a rule further down is heard only when earlier ones are silent.
 */
import { formatCompact } from '../../core/format';
import { sentence } from '../../i18n/sentence';
import type { Scored } from './score';

export interface Quote {
  outlet: string;
  text: string;
}

interface Reviewed extends Scored {
  /** The title of its first hit. */
  hit: string | undefined;
  /**
   * From 12 on, the length of the album may earn a quote.
   */
  tracks: number;
}

/** The number of reviews on the card. */
const PRINTED = 3;

/** What the papers say about the album. There is always at least one of them. */
export const pressOn = (album: Reviewed): Quote[] =>
  [
    aboutHit(album),
    aboutQuality(album),
    aboutStreams(album),
    aboutChart(album),
    album.flops > 1 && {
      outlet: 'Listening Room',
      text: 'A few tracks feel like filler — sequencing choices that raise questions about editorial discipline.',
    },
    album.tracks >= 12 && {
      outlet: 'SCENE',
      text: sentence`At ${album.tracks} tracks, it’s an ambitious sprawl. Whether that patience pays off depends on the listener.`,
    },
  ]
    .filter((quote) => quote !== false)
    .slice(0, PRINTED);

/**
 * Compared with `undefined`, so that a hit with an empty title would still count.
 */
const aboutHit = ({ hit }: Reviewed): Quote | false =>
  hit !== undefined && {
    outlet: 'ChartWatch',
    text: sentence`${hit} is the undeniable centrepiece — the kind of track that defines a career moment.`,
  };

/**
 * The one rule that can't be silent, so an album without hits, streams or a peak still has a
 * review. Quality 80 gets the best words, 79 and 65 the middle ones, 64 the worst.
 */
function aboutQuality({ quality }: Reviewed): Quote {
  if (quality >= 80) {
    return {
      outlet: 'RateCritic',
      text: 'The production is meticulous from top to bottom. Every layer feels intentional, nothing wasted.',
    };
  }
  if (quality >= 65) {
    return {
      outlet: 'SoundCritic',
      text: 'Solid craftsmanship throughout, even if nothing truly surprises. Consistent if not groundbreaking.',
    };
  }
  return {
    outlet: 'MusicPulse',
    text: 'The record feels uneven at times — the highs are there but the lows drag the experience down.',
  };
}

/**
 * Exactly 5,000,000 streams aren't enough. 9,000,000 are quoted as "9.0M".
 */
const aboutStreams = ({ streams }: Reviewed): Quote | false =>
  streams > 5_000_000 && {
    outlet: 'Corner Cypher',
    text: sentence`${formatCompact(streams)} streams don’t lie. The public has voted and they approve.`,
  };

/**
 * `null` means that there is no peak. It has to be ruled out first, since JavaScript takes `null
 * <= 5` for true.
 */
const aboutChart = ({ peak }: Reviewed): Quote | false =>
  peak !== null &&
  peak <= 5 && {
    outlet: 'The Album Review',
    text: sentence`A #${peak} chart peak is the kind of validation that silences critics before they even open their mouths.`,
  };

import { within } from '../../core/numbers';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';

type Awaited = Pick<Song, 'promotionBudget' | 'preReleaseDemand' | 'preReleasePreSaves' | 'socialViralScore'>;

/** What promotion before the release gives new music. It costs nothing. */
export interface Package {
  song: (quality: number) => Awaited;
  albumHype: Project['promoHype'];
}

const NOBODY_WAITS: Awaited = {
  promotionBudget: 0,
  preReleaseDemand: 0,
  preReleasePreSaves: 0,
  socialViralScore: 0,
};

const NONE: Package = { song: () => NOBODY_WAITS, albumHype: 0 };

/** For each point of quality: listeners who wait, pre-saves, and virality up to `most`. */
const waiting =
  (hype: number, demand: number, preSaves: number, virality: number, most: number) =>
  (quality: number): Awaited => ({
    promotionBudget: hype,
    preReleaseDemand: quality * demand,
    preReleasePreSaves: quality * preSaves,
    socialViralScore: within(1, quality * virality, most),
  });

const inWholePoints =
  (song: Package['song']): Package['song'] =>
  (quality) => {
    const awaited = song(quality);
    return { ...awaited, socialViralScore: Math.round(awaited.socialViralScore) };
  };

export const PACKAGES = {
  None: NONE,
  Organic: { song: inWholePoints(waiting(1_600, 90, 24, 0.68, 90)), albumHype: 1_500 },
  Major: { song: inWholePoints(waiting(5_000, 260, 70, 0.9, 98)), albumHype: 5_000 },
} satisfies Record<string, Package>;

export type Promo = keyof typeof PACKAGES;

/** The package of music that was ordered in words. */
export const ORDERED: Package = { song: waiting(1_800, 110, 32, 0.82, 99), albumHype: 1_600 };
export const NOT_ORDERED = NONE;

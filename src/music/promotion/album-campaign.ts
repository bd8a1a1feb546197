import { uniform } from '../../core/chance';
import { count, within } from '../../core/numbers';
import type { Project } from '../../core/record/project';
import { state } from '../../core/state';
import type { TrackRow } from '../catalog/tracks';
import { audience } from './campaigns/audience';
import { raiseHype } from './hype';

/**
 * The common part of all promotion for an unreleased album: how well it went, and what the album and its songs gain.
 * Pass the tracks from `projectAllTracks`.
 */

type Tracks = readonly TrackRow[];

/** What the album gains from one promotion. */
interface ProjectImpact {
  hype: number;
  presaves: number;
  demand: number;
  /** From 8 to 99. */
  score: number;
}

const UNHEARD = 35;

export const averageQuality = (tracks: Tracks, ofNothing = UNHEARD): number =>
  tracks.length > 0
    ? tracks.reduce((sum, { quality }) => sum + count(quality), 0) / tracks.length
    : ofNothing;

/** How well a promotion goes, from 8 to 99. Chance adds up to `luck`. */
export function scoreFor(tracks: Tracks, luck: number): number {
  const reach = within(0, Math.log10(audience() + 10) * 10, 78);
  const buzz = within(0, Math.log10(count(state.buzz) + 10) * 9, 50);
  const score = averageQuality(tracks) * 0.52 + reach * 0.27 + buzz * 0.13 + uniform(0, luck);
  return within(8, Math.round(score), 99);
}

/** Only the album's own songs gain anything, not those that it lists from elsewhere. */
export function applyProjectImpact(project: Project, tracks: Tracks, impact: ProjectImpact): void {
  const { hype, presaves, demand, score } = impact;
  project.promoHype = count(project.promoHype) + hype;
  project.marketing = count(project.marketing) + hype;
  raiseHype(project, hype);
  project.presaveCount = count(project.presaveCount) + presaves;
  project.albumSocialDemand = count(project.albumSocialDemand) + demand;
  project.socialViralScore = Math.max(count(project.socialViralScore), score);

  for (const { song, isReference } of tracks) {
    if (!song || isReference) continue;
    song.preReleaseDemand = count(song.preReleaseDemand) + Math.floor(demand / tracks.length);
    song.socialViralScore = Math.max(count(song.socialViralScore), score * 0.88);
    raiseHype(song, hype / tracks.length);
  }
}

/** The track list for a post: "01. Ebb". */
export const trackLines = (tracks: Tracks): string =>
  tracks.map(({ title }, index) => `${String(index + 1).padStart(2, '0')}. ${title}`).join('\n');

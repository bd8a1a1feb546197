import { refuseOnBreak } from '../../common/career-guard';
import { addPostToFeed } from '../../common/posts';
import { monthAndYear } from '../../core/calendar';
import { uniform } from '../../core/chance';
import { showToast, updateUI } from '../../core/page';
import { canComeOut } from '../../core/record/is-it-out';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { songWith } from '../catalog/find';
import { purgeSongsFromCareer } from '../catalog/works/purge';
import { onWorkReleased } from './moments';
import { refuseUnlessFree } from './plan-single';

export type LeakResponse = 'panic' | 'scrap' | 'ignore';

/** What the player does about an unreleased song that everybody has heard. */
export function handleLeakResponse(songId: number, response: LeakResponse): void {
  const song = songWith(songId);
  if (!song || !canComeOut(song)) return;
  const { title } = song;
  if (response === 'panic') rushOut(song);
  else if (response === 'scrap') {
    purgeSongsFromCareer([songId]);
    showToast('Song Scrapped', `You've deleted "${title}".`);
  } else showToast('Ignoring Leak', `You're sticking to the plan for "${title}".`);
  updateUI();
}

/** Half-finished and without a debut to look forward to. */
function rushOut(song: Song): void {
  refuseOnBreak('release');
  refuseUnlessFree(song);
  Object.assign(song, {
    status: 'released',
    releasedWeek: state.week,
    releaseDate: monthAndYear(state.date),
    releaseYear: state.date.getFullYear(),
    releaseEvent: 'flop',
    quality: Math.floor(song.quality * 0.8),
  });
  onWorkReleased.run(song);
  showToast('Panic Release!', `"${song.title}" is out, but the quality suffered.`, 'info');
  addPostToFeed(state.name, `My song "${song.title}" leaked, so I'm releasing it NOW! Go stream!`);
}

/** In percent, from a buzz of 1,000, from 100, and below. */
const FLOPS: Record<string, readonly [known: number, heard: number, unknown: number]> = {
  extreme: [70, 82, 94],
  hard: [55, 70, 85],
  normal: [45, 60, 75],
};
const EASY_FLOPS = [30, 45, 60] as const;

/** One roll for how a release goes over. It changes nothing. */
export function determineReleaseEvent(
  song: Pick<Song, 'quality' | 'promotionBudget' | 'collabs' | 'trendingTheme'>,
): 'flop' | 'normal' | 'hit' {
  const { quality, promotionBudget: budget, collabs, trendingTheme } = song;
  const { buzz, difficulty } = state;
  const flops = FLOPS[difficulty] ?? EASY_FLOPS;
  const relief = quality >= 90 ? 30 : quality >= 80 ? 20 : quality >= 70 ? 12 : quality >= 60 ? 6 : 0;
  const extras =
    (budget >= 5_000 ? 8 : budget >= 2_000 ? 4 : 0) + (collabs.length > 0 ? 8 : 0) + (trendingTheme ? 10 : 0);

  let flop = Math.max(2, flops[buzz >= 1_000 ? 0 : buzz >= 100 ? 1 : 2] - relief - extras);
  const strengths = [quality >= 90, budget >= 5_000, collabs.length > 0, trendingTheme];
  if (strengths.every(Boolean)) flop = Math.max(5, flop - 25);

  const roll = uniform(0, 100);
  if (roll < flop) return 'flop';
  const hits = Math.min(80, 20 + relief + Math.min(20, extras)) / 100;
  return roll >= 100 - (100 - flop) * hits ? 'hit' : 'normal';
}

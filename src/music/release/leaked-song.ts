import { addPostToFeed } from '../../common/posts';
import { monthAndYear } from '../../core/calendar';
import { uniform } from '../../core/chance';
import { showToast, updateUI } from '../../core/page';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { closeModal } from '../../shell/overlays/modal';
import { songWith } from '../catalog/find';
import { purgeSongsFromCareer } from '../catalog/works/purge';
import { onWorkReleased } from './moments';

/** Answers the leak of an unreleased song: release it at once, delete it, or go on as planned. */
export function handleLeakResponse(id: number, response: string): void {
  const song = songWith(id);
  if (!song) return;
  const { title } = song;
  if (response === 'panic') {
    releaseInPanic(song);
    showToast('Panic Release!', sentence`"${title}" is out, but the quality suffered.`, 'info');
    addPostToFeed(state.name, sentence`My song "${title}" leaked, so I'm releasing it NOW! Go stream!`);
  } else if (response === 'scrap') {
    purgeSongsFromCareer([id]);
    showToast('Song Scrapped', sentence`You've deleted "${title}".`, 'info');
  } else if (response === 'ignore') {
    showToast('Ignoring Leak', sentence`You're sticking to the plan for "${title}".`, 'info');
  }
  closeModal();
  updateUI();
}

/** Nobody has prepared anything, so the song always flops. */
function releaseInPanic(song: Song): void {
  Object.assign(song, {
    status: 'released',
    releasedWeek: state.week,
    releaseDate: monthAndYear(state.date),
    releaseYear: state.date.getFullYear(),
    releaseEvent: 'flop',
    quality: Math.floor(song.quality * 0.8),
  });
  onWorkReleased.run(song);
}

/** Chances of a flop in percent: with a buzz of at least 1,000, of at least 100, and below. */
const FLOPS: Record<string, readonly [known: number, heardOf: number, unknown: number]> = {
  extreme: [70, 82, 94],
  hard: [55, 70, 85],
  normal: [45, 60, 75],
};
const EASY_FLOPS = [30, 45, 60] as const;

type Judged = Pick<Song, 'quality' | 'promotionBudget' | 'collabs' | 'trendingTheme'>;

/** How a release turns out, decided by one roll. Changes nothing. */
export function determineReleaseEvent(song: Judged): 'flop' | 'normal' | 'hit' {
  const { quality = 0, promotionBudget: hype = 0, collabs, trendingTheme } = song;
  const { buzz = 0, difficulty } = state;
  const base = (FLOPS[difficulty] ?? EASY_FLOPS)[buzz >= 1_000 ? 0 : buzz >= 100 ? 1 : 2];
  const relief = quality >= 90 ? 30 : quality >= 80 ? 20 : quality >= 70 ? 12 : quality >= 60 ? 6 : 0;
  const extras =
    (hype >= 5_000 ? 8 : hype >= 2_000 ? 4 : 0) + (collabs.length > 0 ? 8 : 0) + (trendingTheme ? 10 : 0);
  const strengths = [quality >= 90, hype >= 5_000, collabs.length > 0, trendingTheme].filter(Boolean).length;

  const usual = Math.max(2, base - relief - extras);
  const flop = strengths >= 4 ? Math.max(5, usual - 25) : usual;
  const hitShare = Math.min(80, 20 + relief + Math.min(20, extras)) / 100;
  const roll = uniform(0, 100);
  if (roll < flop) return 'flop';
  return roll >= 100 - (100 - flop) * hitShare ? 'hit' : 'normal';
}

import { addPostToFeed } from '../../../common/posts';
import { showToast, updateUI } from '../../../core/page';
import type { Song } from '../../../core/record/song';
import { Refusal, refuseUnread } from '../../../core/refusal';
import { state } from '../../../core/state';
import { underWay } from '../../../core/under-way';
import { sentence } from '../../../i18n/sentence';
import { songWith } from '../../../music/catalog/find';
import { raiseHype } from '../../../music/promotion/hype';
import { releaseSongInternal } from '../../../music/release/release-song';
import { tellForSure } from '../../../shell/overlays/tell-for-sure';
import { getLevelCeilings } from '../../../sim/model/level-ceilings';
import { invalidateRegionalChartCache } from '../../../world/charts/country-charts';
import { calculateForceHitDebut, prepareForceHitDebut } from './momentum';
import { HITS_A_YEAR, hitsLeft } from './range';

const DEPLOYING = 1_500;
/** The part of the fans that are normal for the level. They join at once. */
const NEW_FANS = 0.12;

/** Hits that the player has chosen and that come out in a moment. */
const onTheWay = underWay();

/** Songs in the vault that can be forced. Songs with a date come out by themselves. */
export const songsToForce = (): Song[] => state.songs.filter(isFree);

const isFree = (song: Song): boolean =>
  song.status === 'unreleased' && !song.isCompilationTeaserProxy && !onTheWay.has(String(song.id));

export function checkForceHit(): void {
  if (hitsLeft() === 0) {
    throw new Refusal(
      'Limit Reached',
      sentence`All ${HITS_A_YEAR} Force Hit uses for this year are gone. Wait for next year.`,
    );
  }
  if (songsToForce().length === 0)
    throw new Refusal('Error', 'You need an unreleased song in the vault first.');
}

/** Releases a song that is certain to be a hit. It costs nothing but one of the year's uses. */
export function executeForceHit(songId: number | string): void {
  const song = songWith(songId);
  if (!song || !isFree(song)) return;
  // The list of songs may have been open since before the last use.
  if (hitsLeft() === 0) {
    throw new Refusal(
      'Limit Reached',
      sentence`You have used all ${HITS_A_YEAR} Force Hit uses for this year.`,
    );
  }
  refuseUnread();
  state.forceHitCount += 1;
  song.quality = 100;
  raiseHype(song, 50_000);
  state.buzz += 1_000;
  onTheWay.answer(String(song.id), DEPLOYING, () => comeOut(songId));
  showToast('Deploying...', 'Activating bots and playlist placements...', 'info');
  updateUI();
}

function comeOut(songId: number | string): void {
  const song = songWith(songId);
  // In the meantime the player may have scrapped it.
  if (!song || !isFree(song)) return;
  releaseSongInternal(song);
  prepareForceHitDebut(song, calculateForceHitDebut(song));
  invalidateRegionalChartCache();
  const fans = Math.floor(getLevelCeilings().fansSoft * NEW_FANS);
  state.fans += fans;
  addPostToFeed(
    'ChartStats',
    sentence`BREAKING: "${song.title}" by ${state.name} has debuted with unprecedented numbers. Experts are calling it the biggest drop of the year. 💿🔥`,
  );
  updateUI();
  tellForSure('forcedHit', { id: song.id, fans });
}

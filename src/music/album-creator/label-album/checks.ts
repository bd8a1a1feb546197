/*
 * Guards two steps of making a label album by throwing a Refusal with the reason; returning
 * normally means the player may go on.
 */
import { Refusal } from '../../../core/refusal';
import { sentence } from '../../../i18n/sentence';
import { getProjectConstraints } from '../../catalog/track-range';
import type { ProjectDraft } from '../draft';
import { isGreenlit, laLabel } from './choices';
import { laTotalTracks } from './tracklist';

/** Called before the step in which songs are chosen. */
export function checkGreenlight(): void {
  // Falls back to the first available label, so it is undefined only if there is none.
  const label = laLabel();
  if (!label || !isGreenlit(label)) {
    throw new Refusal('Not greenlit', 'Pick a label and get the go-ahead first.');
  }
}

/**
 * The player's own songs are checked first, because the roster alone could reach the minimum.
 */
export function checkLabelTracks(album: ProjectDraft): void {
  const { min } = getProjectConstraints(album.albumType);
  if (album.songs.length === 0) throw new Refusal('Your tracks', 'You have to be on it too.');
  if (laTotalTracks(album) < min) {
    throw new Refusal('More tracks needed', sentence`Need at least ${min} tracks across the roster.`);
  }
}

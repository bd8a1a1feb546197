/*
 * Works out what an album still needs before its release. readinessOf turns the album and its
 * tracks into four checks, and readyPercent reduces such a list to one number for the heading and
 * the bar.
 */
import { isGone } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import { state } from '../../core/state';
import { inSense } from '../../i18n/in-language';
import { albumCoverOf, albumGenreOf } from '../catalog/album-facts';
import { trackRangeOf } from '../catalog/track-range';
import type { TrackRow } from '../catalog/tracks';
import { isCleared } from '../release/clearance';

/**
 * The value is the text for the player, and isDone alone decides whether the check counts.
 */
export interface Check {
  icon: string;
  name: string;
  value: string;
  isDone: boolean;
}

/** A checklist for the release of an album. */
export function readinessOf(album: Project, tracks: readonly TrackRow[]): Check[] {
  const { min } = trackRangeOf(album);
  // Tracks that are gone don't count. With a minimum of 8 and nine rows, two of them gone, the
  // check reads "7/8" and stays open.
  const count = tracks.filter((track) => !isGone(track)).length;
  const genre = albumGenreOf(album);
  const hasCover = Boolean(albumCoverOf(album, tracks));
  const isApproved = isCleared(album);
  return [
    {
      icon: 'list-ol',
      name: 'Tracklist',
      value: `${count}/${min}`,
      isDone: count >= min,
    },
    {
      icon: 'image',
      name: 'Cover art',
      value: hasCover ? inSense('Added', 'a cover') : 'Missing',
      isDone: hasCover,
    },
    { icon: 'tag', name: 'Genre', value: genre, isDone: genre !== 'Unknown' },
    {
      icon: 'stamp',
      name: state.label.signed ? 'Label review' : 'Independent',
      value: isApproved ? inSense('Ready', 'a review') : 'Pending',
      isDone: isApproved,
    },
  ];
}

/**
 * The list must not be empty, or the division gives NaN; readinessOf returns four checks whatever
 * the album is like.
 */
export const readyPercent = (checks: readonly Check[]): number =>
  Math.round((checks.filter(({ isDone }) => isDone).length / checks.length) * 100);

/*
 * Chooses the buttons for an album that isn't out yet, depending on whether it is planned, long
 * enough and worth a press run. The buttons only open other pages by name and change nothing
 * themselves. In the cases without a planned release, exactly one button is the main one.
 */
import { inDollars, inOneLine } from '../../common/price';
import { open } from '../../core/page';
import { canComeOut, isScheduled } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import { Refusal } from '../../core/refusal';
import { sentence } from '../../i18n/sentence';
import type { WorkAction } from '../../ui/work-page';
import { trackRangeOf } from '../catalog/track-range';
import { isPressWorthIt, PRESS_RUN } from '../promotion/rollout/before-release';
import { labelActions } from '../release/label-actions';

/**
 * A scheduled album whose week is missing or 0 doesn't count as planned.
 */
export const isPlanned = (album: Project): boolean =>
  isScheduled(album) && Boolean(album.scheduledReleaseWeek);

/** The buttons for the next steps towards the release. */
export function albumActions(album: Project, tracks: number): WorkAction[] {
  const { id } = album;
  if (!canComeOut(album)) return [];
  if (isPlanned(album)) {
    return [
      ...labelActions(album),
      { name: 'Cancel scheduled release', run: () => open('cancelAlbumTimer', { id }) },
    ];
  }
  const { min } = trackRangeOf(album);
  const isLongEnough = tracks >= min;
  const release: WorkAction = {
    name: 'Open release setup',
    isMain: isLongEnough,
    obstacle: isLongEnough ? null : `Needs ${min - tracks} more ${min - tracks === 1 ? 'track' : 'tracks'}`,
    run() {
      // Repeats the test behind `obstacle`, so that calling `run` directly can't open the setup
      // for a short album either.
      if (!isLongEnough) {
        throw new Refusal('Not Ready', sentence`${tracks}/${min} tracks. Add ${min - tracks} more.`);
      }
      open('openAlbumReleaseSetup', { id });
    },
  };
  // The press run takes over as main button, so the release button is copied with `isMain` off.
  if (isLongEnough && isPressWorthIt(album)) {
    const name = inOneLine('Press run', inDollars(PRESS_RUN));
    return [
      // The other one is bright as soon as the press knows of the album.
      { name, isMain: true, run: () => open('albumPressRun', { id }) },
      { ...release, isMain: false },
    ];
  }
  if (isLongEnough) return [release];
  // With 6 tracks and a minimum of 7, the release button says "Needs 1 more track" and adding
  // songs is the main action.
  return [release, { name: 'Add songs', isMain: true, run: () => open('addSongToProject', { id }) }];
}

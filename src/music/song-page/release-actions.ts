/*
 * Works out the buttons on a song's page that lead to its release. A released or gone song gets
 * none; for others, one main case is chosen, and a rejection by the label adds a leak. The buttons
 * only open other screens.
 */
import { open } from '../../core/page';
import { isGone, isReleased, isScheduled } from '../../core/record/is-it-out';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import type { WorkAction } from '../../ui/work-page';
import { approvalOf } from '../release/clearance';
import { labelActions } from '../release/label-actions';

/** The buttons for releasing a song. They depend on its state and on the player's label. */
export function releaseActions(song: Song): WorkAction[] {
  if (isReleased(song) || isGone(song)) return [];
  const actions = mainActions(song);
  if (state.label.signed && approvalOf(song) === 'rejected') {
    // This adds to the very list that mainActions returned, which may come from labelActions, so
    // that must be a new list on each call.
    actions.push({ name: 'Leak it anyway', run: () => open('leakSnippet', { id: song.id }) });
  }
  return actions;
}

/** The first case that fits decides. */
function mainActions(song: Song): WorkAction[] {
  const { id, physicalOnly, vinylExclusiveOf } = song;
  if (isScheduled(song)) {
    return [{ name: 'Cancel scheduled release', run: () => open('cancelScheduledSongRelease', { id }) }];
  }
  // Checked before the label, so a song on vinyl alone needs no approval to show its pressing.
  if (physicalOnly) {
    const openPressing = () => open('openVinylEdition', { id: vinylExclusiveOf ?? id });
    return [{ name: 'Open vinyl pressing', run: openPressing, isMain: true }];
  }
  // An empty list means that the label has nothing to ask for, and the normal release buttons
  // follow.
  const ofLabel = labelActions(song);
  if (ofLabel.length > 0) return ofLabel;
  return [
    { name: 'Surprise drop now', run: () => open('openReleaseStrategy', { id }), isMain: true },
    { name: 'Schedule release', run: () => open('promptReleaseDate', { id }) },
  ];
}

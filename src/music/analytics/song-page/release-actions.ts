/*
 * Builds the buttons for a song that isn't out yet. A released or gone song gets an empty list;
 * for the others, releaseActions takes the list from mainActions and adds a way to leak a song
 * that the label rejected. What the player can do depends on the order of the checks in
 * mainActions, which stops at the first case that applies.
 */
import { pauseOf } from '../../../common/career-guard';
import { open } from '../../../core/page';
import { isGone, isReleased, isScheduled } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import type { WorkAction } from '../../../ui/work-page';
import { approvalOf } from '../../release/clearance';
import { whatItWaitsFor } from '../../release/held';
import { labelActions } from '../../release/label-actions';

/** The buttons for releasing a song. They depend on its state and on the player's label. */
export function releaseActions(song: Song): WorkAction[] {
  if (isReleased(song) || isGone(song)) return [];
  const actions = mainActions(song);
  if (state.label.signed && !song.physicalOnly && approvalOf(song) === 'rejected') {
    actions.push({ name: 'Leak it anyway', run: () => open('leakSnippet', { id: song.id }) });
  }
  return actions;
}

/**
 * A scheduled song can be cancelled even during a pause, and the label's actions come before both
 * a pending mate approval and a pause.
 */
function mainActions(song: Song): WorkAction[] {
  const { id, physicalOnly, vinylExclusiveOf } = song;
  const ofLabel = labelActions(song);
  if (isScheduled(song)) {
    const cancel = () => open('cancelScheduledSongRelease', { id });
    return [...ofLabel, { name: 'Cancel scheduled release', run: cancel }];
  }
  if (physicalOnly) {
    // With vinylExclusiveOf 7, the pressing of song 7 opens; without it, the song's own.
    const openPressing = () => open('openVinylEdition', { id: vinylExclusiveOf ?? id });
    // It's uploaded from there, but only once the label agrees.
    const pitch = ofLabel.map((action) => ({ ...action, isMain: false }));
    return [{ name: 'Open vinyl pressing', run: openPressing, isMain: true }, ...pitch];
  }
  if (ofLabel.length > 0) return ofLabel;
  // Has no run, because it only tells what the song waits for.
  if (song.mateApprovalStatus === 'pending') return [{ name: whatItWaitsFor(song) }];
  const pause = pauseOf('release');
  if (pause) return [{ name: pause[0] }];
  return [
    { name: 'Surprise drop now', run: () => open('openReleaseStrategy', { id }), isMain: true },
    { name: 'Schedule release', run: () => open('promptReleaseDate', { id }) },
  ];
}

import type { ClipTokVideo } from '../../core/record/social';
import { state } from '../../core/state';

/**
 * True for clips that the player has made in the composer. The list also holds clips made by managers, campaigns, album
 * announcements and magazines.
 */
export const isOwnClip = ({ followerGain }: ClipTokVideo): boolean => followerGain !== undefined;

export const ownClipsOfWeek = (week = state.week): ClipTokVideo[] =>
  state.tiktokVideos.filter((clip) => clip?.releasedWeek === week && isOwnClip(clip));

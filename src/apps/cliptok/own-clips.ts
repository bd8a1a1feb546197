import type { ClipTokVideo } from '../../core/record/social';
import { state } from '../../core/state';

/** The player has made it in the composer. Managers, campaigns, announcements and magazines put clips there as well. */
export const isOwnClip = ({ followerGain }: ClipTokVideo): boolean => followerGain !== undefined;

export const ownClipsOfWeek = (week = state.week): ClipTokVideo[] =>
  state.tiktokVideos.filter((clip) => clip?.releasedWeek === week && isOwnClip(clip));

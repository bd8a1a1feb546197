import { CHART_DATA } from '../../core/chart-world';
import { state } from '../../core/state';

/** How the player looks on Soundify. Without any picture, `Avatar` shows their initials. */
export const getSoundifyProfilePic = (): string | null =>
  state.platformAvatars?.soundify || state.profilePic || state.avatar;

/** The same of somebody else. */
export const artistPhoto = (artist: string): string | null | undefined =>
  CHART_DATA.artists.find(({ name }) => name === artist)?.pic;

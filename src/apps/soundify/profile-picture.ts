import { CHART_DATA } from '../../core/chart-world';
import { state } from '../../core/state';

/** The player's picture on Soundify. If there is none, `Avatar` shows their initials. */
export const getSoundifyProfilePic = (): string | null =>
  state.platformAvatars?.soundify || state.profilePic || state.avatar;

/** The picture of another artist. */
export const artistPhoto = (artist: string): string | null | undefined =>
  CHART_DATA.artists.find(({ name }) => name === artist)?.pic;

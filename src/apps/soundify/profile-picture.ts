import { state } from '../../core/state';

/** How the player looks on Soundify. Without any picture, `Avatar` shows their initials. */
export const getSoundifyProfilePic = (): string | null =>
  state.platformAvatars?.soundify || state.profilePic || state.avatar;

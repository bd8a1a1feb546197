/*
 * Gives the test tools a set of moves on the website. Each entry looks at the current state and
 * returns a tap to make, or false when the move does not apply.
 */
import type { Ideas } from '../../../testing/choice';
import { pick } from '../../core/chance';
import { state } from '../../core/state';
import { HERO_STYLES } from './looks';
import { changeSite, launchSite, openSite, pinAnnouncement, takeOffline } from './publishing';

/**
 * pinAnnouncement has no upper limit, so the last idea stops offering itself at 5 pins.
 */
export const choices: Ideas = {
  'look at the website': () => ({ tap: openSite, isOnce: true }),
  'launch the website': () => !state.artistWebsite.launched && { tap: launchSite, isOnce: true },
  'take the website offline': () => state.artistWebsite.launched && { tap: takeOffline, isOnce: true },
  'design the website': () => ({ tap: () => changeSite({ headerStyle: pick(HERO_STYLES)! }) }),
  'pin an announcement': () =>
    state.artistWebsite.announcements.length < 5 && { tap: () => pinAnnouncement('New album on Friday') },
};

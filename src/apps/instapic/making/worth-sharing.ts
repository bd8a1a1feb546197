import { canPay } from '../../../common/price';
import { open } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import { releaseWeekOf } from '../../../core/record/release';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { ownSongs } from '../../../music/catalog/ownership';
import type { Invitation } from '../../../shell/features';
import { POST } from './publish';

/** A post brings followers in the week in which it was shared and in so many weeks after it. */
const QUIET_WEEKS = 4;

/** The newest release that has a cover. A post that starts with it can be shared at once. */
const songToShow = (): Song | undefined =>
  ownSongs()
    .filter((song) => isReleased(song) && song.coverArt)
    .sort((one, other) => releaseWeekOf(other) - releaseWeekOf(one))[0];

/** Suggests a post if the player has music out and has not posted for a month. */
export function worthSharing(): Invitation | undefined {
  const last = Math.max(0, ...state.instapicPosts.map(({ week }) => week));
  if (state.week - last <= QUIET_WEEKS || !state.songs.some(isReleased) || !canPay(POST)) return undefined;
  return {
    call: 'Share a photo',
    advice: {
      name: 'Share a photo',
      why: last
        ? sentence`Your last post on Instapic is ${state.week - last} weeks old. A new one will bring in followers again.`
        : 'Every post on Instapic brings you followers for five weeks.',
      energy: POST.energy,
      go: () => open('openInstapicCreation', { songId: songToShow()?.id }),
    },
  };
}

import { canPay, effort } from '../../../common/price';
import { open } from '../../../core/page';
import { releaseWeekOf } from '../../../core/record/release';
import type { Song } from '../../../core/record/song';
import { sentence } from '../../../i18n/sentence';
import { ownSongs } from '../../../music/catalog/ownership';
import { isNew, waitingSongs } from '../../../music/release/waiting';
import type { Invitation } from '../../../shell/features';
import { clipsPostedThisWeek } from '../own-clips';
import { CLIP } from './publish';

/** The song that a clip would help most: the newest release of the last weeks, or one that isn't out yet. */
export function songToFilm(): Song | undefined {
  const fresh = ownSongs().filter(isNew);
  return fresh.sort((one, other) => releaseWeekOf(other) - releaseWeekOf(one))[0] ?? waitingSongs()[0];
}

/** Suggests a clip on the dashboard if the player hasn't posted one this week and it would still help the song. */
export function worthPosting(): Invitation | undefined {
  const song = clipsPostedThisWeek() === 0 && canPay(CLIP) ? songToFilm() : undefined;
  if (!song?.coverArt) return;
  const { id, title } = song;
  const price = effort(CLIP.energy ?? 0);
  return {
    call: 'New clip',
    advice: {
      name: 'Post a ClipTok',
      why: price
        ? sentence`It takes ${price}, and people will hear “${title}”.`
        : sentence`It's free, and people will hear “${title}”.`,
      go: () => open('openTikTokCreation', { songId: id }),
    },
  };
}

import { addPostToFeed } from '../../common/posts';
import { type Price, pay } from '../../common/price';
import { formatCompact } from '../../core/format';
import { showToast, updateUI } from '../../core/page';
import { isReleased } from '../../core/record/is-it-out';
import type { PromotionCounts } from '../../core/record/song-promotion';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { livingSong } from '../catalog/find';
import { raiseHype } from './hype';
import { queuePostReleasePromo } from './post-release-push';
import { countPromotion } from './repeated';

export interface PaidPromo {
  name: string;
  /** The title of the notice when it's done. */
  done: string;
  price: Price;
  /** For released songs: the strength of the promotion. */
  hype: number;
  counter: keyof PromotionCounts & `${string}Count`;
}

/**
 * Promotion that the player can buy as often as they like. It works at once. Only shows take energy: they cost nothing
 * else, so a career with limited energy could repeat them without end.
 */
export const PAID_PROMOS = {
  blog: {
    name: 'Blog & Media',
    done: 'Blog & Media Complete',
    price: { activity: 'promotion', cash: 1_000, bookedAs: 'Promotion' },
    hype: 500,
    counter: 'blogPromoCount',
  },
  interview: {
    name: 'Interview',
    done: 'Interview Complete',
    price: { activity: 'promotion' },
    hype: 800,
    counter: 'interviewPromoCount',
  },
  concert: {
    name: 'Live Performance',
    done: 'Live Performance Complete',
    price: { activity: 'performance', energy: 50, tooTired: ['Tired', 'Need 50 Energy.'] },
    hype: 1_200,
    counter: 'concertPromoCount',
  },
  influencer: {
    name: 'Influencer Seeding',
    done: 'Influencer Seeding Complete',
    price: { activity: 'promotion', cash: 2_500, bookedAs: 'Promotion' },
    hype: 900,
    counter: 'influencerCount',
  },
} satisfies Record<string, PaidPromo>;

export function executeUnreleasedPromo(songId: number | string, type: keyof typeof PAID_PROMOS): void {
  const song = livingSong(songId);
  if (!song) return;
  const { name, done, price, hype, counter } = PAID_PROMOS[type];
  pay({ ...price, of: song.title });
  song[counter] = (song[counter] ?? 0) + 1;

  const isOut = isReleased(song);
  if (isOut) queuePostReleasePromo(song, type, hype);
  else {
    const place = countPromotion(type);
    raiseHype(song, hype);
    song.preReleaseDemand += Math.floor((hype * 1.4 + song.quality * 30) / place);
    song.preReleasePreSaves += Math.floor((hype * 0.12) / place);
    state.buzz += Math.floor(Math.max(2, hype / 100) / place);
  }
  addPostToFeed(state.name, sentence`${name} campaign for “${song.title}” is live.`);
  showToast(
    done,
    isOut ? 'Reach queued for the next weekly update.' : sentence`+${formatCompact(hype)} promotion hype.`,
  );
  updateUI();
}

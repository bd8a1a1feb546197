/*
 * Runs promotions that take effect with one tap, from a table that gives each its price, strength
 * and counter. The song is looked up, the price is paid and the counter goes up; then the song's
 * release decides where the strength goes. An unreleased song gains hype, demand and pre-saves at
 * once, while a released one gets a push that brings streams later. A post, a toast and a redraw
 * close the run.
 */
import { addPostToFeed } from '../../common/posts';
import { type Price, pay } from '../../common/price';
import { formatCompact, formatMoney } from '../../core/format';
import { showToast, updateUI } from '../../core/page';
import { isReleased } from '../../core/record/is-it-out';
import type { PromotionCounts } from '../../core/record/song-promotion';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { livingSong } from '../catalog/find';
import { raiseHype } from './hype';
import { queuePostReleasePromo } from './post-release-push';

interface PaidPromo {
  name: string;
  /** The title of the notice when it's done. */
  done: string;
  price: Price;
  /** For released songs: the strength of the promotion. */
  hype: number;
  /**
   * The type admits only counters whose name ends in Count, so a misspelt one in the table fails
   * to compile.
   */
  counter: keyof PromotionCounts & `${string}Count`;
}

const tooPoor = (cash: number) => ['Not enough cash', `You need ${formatMoney(cash)}.`] as const;

/** Promotion that the player can repeat as often as they like. It works at once and takes no energy. */
export const PAID_PROMOS = {
  blog: {
    name: 'Blog & Media',
    done: 'Blog & Media Complete',
    price: { activity: 'promotion', cash: 1_000, bookedAs: 'Promotion', tooPoor: tooPoor(1_000) },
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
    price: { activity: 'performance' },
    hype: 1_200,
    counter: 'concertPromoCount',
  },
  influencer: {
    name: 'Influencer Seeding',
    done: 'Influencer Seeding Complete',
    price: { activity: 'promotion', cash: 2_500, bookedAs: 'Promotion', tooPoor: tooPoor(2_500) },
    hype: 900,
    counter: 'influencerCount',
  },
} satisfies Record<string, PaidPromo>;

export function executeUnreleasedPromo(songId: number | string, type: keyof typeof PAID_PROMOS): void {
  const song = livingSong(songId);
  if (!song) return;
  const { name, done, price, hype, counter } = PAID_PROMOS[type];
  // Paying comes before any change to the song, because pay throws when the cash is short: nothing
  // has been counted or posted by then.
  pay({ ...price, of: song.title });
  song[counter] = (song[counter] ?? 0) + 1;

  const isOut = isReleased(song);
  if (isOut) queuePostReleasePromo(song, type, hype);
  else {
    // For a live performance of a song with quality 80, demand grows by 1,200 × 1.4 + 80 × 30 =
    // 4,080, pre-saves by 144 and buzz by 12.
    raiseHype(song, hype);
    song.preReleaseDemand += Math.floor(hype * 1.4 + song.quality * 30);
    song.preReleasePreSaves += Math.floor(hype * 0.12);
    state.buzz += Math.max(2, Math.floor(hype / 100));
  }
  addPostToFeed(state.name, sentence`${name} campaign for “${song.title}” is live.`);
  showToast(
    done,
    isOut ? 'Reach queued for the next weekly update.' : sentence`+${formatCompact(hype)} promotion hype.`,
    'success',
  );
  updateUI();
}

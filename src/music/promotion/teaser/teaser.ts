/*
 * Writes and posts teasers for a song. teaserText suggests a wording, and postTeaser later takes
 * the chosen text, charges the price, counts the teaser on the song and adds hype, buzz and a post
 * with the cover.
 */
import { addPostToFeed } from '../../../common/posts';
import { type Price, pay } from '../../../common/price';
import { pick } from '../../../core/chance';
import { showToast, updateUI } from '../../../core/page';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { raiseHype } from '../hype';

/**
 * Both the reward and the toast use this number, so they can't drift apart.
 */
const HYPE = 600;

export const TEASER_PRICE = {
  cash: 500,
  bookedAs: 'Promotion',
  energy: 15,
  activity: 'social',
  tooPoor: ['Broke', 'Need $500.'],
  tooTired: ['Tired', 'Need 15 Energy.'],
} satisfies Price;

export function teaserText({ title }: Song): string {
  // Every call draws again, so a caller that shows the text first has to keep it and pass that one
  // to postTeaser.
  return pick([
    sentence`"Should I drop this? 👀" *plays 15 sec snippet of ${title}*`,
    sentence`"This one feels different…" *BTS video from the studio making ${title}*`,
    sentence`"Who wants the cover art for ${title}? 10k likes and I drop it."`,
    sentence`"I poured my soul into ${title}. Coming soon. 💿"`,
  ]);
}

/** Posts the teaser on Chirp. */
export function postTeaser(song: Song, text: string): void {
  pay({ ...TEASER_PRICE, of: song.title });
  song.teaserCount = (song.teaserCount ?? 0) + 1;
  raiseHype(song, HYPE);
  state.buzz += 10;
  // The player has pressed "Post", so the setting for automatic posts doesn't matter.
  addPostToFeed(state.name, text, { byHand: 'shared', postImg: song.coverArt });
  showToast('Posted', sentence`Teaser Live! (+${HYPE} Hype)`);
  updateUI();
}

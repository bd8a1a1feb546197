import { cvtCareerActionAllowed } from '../../../common/career-guard';
import { addPostToFeed } from '../../../common/posts';
import { pick } from '../../../core/chance';
import { energyCost } from '../../../core/energy';
import { showToast, updateUI } from '../../../core/page';
import type { Song } from '../../../core/record/song';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { raiseHype } from '../hype';

export const TEASER = { cash: 500, energy: 15, hype: 600, buzz: 10 };

/** Words for a post that makes people wait for the song. */
export function teaserText({ title }: Song): string {
  return pick([
    `"Should I drop this? 👀" *plays 15 sec snippet of ${title}*`,
    `"This one feels different…" *BTS video from the studio making ${title}*`,
    `"Who wants the cover art for ${title}? 10k likes and I drop it."`,
    `I poured my soul into ${title}. Coming soon. 💿`,
  ]);
}

/** Puts the teaser on Chirp. False when the artist is on a break. */
export function postTeaser(song: Song, text: string): boolean {
  if (!cvtCareerActionAllowed('social')) return false;
  const energy = energyCost(TEASER.energy);
  if (state.cash < TEASER.cash) throw new Refusal('Broke', 'Need $500.');
  if (state.energy < energy) throw new Refusal('Tired', 'Need 15 Energy.');
  state.cash -= TEASER.cash;
  state.energy -= energy;
  song.teaserCount = (song.teaserCount ?? 0) + 1;
  raiseHype(song, TEASER.hype);
  state.buzz += TEASER.buzz;
  // The player has read it and tapped "Post": that is no automatic post.
  addPostToFeed(state.name, text, { byHand: true, postImg: song.coverArt });
  showToast('Posted', 'Teaser Live! (+600 Hype)');
  updateUI();
  return true;
}

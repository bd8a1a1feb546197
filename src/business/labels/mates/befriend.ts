import { refuseUnlessFreeToPost } from '../../../common/chirp-account';
import { addPostToFeed } from '../../../common/posts';
import { type Price, pay } from '../../../common/price';
import { formatCompact } from '../../../core/format';
import { orZero } from '../../../core/numbers';
import { open, showToast, updateUI } from '../../../core/page';
import type { LabelMate } from '../../../core/record/business';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { changeRelation, changeScore, relationWith } from '../standing';

const mateAt = (place: number) => (state.label.signed ? state.label.mates[place] : undefined);

export function giftPrice(): Price & { cash: number } {
  const cash = 2_000 + 500 * state.label.tier;
  return {
    cash,
    bookedAs: 'Lifestyle',
    of: 'Gift',
    tooPoor: ['Broke', `Need $${formatCompact(cash)} to send a gift.`],
  };
}

/** Refuses if a gift can't improve anything. */
export function checkGift(mate: LabelMate): void {
  if (relationWith(mate) >= 100) {
    const title = 'Already Close';
    throw new Refusal(title, sentence`${mate.name} couldn't like you more.`, title);
  }
}

export function sendLabelMateGift(place: number): void {
  const mate = mateAt(place);
  if (!mate) return;
  checkGift(mate);
  pay(giftPrice());
  changeRelation(mate, 12);
  showToast('Gift Sent', sentence`${mate.name} appreciated it. Relationship +12.`);
  updateUI();
  open('openLabelHub');
}

/** Refuses a second post about the same label mate in one week. */
export function refuseToRepeat({ name, postWeek }: LabelMate): void {
  refuseUnlessFreeToPost();
  if (postWeek === state.week) {
    throw new Refusal('Already Said', sentence`You've already posted about ${name} this week.`);
  }
}

export function praiseMate(place: number): void {
  const mate = mateAt(place);
  if (!mate) return;
  refuseToRepeat(mate);
  mate.postWeek = state.week;
  changeRelation(mate, 15);
  state.buzz = orZero(state.buzz) + 1;
  showToast('Posted', sentence`You hyped up ${mate.name}. Relationship improved.`);
  addPostToFeed(state.name, `Everyone go stream ${mate.name}'s new stuff! Label family 🤞`, { byHand: true });
  updateUI();
}

/** What an argument costs of the relationship with the label. */
export const BEEF = 5;

/** Starts a public argument with a label mate. It brings buzz, but the label doesn't like it. */
export function startBeefWithMate(place: number): void {
  const mate = mateAt(place);
  if (!mate) return;
  refuseToRepeat(mate);
  mate.postWeek = state.week;
  changeRelation(mate, -40);
  state.buzz = orZero(state.buzz) + 50;
  changeScore('relationship', -BEEF);
  showToast('Shots Fired', 'Buzz up, but Label is annoyed.');
  addPostToFeed(state.name, `Funny how ${mate.name} thinks they run this label. 🤡`, { byHand: true });
  updateUI();
}

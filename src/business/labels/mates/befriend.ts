/*
 * Changes how a label mate feels about the player, through a gift, a kind post or a public
 * quarrel. Each action finds the mate by place, does nothing if there is none, and then changes
 * the relation before it reports and redraws.
 */
import { addPostToFeed } from '../../../common/posts';
import { type Price, pay } from '../../../common/price';
import { formatCompact } from '../../../core/format';
import { orZero } from '../../../core/numbers';
import { open, showToast, updateUI } from '../../../core/page';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { changeRelation, changeScore } from '../standing';

const mateAt = (place: number) => (state.label.signed ? state.label.mates[place] : undefined);

export function giftPrice(): Price & { cash: number } {
  // At tier 3 this is 2,000 + 1,500 = 3,500.
  const cash = 2_000 + 500 * state.label.tier;
  return {
    cash,
    bookedAs: 'Lifestyle',
    of: 'Gift',
    tooPoor: ['Broke', `Need $${formatCompact(cash)} to send a gift.`],
  };
}

export function sendLabelMateGift(place: number): void {
  const mate = mateAt(place);
  if (!mate) return;
  // Throws if the player can't afford it, so it has to come before the relation improves.
  pay(giftPrice());
  changeRelation(mate, 12);
  showToast('Gift Sent', sentence`${mate.name} appreciated it. Relationship +12.`);
  updateUI();
  open('openLabelHub');
}

export function praiseMate(place: number): void {
  const mate = mateAt(place);
  if (!mate) return;
  changeRelation(mate, 15);
  state.buzz = orZero(state.buzz) + 1;
  showToast('Posted', sentence`You hyped up ${mate.name}. Relationship improved.`);
  addPostToFeed(state.name, `Everyone go stream ${mate.name}'s new stuff! Label family 🤞`);
  updateUI();
}

/** Starts a public argument with a label mate. It brings buzz, but the label doesn't like it. */
export function startBeefWithMate(place: number): void {
  const mate = mateAt(place);
  if (!mate) return;
  // Relations stop at 0: a mate at 30 loses only 30 of these 40.
  changeRelation(mate, -40);
  state.buzz = orZero(state.buzz) + 50;
  changeScore('relationship', -5);
  showToast('Shots Fired', 'Buzz up, but Label is annoyed.');
  addPostToFeed(state.name, `Funny how ${mate.name} thinks they run this label. 🤡`);
  updateUI();
}

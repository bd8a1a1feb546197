import { earn } from '../../common/extra-incomes';
import { charge } from '../../common/price';
import { pick, uniform } from '../../core/chance';
import { formatMoney } from '../../core/format';
import { orZero } from '../../core/numbers';
import type { LabelDeal } from '../../core/record/business';
import { isReleased } from '../../core/record/is-it-out';
import { state } from '../../core/state';
import { labelWith } from './offer';
import { lastWeeksMusic } from './outlook';
import { byPriority } from './services';
import { changeScore, writeFromLabel } from './standing';

const FIRST_WEEK = 4;
const CHANCE = 0.2;

/** Something that the label can do on its own. */
interface LabelEvent {
  /** The higher, the more often it is chosen. */
  weight: number;
  canHappen(label: LabelDeal): boolean;
  happen(label: LabelDeal, executive: string): void;
  /** The share of the week's streams that still counts for the buzz. */
  heard?: number;
}

/**
 * The artist's fee for a song in a film or an ad. It depends on the buzz, but is never more than a week's income from
 * music. Without this limit, buzz would make it far too high after some years.
 */
const syncShare = (): number =>
  Math.floor(Math.min(Math.max(0, orZero(state.buzz)) * 2_000, lastWeeksMusic()));

const EVENTS: readonly LabelEvent[] = [
  {
    weight: 3,
    canHappen: ({ relationship }) => relationship >= 70,
    happen(label, executive) {
      changeScore('relationship', 5);
      state.buzz = orZero(state.buzz) + 500;
      label.budgetPool = orZero(label.budgetPool) + byPriority(label.tier * 2_000);
      writeFromLabel(
        'Label HQ',
        'You are a priority this quarter',
        `Everyone here has put your name on the same list: you're one of our priority artists this quarter. There's more promo money behind your next release than behind the last.\n\nKeep delivering.\n\n${executive}`,
      );
    },
  },
  {
    weight: 4,
    canHappen: ({ relationship, albumsLeft }) => relationship < 45 && albumsLeft > 0,
    happen({ name, albumsLeft }) {
      changeScore('relationship', -8);
      const albums = albumsLeft === 1 ? '1 album remains' : `${albumsLeft} albums remain`;
      writeFromLabel(
        'Legal',
        'Reminder: Album delivery obligation',
        `This is a formal reminder that ${albums} to be delivered under your recording agreement.\n\nWe watch delivery timelines closely. Further delay will affect your standing at the label.\n\nLegal Affairs\n${name}`,
      );
    },
  },
  {
    weight: 5,
    canHappen: ({ relationship }) => relationship < 30,
    happen(_label, executive) {
      writeFromLabel(
        'A&R Department',
        'Your release schedule has been suspended',
        `We're worried about your output, and about what we're reading about you. Until that changes, your promotional support is on hold. You'll notice it on playlists and in placement.\n\nTalk to us, and play us something.\n\n${executive}`,
      );
    },
    heard: 0.6,
  },
  {
    weight: 2,
    canHappen: ({ dealType }) => dealType === '360 Deal' && state.buzz > 5_000,
    happen({ name }) {
      const cut = Math.floor(orZero(state.cash) * 0.03);
      if (cut <= 0) return;
      charge({ cash: cut, bookedAs: 'Label Audit' });
      writeFromLabel(
        'Finance',
        '360 Agreement audit completed',
        `We have gone over your income again. Under your 360 agreement a further payment of ${formatMoney(cut)} was processed. It covers brand and appearance income that had not been reported.\n\nThe finance team\n${name}`,
      );
    },
  },
  {
    weight: 2,
    canHappen: ({ ownsMasters, relationship }) =>
      !ownsMasters && relationship > 50 && state.songs.some(isReleased),
    happen() {
      const share = syncShare();
      writeFromLabel(
        'Business Affairs',
        'Sync licensing opportunity — your catalog',
        `A streaming platform has licensed one of your recordings from our catalog. As holder of the masters, we keep the sync fee. As a gesture of good faith, we're passing on a part of it: ${formatMoney(share)}, which is now in your account.\n\nBusiness Affairs`,
      );
      earn('Label Bonus', { cash: share, bookedAs: 'Sync License' });
    },
  },
  {
    weight: 3,
    canHappen: ({ relationship, albumsLeft }) => relationship >= 60 && albumsLeft > 0,
    happen(label) {
      const budget = byPriority(label.tier * 4_000);
      label.budgetPool = orZero(label.budgetPool) + budget;
      writeFromLabel(
        'Marketing',
        'Promo budget allocated to your campaign',
        `There's ${formatMoney(budget)} for your next campaign. You'll find it under Label Resources whenever you need a marketing push.\n\nMarketing\n${label.name}`,
      );
    },
  },
];

/** Sometimes the label acts on its own, depending on its relationship with the artist. */
export function _processWeeklyLabelEvents(streams: number): number {
  const { label } = state;
  if (!label.signed) return streams;
  const luck = uniform(0, 1);
  if (orZero(label.weeksSigned) < FIRST_WEEK || luck > CHANCE) return streams;
  const hat = EVENTS.filter(({ canHappen }) => canHappen(label)).flatMap((event) =>
    Array.from({ length: event.weight }, () => event),
  );
  const executive = label.execName ?? labelWith(label.id)?.execName ?? 'Your A&R';
  const event = pick(hat);
  event?.happen(label, executive);
  return Math.floor(streams * (event?.heard ?? 1));
}

/*
 * Runs activities for existing fans, which cost energy and in some cases cash. An activity is
 * first checked against breaks, its waiting time and the energy; then the gain is worked out, the
 * price is paid, and fans, buzz and loyalty rise. The week is stored for each activity, so waiting
 * for one doesn't block the others.
 */
import { refuseOnBreak } from '../../../common/career-guard';
import { checkPrice, type Price, pay } from '../../../common/price';
import { formatCompact } from '../../../core/format';
import { orZero } from '../../../core/numbers';
import { showToast, updateUI } from '../../../core/page';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { ceRefreshFanTiers, fansNow, fansWhoTell } from '../fanbase';
import { remember } from '../history';
import { cvtEnsureCareerEvolution, waitsFor } from '../record';

export type FanActivityId = 'qna' | 'party' | 'exclusive';

interface FanActivity {
  title: string;
  icon: string;
  /** What it costs and brings, in short. */
  line: string;
  price: Price;
  /** In weeks, until it can be repeated. */
  rest: number;
  loyalty: number;
  buzz: number;
  /** The number of new fans for each existing one. */
  fans: number;
}

const costing = (energy: number, cash: number): Price => ({
  energy,
  cash,
  bookedAs: 'nowhere',
  activity: 'fan',
  tooPoor: ['Not enough cash', sentence`You need $${formatCompact(cash)}.`],
  tooTired: ['Low energy', sentence`You need ${energy} energy.`],
});

/**
 * The short lines are written by hand and don't follow the figures, so both have to be changed
 * together.
 */
export const FAN_ACTIVITIES: Record<FanActivityId, FanActivity> = {
  qna: {
    title: 'Live Fan Q&A',
    icon: 'comments',
    line: '8 energy · loyalty +4',
    price: costing(8, 0),
    rest: 2,
    loyalty: 4,
    buzz: 8,
    fans: 0.0015,
  },
  party: {
    title: 'Listening Party',
    icon: 'headphones',
    line: '$2,000 · buzz +22',
    price: costing(10, 2_000),
    rest: 3,
    loyalty: 5,
    buzz: 22,
    fans: 0.0025,
  },
  exclusive: {
    title: 'Superfan Exclusive',
    icon: 'gem',
    line: '$1,000 · loyalty +7',
    price: costing(6, 1_000),
    rest: 2,
    loyalty: 7,
    buzz: 12,
    fans: 0.001,
  },
};

function checkFanActivity(id: FanActivityId): void {
  const { rest, price } = FAN_ACTIVITIES[id];
  refuseOnBreak('fan');
  // The key must match the one written after the activity, or there would be no waiting time.
  const weeks = waitsFor(cvtEnsureCareerEvolution().actions[`fan_${id}`], rest);
  if (weeks > 0) {
    throw new Refusal('Community is still reacting', `Try this activity again in ${weeks} week(s).`);
  }
  // Who lacks both hears of the energy.
  checkPrice({ ...price, cash: 0 });
}

/** An event for existing fans. It raises their loyalty and brings new ones. */
export function cvtFanCommunityAction(id: FanActivityId): void {
  const evolution = cvtEnsureCareerEvolution();
  checkFanActivity(id);
  const { title, price, buzz, loyalty, fans } = FAN_ACTIVITIES[id];
  // With 100,000 fans a party wins 250. Small artists count as 1,000 fans, which would give 2, so
  // the minimum of 25 applies.
  const won = Math.max(25, Math.floor(fansWhoTell() * fans));
  // Takes the full price, while the check before looked at the energy alone. Fans, buzz and
  // loyalty change after this line, so a refusal here leaves them alone.
  pay(price);
  const { week } = state;
  // The last counted total isn't touched, so the weekly count later finds these fans and gives
  // them to regions.
  state.fans = fansNow() + won;
  state.buzz += buzz;
  evolution.fanbase.loyalty = Math.min(100, orZero(evolution.fanbase.loyalty) + loyalty);
  // The groups depend on fans, buzz and loyalty, so this has to follow all three changes.
  ceRefreshFanTiers(evolution);
  evolution.actions[`fan_${id}`] = week;
  remember({ type: 'fan', week, title, detail: `+${won} fans` });
  updateUI();
  showToast(title, sentence`+${formatCompact(won)} fans · loyalty increased.`, 'success');
}

/*
 * Moves the businesses on by one week. The net worth point is recorded first, from the figures
 * before this week's results. Then each business in turn gets its ordinary profit or loss, perhaps
 * a collapse, and at last one roll of luck. The steps write straight into the same business
 * record, so a later one works on what the earlier ones left, and collapses, booms and setbacks
 * are also reported by mail.
 */
import { sendMail } from '../../common/mail';
import { addNewest } from '../../core/add-newest';
import { chance, uniform } from '../../core/chance';
import { formatMoney } from '../../core/format';
import { orZero, within } from '../../core/numbers';
import type { Business } from '../../core/record/business';
import { state } from '../../core/state';
import { sharesWorth } from '../exchange/shares';
import { businessKind } from './business-kinds.data';
import { drawDecision, pending } from './decisions';
import { businessesWorth, capOf, drawProfit, TOP_LEVEL } from './ventures';

const WEEKS_SHOWN = 8;

/** Rare events, with their chance in a week and the share of the money that they move. */
const BOOM = { chance: 0.05, share: [0.04, 0.14] } as const;
const SETBACK = { chance: 0.05, share: [0.08, 0.25] } as const;
const COLLAPSE = { chance: 0.01, share: [0.55, 1] } as const;

/** One week of all businesses. */
export function processInvestments(): void {
  // Runs once in a career, as the flag set below is kept in the state.
  if (!state._businessRiskV2) state.investments.forEach(bringIntoRange);
  state._businessRiskV2 = true;
  const worth = (state.netWorth || orZero(state.cash)) + businessesWorth() + sharesWorth();
  addNewest('netWorthHistory', Math.round(worth));
  // A career without businesses still gets its net worth point above.
  if (state.investments.length === 0) return;
  // Cleared before the loop, because `meetLuck` draws no decision while one is pending.
  pending.set(null);
  for (const business of state.investments) {
    work(business);
    if (businessKind(business).risk === 'Extreme' && chance(COLLAPSE.chance)) collapse(business);
    meetLuck(business);
  }
}

/** Businesses of older games could grow without limits. */
function bringIntoRange(business: Business): void {
  // The level is settled before `capOf` reads the business. 3.9 becomes 3, while 0 and 0.7 become
  // 1.
  business.level = within(1, Math.trunc(orZero(business.level)) || 1, TOP_LEVEL);
  const cap = capOf(business);
  business.balance = within(0, orZero(business.balance), cap);
  business.availableProfit = within(0, orZero(business.availableProfit), cap);
  business.lifetimeProfit = within(-5 * cap, orZero(business.lifetimeProfit), 5 * cap);
}

function work(business: Business): void {
  const profit = drawProfit(business);
  const cap = capOf(business);
  // Profit waits in `availableProfit`, up to twice the cap: with a cap of 1,000, 1,900 plus 300
  // gives 2,000. A loss comes out of the balance instead, which stops at 0.
  if (profit >= 0) business.availableProfit = Math.min(2 * cap, business.availableProfit + profit);
  else business.balance = Math.max(0, business.balance + profit);
  business.balance = Math.min(cap, business.balance);
  business.weeklyChange = profit;
  business.lifetimeProfit += profit;
  business.atCap = business.balance >= cap;
  // The list is replaced by one with the newest total at its end, cut to the last eight.
  business.history = [...business.history, business.balance + business.availableProfit].slice(-WEEKS_SHOWN);
}

function write({ name }: Business, subject: string, body: string, kind: 'label_event' | 'warning'): void {
  const sender = `${name || 'Your business'} — Operations`;
  sendMail(kind, { sender, subject, body: `${body}\n\n— ${name} management` });
}

function collapse(business: Business): void {
  const lost = Math.floor(business.balance * uniform(...COLLAPSE.share));
  business.balance = Math.max(0, business.balance - lost);
  business.weeklyChange = -lost;
  business.lifetimeProfit -= lost;
  write(
    business,
    `${business.name} suffered a catastrophic collapse`,
    `${formatMoney(lost)} in operating capital was wiped out. Extreme-risk investments can fail without warning.`,
    'warning',
  );
}

/** One roll decides whether anything unusual happens to a business this week. */
function meetLuck(business: Business): void {
  // Below 0.05 is a boom and above 0.95 a setback. The 90% between leaves room for a decision, so
  // about 4.5% of rolls lead to one.
  const roll = uniform(0, 1);
  if (roll < BOOM.chance) boom(business);
  else if (roll > 1 - SETBACK.chance) setback(business);
  else if (!pending.value && chance(0.05)) drawDecision(business);
}

function boom(business: Business): void {
  // The purchase cost is the least base, so an empty balance can still boom: a cost of 10,000 at a
  // share of 0.1 gives 1,000.
  const gain = Math.floor(Math.max(businessKind(business).cost, business.balance) * uniform(...BOOM.share));
  business.availableProfit += gain;
  business.lifetimeProfit += gain;
  write(
    business,
    `${business.name} is booming`,
    `Business surged this week and an extra ${formatMoney(gain)} landed in the operating balance.`,
    'label_event',
  );
}

function setback(business: Business): void {
  const loss = Math.floor(business.balance * uniform(...SETBACK.share));
  // An empty or tiny balance rounds down to no loss, and then no mail is sent.
  if (loss <= 0) return;
  business.balance -= loss;
  business.lifetimeProfit -= loss;
  write(
    business,
    `Setback at ${business.name}`,
    `An unexpected expense hit this week, costing the business ${formatMoney(loss)}.`,
    'warning',
  );
}

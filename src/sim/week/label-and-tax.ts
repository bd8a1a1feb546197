import { book } from '../../common/ledger';
import { receive } from '../../common/price';
import { dayText } from '../../core/calendar';
import { formatCompact } from '../../core/format';
import { orZero } from '../../core/numbers';
import { open } from '../../core/page';
import type { LabelDeal } from '../../core/record/business';
import { bestPlaceOf } from '../../core/record/chart-run';
import type { Difficulty } from '../../core/record/identity';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { earnedIn, INCOMES } from './incomes';
import { neighbours } from './neighbours';
import { log, type Week } from './week';

/**
 * Adds up the week's income, and the shares of the label and the state. The cash is changed later, when the week is
 * settled.
 */
export function shareIncome(week: Week): void {
  for (const { of } of INCOMES) week[of] = orZero(week[of]);
  week.grossIncome = earnedIn(week);
  week.labelCut = state.label.signed ? Math.min(payLabel(week, state.label), week.grossIncome) : 0;
  const taxable = week.grossIncome - week.labelCut;
  week.incomeTax = neighbours.bankTaxExempt() ? 0 : incomeTax(taxable, state.difficulty);
  week.totalDeductions = week.incomeTax + week.labelCut;
  state.weeklyFinancials = {
    gross: week.grossIncome,
    netIncome: week.grossIncome - week.totalDeductions,
    taxPaid: week.incomeTax,
    music: week.weeklyEarnings,
  };
  bookWeek(week);
}

function bookWeek(week: Week): void {
  const date = dayText(state.date);
  week.dateStr = date;
  for (const { of, bookedAs } of INCOMES) if (bookedAs && week[of] > 0) book(bookedAs, week[of], { date });
  if (week.incomeTax > 0) book('Taxes', -week.incomeTax, { date });
  if (week.labelCut > 0) book('Label Split', -week.labelCut, { date });
}

/** Tax rates in percent, by the income from which they apply. The rate is due on all of the income. */
const TAX_RATES = [
  [2_000_000, 25],
  [500_000, 18],
  [100_000, 12],
  [20_000, 6],
  [5_000, 3],
] as const;

export const SHELVED_BELOW = 30;

export function incomeTax(taxable: number, difficulty: Difficulty): number {
  const percent = TAX_RATES.find(([above]) => taxable > above)?.[1];
  if (!percent) return 0;
  return Math.floor((taxable * (difficulty === 'extreme' ? percent + 5 : percent)) / 100);
}

/** The label takes its share, and its relationship with the artist changes. */
function payLabel(week: Week, label: LabelDeal): number {
  label.weeksSigned = (label.weeksSigned ?? 0) + 1;
  if (!(label.royaltyRate >= 0)) label.royaltyRate = 50;
  const { kept, recouped } = shareMusic(week.weeklyEarnings, label);
  label.revenueGenerated = (label.revenueGenerated ?? 0) + week.weeklyEarnings;
  label.keptByLabel = (label.keptByLabel ?? 0) + kept;
  recoup(recouped, week, label);
  const cut = kept + recouped + shareOf360(week, label);

  if (label.relationship < SHELVED_BELOW) shelve(week);
  label.relationship = mood(label.relationship - 0.5);
  label.trust = mood((label.trust ?? 50) - 0.3);
  celebrateNumberOne(week, label);
  week.totalWeeklyStreams = neighbours._processWeeklyLabelEvents(week.totalWeeklyStreams);
  return cut;
}

/**
 * Divides the income from music between the label and the artist. Until the advance is paid back, the artist's part
 * goes to the label, too. Use this in all screens and forecasts.
 */
export function shareMusic(
  earned: number,
  { royaltyRate, cashAdvance, recouped = 0 }: Pick<LabelDeal, 'royaltyRate' | 'cashAdvance' | 'recouped'>,
): { kept: number; recouped: number; paid: number } {
  const royalty = Math.floor((earned * royaltyRate) / 100);
  const payment = Math.min(Math.max(0, cashAdvance - recouped), royalty);
  return { kept: Math.max(0, earned - royalty), recouped: payment, paid: royalty - payment };
}

function recoup(payment: number, week: Week, label: LabelDeal): void {
  if (payment <= 0) return;
  label.recouped = (label.recouped ?? 0) + payment;
  const left = formatCompact(label.cashAdvance - label.recouped);
  log(
    week,
    'caution',
    sentence`Recoupment: $${formatCompact(payment)} applied to advance debt ($${left} left)`,
  );
}

function shareOf360(week: Week, label: LabelDeal): number {
  if (label.dealType !== '360 Deal') return 0;
  const share = Math.floor(week.merchEarnings * 0.1) + Math.floor(week.jobIncome * 0.1);
  if (share > 0) log(week, 'cost', sentence`360 Deal cut: -$${formatCompact(share)} from merch/job`);
  return share;
}

/**
 * A label that has lost interest stops promoting the artist. Lower the week's streams for everything that follows from
 * them.
 */
function shelve(week: Week): void {
  week.totalWeeklyStreams = Math.floor(week.totalWeeklyStreams * 0.45);
  const warning = 'WARNING: You are shelved. Streams cut by 55%.';
  week.weeklyEventsLog.push({
    kind: 'severe',
    strong: true,
    parts: [warning],
    leadsTo: () => open('openLabelHub'),
  });
}

/** Each new label pays a bonus once the artist has had a number one. It is neither shared, taxed nor booked. */
function celebrateNumberOne(week: Week, label: LabelDeal): void {
  if (label.milestones?.hitOne || !state.songs.some((song) => bestPlaceOf(song) === 1)) return;
  label.milestones = { ...label.milestones, hitOne: true };
  label.relationship = mood(label.relationship + 30);
  label.trust = mood((label.trust ?? 50) + 20);
  receive({ cash: 250_000, bookedAs: 'exchange' });
  const news = 'Milestone bonus: $250K for first #1 hit.';
  week.weeklyEventsLog.push({ kind: 'good', strong: true, parts: [news] });
}

const mood = (value: number): number => Math.min(100, Math.max(0, value));

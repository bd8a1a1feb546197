/*
 * Settles what falls due when a week crosses into another month. The function turnMonth compares
 * the two months in Week, then charges for Chirp Blue, pays the ad income, sends the statement and
 * takes the wealth tax. These steps work on the same state.cash, so their order decides the
 * amounts.
 */
import { chirpAdsWithBlue } from '../../common/chirp-ads';
import { book } from '../../common/ledger';
import { sendMail } from '../../common/mail';
import { charge, receive } from '../../common/price';
import { monthInFull } from '../../core/calendar';
import { formatCompact, formatMoney } from '../../core/format';
import { showToast } from '../../core/page';
import { appState } from '../../core/slots/app-state';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { sendStatement } from './monthly-statement';
import { neighbours } from './neighbours';
import { computeWealthTax } from './wealth-tax';
import type { Week } from './week';

/**
 * Dollars per month. Having exactly this much is enough to keep Chirp Blue.
 */
export const CHIRP_BLUE = 500;

export function turnMonth(week: Week): void {
  if (week.newMonth === week.currentMonth) return;
  appState.monthlyGiftAvailable = true;
  // Must come before the ad income: whether Blue was kept decides what Chirp pays, and this
  // month's ad money can't be used to afford the fee.
  payChirpBlue();
  // Both calls pay the player while the argument is being built, so the money is in the cash
  // before the statement goes out and before the tax is assessed.
  sendStatement({ chirp: earnOnChirp(), insta: earnOnInstapic() });
  if (!neighbours.bankTaxExempt()) payWealthTax(week.dateStr);
}

function payChirpBlue(): void {
  if (!state.chirpBlue) return;
  if (state.cash >= CHIRP_BLUE) {
    charge({ cash: CHIRP_BLUE, bookedAs: 'exchange' });
    return;
  }
  state.chirpBlue = false;
  showToast('Chirp Blue Cancelled', 'Insufficient funds.', 'info');
}

/** Pays the player for ads between their posts. */
function earnOnChirp(): number {
  const dollars = chirpAdsWithBlue();
  state.chirpAdRevenue += dollars;
  state.chirpTotalEarned += dollars;
  receive({ cash: dollars, bookedAs: 'Chirp Ads' });
  return dollars;
}

/** Instapic pays for the ads that its users see beside the player's posts. */
function earnOnInstapic(): number {
  // Rounded down to whole dollars: 10,000 followers bring 12, 834 bring 1, and 833 bring nothing.
  const dollars = Math.floor((state.instapicFollowers * 12) / 10_000);
  receive({ cash: dollars, bookedAs: 'Instapic Ads' });
  return dollars;
}

/** `date` is the last week of the old month, because the tax belongs to that. */
function payWealthTax(date: string): void {
  // Kept from before the deduction, because the mail states both this amount and the balance left.
  const assessed = state.cash;
  const { tax, pct, tier } = computeWealthTax(assessed);
  // Without tax there is no ledger entry, mail or toast.
  if (tax <= 0) return;
  // The cash is lowered here, and book adds the matching ledger entry with a negative amount.
  state.cash = Math.max(0, assessed - tax);
  book('Taxes', -tax, { date });
  sendMail('tax', {
    sender: 'Inland Revenue Service',
    subject: sentence`Monthly Tax Notice: ${monthInFull(state.date)}`,
    body: `This is your automated monthly wealth & income tax assessment.

Assessed balance: ${formatMoney(assessed)}
Tax bracket: ${tier} (${(pct * 100).toFixed(1)}%)
Amount deducted: ${formatMoney(tax)}

This amount has been automatically withdrawn from your account.
Remaining balance: ${formatMoney(state.cash)}

Tax is assessed monthly on holdings of $1,000,000 or more. Higher balances are taxed at higher rates.`,
    data: { assessed, tax, pct, tier },
  });
  showToast('Tax Deducted', sentence`$${formatCompact(tax)} paid in monthly tax (${tier}).`, 'info');
}

/*
 * Shows one business and lets its owner add capital, collect profit, upgrade or sell. The figures
 * and the rules for money come from `ventures`; the components here only display them and pass on
 * the player's wish. Adding and collecting share `AmountCard`, which is opened as a modal with a
 * flag for the direction. Selling goes through a confirmation first, and leaves the screen once
 * the business is gone from `state.investments`.
 */
import { useState } from 'preact/hooks';
import { whyNotPay } from '../../common/price';
import { formatCompact, formatMoney, withSign } from '../../core/format';
import { showToast } from '../../core/page';
import type { Business } from '../../core/record/business';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { closeModal, showModal } from '../../shell/overlays/modal';
import { confirmSheet } from '../../shell/overlays/question';
import { stepOut } from '../../shell/router/path';
import { AmountField } from '../../ui/amount-field';
import { FigureTile } from '../../ui/figure-tile';
import { Icon } from '../../ui/icon';
import { MainButton } from '../../ui/main-button';
import { Page } from '../../ui/page';
import { PlainButton } from '../../ui/plain-button';
import { ProgressBar } from '../../ui/progress-bar';
import { ScreenHeader } from '../../ui/screen-header';
import { SectionTitle } from '../../ui/section-title';
import { toneOf } from '../finance/gain';
import { Trend } from '../finance/trend';
import { businessKind } from './business-kinds.data';
import { TONES } from './risk-word';
import {
  addCapital,
  bizUpgradeCost,
  businessOf,
  capOf,
  collectable,
  collectProfit,
  estimateOf,
  resaleValue,
  roomFor,
  saleValue,
  sellBusiness,
  TOP_LEVEL,
  upgradeBusiness,
  upgradePrice,
} from './ventures';

/** One business: what it earns, and everything that its owner can do. */
export function BusinessView({ id }: { id: number }) {
  const business = businessOf(id);
  // The id may no longer belong to a business, for example after a sale. A bare header then stands
  // in for the page, and nothing below has to deal with a missing record.
  if (!business) return <ScreenHeader title="Business" />;
  const { name, balance, level, lifetimeProfit, weeklyChange, history } = business;
  // Two parts of the weekly estimate: what the business makes by itself, and what its capital
  // earns. The headline shows their sum, rounded once; the explanation further down rounds each
  // part separately, so the two can differ slightly.
  const { own, onCapital } = estimateOf(business);
  const { risk } = businessKind(business);
  const cap = capOf(business);
  // A balance above the cap still fills the bar only once: 6,000 of 5,000 gives 1, shown as 100%.
  const share = Math.min(1, balance / cap);
  return (
    <Page title={<bdi>{name}</bdi>} line={`Level ${level}`}>
      <section class="card">
        <h2 class="label">Earning</h2>
        <p class="figure mt-2 text-[30px]">~${formatCompact(Math.round(own + onCapital))}/wk</p>
        <p class="small mt-2.5">
          {`Operating balance: ${formatMoney(balance)} · Collectable: ${formatMoney(collectable(business))}`}
        </p>
      </section>
      <div class="mt-2 grid grid-cols-3 gap-2">
        <FigureTile
          label="Last Week"
          figure={withSign(weeklyChange)}
          tone={toneOf(weeklyChange)}
          toneOfZero="text-up"
        />
        <FigureTile label="Lifetime" figure={formatMoney(lifetimeProfit)} />
        <FigureTile label="Risk" figure={risk} tone={TONES[risk]} />
      </div>
      <SectionTitle title="How this earns" />
      <p class="small">
        {sentence`Each week it adds profit to the ${<b class="text-ink">operating balance</b>}: about $${formatCompact(Math.round(own))} from the business itself, plus $${formatCompact(Math.round(onCapital))} earned on the capital parked inside it.`}{' '}
        {sentence`${<b class="text-ink">Collect</b>} moves earned profit to cash. ${<b class="text-ink">Add Capital</b>} increases operating strength, but risky weeks can reduce that capital.`}
      </p>
      <section class="card mt-3">
        <p class="flex justify-between">
          <span class="label">Balance Trend</span>
          {business.atCap ? (
            <b class="text-[13px] text-gold">AT CAPITAL LIMIT</b>
          ) : (
            <span class="small">Cap {formatMoney(cap)}</span>
          )}
        </p>
        <Trend
          values={history}
          isUp
          label="Balance"
          class="my-4 h-12"
          empty="Advance a week to watch it grow."
        />
        <ProgressBar value={share} />
        <p class="small mt-2">{Math.round(100 * share)}% of capital cap</p>
      </section>
      <div class="mt-3 grid grid-cols-2 gap-2">
        <PlainButton onClick={() => showModal('Inject Cash', AmountCard, { business, adds: true })}>
          Add Capital
        </PlainButton>
        <MainButton onClick={() => showModal('Withdraw Funds', AmountCard, { business, adds: false })}>
          Collect
        </MainButton>
      </div>
      <Upgrade business={business} />
      <div class="mt-6">
        <PlainButton danger onClick={() => askToSell(business)}>
          Sell Business
        </PlainButton>
      </div>
    </Page>
  );
}

/**
 * The button is never disabled. A lack of money only dims it, and a click still reaches
 * `upgradeBusiness`, with the level that the button names as its goal.
 */
function Upgrade({ business }: { business: Business }) {
  const { level } = business;
  const isTop = level >= TOP_LEVEL;
  // The price is only looked up below the top level, where there is a next step to pay for. Null
  // means that nothing stands in the way.
  const obstacle = isTop ? null : whyNotPay(upgradePrice(business));
  return (
    <button
      type="button"
      class={`card mt-3 flex w-full items-center gap-3 text-start ${obstacle ? 'out-of-reach' : ''}`}
      onClick={() => upgradeBusiness(business, level + 1)}
    >
      <Icon name="arrow-up-right-dots" class="text-[20px] text-violet-light" />
      <span class="min-w-0 flex-1">
        <b class="block">{isTop ? 'Maximum Level' : `Upgrade to Level ${level + 1}`}</b>
        <span class="small block">
          {isTop ? 'This business is fully developed' : 'Better operations and a higher capital limit'}
        </span>
      </span>
      <b class="shrink-0">{isTop ? 'MAX' : formatMoney(bizUpgradeCost(business))}</b>
    </button>
  );
}

/**
 * Custom properties pass down to the elements inside, so setting them on the card's outer element
 * colours the main button without a property of its own.
 */
const BLUE = { '--button': '#2f6fe0', '--button-glow': 'none' };
const GREEN = { '--button': '#1d8a4c', '--button-glow': 'none' };

/**
 * One card for both directions: `adds` chooses the limit, the texts, the colour and the function
 * that moves the money. The quick amounts appear only when capital is added.
 */
function AmountCard({ business, adds }: { business: Business; adds: boolean }) {
  // Worked out on each render. It is what the MAX button fills in, but a larger typed amount is
  // not cut down here; it goes on to `addCapital` or `collectProfit` as it is.
  const most = adds ? roomFor(business) : collectable(business);
  // Null is a field that nobody has filled in yet, as distinct from a typed 0.
  const [typed, type] = useState<number | null>(null);
  // An empty field is sent as 0, so the functions that move the money have to cope with it.
  const amount = typed ?? 0;
  const move = () => {
    // The card closes after the call has returned. If the call throws, `closeModal` is not reached
    // and the card stays open with the amount still in it.
    (adds ? addCapital : collectProfit)(business, amount);
    closeModal();
  };
  return (
    <div style={adds ? BLUE : GREEN}>
      <p class="small mb-3 break-words">
        {adds
          ? `Add working capital to ${business.name}. More capital increases opportunity, but risky weeks can also destroy part of it.`
          : `Collect earned profit from ${business.name} without removing its operating capital.`}
      </p>
      <AmountField label="Amount" value={typed} onChange={type} />
      <p class="my-3 flex items-center justify-between">
        <span class="small">
          {adds ? 'Available cash' : 'In business'}: {formatMoney(most)}
        </span>
        <button
          type="button"
          class="min-h-11 rounded-full bg-riser px-5 font-bold"
          onClick={() => type(most)}
        >
          MAX
        </button>
      </p>
      {adds && (
        <div class="mb-3 grid grid-cols-4 gap-2 large-text:grid-cols-2">
          {[1_000, 10_000, 50_000, 250_000].map((amount) => (
            <button
              key={amount}
              type="button"
              class="min-h-11 rounded-[12px] bg-riser text-[13px] font-[650]"
              onClick={() => type(amount)}
            >
              {formatMoney(amount)}
            </button>
          ))}
        </div>
      )}
      <MainButton onClick={move}>{adds ? 'INJECT CASH' : 'WITHDRAW'}</MainButton>
    </div>
  );
}

function askToSell(business: Business): void {
  // The value as it is when the question is asked, for the text and the button. The message after
  // the sale uses the sum that was really paid.
  const value = saleValue(business);
  const sell = () => {
    const paid = sellBusiness(business);
    // A result of 0 counts as no sale: the player stays on the screen and no message appears.
    if (paid === 0) return;
    // Steps back only if the business is really off the list. `every` is true for an empty list,
    // so selling the last business leaves the screen as well.
    if (state.investments.every(({ id }) => id !== business.id)) stepOut();
    showToast('Sold', sentence`${business.name} sold for ${formatMoney(paid)}.`, 'info');
  };
  // The longer text is for kinds with a resale value. By its 50%, a nightclub bought for 150,000
  // with a balance of 40,000 brings 75,000 + 40,000 = 115,000. Kinds without one get a plain
  // sentence that does not mention the entry cost.
  confirmSheet(
    resaleValue(businessKind(business)) > 0
      ? sentence`Sell ${<bdi>{business.name}</bdi>}? You'll get back 50% of the entry cost plus the current balance — ${<b>{formatMoney(value)}</b>} total. This can't be undone.`
      : sentence`If you sell it, you get ${formatMoney(value)} back.`,
    sell,
    { title: 'Sell Business', yesLabel: `Sell (${formatMoney(value)})`, noLabel: 'Keep it' },
  );
}

/*
 * Draws the investments: share prices and tabs on top, and below them the body that `investTab`
 * names. The businesses' body lists what the player owns and what can be bought, both read from
 * `state` and the kinds' data at each drawing. Tapping an owned business opens its own view.
 * Tapping a kind checks its price and shows a card that asks for a name, and only that card's
 * button buys.
 */
import { useState } from 'preact/hooks';
import { checkPrice } from '../../common/price';
import { formatCompact, formatMoney, withSign } from '../../core/format';
import { open } from '../../core/page';
import type { Business } from '../../core/record/business';
import { state } from '../../core/state';
import { inLanguage } from '../../i18n/in-language';
import { sentence } from '../../i18n/sentence';
import { closeModal, showModal } from '../../shell/overlays/modal';
import { Icon } from '../../ui/icon';
import { MainButton } from '../../ui/main-button';
import { Page } from '../../ui/page';
import { SectionTitle } from '../../ui/section-title';
import { SegmentedTabs } from '../../ui/segmented-tabs';
import { useLive } from '../../ui/use-live';
import { investTab } from '../exchange/invest-tab';
import { MarketTab } from '../exchange/market-tab';
import { Percent } from '../exchange/percent';
import { changeOf, pricesOf } from '../exchange/shares';
import { STOCKS } from '../exchange/stocks.data';
import { TradingDesk } from '../exchange/trading-desk';
import { toneOf } from '../finance/gain';
import { Trend } from '../finance/trend';
import { BUSINESS_TYPES, type BusinessKind, businessKind } from './business-kinds.data';
import { RiskWord } from './risk-word';
import { businessesWorth, confirmBuyBusiness, foundingPrice } from './ventures';

/**
 * The desk is missing here because the tabs are hidden while it is open. `as const` keeps the ids
 * as literals instead of plain strings.
 */
const TABS = [
  ['businesses', 'Businesses'],
  ['stocks', 'Stock Market'],
] as const;

/**
 * Needs an entry for every value that `investTab` can take. `Businesses` stands further down, but
 * function declarations are hoisted.
 */
const BODIES = { businesses: Businesses, stocks: MarketTab, desk: TradingDesk };

/** Businesses and shares. */
export function InvestmentsView() {
  const tab = useLive(investTab);
  // The capital letter makes JSX treat it as a component and not as an HTML tag. Another tab means
  // another component, so local state in the old body is lost on a switch.
  const Body = BODIES[tab];
  return (
    <Page
      title="Investments"
      list={tab}
      top={
        <>
          <ul
            id="stock-ticker"
            aria-label="Stock prices"
            // biome-ignore lint/a11y/noNoninteractiveTabindex: keys scroll what they can reach
            tabIndex={0}
            class="side-scroll pb-2"
          >
            {STOCKS.map((stock) => (
              <li key={stock.id} class="shrink-0 text-[13px]">
                {stock.id} <Percent change={changeOf(pricesOf(stock))} />
              </li>
            ))}
          </ul>
          {tab !== 'desk' && (
            <SegmentedTabs label="Investments" tabs={TABS} current={tab} onChange={investTab.set} />
          )}
        </>
      }
    >
      <Body />
    </Page>
  );
}

/**
 * The portfolio value counts capital and uncollected profit, but not what the businesses
 * themselves would sell for. The rows below show capital alone, so they can add up to less.
 */
function Businesses() {
  const { investments, netWorthHistory } = state;
  // Covers the businesses still owned. A sale removes the record, and its lifetime profit leaves
  // this sum with it.
  const lifetime = investments.reduce((sum, { lifetimeProfit }) => sum + lifetimeProfit, 0);
  // The newest 24 entries, or all of them in a younger career. The chart waits for two, as a
  // single value shows no trend.
  const weeks = netWorthHistory.slice(-24);
  return (
    <>
      <section class="card">
        <h2 class="label">Portfolio Value</h2>
        <p class="figure mt-2 text-[34px]">{formatMoney(businessesWorth())}</p>
        <p class="small mt-2">Lifetime P&L: {formatMoney(lifetime)}</p>
        {weeks.length >= 2 && (
          <>
            <Trend values={weeks} label="Net Worth" class="mt-5 h-12" />
            <p class="small mt-2">{sentence`Net worth · last ${weeks.length} wks`}</p>
          </>
        )}
      </section>
      <SectionTitle title="Your Assets" />
      {investments.length === 0 && <p class="small">No active investments. Start building your portfolio.</p>}
      <ul class="flex flex-col gap-2">
        {investments.map((business) => (
          <li key={business.id}>
            <Asset business={business} />
          </li>
        ))}
      </ul>
      <SectionTitle title="Marketplace" />
      <ul class="flex flex-col gap-2">
        {BUSINESS_TYPES.map((kind) => (
          <li key={kind.id}>
            <Offer kind={kind} />
          </li>
        ))}
      </ul>
    </>
  );
}

/**
 * A week of exactly 0 gets the `up` border, as a new business has before its first week. The
 * border sits at the inline start, so it changes sides in languages written from right to left.
 */
function Asset({ business }: { business: Business }) {
  const { id, name, balance, weeklyChange } = business;
  const { icon, colour } = businessKind(business);
  return (
    <button
      type="button"
      class="card flex w-full items-center gap-3 border-s-4! text-start"
      style={{ borderInlineStartColor: `var(--color-${weeklyChange >= 0 ? 'up' : 'down'})` }}
      onClick={() => open('business-detail', { id })}
    >
      <Icon name={icon} class="w-8 shrink-0 text-center text-[22px]" style={{ color: colour }} />
      <span class="min-w-0 flex-1">
        <b dir="auto" class="block truncate">
          {name}
        </b>
        <span class="small">Bal: {formatMoney(balance)}</span>
      </span>
      <span class="text-end">
        <b class={`block ${toneOf(weeklyChange)}`}>{withSign(weeklyChange)}</b>
        <span class="small">Last Week</span>
      </span>
    </button>
  );
}

function Offer({ kind }: { kind: BusinessKind }) {
  const { name, icon, colour, risk, cost } = kind;
  // Nothing is paid here. The price is checked before the card opens, and `confirmBuyBusiness`
  // pays by the same `foundingPrice` once the player confirms.
  const buy = () => {
    checkPrice(foundingPrice(kind));
    showModal(`Purchase ${name}?`, PurchaseCard, { kind });
  };
  return (
    <button type="button" class="card flex w-full items-center gap-3 text-start" onClick={buy}>
      <Icon name={icon} class="w-8 shrink-0 text-center text-[22px]" style={{ color: colour }} />
      <span class="min-w-0 flex-1">
        <b class="block">{name}</b>
        <span class="small">
          <RiskWord risk={risk} />
        </span>
      </span>
      <span class="text-end">
        <b class="block">{formatCompact(cost)}</b>
        <span class="small">Entry Cost</span>
      </span>
    </button>
  );
}

function PurchaseCard({ kind }: { kind: BusinessKind }) {
  // The function runs for the first drawing only, so later redraws keep what the player has typed.
  // If the field is emptied, `confirmBuyBusiness` supplies a name.
  const [name, setName] = useState(() => inLanguage(`My ${kind.name}`));
  // Buying comes before closing. If the payment is refused with an exception, `closeModal` isn't
  // reached and the card stays open with the typed name.
  const buy = () => {
    confirmBuyBusiness(kind, name);
    closeModal();
  };
  return (
    <div class="text-center">
      <img
        src={`assets/businesses/${kind.id}.svg`}
        alt=""
        draggable={false}
        class="mb-4 aspect-[2/1] w-full rounded-tile object-cover"
      />
      <p class="mb-4 text-ink-2">
        {sentence`Are you sure you want to invest ${<b class="text-ink">{formatMoney(kind.cost)}</b>} in this business?`}
      </p>
      <input
        type="text"
        dir="auto"
        aria-label="Name"
        placeholder="Name your business..."
        class="mb-4 min-h-12 w-full rounded-tile border border-line bg-stage px-4 text-center text-[17px]"
        value={name}
        onInput={({ currentTarget }) => setName(currentTarget.value)}
      />
      <MainButton onClick={buy}>CONFIRM PURCHASE</MainButton>
    </div>
  );
}

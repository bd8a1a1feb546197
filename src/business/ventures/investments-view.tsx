import { useState } from 'preact/hooks';
import { businessesWorth } from '../../common/holdings';
import { whyNotPay } from '../../common/price';
import { formatMoney } from '../../core/format';
import { open } from '../../core/page';
import type { Business } from '../../core/record/business';
import { whyNot } from '../../core/refusal';
import { state } from '../../core/state';
import { BUSINESS_TYPES, type BusinessKind, businessKind } from '../../data/business-kinds.data';
import { inLanguage } from '../../i18n/in-language';
import { sentence } from '../../i18n/sentence';
import { closeBottomSheet, openSheet } from '../../shell/overlays/sheet';
import { MainButton } from '../../ui/main-button';
import { ScreenHeader } from '../../ui/screen-header';
import { SectionTitle } from '../../ui/section-title';
import { SegmentedTabs } from '../../ui/segmented-tabs';
import { useLive } from '../../ui/use-live';
import { MarketTab } from '../exchange/market-tab';
import { Percent, toneOf } from '../exchange/percent';
import { changeOf, pricesOf } from '../exchange/shares';
import { STOCKS } from '../exchange/stocks.data';
import { Trend } from '../finance/trend';
import { BusinessPicture } from './business-picture';
import { investTab } from './hub';
import { RiskWord } from './risk-word';
import { allCollectable, checkFounding, collectAll, confirmBuyBusiness, foundingPrice } from './ventures';

const TABS = [
  ['businesses', 'Businesses'],
  ['stocks', 'Stock Market'],
] as const;

/** Businesses and shares. */
export function InvestmentsView() {
  const tab = useLive(investTab);
  const profit = allCollectable();
  return (
    <div class="flex h-full flex-col bg-night">
      <ScreenHeader title="Investments" />
      <ul
        id="stock-ticker"
        aria-label="Stock prices"
        // biome-ignore lint/a11y/noNoninteractiveTabindex: keys scroll what they can reach
        tabIndex={0}
        class="side-scroll mx-0! shrink-0 py-2"
      >
        {STOCKS.map((stock) => (
          <li key={stock.id} class="shrink-0 text-[13px]">
            {stock.id} <Percent change={changeOf(pricesOf(stock))} />
          </li>
        ))}
      </ul>
      <div class="px-edge py-2">
        <SegmentedTabs label="Investments" tabs={TABS} current={tab} onChange={investTab.set} />
      </div>
      <div key={tab} class="min-h-0 flex-1 overflow-y-auto px-edge pb-6">
        {tab === 'stocks' ? <MarketTab /> : <Businesses />}
      </div>
      {tab === 'businesses' && profit > 0 && (
        <div class="px-edge pt-2 pb-[max(env(safe-area-inset-bottom),14px)]">
          <MainButton icon="sack-dollar" onClick={collectAll}>
            Collect {formatMoney(profit)}
          </MainButton>
        </div>
      )}
    </div>
  );
}

function Businesses() {
  const { investments, netWorthHistory } = state;
  const lifetime = investments.reduce((sum, { lifetimeProfit }) => sum + lifetimeProfit, 0);
  const weeks = netWorthHistory.slice(-24);
  return (
    <>
      <section class="card mt-3">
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
      <ul class="grid grid-cols-2 gap-2 large-text:grid-cols-1">
        {BUSINESS_TYPES.map((kind) => (
          <li key={kind.id} class="min-w-0">
            <Offer kind={kind} />
          </li>
        ))}
      </ul>
    </>
  );
}

function Asset({ business }: { business: Business }) {
  const { id, name, balance, weeklyChange } = business;
  return (
    <button
      type="button"
      class="card flex w-full items-center gap-3 overflow-hidden p-0! pr-4! text-start large-text:p-4!"
      onClick={() => open('business-detail', { id })}
    >
      <BusinessPicture kind={businessKind(business)} class="h-[76px] w-[92px] shrink-0 large-text:hidden" />
      <span class="min-w-0 flex-1">
        <b dir="auto" class="block truncate">
          {name}
        </b>
        <span class="small">Bal: {formatMoney(balance)}</span>
      </span>
      <span class="text-end">
        <b class={`block ${toneOf(weeklyChange)}`}>
          {weeklyChange >= 0 ? '+' : ''}
          {formatMoney(weeklyChange)}
        </b>
        <span class="small">Last Week</span>
      </span>
    </button>
  );
}

/** The picture keeps its full light even if the price is far away. */
function Offer({ kind }: { kind: BusinessKind }) {
  const obstacle = whyNot(() => checkFounding(kind)) ?? whyNotPay(foundingPrice(kind));
  const buy = () => {
    checkFounding(kind);
    if (!whyNotPay(foundingPrice(kind))) openSheet(`Purchase ${kind.name}?`, PurchaseSheet, { kind });
  };
  return (
    <button
      type="button"
      class="card flex h-full w-full flex-col overflow-hidden p-0! text-start"
      onClick={buy}
    >
      <BusinessPicture kind={kind} class="aspect-[8/5] w-full" />
      <span class="flex w-full flex-1 flex-col p-3">
        <b class="block leading-tight">{kind.name}</b>
        <span class="small mt-1 mb-2.5 block">
          <RiskWord risk={kind.risk} />
        </span>
        <span class={`figure mt-auto text-[20px] ${obstacle ? 'text-ink-3' : ''}`}>
          {formatMoney(kind.cost)}
        </span>
        <span class="small mt-1 block">{obstacle ?? 'Entry Cost'}</span>
      </span>
    </button>
  );
}

export function PurchaseSheet({ kind }: { kind: BusinessKind }) {
  const [name, setName] = useState(() => inLanguage(`My ${kind.name}`));
  const buy = () => {
    confirmBuyBusiness(kind, name);
    closeBottomSheet();
  };
  return (
    <div class="text-center">
      <BusinessPicture kind={kind} class="mb-4 aspect-[2/1] w-full rounded-tile" />
      <p class="mb-4 text-ink-2">
        {sentence`Are you sure you want to invest ${<b class="text-ink">{formatMoney(kind.cost)}</b>} in this business?`}
      </p>
      <input
        type="text"
        dir="auto"
        aria-label="Name"
        maxLength={40}
        placeholder="Name your business..."
        class="mb-4 min-h-12 w-full rounded-tile border border-line bg-stage px-4 text-center text-[17px]"
        value={name}
        onInput={({ currentTarget }) => setName(currentTarget.value)}
      />
      <MainButton onClick={buy}>CONFIRM PURCHASE</MainButton>
    </div>
  );
}

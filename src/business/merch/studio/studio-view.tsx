import type { ComponentChildren } from 'preact';
import { formatMoney, formatNumber } from '../../../core/format';
import { state } from '../../../core/state';
import { openSheet } from '../../../shell/overlays/sheet';
import { useLive } from '../../../ui/use-live';
import { Wizard } from '../../../ui/wizard';
import { inStoreMoney } from '../money';
import { DesignStep } from './design-step';
import { draft, type MerchDraft } from './draft';
import { runCost } from './launch';
import { LinkStep } from './link-step';
import { PriceStep } from './price-step';
import { PriceSummary } from './price-summary';
import { ReviewStep } from './review-step';
import { TypeStep } from './type-step';
import { STEPS, studio } from './visit';

const PANELS: readonly ((props: { product: MerchDraft }) => ComponentChildren)[] = [
  TypeStep,
  DesignStep,
  PriceStep,
  LinkStep,
  ReviewStep,
];

/** By the step that the player leaves. */
const ONWARD = ['', 'Continue to design', 'Continue to price', 'Continue to link', 'Continue to review'];

/** The studio, in which the player makes a product in five steps. Its cost and price are always visible. */
export function StudioView() {
  const product = useLive(draft);
  if (!product) return null;
  const at = studio.at(product);
  const { step } = at;
  const Panel = PANELS[step - 1]!;
  return (
    <Wizard
      {...at}
      title="The Merch Studio"
      steps={STEPS}
      id="merch-scroll"
      sums={<Sums product={product} />}
      onSums={() => openSheet('This product', Account)}
      next={ONWARD[step] ?? (product.isPreorder ? 'Start pre-orders' : 'Launch merch')}
    >
      <Panel product={product} />
    </Wizard>
  );
}

function Sums({ product }: { product: MerchDraft }) {
  const { cost, costEach } = runCost(product);
  const sums = [
    ['First run', cost < 100_000 ? `$${formatNumber(cost)}` : formatMoney(cost)],
    ['Price', `$${formatNumber(product.price)}`],
    ['Margin', inStoreMoney(product.price - costEach)],
  ] as const;
  return (
    <>
      {sums.map(([label, figure], place) => (
        <span key={label} class={place === 2 ? 'ml-auto text-right' : ''}>
          <span class="small block">{label}</span>
          <span
            class={`figure mt-1.5 block text-[19px] ${place === 0 && cost > state.cash ? 'text-down' : ''}`}
          >
            {figure}
          </span>
        </span>
      ))}
    </>
  );
}

function Account() {
  const product = useLive(draft);
  return product && <PriceSummary product={product} />;
}

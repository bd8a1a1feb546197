/*
 * Puts the studio together: the header, the progress, the panel of the current step and the main
 * button. StudioView follows the shared draft, asks studio for the position that belongs to it,
 * and picks the panel from PANELS by the name of the step. The panels get the product as their
 * only prop and write to the draft themselves, which brings the changes back here and renders
 * everything again.
 */
import type { FunctionComponent } from 'preact';
import { showToast } from '../../../core/page';
import { inSense } from '../../../i18n/in-language';
import { isApparel } from '../../../imaging/products/look';
import { Icon } from '../../../ui/icon';
import { ProgressBar } from '../../../ui/progress-bar';
import { useLive } from '../../../ui/use-live';
import { Wizard } from '../../../ui/wizard';
import { ApparelDesign } from './clothes/apparel-design';
import { draft, type MerchDraft } from './draft';
import { LinkStep } from './link-step';
import { PackDesign } from './pack-design';
import { PriceStep } from './price-step';
import { ReviewStep } from './review-step';
import css from './studio.module.css';
import { TypeStep } from './type-step';
import { STEPS, type Step, studio } from './visit';

/**
 * Must stand above PANELS, which reads this constant as soon as the module loads.
 */
const DesignStep = ({ product }: { product: MerchDraft }) =>
  isApparel(product.type) ? <ApparelDesign product={product} /> : <PackDesign product={product} />;

/**
 * The Record type demands a panel for each Step, so a new step does not compile until it has one.
 */
const PANELS: Record<Step, FunctionComponent<{ product: MerchDraft }>> = {
  Type: TypeStep,
  Design: DesignStep,
  Price: PriceStep,
  Link: LinkStep,
  Review: ReviewStep,
};

/** The text of the main button. On the last step, it launches the product. */
const ONWARD: Record<Exclude<Step, 'Review'>, string> = {
  Type: 'Continue to design',
  Design: 'Continue to price',
  Price: 'Continue to link',
  Link: 'Continue to review',
};

/** The studio, in which the player makes a product in five steps. */
export function StudioView() {
  const product = useLive(draft);
  // Without a draft there is nothing to show. The hook has to stay above this return, since hooks
  // must run in the same order on each render.
  if (!product) return null;
  // onBack is taken out because the back button sits in the Header; the rest is spread into the
  // Wizard.
  const { onBack, ...at } = studio.at(product);
  const { step, name } = at;
  // Each step has its own component, so Preact discards the old panel and its local state when the
  // step changes. What must survive belongs in the draft.
  const Panel = PANELS[name];
  const launch = product.isPreorder ? 'Start pre-orders' : 'Launch merch';
  return (
    <Wizard
      {...at}
      header={<Header name={name} onBack={onBack} />}
      progress={<Progress step={step} />}
      id="merch-scroll"
      next={name === 'Review' ? launch : ONWARD[name]}
      obstacle={studio.obstacle(product)}
    >
      <Panel product={product} />
    </Wizard>
  );
}

const help = () =>
  showToast(
    'Create merch',
    'Pick a product, add artwork, set price and stock, then review your launch.',
    'info',
  );

const Header = ({ name, onBack }: { name: Step; onBack: () => void }) => (
  <header class={`bar-text ${css.header}`}>
    <button type="button" aria-label="Back" onClick={onBack}>
      <Icon name="chevron-left" />
    </button>
    <div class="min-w-0 text-center">
      <p class="label">THE MERCH STUDIO</p>
      <h1 class="title">{inSense(name, 'to music')}</h1>
    </div>
    <button type="button" aria-label="Help" onClick={help}>
      ?
    </button>
  </header>
);

/**
 * Pads to two digits: 3 becomes '03'.
 */
const twoDigits = (step: number): string => String(step).padStart(2, '0');

function Progress({ step }: { step: number }) {
  // Steps count from 1, while the list starts at 0. At step 2 the slice begins with the second
  // name, and the third is announced as next. On the last step next is undefined, and that text is
  // dropped.
  const [now, next] = STEPS.slice(step - 1);
  return (
    <section aria-label="Creation progress">
      <p class="small flex items-baseline justify-between">
        <span>
          <b class="figure text-[19px] text-ink">{twoDigits(step)}</b> / {twoDigits(STEPS.length)}
        </span>
        <span>
          <b class="text-ink">{now && inSense(now, 'to music')}</b>
          {next && ` · Next: ${inSense(next, 'to music')}`}
        </span>
      </p>
      <ProgressBar value={step / STEPS.length} class="mt-2" />
    </section>
  );
}

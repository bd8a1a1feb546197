/*
 * Sums up the draft before launch and lets the player turn it into a pre-order. The facts are
 * worked out afresh from the product on each render, with costs from runCost and the price from
 * settled. Apart from the pre-order settings, which are written to the draft, nothing is edited
 * here: the button beside the title leads back to the Design step.
 */
import { counted } from '../../../common/counted';
import { whyNot } from '../../../core/refusal';
import { MERCH_TYPES } from '../../../data/merch-types';
import { inSense } from '../../../i18n/in-language';
import { Barcode } from '../../../imaging/products/barcode-picture';
import { Chip } from '../../../ui/chip';
import { FactList } from '../../../ui/fact-list';
import { SectionTitle } from '../../../ui/section-title';
import { SheetRow } from '../../../ui/sheet-row';
import { Switch } from '../../../ui/switch';
import { inStoreMoney } from '../money';
import { draft, type MerchDraft } from './draft';
import { checkDesign, runCost, settled } from './launch';
import { Stage } from './stage';
import { goToStep } from './visit';

/**
 * The waits on offer, in weeks. If preorderWeeks is a number outside this list, no chip is on.
 */
const WAITS = [1, 2, 3, 4, 6, 8];

export function ReviewStep({ product }: { product: MerchDraft }) {
  const { type, name, stock, linkedMusic, isPreorder, preorderWeeks } = product;
  const { kind, short } = MERCH_TYPES[type];
  const { cost, costEach } = runCost(product);
  // The chosen pressing comes first, then the edition type, then 'Classic'. The row that uses it
  // is added only for records, by spreading either one fact or an empty list.
  const pressing = product.pressingStyle ?? product.editionType ?? 'Classic';
  // The sale price shown is the one from settled, not the number in the draft, so the player sees
  // the price after that step. The check is passed to whyNot as a function, so that whyNot runs it
  // and its result decides whether the warning appears. The weeks are shown only for a pre-order,
  // and the switch passes on isPreorder alone, without touching the chosen wait.
  return (
    <>
      <Stage product={product} />
      <SectionTitle
        title="Review details"
        aside={
          <button type="button" class="finger font-[680] text-violet" onClick={() => goToStep('Design')}>
            Edit design
          </button>
        }
      />
      <p class="text-ink-2">Check your product before publishing.</p>
      <FactList
        class="card mt-3 py-1"
        facts={[
          ['Product', short],
          ['Name', name],
          ...(kind === 'record' ? [['Pressing', inSense(pressing, 'a pressing')] as const] : []),
          ['Sale price', inStoreMoney(settled(product).price)],
          ['Initial stock', counted(stock, 'unit')],
          ['Music link', linkedMusic ?? inSense('None', 'a link')],
          ['Production upfront', inStoreMoney(cost)],
          ['Effective unit cost', inStoreMoney(costEach)],
        ]}
      />
      <figure class="mx-auto mt-5 w-44 text-center">
        <Barcode of={product} />
        <figcaption class="small mt-1.5">Product barcode · generated for this release</figcaption>
      </figure>
      {whyNot(() => checkDesign(product)) && (
        <p class="mt-3 text-down">Picture disc needs its own image. Go back to Design to upload one.</p>
      )}
      <div class="card mt-4 py-0">
        <SheetRow
          value="Pre-order launch"
          line="Take pre-orders now; make the item active later."
          trailing={
            <Switch
              id="mc3-preorder"
              label="Pre-order launch"
              isOn={isPreorder}
              onChange={(isOn) => draft.change({ isPreorder: isOn })}
            />
          }
        />
        {isPreorder && (
          <div class="pb-4">
            <p class="label mb-2">Launch after</p>
            <div class="flex flex-wrap gap-2">
              {WAITS.map((weeks) => (
                <Chip
                  key={weeks}
                  isOn={weeks === preorderWeeks}
                  onClick={() => draft.change({ preorderWeeks: weeks })}
                >
                  {weeks} {weeks === 1 ? 'week' : 'weeks'}
                </Chip>
              ))}
            </div>
          </div>
        )}
      </div>
    </>
  );
}

import { energyCost } from '../../../core/energy';
import { formatNumber } from '../../../core/format';
import { whyNot } from '../../../core/refusal';
import { MERCH_TYPES } from '../../../data/merch-types';
import { Barcode } from '../../../imaging/products/barcode-picture';
import { Chip } from '../../../ui/chip';
import { FactList } from '../../../ui/fact-list';
import { SectionTitle } from '../../../ui/section-title';
import { SheetRow } from '../../../ui/sheet-row';
import { Switch } from '../../../ui/switch';
import { SIGNING_ENERGY } from '../editions';
import { changeDraft, type MerchDraft } from './draft';
import { checkDesign, runCost } from './launch';
import { Stage } from './stage';

const WAITS = [1, 2, 3, 4, 6, 8];

export function ReviewStep({ product }: { product: MerchDraft }) {
  const { type, name, price, stock, linkedMusic, pressingStyle, isPreorder, preorderWeeks, signed, limited } =
    product;
  const { kind, short } = MERCH_TYPES[type];
  const { cost, costEach } = runCost(product);
  const edition = signed && limited ? 'Signed and limited' : signed ? 'Signed' : limited && 'Limited';
  const warning = whyNot(() => checkDesign(product));
  return (
    <>
      <Stage product={product} />
      <SectionTitle
        title="Review details"
        aside={
          <button
            type="button"
            class="finger font-[680] text-violet"
            onClick={() => changeDraft({ step: 2 })}
          >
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
          ...(kind === 'record' ? [['Pressing', pressingStyle ?? 'Classic'] as const] : []),
          ...(edition ? [['Edition', edition] as const] : []),
          ['Sale price', `$${formatNumber(price)}`],
          ['Initial stock', `${formatNumber(stock)} units`],
          ['Music link', linkedMusic ?? 'None'],
          ['Production upfront', `$${formatNumber(cost)}`],
          ...(signed && energyCost(SIGNING_ENERGY) > 0
            ? [['Signing', `${SIGNING_ENERGY} energy`] as const]
            : []),
          ['Effective unit cost', `$${formatNumber(costEach)}`],
        ]}
      />
      {warning && <p class="mt-3 text-down">{warning}. Go back to Design to upload one.</p>}
      <div class="card mt-4 py-0">
        <SheetRow
          value="Pre-order launch"
          line="Take pre-orders now; make the item active later."
          trailing={
            <Switch
              id="mc3-preorder"
              label="Pre-order launch"
              isOn={isPreorder}
              onChange={(isOn) => changeDraft({ isPreorder: isOn })}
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
                  onClick={() => changeDraft({ preorderWeeks: weeks })}
                >
                  {weeks} {weeks === 1 ? 'week' : 'weeks'}
                </Chip>
              ))}
            </div>
          </div>
        )}
      </div>
      <figure class="mx-auto mt-5 w-44 text-center">
        <Barcode of={product} />
        <figcaption class="small mt-1.5">Product barcode · generated for this release</figcaption>
      </figure>
    </>
  );
}

/*
 * Lets the player set the name, price, stock and edition of the draft while the resulting costs
 * are shown. PriceStep writes each change to the shared draft, and the new values come back
 * through the product prop to PriceSummary and EditionRows. The costs are worked out from the
 * product with runCost on each render, so no total is stored that could go stale.
 */
import type { PackDesign } from '../../../core/record/merch';
import { state } from '../../../core/state';
import { MERCH_TYPES } from '../../../data/merch-types';
import { inSense } from '../../../i18n/in-language';
import { Chip } from '../../../ui/chip';
import { FactList } from '../../../ui/fact-list';
import { NumberField } from '../../../ui/number-field';
import { PlainButton } from '../../../ui/plain-button';
import { SectionTitle } from '../../../ui/section-title';
import { SheetRow } from '../../../ui/sheet-row';
import { Switch } from '../../../ui/switch';
import { TextField } from '../../../ui/text-field';
import { inStoreMoney } from '../money';
import { draft, type MerchDraft, setVinylFormat } from './draft';
import { runCost, settled } from './launch';
import { Stage } from './stage';
import { goToStep } from './visit';

export function PriceStep({ product }: { product: MerchDraft }) {
  const { type, name, price, stock } = product;
  // The draft holds 0 where the number fields work with null. A price or stock of 0 is passed on
  // as null, and a null from the field is stored as 0, so the sums in PriceSummary still get a
  // number when the player clears a field.
  return (
    <>
      <section class="card flex items-center gap-4">
        <div class="w-28 shrink-0">
          <Stage product={product} isSmall />
        </div>
        <div class="min-w-0 flex-1">
          <h2 class="title">{MERCH_TYPES[type].short}</h2>
          <p class="small mt-1 mb-3">Production cost {inStoreMoney(runCost(product).cost)} upfront</p>
          <PlainButton onClick={() => goToStep('Design')}>View design</PlainButton>
        </div>
      </section>
      <SectionTitle title="Pricing & inventory" />
      <p class="mb-3 text-ink-2">
        Set your price and first production run. Manufacturing is paid when you launch.
      </p>
      <TextField
        id="merch-name"
        label="Product name"
        placeholder="Product name"
        isOneLine
        longest={80}
        value={name}
        onChange={(typed) => draft.change({ name: typed })}
      />
      <div class="mt-3 flex gap-3">
        <NumberField
          id="merch-price"
          label="Sale price ($)"
          value={price || null}
          allowsParts
          onChange={(typed) => draft.change({ price: typed ?? 0 })}
        />
        <NumberField
          id="merch-stock"
          label="Initial stock"
          value={stock || null}
          onChange={(typed) => draft.change({ stock: typed ?? 0 })}
        />
      </div>
      <div class="card mt-4">
        <PriceSummary product={product} />
      </div>
      <EditionRows product={product} />
    </>
  );
}

/** What the first run costs, and what is left of the price of each unit. */
function PriceSummary({ product }: { product: MerchDraft }) {
  // The cost covers the whole run and is marked 'down' only when it exceeds state.cash; a run that
  // costs exactly the cash at hand is not marked.
  const { cost, costEach } = runCost(product);
  // The price at which it would be launched. Without one, each unit is a loss.
  const margin = (product.price > 0 ? settled(product).price : 0) - costEach;
  // The margin is rounded by its size and then given its sign back, so halves move away from zero:
  // -2.5 becomes -3, where Math.round alone would give -2. The colour follows the unrounded
  // margin, so -0.3 is marked 'down' although its amount rounds to zero, and a margin of exactly 0
  // is 'up'.
  return (
    <>
      <FactList
        class=""
        facts={[
          ['Manufacturing upfront', inStoreMoney(cost), cost > state.cash ? 'down' : undefined],
          ['Effective cost / unit', inStoreMoney(costEach)],
          [
            'Margin if sold / unit',
            inStoreMoney(Math.sign(margin) * Math.round(Math.abs(margin))),
            margin < 0 ? 'down' : 'up',
          ],
        ]}
      />
      <p class="small mt-2">
        Unit cost includes the setup fee spread across this initial run. Revenue is not guaranteed; demand
        depends on fan interest, price, and promotion.
      </p>
    </>
  );
}

/**
 * The first value goes into the draft, the second is shown on the chip. The type ties the first to
 * the formats that PackDesign allows.
 */
const FORMATS: readonly (readonly [PackDesign['vinylFormat'], string])[] = [
  ['single', '1 record'],
  ['double', '2 records'],
  ['triple', '3 records'],
  ['quad', '4 records'],
];

/**
 * The first value is the name of a draft field. Without `as const` it would be a plain string, and
 * product[field] would no longer type-check.
 */
const SWITCHES = [
  ['limited', 'Limited Edition', 'Creates scarcity and raises demand'],
  ['signed', 'Signed Edition', 'Autographed — premium price & higher resale'],
] as const;

/** What makes the product special. */
function EditionRows({ product }: { product: MerchDraft }) {
  // The two switches are independent, so a product can be limited and signed at once, and a field
  // that was never set counts as off. The number of records is offered for the type 'vinyl' alone,
  // and is changed through setVinylFormat instead of draft.change.
  return (
    <div class="card mt-4 py-0">
      {SWITCHES.map(([field, name, line]) => (
        <SheetRow
          key={field}
          value={name}
          line={line}
          trailing={
            <Switch
              label={name}
              isOn={product[field] ?? false}
              onChange={(isOn) => draft.change({ [field]: isOn })}
            />
          }
        />
      ))}
      {product.type === 'vinyl' && (
        <div class="py-3.5">
          <b class="font-[620]">{inSense('Records', 'vinyl')}</b>
          <div class="mt-2.5 flex flex-wrap gap-2">
            {FORMATS.map(([format, label]) => (
              <Chip key={format} isOn={format === product.vinylFormat} onClick={() => setVinylFormat(format)}>
                {label}
              </Chip>
            ))}
          </div>
        </div>
      )}
    </div>
  );
}

import { MERCH_TYPES } from '../../../data/merch-types';
import { NumberField } from '../../../ui/number-field';
import { PlainButton } from '../../../ui/plain-button';
import { SectionTitle } from '../../../ui/section-title';
import { TextField } from '../../../ui/text-field';
import { inStoreMoney } from '../money';
import { changeDraft, type MerchDraft } from './draft';
import { EditionRows } from './edition-rows';
import { runCost } from './launch';
import { PriceSummary } from './price-summary';
import { Stage } from './stage';

export function PriceStep({ product }: { product: MerchDraft }) {
  const { type, name, price, stock } = product;
  return (
    <>
      <section class="card flex items-center gap-4">
        <div class="w-28 shrink-0">
          <Stage product={product} isSmall />
        </div>
        <div class="min-w-0 flex-1">
          <h2 class="title">{MERCH_TYPES[type].short}</h2>
          <p class="small mt-1 mb-3">Production cost {inStoreMoney(runCost(product).cost)} upfront</p>
          <PlainButton onClick={() => changeDraft({ step: 2 })}>View design</PlainButton>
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
        longest={80}
        value={name}
        onChange={(typed) => changeDraft({ name: typed })}
      />
      <div class="mt-3 flex gap-3">
        <NumberField
          id="merch-price"
          label="Sale price ($)"
          value={price || null}
          allowsParts
          onChange={(typed) => changeDraft({ price: typed ?? 0 })}
        />
        <NumberField
          id="merch-stock"
          label="Initial stock"
          value={stock || null}
          onChange={(typed) => changeDraft({ stock: typed ?? 0 })}
        />
      </div>
      <div class="card mt-4">
        <PriceSummary product={product} />
      </div>
      <EditionRows product={product} />
    </>
  );
}

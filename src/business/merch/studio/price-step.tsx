import { NumberField } from '../../../ui/number-field';
import { SectionTitle } from '../../../ui/section-title';
import { TextField } from '../../../ui/text-field';
import { highestPrice } from '../prices';
import { changeDraft, type MerchDraft } from './draft';
import { EditionRows } from './edition-rows';
import { PriceSummary } from './price-summary';
import { Stage } from './stage';

export function PriceStep({ product }: { product: MerchDraft }) {
  const { type, name, price, stock } = product;
  return (
    <>
      <Stage product={product} isSmall />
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
          most={highestPrice(type)}
          onChange={(typed) => changeDraft({ price: typed ?? 0 })}
        />
        <NumberField
          id="merch-stock"
          label="Initial stock"
          value={stock || null}
          onChange={(typed) => changeDraft({ stock: typed ?? 0 })}
        />
      </div>
      <EditionRows product={product} />
      <div class="card mt-4">
        <PriceSummary product={product} />
      </div>
    </>
  );
}

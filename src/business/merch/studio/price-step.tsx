import { formatNumber } from '../../../core/format';
import { Chip } from '../../../ui/chip';
import { SectionTitle } from '../../../ui/section-title';
import { TextField } from '../../../ui/text-field';
import { AmountField } from '../amount-field';
import { changeDraft, type MerchDraft } from './draft';
import { OutlookRows } from './outlook-rows';
import { Stage } from './stage';

const RUNS = [50, 100, 250, 500, 1_000];

/** Cost, price and likely demand stand together: each change shows what it does. */
export function PriceStep({ product }: { product: MerchDraft }) {
  const { name, price, stock } = product;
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
        <AmountField
          id="merch-price"
          label="Sale price ($)"
          longest={4}
          value={price}
          onChange={(typed) => changeDraft({ price: typed })}
        />
        <AmountField
          id="merch-stock"
          label="Initial stock"
          value={stock}
          onChange={(typed) => changeDraft({ stock: typed })}
        />
      </div>
      <div class="mt-3 mb-5 flex flex-wrap gap-2">
        {RUNS.map((run) => (
          <Chip key={run} isOn={run === stock} onClick={() => changeDraft({ stock: run })}>
            {formatNumber(run)}
          </Chip>
        ))}
      </div>
      <div class="rounded-card border border-line bg-stage p-4">
        <OutlookRows product={product} />
      </div>
    </>
  );
}

import { energyCost } from '../../../core/energy';
import { formatNumber } from '../../../core/format';
import type { PackDesign } from '../../../core/record/merch';
import { inSense } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { Chip } from '../../../ui/chip';
import { SheetRow } from '../../../ui/sheet-row';
import { Switch } from '../../../ui/switch';
import { mostCopies, SIGNING_ENERGY, suggestedPrice } from '../editions';
import { changeDraft, hasOwnPrice, type MerchDraft } from './draft';

type Edition = Partial<Pick<MerchDraft, 'limited' | 'signed' | 'vinylFormat'>>;

/** Changes the edition. The price follows unless the player has typed one, and the run gets no larger than allowed. */
function changeEdition(product: MerchDraft, fields: Edition): void {
  const next = { ...product, ...fields };
  changeDraft({
    ...fields,
    price: hasOwnPrice(product) ? product.price : suggestedPrice(next),
    stock: Math.min(product.stock, mostCopies(next)),
  });
}

const ALBUMS: readonly (readonly [PackDesign['vinylFormat'], string])[] = [
  ['single', '1 record'],
  ['double', '2 records'],
  ['triple', '3 records'],
  ['quad', '4 records'],
];

/** What makes the product special. */
export function EditionRows({ product }: { product: MerchDraft }) {
  const { type, limited = false, signed = false, vinylFormat } = product;
  const energy = energyCost(SIGNING_ENERGY);
  const once = (edition: Edition): string =>
    sentence`${formatNumber(mostCopies(edition))} copies at most, never again.`;
  return (
    <div class="card mt-4 py-0">
      <SheetRow
        value="Limited"
        line={once({ limited: true })}
        trailing={
          <Switch
            label="Limited"
            isOn={limited}
            onChange={(isOn) => changeEdition(product, { limited: isOn })}
          />
        }
      />
      <SheetRow
        value="Signed"
        line={[once({ signed: true }), ...(energy > 0 ? [sentence`It takes ${energy} energy.`] : [])].join(
          ' ',
        )}
        trailing={
          <Switch
            label="Signed"
            isOn={signed}
            onChange={(isOn) => changeEdition(product, { signed: isOn })}
          />
        }
      />
      {type === 'vinyl' && (
        <div class="py-3.5">
          <b class="font-[620]">{inSense('Records', 'vinyl')}</b>
          <p class="small mt-0.5 mb-2.5">More records cost more to press, and fans pay more for them.</p>
          <div class="flex flex-wrap gap-2">
            {ALBUMS.map(([format, label]) => (
              <Chip
                key={format}
                isOn={format === vinylFormat}
                onClick={() => changeEdition(product, { vinylFormat: format })}
              >
                {label}
              </Chip>
            ))}
          </div>
        </div>
      )}
    </div>
  );
}

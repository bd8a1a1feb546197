import type { PackDesign } from '../../../core/record/merch';
import { inSense } from '../../../i18n/in-language';
import { Chip } from '../../../ui/chip';
import { SheetRow } from '../../../ui/sheet-row';
import { Switch } from '../../../ui/switch';
import { changeDraft, type MerchDraft } from './draft';

/** Albums on several records, with the price that the studio suggests for them. */
const SETS: Record<PackDesign['vinylFormat'], readonly [label: string, price: number]> = {
  single: ['1 record', 40],
  double: ['2 records', 65],
  triple: ['3 records', 90],
  quad: ['4 records', 120],
};
const FORMATS = Object.keys(SETS) as PackDesign['vinylFormat'][];

/** The price follows unless the player has typed one. */
function chooseSet({ vinylFormat, price }: MerchDraft, next: PackDesign['vinylFormat']): void {
  const isSuggested = price === SETS[vinylFormat][1];
  changeDraft({ vinylFormat: next, price: isSuggested ? SETS[next][1] : price });
}

const SWITCHES = [
  ['limited', 'Limited Edition', 'Creates scarcity and raises demand'],
  ['signed', 'Signed Edition', 'Autographed — premium price & higher resale'],
] as const;

/** What makes the product special. */
export function EditionRows({ product }: { product: MerchDraft }) {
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
              onChange={(isOn) => changeDraft({ [field]: isOn })}
            />
          }
        />
      ))}
      {product.type === 'vinyl' && (
        <div class="py-3.5">
          <b class="font-[620]">{inSense('Records', 'vinyl')}</b>
          <div class="mt-2.5 flex flex-wrap gap-2">
            {FORMATS.map((format) => (
              <Chip
                key={format}
                isOn={format === product.vinylFormat}
                onClick={() => chooseSet(product, format)}
              >
                {SETS[format][0]}
              </Chip>
            ))}
          </div>
        </div>
      )}
    </div>
  );
}

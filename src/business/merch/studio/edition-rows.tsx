/*
 * Lists the switches for special editions and, for vinyl alone, the choice of how many records
 * there are. What is on or selected is read from `product`.
 */
import type { PackDesign } from '../../../core/record/merch';
import { inSense } from '../../../i18n/in-language';
import { Chip } from '../../../ui/chip';
import { SheetRow } from '../../../ui/sheet-row';
import { Switch } from '../../../ui/switch';
import { changeDraft, type MerchDraft, setVinylFormat } from './draft';

/**
 * The chips go through `setVinylFormat` because the price may move as well: from one record to
 * two, a suggested 40 becomes 65, but a typed 50 stays.
 */
const FORMATS: readonly (readonly [PackDesign['vinylFormat'], string])[] = [
  ['single', '1 record'],
  ['double', '2 records'],
  ['triple', '3 records'],
  ['quad', '4 records'],
];

/**
 * The first entry is the name of a field of the product, and `as const` keeps it exact enough to
 * index `product`. A field that isn't set shows as off.
 */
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

import { isEnergyUnlimited } from '../../../core/energy';
import { formatNumber } from '../../../core/format';
import type { Project } from '../../../core/record/project';
import { sentence } from '../../../i18n/sentence';
import { counted } from '../../../music/catalog/counted';
import { Chip } from '../../../ui/chip';
import { NumberField } from '../../../ui/number-field';
import { SectionTitle } from '../../../ui/section-title';
import { pressingType } from '../pressing-types.data';
import { RECORD_PRICES } from '../prices';
import { draft, type VinylDraft } from './draft';
import { LEAD_TIMES, plan, QUANTITIES, SIGNED } from './press';

/** How many, for how much, and when. */
export function PressStep({ made, album }: { made: VinylDraft; album: Project }) {
  const { copies, price } = plan(made, album);
  const { unitCost, setupCost, name } = pressingType(made.editionType);
  const extras = made.entries.filter(({ kind }) => kind !== 'song').length;
  return (
    <>
      <SectionTitle title="Manufacturing quantity" />
      <div class="flex flex-wrap gap-1.5 [&>button]:px-[9px]">
        {QUANTITIES.map((quantity) => (
          <Chip key={quantity} isOn={quantity === copies} onClick={() => draft.change({ quantity })}>
            {formatNumber(quantity)}
          </Chip>
        ))}
      </div>
      <p class="small mt-2">
        {sentence`Each copy costs $${unitCost.toFixed(2)}, plus $${formatNumber(setupCost)} for the setup.`}
        {name === SIGNED &&
          (isEnergyUnlimited()
            ? ' You can sign 500 at most, one pressing a week.'
            : ' You can sign 500 at most, one pressing a week. It takes 20 energy.')}
      </p>
      <SectionTitle title="Retail price" />
      <NumberField
        id="vinyl-price"
        label="Dollars, from 10 to 500"
        value={made.price}
        usual={price}
        least={RECORD_PRICES[0]}
        most={RECORD_PRICES[1]}
        onChange={(typed) => draft.change({ price: typed })}
      />
      <p class="small mt-2">
        The normal vinyl market price is about $40. Higher prices reduce weekly demand unless the edition is
        signed or limited.
      </p>
      <SectionTitle title="Physical release date" />
      <div class="flex flex-wrap gap-2">
        <Chip isOn={made.releaseMode === 'now'} onClick={() => draft.change({ releaseMode: 'now' })}>
          Release now
        </Chip>
        <Chip
          isOn={made.releaseMode === 'preorder'}
          onClick={() => draft.change({ releaseMode: 'preorder' })}
        >
          Open pre-orders
        </Chip>
      </div>
      {made.releaseMode === 'preorder' && (
        <>
          <p class="small mt-4 mb-2">Weeks until release</p>
          <div class="flex flex-wrap gap-2">
            {LEAD_TIMES.map((weeks) => (
              <Chip
                key={weeks}
                isOn={weeks === made.weeksOut}
                onClick={() => draft.change({ weeksOut: weeks })}
              >
                {counted(weeks, 'week')}
              </Chip>
            ))}
          </div>
        </>
      )}
      <p class="small mt-5">
        {extras > 0 && `${counted(extras, 'bonus track')} you can't stream. `}
        Every copy sold counts toward the album's plaques.
      </p>
    </>
  );
}

/*
 * Draws the last step of the studio, where the player sets quantity, price and release date.
 * Nothing is kept here: each control writes to the shared draft, and the new draft comes back in
 * as a prop. The summary below works out its figures with the same functions that the purchase
 * uses, so cost shown and cost paid agree.
 */
import { formatCompact, formatNumber } from '../../../core/format';
import type { Project } from '../../../core/record/project';
import { sentence } from '../../../i18n/sentence';
import { Chip } from '../../../ui/chip';
import { FigureTile } from '../../../ui/figure-tile';
import { NumberField } from '../../../ui/number-field';
import { SectionTitle } from '../../../ui/section-title';
import { inWholeDollars } from '../money';
import { discColour, draft, type VinylDraft } from './draft';
import { LEAD_TIMES, plan, pressingPrice, QUANTITIES, SIGNED, USUAL_PRICE } from './press';
import { pressingType } from './pressing-types.data';
import css from './vinyl.module.css';

/**
 * The first text of each row is what the draft stores, and "as const" keeps it a literal type. The
 * word 'preorder' is also what the planning code compares with.
 */
const MODES = [
  ['now', 'Release now', 'Sales begin next simulation'],
  ['preorder', 'Open pre-orders', 'Launch in a later game week'],
] as const;

/** How many, for how much, and when. */
export function PressStep({ made, album }: { made: VinylDraft; album: Project }) {
  // This is the quantity after rounding down and with at least one copy. A chip lights up if it
  // equals that number, so a draft of 300 copies lights none.
  const { copies } = plan(made, album);
  const { unitCost, setupCost } = pressingType(made.editionType);
  // An emptied price field stores 0, shows as blank again, and is planned at the usual price. The
  // choice of weeks appears for pre-orders alone. Its value stays in the draft after a switch back
  // to "now", where the plan ignores it.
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
        {sentence`${inWholeDollars(unitCost)} per copy + ${inWholeDollars(setupCost)} setup. Stock is never created without paying its production cost.`}
      </p>
      <SectionTitle title="Retail price" />
      <NumberField
        id="vinyl-price"
        label="Dollars, from 10 to 500"
        value={made.price || null}
        allowsParts
        usual={USUAL_PRICE}
        onChange={(typed) => draft.change({ price: typed ?? 0 })}
      />
      <p class="small mt-2">
        The normal vinyl market price is about $40. Higher prices reduce weekly demand unless the edition is
        signed or limited.
      </p>
      <SectionTitle title="Physical release date" />
      <div class="grid grid-cols-2 gap-2 large-text:grid-cols-1">
        {MODES.map(([mode, name, line]) => (
          <button
            key={mode}
            type="button"
            aria-pressed={mode === made.releaseMode}
            class={css.mode}
            onClick={() => draft.change({ releaseMode: mode })}
          >
            <b class="block">{name}</b>
            <span class="small">{line}</span>
          </button>
        ))}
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
                {weeks} wk
              </Chip>
            ))}
          </div>
        </>
      )}
      <Summary made={made} copies={copies} />
    </>
  );
}

function Summary({ made, copies }: { made: VinylDraft; copies: number }) {
  // Taken from the found type and not from the draft, so an unknown type shows the name of the
  // first one.
  const { name } = pressingType(made.editionType);
  // Alternates count here as well as exclusives, just as they do for the quality of the finished
  // item.
  const extras = made.entries.filter(({ kind }) => kind !== 'song').length;
  // For 500 copies of Standard Black at $45, manufacturing is 1,200 + 6.5 × 500 = $4,450 and the
  // potential gross is $22,500. "Paid now" holds for pre-orders too, as the plant is paid when the
  // order is placed.
  const figures = [
    ['Copies', formatCompact(copies), name],
    ['Manufacturing', inWholeDollars(pressingPrice(made, copies).cash), 'Paid now'],
    ['Pressing', name, `${discColour(made)} vinyl`],
    ['Potential gross', inWholeDollars(copies * made.price), 'Before production cost'],
  ] as const;
  // The labels serve as keys, so they must differ from each other. The 20 energy in the text is
  // written by hand and has to follow the amount in the signing price.
  return (
    <>
      <SectionTitle title="Production summary" />
      <div class="grid grid-cols-2 gap-2">
        {figures.map(([label, figure, note]) => (
          <FigureTile key={label} label={label} figure={figure} note={note} />
        ))}
      </div>
      <p class="small mt-3">
        {name === SIGNED && 'Signing the pressing also costs 20 energy. '}
        {`${extras} bonus/alternate ${extras === 1 ? 'track' : 'tracks'}. Physical sales count as album certification units.`}
      </p>
    </>
  );
}

/*
 * Lets the player choose the country whose awards the directory shows. The choice goes into the
 * shared wish, which this sheet also reads live to mark the current row. A null country stands for
 * the general MIAA list.
 */
import { closeBottomSheet } from '../../shell/overlays/sheet';
import { SheetRow } from '../../ui/sheet-row';
import { useLive } from '../../ui/use-live';
import css from './certifications.module.css';
import { type CountryRow, changeWish, wish } from './directory';
import { LEVELS } from './ladder';

/** The countries with plaques, and how many each has. */
export function CountrySheet({ countries }: { countries: readonly CountryRow[] }) {
  const { country } = useLive(wish);
  // Choosing the current country again returns to the general list, and choosing the general row
  // gives null in any case. The level filter and the search start afresh, so they can't hide the
  // awards of the new country.
  const look = (code: string | null) => {
    changeWish({ country: code === country ? null : code, tierFilter: 'all', search: '' });
    closeBottomSheet();
  };
  return (
    <div class="pb-4">
      <SheetRow
        icon="earth-americas"
        value="General MIAA certifications"
        isChosen={country === null}
        onClick={() => look(null)}
      />
      {countries.map(({ code, name, flag, levels }) => (
        <div key={code} class={css.country} aria-current={code === country ? 'true' : undefined}>
          <span class="sign w-[38px] shrink-0 text-center text-[24px]">{flag}</span>
          <div class="min-w-0 flex-1">
            <SheetRow
              value={name}
              line={<Levels levels={levels} />}
              isChosen={code === country}
              onClick={() => look(code)}
            />
          </div>
        </div>
      ))}
      {countries.length === 0 && <p class="small py-4">No certifications yet in any country.</p>}
    </div>
  );
}

/**
 * Shows the levels in the reverse order of LEVELS and leaves out those without a plaque.
 */
const Levels = ({ levels }: Pick<CountryRow, 'levels'>) => (
  <span class="flex flex-wrap gap-x-2.5">
    {LEVELS.toReversed()
      .filter((level) => levels[level] > 0)
      .map((level) => (
        <span key={level} class={css.award} data-metal={level}>
          {levels[level]} {level}
        </span>
      ))}
  </span>
);

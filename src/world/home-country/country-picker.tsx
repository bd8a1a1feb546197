/*
 * Shows a searchable list of countries in a sheet and hands the chosen code back to the caller.
 * `openCountryPicker` is the general form, and `openCountrySelectorUI` uses it to move the career
 * through `relocate`. The search text lives in the component, so each newly opened sheet starts
 * with the full list.
 */
import { useState } from 'preact/hooks';
import { state } from '../../core/state';
import { closeBottomSheet, openSheet } from '../../shell/overlays/sheet';
import { Growing } from '../../ui/growing';
import { Icon } from '../../ui/icon';
import { SearchField } from '../../ui/search-field';
import { findCountries, relocate } from './home-country';

/** Lets the player choose a country in a sheet. `current` is marked, and `lineOf` gives each country a second line. */
export function openCountryPicker(
  title: string,
  current: string | undefined,
  onPick: (code: string) => void,
  lineOf?: (code: string) => string,
) {
  // The caller's action runs before the sheet closes. Callers therefore needn't close it
  // themselves.
  const pickAndClose = (code: string) => {
    onPick(code);
    closeBottomSheet();
  };
  openSheet(title, CountryPicker, { current, onPick: pickAndClose, lineOf });
}

/** Lets the player move to another country. */
export function openCountrySelectorUI(): void {
  openCountryPicker('Change Country', state.country, relocate);
}

interface CountryPickerProps {
  current?: string;
  /**
   * Receives the wrapped function from `openCountryPicker`, so a tap on a row also closes the
   * sheet.
   */
  onPick: (code: string) => void;
  lineOf?: (code: string) => string;
}

function CountryPicker({ current, onPick, lineOf }: CountryPickerProps) {
  const [query, setQuery] = useState('');
  // Worked out anew on each draw, so the list follows the typing. With `lineOf` the search also
  // covers the second line; without it, `findCountries` uses an empty one and names alone count.
  const found = findCountries(query, lineOf);
  return (
    <>
      <div class="list-top pb-0">
        <SearchField label="Search countries" value={query} onInput={setQuery} />
      </div>
      {/* Keeps the sheet at its full height, so that it doesn't jump when a search shortens the list. */}
      <ul id="country-selector-results" class="min-h-[70vh]">
        <Growing onePhone={20}>
          {found.map(({ code, name, flag }) => (
            <li key={code} class="border-line border-b last:border-0">
              <button
                type="button"
                aria-pressed={code === current}
                class="flex min-h-[52px] w-full py-1.5 items-center gap-3.5 text-left font-[620] active:opacity-60"
                onClick={() => onPick(code)}
              >
                <span class="sign w-7 text-center text-[24px] leading-none">{flag}</span>
                <span class="min-w-0 flex-1">
                  {name}
                  {lineOf && <span class="small block">{lineOf(code)}</span>}
                </span>
                {code === current && <Icon name="check" class="text-violet" />}
              </button>
            </li>
          ))}
        </Growing>
        {found.length === 0 && <li class="py-8 text-center text-ink-2">No country by that name.</li>}
      </ul>
    </>
  );
}

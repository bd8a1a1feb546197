/*
 * Shows the second step of the creation: genre, region, start year, age and origin story. The
 * first four are buttons that show the current value and open a selector, while an origin card
 * writes its choice at once. No selector hands a value back to the step. The choice goes into the
 * shared draft, and the subscription draws it from there.
 */
import type { ComponentChildren } from 'preact';
import { COUNTRY_DATA } from '../../data/countries';
import { Icon } from '../../ui/icon';
import { SectionTitle } from '../../ui/section-title';
import { useLive } from '../../ui/use-live';
import { openCountryPicker } from '../../world/home-country/country-picker';
import { openAgeSelector, openEraSelector, openGenreSelector } from './choice-sheets';
import css from './create.module.css';
import { changeDraft, draft } from './draft';
import { ORIGINS, type OriginId } from './origins';

/** The step for country, genre and background. */
export function OriginStep() {
  const artist = useLive(draft);
  return (
    <>
      <Choice label="Music Genre" onClick={openGenreSelector}>
        <span id="disp-genre-badge" class="figure text-[22px] uppercase">
          {artist.genre}
        </span>
      </Choice>
      <div class="mt-2 grid grid-cols-2 gap-2 large-text:grid-cols-1">
        <Choice label="Region" onClick={openCountrySelector}>
          <span id="disp-country" class="line-clamp-2 font-[680] leading-tight">
            {artist.countryText}
          </span>
        </Choice>
        <Choice label="Start Year" onClick={openEraSelector}>
          <span id="disp-year" class="figure text-[20px]">
            {artist.year}
          </span>
        </Choice>
      </div>
      <Choice label="Starting Age" class="mt-2" onClick={openAgeSelector}>
        <span id="disp-starting-age" class="figure text-[20px]">
          {artist.startingAge}
        </span>
      </Choice>
      <SectionTitle title="Origin Story" />
      <div class="grid grid-cols-2 gap-2 large-text:grid-cols-1">
        {(Object.keys(ORIGINS) as OriginId[]).map((origin) => (
          <OriginCard
            key={origin}
            origin={origin}
            isOn={artist.origin === origin}
            onClick={() => changeDraft({ origin })}
          />
        ))}
      </div>
    </>
  );
}

/**
 * The draft holds the country twice: as the code that goes into the career and as the text shown
 * here. Both are set in one change so that they can't part.
 */
function openCountrySelector(): void {
  openCountryPicker('Select Home Country', draft.value.country, (country) => {
    const chosen = COUNTRY_DATA[country];
    // A code without an entry in COUNTRY_DATA changes nothing, so the country from before stays
    // with its text.
    if (chosen) changeDraft({ country, countryText: `${chosen.flag} ${chosen.name}` });
  });
}

interface ChoiceProps {
  label: string;
  /**
   * Extra classes for the place in the layout, such as the gap above the age. They are added to
   * the usual look and don't replace it.
   */
  class?: string;
  children: ComponentChildren;
  onClick: () => void;
}

/** A choice that was made. A tap changes it. */
export function Choice({ label, class: look = '', children, onClick }: ChoiceProps) {
  // The whole area is one button, so a tap on the label or the value opens the selector.
  return (
    <button type="button" class={`${css.choice} ${look}`} onClick={onClick}>
      <span class="small block whitespace-nowrap">{label}</span>
      <span class="flex min-h-9 items-center">{children}</span>
    </button>
  );
}

interface OriginCardProps {
  origin: OriginId;
  isOn: boolean;
  onClick: () => void;
}

/**
 * The origin's key is also the title on the card, the value in the draft and what startingFigures
 * receives. Renaming a key in ORIGINS therefore changes the text that the player reads as well.
 * The cards appear in the order of that table.
 */
function OriginCard({ origin, isOn, onClick }: OriginCardProps) {
  const { line, badge, icon } = ORIGINS[origin];
  return (
    <button type="button" aria-pressed={isOn} class={css.card} onClick={onClick}>
      <span class="mb-2 flex items-center justify-between">
        <Icon name={icon} class={`text-[18px] ${isOn ? 'text-violet-light' : 'text-ink-3'}`} />
        <span class="text-label font-[680] text-violet-pale">{badge}</span>
      </span>
      <span class="block text-[16px] font-[720]">{origin}</span>
      <span class="small block">{line}</span>
    </button>
  );
}

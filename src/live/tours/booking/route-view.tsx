/*
 * Draws the page for adding a batch of tour dates, in two steps that share the live `batch`.
 * RouteView shows the choices while the batch has no dates, and the list of found dates as soon as
 * it has some. Each tap, slide or week step calls a function of the batch module, such as
 * chooseRoute or moveInBatch, and the view reads the result back from `batch` instead of keeping
 * its own copy. Weeks and countries on offer come from targetOf, which covers both a plan and a
 * running tour.
 */
import { formatNumber } from '../../../core/format';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { counted } from '../../../music/catalog/counted';
import { goBack } from '../../../shell/router/path';
import { Chip } from '../../../ui/chip';
import { DockedPage } from '../../../ui/docked-page';
import { Growing } from '../../../ui/growing';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';
import { SectionTitle } from '../../../ui/section-title';
import { Slider } from '../../../ui/slider';
import { useLive } from '../../../ui/use-live';
import { withNights } from '../draft/nights';
import { PlanSums, PrepaidSums } from '../draft/plan-sums';
import type { PlannedStop } from '../route/planned-stop';
import { WeekStepper } from '../route/week-stepper';
import { TOUR_REGIONS } from '../venues/venue';
import { countryFlag, countryName, regionOf, tourCountry } from '../venues/venue-catalogue';
import {
  batchCost,
  chooseRoute,
  confirmBatch,
  dropFromBatch,
  moveInBatch,
  previewRoute,
  residence,
  whyNotBook,
} from './batch';
import { type Batch, batch, forgetDates, type RouteChoice } from './route-in-work';
import { openCountries, targetOf } from './target';
import { VENUE_TYPES } from './venue-types';

/** Lets the player add many dates at once: first the choices, then the dates found. */
export function RouteView() {
  // The hook has to run before the early return, because hooks must be called in the same order on
  // every render.
  const open = useLive(batch);
  // A batch can outlive its plan or tour: targetOf gives null without a draft, or when the tour
  // isn't active. Wish and Preview both put `!` after the same call, so they rely on this check.
  if (!open || !targetOf(open.mode)) return null;
  // The number of dates is the only switch between the steps, so a batch that loses its last date
  // shows the choices again.
  return open.dates.length > 0 ? <Preview open={open} /> : <Wish open={open} />;
}

/**
 * Numbers, not strings, because Choices finds the active chip with `===`.
 */
const COUNTS = [10, 20, 30, 40, 50, 60, 70, 80, 100];

/**
 * Edits the choices for the batch. A residency already has its venue, so the choices of venue type
 * and country give way to a sentence about it. Festival sites are left out of the types on offer.
 */
function Wish({ open: { mode, choice } }: { open: Batch }) {
  const target = targetOf(mode)!;
  const booked = residence(target);
  return (
    <DockedPage
      title="Build a route"
      line="Preview first, then confirm"
      dock={
        <MainButton icon="arrow-right" onClick={previewRoute}>
          Preview route
        </MainButton>
      }
    >
      <SectionTitle title="Number of shows" aside="Up to 200 dates a tour" />
      <Choices options={COUNTS.map((count) => [count, String(count)])} field="count" choice={choice} />
      {booked ? (
        <p class="mt-5 text-[14px]">{sentence`A residency stays at one venue: ${booked.name}, ${booked.city}.`}</p>
      ) : (
        <>
          <SectionTitle title="Venues" />
          <Choices options={VENUE_TYPES.filter(([id]) => id !== 'festival')} field="type" choice={choice} />
          <Countries
            countries={openCountries(target)}
            chosen={choice.countries}
            isOne={target.reach === 'national'}
          />
        </>
      )}
      <SectionTitle title="Starting game week" />
      <WeekStepper
        label="Starting game week"
        week={choice.startWeek}
        earliest={target.earliestWeek}
        onChange={(startWeek) => chooseRoute({ startWeek })}
      />
      <SectionTitle title="Pace" aside="Shows per week" />
      <Choices
        options={[
          [2, 'Two a week'],
          [1, 'One a week'],
        ]}
        field="showsPerWeek"
        choice={choice}
      />
      <SectionTitle title="Rest" aside="After touring weeks" />
      <Choices
        options={[4, 6, 8].map((weeks) => [weeks, `${weeks} weeks`])}
        field="restEvery"
        choice={choice}
      />
      <SectionTitle title="Open seats" aside={`${choice.percent}% of each venue`} />
      <Slider
        label="Open seats (%)"
        least={1}
        most={100}
        step={1}
        value={choice.percent}
        onChange={(percent) => chooseRoute({ percent })}
      />
    </DockedPage>
  );
}

/**
 * Field ties the options to one property of RouteChoice, so a list with values of the wrong type
 * for that property doesn't compile.
 */
interface ChoicesProps<Field extends keyof RouteChoice> {
  /**
   * The name is also the key of the chip, so names must differ within one list.
   */
  options: readonly (readonly [value: RouteChoice[Field], name: string])[];
  field: Field;
  choice: RouteChoice;
}

/**
 * A row of chips of which one at most is on, as long as the values differ. A tap sends just the
 * one changed field to chooseRoute.
 */
const Choices = <Field extends keyof RouteChoice>({ options, field, choice }: ChoicesProps<Field>) => (
  <div class="side-scroll">
    {options.map(([value, name]) => (
      <Chip key={name} isOn={choice[field] === value} onClick={() => chooseRoute({ [field]: value })}>
        {name}
      </Chip>
    ))}
  </div>
);

/**
 * `countries` are those the tour may still include, and `chosen` are those whose chips are on.
 */
interface CountriesProps {
  countries: readonly string[];
  chosen: readonly string[];
  /** The tour can only have one country, so choosing another replaces it. */
  isOne: boolean;
}

/**
 * Groups the open countries by region. Within a region they keep the order in which they came from
 * openCountries.
 */
function Countries({ countries, chosen, isOne }: CountriesProps) {
  // What stays chosen beside the tapped country: nothing if the tour can have only one.
  const others = (country: string) => (isOne ? [] : chosen.filter((each) => each !== country));
  // With GB and FR chosen, a tap on FR leaves GB, and a tap on DE gives GB, FR, DE. If only one is
  // possible, a tap on FR turns GB into FR, and a tap on the chosen country keeps it, so the
  // choice can't be emptied that way.
  const toggle = (country: string) =>
    chooseRoute({
      countries: chosen.includes(country) && !isOne ? others(country) : [...others(country), country],
    });
  const home = regionOf(tourCountry(state.country));
  // Moves the home region to the front. The others compare as equal and keep their order, because
  // the sort is stable. toSorted works on a copy, so the shared TOUR_REGIONS stays as it is.
  const nearFirst = TOUR_REGIONS.toSorted(
    (one, other) => Number(other.id === home) - Number(one.id === home),
  );
  return nearFirst.map(({ id, name }) => {
    // A region without open countries yields `false` below, which renders nothing, so no empty
    // heading appears.
    const here = countries.filter((country) => regionOf(country) === id);
    return (
      here.length > 0 && (
        <section key={id}>
          <SectionTitle title={name} />
          <div class="flex flex-wrap gap-2">
            {here.map((country) => (
              <Chip key={country} isOn={chosen.includes(country)} onClick={() => toggle(country)}>
                {countryFlag(country)} {countryName(country)}
              </Chip>
            ))}
          </div>
        </section>
      )
    );
  });
}

/**
 * Lists the found dates for changes before they are booked. For a plan, the sums cover the draft
 * together with the new nights. For a running tour, they show the cost of this batch alone.
 */
function Preview({ open }: { open: Batch }) {
  const { mode, dates } = open;
  // One lower limit for all rows. In week 50, a running tour with 3 of 8 sale weeks behind it
  // allows shows from week 55.
  const { earliestWeek } = targetOf(mode)!;
  const confirm = () => {
    // Leaves the page only if the booking succeeded. Otherwise the player stays here with the
    // dates.
    if (confirmBatch()) goBack();
  };
  return (
    <DockedPage
      title="Route preview"
      line="No tickets or sellouts are guaranteed"
      dock={
        <>
          <div class="bar-text flex items-end gap-3 pb-3">
            {mode === 'draft' && state.tourDraft ? (
              <PlanSums plan={withNights(state.tourDraft, dates)} />
            ) : (
              <PrepaidSums cost={batchCost(open)} />
            )}
          </div>
          <div class="flex gap-2.5">
            <button type="button" aria-label="Start over" class="round-aside" onClick={forgetDates}>
              <Icon name="arrow-left" />
            </button>
            <MainButton icon="check" obstacle={whyNotBook(open)} onClick={confirm}>
              Confirm {counted(dates.length, 'date')}
            </MainButton>
          </div>
        </>
      }
    >
      <ul>
        <Growing onePhone={6}>
          {dates.map((date) => (
            <PreviewRow key={date.id} date={date} earliest={earliestWeek} />
          ))}
        </Growing>
      </ul>
    </DockedPage>
  );
}

/**
 * One date of the preview. Both controls pass the id of the date to the batch module, so the row
 * itself changes nothing in `date`.
 */
const PreviewRow = ({ date, earliest }: { date: PlannedStop; earliest: number }) => (
  <li class="border-line border-b py-3 last:border-0">
    <div class="flex items-center gap-3 pb-2">
      <span class="sign text-[20px] leading-none">{countryFlag(date.countryId)}</span>
      <span class="min-w-0 flex-1">
        <b class="block truncate">{date.city}</b>
        <span class="small block truncate">
          {date.venue} · {formatNumber(date.maxCapacity)} open seats
        </span>
      </span>
      <button
        type="button"
        aria-label={`Remove ${date.city}`}
        class="-mr-2 grid size-11 shrink-0 place-items-center text-ink-3 active:text-ink"
        onClick={() => dropFromBatch(date.id)}
      >
        <Icon name="xmark" />
      </button>
    </div>
    <WeekStepper
      label={`Game week in ${date.city}`}
      week={date.scheduledWeek}
      earliest={earliest}
      onChange={(week) => moveInBatch(date.id, week)}
    />
  </li>
);

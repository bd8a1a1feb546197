/*
 * Leads the player through two sheets that add many dates at once. The first one collects the
 * choices, the second lists the dates found, where they can be moved or removed before confirming.
 * Both read the same shared batch and follow its changes, so no choices are handed from sheet to
 * sheet. The batch has to be started before the first sheet opens, and the preview worked out
 * before the second.
 */
import { counted } from '../../../common/counted';
import { formatNumber } from '../../../core/format';
import { cvtCountryFlag } from '../../../data/countries';
import { sentence } from '../../../i18n/sentence';
import { closeBottomSheet } from '../../../shell/overlays/sheet';
import { About } from '../../../ui/about';
import { Chip } from '../../../ui/chip';
import { Growing } from '../../../ui/growing';
import { MainButton } from '../../../ui/main-button';
import { NumberField } from '../../../ui/number-field';
import { PlainButton } from '../../../ui/plain-button';
import { SectionTitle } from '../../../ui/section-title';
import { SelectField } from '../../../ui/select-field';
import { useLive } from '../../../ui/use-live';
import type { PlannedStop } from '../route/planned-stop';
import { showDate } from '../route/tour-date';
import { WeekStepper } from '../route/week-stepper';
import { openTourSheet } from '../tour-sheet';
import { VENUE_TYPES } from '../venues/venue';
import { countryName } from '../venues/venue-catalogue';
import {
  batch,
  batchCost,
  beginBatch,
  chooseRoute,
  confirmBatch,
  dropFromBatch,
  moveInBatch,
  previewRoute,
  type RouteChoice,
} from './batch';
import { type BookingMode, openCountries, targetOf } from './target';

/** Adds many dates at once: first the choices, then the dates found. */
export function openRouteBuilder(mode: BookingMode): void {
  // Has to come first, because the sheet shows nothing without a batch. Starting over from the
  // preview takes the same way.
  beginBatch(mode);
  openTourSheet('BUILD A ROUTE', Wish);
}

/**
 * Ends at 100, the limit per batch that the sheet tells the player.
 */
const COUNTS = [10, 20, 30, 40, 50, 60, 70, 80, 100];

/**
 * The first sheet. It keeps no state of its own: each field writes to the batch and is drawn again
 * from it.
 */
function Wish() {
  const open = useLive(batch);
  const target = open && targetOf(open.mode);
  // Covers both a missing batch and a batch whose tour can't take dates.
  if (!target) return null;
  const { choice } = open;
  const preview = () => {
    // Finds the dates before the sheet changes. If it throws, the choices stay on screen.
    previewRoute();
    openTourSheet('ROUTE PREVIEW', Preview);
  };
  const toggle = (country: string) => {
    // Removing is tried first, and the length tells whether the country was there. From US and CA,
    // a tap on CA leaves one of two, so the shorter list is taken. A tap on FR leaves both, so FR
    // is added at the end.
    const others = choice.countries.filter((each) => each !== country);
    chooseRoute({
      countries: others.length < choice.countries.length ? others : [...choice.countries, country],
    });
  };
  // Festivals are left out of the venue types here. An emptied percent field counts as 0, so the
  // choice always holds a number.
  return (
    <>
      <p class="small">
        Up to 100 shows per batch; 200 dates per tour. Preview first, then confirm. Repeated venues become
        additional nights.
      </p>
      <Choice label="Number of shows" field="count" options={COUNTS} choice={choice} />
      <SelectField
        label="Venue type"
        options={VENUE_TYPES.filter(([id]) => id !== 'festival')}
        value={choice.type}
        onChange={(type) => chooseRoute({ type: type as RouteChoice['type'] })}
      />
      <NumberField
        label="Open seats (%)"
        value={choice.percent}
        onChange={(percent) => chooseRoute({ percent: percent ?? 0 })}
      />
      <Choice label="Shows per week" field="showsPerWeek" options={[2, 1]} choice={choice} />
      <Choice label="Rest after touring weeks" field="restEvery" options={[6, 4, 8]} choice={choice} />
      <WeekStepper
        label="Starting game week"
        week={choice.startWeek}
        earliest={target.earliestWeek}
        onChange={(startWeek) => chooseRoute({ startWeek })}
      />
      <SectionTitle title="Choose countries" />
      <p class="small">
        Single-country: select one. Regional: select countries in one region. Residency: uses the booked
        venue.
      </p>
      <div class="flex flex-wrap gap-2">
        {openCountries(target).map((country) => (
          <Chip key={country} isOn={choice.countries.includes(country)} onClick={() => toggle(country)}>
            {cvtCountryFlag(country)} {countryName(country)}
          </Chip>
        ))}
      </div>
      <MainButton icon="arrow-right" onClick={preview}>
        Preview route
      </MainButton>
    </>
  );
}

interface ChoiceProps {
  label: string;
  /**
   * Limited to choices that are numbers, because the selected text is turned into a number before
   * it is stored.
   */
  field: 'count' | 'showsPerWeek' | 'restEvery';
  options: readonly number[];
  choice: RouteChoice;
}

/**
 * The select field works with text, so the numbers are turned into text for it and back again on a
 * change. Only the named field is sent on.
 */
const Choice = ({ label, field, options, choice }: ChoiceProps) => (
  <SelectField
    label={label}
    options={options.map((option) => [String(option), String(option)])}
    value={String(choice[field])}
    onChange={(value) => chooseRoute({ [field]: Number(value) })}
  />
);

/**
 * The second sheet. Nothing is booked until the player confirms; moving and removing dates changes
 * only the batch.
 */
function Preview() {
  const open = useLive(batch);
  if (!open) return null;
  // The mode is needed for starting over, which begins a new batch for the same plan or tour.
  const { mode, dates } = open;
  const confirm = () => {
    // The sheet closes only after a success. If confirming returns false or throws, for instance
    // for lack of cash, the dates stay open for changes.
    if (confirmBatch()) closeBottomSheet();
  };
  // The number of shows and the cost are worked out from the batch in each render, so they follow
  // every date that is moved or removed.
  return (
    <>
      <h3 class="title">
        {sentence`${counted(dates.length, 'new show')} · $${formatNumber(batchCost(open))}`}
      </h3>
      <p class="small">
        Booking, crew, production, lineup guarantees and extra routing costs. Draft launch also includes its
        one-time venue-scale setup and any merchandise costs. No tickets or sellouts are guaranteed.
      </p>
      <p class="small">
        Change weeks or remove dates below. Further venue/capacity changes are available through manual
        booking and show details.
      </p>
      <ul>
        <Growing onePhone={6}>
          {dates.map((date) => (
            <PreviewRow key={date.id} date={date} />
          ))}
        </Growing>
      </ul>
      <div class="sheet-dock grid gap-2">
        <MainButton icon="check" onClick={confirm}>
          Confirm {counted(dates.length, 'date')}
        </MainButton>
        <PlainButton onClick={() => openRouteBuilder(mode)}>Start over</PlainButton>
      </div>
    </>
  );
}

/**
 * The earliest week offered is the date's own current week, so a date can be moved later but not
 * earlier. One in week 20 can go to 21, not to 19. The date's id, and not its position in the
 * list, says which one to move or remove.
 */
const PreviewRow = ({ date }: { date: PlannedStop }) => (
  <li class="card mb-2 grid gap-2">
    <p>
      <b class="block">
        {cvtCountryFlag(date.countryId)} {date.city}
      </b>
      <span class="block text-[14px]">{date.venue}</span>
      <span class="small">
        {formatNumber(date.maxCapacity)} open seats · {showDate(date).long}
      </span>
    </p>
    <WeekStepper
      label="Game week"
      week={date.scheduledWeek}
      earliest={date.scheduledWeek}
      onChange={(week) => moveInBatch(date.id, week)}
    />
    <PlainButton onClick={() => dropFromBatch(date.id)}>
      Remove date
      <About>{date.venue}</About>
    </PlainButton>
  </li>
);

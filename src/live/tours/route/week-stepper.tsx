/*
 * Lets a week be chosen in steps of one or from a native list that lies invisibly over the date.
 * The chosen week belongs to the caller: buttons and list both report through `onChange`, and the
 * shown date follows once the new `week` is passed in. The one state kept here is whether the list
 * has been filled.
 */
import { useState } from 'preact/hooks';
import { untilWeek } from '../../../common/distance';
import { state } from '../../../core/state';
import { inLanguage, inSense } from '../../../i18n/in-language';
import { untilEnd } from '../../../ui/at-end';
import { Icon } from '../../../ui/icon';
import { showDate } from './tour-date';

interface WeekStepperProps {
  id?: string;
  /** What the player chooses a week for, such as "Move to game week". */
  label: string;
  week: number;
  /**
   * The first week that may be chosen. A `week` before it is still shown, and a step later goes
   * straight to this one: from 5, with 10 as the earliest, to 10.
   */
  earliest: number;
  onChange: (week: number) => void;
}

/** How many weeks ahead the player can choose. */
const WEEKS = 208;

/** Lets the player choose a game week, shown as a date. */
export function WeekStepper({ id, label, week, earliest, onChange }: WeekStepperProps) {
  const { long } = showDate({ scheduledWeek: week });
  return (
    <fieldset class="flex items-center gap-2">
      <legend class="small pb-1.5">{label}</legend>
      <Step
        name="A week earlier"
        icon="minus"
        isOff={week <= earliest}
        onClick={() => onChange(Math.max(earliest, week - 1))}
      />
      <span class="relative min-w-0 flex-1 rounded-tile text-center leading-tight focus-within:outline-2">
        <b class="block text-[14px] font-[680]" aria-live="polite">
          {long} <Icon name="chevron-down" class="text-[10px] text-ink-3" />
        </b>
        <WeekList id={id} label={label} week={week} earliest={earliest} onChange={onChange} />
        <span class="small">{untilWeek(week)}</span>
      </span>
      <Step
        name="A week later"
        icon="plus"
        isOff={week >= earliest + WEEKS - 1}
        onClick={() => onChange(Math.max(earliest, week + 1))}
      />
    </fieldset>
  );
}

/** A native list over the date. Routes can have a hundred of them, so each is only filled when touched. */
function WeekList({ id, label, week, earliest, onChange }: WeekStepperProps) {
  // Set by focus or touch and not taken back, so the list stays filled.
  const [isOpen, setOpen] = useState(false);
  // A chosen week before the earliest stays in the list, but disabled. With week 8 and 10 as the
  // earliest, the list runs from 8 to 215.
  const first = Math.min(week, earliest);
  // One option is enough until then, as the select needs one that matches its value.
  const weeks = isOpen ? Array.from({ length: WEEKS }, (_, later) => first + later) : [week];
  return (
    <select
      id={id}
      aria-label={label}
      class="absolute inset-0 size-full cursor-pointer opacity-0"
      value={week}
      onFocus={() => setOpen(true)}
      onPointerDown={() => setOpen(true)}
      onChange={({ currentTarget }) => onChange(Number(currentTarget.value))}
    >
      {weeks.map((each) => (
        <option key={each} value={each} disabled={each < earliest}>
          {inLanguage(showDate({ scheduledWeek: each }).long)}
          {each === state.week && ` · ${inSense('Current', 'a week')}`}
        </option>
      ))}
    </select>
  );
}

interface StepProps {
  name: string;
  icon: string;
  isOff: boolean;
  onClick: () => void;
}

const Step = ({ name, icon, isOff, onClick }: StepProps) => (
  <button
    type="button"
    aria-label={name}
    class={`sign-button rounded-full bg-riser ${isOff ? 'opacity-35' : 'active:opacity-60'}`}
    {...untilEnd(isOff, onClick)}
  >
    <Icon name={icon} />
  </button>
);

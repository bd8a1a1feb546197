import { state } from '../../../core/state';
import { counted } from '../../../music/catalog/counted';
import { Icon } from '../../../ui/icon';
import { showDate } from './tour-date';

interface WeekStepperProps {
  /** What takes place then. */
  label: string;
  week: number;
  earliest: number;
  onChange: (week: number) => void;
}

/** As far ahead as anybody plans. */
const WEEKS = 208;

/** A week of the game, by its date. */
export function WeekStepper({ label, week, earliest, onChange }: WeekStepperProps) {
  const { long } = showDate({ scheduledWeek: week });
  return (
    <fieldset class="flex items-center gap-2">
      <legend class="sr-only">{label}</legend>
      <Step
        name="A week earlier"
        icon="minus"
        isOff={week <= earliest}
        onClick={() => onChange(Math.max(earliest, week - 1))}
      />
      <span class="min-w-0 flex-1 text-center leading-tight" aria-live="polite">
        <b class="block text-[14px] font-[680]">{long}</b>
        <span class="small">
          {week === state.week ? 'This week' : `Week ${week} · in ${counted(week - state.week, 'week')}`}
        </span>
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
    disabled={isOff}
    class="grid size-11 shrink-0 place-items-center rounded-full bg-riser active:opacity-60 disabled:opacity-35"
    onClick={onClick}
  >
    <Icon name={icon} />
  </button>
);

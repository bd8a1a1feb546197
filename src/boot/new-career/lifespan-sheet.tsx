/*
 * Lets the player choose how the artist's life ends. Three plans are written to the draft at once,
 * while the exact date opens a second sheet and is written only when confirmed. The date isn't
 * judged here: plannedDeath does that at the launch, and launchCareer opens the first sheet again
 * if it refuses.
 */
import { useState } from 'preact/hooks';
import { now } from '../../core/clock';
import { closeBottomSheet, openSheet } from '../../shell/overlays/sheet';
import { MainButton } from '../../ui/main-button';
import { NumberInput } from '../../ui/number-input';
import css from './create.module.css';
import { changeDraft, draft } from './draft';
import type { LifespanPlan } from './starting-career';

/**
 * The longer text stands on the button. The shorter one goes into the draft as lifespanText.
 */
const PLANS: readonly (readonly [plan: LifespanPlan, choice: string, shown: string])[] = [
  ['natural', '🌿 Natural Timeline (Random)', 'Natural Causes'],
  ['27', '🎸 The 27 Club (Die Young)', 'The 27 Club (Young)'],
  ['peak', '⭐ Tragic Legend (At Peak)', 'Tragic Legend (Peak)'],
  ['custom', '📅 Pick Exact Date', 'Custom Date'],
];

export function openDeathSelector(): void {
  openSheet('Choose Destiny', Plans);
}

function Plans() {
  return (
    <>
      {PLANS.map(([plan, choice, shown]) => (
        <button
          key={plan}
          type="button"
          aria-pressed={plan === draft.value.lifespan}
          class={`${css.option} min-h-14 justify-start px-4 text-[16px]`}
          onClick={() => selectDeath(plan, shown)}
        >
          {choice}
        </button>
      ))}
    </>
  );
}

/**
 * Plan and text change together, so that the text in the draft describes the plan that holds.
 */
function selectDeath(lifespan: LifespanPlan, lifespanText: string): void {
  if (lifespan === 'custom') {
    // Until a date is confirmed, the plan from before holds.
    openSheet('', ExactDate);
    // Leaves before closeBottomSheet, which would close the date form just opened.
    return;
  }
  changeDraft({ lifespan, lifespanText });
  closeBottomSheet();
}

function ExactDate() {
  // Counts from the clock and not from the start year in the draft: in 2025 it suggests 2030.
  const [typedYear, setYear] = useState<number | null>(() => new Date(now()).getFullYear() + 5);
  const [typedMonth, setMonth] = useState<number | null>(1);
  // A career without a year for its end is refused at the launch.
  const [year, month] = [typedYear ?? '', typedMonth || 1];
  const confirm = () => {
    // All four fields change in one step. Month 5 of 1990 becomes "5", "1990" and "Died: 5/1990",
    // with the month counted from 1.
    changeDraft({
      lifespan: 'custom',
      deathYear: String(year),
      deathMonth: String(month),
      lifespanText: `Died: ${month}/${year}`,
    });
    closeBottomSheet();
  };
  return (
    <div class="flex flex-col gap-3 px-edge pb-[max(env(safe-area-inset-bottom),20px)]">
      <h2 class="title">When will you die?</h2>
      <div class="grid grid-cols-2 gap-2">
        <DatePart label="Year" value={typedYear} onChange={setYear} />
        <DatePart label="Month (1-12)" value={typedMonth} usual={month} most={12} onChange={setMonth} />
      </div>
      <MainButton onClick={confirm}>Confirm Date</MainButton>
    </div>
  );
}

interface DatePartProps {
  label: string;
  value: number | null;
  usual?: number;
  most?: number;
  onChange: (value: number | null) => void;
}

/**
 * Hands everything but the label on to NumberInput. The year gets no upper limit here, the month
 * ends at 12, and both begin at 1.
 */
function DatePart({ label, ...number }: DatePartProps) {
  return (
    <label class={css.typed}>
      <span class="small block">{label}</span>
      <NumberInput {...number} least={1} class="figure w-full text-[26px] outline-none" />
    </label>
  );
}

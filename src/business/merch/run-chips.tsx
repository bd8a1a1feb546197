import { formatNumber } from '../../core/format';
import { Chip } from '../../ui/chip';
import { runsFor } from './runs';

interface RunChipsProps {
  /** Null if none is chosen. */
  units: number | null;
  aWeek: number;
  /** The largest possible run. */
  most?: number;
  onChange: (units: number) => void;
}

/** Buttons for the number of units. */
export function RunChips({ units, aWeek, most = Number.POSITIVE_INFINITY, onChange }: RunChipsProps) {
  return (
    <div class="flex flex-wrap gap-2">
      {runsWithin(runsFor(aWeek), most).map((run) => (
        <Chip key={run} isOn={run === units} onClick={() => onChange(run)}>
          {formatNumber(run)}
        </Chip>
      ))}
    </div>
  );
}

/** Ends with the largest possible run. */
const runsWithin = (runs: readonly number[], most: number): readonly number[] =>
  runs.some((run) => run > most) ? [...runs.filter((run) => run < most), most] : runs;

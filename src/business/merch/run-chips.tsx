import { formatNumber } from '../../core/format';
import { Chip } from '../../ui/chip';
import { runsFor } from './runs';

interface RunChipsProps {
  units: number;
  aWeek: number;
  onChange: (units: number) => void;
}

/** Buttons for the number of units. */
export function RunChips({ units, aWeek, onChange }: RunChipsProps) {
  return (
    <div class="flex flex-wrap gap-2">
      {runsFor(aWeek).map((run) => (
        <Chip key={run} isOn={run === units} onClick={() => onChange(run)}>
          {formatNumber(run)}
        </Chip>
      ))}
    </div>
  );
}

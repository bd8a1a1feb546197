import { formatNumber } from '../../core/format';
import { Chip } from '../../ui/chip';

const RUNS = [50, 100, 250, 500, 1_000];

interface RunChipsProps {
  units: number;
  /** What a week would sell: a star makes a hundred times more than a newcomer. */
  aWeek: number;
  onChange: (units: number) => void;
}

/** How many to make, without typing. */
export function RunChips({ units, aWeek, onChange }: RunChipsProps) {
  const scale = 10 ** Math.floor(Math.log10(Math.max(100, aWeek) / 100));
  return (
    <div class="flex flex-wrap gap-2">
      {RUNS.map((run) => (
        <Chip key={run} isOn={run * scale === units} onClick={() => onChange(run * scale)}>
          {formatNumber(run * scale)}
        </Chip>
      ))}
    </div>
  );
}

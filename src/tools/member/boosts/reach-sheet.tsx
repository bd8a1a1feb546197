/*
 * Lets the player type new reach figures in a modal. `REACH` supplies the rows with their names,
 * colours and limits, and `reachOf` the figures shown at first. Edits gather in `typed` and reach
 * the career together, through `applyGlobalReachEdit`, when the button is pressed.
 */
import { useState } from 'preact/hooks';
import { formatCompact } from '../../../core/format';
import { closeModal } from '../../../shell/overlays/modal';
import { MainButton } from '../../../ui/main-button';
import { NumberInput } from '../../../ui/number-input';
import { applyGlobalReachEdit, REACH, type ReachStat, reachOf } from './reach';

export function ReachSheet() {
  // Holds touched fields only. A missing stat shows its current figure and isn't applied, while
  // null is a field that was emptied and counts as zero. Falling back on null too would bring the
  // old figure back as soon as the player cleared it.
  const [typed, type] = useState<Partial<Record<ReachStat, number | null>>>({});
  const apply = () => {
    applyGlobalReachEdit(typed);
    closeModal();
  };
  return (
    <div class="text-ink">
      <p class="small mb-2">
        Edit your social stats directly. Each stat has a cap to keep the game balanced.
      </p>
      {REACH.map(({ stat, name, colour, most }) => (
        <label key={stat} class="flex items-center gap-3 border-line border-b py-2.5">
          <span class="min-w-0 flex-1">
            <span class="block font-[640]" style={{ color: colour }}>
              {name}
            </span>
            <span class="small">Max: {formatCompact(most)}</span>
          </span>
          <NumberInput
            id={`reach-${stat}`}
            class="h-11 w-[118px] min-w-0 rounded-tile border border-line bg-riser px-2.5 text-right font-[660] text-[15px] outline-none focus:border-violet"
            value={typed[stat] === undefined ? reachOf(stat) : typed[stat]}
            most={most}
            onChange={(figure) => type({ ...typed, [stat]: figure })}
          />
          <span class="small w-[52px] shrink-0">/ {formatCompact(most)}</span>
        </label>
      ))}
      <div class="sheet-dock">
        <MainButton onClick={apply}>Apply Changes</MainButton>
      </div>
    </div>
  );
}

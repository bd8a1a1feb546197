/*
 * Edits the recording budget of the draft through changeDraft and shows the strength it adds. The
 * field keeps no value of its own.
 */
import { NumberInput } from '../../ui/number-input';
import { FIELD } from '../../ui/text-field';
import { MOST_BUDGET } from './costs';
import { changeDraft, type ProjectDraft } from './draft';
import { calculateAlbumStrength } from './strength';

/** Lets the player choose the recording budget, and shows how it changes the album. */
export function BudgetField({ album }: { album: ProjectDraft }) {
  // Taken from the full strength calculation, so the number shown here is the one that the
  // strength sheet lists.
  const { budgetBoost } = calculateAlbumStrength(album);
  // A budget of 0 is passed to the input as null, and an emptied input is stored as 0.
  return (
    <label class="block">
      <span class="small flex justify-between">
        Recording Budget ($)
        <span class={budgetBoost > 0 ? 'text-up' : ''}>+{budgetBoost} strength</span>
      </span>
      <NumberInput
        id="pc-budget"
        placeholder="e.g. 5000"
        class={FIELD}
        value={album.recordingBudget || null}
        most={MOST_BUDGET}
        onChange={(typed) => changeDraft({ recordingBudget: typed ?? 0 })}
      />
      <span class="small mt-1.5 block">
        Higher budget increases overall track quality. Will be deducted on compilation.
      </span>
    </label>
  );
}

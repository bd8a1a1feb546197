import { FIELD } from '../../ui/text-field';
import { readDollars } from './costs';
import { changeDraft, type ProjectDraft } from './draft';
import { calculateAlbumStrength } from './strength';

/** Lets the player choose the recording budget, and shows how it changes the album. */
export function BudgetField({ album }: { album: ProjectDraft }) {
  const { budgetBoost } = calculateAlbumStrength(album);
  return (
    <label class="block">
      <span class="small flex justify-between">
        Recording Budget ($)
        <span class={budgetBoost > 0 ? 'text-up' : ''}>+{budgetBoost} strength</span>
      </span>
      <input
        id="pc-budget"
        inputMode="numeric"
        autocomplete="off"
        placeholder="e.g. 5000"
        class={FIELD}
        value={album.recordingBudget || ''}
        onInput={({ currentTarget }) => {
          const recordingBudget = readDollars(currentTarget.value);
          currentTarget.value = recordingBudget ? String(recordingBudget) : '';
          changeDraft({ recordingBudget });
        }}
      />
      <span class="small mt-1.5 block">
        A stronger album has a bigger first week. You pay when you compile it.
      </span>
    </label>
  );
}

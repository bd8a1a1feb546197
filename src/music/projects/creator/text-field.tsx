/*
 * Draws the text inputs of the creator, both controlled by the value they are given. `TextField`
 * passes the raw text on to its caller, while `BudgetField` reads a dollar amount from it and puts
 * that into the draft itself. The gain in strength beside its label is worked out from the album
 * on each render.
 */
import { readDollars } from './costs';
import { changeDraft, type ProjectDraft } from './draft';
import { calculateAlbumStrength } from './strength';

interface TextFieldProps {
  id: string;
  label: string;
  placeholder: string;
  rows?: number;
  value: string;
  onChange: (value: string) => void;
}

const FIELD =
  'mt-1.5 block w-full resize-none rounded-tile border border-line bg-stage px-3.5 py-3 text-[15px] leading-snug outline-none placeholder:text-ink-3 focus:border-violet';

export function TextField({ id, label, placeholder, rows = 1, value, onChange }: TextFieldProps) {
  return (
    <label class="block">
      <span class="small">{label}</span>
      <textarea
        id={id}
        rows={rows}
        dir="auto"
        maxLength={600}
        placeholder={placeholder}
        class={FIELD}
        value={value}
        onInput={({ currentTarget }) => onChange(currentTarget.value)}
      />
    </label>
  );
}

/** What is spent on the recording, and what that does for the album. */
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
          // The amount that was read is written back, so the field shows what counts and not what
          // was typed. An amount of 0 becomes an empty text, as it does in `value` above, which
          // lets the placeholder show again.
          const recordingBudget = readDollars(currentTarget.value);
          currentTarget.value = recordingBudget ? String(recordingBudget) : '';
          changeDraft({ recordingBudget });
        }}
      />
      <span class="small mt-1.5 block">
        Higher budget increases overall track quality. Will be deducted on compilation.
      </span>
    </label>
  );
}

/*
 * Shows who is credited for one part of the song and lets the player add or remove people. The
 * list is drawn from the session passed in, while the buttons only open the picker or remove a
 * credit by its kind and id, so a change appears once the parent renders with a new session.
 */
import { formatMoney } from '../../core/format';
import { textOrName } from '../../i18n/in-language';
import { SignButton } from '../../ui/sign-button';
import { removeCredit } from './pickers/choices';
import { CREDIT_KINDS, openCreditPicker } from './pickers/credit-picker';
import type { CreditKind, Session } from './session';

/** The people hired for one part of the song, with a button for more. */
export function CreditBlock({ made, kind }: { made: Session; kind: CreditKind }) {
  // This name is the heading of the part. Inside the list below, the same word means the credited
  // person.
  const { name, title } = CREDIT_KINDS[kind];
  return (
    <section class="border-line border-b py-3 last:border-0">
      <div class="flex items-center justify-between gap-3">
        <h3 class="small">{name}</h3>
        <button
          type="button"
          aria-label={title}
          class="finger font-bold text-[13px] text-violet-light active:opacity-60"
          onClick={() => openCreditPicker(kind)}
        >
          + Add
        </button>
      </div>
      <ul id={`multi-cred-${kind}`} class="mt-2 flex flex-wrap gap-2">
        {made.credits[kind].map(({ id, name, cost }) => (
          <li key={id} class="flex max-w-full items-center gap-1.5 rounded-full bg-riser py-1 pr-1 pl-3.5">
            <span dir="auto" class="min-w-0 truncate font-[620] text-[13px]">
              {textOrName(name)}
            </span>
            {cost > 0 && <span class="small">{formatMoney(cost)}</span>}
            <RemoveButton name={name} onClick={() => removeCredit(kind, id)} />
          </li>
        ))}
      </ul>
    </section>
  );
}

/**
 * The name goes into the label because the icon is the same for each person in the list.
 */
export const RemoveButton = ({ name, onClick }: { name: string; onClick: () => void }) => (
  <SignButton
    icon="xmark"
    label={`Remove ${name}`}
    class="finger size-7 rounded-full text-[11px] text-ink-2 active:text-ink"
    onClick={onClick}
  />
);

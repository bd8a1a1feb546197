import type { ComponentChildren } from 'preact';
import { textOrName } from '../../i18n/in-language';
import { Icon } from '../../ui/icon';
import { CrewFace } from './crew-face';
import { creditEffect, type Effect } from './effect';
import { EffectLine } from './effect-line';
import { removeCredit } from './pickers/choices';
import { CREDIT_KINDS, openCreditPicker } from './pickers/credit-picker';
import type { CreditKind, Session } from './session';

/** The people hired for one part of the song, with a button for more. */
export function CreditBlock({ made, kind }: { made: Session; kind: CreditKind }) {
  const { icon, name } = CREDIT_KINDS[kind];
  const credits = made.credits[kind];
  return (
    <PeopleBlock icon={icon} name={name} add="Add" onAdd={() => openCreditPicker(kind)}>
      {credits.map((credit) => (
        <Person
          key={credit.id}
          name={credit.name}
          face={<CrewFace of={credit} size={34} />}
          effect={creditEffect(made, kind, credit)}
          onRemove={credits.length > 1 ? () => removeCredit(kind, credit.id) : undefined}
        />
      ))}
    </PeopleBlock>
  );
}

interface PeopleBlockProps {
  icon: string;
  name: string;
  add: string;
  onAdd: () => void;
  children: ComponentChildren;
}

/** A tap anywhere on the block adds somebody. */
export function PeopleBlock({ icon, name, add, onAdd, children }: PeopleBlockProps) {
  return (
    <div class="sheet-row items-start">
      <span class="icon-tile mt-0.5">
        <Icon name={icon} />
      </span>
      <div class="min-w-0 flex-1">
        <button
          type="button"
          class="row-button small flex w-full justify-between large-text:flex-wrap"
          onClick={onAdd}
        >
          {name}
          <span class="shrink-0 font-bold text-violet-light large-text:shrink">+ {add}</span>
        </button>
        <ul>{children}</ul>
      </div>
    </div>
  );
}

interface PersonProps {
  name: string;
  face: ComponentChildren;
  effect: Effect;
  onRemove?: () => void;
}

export function Person({ name, face, effect, onRemove }: PersonProps) {
  return (
    <li class="flex items-center gap-2.5 pt-1.5">
      {face}
      <div class="min-w-0 flex-1">
        <p dir="auto" class="truncate leading-[1.25] font-[620]">
          {textOrName(name)}
        </p>
        <p class="small">
          <EffectLine of={effect} />
        </p>
      </div>
      {onRemove && (
        <button
          type="button"
          aria-label={`Remove ${name}`}
          class="finger grid size-7 shrink-0 place-items-center rounded-full bg-riser text-[11px] text-ink-2"
          onClick={onRemove}
        >
          <Icon name="xmark" />
        </button>
      )}
    </li>
  );
}

/*
 * Draws a button with the current choice, which opens the choice sheet when tapped. `ChoiceField`
 * stores nothing: the value comes from the caller, goes to the sheet as a list of one or none, and
 * comes back through `onChange`. `ChoiceButton` is only the look, and leaves the tap to whoever
 * uses it.
 */
import type { ComponentChildren } from 'preact';
import { textOrName } from '../../i18n/in-language';
import { Icon } from '../../ui/icon';
import { type Option, openChoice } from './choice-sheet';

interface ChoiceFieldProps {
  label: string;
  options: readonly Option[];
  value: string | undefined;
  onChange: (value: string) => void;
}

/** A field that opens a list with everything that it can hold. */
export function ChoiceField({ label, options, value, onChange }: ChoiceFieldProps) {
  // A value that matches no option is shown as "Choose", but still goes to the sheet as chosen, so
  // Done without a tap hands it back.
  const chosen = options.find((option) => option.value === value);
  return (
    <ChoiceButton
      label={label}
      value={chosen?.label ?? 'Choose'}
      picture={chosen?.picture?.()}
      onClick={() =>
        openChoice(label.toUpperCase(), {
          options,
          line: 'In-game selection',
          chosen: value === undefined ? [] : [value],
          // Done with nothing chosen gives an empty list, and `onChange` isn't called. The check
          // is for undefined, so an empty text still counts as a value.
          onDone: ([next]) => next !== undefined && onChange(next),
        })
      }
    />
  );
}

interface ChoiceButtonProps {
  label: string;
  value: string;
  hint?: string;
  picture?: ComponentChildren;
  /** A short remark at the end. */
  badge?: string;
  onClick: () => void;
}

/** What such a field looks like. */
export function ChoiceButton(props: ChoiceButtonProps) {
  // The default hint applies only if none is given; an empty text leaves the line blank.
  const { label, value, hint = 'Tap to choose', picture, badge, onClick } = props;
  return (
    <button
      type="button"
      class="flex min-h-[60px] w-full min-w-0 items-center gap-3 rounded-tile border border-line bg-stage px-3.5 py-2.5 text-left active:bg-riser"
      onClick={onClick}
    >
      {picture}
      <span class="min-w-0 flex-1">
        <span class="small block truncate">{label}</span>
        <b dir="auto" class="line-clamp-2 break-words text-left font-[660] leading-[1.25]">
          {textOrName(value)}
        </b>
        <span class="small block leading-tight">{hint}</span>
      </span>
      {badge && <b class="label shrink-0">{badge}</b>}
      <Icon name="chevron-right" class="text-ink-3 text-small" />
    </button>
  );
}

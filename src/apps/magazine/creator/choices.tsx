/*
 * Draws a labelled row of chips and keeps no state of its own: the caller passes the chosen name
 * and stores the new one.
 */
import type { ComponentChildren } from 'preact';
import { Chip } from '../../../ui/chip';

interface ChoicesProps<Name extends string> {
  label: string;
  /**
   * Each name is both the text and the key of its chip, so no name may occur twice.
   */
  names: readonly Name[];
  /**
   * With null, none of the names is lit, as when "Photo only" is on.
   */
  chosen: Name | null;
  onChoose: (name: Name) => void;
  children?: ComponentChildren;
}

/** A row of options, of which one is chosen. */
export function Choices<Name extends string>(props: ChoicesProps<Name>) {
  const { label, names, chosen, onChoose, children } = props;
  return (
    <fieldset class="mb-4 min-w-0">
      <legend class="label mb-1.5">{label}</legend>
      <div class="side-scroll">
        {names.map((name) => (
          <Chip key={name} isOn={name === chosen} onClick={() => onChoose(name)}>
            {name}
          </Chip>
        ))}
        {children}
      </div>
    </fieldset>
  );
}

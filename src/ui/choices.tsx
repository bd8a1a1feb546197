/*
 * Draws a labelled group of chips and keeps no state: a tap only reports its value, and the mark
 * moves when the caller passes a new `chosen`.
 */
import { Chip } from './chip';

interface ChoicesProps<Value extends string | number> {
  label: string;
  /**
   * Each value is also the key of its chip, so duplicates would clash.
   */
  choices: readonly Value[];
  chosen: Value;
  onChoose: (value: Value) => void;
  show?: (value: Value) => string;
}

/** One of several short options, all in view, with a label above them. */
export function Choices<Value extends string | number>(props: ChoicesProps<Value>) {
  const { label, choices, chosen, onChoose, show = String } = props;
  return (
    <fieldset class="mt-5">
      <legend class="label mb-2">{label}</legend>
      <div class="flex flex-wrap gap-2">
        {choices.map((choice) => (
          <Chip key={choice} isOn={choice === chosen} onClick={() => onChoose(choice)}>
            {show(choice)}
          </Chip>
        ))}
      </div>
    </fieldset>
  );
}

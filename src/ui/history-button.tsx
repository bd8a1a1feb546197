import { useEffect, useRef, useState } from 'preact/hooks';
import type { Watched } from '../core/live';
import { untilEnd } from './at-end';
import { Icon } from './icon';
import { useLive } from './use-live';

interface HistoryButtonProps {
  name: keyof typeof ICONS;
  /** How many steps there are. */
  steps: Watched<number>;
  /** Returns the name of the control that the step was made with. */
  go: () => string | undefined;
  class?: string;
}

const ICONS = { Undo: 'rotate-left', Redo: 'rotate-right' };

/** Takes back the last change of a design, or makes it again. Eyes see which one that was, and this says it. */
export function HistoryButton({ name, steps, go, class: look }: HistoryButtonProps) {
  const [{ count, step }, setSaid] = useState<{ count: number; step?: string }>({ count: 0 });
  const button = useRef<HTMLButtonElement>(null);
  const control = untilEnd(useLive(steps) === 0, () => setSaid({ count: count + 1, step: go() }));
  useEffect(() => {
    const press = (event: KeyboardEvent) => {
      const { key, ctrlKey, metaKey, shiftKey, target } = event;
      if (key.toLowerCase() !== 'z' || !(ctrlKey || metaKey) || shiftKey !== (name === 'Redo')) return;
      // In a text, the browser takes back what was typed.
      if ((target as Element).matches('textarea, input:not([type=range], [type=color], [type=checkbox])'))
        return;
      event.preventDefault();
      // Nobody would see what changes behind a dialog. A click would take the tool out of the player's hand.
      if (!button.current!.closest('[aria-hidden="true"]')) control.onClick();
    };
    addEventListener('keydown', press);
    return () => removeEventListener('keydown', press);
  });
  return (
    <>
      <button ref={button} type="button" title={name} class={look} {...control}>
        <Icon name={ICONS[name]} />
      </button>
      <span role="status" class="sr-only">
        {/* Two steps can have the same name, and each is said. */}
        {step && (
          <span key={count}>
            {name}: <bdi>{step}</bdi>
          </span>
        )}
      </span>
    </>
  );
}

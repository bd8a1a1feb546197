import { Icon } from './icon';

interface FactListProps {
  /** The third part is the tone of the value, or what a tap on it opens. */
  facts: readonly (readonly [label: string, value: string | number, more?: 'up' | 'down' | (() => void)])[];
  /** Replaces the card around the list. */
  class?: string;
}

/** A list of facts, each with a name and a value. */
export function FactList({ facts, class: look = 'card py-1' }: FactListProps) {
  return (
    <dl class={`divide-y divide-line ${look}`}>
      {facts.map(([label, value, more]) => (
        <div key={label} class="flex items-baseline justify-between gap-4 py-2.5">
          <dt class="small shrink-0 text-[13px]">{label}</dt>
          <dd
            dir="auto"
            class={`min-w-0 break-words text-right text-[14px] ${isNothing(value) ? 'text-ink-3' : 'font-[640]'} ${typeof more === 'string' ? TONES[more] : ''}`}
          >
            {typeof more === 'function' ? (
              <button type="button" class="finger text-violet-light active:opacity-60" onClick={more}>
                {value} <Icon name="chevron-right" class="text-[10px]" />
              </button>
            ) : (
              value
            )}
          </dd>
        </div>
      ))}
    </dl>
  );
}

const TONES = { up: 'text-up', down: 'text-down' };

/** Values that mean "nothing yet". They are shown less prominently. */
const isNothing = (value: string | number): boolean => /^(0( |$)|None$|Not recorded$)/.test(String(value));

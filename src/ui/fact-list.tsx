import type { VNode } from 'preact';
import { textOrName } from '../i18n/in-language';

type Value = string | number | VNode;

interface FactListProps {
  facts: readonly (readonly [label: string, value: Value, tone?: 'up' | 'down'])[];
  /** Replaces the card around the list. */
  class?: string;
}

/** A list of facts, each with a name and a value. */
export function FactList({ facts, class: look = 'card py-1' }: FactListProps) {
  return (
    <dl class={`divide-y divide-line ${look}`}>
      {facts.map(([label, value, tone]) => (
        <div key={label} class="flex items-baseline justify-between gap-4 py-2.5">
          <dt class="small shrink-0 text-[13px] large-text:shrink">{label}</dt>
          <dd
            dir="auto"
            class={`min-w-0 break-words text-right text-[14px] ${isNothing(value) ? 'text-ink-3' : 'font-[640]'} ${tone ? TONES[tone] : ''}`}
          >
            {textOrName(value)}
          </dd>
        </div>
      ))}
    </dl>
  );
}

const TONES = { up: 'text-up', down: 'text-down' };

/** Values that mean "nothing yet". They are shown less prominently. */
const isNothing = (value: Value): boolean => /^(0( |$)|None$|Not recorded$)/.test(String(value));

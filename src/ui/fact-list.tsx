interface FactListProps {
  facts: readonly (readonly [label: string, value: string | number, tone?: 'up' | 'down'])[];
  /** In place of the card around them. */
  class?: string;
}

/** What is known of something, line by line. */
export function FactList({ facts, class: look = 'card py-1' }: FactListProps) {
  return (
    <dl class={`divide-y divide-line ${look}`}>
      {facts.map(([label, value, tone]) => (
        <div key={label} class="flex items-baseline justify-between gap-4 py-2.5">
          <dt class="small shrink-0 text-[13px]">{label}</dt>
          <dd
            dir="auto"
            class={`min-w-0 break-words text-right text-[14px] ${isNothing(value) ? 'text-ink-3' : 'font-[640]'} ${tone ? TONES[tone] : ''}`}
          >
            {value}
          </dd>
        </div>
      ))}
    </dl>
  );
}

const TONES = { up: 'text-up', down: 'text-down' };

/** What there is to tell stands out from what has not happened yet. */
const isNothing = (value: string | number): boolean => /^(0( |$)|None$|Not recorded$)/.test(String(value));

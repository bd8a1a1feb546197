/** What is known of a work, line by line. */
export function FactList({ facts }: { facts: readonly (readonly [label: string, value: string])[] }) {
  return (
    <dl class="card divide-y divide-line py-1">
      {facts.map(([label, value]) => (
        <div key={label} class="flex items-baseline justify-between gap-4 py-2.5">
          <dt class="small shrink-0 text-[13px]">{label}</dt>
          <dd
            dir="auto"
            class={`min-w-0 break-words text-right text-[14px] ${isNothing(value) ? 'text-ink-3' : 'font-[640]'}`}
          >
            {value}
          </dd>
        </div>
      ))}
    </dl>
  );
}

/** What there is to tell stands out from what has not happened yet. */
const isNothing = (value: string): boolean => /^(0( |$)|None$|Not recorded$)/.test(value);

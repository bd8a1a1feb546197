import { useRef } from 'preact/hooks';

interface SegmentedTabsProps<Id extends string> {
  tabs: readonly (readonly [id: Id, label: string])[];
  current: Id;
  onChange: (id: Id) => void;
  /** What the tabs divide. */
  label: string;
}

/** Two to five views of one thing. Arrow keys go from one to the next. */
export function SegmentedTabs<Id extends string>({ tabs, current, onChange, label }: SegmentedTabsProps<Id>) {
  const list = useRef<HTMLDivElement>(null);
  const place = tabs.findIndex(([id]) => id === current);

  const step = (event: KeyboardEvent) => {
    const by = { ArrowRight: 1, ArrowLeft: -1 }[event.key];
    if (!by) return;
    event.preventDefault();
    const next = (place + by + tabs.length) % tabs.length;
    onChange(tabs[next]![0]);
    list.current?.querySelectorAll('button')[next]?.focus();
  };

  return (
    <div ref={list} role="tablist" aria-label={label} class="segmented bar-text" onKeyDown={step}>
      {place >= 0 && <span class="segmented-thumb" style={{ '--tabs': tabs.length, '--place': place }} />}
      {tabs.map(([id, name]) => (
        <button
          key={id}
          type="button"
          role="tab"
          aria-selected={id === current}
          tabIndex={id === current || place < 0 ? 0 : -1}
          class="segmented-tab finger"
          onClick={() => onChange(id)}
        >
          <span class="overflow-hidden text-ellipsis">{name}</span>
        </button>
      ))}
    </div>
  );
}

import css from './pieces.module.css';

interface TabsProps<Tab extends string> {
  /** Tells screen readers what the tabs choose between. */
  label: string;
  tabs: readonly (readonly [Tab, string])[];
  shown: Tab;
  /** The width in pixels of the line below the chosen tab. */
  mark?: number;
  onChoose: (tab: Tab) => void;
}

export function Tabs<Tab extends string>({ label, tabs, shown, mark = 48, onChoose }: TabsProps<Tab>) {
  return (
    <nav aria-label={label} class={css.tabs} style={{ '--mark': `${mark}px` }}>
      {tabs.map(([tab, name]) => (
        <button
          key={tab}
          type="button"
          aria-current={tab === shown ? 'true' : undefined}
          onClick={() => onChoose(tab)}
        >
          {name}
        </button>
      ))}
    </nav>
  );
}

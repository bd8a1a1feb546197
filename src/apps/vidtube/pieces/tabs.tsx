import type { ComponentChildren } from 'preact';
import css from './tabs.module.css';

interface TabsProps<Id extends string> {
  tabs: readonly (readonly [id: Id, name: string])[];
  current: Id;
  onChange: (id: Id) => void;
  /** What they divide. */
  label: string;
  /** At the end of the line. */
  children?: ComponentChildren;
}

/** The views of a page. They stay at its upper edge while it scrolls. */
export const Tabs = <Id extends string>({ tabs, current, onChange, label, children }: TabsProps<Id>) => (
  <div class={`bar-text ${css.bar}`}>
    <div role="tablist" aria-label={label} class={css.tabs}>
      {tabs.map(([id, name]) => (
        <button key={id} type="button" role="tab" aria-selected={id === current} onClick={() => onChange(id)}>
          {name}
        </button>
      ))}
    </div>
    {children}
  </div>
);

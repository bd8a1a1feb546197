import type { ComponentChildren } from 'preact';
import css from './tabs.module.css';

interface TabsProps<Id extends string> {
  tabs: readonly (readonly [id: Id, name: string])[];
  current: Id;
  onChange: (id: Id) => void;
  /** Read aloud by screen readers before the names of the tabs. */
  label: string;
  /** Tabs of equal width in red capitals. */
  isRed?: boolean;
  /** A button at the right end. */
  children?: ComponentChildren;
}

/** Tabs that stay below the page bar while the page scrolls. */
export const Tabs = <Id extends string>({
  tabs,
  current,
  onChange,
  label,
  isRed,
  children,
}: TabsProps<Id>) => (
  <div class={`bar-text ${css.bar}`}>
    <div role="tablist" aria-label={label} class={`${css.tabs} ${isRed ? css.red : ''}`}>
      {tabs.map(([id, name]) => (
        <button key={id} type="button" role="tab" aria-selected={id === current} onClick={() => onChange(id)}>
          {name}
        </button>
      ))}
    </div>
    {children}
  </div>
);

import type { ComponentChildren } from 'preact';
import { Icon } from '../../ui/icon';
import css from './app-pages.module.css';
import type { AppWay, Plain } from './app-way';

interface AppTabsProps<Pages> {
  way: AppWay<Pages>;
  /** What the bar is called: the app's name. */
  label: string;
  tabs: readonly (readonly [page: Plain<Pages>, name: string, icon: string])[];
  /** What else the bar offers. */
  children?: ComponentChildren;
}

/** The bar at the lower edge of an app. */
export const AppTabs = <Pages extends object>({ way, label, tabs, children }: AppTabsProps<Pages>) => (
  <nav aria-label={label} class={css.tabs}>
    {tabs.map(([page, name, icon]) => (
      <button
        key={page}
        type="button"
        aria-current={page === way.currentTab() ? 'page' : undefined}
        onClick={() => way.goToTab(page, ...([] as never))}
      >
        <Icon name={icon} />
        {name}
      </button>
    ))}
    {children}
  </nav>
);

import type { ComponentChildren } from 'preact';
import { Icon } from '../../ui/icon';
import { useLive } from '../../ui/use-live';
import css from './app-pages.module.css';
import type { AppWay, Plain } from './app-way';

interface AppTabsProps<Pages> {
  way: AppWay<Pages>;
  /** The name of the app, for screen readers. */
  label: string;
  tabs: readonly (readonly [page: Plain<Pages>, name: string, icon: string])[];
  /** More buttons for the bar. */
  children?: ComponentChildren;
}

/** The tab bar at the bottom of an app. */
export function AppTabs<Pages extends object>({ way, label, tabs, children }: AppTabsProps<Pages>) {
  useLive(way.pages);
  const current = way.currentTab();
  return (
    <nav aria-label={label} class={css.tabs}>
      {tabs.map(([page, name, icon]) => (
        <button
          key={page}
          type="button"
          aria-current={page === current ? 'page' : undefined}
          onClick={() => way.goToTab(page, ...([] as never))}
        >
          <Icon name={icon} />
          {name}
        </button>
      ))}
      {children}
    </nav>
  );
}

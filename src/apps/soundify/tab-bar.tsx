/*
 * Draws Soundify's tabs from one table and marks the one that `currentTab` finds in the live
 * `way`. A tap on a tab goes through `goToTab`, while Create opens a sheet and is never marked as
 * current.
 */
import { Icon } from '../../ui/icon';
import { useLive } from '../../ui/use-live';
import { openSoundifyCreateOverlay } from './playlists/create-sheet';
import css from './soundify.module.css';
import { currentTab, goToTab, type Tab, way } from './way';

/**
 * Each entry holds the tab, its label and its icon, in the order of the buttons.
 */
const TABS: readonly (readonly [Tab, string, string])[] = [
  ['home', 'Home', 'house'],
  ['search', 'Search', 'magnifying-glass'],
  ['charts', 'Charts', 'chart-simple'],
];

export function TabBar() {
  const current = currentTab(useLive(way));
  return (
    <nav aria-label="Soundify" class={css.tabs}>
      {TABS.map(([tab, label, icon]) => (
        <button
          key={tab}
          type="button"
          aria-current={tab === current ? 'page' : undefined}
          onClick={() => goToTab(tab)}
        >
          <Icon name={icon} />
          {label}
        </button>
      ))}
      <button type="button" onClick={openSoundifyCreateOverlay}>
        <Icon name="plus" />
        Create
      </button>
    </nav>
  );
}

import { Icon } from '../../../ui/icon';
import { useLive } from '../../../ui/use-live';
import { hasNativeDock } from '../native-dock';
import { way } from '../way';
import css from './floor.module.css';

const TABS = [
  ['home', 'Home', 'house'],
  ['new', 'New', 'table-cells-large'],
  ['charts', 'Charts', 'chart-simple'],
  ['profile', 'Profile', 'user'],
] as const;

/** The tabs float over the foot of each page that has no list of songs. The shell's own dock stands in for them. */
export function Floor() {
  const isOnList = useLive(way.pages).at(-1)!.name === 'collection';
  if (useLive(hasNativeDock) || isOnList) return null;
  const tab = way.currentTab();
  return (
    <nav aria-label="Tunix navigation" class={`bar-text ${css.tabs}`}>
      {TABS.map(([page, name, icon]) => (
        <button
          key={page}
          type="button"
          aria-current={page === tab ? 'page' : undefined}
          onClick={() => way.goToTab(page)}
        >
          <Icon name={icon} />
          {name}
        </button>
      ))}
    </nav>
  );
}

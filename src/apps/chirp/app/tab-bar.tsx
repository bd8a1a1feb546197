/*
 * Draws the navigation of Chirp from a fixed table of views. A tap calls `switchXView`, and the
 * marked button is worked out from `shownView` at each drawing, so the bar stores no selection
 * itself.
 */
import { ChirpIcon } from '../pieces/chirp-icon';
import type { ChirpIconName } from '../pieces/icons.data';
import { shownView, switchXView, type XView } from '../way';
import css from './chirp.module.css';

const TABS: readonly (readonly [XView, string, ChirpIconName])[] = [
  ['home', 'Home', 'home'],
  ['search', 'Explore', 'search'],
  ['communities', 'Groups', 'people'],
  ['notifs', 'Alerts', 'bell'],
  ['profile', 'Profile', 'user'],
];

export function TabBar() {
  // A view without an entry in `TABS`, such as the settings, leaves every button unmarked.
  const shown = shownView().view;
  return (
    <nav aria-label="Chirp navigation" class={css.bar}>
      {TABS.map(([view, label, icon]) => (
        <button
          key={view}
          type="button"
          aria-label={label}
          aria-current={view === shown ? 'page' : undefined}
          onClick={() => switchXView(view)}
        >
          <ChirpIcon name={icon} size={25} />
          {view === 'notifs' && view !== shown && <i class={css.news} />}
        </button>
      ))}
    </nav>
  );
}

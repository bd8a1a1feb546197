/*
 * Holds the four tabs of the artists' section and shows one at a time inside the common frame. The
 * chosen entry of TABS is the only state: it supplies the line in the header, the component to
 * draw and the marked button.
 */
import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import { state } from '../../../core/state';
import { Icon } from '../../../ui/icon';
import { AlbumsTab } from './albums-tab';
import css from './for-artists.module.css';
import { OverviewTab } from './overview-tab';
import { ForArtistsFrame } from './pieces';
import { SettingsTab } from './settings-tab';
import { SongsTab } from './songs-tab';

/**
 * The list stays outside the component so that its entries keep their identity, which the
 * comparison with the current tab relies on.
 */
const TABS = [
  { name: 'Overview', line: 'Dashboard', icon: 'chart-line', draw: OverviewTab },
  { name: 'Songs', line: 'Your Songs', icon: 'music', draw: SongsTab },
  { name: 'Albums', line: 'Your Albums', icon: 'compact-disc', draw: AlbumsTab },
  { name: 'Settings', line: 'Settings', icon: 'gear', draw: SettingsTab },
] as const;

/** The player's listeners, and the music that they play. */
export function ForArtistsPage() {
  // The state holds the whole entry and not its draw function, since a setter given a function
  // would call it instead of storing it.
  const [tab, turnTo] = useState<(typeof TABS)[number]>(TABS[0]);
  const top = useRef<HTMLSpanElement>(null);
  // Runs before the browser paints, so a new tab doesn't flash up at the old scroll position. It
  // also runs on the first drawing.
  useLayoutEffect(() => top.current?.scrollIntoView(), [tab]);
  return (
    <ForArtistsFrame
      title="Soundify for Artists"
      line={tab.line}
      trailing={<span class={css.week}>Week {state.week || 1}</span>}
    >
      <span ref={top} class={css.top} />
      <tab.draw />
      <nav aria-label="Soundify for Artists" class={css.tabs}>
        {TABS.map((each) => (
          <button
            key={each.name}
            type="button"
            aria-current={each === tab ? 'page' : undefined}
            onClick={() => turnTo(each)}
          >
            <Icon name={each.icon} />
            {each.name}
          </button>
        ))}
      </nav>
    </ForArtistsFrame>
  );
}

import { state } from '../../core/state';
import { careerMemory } from '../../core/this-career';
import { tellTabBarShell } from '../../platform/ios-tab-bar';
import { isIn } from '../../shell/phone/open-app';
import { openedApp, path } from '../../shell/router/path';
import { tunixStreams, tunixWeekly } from '../../world/charts/tunix-charts';
import { albumTracks } from './album-tracks';
import { nameStyle } from './name-style/lettering';
import { fontChoices } from './name-style/own-fonts';
import { current, next, openPlayer, queue, toggle } from './queue';
import { type Pages, way } from './way';

/** The iOS shell shows the tabs and what plays, so the page hides its own. */
export const hasNativeDock = careerMemory(() => false);

/** The app is drawn, so its loading card is gone. */
const isOpen = (): boolean => isIn(way) && openedApp()?.page.value.shows === 'screen';

const TABS = { home: 'home', new: 'new', chart: 'charts', profile: 'profile' } as const;
type Tab = keyof typeof TABS;

const isTab = (command: string): command is Tab => Object.hasOwn(TABS, command);

/** The tabs of the shell would cover the lists and everything that fills the phone. */
const isOnTab = (): boolean => Object.values<unknown>(TABS).includes(way.pages.value.at(-1)!.name);

/** After these pages, the shell has to say again that it shows the tabs. */
const REPLACES: ReadonlySet<keyof Pages> = new Set(['song', 'essentials', 'nameStyle']);

/** In the iOS app, the shell draws the tabs of Tunix together with what plays. Elsewhere this does nothing. */
export function joinTunixShell(): void {
  let wasOpen = false;
  const follow = () => {
    const wasShown = wasOpen;
    wasOpen = isOpen();
    if (wasOpen) {
      if (REPLACES.has(way.pages.value.at(-1)!.name)) hasNativeDock.set(false);
      tell(isOnTab());
    } else if (wasShown) {
      hasNativeDock.set(false);
      tell(false);
    }
  };
  let forget: (() => void) | undefined;
  const followCard = () => {
    forget?.();
    forget = openedApp()?.page.subscribe(follow);
    follow();
  };
  path.subscribe(followCard);
  for (const source of [way.pages, queue]) source.subscribe(follow);

  Object.assign(globalThis, {
    // Nothing in the game reads these; they are there for whoever extends it.
    tunixRefreshModel: {
      streams: tunixStreams,
      weekly: tunixWeekly,
      albumTracks,
      nameStyle: (style = state.tunixNameStyle ?? {}) => nameStyle(style, fontChoices()),
    },
    cvtTunixNativeReady() {
      if (isOpen() && isOnTab()) hasNativeDock.set(true);
    },
    cvtTunixNativeAction(command: string) {
      if (command === 'play') toggle();
      if (command === 'next') next();
      // A late tap must not open a page over another app.
      if (!isOpen()) return;
      if (command === 'player') openPlayer();
      if (isTab(command)) way.goToTab(TABS[command]);
    },
  });
}

function tell(show: boolean): void {
  const track = current();
  const tab = (Object.keys(TABS) as Tab[]).find((each) => TABS[each] === way.currentTab()) ?? 'home';
  tellTabBarShell({
    show,
    tab,
    title: track?.title ?? 'Not Playing',
    artist: track?.artist ?? state.name,
    playing: queue.value.isPlaying,
  });
}

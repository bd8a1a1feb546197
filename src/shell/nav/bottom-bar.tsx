/*
 * Draws the main tab bar, marks the tab of the current view and puts a dot on Social while there
 * is unread mail. It is redrawn when the view or the career changes, and reads the mail and its
 * own visibility afresh each time. A tap goes to `openTab`, which changes the view and so leads
 * back to a redraw.
 */
import { unreadMails } from '../../common/mail';
import { Icon } from '../../ui/icon';
import { useLive } from '../../ui/use-live';
import { displayRevision } from '../revision';
import { currentView } from '../router/path';
import { isBottomBarShown, openTab } from '../router/switch-view';
import type { HubName } from '../router/views';

/**
 * The second entry is both what `openTab` receives and what is compared with the current view. The
 * markup also looks for 'social' by name to place the mail dot and its spoken text.
 */
const BUTTONS: readonly [id: string, view: HubName, label: string, icon: string][] = [
  ['nav-home', 'dashboard', 'Home', 'house'],
  ['nav-studio', 'songs', 'Studio', 'microphone-lines'],
  ['nav-world', 'world', 'World', 'earth-americas'],
  ['nav-social', 'social', 'Social', 'comment-dots'],
  ['nav-settings', 'options', 'Settings', 'gear'],
];

export function BottomBar() {
  const current = useLive(currentView);
  // The result isn't needed: the call is here for the redraw, since `unreadMails()` below is a
  // plain function that reports no changes by itself.
  useLive(displayRevision);
  const hasMail = unreadMails() > 0;
  // The bar stays in the page when it is away and only changes its class. The shield at the end
  // has this value as its key, so it is built anew at each change, and its time starts again.
  const isShown = isBottomBarShown();
  return (
    <nav id="main-nav" aria-label="Main" class={`bottom-bar bar-text ${isShown ? '' : 'is-away'}`}>
      {BUTTONS.map(([id, view, label, icon]) => (
        <button
          key={id}
          id={id}
          type="button"
          aria-current={view === current ? 'page' : undefined}
          class={`nav-btn-item ${view === current ? 'nav-active' : ''}`}
          onClick={() => openTab(view)}
        >
          <span class="relative mx-auto block w-fit">
            <Icon name={icon} class="nav-icon-wrap" />
            {view === 'social' && hasMail && (
              <i class="absolute -top-1 -right-2 size-2.5 rounded-full border-2 border-night bg-hype" />
            )}
          </span>
          <span class="nav-label large-text:[font-stretch:70%]">{label}</span>
          {view === 'social' && hasMail && <span class="sr-only">, new mail</span>}
        </button>
      ))}
      {/* Tells since when the bar has been there: a double tap may have been meant for the last screen. */}
      <i key={isShown} class="tap-shield" />
    </nav>
  );
}

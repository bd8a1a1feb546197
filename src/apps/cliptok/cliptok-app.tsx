/*
 * Puts the pages of the app together with its navigation bar. The stack in `way.pages` is the
 * shared state: the tabs change it through `way.goToTab`, and the bar reads its last entry to mark
 * where the player is. The look of the bar also depends on the career, as the light look is kept
 * there.
 */
import { state } from '../../core/state';
import { inSense } from '../../i18n/in-language';
import { AppPages, type PageEntries } from '../../shell/phone/app-pages';
import { Icon } from '../../ui/icon';
import { useLive } from '../../ui/use-live';
import css from './cliptok.module.css';
import { ClipPage, FeedPage } from './feed/feed-page';
import { ComposerPage } from './making/composer-page';
import { SoundsPage } from './making/sounds-page';
import { openComposer } from './making/visit';
import { ProfilePage } from './profile/profile-page';
import { type Pages, way } from './way';

/**
 * Only `fyp` and `profile` have a tab that leads to them. The composer is opened by the Create
 * button, through `openComposer`.
 */
const PAGES: PageEntries<Pages> = {
  fyp: { draw: FeedPage },
  profile: { draw: ProfilePage },
  clip: { draw: ClipPage },
  composer: { draw: ComposerPage, full: true },
  sounds: { draw: SoundsPage, full: true },
};

/** The short-video app. */
export const ClipTokApp = () => (
  <AppPages way={way} pages={PAGES} class={css.look}>
    <Tabs />
  </AppPages>
);

/** The navigation bar. */
function Tabs() {
  // The last page of the stack is the open one. Whatever isn't the profile counts as Home: on
  // `clip`, the comparison for Home is false with false, so Home is marked, and for Profile false
  // with true, so it isn't.
  const here = useLive(way.pages).at(-1)?.name;
  const isLight = here === 'profile' && state.cliptokLight;
  const tab = (page: 'fyp' | 'profile', name: string, icon: string) => (
    <button
      type="button"
      class={css.tab}
      aria-current={(here === 'profile') === (page === 'profile') ? 'page' : undefined}
      onClick={() => way.goToTab(page)}
    >
      <Icon name={icon} />
      {name}
    </button>
  );
  // Nobody writes to the player here.
  const still = (name: string, icon: string) => (
    <button type="button" class={css.tab}>
      <Icon name={icon} />
      {name}
    </button>
  );
  // The light look applies to the bar on the profile alone; elsewhere `data-theme` is left out.
  // Friends and Inbox have no click handler, so a tap on them does nothing.
  return (
    <nav aria-label="ClipTok navigation" class={css.tabs} data-theme={isLight ? 'light' : undefined}>
      {tab('fyp', 'Home', 'house')}
      {still('Friends', 'user-group')}
      <button
        type="button"
        aria-label="Create ClipTok"
        class={`${css.tab} ${css.create}`}
        onClick={() => openComposer()}
      >
        <span>
          <Icon name="plus" />
        </span>
        Create
      </button>
      {still(inSense('Inbox', 'of messages'), 'comment-dots')}
      {tab('profile', 'Profile', 'user')}
    </nav>
  );
}

/*
 * Puts the Instapic app together: a table from page names to components, the frame that draws the
 * current page, and the bar of tabs. Navigation is held in `way`, which the frame, the bar and the
 * pages share. A page is therefore changed by calling `way`, not by passing anything between
 * components.
 */
import { open } from '../../core/page';
import { AppPages, type PageEntries } from '../../shell/phone/app-pages';
import { Icon } from '../../ui/icon';
import { useLive } from '../../ui/use-live';
import { EditProfilePage } from './account/edit-profile-page';
import { PeoplePage } from './account/people-page';
import { SettingsPage } from './account/settings-page';
import { HomePage } from './feed/home-page';
import { ReelsPage } from './feed/reels-page';
import { SearchPage } from './feed/search-page';
import css from './instapic.module.css';
import { AudioPage } from './making/audio-page';
import { ComposerPage } from './making/composer-page';
import { Face } from './pieces/face';
import { Look } from './pieces/look';
import { ArchivePage } from './profile/archive-page';
import { InsightsPage } from './profile/insights-page';
import { PostPage } from './profile/post-page';
import { ProfilePage } from './profile/profile-page';
import { NewStoryPage } from './stories/new-story-page';
import { StoryPage } from './stories/story-page';
import { type Pages, way } from './way';

/**
 * The keys are the names that way.visit and way.goToTab take, so a new page needs its name in
 * Pages as well as an entry here. The four tabs of the bar are not marked `full`, and neither is
 * settings. Pages with `hasDock` are all `full` too.
 */
const PAGES: PageEntries<Pages> = {
  home: { draw: HomePage },
  search: { draw: SearchPage },
  reels: { draw: ReelsPage },
  profile: { draw: ProfilePage },
  post: { draw: PostPage, full: true },
  insights: { draw: InsightsPage, full: true },
  archive: { draw: ArchivePage, full: true },
  people: { draw: PeoplePage, full: true, hasDock: true },
  settings: { draw: SettingsPage },
  editProfile: { draw: EditProfilePage, full: true },
  composer: { draw: ComposerPage, full: true, hasDock: true },
  audio: { draw: AudioPage, full: true },
  newStory: { draw: NewStoryPage, full: true, hasDock: true },
  story: { draw: StoryPage, full: true, hasDock: true },
};

/** The Instapic app. */
export const InstapicApp = () => (
  <Look>
    <AppPages way={way} pages={PAGES}>
      <Bar />
    </AppPages>
  </Look>
);

/**
 * Four of the five buttons switch tabs. The plus in the middle opens a screen of the shell
 * instead, so it is never marked as the current page.
 */
function Bar() {
  // Called for its effect, as the result is dropped: it ties the bar to way.pages, so that the
  // mark below follows when the page changes.
  useLive(way.pages);
  const here = way.currentTab();
  // For the other tabs this gives undefined, which makes Preact leave the attribute out.
  const mark = (page: keyof Pages) => (page === here ? 'page' : undefined);
  return (
    <nav aria-label="Instapic" class={`rests-first ${css.bar}`}>
      <button type="button" aria-label="Home" aria-current={mark('home')} onClick={() => way.goToTab('home')}>
        <Icon name="house" />
      </button>
      <button
        type="button"
        aria-label="Search"
        aria-current={mark('search')}
        onClick={() => way.goToTab('search')}
      >
        <Icon name="magnifying-glass" />
      </button>
      <button
        type="button"
        aria-label="Create post"
        class={css.shoot}
        onClick={() => open('openInstapicCreation')}
      >
        <Icon name="plus" />
      </button>
      <button
        type="button"
        aria-label="Reels"
        aria-current={mark('reels')}
        onClick={() => way.goToTab('reels')}
      >
        <Icon name="film" />
      </button>
      <button
        type="button"
        aria-label="Profile"
        aria-current={mark('profile')}
        onClick={() => way.goToTab('profile')}
      >
        <span class={css.me}>
          <Face size={27} />
        </span>
      </button>
    </nav>
  );
}

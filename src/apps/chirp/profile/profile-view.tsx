/*
 * Puts a whole profile together: the bar, the head, the tabs and the posts of the chosen tab. The
 * handle is resolved to an account first, and both the head and the posts work from that account.
 * Tab and post limit live in the shared xState, so the buttons change them there and keep nothing
 * in this component.
 */
import { inSense } from '../../../i18n/in-language';
import { goBack } from '../../../shell/router/path';
import { BarButton, PictureBar } from '../../../ui/picture-bar';
import { PostList } from '../feed/post-list';
import { ChirpIcon } from '../pieces/chirp-icon';
import type { ChirpIconName } from '../pieces/icons.data';
import { Notice } from '../pieces/notice';
import {
  loadMoreChirpProfilePosts,
  type Pages,
  type ProfileTab,
  renderChirpSettings,
  setChirpProfileTab,
  xState,
} from '../way';
import { accountOf } from './account';
import css from './profile.module.css';
import { ProfileHead } from './profile-head';
import { profilePosts } from './profile-posts';

/**
 * Tabs appear in this order. The first entry of each is the key that profilePosts filters by, the
 * second its label.
 */
const TABS: readonly (readonly [ProfileTab, string, ChirpIconName])[] = [
  ['posts', 'Posts', 'posts'],
  ['replies', 'Replies', 'comment'],
  ['reposts', 'Reposts', 'repost'],
  ['media', 'Media', 'media'],
];

/** The profile of the player or any other account, with all its posts. */
export function ProfileView({ handle }: Pages['profile']) {
  const { profileTab, profilePostLimit } = xState.value;
  const account = accountOf(handle);
  // Holds all posts of the tab, since the length decides between the notice, the list and the
  // button for older posts. The cut to the limit comes later, when they are drawn.
  const posts = profilePosts(account, profileTab);
  return (
    <>
      <PictureBar title={account.name} onBack={goBack}>
        <BarButton
          label="Chirp settings"
          icon={<ChirpIcon name="settings" size={20} />}
          onClick={renderChirpSettings}
        />
      </PictureBar>
      <ProfileHead account={account} />
      <nav aria-label="Profile" class={css.tabs}>
        {TABS.map(([tab, name, icon]) => (
          <button
            key={tab}
            type="button"
            aria-current={tab === profileTab ? 'true' : undefined}
            onClick={() => setChirpProfileTab(tab)}
          >
            <ChirpIcon name={icon} size={16} />
            {inSense(name, 'in posts')}
          </button>
        ))}
      </nav>
      <div key={`${account.handle} ${profileTab}`} class={css.posts}>
        {posts.length === 0 && <Notice title={`No ${profileTab} yet.`} />}
        <PostList posts={posts.slice(0, profilePostLimit)} />
        {posts.length > profilePostLimit && (
          <button type="button" class={css.older} onClick={loadMoreChirpProfilePosts}>
            Show older posts
          </button>
        )}
      </div>
    </>
  );
}

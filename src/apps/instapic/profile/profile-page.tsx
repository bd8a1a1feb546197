/*
 * Builds the player's own profile: the head with counts, biography and link, the highlights, and a
 * wall with three tabs. The parts take no data from each other but read the shared state or the
 * account helpers when they are drawn. Clicks lead to other pages through `way`, to the creation
 * screen through `open`, or out to another app or a web address. Only the chosen tab is kept here;
 * everything else belongs to the state.
 */
import { useState } from 'preact/hooks';
import { formatCompact } from '../../../core/format';
import { open, showToast } from '../../../core/page';
import { getPlayerPlatformName } from '../../../core/player-profile';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { openExternalLink } from '../../../platform/links';
import { shareText } from '../../../platform/share';
import { openApp } from '../../../shell/phone/open-app';
import { Cover } from '../../../ui/cover';
import { EmptyState } from '../../../ui/empty-state';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';
import { ScreenHeader } from '../../../ui/screen-header';
import { SignButton } from '../../../ui/sign-button';
import { addressOf, followersShown, isOwnPage, profileShown, username } from '../account/account';
import css from '../instapic.module.css';
import { CreateButton } from '../pieces/create-button';
import { Face } from '../pieces/face';
import { Seal } from '../pieces/seal';
import { Tile } from '../pieces/tile';
import { gridPosts, shownPosts } from '../post-facts';
import { ownFrames } from '../stories/frames';
import { way } from '../way';
import look from './profile.module.css';

/** The player's profile. */
export function ProfilePage() {
  // An empty biography leaves out its paragraph. The link has no such check, because
  // `profileShown` puts the default link in place of an empty one.
  const { bio, link } = profileShown();
  return (
    <>
      <ScreenHeader
        title={
          <span class="inline-flex max-w-full items-center gap-1.5 font-[700] font-sans text-[16px]">
            <bdi class="min-w-0 truncate">{username()}</bdi>
            {state.instapicVerified && <Seal />}
          </span>
        }
        trailing={
          <>
            <CreateButton />
            <SignButton
              icon="bars"
              label="Instapic settings"
              class="-mr-2 text-[19px] text-ink"
              onClick={() => way.visit('settings')}
            />
          </>
        }
      />
      <section class={look.head}>
        <div class={look.top}>
          <button
            type="button"
            aria-label="New story"
            class="relative shrink-0"
            onClick={() => open('openInstapicCreation', { type: 'story' })}
          >
            <Face size={84} ring="story" />
            <span class={css.plus}>
              <Icon name="plus" />
            </span>
          </button>
          <div class={look.counts}>
            <Count
              name="Posts"
              figure={shownPosts().length}
              onClick={() => way.visit('people', { kind: 'posts' })}
            />
            <Count
              name="Followers"
              figure={formatCompact(followersShown())}
              onClick={() => way.visit('people', { kind: 'followers' })}
            />
            <Count name="Following" figure={12} onClick={() => way.visit('people', { kind: 'following' })} />
          </div>
        </div>
        <h2 dir="auto" class="mt-3 break-words font-[720] text-[15px]">
          {getPlayerPlatformName()}
        </h2>
        {bio && (
          <p dir="auto" class={look.bio}>
            {bio}
          </p>
        )}
        <button type="button" class={look.link} onClick={() => visitLink(link)}>
          <Icon name="link" class="text-[12px]" />
          <bdi class="truncate">{link}</bdi>
        </button>
        <div class={look.buttons}>
          <button type="button" onClick={() => way.visit('editProfile')}>
            Edit Profile
          </button>
          <button type="button" onClick={shareProfile}>
            Share Profile
          </button>
          <span aria-hidden="true" class={look.person}>
            <Icon name="user-plus" />
          </span>
        </div>
        <Highlights />
      </section>
      <Wall />
    </>
  );
}

/**
 * One of the figures next to the face, which is also a button.
 */
interface CountProps {
  name: string;
  /**
   * A string where the caller has already shortened it, as for the followers, or else a plain
   * number.
   */
  figure: string | number;
  onClick: () => void;
}

/**
 * Shows the figure as it comes, so any shortening is up to the caller.
 */
const Count = ({ name, figure, onClick }: CountProps) => (
  <button type="button" onClick={onClick}>
    <b class="figure">{figure}</b>
    <span>{name}</span>
  </button>
);

/** The default link opens the player's Soundify page. An address that the player has typed opens outside the game. */
const visitLink = (link: string): unknown =>
  isOwnPage(link) ? openApp('Soundify') : openExternalLink(addressOf(link));

/**
 * Hands a sentence about the player to the share function and reports only the outcomes that the
 * player might not notice.
 */
async function shareProfile(): Promise<void> {
  // Built once, because the message for a failed share needs the same words.
  const text = sentence`Find ${getPlayerPlatformName()} on Instapic as @${username()}`;
  const outcome = await shareText(text, 'Instapic profile');
  // Nothing visible happens when text is copied, so the player is told.
  if (outcome === 'copied') showToast('Copied', 'Profile details copied.');
  // Where neither sharing nor copying works, the message carries the text itself. Other outcomes
  // pass without a message.
  if (outcome === 'impossible') showToast('Share profile', text);
}

/**
 * Links to the player's stories and to the archive, each only if there is something in it.
 */
function Highlights() {
  // Asks the state and not `ownFrames`, which returns the player's avatar when there are no
  // stories and so is never empty. Its last frame, used as the cover below, belongs to the newest
  // story.
  const hasStories = state.instapicStories.length > 0;
  // The archive can only be reached from here while at least one post is in it.
  const isSomethingAway = state.instapicPosts.some(({ igArchived }) => igArchived);
  // Leaves out the whole row, so that no empty box remains in the head.
  if (!hasStories && !isSomethingAway) return null;
  return (
    <div class={look.highlights}>
      {hasStories && (
        <button type="button" onClick={() => way.visit('story', { artist: '' })}>
          <Cover src={ownFrames().at(-1)} size={60} round />
          Stories
        </button>
      )}
      {isSomethingAway && (
        <button type="button" class="flex min-h-11 items-center gap-2" onClick={() => way.visit('archive')}>
          <Icon name="box-archive" /> Archived
        </button>
      )}
    </div>
  );
}

/**
 * The ids are compared with the chosen tab and are never shown; the names are in `TABS`.
 */
type Tab = 'posts' | 'reels' | 'tagged';

/**
 * The order here is the order on the screen. The buttons show only the icon, so the name serves as
 * their label for screen readers.
 */
const TABS: readonly (readonly [Tab, name: string, icon: string])[] = [
  ['posts', 'Posts', 'table-cells'],
  ['reels', 'Reels', 'film'],
  ['tagged', 'Tagged', 'user-tag'],
];

/** The posts. Nobody shares videos or tags the player, so the other tabs only say what would be there. */
function Wall() {
  // Kept in the component, so a newly mounted profile starts with the posts again.
  const [tab, turnTo] = useState<Tab>('posts');
  return (
    <div class={look.wall}>
      <div role="tablist" aria-label="Profile" class={look.tabs}>
        {TABS.map(([id, name, icon]) => (
          <button
            key={id}
            type="button"
            role="tab"
            aria-label={name}
            aria-selected={id === tab}
            onClick={() => turnTo(id)}
          >
            <Icon name={icon} />
          </button>
        ))}
      </div>
      {tab === 'posts' && <Posts />}
      {tab === 'reels' && (
        <EmptyState icon="film" title="No reels yet">
          Video posts will appear here.
        </EmptyState>
      )}
      {tab === 'tagged' && (
        <EmptyState icon="user-tag" title="No tagged posts yet">
          Posts where other artists tag you will appear here.
        </EmptyState>
      )}
    </div>
  );
}

/**
 * Works with two orders of the same posts: `gridPosts` gives the places in the grid, `shownPosts`
 * the numbers in the labels.
 */
function Posts() {
  const posts = gridPosts();
  // A label counts from the newest post, whatever its place in the grid. If the third newest is
  // pinned, it can stand first and is still "Open post 3". `indexOf` finds it because both lists
  // hold the same objects and not copies.
  const newestFirst = shownPosts();
  // Also the case when the player has archived every post, since archived ones are not in the
  // grid.
  if (posts.length === 0) return <FirstPost />;
  return (
    <div class={css.tiles}>
      {posts.map((post) => (
        <Tile
          key={post.id}
          post={post}
          name={sentence`Open post ${newestFirst.indexOf(post) + 1}`}
          isPinned={post.igPinned}
          hasViews
        />
      ))}
    </div>
  );
}

/**
 * Stands in for the grid and opens the creation screen without a type, unlike the button on the
 * face, which asks for a story.
 */
const FirstPost = () => (
  <div class={look.first}>
    <span class={look.blank}>
      <Icon name="camera" />
    </span>
    <h2 class="title">Share Your First Post</h2>
    <p class="small mb-4">Start building your visual story</p>
    <MainButton onClick={() => open('openInstapicCreation')}>Create Post</MainButton>
  </div>
);

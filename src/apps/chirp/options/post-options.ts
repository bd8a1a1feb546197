import { accountKey } from '../../../common/accounts';
import { isPlayerPost } from '../../../common/posts';
import { open, showToast, updateUI } from '../../../core/page';
import type { ChirpPost } from '../../../core/record/chirp';
import { state } from '../../../core/state';
import { keepPosters } from '../../../music/promotion/announcement/posts';
import { confirmSheet } from '../../../shell/overlays/question';
import { returnToApp } from '../../../shell/phone/open-app';
import { getChirpPostById } from '../find-post';
import type { ChirpIconName } from '../pieces/icons.data';

export interface PostOption {
  icon: ChirpIconName;
  label: (post: ChirpPost) => string;
  /** Whether the option is for posts of the player or of others. Without it, for all posts. */
  of?: 'player' | 'others';
  isDanger?: boolean;
  act: (post: ChirpPost) => void;
}

/** The options besides reactions, in the order of the menu. */
const OPTIONS: readonly PostOption[] = [
  { icon: 'trash', label: () => 'Delete post', of: 'player', isDanger: true, act: askToDelete },
  {
    icon: 'sparkle',
    label: () => 'Boost post',
    of: 'player',
    act: ({ id }) => open('openChirpPostBoost', { id }),
  },
  { icon: 'views', label: () => 'View analytics', act: ({ id }) => open('openPostInteractions', { id }) },
  {
    icon: 'pin',
    label: ({ pinned }) => (pinned ? 'Unpin from profile' : 'Pin to profile'),
    of: 'player',
    act: pin,
  },
  {
    icon: 'sparkle',
    label: ({ highlighted }) => (highlighted ? 'Remove from Highlights' : 'Add to Highlights'),
    of: 'player',
    act(post) {
      post.highlighted = !post.highlighted;
      updateUI();
    },
  },
  {
    icon: 'comment',
    label: () => 'Change who can reply',
    of: 'player',
    act: ({ id }) => open('cvtOpenChirpModeration', { id }),
  },
  {
    icon: 'info',
    label: ({ disclosed }) => (disclosed ? 'Remove content disclosure' : 'Add content disclosure'),
    of: 'player',
    act(post) {
      post.disclosed = !post.disclosed;
      updateUI();
    },
  },
  {
    icon: 'repost',
    label: () => 'Quote post',
    of: 'others',
    act({ id }) {
      // Cancelling leads to the app, also from the post's own screen.
      returnToApp('Chirp');
      open('startQuotePost', { id });
    },
  },
  {
    icon: 'lock',
    label: ({ handle }) => (isMuted(handle) ? 'Unmute account' : 'Mute account'),
    of: 'others',
    act: ({ handle }) => toggleChirpMute(handle),
  },
];

/**
 * An account of somebody else can have the player's handle. Its posts get the same menu, but the player can't act for
 * that account.
 */
export function optionsOf(post: ChirpPost): PostOption[] {
  const isListedAsOwn = post.isPlayer || accountKey(post.handle) === accountKey(state.name);
  const whose = isListedAsOwn ? 'player' : 'others';
  return OPTIONS.filter(({ of = whose }) => of === whose);
}

export function chooseOption({ of, act }: PostOption, id: ChirpPost['id']): void {
  const post = getChirpPostById(id);
  if (post && (of !== 'player' || isPlayerPost(post))) act(post);
}

/** Pins one post to the top of the player's profile. */
function pin(post: ChirpPost): void {
  const { pinned } = post;
  for (const each of state.posts) if (each.pinned && isPlayerPost(each)) each.pinned = false;
  post.pinned = !pinned;
  updateUI();
}

function askToDelete({ id }: ChirpPost): void {
  confirmSheet('This removes the post from your Chirp history.', () => deleteChirpPost(id), {
    title: 'Delete post?',
    yesLabel: 'Delete post',
    isLight: state.chirpWhiteMode,
  });
}

/** Replies to the deleted post stay, and so do posts that quote it. */
export function deleteChirpPost(id: ChirpPost['id']): void {
  const post = getChirpPostById(id);
  if (!post || !isPlayerPost(post)) return;
  keepPosters([post]);
  state.posts = state.posts.filter((each) => each !== post);
  // The post's own screen is closed, so the app is shown instead.
  returnToApp('Chirp');
  updateUI();
  showToast('Deleted', 'Post removed from Chirp.', 'success');
}

export const isMuted = (handle: string): boolean => state.chirpMutedHandles.includes(handle);

/** Hides an account from the feed and the alerts, or shows it again. */
export function toggleChirpMute(handle: string): void {
  const wasMuted = isMuted(handle);
  const others = state.chirpMutedHandles.filter((muted) => muted !== handle);
  state.chirpMutedHandles = wasMuted ? others : [...others, handle];
  updateUI();
  if (wasMuted) showToast('Account unmuted', `@${handle} can appear in your feed again.`, 'success');
  else showToast('Account muted', `Posts and mentions from @${handle} are hidden.`, 'success');
}

/*
 * Offers the moves a test can make in Instapic, as functions that build a random choice from the
 * current state. Each result carries a tap that does the deed through the app's own functions,
 * some with a price or the post it acts on. Building a choice leaves the posts alone; they change
 * when tap runs.
 */
import type { Ideas } from '../../../testing/choice';
import { picture } from '../../../testing/picture';
import { chance, pick, whole } from '../../core/chance';
import { state } from '../../core/state';
import { BADGE, buyBadge, saveInstaProfile, toggleWhiteMode } from './account/account';
import { newPost, PLACES, songsToPlay, tagCandidates } from './making/draft';
import { MOST_PHOTOS, POST, publishInstapicPost } from './making/publish';
import { changeCaption, chooseMark, deletePost } from './profile/post-options';
import { newStory, postStoryNow, STORY } from './stories/post-story';

const anyPost = () => pick(state.instapicPosts);

export const choices: Ideas = {
  'share photos': () => {
    const images = Array.from({ length: whole(1, MOST_PHOTOS) }, picture);
    // The spread of newPost comes first, so the random values below replace its defaults and
    // fields not named here keep them.
    const order = {
      ...newPost(),
      images,
      caption: pick(['', 'Tonight', 'No filter'])!,
      songId: pick(songsToPlay())?.id ?? null,
      tag: pick(tagCandidates()) ?? '',
      place: pick(['', ...PLACES])!,
      audience: pick(['everyone', 'followers'] as const),
      hidesLikes: chance(0.2),
    };
    return { price: POST, tap: () => publishInstapicPost(order) };
  },
  'share a story': () => {
    // The picture must be set before postStoryNow is called, since that call is given no picture
    // itself.
    const tap = () => {
      newStory.set({ img: picture() });
      postStoryNow();
    };
    return { price: STORY, tap };
  },
  'look after a photo': () => {
    // Without posts this is undefined. The taps read post! only when run, and the return below
    // then yields no choice, so they are never reached.
    const post = anyPost();
    const tap = pick([
      () => chooseMark(post!.id, pick(['igSaved', 'igPinned', 'igArchived', 'igHideLikes'] as const)),
      () => changeCaption(post!.id, 'Edited'),
    ]);
    return post && { on: post.caption, tap };
  },
  'delete a photo': () => {
    // Four times in five this is false, which keeps deletions rare beside the other choices.
    const post = chance(0.2) && anyPost();
    return post && { on: post.caption, isOnce: true, tap: () => deletePost(post.id) };
  },
  'buy the badge of Instapic': () => ({ price: BADGE, isOnce: true, tap: buyBadge }),
  'change the profile on Instapic': () => ({
    tap: () => saveInstaProfile({ bio: 'Out now', link: '' }, null),
  }),
  'switch the light on in Instapic': () => ({ tap: toggleWhiteMode }),
};

/*
 * Gives two ways into one feed. FeedPage begins at the top, or invites the player to make a clip
 * if there are none; ClipPage finds the place of a given clip and begins there. Both read the list
 * from the state at each drawing.
 */
import { sameId } from '../../../core/ids';
import { open } from '../../../core/page';
import type { ClipTokVideo } from '../../../core/record/social';
import { state } from '../../../core/state';
import { useLeaveIfGone } from '../../../shell/phone/app-pages';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';
import type { Pages } from '../way';
import { Feed } from './feed';
import css from './feed.module.css';

/** The For You feed: the player's clips, newest first. */
export const FeedPage = () =>
  state.tiktokVideos.length > 0 ? <Clips clips={state.tiktokVideos} /> : <Nothing />;

/** The same feed, opened at one of the clips. */
export function ClipPage({ id }: Pages['clip']) {
  const clips = state.tiktokVideos;
  // The page is given an id and not a place, because a newer clip in front moves the others down.
  const first = clips.findIndex((clip) => sameId(clip.id, id));
  // For a missing clip, `first` is -1 and `clips[-1]` is undefined, which is how the hook learns
  // that it is gone. As a hook, it must run before the return below.
  useLeaveIfGone(clips[first]);
  return first < 0 ? null : <Clips clips={clips} first={first} />;
}

const Clips = (props: { clips: readonly ClipTokVideo[]; first?: number }) => (
  <div class={css.screen}>
    <Feed {...props} />
    <header class={css.top}>
      <span class="way-back-room size-11" />
      <h1 class={css.title}>For You</h1>
      <span aria-hidden="true" class="grid size-11 place-items-center">
        <Icon name="magnifying-glass" />
      </span>
    </header>
  </div>
);

/** The way out of the app is on the profile. */
const Nothing = () => (
  <div class={`${css.screen} ${css.nothing}`}>
    <span class={css.logo}>
      <img src="assets/apps/cliptok.png" alt="" width={92} height={92} />
    </span>
    <h1 class={css.heading}>Your FYP is empty</h1>
    <p>Post your first ClipTok to start getting views, followers and going viral.</p>
    <div class="w-full max-w-[260px]">
      <MainButton icon="plus" onClick={() => open('openTikTokCreation')}>
        Create Now
      </MainButton>
    </div>
  </div>
);

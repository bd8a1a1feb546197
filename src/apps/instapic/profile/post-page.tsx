/*
 * Shows one post in full: the photos, the counts, the caption and the people tagged in it. The
 * post is looked up by id on each render. The bookmark changes it directly through `toggleMark`,
 * which gives no message, while the other actions are behind the button that opens the options
 * sheet. Both end in `updateUI`, after which the page can show the new marks.
 */
import { captionOf } from '../../../common/posts';
import { formatNumber } from '../../../core/format';
import { count } from '../../../core/numbers';
import type { InstapicPost } from '../../../core/record/social';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { useLeaveIfGone } from '../../../shell/phone/app-pages';
import { CoverGlow } from '../../../ui/cover-glow';
import { Icon } from '../../../ui/icon';
import { ScreenHeader } from '../../../ui/screen-header';
import { SignButton } from '../../../ui/sign-button';
import { username } from '../account/account';
import { Face } from '../pieces/face';
import { Photos } from '../pieces/photos';
import css from '../pieces/post.module.css';
import print from '../pieces/print.module.css';
import { isPrinted, photosOf, postWith } from '../post-facts';
import { openPostOptions } from './options-sheet';
import { toggleMark } from './post-options';

/** One post of the player, with all its photos. */
export function PostPage({ id }: { id: InstapicPost['id'] }) {
  // Archived posts are found too, since `postWith` searches the whole list. That is how a post
  // from the archive can be opened and restored.
  const post = postWith(id);
  // Called before the early return, so that the hook also runs on the render where the post is
  // gone.
  useLeaveIfGone(post);
  if (!post) return null;
  // The first photo also feeds the glow behind the page. With none, the glow gets no source.
  const photos = photosOf(post);
  // `igHideLikes` replaces only the number with "Likes hidden"; the count in the post remains. The
  // place and the tagged people are optional and leave no gap when they are missing.
  const { location, taggedPeople, igSaved, igHideLikes } = post;
  // Taken from the account and not from the post, so old posts appear under the present name as
  // well.
  const handle = username();
  // A post whose week is missing or 0 shows the current week of the game. The hint to swipe needs
  // at least two photos.
  return (
    <div class={css.table}>
      <CoverGlow src={photos[0]} />
      <ScreenHeader
        title="Posts"
        trailing={
          <SignButton
            icon="ellipsis"
            label="Post options"
            class="-mr-2 text-[18px] text-ink"
            onClick={() => openPostOptions(id)}
          />
        }
      />
      <article class={css.post}>
        <header class={css.head}>
          <Face size={38} ring="story" />
          <bdi class="min-w-0 flex-1 truncate font-[680] text-[14px]">{handle}</bdi>
          {location && <span class="small max-w-[45%] text-right">{location}</span>}
        </header>
        <div class={print.print}>
          <Photos photos={photos} isWhole={isPrinted(post)} />
          {photos.length > 1 && <p class={css.swipe}>{sentence`${photos.length} photos · swipe to view`}</p>}
          <div class={css.actions}>
            <span>
              <Icon name="far fa-heart" label="Likes" />{' '}
              {igHideLikes ? 'Likes hidden' : formatNumber(count(post.likes))}
            </span>
            <span>
              <Icon name="far fa-comment" label="Comments" /> {formatNumber(count(post.comments))}
            </span>
            <button
              type="button"
              aria-label={igSaved ? 'Remove saved post' : 'Save post'}
              onClick={() => toggleMark(id, 'igSaved')}
            >
              <Icon name={igSaved ? 'fas fa-bookmark' : 'far fa-bookmark'} />
            </button>
          </div>
          <div class={css.caption}>
            <b>
              <bdi>{handle}</bdi>
            </b>{' '}
            <span dir="auto">{captionOf(post)}</span>
            {(taggedPeople?.length ?? 0) > 0 && (
              <span class="mt-1 block">{sentence`With ${<bdi>{taggedPeople!.join(', ')}</bdi>}`}</span>
            )}
            <span class={css.age}>{sentence`Game week ${post.week || state.week}`}</span>
          </div>
        </div>
      </article>
    </div>
  );
}

/*
 * Shows the talk under a video as one button with the first comment, and opens a sheet with the
 * whole list on a tap. Both views use the same array from `bestComments`, so the preview is also
 * the top line of the sheet.
 */
import { formatCompact } from '../../../core/format';
import type { MusicVideo, VideoComment } from '../../../core/record/catalogue';
import { openSheet } from '../../../shell/overlays/sheet';
import { Avatar } from '../../../ui/avatar';
import { Icon } from '../../../ui/icon';
import look from '../vidtube.module.css';
import { bestComments, commentCount } from './talk';
import css from './watch.module.css';

/** The best comment. A tap shows more of them. */
export function Comments({ video }: { video: MusicVideo }) {
  const comments = bestComments(video);
  const [first] = comments;
  if (!first) return null;
  // The total grows with the views and can be far larger than the list that is shown.
  const count = commentCount(video, comments.length);
  // The title admits when the sheet holds just a part. With 4 comments, a count of 7,000 gives
  // 'Top comments', while a count of 4 gives 'Comments'.
  const title = count > comments.length ? 'Top comments' : 'Comments';
  return (
    <button type="button" class={css.comments} onClick={() => openSheet(title, TopComments, { comments })}>
      <span class="flex items-baseline gap-2">
        <b class="text-[13px]">Comments</b>
        <span class="small">{formatCompact(count)}</span>
      </span>
      <span class="mt-2 flex items-center gap-2.5">
        <Avatar name={first.user} size={26} />
        <span dir="auto" class="line-clamp-2 min-w-0 flex-1 break-words text-[13px]">
          {first.text}
        </span>
        <Icon name="chevron-down" class="text-[11px] text-ink-3" />
      </span>
    </button>
  );
}

/**
 * Rows are keyed by user name, so a name may appear once per list. With no likes the thumb stands
 * alone, without a 0.
 */
const TopComments = ({ comments }: { comments: readonly VideoComment[] }) => (
  <ul class={look.inside}>
    {comments.map(({ user, text, likes }) => (
      <li key={user} class="flex gap-3 py-2.5">
        <Avatar name={user} size={34} />
        <span class="min-w-0">
          <bdi class="small">{user}</bdi>
          <span dir="auto" class="block break-words">
            {text}
          </span>
          <span class="small mt-1 block">
            <Icon name="far fa-thumbs-up" /> {likes > 0 && formatCompact(likes)}
          </span>
        </span>
      </li>
    ))}
  </ul>
);

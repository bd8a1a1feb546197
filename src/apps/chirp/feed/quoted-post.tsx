import type { ChirpPost } from '../../../core/record/chirp';
import { AccountPicture } from '../pieces/account-picture';
import { chirpPostAvatar, wordsOf } from '../post-author';
import { visitProfile } from '../way';
import css from './post.module.css';

interface QuotedPostProps {
  quote: Partial<ChirpPost>;
  /** The post is about to be quoted, so it is shown whole and can't be opened. */
  isPreview?: boolean;
}

/** The quoted post, as it was at that time. */
export function QuotedPost({ quote, isPreview }: QuotedPostProps) {
  const { user = '', handle = '' } = quote;
  const content = (
    <>
      <span class="flex min-w-0 items-center gap-1.5">
        <AccountPicture name={user || handle} picture={chirpPostAvatar(quote)} size={20} />
        <b dir="auto" class="truncate">
          {user || handle || 'Chirp user'}
        </b>
        {handle && <span class={`min-w-0 shrink-[99] truncate ${css.quiet}`}>@{handle}</span>}
      </span>
      <span dir="auto" class={`mt-1 whitespace-pre-line ${isPreview ? 'block' : 'line-clamp-3'}`}>
        {wordsOf(quote)}
      </span>
    </>
  );
  if (isPreview) return <div class={css.quote}>{content}</div>;
  return (
    <button type="button" class={css.quote} onClick={() => visitProfile(handle)}>
      {content}
    </button>
  );
}

import type { ChirpPost } from '../../../core/record/chirp';
import { visitProfile } from '../go-to';
import { AccountPicture } from '../pieces/account-picture';
import { chirpPostAvatar } from '../post-avatar';
import css from './post.module.css';

/** What a post speaks of, as it was when it was quoted. */
export function QuotedPost({ quote }: { quote: Partial<ChirpPost> }) {
  const { user = '', handle = '', text = '' } = quote;
  return (
    <button type="button" class={css.quote} onClick={() => visitProfile(handle)}>
      <span class="flex min-w-0 items-center gap-1.5">
        <AccountPicture name={user || handle} picture={chirpPostAvatar(quote)} size={20} />
        <b class="truncate">{user}</b>
        <span class={`min-w-0 truncate ${css.quiet}`}>@{handle}</span>
      </span>
      <span dir="auto" class="mt-1 line-clamp-3 whitespace-pre-line">
        {text}
      </span>
    </button>
  );
}

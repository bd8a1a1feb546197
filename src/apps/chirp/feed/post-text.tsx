import { handleOf } from '../../../common/accounts';
import { state } from '../../../core/state';
import { visitProfile } from '../way';
import { splitAtMentions } from './mentions';
import css from './post.module.css';

/** The text of a post. Tapping a mention opens that account. */
export function PostText({ text }: { text: string }) {
  if (!text) return null;
  return (
    <p dir="auto" class={css.text}>
      {splitAtMentions(text, handleOf(state.name)).map((part, place) =>
        place % 2 ? <Mention key={place} handle={part.slice(1)} /> : part,
      )}
    </p>
  );
}

/**
 * Gets the handle without its "@". The comparison is exact, so another spelling of the player's
 * handle is styled as an ordinary mention.
 */
function Mention({ handle }: { handle: string }) {
  const isMe = handle === handleOf(state.name);
  return (
    <button type="button" class={isMe ? css.me : css.mention} onClick={() => visitProfile(handle)}>
      @{handle}
    </button>
  );
}

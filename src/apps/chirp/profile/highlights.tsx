/*
 * Shows the first few highlighted posts of an account as buttons that open their comments, or
 * nothing if no post is highlighted.
 */
import { firstLetters } from '../../../core/format';
import { open } from '../../../core/page';
import { inSense } from '../../../i18n/in-language';
import { ChirpIcon } from '../pieces/chirp-icon';
import { wordsOf } from '../post-author';
import css from './profile.module.css';
import { postsBy } from './profile-posts';

/**
 * The cut comes after the filter and keeps the feed's order, so with six highlights the first four
 * are shown.
 */
const MOST = 4;
/**
 * Limits the text on a button. A post without words gets the label "Post" instead, so its button
 * is never blank.
 */
const LONGEST = 90;

/** Posts that the player has marked as highlights. */
export function Highlights({ handle }: { handle: string }) {
  const posts = postsBy(handle).filter(({ highlighted }) => highlighted);
  if (posts.length === 0) return null;
  return (
    <section aria-labelledby="chirp-highlights" class={css.highlights}>
      <h2 id="chirp-highlights">
        <ChirpIcon name="sparkle" size={18} /> Highlights
      </h2>
      <div>
        {posts.slice(0, MOST).map((post) => (
          <button
            key={post.id}
            type="button"
            dir="auto"
            onClick={() => open('cvtOpenChirpComments', { id: post.id })}
          >
            {firstLetters(wordsOf(post), LONGEST) || inSense('Post', 'on Chirp')}
          </button>
        ))}
      </div>
    </section>
  );
}

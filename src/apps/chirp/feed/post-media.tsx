/*
 * Picks at most one kind of media for a post and draws it. The order of the checks is the order of
 * precedence: a chart wins over a teaser, a teaser over a stored card, and an ordinary picture
 * comes last.
 */
import { useState } from 'preact/hooks';
import { isLetterPicture } from '../../../core/letter-picture';
import type { ChirpPost } from '../../../core/record/chirp';
import { Icon } from '../../../ui/icon';
import { chirpRelevantPostImage } from '../post-picture';
import { ChartCard } from './chart-card';
import css from './post.module.css';
import { chartOf } from './shown-chart';
import { StoredCard } from './stored-card';

/** The picture, chart or poll that a post shows besides its text. */
export function PostMedia({ post }: { post: ChirpPost }) {
  // Null if the post belongs to no chart or has no rows, and then the other kinds get their turn.
  const chart = chartOf(post);
  if (chart) {
    return (
      <div class="mt-2">
        <ChartCard {...chart} />
      </div>
    );
  }
  if (post.teaserImg) return <Teaser picture={post.teaserImg} />;
  if (post.cardHTML) return <StoredCard markup={post.cardHTML} />;
  const picture = chirpRelevantPostImage(post);
  if (!picture) return null;
  // An SVG stored in the data URL gets the poster style, except for pictures made of letters,
  // which are styled like photos.
  const isPoster = picture.startsWith('data:image/svg') && !isLetterPicture(picture);
  return (
    <img
      src={picture}
      alt=""
      loading="lazy"
      decoding="async"
      class={`${css.picture} ${isPoster ? css.poster : ''}`}
    />
  );
}

/** A picture that stays hidden until the player taps it. It is hidden again the next time. */
function Teaser({ picture }: { picture: string }) {
  // Kept in the component alone and not in the career, so a teaser that is drawn anew starts
  // veiled.
  const [isRevealed, reveal] = useState(false);
  return (
    <div class={`${css.teaser} ${isRevealed ? '' : css.veiled}`}>
      <img src={picture} alt="" loading="lazy" decoding="async" class={css.picture} />
      {!isRevealed && (
        <button type="button" onClick={() => reveal(true)}>
          <span>
            <Icon name="eye" /> Tap to reveal teaser
          </span>
        </button>
      )}
    </div>
  );
}

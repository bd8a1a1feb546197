/*
 * Draws the screen for quoting a post. The draft lives in local state: the field replaces it on
 * input, and the header's button hands it to `publishQuote` together with the id. `canPost` is
 * fixed, so the button looks available even while the draft is empty.
 */
import { useState } from 'preact/hooks';
import type { ChirpPost } from '../../../core/record/chirp';
import { QuotedPost } from '../feed/quoted-post';
import { getChirpPostById } from '../find-post';
import { ChirpPage } from '../pieces/chirp-page';
import { PlayerPicture } from '../pieces/player-picture';
import { WritingField } from '../pieces/writing-field';
import { WritingHeader } from '../pieces/writing-header';
import css from './options.module.css';
import { publishQuote } from './quote';

/** Where the player comments on a post of somebody else. */
export function QuoteComposer({ id }: { id: ChirpPost['id'] }) {
  const [text, setText] = useState('');
  // Looked up anew on each render. If no post has this id, just the preview is left out.
  const post = getChirpPostById(id);
  return (
    <ChirpPage>
      <WritingHeader title="Quote" canPost onPost={() => publishQuote(id, text)} />
      <div class={css.quoting}>
        <PlayerPicture size={42} />
        <div class="min-w-0">
          <WritingField
            id="quote-input"
            label="Your comment"
            placeholder="Add a comment…"
            longest={280}
            value={text}
            onChange={setText}
          />
          {post && <QuotedPost quote={post} isPreview />}
        </div>
      </div>
    </ChirpPage>
  );
}

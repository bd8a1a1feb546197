/*
 * Shows a text field above a preview of the quoted post. The text is held by `useTyped` until Post
 * hands it to `publishQuote`, which also moves on to the next view.
 */
import type { ChirpPost } from '../../../core/record/chirp';
import { useTyped } from '../../../ui/use-typed';
import { QuotedPost } from '../feed/quoted-post';
import { getChirpPostById } from '../find-post';
import { PlayerPicture } from '../pieces/account-picture';
import { ChirpPage } from '../pieces/chirp-page';
import writing from '../pieces/writing.module.css';
import { WritingField } from '../pieces/writing-field';
import { WritingHeader } from '../pieces/writing-header';
import { publishQuote } from './quote';

/** Where the player comments on a post of somebody else. */
export function QuoteComposer({ id }: { id: ChirpPost['id'] }) {
  const { text, change, end } = useTyped();
  // If the post can't be found, just the preview is missing. Posting is then refused by
  // `publishQuote`.
  const quoted = getChirpPostById(id);
  // Publishing must come first: a refusal is thrown, so `end` isn't reached and the typed text
  // isn't given up for a quote that was never posted.
  const post = () => {
    publishQuote(id, text);
    end();
  };
  return (
    <ChirpPage isDark>
      <WritingHeader title="Quote" onPost={post} onCancel={end} />
      <div class={writing.page}>
        <PlayerPicture size={42} />
        <div class="min-w-0">
          <WritingField
            id="quote-input"
            label="Your comment"
            placeholder="Add a comment…"
            longest={280}
            rows={4}
            value={text}
            onChange={(text) => change({ text })}
          />
          {quoted && <QuotedPost quote={quoted} isPreview />}
        </div>
      </div>
    </ChirpPage>
  );
}

/*
 * Shows the post being answered with a field for the reply below it. The typed text stays in
 * `useTyped` until it is sent through `publishChirpReply`. If the post can't be found, nothing is
 * drawn.
 */
import { isBlank } from '../../../core/blank';
import type { ChirpPost } from '../../../core/record/chirp';
import { goBack } from '../../../shell/router/path';
import { useTyped } from '../../../ui/use-typed';
import { getChirpPostById } from '../find-post';
import { AccountPicture, PlayerPicture } from '../pieces/account-picture';
import { ChirpPage } from '../pieces/chirp-page';
import { WritingField } from '../pieces/writing-field';
import { WritingHeader } from '../pieces/writing-header';
import { authorOf, chirpPostAvatar, wordsOf } from '../post-author';
import css from './answers.module.css';
import { publishChirpReply } from './reply';

/** Where the player answers a post, which stays in view. */
export function ReplySheet({ id }: { id: ChirpPost['id'] }) {
  const { text, change, end } = useTyped();
  const target = getChirpPostById(id);
  // Has to stay below `useTyped`: hooks must run in the same order at each render, even when the
  // post is missing.
  if (!target) return null;
  const { name, handle } = authorOf(target);
  // The order matters: a refusal throws and skips the other two steps, so the page stays open with
  // the reply. `goBack` is needed here because `publishChirpReply` doesn't navigate, unlike
  // `publishQuote`.
  const send = () => {
    publishChirpReply(id, text);
    end();
    goBack();
  };
  return (
    <ChirpPage>
      <WritingHeader title="Reply" canPost={!isBlank(text)} onPost={send} onCancel={end} />
      <div class={css.thread}>
        <AccountPicture name={name || handle} picture={chirpPostAvatar(target)} />
        <div class={css.target}>
          <p class="truncate">
            <b dir="auto">{name}</b> @{handle}
          </p>
          <p dir="auto" class="whitespace-pre-line">
            {wordsOf(target)}
          </p>
        </div>
        <PlayerPicture size={42} />
        <WritingField
          id="chirp-reply-input"
          label="Your reply"
          placeholder={`Reply to @${handle}`}
          longest={280}
          value={text}
          onChange={(text) => change({ text })}
        />
      </div>
    </ChirpPage>
  );
}

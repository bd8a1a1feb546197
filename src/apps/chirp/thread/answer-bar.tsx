/*
 * Takes the player's text and sends it either as a new comment or as an answer to the comment in
 * target. The parent owns the target and the ref to the field, while the typed text and the last
 * sent text live here. A successful send reports the new id through onSent, which lets the parent
 * point the thread to it.
 */
import type { RefObject } from 'preact';
import { useState } from 'preact/hooks';
import { isBlank } from '../../../core/blank';
import type { ChirpComment, ChirpPost } from '../../../core/record/chirp';
import { GrowsWithText } from '../../../ui/growing-field';
import { Icon } from '../../../ui/icon';
import { useTyped } from '../../../ui/use-typed';
import { PlayerPicture } from '../pieces/account-picture';
import { cvtSubmitChirpCommentReply } from './respond';
import css from './thread.module.css';

interface AnswerBarProps {
  post: ChirpPost['id'];
  /** The comment that the player answers. Null for a new comment to everybody. */
  target: ChirpComment | null;
  /**
   * Called with null when the player drops the target, so that the next reply goes to everyone.
   */
  onTarget: (target: ChirpComment | null) => void;
  onSent: (answer: ChirpComment['id']) => void;
  /**
   * Created by the parent, which can therefore reach the textarea from outside this component.
   */
  field: RefObject<HTMLTextAreaElement | null>;
}

/** The field for answers at the bottom of the screen, below a post of the player. */
export function AnswerBar({ post, target, onTarget, onSent, field }: AnswerBarProps) {
  const { text, change, end } = useTyped();
  // Holds the last text that was sent, for the status line that screen readers announce. It is
  // empty until the first reply, so nothing is announced before.
  const [sent, setSent] = useState('');
  const send = () => {
    // Without a target the id is undefined, which makes this a new comment. A banned word throws
    // here, so the steps below are skipped and the text isn't ended.
    const answer = cvtSubmitChirpCommentReply(post, text, target?.id);
    // Null means that the text was empty or the post is gone. The button stays clickable with
    // blank text and only looks idle, so this case does occur.
    if (answer === null) return;
    setSent(text);
    end();
    onSent(answer);
  };
  const asked = target ? `Reply to @${target.handle}` : 'Post your reply';
  return (
    <footer class={css.foot}>
      {/* The list above scrolls to it, which can't be heard. */}
      <p role="status" class="sr-only">
        {sent && (
          <>
            Your reply <bdi>{sent}</bdi>
          </>
        )}
      </p>
      {target && (
        <p class={css.target}>
          <span class="truncate">
            Replying to <b>@{target.handle}</b>
          </span>
          <button type="button" aria-label="Reply to everyone" onClick={() => onTarget(null)}>
            <Icon name="xmark" />
          </button>
        </p>
      )}
      <div class={`${css.answer} bar-text`}>
        <PlayerPicture size={36} />
        <GrowsWithText text={text} placeholder={asked} class={css.reply}>
          <textarea
            ref={field}
            id="cc10-input"
            rows={1}
            dir="auto"
            maxLength={280}
            aria-label="Your reply"
            placeholder={asked}
            value={text}
            onInput={({ currentTarget }) => change({ text: currentTarget.value })}
          />
        </GrowsWithText>
        <button type="button" class={isBlank(text) ? css.idle : ''} onClick={send}>
          Reply
        </button>
      </div>
    </footer>
  );
}

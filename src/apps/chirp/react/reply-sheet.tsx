/*
 * Shows the post being answered above a field for the reply. The typed text lives in this
 * component: the field changes it, the header allows posting only while it holds more than spaces,
 * and send hands it to publishChirpReply with the id of the post.
 */
import { useState } from 'preact/hooks';
import type { ChirpPost } from '../../../core/record/chirp';
import { goBack } from '../../../shell/router/path';
import { AccountPicture } from '../app/account-picture';
import { ChirpPage } from '../app/chirp-page';
import { PlayerPicture } from '../app/player-picture';
import { WritingField } from '../app/writing-field';
import { WritingHeader } from '../app/writing-header';
import { authorOf } from '../feed/author';
import { getChirpPostById } from '../find-post';
import { chirpPostAvatar } from '../post-avatar';
import { publishChirpReply } from './reply';
import css from './reply-sheet.module.css';

/** Where the player answers a post, with that post in view. */
export function ReplySheet({ id }: { id: ChirpPost['id'] }) {
  // The hook stays above the early return below, because hooks must run in the same order at each
  // drawing.
  const [text, setText] = useState('');
  const target = getChirpPostById(id);
  // Without a post for this id there is nothing to answer, so the sheet stays empty.
  if (!target) return null;
  const { name, handle } = authorOf(target);
  const send = () => {
    // Leaves the sheet only if the reply was published. Otherwise the player stays here with the
    // text intact.
    if (publishChirpReply(id, text)) goBack();
  };
  return (
    <ChirpPage>
      <WritingHeader title="Reply" canPost={text.trim() !== ''} onPost={send} />
      <div class={css.thread}>
        <AccountPicture name={name || handle} picture={chirpPostAvatar(target)} />
        <div class={css.target}>
          <p class="truncate">
            <b>{name}</b> @{handle}
          </p>
          <p dir="auto" class="line-clamp-6 whitespace-pre-line">
            {target.text}
          </p>
        </div>
        <PlayerPicture size={42} />
        <WritingField
          id="chirp-reply-input"
          label="Your reply"
          placeholder={`Reply to @${handle}`}
          longest={280}
          value={text}
          onChange={setText}
        />
      </div>
    </ChirpPage>
  );
}

/*
 * Takes a written post from the composer to the feed. The refusals come before anything changes;
 * after them the composer closes and the draft is gone, whatever happens to the text. A banned
 * word leads to a punishment instead of a post, while other text first has its topic's effect and
 * then enters the feed.
 */
import { chirpContainsBannedWord } from '../../../common/banned-words';
import { refuseOnBreak } from '../../../common/career-guard';
import { addPostToFeed } from '../../../common/posts';
import { isBlank } from '../../../core/blank';
import { updateUI } from '../../../core/page';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { returnToApp } from '../../../shell/phone/open-app';
import { currentView, stepOut } from '../../../shell/router/path';
import { punishSlur } from '../suspension/suspend';
import { goToChirp } from '../way';
import { type ChirpDraft, chirpDraft } from './draft';
import { actOnTopic } from './topics';

/** Posts the player's text word for word. If the post is refused, the composer stays open. */
export function publishXPost(draft: ChirpDraft): void {
  refuseOnBreak('social');
  if (isBlank(draft.text)) throw new Refusal('Empty Post', 'Write something first.');
  if (state.chirpBanned) {
    throw new Refusal('Account Suspended', 'Your Chirp account is suspended. Go to Chirp to appeal.');
  }
  // Must come first: closing the composer also closes the notices that are shown next.
  if (currentView.value === 'chirp-compose') stepOut();
  // Clears the stored draft only. The steps below go on with the `draft` argument.
  chirpDraft.set(null);
  if (chirpContainsBannedWord(draft.text)) {
    punishSlur();
    // Read again because `punishSlur` may have changed it: the check above has already ruled out
    // an earlier ban.
    if (state.chirpBanned) returnToApp('Chirp');
  } else {
    post(draft);
    goToChirp('home');
  }
  updateUI();
}

function post({ text, tag, picture = null }: ChirpDraft): void {
  actOnTopic(tag);
  const marks = { postImg: picture, topicTag: tag, commentSettings: { disabled: false } };
  addPostToFeed(state.name, text, { ...marks, byHand: 'typed' });
}

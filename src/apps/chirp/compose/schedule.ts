/*
 * Holds posts back until a later week. A draft is checked, stored in `state.scheduledChirps` and
 * cleared from the composer; once the week has come, its entry is taken from the list and its text
 * goes to the feed.
 */
import { chirpContainsBannedWord } from '../../../common/banned-words';
import { addPostToFeed } from '../../../common/posts';
import { isBlank } from '../../../core/blank';
import { nextId } from '../../../core/ids';
import { saveGame, showToast, updateUI } from '../../../core/page';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { type ChirpDraft, chirpDraft } from './draft';
import { promoteSong } from './topics';

/** Refuses posts that couldn't be published later either. */
export function checkSchedulable({ text }: ChirpDraft): void {
  if (isBlank(text)) throw new Refusal('Empty Chirp', 'Write something first.');
  if (chirpContainsBannedWord(text)) {
    throw new Refusal('Cannot Schedule', 'This text violates Chirp guidelines.');
  }
}

/** Keeps the text for a later week. The picture isn't kept. */
export function cvtScheduleChirp(draft: ChirpDraft, weeks: number): void {
  checkSchedulable(draft);
  const { week } = state;
  // Written in week 10 with a delay of 2, the post is due in week 12.
  const entry = { text: draft.text.trim(), tag: draft.tag, publishWeek: week + weeks, createdWeek: week };
  state.scheduledChirps = [...state.scheduledChirps, { id: nextId(), ...entry }];
  chirpDraft.set(null);
  saveGame();
  showToast('Chirp Scheduled', `Will post in ${weeks} game week${weeks === 1 ? '' : 's'}.`, 'success');
}

/** Publishes each scheduled post once when its week has come. */
export function cvtPublishDueChirps(): void {
  // Also true for weeks already past, so an entry is still published if its exact week was missed.
  const isDue = ({ publishWeek }: { publishWeek: number }) => publishWeek <= state.week;
  const due = state.scheduledChirps.filter(isDue);
  if (due.length === 0) return;
  // Entries leave the list before they are published, so another call in the same week finds
  // nothing to post twice.
  state.scheduledChirps = state.scheduledChirps.filter((entry) => !isDue(entry));
  for (const { text, tag } of due) {
    addPostToFeed(state.name, text, { byHand: 'typed' });
    // Only songs have an effect here. For other tags `promoteSong` does nothing, so the effects of
    // career moves don't happen with scheduled posts.
    promoteSong(tag);
  }
  updateUI();
}

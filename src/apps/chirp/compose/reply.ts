/*
 * Adds the player's reply to the feed's posts and links it to its thread, then raises the comment
 * count of the answered post and adjusts the relationship with its author according to the tone.
 */
import { refuseOnBreak } from '../../../common/career-guard';
import { adjustChirpRelationship } from '../../../common/chirp-relations';
import { chirpTime, playerAsAuthor } from '../../../common/posts';
import { typedOr } from '../../../core/blank';
import { updateUI } from '../../../core/page';
import { type ChirpPost, makePost } from '../../../core/record/chirp';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { getChirpPostById } from '../find-post';

/**
 * Matches whole words in any case: “Trash!” counts as hostile, “trashed” doesn't.
 */
const HOSTILE = /\b(hate|trash|flop|awful|terrible|shut up|idiot)\b/i;

/** Answers a post. The author may like the answer. Nobody else sees it, so it has no reach. */
export function publishChirpReply(id: ChirpPost['id'], typed: string): void {
  refuseOnBreak('social');
  const target = getChirpPostById(id);
  const text = typedOr(typed);
  if (!target || !text) throw new Refusal('Write a reply', 'Your reply cannot be empty.');

  // An answer to a reply takes over that reply's `parentThreadId`, so the whole thread shares the
  // id of its first post, however deep it goes.
  state.posts.unshift(
    makePost({
      ...playerAsAuthor(),
      text: `@${target.handle} ${text}`,
      replyToId: target.id,
      replyToHandle: target.handle,
      parentThreadId: target.parentThreadId ?? target.id,
      time: chirpTime(),
      week: state.week,
      verified: state.chirpVerified,
      pinned: false,
      isPlayer: true,
    }),
  );
  target.stats.comments += 1;
  // Tests the typed text without the added handle, so a hostile word in the author's name costs
  // nothing. One match is enough for -5.
  adjustChirpRelationship(target.handle, HOSTILE.test(text) ? -5 : 3);
  updateUI();
}

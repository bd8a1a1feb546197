/*
 * Turns a poll draft into a post with finished results. The draft is checked first, so a refusal
 * leaves the state and the draft untouched. Then the audience size sets both the reach and the
 * votes, and the poll goes into the feed and the list of polls before the draft is cleared.
 */
import { refuseOnBreak } from '../../../common/career-guard';
import { playerAsAuthor } from '../../../common/posts';
import { typedOr } from '../../../core/blank';
import { seeded } from '../../../core/chance';
import { showToast, updateUI } from '../../../core/page';
import { type ChirpPoll, makePost } from '../../../core/record/chirp';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { goToChirp } from '../way';
import { type PollDraft, pollDraft } from './draft';

/** Posts a poll. The audience votes at once, and the votes never change later. */
export function submitChirpPoll(draft: PollDraft): void {
  refuseOnBreak('social');
  const question = typedOr(draft.question);
  // Choices left empty are dropped before counting, so two filled fields out of four are enough.
  const options = draft.choices.map((choice) => typedOr(choice)).filter(Boolean);
  if (!question) throw new Refusal('Question Required', 'Write the poll question.');
  if (options.length < 2) throw new Refusal('Choices Required', 'Add at least two different choices.');
  // Compares without regard to case: “Yes” and “yes” make a set of one for two options, and are
  // refused.
  if (new Set(options.map((option) => option.toLowerCase())).size < options.length) {
    throw new Refusal('Duplicate Choice', 'Every choice must be different.');
  }

  const { week } = state;
  // Without followers, 22% of the fans count instead: 1,000 fans give 220. At least 120 people are
  // assumed, so a newcomer's poll still gets 33 views and 4 likes.
  const audience = Math.max(120, state.chirpFollowers || Math.floor(0.22 * state.fans));
  const pollData: ChirpPoll = {
    question,
    options,
    ...votesFor(question, options, audience),
    closeWeek: week + draft.weeks,
    durationWeeks: draft.weeks,
  };
  const post = makePost({
    ...playerAsAuthor(),
    text: question,
    time: '0s',
    week,
    stats: {
      views: Math.floor(0.28 * audience),
      likes: Math.floor(0.035 * audience),
      reposts: Math.floor(0.006 * audience),
      comments: Math.floor(0.012 * audience),
    },
    pinned: false,
    isPlayer: true,
    isPoll: true,
    pollData,
    commentSettings: { disabled: false },
  });
  state.posts.unshift(post);
  state.chirpPolls = [...state.chirpPolls, { postId: post.id, pollData, week }];
  goToChirp('home');
  pollDraft.set(null);
  updateUI();
  const open = `${draft.weeks} game week${draft.weeks === 1 ? '' : 's'}`;
  showToast('Poll Posted', `Voting is open for ${open}.`, 'success');
}

/** The same question with the same answers in the same week always gets the same votes. */
function votesFor(question: string, options: string[], audience: number) {
  // The order of the draws is part of the result: the total comes first, then one weight for each
  // option.
  const draw = seeded(question + options.join('|') + state.week);
  const totalVotes = Math.max(12, Math.floor(audience * (0.012 + 0.045 * draw())));
  const weights = options.map(() => 0.55 + draw());
  const all = weights.reduce((sum, weight) => sum + weight, 0);
  const votes = weights.map((weight) => Math.floor((totalVotes * weight) / all));
  // Rounding down loses votes, and the first option gets them. With 34 votes and three equal
  // weights, 11 each make 33, so the first ends with 12 and the sum matches `totalVotes`.
  votes[0]! += totalVotes - votes.reduce((sum, count) => sum + count, 0);
  return { votes, totalVotes };
}

/*
 * Creates an invitation from a random outlet that the artist's buzz allows, with a random tone and
 * two topics, and puts it at the front of `requests`.
 */
import { pick } from '../../core/chance';
import { nextId } from '../../core/ids';
import { state } from '../../core/state';
import { INTERVIEW_OUTLETS } from './outlets.data';
import type { InterviewOutlet, InterviewRequest } from './record';
import './record';

/** The buzz that an artist needs for outlets of this size. */
const BUZZ_ABOVE: Record<InterviewOutlet['size'], number> = {
  Small: Number.NEGATIVE_INFINITY,
  Medium: 200,
  Large: 1_000,
  Viral: 5_000,
};

/**
 * `as const` keeps the literal types, so a picked tone fits `InterviewRequest`.
 */
const TONES = ['Friendly', 'Neutral', 'Spicy'] as const;
const TOPICS = ['New Music', 'Lifestyle', 'Drama'] as const;

/** Sends an invitation. It waits until the player answers. */
export function generateInterviewRequest(): void {
  // The comparison is strict: at a buzz of 1,000 large outlets are still out, and at 1,001 they
  // join.
  const outlet = pick(INTERVIEW_OUTLETS.filter(({ size }) => state.buzz > BUZZ_ABOVE[size]));
  if (!outlet) return;
  state.interviews.requests.unshift({
    id: nextId(),
    outlet: { ...outlet },
    tone: pick(TONES),
    topics: twoTopics(),
  });
}

function twoTopics(): InterviewRequest['topics'] {
  const first = pick(TOPICS);
  // Removing the first topic rules out a pair of equals. Two of the three remain, so the pick
  // can't come up empty; that holds as long as `TOPICS` has at least two different entries.
  return [first, pick(TOPICS.filter((topic) => topic !== first))!];
}

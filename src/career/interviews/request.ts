import { pick } from '../../core/chance';
import { nextId } from '../../core/ids';
import type { InterviewOutlet, InterviewRequest } from '../../core/record/stage';
import { state } from '../../core/state';
import { INTERVIEW_OUTLETS } from './outlets.data';

/** The buzz that an artist needs for outlets of this size. */
const BUZZ_ABOVE: Record<InterviewOutlet['size'], number> = {
  Small: Number.NEGATIVE_INFINITY,
  Medium: 200,
  Large: 1_000,
  Viral: 5_000,
};

const TONES = ['Friendly', 'Neutral', 'Spicy'] as const;
const TOPICS = ['New Music', 'Lifestyle', 'Drama'] as const;

/** An outlet that has talked to the artist finds something new to ask after this many weeks. */
const WEEKS_BETWEEN = 12;

/** Whether an outlet is still waiting for the player, or has just had an interview. */
function hasAsked({ id }: InterviewOutlet): boolean {
  const { requests, scheduled, archive } = state.interviews;
  return (
    [...requests, ...scheduled].some(({ outlet }) => outlet.id === id) ||
    archive.some(({ outlet, week }) => outlet.id === id && state.week - week < WEEKS_BETWEEN)
  );
}

/** Sends an invitation. It waits until the player answers. */
export function generateInterviewRequest(): void {
  const isInterested = (outlet: InterviewOutlet) => state.buzz > BUZZ_ABOVE[outlet.size] && !hasAsked(outlet);
  const outlet = pick(INTERVIEW_OUTLETS.filter(isInterested));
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
  return [first, pick(TOPICS.filter((topic) => topic !== first))!];
}

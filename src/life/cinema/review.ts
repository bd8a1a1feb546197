import { pick } from '../../core/chance';
import { CIN_REVIEW_LINES } from './reviews.data';

/** What the press writes about a film with this score from the critics. */
export function reviewFor(critics: number): string {
  const { high, mid, low } = CIN_REVIEW_LINES;
  return pick(critics >= 78 ? high : critics >= 58 ? mid : low);
}

import { pick } from '../../core/chance';
import { CIN_REVIEW_LINES } from './reviews.data';

/** What the press writes about a film with this score. */
export const reviewFor = (score: number): string =>
  pick(CIN_REVIEW_LINES[score >= 78 ? 'high' : score >= 58 ? 'mid' : 'low'])!;

import { open } from '../../core/page';
import { markTold } from '../../shell/overlays/tell-for-sure';
import { onSummaryClosed } from '../../sim/week/end-of-week';
import { unreadReview } from '../../sim/week/unread-review';

/** What has just been decided about the artist. It is kept in the career until the player has read it. */
export interface News {
  title: string;
  headline: string;
  text: string;
  tone: 'up' | 'down';
  /** A figure below the text, such as the quality of a song. */
  figure?: { label: string; text: string };
  /** What stands below the figure. */
  note?: string;
  /** Where the player goes on. By default, the card just closes. */
  leadsTo?: keyof typeof WAYS;
}

type Way = readonly [label: string, go: () => unknown];

const way = (label: string, go: () => unknown): Way => [
  label,
  () => {
    markTold('tellFate');
    go();
  },
];

const WAYS = {
  'the review': way('View Weekly Report', () => open('summary')),
  /** What the new week has in store, such as an award night. */
  'life outside': way('Continue Career', () => onSummaryClosed.run()),
} satisfies Record<string, Way>;

const JUST_CLOSE: Way = ['Continue', () => undefined];

/** The button of the card. Closing it does the same. */
export function wayOn({ leadsTo }: News): Way {
  // Whoever comes back after the game was closed has read the review before this card.
  const isRead = leadsTo === 'the review' && !unreadReview();
  return leadsTo && !isRead ? WAYS[leadsTo] : JUST_CLOSE;
}

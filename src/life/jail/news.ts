import { open } from '../../core/page';
import { markTold } from '../../shell/overlays/tell-for-sure';
import { onSummaryClosed, skipReview } from '../../sim/week/end-of-week';
import { unreadReview } from '../../sim/week/unread-review';

/** What has just been decided about the artist. It is kept in the career until the player has read it. */
export interface News {
  title: string;
  headline: string;
  text: string;
  tone: 'up' | 'down';
  /** A figure below the text, such as the quality of a song. */
  figure?: { label: string; text: string };
  /** Where the player goes on. By default, the card just closes. */
  leadsTo?: keyof typeof WAYS;
}

export type Way = readonly [label: string, go: () => unknown];

const way = (label: string, go: () => unknown): Way => [
  label,
  () => {
    markTold('tellFate');
    go();
  },
];

const REPORT = way('View Weekly Report', () => open('summary'));

const WAYS = {
  'the review': [REPORT],
  'the review or the dashboard': [REPORT, way('Continue Career', skipReview)],
  /** What the new week has in store, such as an award night. */
  'life outside': [way('Continue', () => onSummaryClosed.run())],
} satisfies Record<string, readonly Way[]>;

const JUST_CLOSE: readonly Way[] = [['Continue', () => undefined]];

/** The buttons of the card. Closing it does the same as the last one. */
export function waysOn({ leadsTo }: News): readonly Way[] {
  // Whoever comes back after the game was closed has read the review before this card.
  const isRead = leadsTo !== 'life outside' && !unreadReview();
  return leadsTo && !isRead ? WAYS[leadsTo] : JUST_CLOSE;
}

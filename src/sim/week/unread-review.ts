import { state } from '../../core/state';
import { unfinished } from '../../core/unfinished';
import { isRecord } from '../../platform/store/json';
import { confiningView } from '../../shell/features';
import type { WeekSummary } from './summary';

const SHARES = ['income', 'services', 'lifetimeServices', 'followers'] as const;

/**
 * The review that the player hasn't closed yet. If the phone closes the game meanwhile, it opens again. Its lines don't
 * lead anywhere then, because only the week itself knows where to.
 */
const unread = unfinished<WeekSummary>('weekReview', {
  least: { week: 0, revenue: 0, streams: 0, fans: 0, listeners: 0 },
  lists: {
    income: 'complete',
    services: 'complete',
    lifetimeServices: 'complete',
    followers: 'complete',
    events: 'complete',
  },
  signed: ['netWorth', 'fansDiff', 'buzzDiff'],
  complete(record) {
    record.date = new Date(String(record.date));
    const isWhole =
      !Number.isNaN(Number(record.date)) &&
      SHARES.every((list) => Array.isArray(record[list]) && record[list].every(isShare)) &&
      Array.isArray(record.events) &&
      record.events.every(isLine) &&
      (record.top === null || isRecord(record.top));
    // No week has this number, so a damaged review isn't shown.
    if (!isWhole) record.week = 0;
  },
});

const isShare = (share: unknown) => isRecord(share) && Number.isFinite(share.amount);
const isLine = (line: unknown) => isRecord(line) && Array.isArray(line.parts);

export function keepUnread({ events, top, ...summary }: WeekSummary): void {
  unread.set({
    ...summary,
    events: events.map(({ leadsTo, ...line }) => line),
    // Covers are found again by the id of their song.
    top: top && { ...top, coverArt: null },
  });
}

export const markRead = (): void => unread.set(null);

/** The review that the player was reading when the game was closed. */
export function unreadReview(): WeekSummary | null {
  const summary = unread.value;
  if (summary?.week !== state.week || confiningView()) return null;
  const { top } = summary;
  const song = top && state.songs.find(({ id }) => String(id) === String(top.id));
  return { ...summary, top: top && { ...top, coverArt: song?.coverArt ?? null } };
}

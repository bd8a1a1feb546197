import { whole } from '../../core/chance';

/** The age that a new post shows when it was made so many days ago. Today's are some hours old. */
export function chirpTime(daysAgo = 0): string {
  if (daysAgo <= 0) return `${whole(1, 20)}h`;
  if (daysAgo <= 6) return `${daysAgo}d`;
  return daysAgo <= 28 ? `${Math.ceil(daysAgo / 7)}w` : `${Math.ceil(daysAgo / 30)}mo`;
}

import { inWork } from '../../../core/in-work';

/** What the setlist is for: the plan, the running tour, one of its shows, or just the player's library. */
export type SetTarget = { for: 'draft' | 'active' | 'library' } | { for: 'show'; id: string };

export interface SetInWork {
  target: SetTarget;
  /** The tour for which it was opened. */
  tourId?: string;
  name: string;
  ids: readonly number[];
}

/** The setlist that the player is editing. */
export const setInWork = inWork<SetInWork>();

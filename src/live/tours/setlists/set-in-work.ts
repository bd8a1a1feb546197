import { unfinished } from '../../../core/unfinished';

/** What the setlist is for: the plan, the running tour, one of its shows, or just the player's library. */
export type SetTarget = { for: 'draft' | 'active' | 'library' } | { for: 'show'; id: string };

export interface SetInWork {
  target: SetTarget;
  /** The tour for which it was opened. */
  tourId?: string;
  name: string;
  ids: readonly number[];
  /** The name and songs before the player changed anything. */
  before: string;
  isChanged: boolean;
}

/** The setlist that the player is editing. */
export const setInWork = unfinished<SetInWork>('setlist', ({ isChanged }) => isChanged, {
  least: { target: { for: 'library' }, name: '', ids: [], before: '', isChanged: false },
  lists: { ids: 'songIds' },
});

import { unfinished } from './unfinished';

export interface SmallDraft {
  /** The screen, and what it is about. */
  place: string;
  text: string;
  /** Ids of songs or videos. */
  picked: readonly number[];
  picture: string | null;
}

/**
 * What the player writes or picks on a screen that has no `unfinished` draft of its own. Only the latest is kept: nobody
 * writes in two places at the same moment. Screens use it through `useSmallDraft`.
 */
export const smallDraft = unfinished<SmallDraft>('smallDraft', () => true, {
  least: { place: '', text: '', picked: [], picture: null },
  lists: { picked: 'songIds' },
});

import { derived } from '../../../core/live';
import { unfinished } from '../../../core/unfinished';
import { type LabelChoice, laAvailableLabels } from './labels';

/** What a roster artist brings to the album. */
export interface Contribution {
  artist: string;
  /** From 0 to 3. Whoever is taken off keeps the place in the order. */
  tracks: number;
  /** The player is on the first of them. */
  isJoint: boolean;
  /** How far each track comes out above or below the artist's strength. Asking again changes nothing. */
  luck: readonly number[];
}

/** A label's answer to whether the album may carry its name. */
export interface LabelPermission {
  from: LabelChoice['id'];
  ok: boolean;
  why: string;
}

interface LabelAlbumChoices {
  labelId: LabelChoice['id'] | null;
  contributions: readonly Contribution[];
  permission: LabelPermission | null;
}

const none: LabelAlbumChoices = { labelId: null, contributions: [], permission: null };

/** They outlive a visit to the creator, until an album is made of them. */
const begun = unfinished<LabelAlbumChoices>('labelAlbum', () => true, {
  least: none,
  lists: {
    contributions: {
      least: { artist: '', tracks: 0, isJoint: false, luck: [] },
      lists: { luck: 'balances' },
    },
  },
});
export const choices = derived(begun, (made): LabelAlbumChoices => made ?? none);

export const choose = (change: Partial<LabelAlbumChoices>): void =>
  begun.set({ ...choices.value, ...change });

export const forgetChoices = (): void => begun.set(null);

/** The label whose album it is going to be: the chosen one, or else the first there is. */
export function laLabel(): LabelChoice | undefined {
  const labels = laAvailableLabels();
  return labels.find(({ id }) => id === choices.value.labelId) ?? labels[0];
}

export const isGreenlit = (label: LabelChoice): boolean => {
  const { permission } = choices.value;
  return permission?.ok === true && permission.from === label.id;
};

import { inWork } from '../../../core/in-work';
import { derived } from '../../../core/live';
import { type LabelChoice, laAvailableLabels } from './labels';

/** The tracks by one artist of the label. */
export interface Contribution {
  artist: string;
  /** From 0 to 3. Artists with 0 keep their place in the order. */
  tracks: number;
  /** The player is on the first of these tracks. */
  isJoint: boolean;
  /**
   * For each track, how much better or worse it is than the artist's usual level. It is stored, so that removing and
   * adding the artist again doesn't change it.
   */
  luck: readonly number[];
}

/** The answer of a label that was asked to release the album. */
export interface LabelPermission {
  ok: boolean;
  why: string;
}

interface LabelAlbumChoices {
  labelId: LabelChoice['id'] | null;
  contributions: readonly Contribution[];
  permission: LabelPermission | null;
}

const none: LabelAlbumChoices = { labelId: null, contributions: [], permission: null };

/** The choices for a label album. They are kept until the album is created, even if the player leaves. */
const begun = inWork<LabelAlbumChoices>();
export const choices = derived(begun, (made): LabelAlbumChoices => made ?? none);

export const choose = (change: Partial<LabelAlbumChoices>): void =>
  begun.set({ ...choices.value, ...change });

export const forgetChoices = (): void => begun.set(null);

/** The label of the album: the chosen one, or the first available. */
export function laLabel(): LabelChoice | undefined {
  const labels = laAvailableLabels();
  return labels.find(({ id }) => id === choices.value.labelId) ?? labels[0];
}

/** Whether the last label that was asked agreed. It isn't asked again if the player's contract changes. */
export const isGreenlit = (): boolean => choices.value.permission?.ok === true;

import { careerMemory } from '../../../core/this-career';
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

/** They outlive a visit to the creator, until an album is made of them. */
export const choices = careerMemory<LabelAlbumChoices>(noChoices);

export function noChoices(): LabelAlbumChoices {
  return { labelId: null, contributions: [], permission: null };
}

export function choose(change: Partial<LabelAlbumChoices>): void {
  choices.set({ ...choices.value, ...change });
}

/** The label whose album it is going to be: the chosen one, or else the first there is. */
export function laLabel(): LabelChoice | undefined {
  const labels = laAvailableLabels();
  return labels.find(({ id }) => id === choices.value.labelId) ?? labels[0];
}

export const isGreenlit = (label: LabelChoice): boolean => {
  const { permission } = choices.value;
  return permission?.ok === true && permission.from === label.id;
};

import { careerMemory } from '../../../core/this-career';
import type { CoverDesign } from './design';

/** The lists of layers, lowest first. */
export const KINDS = ['images', 'shapes', 'texts'] as const;
export type Kind = (typeof KINDS)[number];
export type Layer<K extends Kind = Kind> = CoverDesign[K][number];

export interface Chosen<K extends Kind = Kind> {
  kind: K;
  id: number;
}

/** The layer that the player is changing. */
export const chosen = careerMemory<Chosen | null>(() => null);

export type Tool = 'background' | 'filter' | 'overlay' | Kind | 'layers';

/** The open panel. */
export const tool = careerMemory<Tool>(() => 'background');

/** Chooses a layer and shows what can be done with it. */
export function choose(kind: Kind, id: number): void {
  chosen.set({ kind, id });
  tool.set(kind);
}

/** The layer of each kind that was chosen last. */
const edited: Partial<Record<Kind, number>> = {};
chosen.subscribe(() => {
  if (chosen.value) edited[chosen.value.kind] = chosen.value.id;
});

/** The layer in the editor of its kind. It stays there when another one is chosen, or none. */
export const editedOf = <K extends Kind>(design: CoverDesign, kind: K): Layer<K> | undefined =>
  (design[kind] as Layer<K>[]).find(({ id }) => id === edited[kind]);

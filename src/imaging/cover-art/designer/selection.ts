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

/** The chosen layer of this kind, if there is one. */
export function chosenOf<K extends Kind>(design: CoverDesign, kind: K): Layer<K> | undefined {
  const now = chosen.value;
  if (now?.kind !== kind) return undefined;
  return (design[kind] as Layer<K>[]).find(({ id }) => id === now.id);
}

import type { ComponentChildren } from 'preact';
import { live } from '../../core/live';
import { LEVEL } from './levels';

export interface Layer {
  id: string;
  content: ComponentChildren;
  level: number;
  /** Escape does not leave it. */
  runsToItsEnd?: boolean;
  isLeaving?: boolean;
}

/** Full screens that lie over the game without being one of its views: guides, the bank, a show. */
export const layers = live<readonly Layer[]>([]);

/** Opens a full screen under this element id, built anew when it was already open. */
export function showLayer(
  id: string,
  content: ComponentChildren,
  options: Partial<Pick<Layer, 'level' | 'runsToItsEnd'>> = {},
): void {
  const layer = { id, content, level: LEVEL.layer, ...options };
  layers.set([...layers.value.filter((open) => open.id !== id), layer]);
}

export function closeLayer(id: string): void {
  if (!isLayerOpen(id)) return;
  layers.set(layers.value.map((layer) => (layer.id === id ? { ...layer, isLeaving: true } : layer)));
}

export function isLayerOpen(id: string): boolean {
  return layers.value.some((layer) => layer.id === id && !layer.isLeaving);
}

/** Forgets a layer that has left the screen. */
export function removeLayer(gone: Layer): void {
  layers.set(layers.value.filter((layer) => layer !== gone));
}

import type { ComponentChildren } from 'preact';
import { live } from '../../core/live';
import { LEVEL } from './levels';

export interface Layer {
  id: string;
  content: ComponentChildren;
  level: number;
  isLeaving?: boolean;
}

/** Full screens that lie over the game without being one of its views: guides, the bank, a show. */
export const layers = live<readonly Layer[]>([]);

/** Opens a full screen under this element id, built anew when it was already open. */
export function showLayer(id: string, content: ComponentChildren, level: number = LEVEL.layer): void {
  layers.set([...layers.value.filter((layer) => layer.id !== id), { id, content, level }]);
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

/*
 * Types the icon plugin, and the search that its test calls directly.
 */
import type { Plugin } from 'vite';

export function bringIcons(): Plugin;
export function iconsIn(
  code: string,
  options?: { drawsItsOwn?: boolean },
): Record<'solid' | 'regular' | 'unknown', Set<string>>;

/*
 * Typed code sees the plugin only, not `startOf` or `whatHangs`.
 */
import type { Plugin } from 'vite';

export function watchFirstScript(): Plugin;

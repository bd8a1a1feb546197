/*
 * Tells TypeScript that the function returns a Vite plugin.
 */
import type { Plugin } from 'vite';

export function refuseNewerFunctions(): Plugin;

/*
 * Tells TypeScript that `inFewParts` returns a Vite plugin.
 */
import type { Plugin } from 'vite';

export function inFewParts(): Plugin;

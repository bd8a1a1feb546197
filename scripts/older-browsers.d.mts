import type { Plugin } from 'vite';

export function suitOlderBrowsers(): Plugin;

/*
 * Declares the build plugin that writes the licenses to `licenses.txt`.
 */
import type { Plugin } from 'vite';

export function passOnLicenses(): Plugin;

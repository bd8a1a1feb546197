import { artistPortrait } from '../artists/portrait';
import { chirpSpecialAccount } from './outlets';

const COLOURS = ['1d4ed8', '047857', 'b91c1c', '7c3aed', 'c2410c', '0e7490', 'be185d', '4d7c0f'];

/** The picture by which an account is known: the same name always has the same one. */
export function chirpAccountImage(handle: string, name = ''): string {
  const outlet = chirpSpecialAccount(handle) ?? chirpSpecialAccount(name);
  return outlet?.pfp ?? artistPortrait(handle, name) ?? chirpAccountAvatar(handle, name);
}

/** Initials on a colour that belongs to the handle. Drawn anew whenever it is shown: records keep none. */
export function chirpAccountAvatar(handle: string, label = ''): string {
  const colour = COLOURS[Math.abs(hashOf((handle || label || 'chirper').toLowerCase())) % COLOURS.length];
  const initials =
    (label || handle)
      .match(/[a-z0-9]/gi)
      ?.slice(0, 2)
      .join('')
      .toUpperCase() ?? 'C';
  return `data:image/svg+xml,%3Csvg xmlns='http://www.w3.org/2000/svg' viewBox='-50 -50 100 100'%3E%3Ccircle r='50' fill='%23${colour}'/%3E%3Ctext y='14' text-anchor='middle' fill='%23fff' style='font:700 38px Arial,sans-serif'%3E${initials}%3C/text%3E%3C/svg%3E`;
}

function hashOf(text: string): number {
  let hash = 0;
  for (let index = 0; index < text.length; index++) hash = (Math.imul(hash, 31) + text.charCodeAt(index)) | 0;
  return hash;
}

import { Refusal } from '../core/refusal';
import { remembered } from '../core/remembered';
import { isReservedName } from '../core/saving/slot-registry';
import { OFFICIAL_NAMES, type Outlet, SPECIAL_ACCOUNTS } from './outlets.data';

/** A name without any white space, as social accounts carry it. */
export const handleOf = (name: string): string => name.replace(/\s+/g, '');

/** The handle of an account, from its handle or its name as anybody may have written them. */
export function canonicalChirpHandle(value: unknown): string {
  return handleOf(String(value ?? '').replace(/^@/, ''));
}

const keyOf = remembered((value) => canonicalChirpHandle(value).toLowerCase());

/** Two spellings with the same key are the same account. */
export const accountKey = (value: unknown): string => keyOf(String(value ?? ''));

const outlets = new Map<string, Outlet>(
  Object.values(SPECIAL_ACCOUNTS).flatMap((outlet) => [
    [accountKey(outlet.handle), outlet],
    [accountKey(outlet.name), outlet],
  ]),
);

/** The outlet with this handle or name. */
export function chirpSpecialAccount(value: unknown): Outlet | undefined {
  return outlets.get(accountKey(value));
}

const official = new Set(OFFICIAL_NAMES.map(accountKey));

/** What no artist may be called: all that they post would be an outlet's, or the game's own. */
export const isOfficialName = (name: string): boolean =>
  isReservedName(name) || chirpSpecialAccount(name) !== undefined || official.has(accountKey(name));

export function refuseOfficialName(name: string, title = 'Error'): void {
  if (isOfficialName(name)) throw new Refusal(title, `"${name}" can't be an artist name.`);
}

const COLOURS = ['1d4ed8', '047857', 'b91c1c', '7c3aed', 'c2410c', '0e7490', 'be185d', '4d7c0f'];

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

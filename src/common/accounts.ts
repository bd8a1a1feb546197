import { Refusal } from '../core/refusal';
import { remembered } from '../core/remembered';
import { isReservedName } from '../core/saving/slot-registry';
import { sentence } from '../i18n/sentence';
import { OFFICIAL_NAMES, type Outlet, SPECIAL_ACCOUNTS } from './outlets.data';

/** The name without spaces, as social accounts write it. */
export const handleOf = (name: string): string => name.replace(/\s+/g, '');

/** The handle of an account, however its handle or name was written. */
export function canonicalChirpHandle(value: unknown): string {
  return handleOf(String(value ?? '').replace(/^@/, ''));
}

const keyOf = remembered((value) => canonicalChirpHandle(value).toLowerCase());

/** The same key means the same account, even if it was spelled differently. */
export const accountKey = (value: unknown): string => keyOf(String(value ?? ''));

const outlets = new Map<string, Outlet>(
  Object.values(SPECIAL_ACCOUNTS).flatMap((outlet) => [
    [accountKey(outlet.handle), outlet],
    [accountKey(outlet.name), outlet],
  ]),
);

/** The newspaper, chart or academy with this handle or name, if there is one. */
export function chirpSpecialAccount(value: unknown): Outlet | undefined {
  return outlets.get(accountKey(value));
}

const official = new Set(OFFICIAL_NAMES.map(accountKey));

/** Names that no artist may have, because their posts would look like those of an outlet or of the game itself. */
export const isOfficialName = (name: string): boolean =>
  isReservedName(name) || chirpSpecialAccount(name) !== undefined || official.has(accountKey(name));

export function refuseOfficialName(name: string, title = 'Error'): void {
  if (isOfficialName(name)) throw new Refusal(title, sentence`"${name}" can't be an artist name.`);
}

const COLOURS = ['1d4ed8', '047857', 'b91c1c', '7c3aed', 'c2410c', '0e7490', 'be185d', '4d7c0f'];

/** The initials on a colour made from the handle. It is drawn whenever it is shown, never stored. */
export function chirpAccountAvatar(handle: string, label = ''): string {
  const colour = COLOURS[Math.abs(hashOf((handle || label || 'chirper').toLowerCase())) % COLOURS.length];
  const letters =
    (label || handle)
      .match(/[a-z0-9]/gi)
      ?.slice(0, 2)
      .join('') ?? 'C';
  const initials = encodeURIComponent(letters.toUpperCase());
  return `data:image/svg+xml,%3Csvg xmlns='http://www.w3.org/2000/svg' viewBox='-50 -50 100 100'%3E%3Ccircle r='50' fill='%23${colour}'/%3E%3Ctext y='14' text-anchor='middle' fill='%23fff' style='font:700 38px Arial,sans-serif'%3E${initials}%3C/text%3E%3C/svg%3E`;
}

function hashOf(text: string): number {
  let hash = 0;
  for (let index = 0; index < text.length; index++) hash = (Math.imul(hash, 31) + text.charCodeAt(index)) | 0;
  return hash;
}

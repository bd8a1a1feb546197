import { safeStringify } from '../../core/saving/envelope';
import { canonicalForm } from './canonical-form';
import { SEAL } from './seal-settings';

/** Shows whether a career was changed outside the game, however its fields are ordered. */
export const backupIntegrityV2 = (career: unknown): string => backupIntegrity(canonicalForm(career));

/** The seal of older backups: it depends on the order of the fields. 24 hexadecimal digits. */
export function backupIntegrity(value: unknown): string {
  const text = safeStringify(value) ?? '';
  const key = Array.from(SEAL.keyText, (character) => character.charCodeAt(0));
  const [timesA, timesB, timesC] = SEAL.multipliers;
  let [a, b, c]: [number, number, number] = [...SEAL.seeds];
  for (let at = 0, keyAt = 0; at < text.length; at++) {
    const unit = text.charCodeAt(at) ^ key[keyAt]!;
    a = Math.imul(a ^ unit, timesA);
    b = (Math.imul(b ^ (unit + at), timesB) + a) | 0;
    c = (Math.imul(c ^ (unit + (a & 255)), timesC) + b) | 0;
    keyAt = keyAt + 1 === key.length ? 0 : keyAt + 1;
  }
  return [a, b, c].map((sum) => (sum >>> 0).toString(16).padStart(8, '0')).join('');
}

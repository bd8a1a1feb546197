/*
 * Checks both checksums: against a second calculation, against careers that should or should not
 * count as equal, and against one fixed result. `sealByHand` repeats the mixing with BigInt values
 * cut to 32 bits, so a slip in the 32-bit arithmetic of the real code would show as a difference.
 */
import { expect, test } from 'vitest';
import { backupIntegrity, backupIntegrityV2, SEAL } from './backup-file';

/** The checksum worked out in another, slower way, with integers of any size. */
function sealByHand(text: string): string {
  // Wraps to 32 bits without a sign, so a negative number or a product that is too large ends up
  // as the same bits that `Math.imul` and `| 0` keep.
  const whole = (value: number | bigint) => BigInt.asUintN(32, BigInt(value));
  let [a, b, c] = SEAL.seeds.map(whole) as [bigint, bigint, bigint];
  const [timesA, timesB, timesC] = SEAL.multipliers.map(whole) as [bigint, bigint, bigint];
  for (let i = 0; i < text.length; i++) {
    const n = BigInt(text.charCodeAt(i) ^ SEAL.keyText.charCodeAt(i % SEAL.keyText.length));
    a = whole((a ^ n) * timesA);
    b = whole((b ^ (n + BigInt(i))) * timesB + a);
    c = whole((c ^ (n + (a & 255n))) * timesC + b);
  }
  return [a, b, c].map((sum) => sum.toString(16).padStart(8, '0')).join('');
}

test('the seal follows its rule over more characters than its key has', () => {
  const career = { name: 'Zoë 🎤', songs: Array.from({ length: 40 }, (_, id) => ({ id, title: `№ ${id}` })) };
  expect(backupIntegrity(career)).toBe(sealByHand(JSON.stringify(career)));
  expect(backupIntegrity(undefined)).toBe(sealByHand(''));
});

test('order and what JSON leaves out do not matter, every value does', () => {
  const date = new Date(Date.UTC(2031, 4, 9));
  const one = {
    name: 'Vera',
    week: 3,
    money: { cash: 5, gone: undefined, lost: Number.NaN },
    10: 'x',
    9: 'y',
    date,
  };
  const other = {
    date: date.toISOString(),
    9: 'y',
    10: 'x',
    money: { lost: null, cash: 5 },
    week: 3,
    name: 'Vera',
  };
  expect(backupIntegrityV2(one)).toBe(backupIntegrityV2(other));
  // `JSON.parse` makes `__proto__` an ordinary field of the object, which a literal would not. The
  // checksum skips that name, so the extra field changes nothing.
  expect(backupIntegrityV2(JSON.parse(`{"__proto__": {"cash": 1}, ${JSON.stringify(one).slice(1)}`))).toBe(
    backupIntegrityV2(one),
  );
  expect(backupIntegrityV2({ ...other, week: 4 })).not.toBe(backupIntegrityV2(one));
  expect(backupIntegrityV2([undefined, 1])).toBe(backupIntegrityV2([null, 1]));
});

test('a career that contains itself has a seal, and so does one that shows a record twice', () => {
  const song = { id: 1 };
  const career: Record<string, unknown> = { songs: [song, song] };
  career.self = career;
  expect(backupIntegrityV2(career)).toBe(backupIntegrityV2({ songs: [{ id: 1 }, { id: 1 }] }));
});

test('the seal of files that players keep never changes', () => {
  // Written out as a literal, because a changed seed, multiplier or key would go unnoticed where
  // both sides are worked out from `SEAL`.
  expect(backupIntegrityV2({ name: 'Ada', week: 7, songs: [] })).toBe('0f1151f1e8652d421c63914d');
});

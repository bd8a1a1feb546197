/** What a value held at one moment, as one flat list: comparing a value with that is faster than with a copy of it. */
export type Imprint = readonly unknown[];

/** They stand for brackets. Nothing in a career is equal to them. */
const LIST = Symbol('list');
const RECORD = Symbol('record');
const END = Symbol('end');
/** Stands for a date, which can change without showing it. */
const DATE = Symbol('date');

const NONE: ReadonlySet<string> = new Set();

/** Leaves out the fields in `but`. Throws if the value contains itself. */
export function imprintOf(value: unknown, but = NONE): Imprint {
  const imprint: unknown[] = [];
  press(value, imprint, but);
  return imprint;
}

/** Nobody can change such a record or list, so it only has to be the same one. */
const isForGood = (value: object): boolean =>
  Object.isFrozen(value) &&
  !(value instanceof Date) &&
  Object.values(value).every((part) => typeof part !== 'object' || part === null || isForGood(part));

function press(value: unknown, imprint: unknown[], but = NONE): void {
  if (typeof value !== 'object' || value === null || isForGood(value)) imprint.push(value);
  else if (Array.isArray(value)) {
    imprint.push(LIST, value.length);
    for (const part of value) press(part, imprint);
  } else if (value instanceof Date) imprint.push(DATE);
  else {
    imprint.push(RECORD);
    for (const field in value) {
      if (but.has(field)) continue;
      imprint.push(field);
      press((value as Record<string, unknown>)[field], imprint);
    }
    imprint.push(END);
  }
}

/** Whether a value is still as it was. If in doubt, as with figures that are no number, the answer is no. */
export function isAsBefore(value: unknown, imprint: Imprint, but = NONE): boolean {
  return follow(value, imprint, 0, but) >= 0;
}

/** The place in the imprint behind this value, or -1 if the value has changed. */
function follow(value: unknown, imprint: Imprint, start: number, but = NONE): number {
  let at = start;
  if (typeof value !== 'object' || value === null) return imprint[at] === value ? at + 1 : -1;
  if (Array.isArray(value)) {
    if (imprint[at] !== LIST || imprint[at + 1] !== value.length) return -1;
    at += 2;
    for (let place = 0; place < value.length && at >= 0; place++) {
      const part = value[place];
      at = part === imprint[at] ? at + 1 : follow(part, imprint, at);
    }
    return at;
  }
  if (imprint[at] !== RECORD) return -1;
  at += 1;
  for (const field in value) {
    if (imprint[at] !== field) {
      if (but.has(field)) continue;
      return -1;
    }
    const part = (value as Record<string, unknown>)[field];
    at = part === imprint[at + 1] ? at + 2 : follow(part, imprint, at + 1);
    if (at < 0) return -1;
  }
  return imprint[at] === END ? at + 1 : -1;
}

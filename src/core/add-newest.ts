import type { Career } from './record/career';
import { careerLists } from './record/career-lists';
import { type EntryAt, type Lists, newest } from './record/list';
import { state } from './state';

/** Puts an entry on a list of the career as its newest one. Lists with a limit lose their oldest entries. */
export function addNewest<Name extends keyof Lists<Career>>(name: Name, entry: EntryAt<Career, Name>): void {
  const { rules, read, write } = careerLists().find((each) => each.name === name)!;
  const all = rules.oldestFirst ? [...read(state), entry] : [entry, ...read(state)];
  write(state, newest(all, rules.most ?? all.length, rules));
}

import type { Career } from './record/career';
import { careerLists } from './record/career-lists';
import { type Lists, newest } from './record/list';
import { state } from './state';

type ListName = keyof Career & keyof Lists<Career>;

/** The newest entry joins a list of the career. The oldest ones leave where it keeps only so many. */
export function addNewest<Name extends ListName>(name: Name, entry: Career[Name][number]): void {
  const { rules, read, write } = careerLists().find((each) => each.name === name)!;
  const all = rules.oldestFirst ? [...read(state), entry] : [entry, ...read(state)];
  write(state, newest(all, rules.most ?? all.length, rules));
}

import { nextId } from './ids';
import { type Begun, type InWork, withChanges } from './in-work';
import { keepInCareer } from './keep-in-career';
import { live } from './live';
import { saveGame } from './page';
import { describeLists } from './record/career-lists';
import type { Records } from './record/list';
import { onCareerReplaced, state } from './state';

interface UnfinishedFields {
  /** Half-finished work by kind. Each list has one entry or none. */
  unfinished: Record<string, object[]>;
}

declare module './record/career' {
  interface Career extends UnfinishedFields {}
}

keepInCareer<UnfinishedFields>({}, () => ({ unfinished: {} }));

const kinds = new Set<string>();

/**
 * Something that the player has paid for and not finished, or has to answer. It is stored in the career, so that they can
 * go on after the phone has closed the game. Whatever else they are making is `inWork`.
 *
 * Stored careers use `name`, so it never changes. `rules` describe it like a list of the career: how a damaged one is
 * repaired, and what happens when a song in it is scrapped.
 */
export function unfinished<Work extends object>(
  name: string,
  rules: Omit<Records<Work>, 'ownIds' | 'pictures' | 'gallery' | 'most' | 'stored' | 'oldestFirst'>,
): InWork<Work> {
  kinds.add(name);
  describeLists({ [`unfinished.${name}`]: { ...rules, ownIds: true, most: 1 } });
  const changes = live(0);
  const tell = () => changes.set(changes.value + 1);
  onCareerReplaced(tell);

  return withChanges<Work>({
    get value() {
      return (state.unfinished[name]?.[0] as Begun<Work> | undefined) ?? null;
    },
    subscribe: changes.subscribe,
    set(next) {
      state.unfinished[name] = next ? [{ id: nextId(), ...next }] : [];
      tell();
      saveGame();
    },
  });
}

/** Careers of earlier versions also kept half-filled forms, some with large pictures. */
export function forgetOldForms(): void {
  state.unfinished = Object.fromEntries(Object.entries(state.unfinished).filter(([name]) => kinds.has(name)));
}

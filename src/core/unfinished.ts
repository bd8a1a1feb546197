import { nextId } from './ids';
import { keepInCareer } from './keep-in-career';
import { live, type Watched } from './live';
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

/** The id keeps a picture that was chosen for one design from ending up on the next. */
type Begun<Work> = Work & { id: number };

export interface Unfinished<Work> extends Watched<Begun<Work> | null> {
  /** Replaces the work. Pass null when it is finished or thrown away. */
  set(next: Work | null): void;
  change(fields: Partial<Work>): void;
  /** The current work if the player would miss it. Ask them before replacing it with `set`. */
  readonly kept: Begun<Work> | null;
  /**
   * Waits for a picture or the like. Null if the player has started something else meanwhile, or nothing is being made
   * any more.
   */
  forThisOne<Answer>(answer: Promise<Answer>): Promise<Answer | null>;
}

/**
 * Something that the player is making. It is stored in the career, so that they can go on after the phone has closed
 * the game. Stored careers use `name`, so it never changes. `rules` describe it like a list of the career: how a
 * damaged one is repaired, and what happens when a song in it is scrapped.
 *
 *     export const draft = unfinished<MerchDraft>('merch', hasDesign, { least: newDraft() });
 */
export function unfinished<Work extends object>(
  name: string,
  isWorthKeeping: (work: Work) => boolean,
  rules: Omit<Records<Work>, 'ownIds' | 'pictures' | 'gallery' | 'most' | 'stored' | 'oldestFirst'>,
): Unfinished<Work> {
  describeLists({ [`unfinished.${name}`]: { ...rules, ownIds: true, most: 1 } });
  const changes = live(0);
  const tell = () => changes.set(changes.value + 1);
  onCareerReplaced(tell);

  const draft: Unfinished<Work> = {
    get value() {
      return (state.unfinished[name]?.[0] as Begun<Work> | undefined) ?? null;
    },
    subscribe: changes.subscribe,
    set(next) {
      state.unfinished[name] = next ? [{ id: nextId(), ...next }] : [];
      tell();
      saveGame();
    },
    change(fields) {
      if (draft.value) draft.set({ ...draft.value, ...fields });
    },
    get kept() {
      return draft.value && isWorthKeeping(draft.value) ? draft.value : null;
    },
    async forThisOne(answer) {
      const asked = draft.value?.id;
      const given = await answer;
      return asked !== undefined && draft.value?.id === asked ? given : null;
    },
  };
  return draft;
}

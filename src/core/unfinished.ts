import { nextId } from './ids';
import { keepInCareer } from './keep-in-career';
import { live, type Watched } from './live';
import { saveGame } from './page';
import { describeLists } from './record/career-lists';
import type { Records } from './record/list';
import { onCareerReplaced, state } from './state';

interface UnfinishedFields {
  /** What the player is making, by its kind: a list with one entry, or with none. */
  unfinished: Record<string, object[]>;
}

declare module './record/career' {
  interface Career extends UnfinishedFields {}
}

keepInCareer<UnfinishedFields>({}, () => ({ unfinished: {} }));

/** With an id of its own: what is chosen for one design doesn't end up on the next. */
type Begun<Work> = Work & { id: number };

export interface Unfinished<Work> extends Watched<Begun<Work> | null> {
  /** Another one takes its place; null where it is finished or thrown away. */
  set(next: Work | null): void;
  change(fields: Partial<Work>): void;
  /** What the player would miss if another one took its place. Ask before `set` does that. */
  readonly kept: Begun<Work> | null;
  /** Waits for a picture or the like. Null when the player is making something else by then, or nothing. */
  forThisOne<Answer>(answer: Promise<Answer>): Promise<Answer | null>;
}

/**
 * What the player is making. It stands in the career, so that a phone may end the game at any time, and goes on where it
 * was left. `name` is that of stored careers and never changes. `rules` describe it as they would a list of such things:
 * what a damaged one gets back, and what becomes of it when a song that it speaks of is scrapped.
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

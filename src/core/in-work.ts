import { nextId } from './ids';
import type { Watched } from './live';
import { careerMemory } from './this-career';

/** The id keeps a picture that was chosen for one design from ending up on the next. */
export type Begun<Work> = Work & { id: number };

export interface InWork<Work> extends Watched<Begun<Work> | null> {
  /** Replaces the work. Pass null when it is finished or thrown away. */
  set(next: Work | null): void;
  change(fields: Partial<Work>): void;
  /**
   * Waits for a picture or the like. Null if the player has started something else meanwhile, or nothing is being made
   * any more.
   */
  forThisOne<Answer>(answer: Promise<Answer>): Promise<Answer | null>;
}

/** Something that the player is making on one screen or several. It is gone when the game is closed. */
export function inWork<Work extends object>(): InWork<Work> {
  const memory = careerMemory<Begun<Work> | null>(() => null);
  return withChanges<Work>({
    get value() {
      return memory.value;
    },
    subscribe: memory.subscribe,
    set: (next) => memory.set(next && { id: nextId(), ...next }),
  });
}

/** Adds what can be done with any work, wherever it is kept. */
export function withChanges<Work extends object>(
  kept: Pick<InWork<Work>, 'value' | 'subscribe' | 'set'>,
): InWork<Work> {
  const work = kept as InWork<Work>;
  work.change = (fields) => {
    if (work.value) work.set({ ...work.value, ...fields });
  };
  work.forThisOne = async (answer) => {
    const asked = work.value?.id;
    const given = await answer;
    return asked !== undefined && work.value?.id === asked ? given : null;
  };
  return work;
}

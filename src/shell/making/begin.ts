import { open } from '../../core/page';
import type { Unfinished } from '../../core/unfinished';

interface Beginning<Work> {
  fresh: () => Work;
  /** Opens the screen on which the work is made. */
  show: () => void;
  /**
   * The question if something unfinished would be lost: "“Salt Hoodie” isn't finished yet. If you start fresh, it's
   * gone."
   */
  found: (waits: Work) => string;
  /** True if the unfinished work is the same as the new one. The player then goes on with it, without a question. */
  isSame?: (waits: Work) => boolean;
}

/** Starts something new. If the player would lose unfinished work, they are asked first. */
export function begin<Work>(draft: Unfinished<Work>, { fresh, show, found, isSame }: Beginning<Work>): void {
  const { kept } = draft;
  const startFresh = () => {
    draft.set(fresh());
    show();
  };
  if (!kept) startFresh();
  else if (isSame?.(kept)) show();
  else open('foundDraft', { text: found(kept), resume: show, startFresh });
}

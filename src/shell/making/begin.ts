import { open } from '../../core/page';
import type { Unfinished } from '../../core/unfinished';

interface Beginning<Work> {
  fresh: () => Work;
  /** Opens the screen on which it is made. */
  show: () => void;
  /** What waits, and that it would be lost: "“Salt Hoodie” isn't finished yet. If you start fresh, it's gone." */
  found: (waits: Work) => string;
  /** What waits is what the player is about to begin: they go on without a question. */
  isSame?: (waits: Work) => boolean;
}

/** The player begins something. What they would miss of the last one isn't lost before they have said so. */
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

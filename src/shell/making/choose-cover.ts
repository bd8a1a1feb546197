import type { InWork } from '../../core/in-work';
import { open } from '../../core/page';

/**
 * Lets the player choose or design a cover for what they are making. It may take a while, so it's only used if they are
 * still making the same thing.
 */
export function chooseCover<Work extends object>(
  draft: InWork<Work>,
  title: string,
  use: (cover: string) => void,
): void {
  const id = draft.value?.id;
  open('coverArtMenu', {
    title,
    use: (cover) => {
      if (id !== undefined && draft.value?.id === id) use(cover);
    },
  });
}

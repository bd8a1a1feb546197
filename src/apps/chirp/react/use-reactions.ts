import { useLayoutEffect, useReducer } from 'preact/hooks';
import { sameId } from '../../../core/ids';
import type { ChirpPost } from '../../../core/record/chirp';
import { changedPost } from './changed-post';

/** Draws a component again when anybody reacts to this post. */
export function useReactions({ id }: ChirpPost): void {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useLayoutEffect(
    () => changedPost.subscribe(() => sameId(changedPost.value?.id, id) && redraw(undefined)),
    [id],
  );
}

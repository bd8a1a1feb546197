import { type ComponentChildren, createElement, type FunctionComponent } from 'preact';
import { useRef } from 'preact/hooks';
import { useLive } from '../../ui/use-live';
import { displayRevision } from '../revision';

/** A text or a component. */
export type Drawn<Props> = string | ((props: Props) => ComponentChildren);

/** The contents of a card, a sheet or a cover. */
export interface Contents {
  draw: Drawn<never>;
  props?: object;
}

/** Redraws the contents when the career changes. While they disappear, they stay as they were. */
export function ShowContents({ of: { draw, props }, isLeaving }: { of: Contents; isLeaving?: boolean }) {
  useLive(displayRevision);
  const last = useRef<ComponentChildren>(null);
  if (!isLeaving) {
    last.current =
      typeof draw === 'string' ? draw : createElement(draw as FunctionComponent<object>, props ?? {});
  }
  return last.current;
}

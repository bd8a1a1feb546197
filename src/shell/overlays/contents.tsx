import { type ComponentChildren, createElement, type FunctionComponent } from 'preact';
import { useRef } from 'preact/hooks';
import { useLive } from '../../ui/use-live';
import { displayRevision } from '../revision';

/** Plain text, or a component. */
export type Drawn<Props> = string | ((props: Props) => ComponentChildren);

/** What a card, a sheet or a cover shows. */
export interface Contents {
  draw: Drawn<never>;
  props?: object;
}

/** Follows the career like every other screen. What is on its way out stays as it was when the player answered. */
export function ShowContents({ of: { draw, props }, isLeaving }: { of: Contents; isLeaving?: boolean }) {
  useLive(displayRevision);
  const last = useRef<ComponentChildren>(null);
  if (!isLeaving) {
    last.current =
      typeof draw === 'string' ? draw : createElement(draw as FunctionComponent<object>, props ?? {});
  }
  return last.current;
}

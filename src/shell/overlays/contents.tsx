import { type ComponentChildren, createElement, type FunctionComponent } from 'preact';
import { useLive } from '../../ui/use-live';
import { displayRevision } from '../router/revision';

/** Plain text, or a component. */
export type Drawn<Props> = string | ((props: Props) => ComponentChildren);

/** What a card, a sheet or a cover shows. */
export interface Contents {
  draw: Drawn<never>;
  props?: object;
}

/** Follows the career like every other screen. */
export function ShowContents({ of: { draw, props } }: { of: Contents }) {
  useLive(displayRevision);
  return typeof draw === 'string' ? draw : createElement(draw as FunctionComponent<object>, props ?? {});
}

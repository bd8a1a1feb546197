import { type ImageStore, pictureUnder } from '../core/images/picture';
import type { JsonRecord } from '../platform/store/json';

/** The portrait for the card of a stored career. It is among the pictures, unless it comes with the game. */
export function portraitOf({ state, pictures = {} }: { state: JsonRecord; pictures?: ImageStore }) {
  return pictureUnder(pictures, 'avatar') ?? (typeof state.avatar === 'string' ? state.avatar : null);
}

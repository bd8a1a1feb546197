/*
 * Takes its type from the visitor's `Rule`, without whatever is no object.
 */
import type { Visitor } from './text-size.mjs';

export const followLightLook: Extract<Visitor['Rule'], object>;

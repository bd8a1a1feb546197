/*
 * Gives TypeScript the shape of the plugin in `movement.mjs`.
 */
import type { Properties } from './text-size.mjs';

export const followMovement: Properties;

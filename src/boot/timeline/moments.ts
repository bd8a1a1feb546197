import type { Career } from '../../core/record/career';
import { steps } from '../../core/steps';

/**
 * Runs before a career returns to a past week, with the career as it will be. Whatever happened since then outside of it
 * can be settled here, such as money sent to other careers.
 */
export const beforeGoingBack = steps<[Career]>('before going back');

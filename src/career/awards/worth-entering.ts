import type { AwardShow } from './award-shows.data';
import { isSubmissionOpen } from './phase';

/** It's too late to enter this show. How good the works are is no reason to leave one out. */
export const isHopeless = (show: AwardShow): boolean => !isSubmissionOpen(show);

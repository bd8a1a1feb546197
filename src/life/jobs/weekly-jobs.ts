/*
 * Exports a `generateWeeklyJobs` that is the result of `notBuilt`, separate from the generator in
 * `jobs.ts`.
 */
import { notBuilt } from '../../core/not-built';

export const generateWeeklyJobs = notBuilt('generateWeeklyJobs');

import { notBuilt } from '../../core/not-built';

/** Puts the chosen or measured performance profile on the page. */
export const applyPerfMode = notBuilt('applyPerfMode');

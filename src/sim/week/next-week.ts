import { notBuiltScreen } from '../../core/not-built';

/** The player's one way to let time pass. */
export const nextWeek = notBuiltScreen('Next Week');

import { steps } from '../../core/steps';

/** The player came back from the file chooser with a file. */
export const onBackupChosen = steps('backup chosen');
/** A career from a file is in its slot, and open when it belongs on the screen. */
export const onCareerRestored = steps<[slot: number]>('career restored');

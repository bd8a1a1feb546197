import { notBuiltScreen } from '../../core/not-built';
import type { Email } from '../../core/record/mail';
import type { Feature } from '../../shell/features';

declare module '../../core/page' {
  interface Screens {
    /** Opens the yearly summary that came with this mail. */
    openSoundifyWrapped: { emailId: Email['id'] };
  }
}

export const wrapped: Feature = {
  screens: { openSoundifyWrapped: notBuiltScreen('Soundify Wrapped') },
};

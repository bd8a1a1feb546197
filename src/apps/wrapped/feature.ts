import { notBuiltScreen } from '../../core/not-built';
import type { Email } from '../../core/record/mail';
import type { Feature } from '../../shell/features';

declare module '../../core/page' {
  interface Screens {
    /** The yearly wrap that came with that mail. */
    openSoundifyWrapped: { emailId: Email['id'] };
  }
}

export const wrapped: Feature = {
  screens: { openSoundifyWrapped: notBuiltScreen('Soundify Wrapped') },
};

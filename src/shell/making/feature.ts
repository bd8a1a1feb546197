import type { Feature } from '../features';
import {
  askAboutDraft,
  askBeforeLeaving,
  type FoundDraftProps,
  type UnsavedChangesProps,
} from './draft-questions';

declare module '../../core/page' {
  interface Screens {
    /** Something new is begun while another waits to be finished. */
    foundDraft: FoundDraftProps;
    /** The player turns away from something that isn't finished. */
    unsavedSession: UnsavedChangesProps;
  }
}

/** What the player is asked about anything that they are making. */
export const making: Feature = {
  screens: { foundDraft: askAboutDraft, unsavedSession: askBeforeLeaving },
};

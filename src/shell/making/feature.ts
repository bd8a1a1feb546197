import type { Feature } from '../features';
import {
  askAboutDraft,
  askBeforeLeaving,
  type FoundDraftProps,
  type UnsavedChangesProps,
} from './draft-questions';

declare module '../../core/page' {
  interface Screens {
    /** Asked when the player starts something while older work is unfinished. */
    foundDraft: FoundDraftProps;
    /** Asked when the player leaves unfinished work. */
    unsavedSession: UnsavedChangesProps;
  }
}

/** Questions about unfinished work, shared by all creation screens. */
export const making: Feature = {
  screens: { foundDraft: askAboutDraft, unsavedSession: askBeforeLeaving },
};

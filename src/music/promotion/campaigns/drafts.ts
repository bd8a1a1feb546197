import { inWork } from '../../../core/in-work';
import { careerMemory } from '../../../core/this-career';
import type { DanceDraft } from './dance';
import type { SnippetDraft } from './snippet';

/** The snippet that the player is preparing. It is cleared when it is posted, so that a second tap does nothing. */
export const snippetDraft = inWork<SnippetDraft>();
/** Not stored in the career, because the player can repeat these four choices quickly. */
export const danceDraft = careerMemory<DanceDraft | null>(() => null);

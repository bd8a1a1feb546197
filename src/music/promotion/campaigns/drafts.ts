import { careerMemory } from '../../../core/this-career';
import type { DanceDraft } from './dance';
import type { SnippetDraft } from './snippet';

/** What is being prepared in the studios. Nothing once it is posted: a second tap finds no draft. */
export const snippetDraft = careerMemory<SnippetDraft | null>(() => null);
export const danceDraft = careerMemory<DanceDraft | null>(() => null);

import { careerMemory } from '../../../core/this-career';
import { unfinished } from '../../../core/unfinished';
import { livingSong } from '../../catalog/find';
import type { DanceDraft } from './dance';
import { newSnippet, type SnippetDraft } from './snippet';

/** What is being prepared in the studios. Nothing once it is posted: a second tap finds no draft. */
export const snippetDraft = unfinished<SnippetDraft>(
  'snippet',
  ({ songId, cover, caption }) => Boolean(livingSong(songId) && (cover || caption.trim())),
  { least: newSnippet({ id: 0 }), lists: { apps: 'texts' }, aboutSong: true },
);
/** Four choices are quickly made again. */
export const danceDraft = careerMemory<DanceDraft | null>(() => null);

import { careerMemory } from '../../../core/this-career';
import { unfinished } from '../../../core/unfinished';
import { livingSong } from '../../catalog/find';
import type { DanceDraft } from './dance';
import { newSnippet, type SnippetDraft } from './snippet';

/** The snippet that the player is preparing. It is cleared when it is posted, so that a second tap does nothing. */
export const snippetDraft = unfinished<SnippetDraft>(
  'snippet',
  ({ songId, cover, caption }) => Boolean(livingSong(songId) && (cover || caption.trim())),
  { least: newSnippet({ id: 0 }), lists: { apps: 'texts' }, aboutSong: true },
);
/** Not stored in the career, because the player can repeat these four choices quickly. */
export const danceDraft = careerMemory<DanceDraft | null>(() => null);

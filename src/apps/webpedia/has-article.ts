import { state } from '../../core/state';

/** The encyclopedia writes about artists who have at least this many fans. */
const FANS_FOR_AN_ARTICLE = 100_000;

export const hasArticle = (): boolean => state.fans >= FANS_FOR_AN_ARTICLE;

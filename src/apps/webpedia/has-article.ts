import { mostFans } from '../../career/evolution/fanbase';

/** The encyclopedia writes about artists who have at least this many fans, or once had them. */
export const FANS_FOR_AN_ARTICLE = 100_000;

export const hasArticle = (): boolean => mostFans() >= FANS_FOR_AN_ARTICLE;

import { keepInCareer } from '../../core/keep-in-career';

interface ArticleFields {
  /** The player knows that there is an article about them. */
  knowsOfArticle: boolean;
}

declare module '../../core/record/career' {
  interface Career extends ArticleFields {}
}

keepInCareer<ArticleFields>({}, () => ({ knowsOfArticle: false }));

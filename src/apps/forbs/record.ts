import { keepInCareer } from '../../core/keep-in-career';

interface RichListFields {
  /** The best part of the rich list that the player has heard of entering: 50, 10 or 1. 0 before that. */
  richListNews: number;
}

declare module '../../core/record/career' {
  interface Career extends RichListFields {}
}

keepInCareer<RichListFields>({}, () => ({ richListNews: 0 }));

import type { AwardShow } from './award-shows.data';

/** The name within a sentence: "the Storyboards", but "The Gramophones". */
export const theShow = ({ name }: Pick<AwardShow, 'name'>): string =>
  name.startsWith('The ') ? name : `the ${name}`;

/*
 * Names the news page and, if the career has any news, its first story, reached through the “Your
 * story” tab and a search for its headline.
 */
import type { Looks, Place } from '../../../testing/looks';

export const looks: Looks = ({ career }) => [
  { screen: 'news' },
  ...career.news
    .slice(0, 1)
    .map(({ headline }): Place => ({ screen: 'news', taps: ['Your story', { search: headline }, headline] })),
];

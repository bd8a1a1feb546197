/*
 * Describes the Webpedia screens to look at: the locked one at 62,000 fans, then the article and
 * the pages behind it at 2,400,000.
 */
import { type Looks, when } from '../../../testing/looks';

/**
 * Well above the 100,000 fans that an article takes; below that, the bar has no buttons for search
 * or concepts to tap.
 */
const KNOWN = { fans: 2_400_000 };

export const looks: Looks = ({ career, songOut }) => [
  { screen: 'app Webpedia', given: { fans: 62_000 } },
  { screen: 'app Webpedia', given: KNOWN },
  { screen: 'app Webpedia', given: KNOWN, taps: ['Game concepts'] },
  { screen: 'app Webpedia', given: KNOWN, taps: ['Game concepts', 'Career Tiers'] },
  { screen: 'app Webpedia', given: KNOWN, taps: ['Chart records'] },
  { screen: 'app Webpedia', given: KNOWN, taps: ['Career timeline'] },
  { screen: 'app Webpedia', given: KNOWN, taps: ['Search Webpedia'] },
  ...when(songOut, [
    {
      screen: 'app Webpedia',
      given: KNOWN,
      taps: ['Search Webpedia', String(career.songs.find(({ id }) => id === songOut)?.title)],
    },
  ]),
];

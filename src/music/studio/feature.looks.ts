/*
 * Lists the studio's screens to be looked at for one career: the song creator after different
 * series of taps, the trending themes and a collab answer. A stored draft decides both whether the
 * creator resumes and whether the places behind Cancel and Continue are listed.
 */
import { type Looks, type Place, when } from '../../../testing/looks';

export const looks: Looks = ({ career, songOut }) => {
  const resume = Boolean(career.songCreationDraft);
  const making = (taps: Place['taps']): Place => ({ screen: 'openSongCreator', props: { resume }, taps });
  return [
    { screen: 'openSongCreator' },
    { screen: 'openTrendingThemes' },
    making(['Vibe']),
    making(['Add Songwriter']),
    making(['Collaborations']),
    making(['Sample a Track']),
    making(['Lyrics']),
    making(['More tools']),
    making(['More tools', 'Featured Songwriters']),
    making(['Genre']),
    making(['Track Length']),
    ...when(resume, [
      making(['Cancel']),
      making(['Continue']),
      making(['Continue', 'Continue']),
      making(['Continue', 'Continue', 'Record track']),
    ]),
    ...when(!songOut, [
      { screen: 'collabAnswer', props: { kind: 'accepted', name: 'Ida Marlow', price: 12_000 } },
    ]),
  ];
};

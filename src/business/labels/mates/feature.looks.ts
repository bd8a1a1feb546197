/*
 * Lists the label mate screens to be shown, each with the career it starts from and the buttons to
 * press after it opens. The button texts have to match those on the screens.
 */
import { type Looks, when } from '../../../../testing/looks';
import { RICHLY_SIGNED, SIGNED } from '../../../../testing/showcase/label';

/**
 * Places count from 0, so `place: 2` needs a roster of at least three mates.
 */
export const looks: Looks = ({ songOut }) =>
  when(songOut, [
    { screen: 'openLabelRosterPanel', given: SIGNED },
    { screen: 'openLabelMateProfile', given: SIGNED, props: { place: 1 } },
    { screen: 'openLabelCollab', given: SIGNED },
    { screen: 'requestCollabSong', given: SIGNED, props: { place: 1 } },
    { screen: 'requestCollabAlbum', given: SIGNED, props: { place: 2 } },
    {
      screen: 'requestCollabSong',
      given: RICHLY_SIGNED,
      props: { place: 1 },
      taps: ['Continue — Name Your Track'],
    },
    {
      screen: 'requestCollabAlbum',
      given: RICHLY_SIGNED,
      props: { place: 2 },
      taps: ['Continue — Name Your Album', 'Edit Tracklist'],
    },
    { screen: 'proposeLabelWideAlbum', given: RICHLY_SIGNED },
    { screen: 'proposeLabelWideAlbum', given: RICHLY_SIGNED, taps: ['Greenlight'] },
    { screen: 'scoutNewArtist', given: SIGNED },
  ]);

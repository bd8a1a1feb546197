/*
 * Lists the promotion screens for the tests to look at. Except for the campaign hub, they are tied
 * through `of` to a sample song, a sample album or the career's first dance challenge.
 */
import { type Looks, of } from '../../../testing/looks';

export const looks: Looks = ({ career, songOut, songAhead, albumOut, albumAhead }) => [
  { screen: 'openSocialCampaignHub' },
  ...of(songOut, [
    { screen: 'openSnippetStudio' },
    { screen: 'openDanceChallengeStudio' },
    { screen: 'startSongPromoInterview' },
    { screen: 'cvtOpenTrackRadioPitch' },
  ]),
  ...of(songAhead, [{ screen: 'openSocialRolloutModal' }, { screen: 'leakSnippet' }]),
  ...of(albumOut, [{ screen: 'cvtOpenAlbumRadio' }]),
  ...of(albumAhead, [{ screen: 'openAlbumAnnouncementStudio' }]),
  ...of(career.danceChallenges[0]?.id, [{ screen: 'showCampaignResult' }]),
];

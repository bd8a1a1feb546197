/*
 * Lists the website screens that the test tools should show, with the taps that lead to each. The
 * first three use the site as the career has it; the others replace it with a live one.
 */
import type { Looks } from '../../../testing/looks';

export const looks: Looks = ({ career }) => {
  // The career's own site is spread first, so fields not named here, such as the theme, keep their
  // values.
  const live = {
    artistWebsite: {
      ...career.artistWebsite,
      launched: true,
      launchWeek: 1,
      visitors: 48_200,
      bio: 'I grew up above a laundromat. The machines were my first drummer.',
      announcements: ['New album on Friday 🔥'],
      sections: { music: true, albums: true, merch: true, videos: true, skills: true, label: true },
    },
  };
  // The home page offers Publish only before the launch and Manage only after it, so that tap
  // needs the matching state.
  return [
    { screen: 'app ArtistWebsite' },
    { screen: 'app ArtistWebsite', taps: ['Preview'] },
    { screen: 'app ArtistWebsite', taps: ['Publish'] },
    { screen: 'app ArtistWebsite', given: live },
    { screen: 'app ArtistWebsite', given: live, taps: ['Preview'] },
    { screen: 'app ArtistWebsite', given: live, taps: ['Design'] },
    { screen: 'app ArtistWebsite', given: live, taps: ['Sections'] },
    { screen: 'app ArtistWebsite', given: live, taps: ['Settings'] },
    { screen: 'app ArtistWebsite', given: live, taps: ['Manage'] },
  ];
};

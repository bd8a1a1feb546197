/*
 * Tests the website from its first opening to going offline, and what siteNow and its helpers read
 * from a career. The tests work on the shared state, which is set up anew before each one, and
 * change it directly between calls.
 */
import { beforeEach, expect, test } from 'vitest';
import { career, project, recordPage, song, useCareer, video } from '../../../testing/careers';
import { rehydrate } from '../../core/saving/rehydrate';
import { CURRENT_VERSION } from '../../core/slots/envelope';
import { replaceState, state } from '../../core/state';
import { lookOf } from './looks';
import { launchSite, openSite, takeOffline } from './publishing';
import { newestAlbums, siteNow, siteSkills, topSongs } from './site/site';

// Week 10 and 50,000 fans are what the numbers below rest on.
beforeEach(() => {
  recordPage();
  useCareer(career({ week: 10, fans: 50_000, buzz: 40 }));
});

/**
 * Picks just these six sections, so that the older ones a load brings back don't disturb the
 * comparison.
 */
const shown = () => {
  const { music, albums, merch, videos, skills, label } = state.artistWebsite.sections;
  return { music, albums, merch, videos, skills, label };
};

test('a new site shows what the career has, once; what the player chooses survives a load', () => {
  state.projects = [project(), project()];
  state.videos = [video()];
  openSite();
  expect(shown()).toEqual({
    music: true,
    albums: true,
    merch: false,
    videos: true,
    skills: false,
    label: false,
  });

  state.artistWebsite.sections.skills = true;
  state.artistWebsite.sections.albums = false;
  // Loading adds the sections of the first websites again.
  replaceState(rehydrate(CURRENT_VERSION, JSON.parse(JSON.stringify(state))));
  expect(state.artistWebsite.sections).toHaveProperty('tour');
  // Opening again must not choose the sections anew. There are still projects, so a second choice
  // would turn albums back on.
  openSite();
  expect(shown()).toMatchObject({ albums: false, skills: true });
});

// 10 is no lower limit: a later test launches with 100 fans and begins at 5. From there on the
// start is a twentieth of the fans, as with 1,000 and 50.
test.each([
  [19, 10],
  [1_000, 50],
])('with %i fans, the count begins at %i', (fans, visitors) => {
  state.fans = fans;
  launchSite();
  expect(state.artistWebsite).toMatchObject({ launched: true, launchWeek: 10, visitors });
});

test('visitors are counted in weeks in which the player looks, and the week of the launch stays', () => {
  openSite();
  expect(state.artistWebsite.visitors).toBe(0);
  launchSite();
  openSite();
  expect(state.artistWebsite.visitors).toBe(2_500);
  // Weeks 11 and 15 add 500 each to the 2,500. The second look in week 11 adds nothing, and
  // neither do the skipped weeks 12 to 14.
  for (const week of [11, 11, 15]) {
    state.week = week;
    openSite();
  }
  expect(state.artistWebsite).toMatchObject({
    visitors: 3_500,
    newVisitors: 500,
    launchWeek: 10,
    countedWeek: 15,
  });

  takeOffline();
  state.week = 16;
  openSite();
  expect(state.artistWebsite.visitors).toBe(3_500);
  state.fans = 100;
  // Launching after a time offline starts over from the present fans, 100 / 20 = 5, and the second
  // call in a row changes nothing.
  launchSite();
  launchSite();
  expect(state.artistWebsite).toMatchObject({ visitors: 5, launchWeek: 16, newVisitors: 0 });
});

test('the site shows what is out, in the order of the career', () => {
  const album = project({ status: 'released' });
  state.projects = [project(), album];
  state.songs = [
    song({ status: 'unreleased', project: album.id }),
    song({ title: 'A verse for somebody', releasedWeek: 2, guestFeature: true, streams: 5 }),
    ...Array.from({ length: 9 }, (_, place) =>
      song({ streams: place < 2 ? 70 : 10 * place, releasedWeek: 9, project: album.id }),
    ),
  ];
  state.videos = [video({ status: 'draft' }), video()];
  const site = siteNow();
  // The nine album songs have 70, 70, 20, 30, 40, 50, 60, 70 and 80 streams, 490 together. The
  // guest verse adds 5, and the unreleased song is left out.
  expect([site.songs.length, site.videos.length, site.streams]).toEqual([10, 2, 495]);
  expect(site.songs[0]!.title).toBe('A verse for somebody');
  // Eight of the ten fit, so the songs with 20 and 5 streams fall away.
  expect(topSongs(site).map(({ streams }) => streams)).toEqual([80, 70, 70, 70, 60, 50, 40, 30]);
  expect(newestAlbums(site)).toMatchObject([{ tracks: 9, streams: 490 }]);
});

test('the address is made of the name, and one skill is shown once', () => {
  // The two spaces and the tab go as one run of whitespace.
  state.name = 'Blue  \tHarbor';
  expect(siteNow().domain).toBe('blueharbor.music');
  Object.assign(state.skills, { producing: 20, production: 10 });
  const names = siteSkills().map(([name]) => name);
  expect(names).toContain('producing');
  expect(names).not.toContain('production');
});

test('only colours come into the styles of the site', () => {
  // Plain objects inherit a property called "constructor", so a bare lookup of the theme would
  // find something that is no theme.
  expect(lookOf({ headerStyle: 'x', theme: 'constructor', accentColor: 'red;}', font: '' })).toMatchObject({
    theme: { name: 'Dark Neon' },
    accent: '#a855f7',
  });
});

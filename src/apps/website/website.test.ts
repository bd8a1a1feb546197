import { beforeEach, expect, test } from 'vitest';
import { career, project, recordPage, song, useCareer, video } from '../../../testing/careers';
import { rehydrate } from '../../core/saving/rehydrate';
import { CURRENT_VERSION } from '../../core/slots/envelope';
import { replaceState, state } from '../../core/state';
import { lookOf } from './looks';
import { launchSite, openSite, removeAnnouncement, takeOffline } from './publishing';
import { newestAlbums, siteNow, siteSkills, topSongs } from './site';

beforeEach(() => {
  recordPage();
  useCareer(career({ week: 10, fans: 50_000, buzz: 40 }));
});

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
  openSite();
  expect(shown()).toMatchObject({ albums: false, skills: true });
});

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
  launchSite();
  launchSite();
  expect(state.artistWebsite).toMatchObject({ visitors: 5, launchWeek: 16, newVisitors: 0 });
});

test('the site tells only what is out', () => {
  const album = project({ status: 'released' });
  const compilation = project({ status: 'released', type: 'Compilation' });
  state.projects = [compilation, project(), album];
  state.songs = [
    song({ status: 'unreleased', project: album.id }),
    ...Array.from({ length: 9 }, (_, place) =>
      song({ streams: place < 2 ? 70 : 10 * place, project: album.id }),
    ),
  ];
  compilation.songs = [state.songs[1]!.id];
  state.videos = [video({ status: 'draft' }), video()];
  const site = siteNow();
  expect([site.songs.length, site.videos.length]).toEqual([9, 1]);
  expect(topSongs(site).map(({ streams }) => streams)).toEqual([80, 70, 70, 70, 60, 50, 40, 30]);
  expect(newestAlbums(site)).toMatchObject([
    { tracks: 1, streams: 70 },
    { tracks: 9, streams: 490 },
  ]);
});

test('an album lists what can be heard on it, and its streams are those of all its reports', () => {
  const album = project({ status: 'released', releasedWeek: 5 });
  const deluxe = project({ status: 'released', releasedWeek: 9, isDeluxe: true, parentId: album.id });
  state.projects = [deluxe, album];
  state.songs = [deluxe, album, album].map(({ id }) => song({ project: id, streams: 100 }));
  state.songs.push(song({ project: deluxe.id, streams: 50, status: 'delisted' }));
  expect(newestAlbums(siteNow())).toMatchObject([
    { tracks: 3, streams: 150 },
    { tracks: 2, streams: 200 },
  ]);
});

test('the latest release is the last one that came out, not the last one that was recorded', () => {
  state.songs = [
    song({ title: 'A verse for somebody', releasedWeek: 9, guestFeature: true }),
    song({ title: 'Recorded last', releasedWeek: 5 }),
    song({ title: 'Out last', releasedWeek: 8 }),
  ];
  expect(siteNow().songs.map(({ title }) => title)).toEqual(['Out last', 'Recorded last']);
});

test('the address is made of the name, and one skill is shown once', () => {
  state.name = 'Blue  \tHarbor';
  expect(siteNow().domain).toBe('blueharbor.music');
  Object.assign(state.skills, { producing: 20, production: 10 });
  const names = siteSkills().map(([name]) => name);
  expect(names).toContain('producing');
  expect(names).not.toContain('production');
});

test('only colours come into the styles of the site', () => {
  expect(lookOf({ headerStyle: 'x', theme: 'constructor', accentColor: 'red;}', font: '' })).toMatchObject({
    theme: { name: 'Dark Neon' },
    accent: '#a855f7',
  });
});

test('a double tap removes one announcement', () => {
  state.artistWebsite.announcements = ['Friday', 'Sunday'];
  removeAnnouncement(0, 'Friday');
  removeAnnouncement(0, 'Friday');
  expect(state.artistWebsite.announcements).toEqual(['Sunday']);
});

/*
 * Follows one career in which two released songs are taken down and a song and an album are
 * scrapped. It starts a real career, replaces its music, lets three weeks pass and compares the
 * figures. Then it asks the lists of radio, albums, Soundify, manager and catalogue what they
 * still offer. All of it works on the one shared `state`, so the order of the steps matters.
 */
import { afterAll, expect, test, vi } from 'vitest';
import { project, recordPage, song } from '../../testing/careers';
import { albumTracks } from '../apps/soundify/album/album-facts';
import { changeDraft } from '../boot/new-career/draft';
import { finishCreation } from '../boot/new-career/launch';
import { targets } from '../business/management/work/campaign-target';
import { seededChance, setChance } from '../core/chance';
import { state } from '../core/state';
import { songsOnOffer } from '../music/album-creator/picks';
import { songsFor } from '../music/album-page/add-songs';
import { groupsOf } from '../music/catalog/lists/full-list';
import { projectTrackTotal } from '../music/catalog/tracks';
import { addGuest } from '../music/catalog/works/song-guests';
import { launchDanceChallenge, newDance } from '../music/promotion/campaigns/dance';
import { executeUnreleasedPromo } from '../music/promotion/paid-promo';
import { songsOnAir } from '../music/promotion/radio/on-air';
import { processNextWeek } from '../sim/week/play-week';
import './week';
import './first-week';
import './release';

// The chance source is shared by the whole module, so the seeded one must not outlive this test.
afterAll(() => setChance(Math.random));

test('music that was taken down keeps its past and has no future, what was scrapped can still come out', () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  recordPage();
  changeDraft({ name: 'Ida Marlow', fanbaseName: 'Tides', difficulty: 'normal', lifespan: 'natural' });
  // The seed comes before `finishCreation`, so the chances taken while the career is created
  // repeat as well.
  setChance(seededChance(3));
  finishCreation();
  Object.assign(state, { fans: 400_000, cash: 1_000_000, deathDate: undefined, week: 20 });

  const album = project({ title: 'Low Water', status: 'released', releasedWeek: 10 });
  const pulled = song({ title: 'Ebb', project: album.id, releasedWeek: 10, streams: 9_000_000 });
  const single = song({ title: 'Undertow', releasedWeek: 10, streams: 5_000_000, earnings: 20_000 });
  const scrapped = song({ title: 'Slack', status: 'scrapped' });
  const givenUp = project({ title: 'Neap', status: 'scrapped' });
  Object.assign(state, { songs: [pulled, single, scrapped], projects: [album, givenUp] });
  // The album's focus track is one of the songs about to be taken down, so the album points at
  // music that is gone.
  album.focusTrackId = pulled.id;
  const songs = [pulled, single];
  // Both campaigns start while the songs are still out. Only then are they delisted, with a rank,
  // a playlist and a radio rotation left on them, so the coming weeks have plenty that could
  // wrongly earn streams.
  for (const each of songs) {
    launchDanceChallenge(newDance(each));
    executeUnreleasedPromo(each.id, 'blog');
    Object.assign(each, {
      status: 'delisted',
      weeklyStreams: 0,
      rank: 12,
      chartRun: [{ week: 19, rank: 12 }],
      playlists: ['hits'],
      radioRotation: { id: 'local', level: 'Heavy', weeksLeft: 8 },
    });
  }
  // Copies the three figures of each song into new arrays. Comparing the songs with themselves
  // would prove nothing, as they change in place.
  const past = () => songs.map(({ streams, weeklyStreams, earnings }) => [streams, weeklyStreams, earnings]);
  const before = past();
  for (let week = 0; week < 3; week++) processNextWeek();
  expect(past()).toEqual(before);
  for (const each of songs) {
    // Editors only judge what is out.
    expect(each).toMatchObject({ rank: null, playlists: ['hits'], chartRun: [{ week: 19, rank: 12 }] });
  }

  // The cash is read after the three weeks, so their income and costs stay out of the comparison
  // below.
  const { cash } = state;
  executeUnreleasedPromo(single.id, 'blog');
  addGuest(single.id, { name: 'Ada Noor', price: 9_000, pic: null });
  // Only the guest's 9,000 is gone, which shows that the promotion of the delisted single was
  // neither run nor charged.
  expect(state.cash, 'after a guest on any song, and no promotion for one that nobody can hear').toBe(
    cash - 9_000,
  );
  // Slack, the scrapped song, is the one title that the three album lists still offer, twice in
  // all. Ebb and Undertow are missing from them, and Low Water counts no tracks although Ebb still
  // carries its id.
  expect({
    onAir: songsOnAir(),
    forAlbums: [...songsFor(album), ...songsOnOffer('Studio Album'), ...songsOnOffer('Compilation')].map(
      ({ title }) => title,
    ),
    tracks: projectTrackTotal(album),
    onSoundify: albumTracks(album),
    forManager: targets().map(({ work }) => work.title),
    projects: groupsOf(state.projects).map(({ name }) => name),
  }).toEqual({
    onAir: [],
    forAlbums: ['Slack', 'Slack'],
    tracks: 0,
    onSoundify: [],
    // A manager has a list of everything with a title.
    forManager: ['Ebb', 'Undertow', 'Slack', 'Low Water', 'Neap'],
    projects: ['In Progress', 'Released'],
  });
});

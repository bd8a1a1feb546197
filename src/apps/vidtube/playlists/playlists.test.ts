/*
 * Tests how album playlists follow the videos on the channel, and how the player makes, edits,
 * deletes and shares playlists. Before each test a new career in week 30 is set up with one album
 * of three songs and no playlists, and the page is recorded so that toasts can be read back. Most
 * tests put videos into the shared state, run the code and compare the ids a playlist then lists.
 */
import { beforeEach, expect, it, test } from 'vitest';
import {
  career,
  type PageRecord,
  project,
  recordPage,
  song,
  useCareer,
  video,
} from '../../../../testing/careers';
import type { MusicVideo } from '../../../core/record/catalogue';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { showTab } from '../way';
import '../channel-record';
import { syncAlbumPlaylists } from './album-playlists';
import {
  addVideos,
  createPlaylist,
  deletePlaylist,
  removeFromPlaylist,
  renamePlaylist,
  sharePlaylist,
  videosOn,
} from './playlists';

let page: PageRecord;
let album: Project;
let songs: Song[];

/**
 * Ties a video to a song by id and title, which is how a test says whose video it is.
 */
const of = (id: number, { id: songId, title: songTitle }: Song) => video({ id, songId, songTitle });
/**
 * Puts the new videos in front of the older ones and then syncs, so the album playlist is up to
 * date when this returns.
 */
const upload = (...videos: MusicVideo[]) => {
  state.videos = [...videos, ...state.videos];
  syncAlbumPlaylists();
};

beforeEach(() => {
  page = recordPage();
  album = project({ title: 'Low Tide', coverArt: 'low-tide.jpg' });
  // The titles run C, B, A, so the order of the songs can be told apart from alphabetical order.
  // `songs[0]` is C.
  songs = ['C', 'B', 'A'].map((title) => song({ title, project: album.id }));
  useCareer(career({ week: 30, songs, projects: [album] }));
});

it('builds a playlist for an album with videos, in the order of its songs', () => {
  const trailer = video({ id: 1, songTitle: 'Low Tide' });
  // C has videos 5 and 4, B has 2 and A has 3. In song order that gives 4, 5, 2, 3, and the
  // trailer, which carries the album's title, comes last. Video 9 belongs to neither the album nor
  // its songs and stays out.
  upload(of(5, songs[0]!), of(4, songs[0]!), of(3, songs[2]!), of(2, songs[1]!), trailer, video({ id: 9 }));
  expect(state.ytPlaylists).toMatchObject([
    { id: `pl_${album.id}`, title: 'Low Tide', cover: 'low-tide.jpg', auto: true, videoIds: [4, 5, 2, 3, 1] },
  ]);
});

it('lets new videos of the album join at its end, and drops those that have left the channel', () => {
  // The first sync lists 1 and 2. Video 1 then leaves the channel, and video 3 joins at the end
  // although its song comes first on the album.
  upload(of(1, songs[1]!), of(2, songs[2]!));
  state.videos = state.videos.filter(({ id }) => id !== 1);
  upload(of(3, songs[0]!));
  expect(state.ytPlaylists.map(({ videoIds }) => videoIds)).toEqual([[2, 3]]);
});

it('puts a later video of an earlier song at its end, whatever tab the channel opened on between them', () => {
  for (const [id, each] of [songs[2]!, songs[0]!].entries()) {
    // Adds the video without `upload`, so the test does not call the sync itself. The result [1,
    // 2] needs video 1 to be listed before video 2 arrives: built in one go, song order would put
    // 2 first.
    state.videos.unshift(of(id + 1, each));
    showTab('latest');
  }
  expect(state.ytPlaylists.map(({ videoIds }) => videoIds)).toEqual([[1, 2]]);
});

it('keeps out what the player has taken out, until they put it in again', () => {
  upload(of(1, songs[0]!), of(2, songs[1]!));
  const { id } = state.ytPlaylists[0]!;
  const listed = () => state.ytPlaylists[0]?.videoIds;
  removeFromPlaylist(id, 1);
  // Syncs after the removal and again after the addition, since a sync is what could bring video 1
  // back or drop it. Once added again it stands at the end, not in its old place.
  syncAlbumPlaylists();
  expect(listed()).toEqual([2]);
  addVideos(id, [1]);
  syncAlbumPlaylists();
  expect(listed()).toEqual([2, 1]);
  expect(page.toasts.at(-1)).toMatchObject({ title: 'Added', message: '1 video added.' });
});

it('never builds the playlist of an album again that the player has deleted', () => {
  upload(of(1, songs[0]!));
  deletePlaylist(`pl_${album.id}`);
  upload(of(2, songs[1]!));
  expect(state.ytPlaylists).toEqual([]);
});

it('makes a playlist of what was ticked, in the order of the channel', () => {
  state.videos = [4, 3, 2, 1].map((id) => video({ id, cover: `${id}.jpg` }));
  // A blank name and an empty pick are both refused. The later check for exactly one playlist
  // shows that neither attempt left anything behind.
  expect([createPlaylist('  ', [1]), createPlaylist('Nights', [])]).toEqual([false, false]);
  expect(page.toasts.map(({ title }) => title)).toEqual(['Needs a name', 'Nothing picked']);
  // Ticked as 1, 3 but stored as 3, 1, because the channel lists 4, 3, 2, 1. The cover is
  // therefore that of video 3.
  createPlaylist(' Nights ', [1, 3]);
  expect(state.ytPlaylists).toMatchObject([
    { title: 'Nights', videoIds: [3, 1], cover: '3.jpg', auto: false },
  ]);
  renamePlaylist(state.ytPlaylists[0]!.id, 'Days');
  expect(videosOn(state.ytPlaylists[0]!)).toHaveLength(2);
  expect(state.ytPlaylists[0]).toMatchObject({ title: 'Days' });
});

test.each([
  [0, 1],
  [1, 1],
  [5, 2],
  [10, 5],
])('each share of a playlist with %i videos adds %i buzz', (count, buzz) => {
  // A playlist can't be created without a video, so the case of 0 starts with one and empties the
  // channel afterwards.
  state.videos = Array.from({ length: Math.max(1, count) }, (_, id) => video({ id: id + 1 }));
  createPlaylist(
    'Nights',
    state.videos.map(({ id }) => id),
  );
  if (count === 0) state.videos = [];
  const { id } = state.ytPlaylists[0]!;
  const before = state.buzz;
  // Sharing is the player's own post, so it works even if they have switched off automatic posts.
  state.chirpAutoPostOff = true;
  sharePlaylist(id);
  sharePlaylist(id);
  // Shares twice to show that each share counts in full: with 5 videos, each adds 2 buzz, 4
  // together, and makes its own post.
  expect([state.buzz - before, state.posts.length]).toEqual([2 * buzz, 2]);
  expect(state.posts[0]?.text).toContain(count === 1 ? '— 1 video, all' : `— ${count} videos, all`);
});

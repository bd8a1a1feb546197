/*
 * Checks that purging a song removes it from the career, the chart world and the saved data,
 * without touching other songs. `records` walks through any value, and `placesOf` uses it to tell
 * where an id or title still appears. `hitOf` prepares a song that is mentioned in many places
 * under a title of its own. The first test plays, purges, saves and loads a full career. The
 * second builds a small one in which titles are shared.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { career, project, song } from '../../testing/careers';
import { openPhone, settled } from '../../testing/phone';
import { picture } from '../../testing/picture';
import { veteran } from '../../testing/veteran';
import type { Career } from '../core/record/career';
import type { ChartSong } from '../core/record/chart';
import type { Song } from '../core/record/song';
import '../music/promotion/record';
import type { JsonRecord } from '../platform/store/json';

beforeEach(() => {
  // With fake timers nothing that waits goes on by itself, which is why saving and reading
  // pictures are wrapped in `settled` below.
  vi.useFakeTimers();
  for (const level of ['info', 'warn'] as const) vi.spyOn(console, level).mockImplementation(() => {});
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

/** Every record inside a value, with the path to it. */
function* records(value: unknown, path = ''): Generator<[path: string, record: JsonRecord]> {
  // `typeof null` is 'object' too, so it has to be ruled out before `Object.entries`, which would
  // throw.
  if (typeof value !== 'object' || value === null) return;
  yield [path, value as JsonRecord];
  for (const [field, part] of Object.entries(value)) yield* records(part, path ? `${path}.${field}` : field);
}

/** Where the song is still mentioned, in a field name or in a value. */
function placesOf({ id, title }: Pick<Song, 'id' | 'title'>, where: object): string[] {
  // Objects are skipped because `records` visits them on their own; as text they would only read
  // `[object Object]`. Part of a text is enough for a match, so the title looked for must be a
  // rare one.
  const speaks = (text: unknown) =>
    typeof text !== 'object' && (String(text).includes(String(id)) || String(text).includes(title));
  // Both the field name and the value of an entry are tested. The path is then cut at the first
  // index, so `chartHistory.hot100.3.0` becomes `chartHistory.hot100`. A list appears once for
  // each record that matches, which lets the test count them.
  return [...records(where)]
    .filter(([, record]) => Object.entries(record).some((entry) => entry.some(speaks)))
    .map(([path]) => path.replace(/\.\d+\b.*/, ''));
}

/**
 * A word that no other title or text is expected to contain, so that a match means this song.
 */
const UNHEARD_OF = 'Zugunruhe';

/** A well-known song with a unique title. */
function hitOf(artist: Career): Song {
  // The song is taken from the fourth chart week on record, so it is sure to have a place in the
  // chart history.
  const row = artist.chartHistory.hot100[3]!.find(({ isPlayer }) => isPlayer)!;
  const hit = artist.songs.find((each) => each.id === row.id)!;
  const { id, title } = hit;
  hit.coverArt = picture();
  // Renames a record only if it holds both the old title and the id. Another song of the same
  // title keeps its name. The hit itself is renamed here too, while `title` still holds the old
  // one for the comparison.
  for (const [, record] of records(artist)) {
    for (const field of ['title', 'songTitle']) {
      if (record[field] === title && Object.values(record).includes(id)) record[field] = UNHEARD_OF;
    }
  }
  // Plants the song in places that refer to it under different fields: `songId`, `audioSongId`, a
  // bare id in a list, `coverSongId`, or just a title inside a caption.
  Object.assign(artist.videos[0]!, { songId: id, title: `${UNHEARD_OF} (Official Music Video)` });
  Object.assign(artist.tiktokVideos[0]!, { songId: id, caption: `${UNHEARD_OF} #dance` });
  Object.assign(artist.instapicPosts[0]!, { audioSongId: id, audioTitle: UNHEARD_OF });
  artist.snippetCampaigns.push({ id: 'snippet_1', songId: id, songTitle: UNHEARD_OF } as never);
  artist.soundifyRemovedSongs.push(id);
  artist.soundifyUserPlaylists.push({ name: 'Mine', songs: [id], coverSongId: id } as never);
  return hit;
}

test('a song that a veteran scraps is found nowhere by its id or title, in the store either', async () => {
  const phone = await openPhone();
  await import('./lost-songs');
  const { purgeSongsFromCareer } = await import('../music/catalog/works/purge');
  const { CHART_DATA } = await import('../core/chart-world');
  const { flushSaveNow } = await import('../core/saving/save-game');
  const { loadImageStore } = await import('../core/images/read-pictures');
  const artist = veteran();
  const hit = hitOf(artist);
  // Counted before the week is played and compared after the purge, so a post that disappears is
  // noticed.
  const posts = placesOf(hit, { posts: artist.posts }).length;
  await phone.play(1, artist);
  // Makes sure that the song really is in these lists beforehand. Otherwise finding nothing later
  // would prove nothing.
  const lists = new Set(placesOf(hit, phone.state));
  for (const list of ['songs', 'reviews', 'fanReviews', 'videos', 'chartHistory.hot100']) {
    expect(lists).toContain(list);
  }
  expect(placesOf(hit, (await settled(loadImageStore(1)))!)).not.toEqual([]);
  CHART_DATA.songs.push({ id: hit.id, title: UNHEARD_OF, isPlayer: true } as ChartSong);

  // The id is given as text and still finds its song, and 404 belongs to none. The result counts
  // the songs removed, not the ids asked for.
  expect(purgeSongsFromCareer([String(hit.id), 404])).toBe(1);
  expect(placesOf(hit, CHART_DATA)).toEqual([]);
  // The artist's own posts and photos with the song stay, and so do its campaigns and what critics wrote.
  const stays = ['posts', 'instapicPosts', 'reviews', 'snippetCampaigns'];
  const left = placesOf(hit, phone.state);
  expect(left.filter((place) => place === 'posts')).toHaveLength(posts);
  expect(left).toContain('snippetCampaigns');
  expect(left.filter((place) => !stays.includes(place))).toEqual([]);

  // The save has to be finished before the slot is read again, or the next two checks would see
  // the state from before the purge.
  expect(await settled(flushSaveNow())).toBe(true);
  expect(placesOf(hit, await phone.load(1)).filter((place) => !stays.includes(place))).toEqual([]);
  expect(placesOf(hit, (await settled(loadImageStore(1)))!)).toEqual([]);
});

test('another song of the same title keeps all that is about it', async () => {
  // Fresh modules give this test a state of its own. The imports below must come after it, so that
  // the purge and `replaceState` share the same one.
  vi.resetModules();
  await import('./lost-songs');
  const { purgeSongsFromCareer } = await import('../music/catalog/works/purge');
  const { replaceState } = await import('../core/state');
  // The title is Intro unless replaced, even for `old`, whose id belongs to no song here.
  const row = (id: number | string, isPlayer = true) => ({ id, title: 'Intro', isPlayer }) as ChartSong;
  const [intro, other, renamed] = [
    song({ title: 'Intro' }),
    song({ title: 'Intro' }),
    song({ title: 'Formerly Outro' }),
  ];
  const outro = song({ title: 'Outro' });
  const album = project({ songs: [intro.id, other.id], leadSingleId: intro.id, focusTrackId: intro.id });
  const played = career({
    songs: [intro, other, renamed, outro],
    projects: [album],
    chartHistory: {
      hot100: [
        [row(intro.id), row(other.id), row('npc_1', false), { ...row(renamed.id), title: 'Outro' }],
        [row('old')],
      ],
      top200: [],
      artists: [],
    },
  });
  // `purgeSongsFromCareer` works on the current career, so the one built here has to take its
  // place first.
  replaceState(played);
  const about = (fields: object) => ({ id: 1, ...fields }) as never;
  // These videos have no song id, so only the title can tell whose they are. The last one also
  // names a project.
  played.videos = [about({ songTitle: 'Intro' }), about({ songTitle: 'Outro' })];
  played.videos.push(about({ songTitle: 'Outro', projectId: album.id }));

  purgeSongsFromCareer([intro.id, outro.id]);
  // The rows are told apart by id. The row of `renamed` stays although it reads Outro like a
  // purged song, and `old` stays although it reads Intro.
  expect(played.chartHistory.hot100.map((week) => week.map(({ id }) => id))).toEqual([
    [other.id, 'npc_1', renamed.id],
    ['old'],
  ]);
  // The Intro video stays because `other` still has that title. The first Outro video goes, as no
  // song is called that any more, while the one with a project stays.
  expect(played.videos).toMatchObject([{ songTitle: 'Intro' }, { songTitle: 'Outro', projectId: album.id }]);
  // The purged song leaves the track list, and the two fields that pointed to it become null
  // instead of moving to `other`.
  expect(album).toMatchObject({ songs: [other.id], leadSingleId: null, focusTrackId: null });
  // Purging the same id again finds no song and counts 0.
  expect(purgeSongsFromCareer([intro.id])).toBe(0);
});

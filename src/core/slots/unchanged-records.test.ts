/*
 * Checks that a save which reuses earlier text stores the same as a plain `JSON.stringify` of the
 * career would. `writeEnvelope` remembers the lists and records it last wrote by field name, in
 * memory that outlasts a single test, so the cases save repeatedly and change something in
 * between. What was stored is parsed and compared with the live objects after the same trip
 * through JSON, which drops undefined fields and turns dates into text. One test looks at what
 * reaches `JSON.stringify` instead, and the last one makes random changes over many saves.
 */
import { expect, test, vi } from 'vitest';
import { seeded } from '../chance';
import '../record/career-lists';
import { writeEnvelope } from './envelope';

const post = (id: number) => ({
  id,
  text: 'Out now 🎤',
  stats: { views: 5, likes: 0 },
  pollData: { options: ['Yes', 'No'], votes: [1, 2] },
  chirpComments: [{ text: 'First', replies: [] as unknown[] }],
  quotedPost: null,
  sent: new Date(0),
});
type Post = ReturnType<typeof post>;

const write = (posts: unknown[]) =>
  writeEnvelope({ saveVersion: 2, state: { name: 'Ida', posts } })!.join('');

// Some rows are there because a cheaper comparison would miss them. When `text` goes and an
// undefined `note` comes, the number of fields stays the same, and only the names differ.
test.each<[change: string, change: (first: Post, posts: unknown[]) => unknown]>([
  ['a figure deep inside', ({ stats }) => Object.assign(stats, { likes: 1 })],
  ['a figure that becomes a text', ({ stats }) => Object.assign(stats, { views: '5' })],
  ['a figure that is no number', ({ stats }) => Object.assign(stats, { views: Number.NaN })],
  ['a new field', (first) => Object.assign(first, { pinned: false })],
  ['a field that is gone', (first) => Reflect.deleteProperty(first, 'quotedPost')],
  ['a field with another name', (first) => Object.assign(first, { quotedPost: undefined, quote: null })],
  [
    'a field that is gone while an empty one appears',
    (first) => Reflect.deleteProperty(first, 'text') && Object.assign(first, { note: undefined }),
  ],
  ['an empty record', (first) => Object.assign(first, { quotedPost: {} })],
  ['a list that becomes a record', ({ pollData }) => Object.assign(pollData, { votes: { 0: 1, 1: 2 } })],
  ['a record that becomes a list', (first) => Object.assign(first, { stats: [] })],
  ['a longer list', ({ pollData }) => pollData.votes.push(3)],
  ['a reply to a comment', ({ chirpComments }) => chirpComments[0]!.replies.push('Second')],
  ['a later date', ({ sent }) => sent.setFullYear(2030)],
  ['another order', (_, posts) => posts.reverse()],
  ['a new post', (_, posts) => posts.unshift(post(9))],
  ['a post that is gone', (_, posts) => posts.shift()],
  ['two posts with one id', (first) => Object.assign(first, { id: 2, text: 'Other' })],
  ['a post without an id', (first) => Reflect.deleteProperty(first, 'id')],
  ['something that is no post', (_, posts) => posts.push(null, undefined, 'text')],
])('a save notices %s', (_what, change) => {
  const posts = [1, 2, 3].map(post);
  const expectStored = () =>
    expect(JSON.parse(write(posts)).state.posts).toEqual(JSON.parse(JSON.stringify(posts)));
  expectStored();
  expectStored();
  change(posts[0]!, posts);
  expectStored();
  expectStored();
});

test('posts that are as they were are not written again', () => {
  // Without `sent`, because a date never counts as unchanged: a block that holds one is written at
  // every save.
  const posts = Array.from({ length: 1_000 }, (_, id) => post(id)).map(({ sent: _, ...rest }) => rest);
  // A block that is new or has changed gets no imprint if its field was written before. The second
  // save finds the same text and takes one, so the third can skip the block.
  for (const _save of [1, 2]) write(posts);
  posts[500]!.text = 'Later';
  // Blocks end before ids divisible by 31. The new post is followed by id 0, so it forms a block
  // alone and the others keep their first ids and their texts. Blocks counted by place would all
  // shift.
  posts.unshift({ ...posts[0]!, id: 1_000 });
  const stringify = vi.spyOn(JSON, 'stringify');
  write(posts);
  const written = stringify.mock.calls.flatMap(([value]) => (Array.isArray(value) ? value : []));
  stringify.mockRestore();
  expect(written).toEqual(expect.arrayContaining([posts[0], posts[501]]));
  // By the ids it is 32: the new post, and the 31 posts of the block from 496 to 526, in which 500
  // has changed.
  expect(written.length).toBeLessThan(150);
});

const song = (id: number) => ({
  id,
  title: 'Tide 🌊',
  streams: 5_000,
  weeklyStreams: 90,
  platStreams: { spotify: 50 } as Record<string, number>,
  collabs: [{ name: 'Ada' }],
});
type Song = ReturnType<typeof song>;

// The name '' matters if `platStreams` is a restless field: `"":0}` then also occurs inside a
// record, `firstHalves` gets more pieces than records, and it writes each record alone.
test.each<[change: string, change: (first: Song, songs: unknown[]) => unknown]>([
  ['more streams', (first) => Object.assign(first, { streams: 5_090, weeklyStreams: 80 })],
  ['streams on one service', ({ platStreams }) => Object.assign(platStreams, { spotify: 51 })],
  ['streams that are gone', (first) => Reflect.deleteProperty(first, 'weeklyStreams')],
  ['another title', (first) => Object.assign(first, { title: 'Ebb' })],
  ['a guest', ({ collabs }) => collabs.push({ name: 'Ida' })],
  ['a field that is gone', (first) => Reflect.deleteProperty(first, 'collabs')],
  ['a field that appears', (first) => Object.assign(first, { leaked: true, rank: 3 })],
  ['a song that only has streams', (_, songs) => songs.splice(0, 1, { streams: 5 })],
  ['a song without any', (_, songs) => songs.splice(0, 1, { title: 'Ebb' }, {}, null)],
  ['a country without a name', ({ platStreams }) => Object.assign(platStreams, { '': 0 })],
  ['a song that is gone', (_, songs) => songs.shift()],
  ['another order', (_, songs) => songs.reverse()],
])('a save notices %s of a song', (_what, change) => {
  const songs = [1, 2, 3].map(song);
  const expectStored = () => {
    const text = writeEnvelope({ saveVersion: 2, state: { name: 'Ida', songs } })!.join('');
    expect(JSON.parse(text).state.songs).toEqual(JSON.parse(JSON.stringify(songs)));
  };
  expectStored();
  expectStored();
  change(songs[0]!, songs);
  // The first save after the change must not return the old text, and the second must not return
  // anything but the new one.
  expectStored();
  expectStored();
});

// An imprint keeps a deeply frozen list as a single entry and compares it by identity. `guests` is
// frozen too, but the `names` in it are not, so it has to be followed down to each name.
test('a frozen list is only taken as unchanged if all in it is frozen', () => {
  const steps: readonly { level: string }[] = Object.freeze([Object.freeze({ level: 'Gold' })]);
  const guests = Object.freeze([Object.freeze({ names: ['Ada'] })]);
  const songs = [{ id: 1, steps, guests }];
  const stored = () =>
    JSON.parse(writeEnvelope({ saveVersion: 2, state: { songs } })!.join('')).state.songs[0];
  // By the third save the song has an imprint, so the push below is tested against a remembered
  // text.
  for (const _save of [1, 2, 3]) stored();
  guests[0]!.names.push('Ida');
  expect(stored()).toEqual({ id: 1, steps: [{ level: 'Gold' }], guests: [{ names: ['Ada', 'Ida'] }] });
  songs[0]!.steps = Object.freeze([...steps, { level: 'Platinum' }]);
  expect(stored().steps).toHaveLength(2);
});

/** Changes something anywhere in a career, as any rule might. */
function changeAnything(holder: Record<string, unknown>, luck: () => number): void {
  const oneOf = <Each>(list: readonly Each[]) => list[Math.floor(luck() * list.length)]!;
  // 'new' keeps the choice from being empty when the holder has no fields. In a list it is no
  // place, so `Number` gives NaN and the splice happens at 0.
  const field = oneOf(['new', ...Object.keys(holder)]);
  const value = holder[field];
  if (typeof value === 'object' && value !== null && luck() < 0.9)
    changeAnything(value as typeof holder, luck);
  else if (Array.isArray(holder)) holder.splice(Number(field) || 0, oneOf([0, 1]), structuredClone(value));
  else if (luck() < 0.2) delete holder[field];
  else holder[field] = oneOf([luck(), 'é 🎤', null, { a: 1 }, [], undefined]);
}

test('a save notices whatever changes anywhere, however long a career lasts', () => {
  const luck = seeded('saves');
  // More than the 64 fields written in one call, so the 150 seasons take three portions: from 0,
  // 64 and 128.
  const seasons = Object.fromEntries(
    Array.from({ length: 150 }, (_, year) => [`show_${year}`, { best: [{ artist: 'Ida', won: true }] }]),
  );
  const state: Record<string, unknown> = {
    name: 'Ida',
    posts: Array.from({ length: 200 }, (_, id) => post(id)),
    songs: Array.from({ length: 200 }, (_, id) => song(id)),
    awardSeason: seasons,
    interviews: { archive: Array.from({ length: 90 }, (_, id) => ({ id, answers: ['Yes'] })), requests: [] },
  };
  for (let save = 0; save < 250; save++) {
    // The expected side is written afresh each time and remembers nothing, so an outdated text
    // shows at the very save that reuses it.
    expect(JSON.parse(writeEnvelope({ saveVersion: 2, state })!.join('')).state).toEqual(
      JSON.parse(JSON.stringify(state)),
    );
    // One field in turn, so the other three stay as they were and their parts can get imprints.
    // `changeAnything` receives the list or record itself and can't replace it as a whole.
    const list = ['posts', 'songs', 'awardSeason', 'interviews'][save % 4]!;
    if (luck() < 0.8) changeAnything(state[list] as typeof state, luck);
  }
});

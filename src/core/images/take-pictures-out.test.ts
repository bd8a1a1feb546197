/*
 * Checks how a career is taken apart for storage, by passing small hand-made careers to
 * `splitStateForSave` and comparing the slim record, the pictures by key and the JSON text with
 * what is expected. Most cases use a few fields instead of a whole career, so each shows one rule
 * about keys, copies or limits. Pictures are built from repeated letters, and different letters
 * stand for different pictures. Several cases also look at the input afterwards, because the split
 * must leave the live career untouched.
 */
import { expect, test } from 'vitest';
import { career, song } from '../../../testing/careers';
import { storedDay } from '../game-date';
import { imageSignature, pictureUnder, sharedKey } from './picture';
import { placeUnder } from './picture-places';
import { splitStateForSave } from './take-pictures-out';
import '../../wiring/features';

/**
 * The prefix has 23 characters, so each picture is 323 long, safely above the 256 at which a data
 * URL still counts as small.
 */
const picture = (letter: string) => `data:image/jpeg;base64,${letter.repeat(300)}`;
const [a, b] = [picture('a'), picture('b')];
/**
 * JSON writes each of these quotes as two characters, so the text of this picture in the record
 * differs from the picture itself.
 */
const drawing = `data:image/svg+xml,<svg x="1">${'<g y="2"/>'.repeat(30)}</svg>`;

// Keys must be listed in sorted order, as the test sorts what it gets. An empty list means that
// the picture leaves the record and is not kept at all. Values such as 'path' are no data URLs and
// stay where they are.
test.each<[place: string, fields: object, keys: string[]]>([
  ['avatar', { avatar: a }, ['avatar']],
  ['motion picture', { avatarMotion: a }, ['avatarMotion']],
  [
    'platform pictures',
    { platformAvatars: { x: a }, platformMotions: { x: b } },
    ['platformAvatar:x', 'platformMotion:x'],
  ],
  ['Soundify photo', { profilePic: a }, ['soundifyPfp']],
  ['merch banner', { merchBannerImg: a }, ['merchBanner']],
  ['home background', { settings: { homeBgImage: a } }, ['homeBackground']],
  ['song', { songs: [{ id: 7, coverArt: a }] }, ['song:7']],
  ['project', { projects: [{ id: 7, cover: a }] }, ['project:7']],
  ['video', { videos: [{ id: 7, thumbnail: a }] }, ['video:7']],
  ['merch', { merch: [{ id: 7, image: a, designImg: b }] }, ['merch:7', 'merchDesign:7']],
  ['vinyl label', { merch: [{ id: 7, labelImage: a, vinylData: { coverArt: b } }] }, ['merchLabel:7']],
  ['photo', { instapicPosts: [{ id: 7, img: a }] }, ['insta:7']],
  ['story', { instapicStories: [{ id: 7, media: a }] }, ['instaStory:7']],
  ['clip', { tiktokVideos: [{ id: 7, cover: a }] }, ['clip:7']],
  [
    'carousel of a shared post',
    { instapicPosts: [{ id: 7, mediaKey: 'm', img: a, images: ['path', b] }] },
    ['insta:7:img1', 'socialMedia:m'],
  ],
  ['shared Chirp post', { posts: [{ id: 7, mediaKey: 'm', image: a }] }, ['socialMedia:m']],
  ["the player's Chirp post", { posts: [{ id: 7, isPlayer: true, postImg: a }] }, ['chirp:7']],
  ['Chirp post of another account', { posts: [{ id: 7, isPlayer: false, postImg: a }] }, []],
  ['magazine cover', { magazineIssues: [{ id: 7, cover: a }] }, ['socialMedia:magazine_7']],
  ['campaign artwork', { snippetCampaigns: [{ cover: a }], albumAnnouncements: [{ poster: b }] }, []],
  ['edited artist', { npcEdits: { Ada: { pic: 'path', obj: { pic: a } }, Bo: null } }, ['npc:Ada']],
  [
    'any other place',
    { posts: [{}, { pfp: a }], label: { x: [b] } },
    ['generic:["label","x",0]', 'generic:["posts",1,"pfp"]'],
  ],
  ['a drawing with quotes in it', { label: { x: drawing } }, ['generic:["label","x"]']],
])('%s: taken out of the saved record and kept by key', (_, fields, keys) => {
  const live = JSON.stringify(fields);
  const { slim, images, text } = splitStateForSave(fields);
  expect(Object.keys(images).sort()).toEqual(keys);
  expect(JSON.stringify(slim)).not.toContain('data:');
  // Both sides go through JSON, so that a field that JSON leaves out makes no difference. The text
  // comes in pieces and parses only when joined.
  expect(JSON.parse(text!.join(''))).toEqual(JSON.parse(JSON.stringify(slim)));
  expect(JSON.stringify(fields)).toBe(live);
});

test('only data URLs of more than 256 characters are pictures', () => {
  // One character on each side of the limit: 256 stays in the song, 257 is taken out. The null in
  // the list must survive at its index.
  const [short, long] = ['data:'.padEnd(256, '.'), 'data:'.padEnd(257, '.')];
  const { slim, images } = splitStateForSave({
    songs: [null, { id: 1, coverArt: short }, { id: 2, coverArt: long }],
  });
  expect(slim.songs).toEqual([null, { id: 1, coverArt: short }, { id: 2, coverArt: null }]);
  expect(images).toEqual({ 'song:2': long });
});

test('a song with two pictures keeps the one of `cover`; a shared cover knows its issue', () => {
  const { slim, images } = splitStateForSave({
    songs: [{ id: 1, coverArt: a, cover: b }],
    magazineIssues: [{ id: 7, cover: a }],
  });
  // Both fields share the key `song:1`, so the one read last wins, yet both are emptied in the
  // record.
  expect(images['song:1']).toBe(b);
  expect(slim).toEqual({
    songs: [{ id: 1, coverArt: null, cover: null }],
    magazineIssues: [{ id: 7, cover: null, mediaKey: 'magazine_7' }],
  });
});

test('equal pictures are kept once, under a key of their own', () => {
  const songs = [
    { id: 1, coverArt: a },
    { id: 2, coverArt: b },
  ];
  const { images } = splitStateForSave({ avatar: a, songs });
  const shared = sharedKey(a);
  // The avatar keeps its full picture although the shared key holds the same one; only the song
  // becomes an alias. Picture b occurs once and needs no shared key.
  expect(images).toEqual({ avatar: a, 'song:1': `@cvt-image-ref:${shared}`, [shared]: a, 'song:2': b });
});

test('a chart row of the player keeps only a picture that its release no longer has', () => {
  const row = { id: 1, isPlayer: true };
  const live = {
    avatar: b,
    songs: [{ id: 1, coverArt: a }],
    chartHistory: {
      hot100: [[{ ...row, cover: b }], [{ ...row, cover: a }]],
      top200: [[{ ...row, cover: a }]],
      artists: [
        [
          { ...row, pic: b },
          { id: 2, pic: 'path' },
        ],
      ],
    },
  };
  const { slim, images } = splitStateForSave(live);
  // Song 1 already has picture a and the avatar has b, so the second hot100 row and the artist row
  // lose their copies. The first hot100 row differs from its song. The top200 row is kept despite
  // the equal id and picture: a song doesn't count as its release. Shared keys are filtered out
  // because a and b each remain in two places.
  expect(Object.keys(images).filter((key) => !key.startsWith('shared:'))).toEqual([
    'avatar',
    'song:1',
    'generic:["chartHistory","hot100",0,{"id":1},"cover"]',
    'generic:["chartHistory","top200",0,{"id":1},"cover"]',
  ]);
  expect(JSON.stringify(slim)).not.toContain('data:');
  expect(live.chartHistory.hot100[1]![0]!.cover).toBe(a);
});

test('a picture in a list is found by the id of its record, wherever that has moved', () => {
  // Only the first record with id 8 is named by its id. The one without an id and the duplicate
  // fall back to their index, 1 and 2.
  const posts = [{ id: 8, pfp: a }, { pfp: b }, { id: 8, pfp: picture('c') }];
  const keys = ['generic:["posts",{"id":8},"pfp"]', 'generic:["posts",1,"pfp"]', 'generic:["posts",2,"pfp"]'];
  expect(Object.keys(splitStateForSave({ posts }).images)).toEqual(keys);
  expect(placeUnder(keys[0]!, { posts: [{ id: 9 }, { id: 8, pfp: null }] })).toEqual([
    { id: 8, pfp: null },
    'pfp',
  ]);
});

test('different pictures with one signature both stay', () => {
  // Replaces the character right after `data:`, so the length stays 323 and the signature doesn't
  // notice.
  const twin = `${a.slice(0, 5)}?${a.slice(6)}`;
  expect(imageSignature(twin)).toBe(imageSignature(a));
  // Each picture occurs twice, so both need a shared key, and equal signatures must not lead them
  // to the same one.
  const covers = [a, twin, a, twin];
  const { images } = splitStateForSave({ songs: covers.map((coverArt, id) => ({ id, coverArt })) });
  expect(covers.map((_, id) => pictureUnder(images, `song:${id}`))).toEqual(covers);
});

test('the stored identity of a picture', () => {
  // Fixed values, so that a change of the formula is noticed. The part before the colon is the
  // length.
  expect(imageSignature('abc')).toBe('3:185727');
  expect(imageSignature(undefined)).toBe('undefined');
});

test('shared, circular and very deep records', () => {
  const shared = { art: a };
  const circle: Record<string, unknown> = { art: b };
  circle.self = circle;
  let deep: unknown = { art: a };
  // Buries a picture 30 levels down, deeper than the search goes: it stays in the record and gets
  // no key.
  for (let level = 0; level < 30; level++) deep = { deep };
  const { slim, images } = splitStateForSave({ one: shared, two: [shared], circle, deep });

  expect(Object.keys(images)).toEqual(['generic:["one","art"]', 'generic:["circle","art"]']);
  expect(slim.two).toEqual([{ art: null }]);
  // A record reached by two paths is copied once, and its picture is kept under the first path
  // only. The circle likewise has to close on the copy, not on the live record.
  expect((slim.two as unknown[])[0]).toBe(slim.one);
  expect(slim.circle).toMatchObject({ art: null });
  expect((slim.circle as typeof circle).self).toBe(slim.circle);
  expect(slim.deep).toEqual(deep);
});

test('a stored career keeps the newest of its long lists', () => {
  // Each entry equals its index, so the result shows which end of a list was cut.
  const count = (length: number) => Array.from({ length }, (_, index) => index);
  const live = career({ songs: [song()] });
  Object.assign(live, {
    fanReviews: count(700),
    chartHistory: { hot100: count(52), top200: 'broken', other: 1 },
    tiktokVideos: [...count(400), { id: 'old', cover: a }],
  });
  const { slim, images } = splitStateForSave(live);
  // Reviews and clips keep their first entries, charts their last six: 46 to 51 of 52. A chart
  // that is broken or absent becomes an empty list, and an unknown one is dropped.
  expect(slim).toEqual({
    ...live,
    date: storedDay(live.date),
    fanReviews: count(600),
    chartHistory: { hot100: [46, 47, 48, 49, 50, 51], top200: [], artists: [] },
    tiktokVideos: count(400),
  });
  // The clip itself is cut as entry 401, but its picture remains, since pictures are taken out
  // before the lists are shortened.
  expect(images).toEqual({ 'clip:old': a });
  expect(live.fanReviews).toHaveLength(700);
});

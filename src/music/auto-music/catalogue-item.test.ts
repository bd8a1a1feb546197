/*
 * Checks how loosely formed catalogue answers become songs and albums, and the helpers for cover
 * addresses, credits, lengths and drawn covers. The answers are built by hand, so nothing is
 * fetched.
 */
import { expect, it, test } from 'vitest';
import { minutes } from '../catalog/minutes';
import {
  artistName,
  genreName,
  normalizeAlbum,
  normalizeAlbumDetails,
  normalizeSong,
} from './catalogue-item';
import { validCoverUrl } from './cover-address';
import { hueOf, titleLines } from './placeholder-cover';

/**
 * Eight equal digits and a fixed rest have the form of a UUID, which keeps the expected addresses
 * easy to tell apart.
 */
const id = (digit: number) => `${String(digit).repeat(8)}-0000-4000-8000-000000000000`;
const front = { 'cover-art-archive': { front: true } };
const cover = (kind: string, digit: number, size: number) =>
  `https://coverartarchive.org/${kind}/${id(digit)}/front-${size}`;

// A front cover counts 4, official status 2 and the song's own title 1, ignoring case. The
// releases score 0, 3, 4 and 5 in the order given. The last one ranks first, but its malformed id
// yields no address, so release 5 leads.
it('shows a song with the covers of its best releases first', () => {
  const song = normalizeSong({
    id: id(1),
    title: 'Tide',
    length: '185000',
    releases: [
      { id: id(2), title: 'Hits', country: 'US', status: 'Bootleg' },
      { id: id(3), title: 'TIDE', country: 'GB', status: 'Official', 'release-group': { id: id(4) } },
      { id: id(5), title: 'Live', country: 'FR', ...front },
      { id: '../6', title: 'Tide', ...front },
    ],
  });
  expect(song).toMatchObject({ artist: 'Unknown artist', length: 185_000, type: 'Song', date: '' });
  // Release 5 is collected twice, once for its front cover and once by rank, but is listed once.
  // For release 3 the group's cover comes before its own.
  expect(song.coverAlternates).toEqual([
    cover('release', 5, 500),
    cover('release', 5, 250),
    cover('release-group', 4, 500),
    cover('release-group', 4, 250),
    cover('release', 3, 500),
    cover('release', 3, 250),
    cover('release', 2, 500),
    cover('release', 2, 250),
  ]);
  expect(normalizeSong({ id: id(1) })).toMatchObject({ title: 'Untitled', coverArt: '', country: '' });
});

it('reads an album, and takes nothing from what is no album', () => {
  const release = {
    id: id(1),
    title: 'Tide',
    'release-group': { id: id(2), 'primary-type': 'EP' },
    'label-info': [{ label: { name: 'Lamplight' } }],
    media: [{ tracks: [{ title: 'One' }] }, { tracks: [{ recording: { title: 'Two', length: 9 } }, {}] }],
  };
  // The tracks of both media form one list. A track without a title or length borrows them from
  // its recording, and an empty one still keeps its place.
  expect(normalizeAlbumDetails(release)).toMatchObject({
    type: 'EP',
    label: 'Lamplight',
    coverArt: cover('release-group', 2, 500),
    tracks: [
      { title: 'One', length: 0 },
      { title: 'Two', length: 9 },
      { title: 'Untitled', length: 0 },
    ],
  });
  // Only a release known to have a front cover uses its own picture. Otherwise the group's comes
  // first, as above.
  expect(normalizeAlbum({ ...release, ...front }).coverArt).toBe(cover('release', 1, 500));
  const nonsense = { id: 7, title: {}, media: 'none', genres: [null], 'artist-credit': { name: 'X' } };
  expect(normalizeAlbumDetails(nonsense)).toMatchObject({
    id: '',
    title: 'Untitled',
    coverArt: '',
    tracks: [],
  });
});

test('credits, genres and lengths read as on the sleeve', () => {
  expect(artistName([{ name: 'Ida', joinphrase: ' & ' }, { artist: { name: 'Max' } }, ' (live)'])).toBe(
    'Ida & Max (live)',
  );
  // Soul and rock tie at 2 votes, and the earlier one wins. A genre without a count has 0.
  expect(genreName([{ name: 'pop' }, { name: 'soul', count: 2 }, { name: 'rock', count: 2 }])).toBe('soul');
  // Seconds are cut off, not rounded: 185.9 seconds read as 3:05. An unknown length of 0 shows
  // nothing.
  expect([minutes(185_900), minutes(0)]).toEqual(['3:05', '']);
});

// The whole address has to match: a query, another size, another kind or a longer host name is
// each enough to refuse it.
test.each<[boolean, string]>([
  [true, cover('release', 1, 250)],
  [false, `${cover('release', 1, 250)}?to=elsewhere`],
  [false, cover('release', 1, 1200)],
  [false, cover('artist', 1, 500)],
  [false, cover('release', 1, 500).replace('archive.org', 'archive.org.example.com')],
])('%s: %s may be fetched as a cover', (isCover, address) => {
  expect(validCoverUrl(address)).toBe(isCover);
});

test('a drawn cover has the same colour every time, and no more than three lines', () => {
  const widthOf = (line: string) => line.length * 20;
  // At 20 per character, adding "about" to the first line would make it 460 wide. The long word
  // stays whole on its own line, and whatever follows the third line is dropped.
  expect(titleLines('A Very Long Title about Incomprehensibilities and Much More Besides', widthOf)).toEqual([
    'A Very Long Title',
    'about',
    'Incomprehensibilities',
  ]);
  // Starts at 7 and takes 31 times the value plus the character code, modulo 360: 7 * 31 + 97 is
  // 314 for 'a'. The emoji is a single step that uses only the first half of its surrogate pair.
  expect([hueOf(''), hueOf('a'), hueOf('😀')]).toEqual([7, 314, (7 * 31 + 0xd83d) % 360]);
});

/*
 * Checks the rules that sort tracks onto playlists: which genre and age a song is given, which
 * lists accept that pair, and which track then lends its picture to the cover. The career stands
 * in week 20, from which the ages are counted.
 */
import { beforeEach, expect, it } from 'vitest';
import { career, song, useCareer } from '../../../../testing/careers';
import { SOUNDIFY_PLAYLISTS } from '../../../data/soundify-playlists.data';
import { soundifyDesignedArt } from '../pieces/designed-art';
import { soundifyPlaylistMatches } from '../playlist-rules';
import { myTracks, soundifyReleaseAge, soundifyTrackGenre, type Track } from '../tracks';

beforeEach(() => {
  useCareer(career({ week: 20, genre: 'Jazz', profilePic: 'me.jpg' }));
});

// A genre of the song's own wins over the one derived from its id, and comes out in lower case.
it.each([
  [{ id: 12 }, 'rock'],
  [{ id: 1 }, 'rap'],
  [{}, 'pop'],
  [{ id: 1, genre: 'R&B' }, 'r&b'],
])('a song %j is matched as %s', (of, genre) => {
  expect(soundifyTrackGenre(of)).toBe(genre);
});

// The release week counts before the weeks on the chart: 20 - 18 = 2, not 9. A release still to
// come gives 0 rather than -3, and no week at all counts as old.
it.each([
  [{ releasedWeek: 18, weeksOnChart: 9 }, 2],
  [{ releasedWeek: 23 }, 0],
  [{ weeksOnChart: 3 }, 3],
  [{ weeksOnChart: 0 }, 100],
])('a song %j is %i weeks old', (of, age) => {
  expect(soundifyReleaseAge(of)).toBe(age);
});

/**
 * The order matters, since the expected lists are compared as arrays filtered from these two.
 */
const GENRE_LISTS = ['rap', 'pop', 'rock', 'indie', 'afro', 'afrostation', 'street', 'soul', 'late'];
const AGE_LISTS = ['friday', 'radar', 'rising', 'discover', 'rewind'];

it.each([
  ['trap', 50, ['rap', 'street', 'rewind']],
  ['hip-hop', 5, ['rap', 'street', 'rising', 'discover']],
  ['afro-pop', 1, ['pop', 'afro', 'afrostation', 'street', 'friday', 'radar', 'rising', 'discover']],
  ['alté', 4, ['rock', 'indie', 'radar', 'rising', 'discover']],
  ['jazz', 9, ['soul', 'late', 'discover', 'rewind']],
  ['drill', 9, ['rewind']],
])('%s that is %i weeks old belongs on %j', (genre, age, lists) => {
  const belongs = (id: string) => soundifyPlaylistMatches(id, { genre, age });
  expect([...GENRE_LISTS, ...AGE_LISTS].filter(belongs)).toEqual(lists);
  // These two take any of the pairs above, so they are checked apart from the lists.
  expect(['hits', 'viral'].every(belongs)).toBe(true);
});

it('lets the newest song lead a playlist of new music, and the biggest one any other', () => {
  // Copies the player's first track, so it may only be called once a career with a song is in use.
  const other = (fields: Partial<Track>): Track => ({
    ...myTracks()[0]!,
    artist: 'Somebody',
    isMine: false,
    ...fields,
  });
  useCareer(career({ week: 20, profilePic: 'me.jpg', songs: [song({ genre: 'Soul', releasedWeek: 20 })] }));
  const tracks = [
    ...myTracks(),
    other({ age: 1, weeklyStreams: 9, cover: 'hit.jpg' }),
    other({ age: 30, weeklyStreams: 5, cover: 'old.jpg' }),
  ];
  const pictureOf = (id: string) =>
    soundifyDesignedArt(SOUNDIFY_PLAYLISTS.find((playlist) => playlist.id === id)!, tracks)?.picture;
  // The player's new song leads "friday" with the profile picture, 9 streams win "soul", only the
  // song of 30 weeks suits "rewind", and "hits" has no designed art.
  expect(['friday', 'soul', 'rewind', 'hits'].map(pictureOf)).toEqual([
    'me.jpg',
    'hit.jpg',
    'old.jpg',
    undefined,
  ]);
  expect(soundifyDesignedArt(SOUNDIFY_PLAYLISTS[7]!, [])?.picture).toMatch(/charts/);
});

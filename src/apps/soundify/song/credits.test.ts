/*
 * Checks the names under a song, the roles in its credits and the artist page it leads to. Every
 * test starts with a new career, whose player is called Vera Lune in the expected results.
 */
import { beforeEach, expect, it } from 'vitest';
import { career, song, useCareer } from '../../../../testing/careers';
import { songArtists } from '../../../common/credits';
import { state } from '../../../core/state';
import { type AnySong, allCredits, firstCredits, pageOfArtist } from './credits';

// One test replaces the list of songs in the shared state, so the career is set up again before
// each.
beforeEach(() => useCareer(career()));

const guest = (name: string) => ({ name, price: 0 });
const zed = { collabArtist: { name: 'Zed' } };

// Where several fields could name the artists, the rows fix which one wins: a guest verse prefers
// its artist text over collabArtist, and an artist text that already joins two names isn't
// extended by the collabs.
it.each([
  [{ guestFeature: true, artist: 'Zed' }, 'Zed'],
  [{ guestFeature: true, artist: '', ...zed }, 'Zed'],
  [{ artist: 'Vera & Zed', collabs: [guest('A')] }, 'Vera & Zed'],
  [{ isFeature: true, ...zed, collabs: [guest('A')] }, 'Vera Lune ft. Zed'],
  [{ jointAlbum: true, ...zed }, 'Vera Lune & Zed'],
  [{ collabs: [guest('A'), guest('B')] }, 'Vera Lune ft. A, B'],
  [{ artist: 'An old name' }, 'An old name'],
  [{ artist: '' }, 'Vera Lune'],
])('%j is credited to %s', (fields, line) => {
  expect(songArtists(song(fields))).toBe(line);
});

const namesAndRoles = (of: { name: string; role: string }[]) =>
  of.map(({ name, role }) => `${name}: ${role}`);

it('names the player as the writer, and in the place of what the studio calls them', () => {
  const own = song({ writerCredits: ['Write it Myself', 'Ida'], producerCredits: ['Self-Produced (Free)'] });
  expect(namesAndRoles(firstCredits(own))).toEqual(['Vera Lune: Main Artist', 'Ida: Songwriter']);
  expect(allCredits(own).map(({ title, credits }) => [title, ...namesAndRoles(credits)])).toEqual([
    ['Artist', 'Vera Lune: Main Artist'],
    ['Composition & Lyrics', 'Vera Lune: Songwriter', 'Ida: Songwriter'],
    ['Production & Engineering', 'Vera Lune: Studio Producer'],
  ]);
});

it('leads from every song to the artist who made it', () => {
  // The old name doesn't matter here: a song in the player's list that isn't a guest verse leads
  // home.
  const mine = song({ artist: 'An old name' });
  const theirs = song({ guestFeature: true, artist: 'Zed feat. Vera Lune' });
  // Ownership is decided by object identity, so these very objects have to be in the list.
  state.songs = [mine, theirs];
  const industry: AnySong = { title: 'Low', artist: 'Ida & Zed', streams: 1, weeklyStreams: 1 };
  expect([mine, theirs, industry].map(pageOfArtist)).toEqual([
    ['home', {}],
    ['artist', { name: 'Zed' }],
    ['artist', { name: 'Ida' }],
  ]);
});

/*
 * Checks that the player's songs get their credits anew and that songs return to the album they
 * came from. The careers with albums list them from newest to oldest, because the repair takes a
 * later place in the list as an earlier release. The repairs change the songs in place, so the
 * tests read the results from the objects they built.
 */
import { expect, test } from 'vitest';
import { career, project, song, useCareer } from '../../../testing/careers';
import { repairCompilationSongOwnership, repairPlayerOwnership } from './ownership';
import { mogulRepairProjectTracks } from './track-order';
import { projectAllTracks } from './tracks';

test('own songs are credited to the artist and their guests, others are left alone', () => {
  const guests = ['Ida', 'Bo'].map((name) => ({ name, price: 0 }));
  const own = song({ collabs: guests, artist: 'Old Name' });
  const signed = song({ labelArtistId: 4, artist: 'Somebody' });
  // The label artist's id alone excludes the second song, so its artist stays "Somebody".
  useCareer(career({ name: 'Vera', songs: [own, signed] }));

  repairPlayerOwnership();

  expect(own).toMatchObject({
    artist: 'Vera',
    featureArtists: ['Ida', 'Bo'],
    artistCredit: 'Vera feat. Ida, Bo',
  });
  expect(signed.artist).toBe('Somebody');
});

test('a song on a compilation belongs to the album it came from', () => {
  const own = song({ id: 1, project: 30 });
  const onlyThere = song({ id: 2, project: 30 });
  const elsewhere = song({ id: 3, project: 20 });
  useCareer(
    career({
      songs: [own, onlyThere, elsewhere],
      projects: [
        project({ id: 30, type: 'Hits Compilation', songs: [1, 2] }),
        project({ id: 20, songs: [1, 3] }),
        project({ id: 10, songs: [1] }),
      ],
    }),
  );

  // Two albums list this song. It must end up on the older one, which is later in the list.
  expect(repairCompilationSongOwnership()).toBe(1);
  // Album 20 shares song 1 with the older album 10, so it is marked as a compilation too and
  // claims nothing; otherwise the count would be 2. Song 2 stays on 30, as no other album lists
  // it.
  expect([own, onlyThere, elsewhere].map((each) => each.project)).toEqual([10, 30, 20]);
});

test.each([
  ['Label Album', 20],
  ['Label Album', 30],
  ['Anthology', 30],
])(
  'an older album of the format "%s" leaves its songs on the album they came from (%i had them)',
  (type, owner) => {
    const released = project({ id: 20, status: 'released', songs: [1, 2, 3, 4] });
    const later = project({ id: 30, type, songs: [1, 2, 5] });
    const albums = [20, 20, 20, 20, 30];
    // Only songs 1 and 2, which both albums list, start on the given owner. With 20 there is
    // nothing to give back, with 30 both must return.
    const songs = albums.map((album, index) => song({ id: index + 1, project: index < 2 ? owner : album }));
    useCareer(career({ songs, projects: [later, released] }));

    repairCompilationSongOwnership();
    // Opening the later album again at the end shows that it doesn't take back the two shared
    // songs.
    for (const opened of [later, released, later]) mogulRepairProjectTracks(opened);

    expect(songs.map((each) => each.project)).toEqual(albums);
    expect([released, later].map((album) => projectAllTracks(album).length)).toEqual([4, 3]);
    // Each song has the number it has on its own album.
    expect(songs.map((each) => each.trackNumber)).toEqual([1, 2, 3, 4, 3]);
  },
);

/*
 * Checks that the repair credits the player's own songs under the current name and skips those of
 * label artists.
 */
import { expect, test } from 'vitest';
import { career, song, useCareer } from '../../../testing/careers';
import { repairPlayerOwnership } from './repair-ownership';

test('own songs are credited to the artist and their guests, others are left alone', () => {
  // Guests can be plain names or objects. The one without a name is dropped, which leaves two.
  const guests = ['Ida', {}, { name: 'Bo' }] as never;
  const own = song({ collabs: guests, artist: 'Old Name' });
  const signed = song({ labelArtistId: 4, artist: 'Somebody' } as never);
  useCareer(career({ name: 'Vera', songs: [own, signed] }));

  repairPlayerOwnership();

  expect(own).toMatchObject({
    artist: 'Vera',
    featureArtists: ['Ida', 'Bo'],
    artistCredit: 'Vera feat. Ida, Bo',
  });
  expect(signed.artist).toBe('Somebody');
});

/*
 * Checks what an album's page says about it: tracks, footer, date, credit and the other albums on
 * offer. The functions read the player's career from shared state, so useCareer has to put it in
 * place before they're called.
 */
import { expect, it } from 'vitest';
import { career, project, song, useCareer } from '../../../../testing/careers';
import { albumCredit } from '../../../common/credits';
import { noStreams } from '../../../core/record/streams';
import { albumFooter, albumTracks, dateOf, otherAlbums } from './album-facts';

const rosterTrack = (title: string) => ({
  title,
  artist: 'Zed',
  quality: 50,
  img: '',
  kind: 'theirs' as const,
  order: 0,
  streams: 700,
  weeklyStreams: 0,
});

it("counts the album's own songs, and lists those of other artists", () => {
  // The label's tracks follow the player's two songs and have no song of their own, so their 700
  // streams are shown as they stand.
  const album = project({ status: 'released', labelTracks: [rosterTrack('A'), rosterTrack('B')] });
  // This counts as a count by service, with everything on another one, so the song shows 0 plays
  // despite its 500 streams.
  const played = { ...noStreams(), apple: 500 };
  useCareer(
    career({
      projects: [album],
      songs: [
        song({ project: album.id, trackNumber: 2, durationSeconds: 90, streams: 1_000, earnings: 4 }),
        song({
          project: album.id,
          trackNumber: 1,
          durationSeconds: 90,
          streams: 500,
          earnings: 2,
          platStreams: played,
        }),
      ],
    }),
  );
  // The first song is only played on other services. The second hasn't been counted anywhere.
  expect(albumTracks(album).map(({ streams, song: own }) => [streams, own !== null])).toEqual([
    [0, true],
    [400, true],
    [700, false],
    [700, false],
  ]);
  // Four tracks at 3 minutes each make 12, whatever the songs' 90 seconds. The totals are 1,000 +
  // 500 streams and $4 + $2; the label tracks' 700 each are left out.
  expect(albumFooter(album)).toEqual({
    length: '4 songs • 12 min',
    rights: '℗ 2024 Independent',
    totals: '1.5K streams • $6 earned',
  });
  expect(dateOf(album)).toBe('2024');
});

// The rows show what wins: a label album's name over a written credit, and that over the partners'
// names. The player isn't named twice.
it.each([
  [{}, 'Vera Lune'],
  [{ collabArtist: { name: 'Zed' } }, 'Vera Lune & Zed'],
  [{ participatingArtists: ['Vera Lune', 'Ida', 'Bo'] }, 'Vera Lune & Ida & Bo'],
  [{ collabArtist: { name: 'Zed' }, artistCredit: 'Zed & V.' }, 'Zed & V.'],
  [{ isLabelAlbum: true, labelName: 'Tidewater', artistCredit: 'Zed' }, 'Tidewater'],
])('%j is an album of %s', (fields, credit) => {
  useCareer(career());
  expect(albumCredit(project(fields))).toBe(credit);
});

it('offers the first five others that are out', () => {
  const albums = Array.from({ length: 7 }, () => project({ status: 'released' }));
  useCareer(career({ projects: [project(), ...albums] }));
  // Of seven released albums, the one asked about is skipped, five are offered and the last is
  // cut; the project that isn't out doesn't appear.
  expect(otherAlbums(albums[0]!)).toEqual(albums.slice(1, 6));
});

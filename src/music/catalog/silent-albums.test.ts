/*
 * Checks which albums are taken down once their songs are gone, and which must stay. The helper
 * adds each album and its songs to the current career, so a career has to be set up before its
 * first call.
 */
import { expect, test } from 'vitest';
import { career, project, song, useCareer } from '../../../testing/careers';
import type { Project } from '../../core/record/project';
import type { SongStatus } from '../../core/record/song';
import { state } from '../../core/state';
import { takeDownSilentAlbums } from './silent-albums';

/** An album that is out, and its songs in these states. */
function albumOf(statuses: readonly SongStatus[], fields: Partial<Project> = {}): Project {
  const album = project({ status: 'released', releasedWeek: 3, ...fields });
  const songs = statuses.map((status) => song({ status, project: album.id }));
  album.songs.push(...songs.map(({ id }) => id));
  state.songs.push(...songs);
  state.projects.push(album);
  return album;
}

test('an album leaves the services with its last song, and not before', () => {
  useCareer(career());
  // A scrapped song counts as gone just like a delisted one, so the EP has nothing left to play.
  const gone = [
    albumOf(['delisted'], { title: 'One song', certification: 'Gold', earnings: 9_000 }),
    albumOf(['delisted', 'delisted', 'scrapped'], { title: 'EP' }),
  ];
  const original = albumOf(['released', 'delisted'], { title: 'Half' });
  // Each of these has a reason to stay: a track that still plays, on the album itself or on its
  // original, no tracks at all, or no release yet. The label's track has no song of the player
  // behind it, so its own row is judged instead.
  const others = [
    original,
    albumOf(['delisted'], { title: 'Deluxe', isDeluxe: true, parentId: original.id }),
    albumOf([], { title: 'Every song was deleted' }),
    albumOf([], { title: 'Best of', type: 'Compilation', songs: [...original.songs] }),
    albumOf(['delisted'], {
      title: 'With the label',
      labelTracks: [
        {
          title: 'Theirs',
          artist: 'Ada Noor',
          quality: 50,
          img: '',
          kind: 'theirs',
          order: 0,
          streams: 0,
          weeklyStreams: 0,
        },
      ],
    }),
    albumOf(['delisted', 'vinyl-exclusive'], { title: 'One is on vinyl' }),
    albumOf(['delisted'], { title: 'Still in the making', status: 'unreleased' }),
  ];
  // Noted before the call, which changes the albums in place.
  const before = others.map(({ status }) => status);

  expect(takeDownSilentAlbums()).toEqual(gone);
  expect(gone.map(({ status }) => status)).toEqual(['delisted', 'delisted']);
  expect(gone[0]).toMatchObject({ releasedWeek: 3, certification: 'Gold', earnings: 9_000 });
  expect(others.map(({ status }) => status)).toEqual(before);
  // The albums are delisted by now and no longer count as released, so a second run reports
  // nothing.
  expect(takeDownSilentAlbums()).toEqual([]);
});

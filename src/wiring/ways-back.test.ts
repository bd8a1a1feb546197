/*
 * Opens albums and songs along different paths, then goes back step by step and compares the views
 * that appear. `ask` goes through the page, which the test connects to the router's own `open`.
 */
import { expect, test } from 'vitest';
import { career, project, song, useCareer } from '../../testing/careers';
import { open as ask, setPage } from '../core/page';
import { openDetailFromReleasedScreen, returnsToReleased } from '../music/catalog/lists/released';
import { currentView, goBack } from '../shell/router/path';
import { open } from '../shell/router/switch-view';
import './features';

const album = project({ title: 'Low Water', status: 'released' });
const track = song({ title: 'Ebb', project: album.id });
const toAlbum = () => ask('showProjectDetails', { id: album.id });
const toSong = () => ask('showSongDetails', { id: track.id });
const toReleased = () => {
  ask('songs');
  ask('showReleasedScreen');
};

/**
 * Returns the tap instead of doing it, because the table below is built before the test has set up
 * a career.
 */
const from =
  (kind: 'song' | 'project', { id }: { id: number }) =>
  () =>
    openDetailFromReleasedScreen(kind, id);

// Each row has a name, the taps in order and the views seen on the way back. The view that the
// last tap opened isn't in the list, since the first entry is read after the first step back.
test.each([
  ['an album', [toAlbum], ['full-list', 'songs']],
  ['an album among the released music', [toReleased, from('project', album)], ['full-list', 'songs']],
  ['a song on an album', [toAlbum, toSong], ['songs']],
  ['a song among the released music', [toReleased, from('song', track)], ['released', 'songs']],
  ['a song on such an album', [toReleased, from('project', album), toSong], ['released', 'songs']],
  ['a song after such a song', [toReleased, from('song', track), toSong], ['songs']],
])('the way back from %s ends in the Studio', (_, taps, expected) => {
  setPage({ open });
  useCareer(career({ projects: [album], songs: [track] }));
  ask('dashboard');
  // This flag outlives a test, so a row that came through the released music would otherwise
  // affect the next one.
  returnsToReleased.set(false);
  for (const tap of taps) tap();
  const seen: string[] = [];
  // Ends when `goBack` has nowhere left to go. The limit of 9 turns a path that runs in circles
  // into a failed comparison instead of an endless loop.
  while (seen.length < 9 && goBack()) seen.push(currentView.value);
  expect(seen).toEqual(expected);
});

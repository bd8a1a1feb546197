/*
 * Runs the renaming on whole careers and reads the result from the state, which it changes in
 * place. One test covers the different places where names are stored, the other the exception for
 * the player's titles.
 */
import { expect, it } from 'vitest';
import { career, project, song, useCareer } from '../../testing/careers';
import { type ChirpPost, makePost } from '../core/record/chirp';
import { state } from '../core/state';
import { callThingsByOwnNames } from './own-names';

const postOf = (fields: Partial<ChirpPost>): ChirpPost =>
  makePost({ user: 'Zed', handle: 'Zed', text: '', week: 1, isPlayer: false, ...fields });

it('a career of an earlier version speaks of no real company any more', () => {
  // The plural at the end stays, because a name only matches with no letter or digit directly
  // before or after it. The hashtag ending in 200 therefore needs an entry of its own.
  const said = 'Pop Base and @PopBase read the #Billboard200, not the Billboards.';
  const post = { user: 'Pop Base', handle: 'PopBase', text: said };
  useCareer(
    career({
      posts: [postOf({ ...post, quotedPost: { ...post, id: 1 } as never })],
      following: ['PopBase', 'ZedLumo'],
      projects: [project({ distributorName: 'DistroKidd' })],
      myAwards: [{ category: 'Top Billboard 200 Album' }] as never,
    }),
  );
  callThingsByOwnNames();
  const now = {
    user: 'Pop Zone',
    handle: 'PopZone',
    text: 'Pop Zone and @PopZone read the #Tally200, not the Billboards.',
  };
  expect(state).toMatchObject({
    posts: [{ ...now, quotedPost: now }],
    following: ['PopZone', 'ZedLumo'],
    projects: [{ distributorName: 'Paperboat' }],
    myAwards: [{ category: 'Top Tally 200 Album' }],
  });
});

it('a song of the player keeps its name wherever it is told', () => {
  const text = 'My new song "Billboard" is out on Instagram.';
  // A song title equal to a known name takes that name out of the pattern for the whole career,
  // while other names in the same text are still replaced.
  useCareer(career({ songs: [song({ title: 'Billboard' })], posts: [postOf({ text })] }));
  callThingsByOwnNames();
  expect(state.posts[0]!.text).toBe('My new song "Billboard" is out on Instapic.');
});

/*
 * Follows one recording from an empty studio to a draft and back, and checks that each star called
 * on the way ends up among the guests.
 */
import { expect, it } from 'vitest';
import { career, recordPage, useCareer } from '../../../../testing/careers';
import { openSongCreator } from '../../../music/studio/enter';
import { saveDraft } from '../../../music/studio/leave';
import { changeSession, session } from '../../../music/studio/session';
import { forceAListFeature } from './a-list-feature';

it('a star sings on the song that is open, on the one that was left, or on the next one', () => {
  recordPage();
  useCareer(career());
  // Reads the session anew at each call, since the steps in between change it.
  const guests = () => session.value?.collabs.map(({ name, price }) => [name, price]);
  forceAListFeature('Mara Fox');
  // A guest alone is no unfinished song that the player would be asked about.
  expect(openSongCreator()).toBe(true);
  expect(guests()).toEqual([['Mara Fox', 500_000]]);

  // The studio is open now, so Ida joins this song directly instead of waiting.
  forceAListFeature('Ida Lark');
  changeSession({ title: 'Half' });
  saveDraft();
  // With the draft put away, Jun waits twice. Both come along when the draft is opened again,
  // because a repeated star is not dropped.
  forceAListFeature('Jun Vale');
  forceAListFeature('Jun Vale');
  openSongCreator(true);
  expect(session.value?.title).toBe('Half');
  expect(guests()?.map(([name]) => name)).toEqual(['Mara Fox', 'Ida Lark', 'Jun Vale', 'Jun Vale']);

  forceAListFeature('Ada Bell');
  expect(guests()).toHaveLength(5);
});

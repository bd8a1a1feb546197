/*
 * Checks how a set in work is opened, changed and saved, using a career with one tour and two
 * scheduled shows. Each test drives the functions of edit-set in the order the player would, then
 * looks at the tour, the saved sets and setInWork.
 */
import { beforeEach, expect, it } from 'vitest';
import { career, recordPage, song, useCareer } from '../../../../testing/careers';
import { makeTour } from '../../../core/record/tour';
import type { TourStop } from '../../../core/record/tour-stop';
import { state } from '../../../core/state';
import { beginSet, changeSet, moveInSet, saveSet, saveUpcomingSet, setInWork, toggleInSet } from './edit-set';

/**
 * Six songs are one more than a set needs: with one gone it can still be saved, with two gone it
 * is refused.
 */
const songs = [1, 2, 3, 4, 5, 6].map(() => song());
const ids = songs.map(({ id }) => id);

beforeEach(() => {
  recordPage();
  const schedule = ['a', 'b'].map((id) => ({ id, status: 'scheduled' }) as TourStop);
  const tour = makeTour({ id: 'tour-1', schedule, setlistName: 'Main Set', setlistOrder: [...ids] });
  // Each song is copied because a test changes the status of some, which would otherwise carry
  // over into the next test.
  useCareer(career({ songs: songs.map((each) => ({ ...each })), tour }));
});

it('gives one show a set of its own, and keeps it under its name', () => {
  beginSet({ for: 'show', id: 'b' });
  changeSet({ name: '  Acoustic ' });
  // The place is capped at the end of the list, so an infinite distance moves the first song to
  // the last place.
  moveInSet(ids[0]!, Number.POSITIVE_INFINITY);
  toggleInSet(ids[1]!);
  saveSet();
  const played = [...ids.slice(2), ids[0]];
  expect(state.tour).toMatchObject({
    setlistOrder: ids,
    schedule: [{ id: 'a' }, { setlistName: 'Acoustic', setlistOrder: played }],
  });
  // Saving the same name from the library replaces the entry and leaves one, now with all six
  // songs.
  beginSet({ for: 'library' });
  changeSet({ name: 'Acoustic', ids });
  saveSet();
  expect(state.tourSetlists).toEqual([{ name: 'Acoustic', ids }]);
});

it('opens as the main set, which replaces the saved one of that name', () => {
  // The second round starts empty too, since opening for the library never loads a saved set, even
  // one of the same name.
  for (const order of [ids, ids.slice(1)]) {
    beginSet({ for: 'library' });
    expect(setInWork.value).toMatchObject({ name: 'Main Set', ids: [] });
    changeSet({ ids: order });
    saveSet();
  }
  expect(state.tourSetlists).toEqual([{ name: 'Main Set', ids: ids.slice(1) }]);
});

it('changes only the songs of the coming shows', () => {
  beginSet({ for: 'active' });
  toggleInSet(ids[0]!);
  saveUpcomingSet();
  expect(state.tour).toMatchObject({ setlistName: 'Main Set', setlistOrder: ids.slice(1) });
  expect(state.tourSetlists).toEqual([]);
  // The tour now has five songs, so removing another leaves four.
  beginSet({ for: 'active' });
  toggleInSet(ids[1]!);
  expect(saveUpcomingSet).toThrow('Keep at least five released songs.');
});

it('refuses a set of which too little can be played, and one for a show that is over', () => {
  beginSet({ for: 'active' });
  // The ids still number six, but only four songs can be played.
  state.songs[0]!.status = state.songs[1]!.status = 'scrapped';
  expect(saveSet).toThrow('Name your set and choose at least five released tracks.');
  expect(setInWork.value).not.toBeNull();
  // Brings the set back to five songs, so that the next refusal comes from the show and not from
  // the length.
  state.songs[0]!.status = 'released';
  beginSet({ for: 'show', id: 'a' });
  Object.assign(state.tour.schedule![0]!, { status: 'cancelled' });
  expect(saveSet).toThrow('Completed shows cannot change.');
  expect(state.tourSetlists).toEqual([]);
});

it('leaves another tour alone', () => {
  beginSet({ for: 'active' });
  // The set in work remembers tour-1, so saveSet drops it quietly instead of throwing.
  state.tour = makeTour({ id: 'tour-2' });
  saveSet();
  expect([state.tour.setlistOrder, setInWork.value]).toEqual([[], null]);
});

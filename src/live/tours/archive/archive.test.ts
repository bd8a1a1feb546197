/*
 * Checks the deletion from selection to the updated history, including the refusal of an empty
 * choice and the cash that must not change.
 */
import { expect, it } from 'vitest';
import { career, recordPage, song, useCareer } from '../../../../testing/careers';
import { pastToursOf } from '../../../../testing/showcase/tour';
import { state } from '../../../core/state';
import { checkChoice, chosenTours, deleteTours, toggleTour } from './archive';

it('deletes the tours that were chosen, and nothing that came of them', () => {
  recordPage();
  const songs = [song()];
  const [last, first] = pastToursOf({ week: 90, songs }) as [never, never];
  // Two tours with the same name.
  const twin = structuredClone(last) as typeof first;
  useCareer(career({ week: 90, songs, cash: 10, tourHistory: [last, twin, first] }));
  chosenTours.set([]);
  expect(checkChoice).toThrow('Choose the covers you want to delete.');
  // Position 0 is toggled twice and so deselected; only the twin at position 1 remains chosen.
  // Matching tours by name would remove both and fail.
  for (const place of [0, 1, 0]) toggleTour(state.tourHistory[place]!);
  const kept = [state.tourHistory[0], state.tourHistory[2]];
  deleteTours();
  expect(state.tourHistory).toEqual(kept);
  expect([chosenTours.value, state.cash]).toEqual([null, 10]);
});

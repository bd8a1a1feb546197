/*
 * Checks that promoting a show or starting a flash sale raises the tickets sold, by playing the
 * same tour once without and once with the action.
 */
import { beforeEach, expect, it } from 'vitest';
import { career, recordPage, song, useCareer } from '../../../../testing/careers';
import { plannedTour } from '../../../../testing/planned-tour';
import { playToTheEnd } from '../../../../testing/tour-to-the-end';
import { setChance } from '../../../core/chance';
import type { Tour } from '../../../core/record/tour';
import type { TourStop } from '../../../core/record/tour-stop';
import { state } from '../../../core/state';
import { withNights } from '../draft/draft';
import { launchTour } from '../draft/launch';
import { nightIn, planned } from '../route/planned-stop';
import { venueWithId } from '../venues/venue-catalogue';
import { beginFlashSale, promoteShow } from './ticket-controls';

// A fixed chance keeps luck from deciding the comparison between the two runs.
beforeEach(() => {
  recordPage();
  setChance(() => 0.5);
});

/** A tour with a single show in an arena in six weeks. Its tickets have just gone on sale. */
function onSale(): TourStop {
  const fans = 412_000;
  const songs = Array.from({ length: 12 }, () => song({ streams: fans * 15, quality: 72 }));
  useCareer(career({ week: 100, fans, buzz: 5 * Math.sqrt(fans), cash: 1e8, country: 'US', songs }));
  // The career starts in week 100, so week 106 leaves six weeks in which the action can have an
  // effect.
  const night = planned(nightIn(venueWithId('msg')!, 106));
  state.tourDraft = { ...withNights({ ...plannedTour(), stops: [] }, [night]), reach: 'national' };
  launchTour();
  return (state.tour as Tour).schedule[0]!;
}

it.each([
  ['a campaign', promoteShow],
  ['a flash sale', beginFlashSale],
])('%s sells more tickets by the night of the show', (_what, act) => {
  const alone = onSale();
  playToTheEnd();
  // Sets up a fresh career with the same figures. The stop of the first run stays in `alone`, so
  // its sales can still be read after the state has been replaced.
  const helped = onSale();
  act(helped.id);
  playToTheEnd();
  expect(helped.ticketsSold).toBeGreaterThan(alone.ticketsSold!);
});

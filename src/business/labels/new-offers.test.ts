/*
 * Lets five weeks pass with rising buzz and checks that a label's offer is announced in one week
 * only, and never to a signed artist.
 */
import { expect, test } from 'vitest';
import { career, useCareer } from '../../../testing/careers';
import { state } from '../../core/state';
import { LABELS } from '../../data/labels.data';
import { eventText } from '../../sim/week/end-of-week';
import type { WeeklyEventLog } from '../../sim/week/week';
import { tellOfNewOffers } from './new-offers';

test('an artist without a label hears once of each greater one that wants them', () => {
  const [second, first] = LABELS.slice(-2) as [(typeof LABELS)[0], (typeof LABELS)[0]];
  useCareer(career({ buzz: first.minBuzz - 1 }));
  // Week 0 is one buzz short of the first label, week 1 reaches it exactly, and week 3 adds the
  // difference to the second. Weeks 2 and 4 change nothing, so they must stay silent.
  const heard = [0, 0, 0, second.minBuzz - first.minBuzz, 0].map((more, week) => {
    if (week === 1) state.buzz = first.minBuzz;
    state.buzz += more;
    const log: WeeklyEventLog = [];
    tellOfNewOffers(log);
    return log.map(eventText);
  });
  const news = ({ name }: { name: string }) => [`${name} wants to sign you.`];
  expect(heard).toEqual([[], news(first), [], news(second), []]);
  state.label.signed = true;
  state.buzz = 1e6;
  const log: WeeklyEventLog = [];
  tellOfNewOffers(log);
  expect(log).toEqual([]);
});

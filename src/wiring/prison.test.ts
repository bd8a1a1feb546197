import { expect, test } from 'vitest';
import { career, useCareer } from '../../testing/careers';
import { ownLabelDefaults } from '../core/record/own-label';
import { state } from '../core/state';
import { advanceJailTime } from '../life/jail/sentence';
import './prison';

test("no week of the player's label is lost in prison", () => {
  const jail = { ...career().jail, active: true, sentence: 20, health: 100, rep: 50 };
  useCareer(career({ week: 80, jail, ownedLabel: { ...ownLabelDefaults(), lastWeek: 80 } }));
  for (let week = 1; week <= 3; week++) advanceJailTime();
  expect(state.ownedLabel!.history.map(({ week }) => week)).toEqual([81, 82, 83]);
});

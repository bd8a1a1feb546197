/*
 * Describes the campaigns screen in several situations, each with the taps and the state that lead
 * to it. The looks that depend on music are tied to `songOut`. One base campaign supplies the
 * example data, and each example overrides only what makes it different.
 */
import { type Looks, when } from '../../../testing/looks';
import type { BlueprintCampaign } from './record';

export const looks: Looks = ({ career, songOut }) => {
  // This runs even when `songOut` is missing, hence the fallbacks for the title and for
  // `targetId`.
  const title = career.songs.find(({ id }) => id === songOut)?.title ?? '';
  // The given fields come last and win. Weeks are counted back from the career's own: in week 10
  // the campaign was created in week 8 and last ran in week 9, so it is still due.
  const campaign = (fields: Partial<BlueprintCampaign>): BlueprintCampaign => ({
    id: 'bp_1',
    type: 's',
    targetId: songOut ?? 0,
    title,
    intensity: 'Major',
    platform: 'All platforms',
    weeklyBudget: 50_000,
    weeksRemaining: 3,
    createdWeek: career.week - 2,
    lastRunWeek: career.week - 1,
    totalStreams: 1_240_000,
    totalDemand: 0,
    active: true,
    ...fields,
  });
  // Of the three campaigns, only the first is running: the second is paused, and the third has no
  // weeks left either.
  return [
    { screen: 'blueprint-campaigns' },
    ...when(songOut, [
      { screen: 'blueprint-campaigns', taps: ['Music'] },
      {
        screen: 'blueprint-campaigns',
        given: {
          mogulBlueprintCampaigns: [
            campaign({}),
            campaign({ id: 'bp_2', active: false, weeklyBudget: 0, platform: 'Radio' }),
            campaign({ id: 'bp_3', active: false, weeksRemaining: 0 }),
          ],
        },
      },
      {
        screen: 'blueprint-campaigns',
        taps: ['Blueprints'],
        given: {
          mogulBlueprints: [
            {
              id: 'bp_4',
              name: 'Lead single',
              intensity: 'Major',
              budget: 8_000,
              steps: ['Pre-saves', 'Press'],
            },
          ],
        },
      },
    ]),
  ];
};

/*
 * Lists the screens of the perks, with the taps and the state each one is to be shown in.
 */
import { type Looks, when } from '../../../testing/looks';
import { SIGNED } from '../../../testing/showcase/label';

/**
 * Settings are copied before one is changed, so the rest stay as they were. The label example has
 * 310,000 of its 400,000 advance left and a 360 deal, which gives the contract page both of its
 * extra sentences.
 */
export const looks: Looks = ({ career: { settings }, songOut }) => [
  { screen: 'contract-tools' },
  { screen: 'career-level' },
  { screen: 'openMembershipHub', props: { tab: 'mogul' }, taps: ['Colors'] },
  { screen: 'openMembershipHub', props: { tab: 'mogul' }, taps: ['Social Hub layout'] },
  { screen: 'social', given: { settings: { ...settings, socialLayout: 'bento' } } },
  { screen: 'social', given: { settings: { ...settings, socialLayout: 'grid' } } },
  ...when(songOut, [
    {
      screen: 'contract-tools',
      given: { label: { ...SIGNED.label!, dealType: '360 Deal', cashAdvance: 400_000, recouped: 90_000 } },
    },
    {
      screen: 'career-level',
      given: { settings: { ...settings, mogulCareerOverride: true, mogulCareerLevel: 3 } },
    },
  ]),
];

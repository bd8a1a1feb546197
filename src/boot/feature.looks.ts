import { type Looks, when } from '../../testing/looks';

/** The same for all careers, so only the newcomer's small phone shows them. */
export const looks: Looks = ({ songOut }) =>
  when(!songOut, [
    { screen: 'save-slots' },
    { screen: 'new artist' },
    { screen: 'new origins' },
    { screen: 'new origins', taps: ['Region'] },
    { screen: 'new origins', taps: ['Start Year'] },
    { screen: 'new destiny' },
    { screen: 'new destiny', taps: ['Lifespan Plan'] },
    { screen: 'launcher' },
    { screen: 'launcher', taps: ['Career tools'] },
    { screen: 'launcher', taps: ['Career tools', 'Choose slot to restore'] },
    { screen: 'menu of a career' },
    { screen: 'launcher', taps: ['Reorder careers'] },
  ]);

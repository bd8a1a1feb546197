/*
 * Lists the festival screens to show for a given career: the hub and its tabs, three festivals,
 * the latest article and the steps of a night. The night needs a released song, so it is left out
 * without one.
 */
import type { Looks, Place } from '../../../testing/looks';
import { atNight, IN_SPRING } from '../../../testing/showcase/festivals';
import type { Career } from '../../core/record/career';

/**
 * New articles are put at the front, so the first is the latest. Without news, the slice is empty
 * and adds no screen.
 */
export const looks: Looks = ({ career, songOut }) => [
  { screen: 'fesOpenHub' },
  { screen: 'fesOpenHub', taps: ['SEASON'] },
  { screen: 'fesOpenHub', taps: ['SEASON', 'History'] },
  { screen: 'fesOpenDetail', props: { id: 'nye' } },
  { screen: 'fesOpenDetail', props: { id: 'sxse' } },
  { screen: 'fesOpenDetail', props: { id: 'glasto' }, given: IN_SPRING },
  ...career.fes.news.slice(0, 1).map(({ headline }): Place => ({ screen: 'fesOpenHub', taps: [headline] })),
  ...(songOut ? theNight(career) : []),
];

function theNight({ fes, songs }: Career): readonly Place[] {
  const released = songs.filter(({ status }) => status === 'released');
  // Replaces only the festival part of the career, and takes its step names from atNight's own
  // signature.
  const at = (step: Parameters<typeof atNight>[1]) => ({ fes: atNight(fes, step, released) });
  return [
    { screen: 'fesOpenHub', given: at('arrival') },
    { screen: 'fesOpenHub', given: at('site') },
    { screen: 'fesOpenHub', given: at('backstage') },
    { screen: 'fesOpenHub', given: at('setlist') },
    { screen: 'fesOpenHub', given: at('set') },
    { screen: 'fesOpenHub', given: at('result') },
  ];
}

/*
 * Lists the states of the career screens that the testing code can visit, each as a screen with
 * optional props, taps and changed parts of the career. Some places are there for any career, some
 * need a song that is out, and the breaks and comebacks need a career evolution record to build
 * on. Taps are labels in the order they are pressed, so renaming a button such as RETURN EARLY
 * means changing it here too.
 */
import { type Looks, type Place, when } from '../../../testing/looks';
import { comeback, onBreak, readyToReturn } from '../../../testing/showcase/story';
import type { Career } from '../../core/record/career';

export const looks: Looks = ({ career, songOut }) => [
  { screen: 'openCareerEvolutionHub' },
  { screen: 'openCareerEvolutionHub', taps: ['Break'] },
  { screen: 'openCareerEvolutionHub', taps: ['Break', 'Full Break'] },
  { screen: 'openCareerEvolutionHub', taps: ['History'] },
  { screen: 'openCareerEvolutionHub', props: { section: 'catalog' } },
  { screen: 'openCareerEvolutionHub', props: { section: 'fans' } },
  { screen: 'openCareerEvolutionHub', props: { section: 'editions' } },
  { screen: 'career-trends' },
  { screen: 'career-festivals' },
  { screen: 'career-regions' },
  ...turningPoints(career),
  ...when(songOut, [
    { screen: 'openCareerEvolutionHub', props: { section: 'catalog' }, taps: ['All albums'] },
    { screen: 'openCareerEvolutionHub', taps: ['Catalog', 'Analytics'] },
    { screen: 'openCareerEvolutionHub', taps: ['Catalog', 'Campaign for Late Motel'] },
    { screen: 'openCareerEvolutionHub', taps: ['Editions', 'Deluxe'] },
    { screen: 'openCareerEvolutionHub', taps: ['Editions', 'Remix'] },
  ]),
];

/** Career breaks and comebacks. */
function turningPoints({ careerEvolution: story }: Career): readonly Place[] {
  // Each state below is derived from the existing record, so without one there is nothing to add
  // to the list.
  if (!story) return [];
  const away = { careerEvolution: onBreak(story) };
  // The break pane only offers PLAN COMEBACK when no break is active and `comebackReady` is set.
  const waiting = { careerEvolution: readyToReturn(story) };
  return [
    { screen: 'songs', given: away },
    { screen: 'openCareerEvolutionHub', given: away },
    { screen: 'openCareerEvolutionHub', given: away, taps: ['Break'] },
    { screen: 'career-regions', given: away },
    { screen: 'openCareerEvolutionHub', given: away, taps: ['Break', 'VIEW TIMELINE'] },
    { screen: 'openCareerEvolutionHub', given: away, taps: ['Break', 'RETURN EARLY'] },
    { screen: 'openCareerEvolutionHub', given: waiting, taps: ['Break'] },
    { screen: 'openCareerEvolutionHub', given: waiting, taps: ['Break', 'PLAN COMEBACK'] },
    { screen: 'openCareerEvolutionHub', given: { careerEvolution: comeback(story) } },
  ];
}

/*
 * Lists the award screens to be looked at, each with the state it needs and the buttons to tap
 * first. Some are shown for the career as it is; those of a season and a ceremony are added once a
 * song is out, with prepared states laid over the career.
 */
import { type Looks, type Place, when } from '../../../testing/looks';
import { AT_THE_GRAMOPHONES, NIGHT_OF_OTHERS, TROPHIES } from '../../../testing/showcase/award-night';
import {
  AFTER_THE_GRAMOPHONES,
  BEFORE_THE_AWARDS,
  IN_THE_RUNNING,
  ON_THE_SHORTLIST,
} from '../../../testing/showcase/awards';
import { onBreak } from '../../../testing/showcase/story';
import type { Career } from '../../core/record/career';

/**
 * The props shared by the places that show this one ceremony, its invitation and its details.
 */
const GRAMOPHONES = { showId: 'grammy' };

/**
 * The lists used here are constants declared further down. That works because they are read when
 * the function is called, after the whole module has run, so don't spread them outside a function
 * above their declarations.
 */
export const looks: Looks = ({ career, songOut }) => [
  ...nightMissed(career),
  { screen: 'app Awards' },
  { screen: 'app Awards', taps: ['Award History'] },
  { screen: 'openAwardDetail', props: { showId: 'billboard' } },
  { screen: 'openAwardSubmission' },
  { screen: 'openTrophyCabinet' },
  ...when(songOut, [...THE_SEASON, ...THE_NIGHT]),
];

/** The ceremony takes place while the player is on a break. */
const nightMissed = ({ careerEvolution: story }: Career): readonly Place[] =>
  when(story, [
    {
      screen: 'awardInvitation',
      props: GRAMOPHONES,
      given: { ...AT_THE_GRAMOPHONES, ...(story && { careerEvolution: onBreak(story) }) },
    },
  ]);

/**
 * Follows one season in order, from before the awards to after the ceremony. `taps` are the words
 * on the buttons, so a changed label has to be changed here too.
 */
const THE_SEASON: readonly Place[] = [
  { screen: 'app Awards', given: BEFORE_THE_AWARDS },
  { screen: 'app Awards', given: ON_THE_SHORTLIST },
  { screen: 'app Awards', given: BEFORE_THE_AWARDS, taps: ['Award History'] },
  { screen: 'openAwardSubmission', given: BEFORE_THE_AWARDS },
  { screen: 'openAwardSubmission', given: BEFORE_THE_AWARDS, taps: ['The Gramophones'] },
  { screen: 'openAwardDetail', given: BEFORE_THE_AWARDS, props: GRAMOPHONES },
  {
    screen: 'openAwardDetail',
    given: BEFORE_THE_AWARDS,
    props: GRAMOPHONES,
    taps: ['Record of the Year'],
  },
  { screen: 'openAwardDetail', given: IN_THE_RUNNING, props: GRAMOPHONES },
  {
    screen: 'openAwardDetail',
    given: IN_THE_RUNNING,
    props: GRAMOPHONES,
    taps: ['Open Campaign Center'],
  },
  { screen: 'openAwardDetail', given: ON_THE_SHORTLIST, props: GRAMOPHONES },
  { screen: 'openAwardDetail', given: AT_THE_GRAMOPHONES, props: GRAMOPHONES },
  { screen: 'openAwardDetail', given: AFTER_THE_GRAMOPHONES, props: GRAMOPHONES },
];

/**
 * Each longer list of taps goes one page further into the ceremony, from the intro to the
 * envelope. One place empties `activeNominations` to show the evening without an entry of the
 * player.
 */
const THE_NIGHT: readonly Place[] = [
  { screen: 'awardInvitation', given: AT_THE_GRAMOPHONES, props: GRAMOPHONES },
  { screen: 'award night', given: AT_THE_GRAMOPHONES },
  { screen: 'award night', given: AT_THE_GRAMOPHONES, taps: ['Take your seat'] },
  { screen: 'award night', given: AT_THE_GRAMOPHONES, taps: ['Take your seat', 'See the nominees'] },
  {
    screen: 'award night',
    given: AT_THE_GRAMOPHONES,
    taps: ['Take your seat', 'See the nominees', 'Open the envelope'],
  },
  {
    screen: 'award night',
    given: { ...AT_THE_GRAMOPHONES, activeNominations: [] },
    taps: ['Take your seat', 'Skip this category'],
  },
  { screen: 'awardInvitation', given: NIGHT_OF_OTHERS, props: { showId: 'ihart' } },
  { screen: 'award won', given: AT_THE_GRAMOPHONES },
  { screen: 'award lost', given: AT_THE_GRAMOPHONES },
  { screen: 'award night', given: AT_THE_GRAMOPHONES, taps: ['Skip to final results'] },
  { screen: 'openTrophyCabinet', given: TROPHIES },
  { screen: 'openTrophyCabinet', given: TROPHIES, taps: ['Gramophones'] },
];

/*
 * Lists the states of the creator to be shown, each reached from the opening screen by tapping
 * labels in order. Longer paths extend shorter ones, so a changed label affects all paths built on
 * it.
 */
import { type Looks, when } from '../../../testing/looks';
import { SIGNED } from '../../../testing/showcase/label';

const TO_TRACKS = ['Another idea', 'Add Cover', 'Use Game Asset', 'Random cover', 'EP', 'Next'];
/**
 * An EP needs only 3 tracks, so these three songs and a lead single get past the step.
 */
const TO_DETAILS = [
  ...TO_TRACKS,
  'Glass Tide',
  'Late Motel',
  'Paper Cuts',
  'Lead single: Glass Tide',
  'Next',
];
const TO_ROSTER = [
  'Another idea',
  'Label Album',
  'Harbour Lights',
  'Add Cover',
  'Use Game Asset',
  'Random cover',
  'Next',
];

export const looks: Looks = ({ songOut }) => [
  { screen: 'openProjectCreator' },
  ...when(songOut, [
    { screen: 'openProjectCreator', taps: TO_TRACKS },
    { screen: 'openProjectCreator', taps: [...TO_TRACKS, '+ Add'] },
    { screen: 'openProjectCreator', taps: TO_DETAILS },
    { screen: 'openProjectCreator', taps: [...TO_DETAILS, 'Next'] },
    { screen: 'openProjectCreator', given: SIGNED, taps: [...TO_ROSTER, 'The roster'] },
  ]),
  ...when(!songOut, [{ screen: 'openProjectCreator', given: SIGNED, taps: ['Label Album'] }]),
];

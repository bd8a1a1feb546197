/*
 * Lists radio screens with the props and taps that bring each into a certain state. Those that
 * need a song are added only when `songOut` holds. The pitch card comes twice, the second time
 * with a submission already made this week.
 */
import { type Looks, when } from '../../../../testing/looks';

/**
 * Shared by the entries below, so they all show the same station.
 */
const AT_STATION = { stationId: 'local' };

export const looks: Looks = ({ career, songOut }) => [
  { screen: 'openRadioHub' },
  { screen: 'networkWithDJ', props: AT_STATION },
  ...when(songOut, [
    { screen: 'openRadioHub', taps: ['On Air'] },
    { screen: 'openRadioHub', taps: ['Chart'] },
    { screen: 'radioVerdict', props: { ...AT_STATION, title: 'Glass Tide', level: 'Medium' } },
    { screen: 'radioVerdict', props: { ...AT_STATION, title: 'Glass Tide', level: null } },
    { screen: 'payolaOutcome', props: { ...AT_STATION, title: 'Glass Tide', isExposed: false } },
    { screen: 'payolaOutcome', props: { ...AT_STATION, title: 'Glass Tide', isExposed: true } },
    { screen: 'radioInterviewModal', props: AT_STATION },
    { screen: 'submitToRadioModal', props: AT_STATION },
    {
      screen: 'submitToRadioModal',
      props: AT_STATION,
      given: { radio: { ...career.radio, lastSubmission: { local: career.week } } },
    },
    { screen: 'payolaRadioModal', props: AT_STATION },
  ]),
];

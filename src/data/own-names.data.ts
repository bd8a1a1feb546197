/**
 * Real companies that careers of older versions mention, with their names in the game. Don't name any others here: a
 * test compares this list with the real names that must not appear anywhere.
 */
export const OWN_NAMES = {
  // The press and the charts
  'Pop Base': 'Pop Zone',
  PopBase: 'PopZone',
  Billboard: 'Tally',
  billboard: 'Tally',
  BILLBOARD: 'TALLY',
  Billboard200: 'Tally200',
  B200Updates: 'Tally200',
  TMZ: 'SMZ',
  Instagram: 'Instapic',
  // Awards
  'Recording Academy': 'Gramophone Academy',
  RecordingAcad: 'Gramophones',
  'Video Music Awards': 'Storyboards',
  VMAs: 'Storyboards',
  'PUSH Best New Artist': 'Fan Vote Best New Artist',
  // Distributors
  DistroKidd: 'Paperboat',
  TuneKor: 'Corner Cut',
  'United Masterz': 'Own Tapes Club',
  'Ditto Muzic': 'Echo Parcel',
  AWWAL: 'Far & Away',
  Stemm: 'Offshoot',
  Symfonic: 'Full Orchestra',
  'The Orcherd': 'The Allotment',
  EMPYRE: 'Dominion Street',
  'Virgin Muzik': 'First Pressing',
  // Labels
  'Aftermathh Entertainment': 'Long Shadow Entertainment',
  'Death Roww Records': 'Iron Gate Records',
  'OVO Sounnd': 'North Porch Sound',
  'Top Dawgg Entertainment': 'Loud Kennel Entertainment',
  'Qualitty Control Music': 'Second Take Music',
  'Dreamvile Records': 'Sleeptown Records',
  'Roc Nationn': 'Boulder State',
  'Big Machene Records': 'Tall Engine Records',
  'Cash Monney Records': 'Fresh Mint Records',
  'Young Monney Entertainment': 'First Salary Entertainment',
  'Starboii Entertainment': 'Cometa Entertainment',
  'Gosple Music Group': 'Glory Hall Music Group',
  'Sub Poop Records': 'Wet Basement Records',
  'Epitaf Records': 'Last Word Records',
  'Griind Time Records': 'Night Shift Records',
  'Stones Thro Records': 'Skipping Stone Records',
  'Mavin Recordz': 'Harmattan Records',
  'Bad Boi Records': 'Velvet Rope Records',
  'Topps Dog Entertainment': 'Spare Room Entertainment',
  'Rostrum Recards': 'Corner Stage Records',
} as const satisfies Readonly<Record<string, string>>;

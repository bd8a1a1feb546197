/**
 * Lists the album formats in the groups in which they are offered, with the label's format kept
 * apart.
 */
interface Format {
  /**
   * Also the key by which other code finds the rules of a format, as `kindOf` does with "Label
   * Album", so the spelling matters.
   */
  name: string;
  /**
   * Only text for the player. The range that is enforced comes from `getProjectConstraints`, so a
   * new number here changes no rule and both have to be kept in step.
   */
  line: string;
}

/** All formats of an album. Careers store the names, so they never change. */
export const FORMAT_GROUPS: readonly { name: string; formats: readonly Format[] }[] = [
  {
    name: 'Standard',
    formats: [
      { name: 'Studio Album', line: '8-30 tracks, standard release' },
      { name: 'EP', line: '3-7 tracks, focused project' },
      { name: 'Mixtape', line: '7-30 tracks, street release' },
      { name: 'Double Album', line: '16-45 tracks, two-disc experience' },
    ],
  },
  {
    name: 'Special Projects',
    formats: [
      { name: 'Concept Album', line: '10-18 tracks, one narrative arc' },
      { name: 'Instrumental', line: '5-20 tracks, no vocals' },
      { name: 'Soundtrack', line: '8-20 tracks, film or visual project' },
      { name: 'Live Album', line: '6-20 tracks, recorded live' },
    ],
  },
  {
    name: 'Archive',
    formats: [
      { name: 'Compilation', line: '10-25 tracks, greatest hits' },
      { name: 'Anthology', line: '20-50 tracks, career retrospective' },
    ],
  },
];

/** Only for players with a label. */
export const LABEL_FORMATS: (typeof FORMAT_GROUPS)[number] = {
  name: 'Your label',
  formats: [{ name: 'Label Album', line: '8-20 tracks, you and the roster' }],
};

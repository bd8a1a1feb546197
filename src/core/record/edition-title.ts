const EDITIONS = ['Deluxe', 'Reissue', 'Remastered', 'Anniversary Edition'] as const;
const RECORDINGS = [
  'Live',
  'Acoustic',
  'Club Remix',
  'Sped Up',
  'Demo',
  'Remix',
  'Instrumental',
  'Extended',
] as const;
export type Recording = (typeof RECORDINGS)[number];
type Mark = Recording | (typeof EDITIONS)[number];

const without = (title: string, marks: readonly Mark[]): string =>
  title.replace(new RegExp(` \\((?:${marks.join('|')})\\)`, 'g'), '') || title;

/** The title of the first release, without "(Remastered)" or "(Live)". */
export const plainTitle = (title: string): string => without(title, [...EDITIONS, ...RECORDINGS]);

/** "Glass Tide (Deluxe)". The mark of an older edition is left out, so that titles don't get longer each time. */
export function editionTitle(title: string, mark: Mark): string {
  const isNewRecording = RECORDINGS.includes(mark as Recording);
  return `${isNewRecording ? plainTitle(title) : without(title, EDITIONS)} (${mark})`;
}

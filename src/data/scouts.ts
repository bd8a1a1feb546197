import { LABELS } from './labels.data';

/** From most eager to leaving. There is a face for each mood. */
export const SCOUT_MOODS = ['eager', 'interested', 'hesitant', 'offended', 'leaving'] as const;

/** The person who negotiates for a label, without a face, because that depends on the mood. */
export function scoutPicture(name: string): string | undefined {
  const place = LABELS.findIndex(({ execName }) => execName === name);
  return place < 0 ? undefined : `assets/executives/executive(${place + 1}).webp`;
}

export const scoutFace = (mood: (typeof SCOUT_MOODS)[number]): string => `assets/executives/${mood}.svg`;

/** The office of this person. Bigger labels have higher floors. */
export const scoutOffice = (name: string): string =>
  `assets/executives/office/${LABELS.find(({ execName }) => execName === name)?.tier ?? 2}.webp`;

import { LABELS } from './labels.data';

/** The person who negotiates for a label, without a face, because that depends on the mood. */
export function scoutPicture(name: string): string | undefined {
  const place = LABELS.findIndex(({ execName }) => execName === name);
  return place < 0 ? undefined : `assets/executives/executive(${place + 1}).webp`;
}

/** The office of this person. Bigger labels have higher floors. */
export const scoutOffice = (name: string): string =>
  officePicture(LABELS.find(({ execName }) => execName === name)?.tier ?? 2);

/** From 1, a cellar, to 5, with a view over the city at night. */
export const officePicture = (floor: number): string => `assets/executives/office/${floor}.webp`;

import { drawn } from '../i18n/sentence';

/** How good a song is, as lists say it: "85% Q". */
export const qualityText = (quality: number): string => drawn`${quality}% Q`;

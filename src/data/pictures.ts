import { whole } from '../core/chance';

/** Pictures that come with the game, numbered from 1. */
export const TOTAL_CHART_IMAGES = 32;
export const TOTAL_ARTIST_IMAGES = 28;

export const chartCover = (number: number): string => `assets/charts/charts(${number}).jpg`;
export const artistPicture = (number: number): string => `assets/artists/artist(${number}).jpg`;

export const getRandomLocalCover = (): string => chartCover(whole(1, TOTAL_CHART_IMAGES));
export const getRandomArtistPic = (): string => artistPicture(whole(1, TOTAL_ARTIST_IMAGES));
/** Accounts of nobody in particular show a cover, too. */
export const getRandomLocalPFP = getRandomLocalCover;

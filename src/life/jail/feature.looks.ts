/*
 * Supplies the sample states in which the prison's screens are shown: a card for every piece of
 * news, then the raid and the jail page. The jail entries build on the same inmate and change only
 * what their picture needs.
 */
import type { Looks } from '../../../testing/looks';
import { blankCareer } from '../../core/record/career';
import { NEWS, sentenceReduced, songRecorded } from './news.data';

const inside = {
  ...blankCareer().jail,
  active: true,
  sentence: 23,
  health: 85,
  bail: 35_240_000,
  history: ['Arrested for Aggressive Getaway Driver.'],
};

/**
 * Fixed news is picked up by itself; news built by a function needs sample values. A quality of 38
 * gives the card its "down" tone.
 */
const news = [...Object.values(NEWS), sentenceReduced(5), songRecorded('Free Me (Freestyle)', 38)];

export const looks: Looks = () => [
  ...news.map((props) => ({ screen: 'tellFate' as const, props })),
  { screen: 'police raid' },
  { screen: 'jail', given: { jail: inside } },
  { screen: 'jail', given: { jail: { ...inside, health: 20, rep: 64, shivs: 2 }, cash: 4_000 } },
  { screen: 'jail', given: { jail: { ...inside, appealsLevel: 1 }, cash: 90_000 }, taps: ['Legal (prison)'] },
  { screen: 'jail', given: { jail: inside, cash: 900_000 }, taps: ['Legal (prison)', 'Magistrate Court'] },
  { screen: 'jail', given: { jail: { ...inside, phoneTier: 2 }, cash: 42_000 }, taps: ['Shop'] },
  { screen: 'jail', given: { jail: { ...inside, phoneTier: 3 } }, taps: ['Studio'] },
];

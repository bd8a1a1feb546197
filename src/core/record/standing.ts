import { type EvolutionFields, evolutionLists } from './career-evolution';
import { emptyLists, type Lists } from './list';

export interface Skills {
  vocals: number;
  writing: number;
  producing: number;
  performance: number;
  charisma: number;
  instruments: number;
  /** Careers started by the creation screen carry this one; it lives apart from `producing`. */
  production?: number;
}

/** Where the artist stands: the figures that nearly every rule reads. */
export interface StandingFields extends EvolutionFields {
  cash: number;
  energy: number;
  /** Energy that was bought: each week begins with as much at least. */
  premiumEnergyFloor?: number;
  /** Hype. */
  buzz: number;
  fans: number;
  hypePool?: number;
  /** Monthly listeners. */
  listeners: number;
  netWorth: number;
  respect?: number;
  /** Position in the list of career levels, from 0. */
  careerLevel: number;
  /** The week in which it was reached. */
  levelWeek?: number;
  skills: Skills;
  /** Weeks in a row without posting. */
  ghostingWeeks: number;
  /** How many coming singles are bound to flop after a long silence. */
  ghostPenaltySongs: number;
  unlockedAchievements: string[];
}

export const standingLists: Lists<StandingFields> = {
  unlockedAchievements: { holds: 'texts' },
  ...evolutionLists,
};

export const standingDefaults = (): StandingFields => ({
  ...emptyLists(standingLists),
  cash: 0,
  energy: 100,
  buzz: 0,
  fans: 0,
  listeners: 0,
  netWorth: 0,
  careerLevel: 0,
  skills: { vocals: 10, writing: 10, producing: 10, performance: 10, charisma: 10, instruments: 10 },
  ghostingWeeks: 0,
  ghostPenaltySongs: 0,
});

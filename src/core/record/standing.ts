import { type EvolutionFields, evolutionLists } from './career-evolution';
import { emptyLists, type Lists } from './list';

export interface Skills {
  vocals: number;
  writing: number;
  producing: number;
  performance: number;
  charisma: number;
  instruments: number;
  /** For the staff of the player's own label. */
  management: number;
  /** Set by the screen that creates a career. It is not the same as `producing`. */
  production?: number;
}

/** Money, energy, fans and the other figures of the artist that nearly every rule reads. */
export interface StandingFields extends EvolutionFields {
  cash: number;
  energy: number;
  /** The player has bought energy: every week begins with at least this much. */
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
  skills: Skills;
  /** Weeks in a row without posting. */
  ghostingWeeks: number;
  /** After a long silence the next singles flop. This is how many are left. */
  ghostPenaltySongs: number;
}

export const standingLists: Lists<StandingFields> = {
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
  skills: {
    vocals: 10,
    writing: 10,
    producing: 10,
    performance: 10,
    charisma: 10,
    instruments: 10,
    management: 10,
  },
  ghostingWeeks: 0,
  ghostPenaltySongs: 0,
});

export type BreakType = 'short' | 'full' | 'aggressive';

/** A pause that the player has planned, or the last one. */
export interface CareerBreak {
  active: boolean;
  type: BreakType;
  remainingWeeks: number;
}

/** How the career goes on between releases. */
export interface CareerEvolution {
  break: CareerBreak;
}

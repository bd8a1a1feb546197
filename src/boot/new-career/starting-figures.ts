/*
 * Works out the six figures an artist starts with. The gift of the origin is laid over a common
 * base, then the difficulty raises it, passes it on or replaces it. At the two hardest levels only
 * the cash still depends on the origin.
 */
import type { Difficulty } from '../../core/record/identity';
import type { OriginId } from './origins';

interface StartingFigures {
  cash: number;
  buzz: number;
  fans: number;
  vocals: number;
  writing: number;
  production: number;
}

const FROM_NOTHING = { cash: 0, buzz: 0, fans: 0, vocals: 10, writing: 10, production: 10 };

const GIFTS: Record<OriginId, Partial<StartingFigures>> = {
  'Street Rat': { cash: 50, vocals: 30 },
  'Rich Kid': { cash: 5_000 },
  Influencer: { cash: 100, buzz: 200, fans: 2_000 },
  Prodigy: { vocals: 40, writing: 40, production: 40 },
};

/** What an artist of this origin begins with. A hard world takes nearly all of it. */
export function startingFigures(origin: OriginId, difficulty: Difficulty): StartingFigures {
  const gift = { ...FROM_NOTHING, ...GIFTS[origin] };
  const half = Math.floor(gift.cash / 2);
  switch (difficulty) {
    case 'easy':
      return { ...gift, cash: gift.cash + 5_000, buzz: gift.buzz + 50 };
    case 'normal':
      return gift;
    case 'hard':
      return { cash: half, buzz: 0, fans: 0, vocals: 5, writing: 5, production: 5 };
    case 'extreme':
      // Cash is halved twice, rounded down and limited: 5,000 becomes 2,500, then 1,250, then 100,
      // while 50 becomes 25, then 12.
      return {
        cash: Math.min(100, Math.floor(half / 2)),
        buzz: 0,
        fans: 0,
        vocals: 2,
        writing: 2,
        production: 2,
      };
  }
}

import { whole } from '../../core/chance';
import { formatCompact, formatMoney } from '../../core/format';
import { blankCareer, type Career } from '../../core/record/career';
import type { Difficulty, IdentityFields } from '../../core/record/identity';
import { Refusal } from '../../core/refusal';
import { NOTHING_TO_REPAIR } from '../old-careers/repair-old-career';
import type { OriginId } from './origins';

/** The career in which an artist is being created. It doesn't inherit the look of the last one. */
export function startingCareer(slot: number): Career {
  const blank = blankCareer();
  return {
    ...blank,
    ...NOTHING_TO_REPAIR,
    saveSlot: slot,
    skills: { ...blank.skills, production: 10 },
    tour: { ...blank.tour, cooldown: 0, log: [] },
    reviews: [],
    settings: { uiFont: 'archivo.default', textSize: 100, homeBgImage: null },
  };
}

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

/** The starting figures for a background. At a high difficulty, little is left of them. */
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

/** The same as text for the player: "$50 · 0 fans", "Vocals 30, rest 10". */
export function startInWords(origin: OriginId, difficulty: Difficulty): [means: string, skills: string] {
  const { cash, fans, buzz, vocals, writing } = startingFigures(origin, difficulty);
  const known = `${formatCompact(fans)} fans${buzz > 0 ? ` · ${buzz} buzz` : ''}`;
  return [
    `${formatMoney(cash)} · ${known}`,
    vocals === writing ? `Skills ${vocals}` : `Vocals ${vocals}, rest ${writing}`,
  ];
}

export type LifespanPlan = 'natural' | '27' | 'peak' | 'custom';

interface Plan {
  lifespan: LifespanPlan;
  year: number;
  deathYear: string;
  deathMonth: string;
}

/** The month in which the artist will die. It is decided at the start. */
export function plannedDeath({ lifespan, year, ...typed }: Plan): NonNullable<IdentityFields['deathDate']> {
  switch (lifespan) {
    case '27':
      return { year: year + 7, month: whole(0, 11) };
    case 'peak':
      return { year: year + 15, month: whole(0, 11) };
    case 'natural':
      return { year: year + 50 + whole(0, 19), month: whole(0, 11) };
    case 'custom':
      return exactDeath(typed, year);
  }
}

function exactDeath({ deathYear, deathMonth }: Pick<Plan, 'deathYear' | 'deathMonth'>, start: number) {
  const year = Number.parseInt(deathYear, 10) || 0;
  if (year < Math.max(1, start)) throw new Refusal('Invalid Date', 'Death year must be in the future!');
  const month = Number.parseInt(deathMonth, 10);
  // Without a month, the artist dies at the end of the year.
  return { year, month: Number.isNaN(month) ? 12 : month - 1 };
}

import { blankCareer, type Career } from '../../core/record/career';
import { NOTHING_TO_REPAIR } from '../old-careers/repair-old-career';

/** The record in which an artist is created. It has its own looks, whatever the career before had chosen. */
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

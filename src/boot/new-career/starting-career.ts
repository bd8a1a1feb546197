import { blankCareer, type Career } from '../../core/record/career';

/** The record in which an artist is created. It has its own looks, whatever the career before had chosen. */
export function startingCareer(slot: number): Career {
  const blank = blankCareer();
  return {
    ...blank,
    saveSlot: slot,
    skills: { ...blank.skills, production: 10 },
    tour: { ...blank.tour, cooldown: 0, log: [] },
    reviews: [],
    settings: { uiFont: 'archivo.default', textSize: 100, homeBgImage: null },
  };
}

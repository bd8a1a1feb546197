import { careerMemory } from '../../../core/this-career';

/** In the order of the bar. */
export const SECTIONS = {
  overview: 'Overview',
  catalog: 'Catalog',
  fans: 'Fans',
  editions: 'Editions',
  break: 'Break',
  history: 'History',
} as const;

export type SectionId = keyof typeof SECTIONS;

export const shownSection = careerMemory<SectionId>(() => 'overview');

/** Shows a section of the hub. Whatever it doesn't have leads to the overview. */
export function cvtCareerNavigate(section = 'overview'): void {
  shownSection.set(Object.hasOwn(SECTIONS, section) ? (section as SectionId) : 'overview');
}

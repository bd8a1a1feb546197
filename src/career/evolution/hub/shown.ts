import { careerMemory } from '../../../core/this-career';

/** In the order of the tabs. */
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

/** Opens a section. Unknown names open the overview. */
export function cvtCareerNavigate(section = 'overview'): void {
  shownSection.set(Object.hasOwn(SECTIONS, section) ? (section as SectionId) : 'overview');
}

import { notBuiltScreen } from '../../../core/not-built';
import { careerMemory } from '../../../core/this-career';

/** In the order of the bar. What is not built yet says so when it is tapped. */
export const SECTIONS = {
  overview: { label: 'Overview' },
  catalog: { label: 'Catalog', open: notBuiltScreen('Catalog') },
  fans: { label: 'Fans', open: notBuiltScreen('Fan Communities') },
  editions: { label: 'Editions', open: notBuiltScreen('Edition Strategy') },
  break: { label: 'Break' },
  history: { label: 'History' },
} satisfies Record<string, { label: string; open?: () => void }>;

export type SectionId = keyof typeof SECTIONS;

export const shownSection = careerMemory<SectionId>(() => 'overview');

/** Shows a section of the hub. Whatever it doesn't have leads to the overview. */
export function cvtCareerNavigate(section = 'overview'): void {
  const known = Object.hasOwn(SECTIONS, section) ? (section as SectionId) : 'overview';
  const shown = SECTIONS[known];
  if ('open' in shown) shown.open();
  else shownSection.set(known);
}

/** The views behind the overview. */
export const openTrends = notBuiltScreen('Industry Trends');
export const openRegions = notBuiltScreen('Regional Popularity');
export const openFestivals = notBuiltScreen('Festival System');

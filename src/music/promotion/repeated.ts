import { keepInCareer } from '../../core/keep-in-career';
import { state } from '../../core/state';

/** Promotion for unreleased music that can be repeated at once. The last two are for albums. */
export type Repeatable =
  'blog' | 'interview' | 'concert' | 'influencer' | 'teaser' | 'tease' | 'announcement';

interface PromotionFields {
  /** How often the artist has done each of them in one week, for any song or album. */
  promotions: Record<Repeatable | 'week', number>;
}

declare module '../../core/record/career' {
  interface Career extends PromotionFields {}
}

const none = () => ({
  week: 0,
  blog: 0,
  interview: 0,
  concert: 0,
  influencer: 0,
  teaser: 0,
  tease: 0,
  announcement: 0,
});

keepInCareer<PromotionFields>({}, () => ({ promotions: none() }));

/** Older careers don't count every kind. */
const thisWeek = () => ({
  ...none(),
  ...(state.promotions.week === state.week ? state.promotions : { week: state.week }),
});

/**
 * 1 if the next promotion is the first of its kind in this week, 2 for the second. Divide its effect by this number: the
 * same people hear the artist again. Otherwise tapping all day would bring more than a hit.
 */
export const placeInWeek = (kind: Repeatable): number => thisWeek()[kind] + 1;

/** Counts a promotion, and returns its place in the week. */
export function countPromotion(kind: Repeatable): number {
  const place = placeInWeek(kind);
  state.promotions = { ...thisWeek(), [kind]: place };
  return place;
}

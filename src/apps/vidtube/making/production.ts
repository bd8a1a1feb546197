import type { ScheduledVideo } from '../../../core/record/catalogue';
import { CONCEPTS, LOCATIONS, VIDEO_DIRECTOR_TIERS } from './production.data';

type Plan = Pick<ScheduledVideo, 'directorTier' | 'concept' | 'location'>;

/** Careers can hold names that the tables don't have. Undefined for those. */
const rowOf = <Row>(table: Readonly<Record<string, Row>>, name = ''): Row | undefined =>
  Object.hasOwn(table, name) ? table[name] : undefined;

export const directorOf = ({ directorTier }: Plan): { label: string; cost: number; mult: number } =>
  rowOf(VIDEO_DIRECTOR_TIERS, directorTier) ?? VIDEO_DIRECTOR_TIERS.DIY;

/** Multiplies the views, depending on director, concept and location. */
export const videoProductionMultiplier = (plan: Plan): number =>
  directorOf(plan).mult * (rowOf(CONCEPTS, plan.concept) ?? 1) * (rowOf(LOCATIONS, plan.location) ?? 1);

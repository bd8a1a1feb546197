import type { ScheduledVideo } from '../../../core/record/catalogue';
import { CONCEPTS, LOCATIONS, VIDEO_DIRECTOR_TIERS } from './production.data';

type Plan = Pick<ScheduledVideo, 'directorTier' | 'concept' | 'location'>;

/** The row of a table that a career names; nothing for what is missing there. */
const rowOf = <Row>(table: Readonly<Record<string, Row>>, name = ''): Row | undefined =>
  Object.hasOwn(table, name) ? table[name] : undefined;

export const directorOf = ({ directorTier }: Plan): { label: string; cost: number; mult: number } =>
  rowOf(VIDEO_DIRECTOR_TIERS, directorTier) ?? VIDEO_DIRECTOR_TIERS.DIY;

/** What the choices of its makers add to a video's views. */
export const videoProductionMultiplier = (plan: Plan): number =>
  directorOf(plan).mult * (rowOf(CONCEPTS, plan.concept) ?? 1) * (rowOf(LOCATIONS, plan.location) ?? 1);

import type { Price } from '../../../common/price';
import { formatCompact } from '../../../core/format';
import type { ScheduledVideo } from '../../../core/record/catalogue';
import { videoFormat } from '../../../data/video-formats';
import { sentence } from '../../../i18n/sentence';
import { CONCEPTS, LOCATIONS, VIDEO_DIRECTOR_TIERS } from './production.data';

/** All choices about a video except its song and date. */
export type VideoPlan = Omit<ScheduledVideo, 'id' | 'songId' | 'projectId' | 'scheduledWeek' | 'cost'>;

/** The choices with which every new video begins. */
export const PLAIN: VideoPlan = {
  type: 'music_video',
  quality: 'Medium',
  title: '',
  desc: '',
  cover: null,
  monetization: true,
  premiere: false,
  adBudget: 0,
  durationSeconds: 222,
  concept: 'Performance',
  location: 'Studio',
  directorTier: 'DIY',
};

type Costly = Pick<VideoPlan, 'type' | 'quality' | 'premiere' | 'adBudget' | 'directorTier'>;

const PREMIERE_COST = 1_000;

/** Factors for the price of the format. Director, premiere and ads cost the same at any quality. */
const QUALITY_COST: Partial<Record<string, number>> = { High: 1.5, Low: 0.8 };

/** The parts of the price, in dollars. */
export function costsOf(plan: Costly): { filming: number; director: number; premiere: number; ads: number } {
  return {
    filming: (videoFormat(plan.type)?.cost ?? 0) * (QUALITY_COST[plan.quality] ?? 1),
    director: directorOf(plan).cost,
    premiere: plan.premiere ? PREMIERE_COST : 0,
    ads: Math.max(0, plan.adBudget),
  };
}

export function videoPrice(plan: Costly): Price {
  const { filming, director, premiere, ads } = costsOf(plan);
  const cash = filming + director + premiere + ads;
  return {
    cash,
    bookedAs: 'Music Video',
    activity: 'video',
    tooPoor: ['Broke', sentence`Need $${formatCompact(cash)}`],
  };
}

type Plan = Pick<ScheduledVideo, 'directorTier' | 'concept' | 'location'>;

/** Careers can hold names that the tables don't have. Undefined for those. */
const rowOf = <Row>(table: Readonly<Record<string, Row>>, name = ''): Row | undefined =>
  Object.hasOwn(table, name) ? table[name] : undefined;

const directorOf = ({ directorTier }: Plan): { label: string; cost: number; mult: number } =>
  rowOf(VIDEO_DIRECTOR_TIERS, directorTier) ?? VIDEO_DIRECTOR_TIERS.DIY;

/** Multiplies the views, depending on director, concept and location. */
export const videoProductionMultiplier = (plan: Plan): number =>
  directorOf(plan).mult * (rowOf(CONCEPTS, plan.concept) ?? 1) * (rowOf(LOCATIONS, plan.location) ?? 1);

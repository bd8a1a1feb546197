import { book } from '../../common/ledger';
import { formatCompact } from '../../core/format';
import { state } from '../../core/state';
import { steps } from '../../core/steps';
import { MODEL_CONFIG } from '../model/model-config.data';
import { log, type Week } from './week';

/** Publishes what the player has scheduled for this week, before views and followers are counted. */
export const appsPublish = steps<[week: Week]>('what the apps publish');
/** Counts new followers, views and income in each app. */
export const appsWeek = steps<[week: Week]>('the week of the apps');

export function startAppsWeek(week: Week): void {
  week.socialEarnings = 0;
  week.streamMillions = week.totalWeeklyStreams / 1e6;
  week.buzzSqrt = Math.sqrt(Math.max(0, state.buzz) + 1);
}

export function haveAppsWeek(week: Week): void {
  appsWeek.run(week);
  payOut(week);
}

export const ageOf = (week: number | null | undefined): number => state.week - (week ?? 0);

/** Active players gain followers through their posts, others only through their music. */
export function newFollowers(
  app: 'chirp' | 'instapic' | 'cliptok',
  { posts, perPost, perBuzz }: { posts: number; perPost: number; perBuzz: number },
  { streamMillions, buzzSqrt }: Week,
): number {
  const { stream, idle } = MODEL_CONFIG.SOCIAL_CONVERSION[app];
  if (posts === 0) return Math.floor(streamMillions * idle);
  return Math.floor(streamMillions * stream + posts * perPost + buzzSqrt * perBuzz);
}

function payOut(week: Week): void {
  week.socialEarnings = Math.floor(week.socialEarnings) || 0;
  state.lifetimeSocialRevenue = state.lifetimeSocialRevenue + week.socialEarnings;
  if (week.socialEarnings === 0) return;
  log(week, 'info', `Social Revenue: +$${formatCompact(week.socialEarnings)}`);
  book('Socials', week.socialEarnings);
}

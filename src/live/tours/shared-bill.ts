import type { TourLineupAct, TourPlan } from '../../core/record/tour';

/** Acts who only play a part of the evening get less of the ticket income. */
export const ROLE_SHARES: Partial<Record<TourPlan['format'], number>> = { opening: 0.35, support: 0.55 };

/** The player's share of what the artists get. All headliners share it equally; other acts are paid a fee. */
export const gateShare = (lineup: readonly Pick<TourLineupAct, 'role'>[] = []): number =>
  1 / (1 + lineup.filter(({ role }) => role === 'headline').length);

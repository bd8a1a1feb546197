import type { Price } from '../../common/price';
import { formatBeside } from '../../core/format';
import { state } from '../../core/state';
import type { ProjectDraft } from './draft';
import { songsMovingIn } from './picks';
import { DISTRIBUTIONS } from './plans.data';
import { releasePartner } from './release-partner';

/** In dollars. Joint artists are not included, because they are paid when they are added. */
export interface ProductionCosts {
  base: number;
  budget: number;
  marketing: number;
  fee: number;
  distribution: number;
  total: number;
}

const BASE = 20_000;

/** An exclusive deal only pays for new songs. An album without any is released on all platforms instead. */
export const distributionOf = (album: ProjectDraft): ProjectDraft['distribution'] =>
  album.distribution === 'exclusive' && songsMovingIn(album).length === 0 ? 'digital' : album.distribution;

/** What compiling the album takes. */
export function productionCosts(album: ProjectDraft): ProductionCosts {
  const { recordingBudget: budget, marketing } = album;
  const { fee } = releasePartner(album.distributor);
  const distribution = DISTRIBUTIONS[distributionOf(album)].cost;
  const total = BASE + budget + marketing + fee + distribution;
  return { base: BASE, budget, marketing, fee, distribution, total };
}

/** `productionCosts` as a price that can be paid. */
export function productionPrice(album: ProjectDraft): Price {
  const { total } = productionCosts(album);
  return {
    cash: total,
    activity: 'studio',
    tooPoor: ['Insufficient funds', `Need ${formatBeside(total, state.cash)}.`],
    bookedAs: 'Album Production',
    of: album.title.trim(),
  };
}

/** The highest recording budget, in dollars. */
export const MOST_BUDGET = 1_000_000_000;

import type { Price } from '../../common/price';
import { formatBeside } from '../../core/format';
import { state } from '../../core/state';
import type { ProjectDraft } from './draft';
import { DISTRIBUTIONS } from './plans.data';
import { releasePartner } from './release-partner';

/** In dollars. Joint artists are not included, because they are paid when they are added. */
interface ProductionCosts {
  base: number;
  budget: number;
  marketing: number;
  fee: number;
  distribution: number;
  total: number;
}

const BASE = 20_000;

/** What compiling the album takes. */
export function productionCosts(album: ProjectDraft): ProductionCosts {
  const { recordingBudget: budget, marketing } = album;
  const { fee } = releasePartner(album.distributor);
  const distribution = DISTRIBUTIONS[album.distribution].cost;
  const total = BASE + budget + marketing + fee + distribution;
  return { base: BASE, budget, marketing, fee, distribution, total };
}

/** `productionCosts` as a price that can be paid. */
export function productionPrice(album: ProjectDraft): Price {
  const { total } = productionCosts(album);
  return {
    cash: total,
    tooPoor: ['Insufficient funds', `Need ${formatBeside(total, state.cash)}.`],
    bookedAs: 'Album Production',
    of: album.title.trim(),
  };
}

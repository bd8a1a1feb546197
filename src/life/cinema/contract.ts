import { addNewest } from '../../core/add-newest';
import { nextId } from '../../core/ids';
import { showToast, updateUI } from '../../core/page';
import type { FilmProduction } from '../../core/record/film';
import { refuseUnread } from '../../core/refusal';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { refuseIfBusy } from './calendar';
import { offerWith } from './offers';
import type { CastingOffer } from './record';

export type Package = 'salary' | 'balanced' | 'backend';

interface Terms {
  name: string;
  /** The part of the offered salary. */
  salary: number;
  /** The part of the film's profit, in percent. */
  backend: number;
  billing: string;
  sequelOption: boolean;
}

export const PACKAGES: Readonly<Record<Package, Terms>> = {
  salary: {
    name: 'Guaranteed Salary',
    salary: 1.2,
    backend: 0,
    billing: 'Standard',
    sequelOption: false,
  },
  balanced: { name: 'Balanced', salary: 1, backend: 1.5, billing: 'Featured', sequelOption: true },
  backend: { name: 'Backend Bet', salary: 0.55, backend: 4, billing: 'Top Billing', sequelOption: true },
};

/** The production that would begin with this contract. */
export function productionFor(offer: CastingOffer, pack: Package): FilmProduction {
  const { salary, backend, billing, sequelOption } = PACKAGES[pack] ?? PACKAGES.balanced;
  const pay = Math.round(offer.baseSalary * salary);
  return {
    ...offer,
    salary: pay,
    pay,
    backend,
    billing,
    sequelOption,
    productionId: 'prod',
    weeksDone: 0,
    startedWeek: state.week,
    isOwnProduction: false,
    role: offer.roleName,
    cover: offer.poster,
    contractPackage: pack,
  };
}

/** A role that the player has got and not signed for. The studio waits until the end of the week. */
export const isOpen = ({ result, isSigned }: CastingOffer): boolean => result === 'offer' && !isSigned;

/** Signs for a role. Filming begins next week. */
export function acceptCinemaContract(offerId: string, pack: Package): void {
  const offer = offerWith(offerId);
  if (!offer || !isOpen(offer) || state.activeProduction) return;
  // Something may have come up since the audition.
  refuseIfBusy(offer);
  refuseUnread();
  const production = { ...productionFor(offer, pack), productionId: `prod-${nextId()}` };
  state.activeProduction = production;
  offer.isSigned = true;
  const { productionId, title, salary, backend, billing, sequelOption, weeks } = production;
  addNewest('cinemaCareer.contracts', {
    id: productionId,
    title,
    salary,
    backendPercent: backend,
    billing,
    sequelOption,
    week: state.week,
  });
  showToast('Contract signed', sentence`${weeks}-week production added to your schedule.`, 'success');
  updateUI();
}

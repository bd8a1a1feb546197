import { type Price, pay } from '../../common/price';
import { awardSeasonYear } from '../../core/award-year';
import { formatMoney } from '../../core/format';
import { getPlayerPlatformAvatar, getPlayerPlatformName } from '../../core/player-profile';
import type { Nomination } from '../../core/record/stage';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import type { AwardCategory, AwardShow } from './award-shows.data';
import type { Contender } from './contender';
import { _awardFeeKey } from './record';

type Show = Pick<AwardShow, 'id'>;

/** The player's entries for a show. */
export const entriesAt = ({ id }: Show, year = awardSeasonYear()): Nomination[] =>
  state.activeNominations.filter((entry) => entry.awardId === id && entry.year === year);

/** Whether the player has entered any category of the show. */
export const isEntered = (show: Show, year?: number): boolean => entriesAt(show, year).length > 0;

export const entryIn = (show: Show, { id }: Pick<AwardCategory, 'id'>) =>
  entriesAt(show).find(({ catId }) => catId === id);

/** The entries of the season that a campaign is for: those waiting for the nominations, and nominees. */
export const activeEntries = (show: Show): Nomination[] =>
  entriesAt(show).filter(({ status, submitted, isPlayer }) => status !== 'rejected' && submitted && isPlayer);

/** Older careers didn't store the fee, so any entry means that it was paid. */
export const _awardFeeWasPaid = (show: Show): boolean =>
  state.awardEntryFees[_awardFeeKey(show, awardSeasonYear())] === true || isEntered(show);

/** The fee is due once a season, whatever the number of categories. */
export function entryFee(show: AwardShow): Price {
  if (_awardFeeWasPaid(show)) return { cash: 0 };
  const { cost } = show;
  return {
    cash: cost,
    bookedAs: 'nowhere',
    tooPoor: ['Not Enough Cash', sentence`Entry fee is ${formatMoney(cost)}`],
  };
}

/** Takes the fee. Call this after all other checks. */
export function _awardPayEntryFee(show: AwardShow): void {
  pay(entryFee(show));
  state.awardEntryFees[_awardFeeKey(show, awardSeasonYear())] = true;
}

/** Adds an entry that waits for the jury. */
export function addEntry(
  show: Show,
  { id: catId, name: catName, type: workType }: AwardCategory,
  { id: workId, title, img, quality }: Contender,
  marks: Partial<Pick<Nomination, 'auto' | 'key'>> = {},
): void {
  const year = awardSeasonYear();
  state.activeNominations.push({
    key: `${show.id}_${catId}_${year}`,
    awardId: show.id,
    catId,
    catName,
    year,
    status: 'pending',
    submitted: true,
    isPlayer: true,
    title: title || getPlayerPlatformName(),
    quality,
    img: img || getPlayerPlatformAvatar(),
    workId,
    workType,
    ...marks,
  });
}

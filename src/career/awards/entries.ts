import { type Price, pay } from '../../common/price';
import { awardSeasonYear } from '../../core/award-year';
import { formatMoney } from '../../core/format';
import { getPlayerPlatformAvatar, getPlayerPlatformName } from '../../core/player-profile';
import type { Nomination } from '../../core/record/stage';
import { state } from '../../core/state';
import type { AwardCategory, AwardShow } from './award-shows.data';
import type { Contender } from './contender';
import { phaseOf } from './phase';
import { _awardFeeKey } from './record';

type Show = Pick<AwardShow, 'id'>;

/** Where the player has entered a show, or all of its categories that they are in. */
export const entriesAt = ({ id }: Show, year = awardSeasonYear()): Nomination[] =>
  state.activeNominations.filter((entry) => entry.awardId === id && entry.year === year);

/** The player is in the running there, in whatever category. */
export const isEntered = (show: Show, year?: number): boolean => entriesAt(show, year).length > 0;

export const entryIn = (show: Show, { id }: Pick<AwardCategory, 'id'>, year?: number) =>
  entriesAt(show, year).find(({ catId }) => catId === id);

/** What a campaign still works for: it waits for an answer, or has had a good one and waits for the night. */
export const activeEntries = (show: AwardShow): Nomination[] =>
  phaseOf(show) === 'concluded'
    ? []
    : entriesAt(show).filter(
        ({ status, submitted, isPlayer }) => status !== 'rejected' && submitted && isPlayer,
      );

/** Whoever entered before fees were written down has paid as well. */
export const _awardFeeWasPaid = (show: Show, year = awardSeasonYear()): boolean =>
  state.awardEntryFees[_awardFeeKey(show, year)] === true || isEntered(show, year);

/** Once for each season, however many categories are entered. */
export function entryFee(show: AwardShow): Price {
  if (_awardFeeWasPaid(show)) return { cash: 0 };
  const { cost, shortName } = show;
  return {
    cash: cost,
    bookedAs: 'Awards',
    of: shortName,
    tooPoor: ['Not Enough Cash', `Entry fee is ${formatMoney(cost)}`],
  };
}

/** Refuses whoever can't. Everything else has been checked by then. */
export function _awardPayEntryFee(show: AwardShow): void {
  pay(entryFee(show));
  state.awardEntryFees[_awardFeeKey(show, awardSeasonYear())] = true;
}

/** The contender stands for a category from now on, and waits for the jury. */
export function addEntry(
  show: Show,
  { id: catId, name: catName, type: workType }: AwardCategory,
  { id: workId, title, img, quality }: Contender,
  marks: Pick<Nomination, 'auto'> = {},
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

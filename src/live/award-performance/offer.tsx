import type { AwardShow } from '../../career/awards/award-shows.data';
import { _aw } from '../../career/awards/palette';
import { pauseOf } from '../../common/career-guard';
import { isEnergyUnlimited } from '../../core/energy';
import { Icon } from '../../ui/icon';
import { MainButton } from '../../ui/main-button';
import { isNominee, setList, slotAt } from './performance';

export interface OfferProps {
  show: AwardShow;
  onAccept: () => void;
  onDecline: () => void;
}

/** Asks the player to perform at an award show. */
export const OfferCard = ({ show, onAccept, onDecline }: OfferProps) => (
  <div style={{ '--accent': _aw(show.id).accent }}>
    <p class="flex items-center gap-3 text-(--accent)">
      <Slot show={show} />
      <Icon name="microphone-lines" class="text-[24px]" />
    </p>
    <h3 class="figure mt-1.5 break-words text-[27px] text-ink leading-[1.04]!">
      Take the stage at
      <br />
      {show.name}
    </h3>
    <OfferDetails show={show} />
    <div class="mt-4">
      <MainButton obstacle={pauseOf('awards')?.[0]} onClick={onAccept}>
        Accept performance
      </MainButton>
    </div>
    <button type="button" class="mt-1 min-h-11 w-full text-[14px] active:opacity-60" onClick={onDecline}>
      Not tonight
    </button>
  </div>
);

/** The place in the running order. */
export const Slot = ({ show }: Pick<OfferProps, 'show'>) => (
  <span class="label min-w-0 flex-1 text-(--accent)">
    {slotAt(show)[0]}
    {isNominee(show) && ' · Nominee'}
  </span>
);

/** The price and the likely result. */
export function OfferDetails({ show }: Pick<OfferProps, 'show'>) {
  const [, pressure] = slotAt(show);
  const songs = setList();
  const facts = [
    [isEnergyUnlimited() ? '∞' : '30', 'Energy'],
    ['Live', 'Broadcast'],
    [pressure, 'Pressure'],
  ] as const;
  return (
    <div>
      <p class="mt-3">A live worldwide broadcast and one chance to create the moment of the night.</p>
      <dl class="mt-4 flex flex-wrap gap-2">
        {facts.map(([value, name]) => (
          <div
            key={name}
            class="flex flex-1 basis-[28%] flex-col-reverse rounded-tile bg-riser px-2 py-2.5 text-center"
          >
            <dt class="small">{name}</dt>
            <dd class="figure text-[19px] text-ink">{value}</dd>
          </div>
        ))}
      </dl>
      <h4 class="label mt-5">Tonight's set</h4>
      <ol class="mt-1">
        {songs.map(({ id, title }, place) => (
          <li key={id} class="flex min-h-9 items-center gap-3 border-line border-b">
            <b class="w-4 text-(--accent)">{place + 1}</b>
            <span dir="auto" class="min-w-0 flex-1 break-words text-ink">
              {title || 'Untitled'}
            </span>
          </li>
        ))}
        {songs.length === 0 && <li class="py-2 text-ink">Your latest original material</li>}
      </ol>
      <p class="mt-4 flex flex-wrap items-baseline justify-between gap-x-3">
        <span class="small">Guaranteed appearance fee</span>
        <b class="figure text-[19px] text-ink">$15K–$50K</b>
      </p>
    </div>
  );
}

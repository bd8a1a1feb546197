import { useState } from 'preact/hooks';
import { toPay } from '../../../../common/price';
import { formatMoney, formatNumber } from '../../../../core/format';
import { whyNot } from '../../../../core/refusal';
import { sentence } from '../../../../i18n/sentence';
import { closeBottomSheet } from '../../../../shell/overlays/sheet';
import { MainButton } from '../../../../ui/main-button';
import { RowText } from '../../../../ui/row-text';
import { Tick } from '../../../../ui/tick';
import { SeatsSlider } from '../../tickets/seats-slider';
import { pendingDate } from '../change-dates';
import { changeHall, checkHall, hallPrice, hallsIn, moreForOthers } from '../change-hall';

/** Lets the player change the venue and the number of seats. */
export function HallSheet({ id }: { id: string }) {
  const stop = pendingDate(id)?.stop;
  const halls = stop ? hallsIn(stop) : [];
  const [hall, setHall] = useState(() => halls.find((each) => each.id === stop?.venueId) ?? halls[0]);
  const [seats, setSeats] = useState(stop?.maxCapacity ?? 0);
  if (!stop) return null;
  if (!hall) return <p class="small">{sentence`There's no other venue in ${stop.city}.`}</p>;
  const { cash = 0 } = hallPrice(stop, hall, seats);
  const forOthers = moreForOthers(stop, seats);
  // If the whole venue was open, propose the same for the next one.
  const isWhole = stop.maxCapacity === stop.venueCapacity;
  const seatsIn = ({ cap }: typeof hall) =>
    isWhole ? cap : Math.min(cap, Math.max(seats, stop.maxCapacity));
  const isAsBefore = hall.id === stop.venueId && seats === stop.maxCapacity;
  const change = () => {
    changeHall(id, hall.id, seats);
    closeBottomSheet();
  };
  return (
    <>
      <ul aria-label="Venues" class="card py-1">
        {halls.map((each) => (
          <li key={each.id} class="sheet-row">
            <RowText
              isPressed={each === hall}
              onClick={() => {
                setHall(each);
                setSeats(seatsIn(each));
              }}
            >
              <span class="block font-[620]">{each.name}</span>
              <span class="small">
                {formatNumber(each.cap)} seats
                {each.id === stop.venueId
                  ? ' · booked'
                  : ` · +${formatMoney(hallPrice(stop, each, seatsIn(each)).cash)}`}
              </span>
            </RowText>
            <Tick isOn={each === hall} />
          </li>
        ))}
      </ul>
      <div>
        <div class="flex items-baseline justify-between pt-2">
          <span class="small">Open seats</span>
          <b class="figure text-[22px]">{formatNumber(seats)}</b>
        </div>
        <SeatsSlider cap={hall.cap} value={seats} onChange={setSeats} />
      </div>
      {forOthers > 0 && (
        <p class="small text-ink">
          The other acts signed for smaller venues, and want {formatMoney(forOthers)} more.
        </p>
      )}
      <MainButton
        icon="check"
        price={toPay({ cash })}
        obstacle={isAsBefore ? 'Nothing has changed yet' : whyNot(() => checkHall(id, hall.id, seats))}
        onClick={change}
      >
        {cash > 0 ? (hall.id === stop.venueId ? 'Open these seats' : 'Move there') : 'Change for free'}
      </MainButton>
    </>
  );
}

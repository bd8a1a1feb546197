/*
 * Lets the player pick a venue in the same city and a seat count, with the price of the choice on
 * the button. The choice lives in local state until the button hands it to `changeHall`, which
 * checks it and takes the payment.
 */
import { useState } from 'preact/hooks';
import { toPay } from '../../../../common/price';
import { formatNumber } from '../../../../core/format';
import { open } from '../../../../core/page';
import { sentence } from '../../../../i18n/sentence';
import { MainButton } from '../../../../ui/main-button';
import { NumberField } from '../../../../ui/number-field';
import { SelectField } from '../../../../ui/select-field';
import { pendingDate } from '../change-dates';
import { changeHall, hallPrice, hallsIn } from '../change-hall';

/** Lets the player change the venue and the number of seats. */
export function HallSheet({ id }: { id: string }) {
  const stop = pendingDate(id)?.stop;
  const halls = stop ? hallsIn(stop) : [];
  // The state hooks run before the early returns because hooks must be called in the same order on
  // each render.
  const [wish, setWish] = useState(stop?.venueId ?? '');
  const [seats, setSeats] = useState<number | null>(stop?.maxCapacity ?? null);
  if (!stop) return null;
  // If the wished venue isn't in the city's list, the first one is used, which is the smallest
  // since `hallsIn` sorts by capacity.
  const hall = halls.find((each) => each.id === wish) ?? halls[0];
  if (!hall) return <p class="small">{sentence`There's no other venue in ${stop.city}.`}</p>;
  const change = () => {
    // A cleared seat field is sent as 0, which `changeHall` refuses because it needs at least 1.
    changeHall(id, hall.id, seats ?? 0);
    open('tour-date', { id });
  };
  return (
    <>
      <SelectField
        id="te-upgrade-venue"
        label="Venue"
        options={halls.map(({ id: hallId, name, cap }) => [hallId, `${name} · ${formatNumber(cap)} seats`])}
        value={hall.id}
        onChange={setWish}
      />
      <NumberField id="te-upgrade-cap" label="Open seats" keepsParts value={seats} onChange={setSeats} />
      <MainButton icon="check" price={toPay({ cash: hallPrice(stop, hall).cash })} onClick={change}>
        Change venue / capacity
      </MainButton>
    </>
  );
}

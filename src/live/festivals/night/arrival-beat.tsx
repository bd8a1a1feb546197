/*
 * Draws the arrival at a festival night, where the player picks a vehicle. The cards come from
 * `fesNightRides`. A tap passes the ride's id to `fesNightRide`, which scores it, moves the night
 * on to the site and redraws the page, so nothing has to be kept here.
 */
import { formatNumber } from '../../../core/format';
import { sentence } from '../../../i18n/sentence';
import { Figure } from '../../../ui/figure';
import { Icon } from '../../../ui/icon';
import { SectionTitle } from '../../../ui/section-title';
import { fesNightRide, fesNightRides, type Ride } from './arrival';
import type { NightHere } from './night';
import css from './night.module.css';
import { NightFrame } from './pieces';

export function ArrivalBeat({ festival, night }: NightHere) {
  const { venue, city, flag, cap, eventWeek } = festival;
  // The shuttle is part of every list, so a length of 1 means that the player owns no vehicle.
  // Only then does the hint about buying a car appear.
  const rides = fesNightRides();
  return (
    <NightFrame
      festival={festival}
      kicker={`${night.slot} · Week ${eventWeek}`}
      title="Gates Are Open"
      sub={
        <>
          <bdi>{venue}</bdi>, {city} {flag} · <span>{sentence`${formatNumber(cap)} on site`}</span>
        </>
      }
    >
      <SectionTitle title="How do you pull up?" />
      <div class={css.choices}>
        {rides.map((ride) => (
          <RideCard key={ride.id} ride={ride} />
        ))}
      </div>
      {rides.length === 1 && (
        <p class="small mt-3 text-center text-balance">
          Buy a car under Luxury and it turns up here as an arrival option.
        </p>
      )}
    </NightFrame>
  );
}

const RideCard = ({ ride: { id, name, img, flex, blurb } }: { ride: Ride }) => (
  <button type="button" class={css.ride} onClick={() => fesNightRide(id)}>
    <span class={css.car}>
      {img ? (
        <img
          src={img}
          alt=""
          loading="lazy"
          onError={({ currentTarget }) => {
            // Takes a picture that fails to load out of the layout. The van icon doesn't step in
            // for it, as that depends on `img` being empty.
            currentTarget.hidden = true;
          }}
        />
      ) : (
        <Icon name="van-shuttle" />
      )}
    </span>
    <span class="min-w-0 flex-1">
      <b class="line-clamp-2 break-words">{name}</b>
      <span class="small mt-0.5 block">{blurb}</span>
    </span>
    <span class="min-w-9 shrink-0 text-center">
      <span class="label block text-[10px]">FLEX</span>
      <Figure size={22} class={flex >= 8 ? 'text-(--accent)' : ''}>
        {flex}
      </Figure>
    </span>
  </button>
);

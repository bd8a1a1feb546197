import { ScreenHeader } from '../../../ui/screen-header';
import { SectionTitle } from '../../../ui/section-title';
import { fesDateLabel, fesDateRange, untilFestivalWeek, weeksAway } from '../calendar';
import { FESTIVAL_DB, type Festival } from '../catalogue.data';
import { isNightOn } from '../is-night-on';
import { FestivalArt, Wordmark } from '../pieces/art';
import { fesEntry, yearAhead } from '../record';
import { printed } from './banner';
import { StatusMark } from './chip';
import css from './hub.module.css';
import { showFestival, way } from './way';

/** 0 if the player is expected there now. */
const weeksUntil = (festival: Festival): number =>
  isNightOn(festival, fesEntry(festival.id)) ? 0 : weeksAway(festival);

/** All festivals, the next one first. */
export function SeasonPage() {
  const [next, ...others] = [...FESTIVAL_DB].sort((one, other) => weeksUntil(one) - weeksUntil(other));
  return (
    <>
      <ScreenHeader
        title="The Season"
        trailing={
          <button type="button" class="finger font-[680] text-ink" onClick={() => way.visit('history')}>
            History
          </button>
        }
      />
      <div class="px-edge pb-8">
        <SectionTitle title="Next Up" />
        <NextUp festival={next!} />
        <SectionTitle title="Upcoming" />
        <Shelf festivals={others.slice(0, 4)} />
        <SectionTitle title="The Circuit" />
        <p class="small -mt-1 mb-3">All {FESTIVAL_DB.length} festivals, every year, same weeks.</p>
        <Shelf festivals={others.slice(4)} />
      </div>
    </>
  );
}

function NextUp({ festival }: { festival: Festival }) {
  const { id, venue, city, flag } = festival;
  const away = weeksUntil(festival);
  const year = yearAhead(festival);
  return (
    <button
      type="button"
      class={`${css.card} ${css.next}`}
      style={printed(festival)}
      onClick={() => showFestival(id)}
    >
      <FestivalArt festival={festival} class={css.picture} />
      <StatusMark entry={fesEntry(id, year)} />
      <span class={css.foot}>
        <span class={css.kicker}>
          {away === 0 ? 'Happening now' : `${away} ${away === 1 ? 'week' : 'weeks'} out`}
        </span>
        <Wordmark festival={festival} />
        <span class={css.line}>
          {venue}, {city} {flag} · <span>{fesDateRange(festival, year)}</span>
        </span>
      </span>
    </button>
  );
}

const Shelf = ({ festivals }: { festivals: readonly Festival[] }) => (
  <div class={css.shelf}>
    {festivals.map((festival) => (
      <button
        key={festival.id}
        type="button"
        class={css.card}
        style={printed(festival)}
        onClick={() => showFestival(festival.id)}
      >
        <FestivalArt festival={festival} class={css.picture} />
        <StatusMark entry={fesEntry(festival.id, yearAhead(festival))} />
        <span class={css.foot}>
          <span class={css.mark}>
            <Wordmark festival={festival} />
          </span>
          <span class={css.line}>
            {festival.city} {festival.flag}
          </span>
          <span class={css.line}>{untilFestivalWeek(festival.eventWeek)}</span>
          <span class={css.date}>{fesDateLabel(festival, yearAhead(festival))}</span>
        </span>
      </button>
    ))}
  </div>
);

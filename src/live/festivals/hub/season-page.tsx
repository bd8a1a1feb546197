/*
 * Lists the festivals by how soon they take place: a large card for the next one, a shelf with the
 * following four and a second shelf with the rest. `SeasonPage` sorts once and splits the result,
 * so no festival appears twice. `NextUp` and `Shelf` look up the player's entry for each card
 * themselves, and a tap on any card opens that festival.
 */
import { inSense } from '../../../i18n/in-language';
import { stepOut } from '../../../shell/router/path';
import { CloseButton } from '../../../ui/close-button';
import { ScreenHeader } from '../../../ui/screen-header';
import { SectionTitle } from '../../../ui/section-title';
import { fesDateLabel, fesDateRange, weeksAway } from '../calendar';
import { FESTIVAL_DB, type Festival } from '../catalogue.data';
import { FestivalArt, Wordmark } from '../pieces/art';
import { fesEntry } from '../record';
import { printed, StatusMark } from './banner';
import css from './hub.module.css';
import { showFestival, way } from './way';

/** All festivals, the next one first. */
export function SeasonPage() {
  // The spread makes a copy, because `sort` works in place and would reorder the shared catalogue.
  // Festivals that are equally far away keep their catalogue order. The `!` on `next` below relies
  // on a catalogue that isn't empty. With 14 festivals, one is next, four are upcoming and nine
  // remain for the last shelf; with five or fewer, that shelf is empty.
  const [next, ...others] = [...FESTIVAL_DB].sort((one, other) => weeksAway(one) - weeksAway(other));
  return (
    <>
      <ScreenHeader
        title="The Season"
        trailing={
          <>
            <button type="button" class="finger font-[680] text-ink" onClick={() => way.visit('history')}>
              History
            </button>
            <CloseButton onClick={stepOut} />
          </>
        }
      />
      <div class="px-edge pb-8">
        <SectionTitle title={inSense('Next Up', 'a festival')} />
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
  const { id, name, venue, city, flag } = festival;
  // The distance is tested for 0 before it is put into words, so the week of the festival reads
  // "Happening now" and not "0 weeks out". 1 gives "1 week out", 2 gives "2 weeks out".
  const away = weeksAway(festival);
  // The whole card is one button, so its contents are spans and other inline elements; a nested
  // button or link wouldn't be valid in it. The colours are set on the button, where the picture,
  // the mark and the text below inherit them.
  return (
    <button
      type="button"
      class={`${css.card} ${css.next}`}
      style={printed(festival)}
      onClick={() => showFestival(id)}
    >
      <FestivalArt festival={festival} class={css.picture} />
      <StatusMark entry={fesEntry(id)} />
      <span class={css.foot}>
        <span class={css.kicker}>
          {away === 0 ? 'Happening now' : `${away} ${away === 1 ? 'week' : 'weeks'} out`}
        </span>
        <Wordmark festival={festival} />
        <b class={css.name}>{name}</b>
        <span class={css.line}>
          <bdi>{venue}</bdi>, {city} {flag} · <span>{fesDateRange(festival)}</span>
        </span>
      </span>
    </button>
  );
}

/**
 * Keeps the order it is given, so both shelves stay sorted by distance. Each card sets the colours
 * of its own festival, which lets neighbours differ under the same class. Cards without an
 * application simply have no mark, because `StatusMark` accepts null.
 */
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
        <span class={css.dated}>
          <FestivalArt festival={festival} class={css.picture} />
          <span class={css.date}>{fesDateLabel(festival)}</span>
        </span>
        <StatusMark entry={fesEntry(festival.id)} />
        <span class={css.foot}>
          <span class={css.mark}>
            <Wordmark festival={festival} />
          </span>
          <b class={css.name}>{festival.name}</b>
          <span class={css.line}>
            {festival.city} {festival.flag}
          </span>
        </span>
      </button>
    ))}
  </div>
);

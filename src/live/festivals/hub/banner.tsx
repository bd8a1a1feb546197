/*
 * Draws the head of a festival's page and the small mark that shows the state of an application.
 * `printed` turns a festival into CSS custom properties, which this banner and the cards of the
 * season page set on their outer element, so that whatever is nested inside inherits them.
 * Everything comes from props, and no state is kept here.
 */
import { inSense } from '../../../i18n/in-language';
import { fesDateRange } from '../calendar';
import type { Festival } from '../catalogue.data';
import { FestivalArt, Wordmark } from '../pieces/art';
import type { FestivalEntry } from '../record';
import { fesStatusChip } from '../status';
import { FESTIVAL_COLOURS } from './colours.data';
import css from './hub.module.css';

export const printed = ({ id, accent }: Festival) => {
  // The `!` relies on an entry in FESTIVAL_COLOURS for the festival's id. Without one,
  // destructuring undefined throws while rendering, so a new festival needs its colours too.
  const { paper, ink } = FESTIVAL_COLOURS[id]!;
  return { '--paper': paper, '--ink': ink, '--accent': accent };
};

/** The top of a festival's page: its poster, its name, and when and where it takes place. */
export function Banner({ festival }: { festival: Festival }) {
  const { name, venue, city, flag, genre } = festival;
  return (
    <>
      <div class={css.banner} style={printed(festival)}>
        <FestivalArt festival={festival} class={css.picture} />
        <div class="px-edge pt-3.5">
          <Wordmark festival={festival} />
        </div>
      </div>
      <header class="px-edge pt-4">
        <h1 class="figure text-[26px] leading-[1.1]!">{name}</h1>
        <p class="mt-1.5 font-[640]">{fesDateRange(festival)}</p>
        <p class="small">
          {venue} · {city} {flag} · <span>{inSense(genre, 'a festival')}</span>
        </p>
      </header>
    </>
  );
}

/** Shows the state of this year's application on the festival's picture. */
export function StatusMark({ entry }: { entry: FestivalEntry | null }) {
  // A null entry draws nothing, so callers can pass what `fesEntry` returns without checking it.
  if (!entry) return null;
  const { label, tint } = fesStatusChip(entry);
  return (
    <span class={css.chip} style={{ '--tint': tint }}>
      {label}
    </span>
  );
}

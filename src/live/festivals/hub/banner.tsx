import { fesDateRange, fesYear } from '../calendar';
import type { Festival } from '../catalogue.data';
import { FestivalArt, Wordmark } from '../pieces/art';
import { FESTIVAL_COLOURS } from './colours.data';
import css from './hub.module.css';

export const printed = ({ id }: Festival) => {
  const { paper, ink } = FESTIVAL_COLOURS[id]!;
  return { '--paper': paper, '--ink': ink };
};

/** The top of a festival's page: its picture, its name, and when and where it takes place. */
export function Banner({ festival }: { festival: Festival }) {
  const { venue, city, flag, genre } = festival;
  return (
    <header class={css.banner} style={printed(festival)}>
      <FestivalArt festival={festival} class={css.picture} />
      <h1>
        <Wordmark festival={festival} />
      </h1>
      <p>{fesDateRange(festival, fesYear())}</p>
      <p>
        {venue} · {city} {flag} · <span>{genre}</span>
      </p>
    </header>
  );
}

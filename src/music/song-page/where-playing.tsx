/*
 * Draws a bar for each service in LISTENING, with the plays there and their share of the song's
 * lifetime streams. A row can be tapped only if its service has an entry in PAGES and the song is
 * released.
 */
import { formatCompact } from '../../core/format';
import { count } from '../../core/numbers';
import { open } from '../../core/page';
import { isReleased } from '../../core/record/is-it-out';
import type { Song } from '../../core/record/song';
import { heardInAll, LISTENING, type ListeningService } from '../../sim/model/listening';
import { Icon } from '../../ui/icon';
import { Section } from '../../ui/section';
import { BarRow } from '../analytics/bar-row';
import { LISTENING_SERVICES } from '../analytics/figures/listening-services.data';
import { percentOf } from '../analytics/figures/percent-of';

/** The services that show a song of the player on a page of its own. */
const PAGES: Partial<Record<ListeningService, (id: number) => void>> = {
  // A service without an entry simply gets a row that does nothing, so a new page needs only a
  // line here.
  apple: (id) => open('renderTunixSong', { id }),
};

/** The services on which the song is played. */
export function WherePlaying({ song }: { song: Song }) {
  // This whole number is both the figure in the heading and the base of every share.
  const total = Math.floor(count(song.streams));
  const heard = heardInAll(song);
  return (
    <Section
      label="Platforms"
      title={isReleased(song) ? 'Where it is playing' : 'Where people played it'}
      aside={formatCompact(total)}
    >
      <ul class="card grid gap-3.5">
        {LISTENING.map((service) => {
          const { name, icon, colour } = LISTENING_SERVICES[service];
          const page = PAGES[service];
          // The text uses the percentage and the bar a fraction: 25 becomes "25%" and 0.25.
          const share = percentOf(heard[service], total);
          return (
            <BarRow
              key={service}
              mark={<Icon name={icon} />}
              name={name}
              figure={`${formatCompact(heard[service])} · ${share}%`}
              share={share / 100}
              colour={colour}
              onClick={page && isReleased(song) ? () => page(song.id) : undefined}
            />
          );
        })}
      </ul>
    </Section>
  );
}

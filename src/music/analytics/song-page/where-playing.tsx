/*
 * Draws a bar for each service from normalizedPlatforms, with its streams and its share of the
 * song's total. The heading is in the past tense for a song that isn't released now, so the same
 * section also serves one that was taken down.
 */
import { formatCompact } from '../../../core/format';
import { count } from '../../../core/numbers';
import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { Icon } from '../../../ui/icon';
import { Section } from '../../../ui/section';
import { BarRow } from '../bar-row';
import { LISTENING_SERVICES } from '../figures/listening-services.data';
import { normalizedPlatforms, percentOf } from '../figures/normalized-platforms';

/** Where people hear it. */
export function WherePlaying({ song }: { song: Song }) {
  // Rounded down once, so the figure beside the heading and the base of the shares are the same
  // number.
  const total = Math.floor(count(song.streams));
  return (
    <Section
      label="Platforms"
      title={isReleased(song) ? 'Where it is playing' : 'Where it was playing'}
      aside={formatCompact(total)}
    >
      <ul class="card grid gap-3.5">
        {normalizedPlatforms(song).map(([service, streams]) => {
          const { name, icon, colour } = LISTENING_SERVICES[service];
          // In percent: 25 is written as 25% and passed to the bar as 0.25.
          const share = percentOf(streams, total);
          return (
            <BarRow
              key={service}
              mark={<Icon name={icon} />}
              name={name}
              figure={`${formatCompact(streams)} · ${share}%`}
              share={share / 100}
              colour={colour}
            />
          );
        })}
      </ul>
    </Section>
  );
}

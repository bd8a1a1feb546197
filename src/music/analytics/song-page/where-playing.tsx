import { formatCompact } from '../../../core/format';
import { count } from '../../../core/numbers';
import type { Song } from '../../../core/record/song';
import { Icon } from '../../../ui/icon';
import { Section } from '../../../ui/section';
import { BarRow } from '../bar-row';
import { type ListeningService, normalizedPlatforms, percentOf } from '../figures/normalized-platforms';

const SERVICES: Record<ListeningService, { name: string; icon: string; colour: string }> = {
  spotify: { name: 'Soundify', icon: 'headphones', colour: '#1ed760' },
  apple: { name: 'Tunix', icon: 'music', colour: '#f43f5e' },
  soundcloud: { name: 'Soundwave', icon: 'cloud', colour: '#ff7a18' },
  pulse: { name: 'Pulse', icon: 'wave-square', colour: '#22d3ee' },
  tidal: { name: 'Tixdal', icon: 'gem', colour: '#a78bfa' },
};

/** Where people hear it. */
export function WherePlaying({ song }: { song: Song }) {
  const total = Math.floor(count(song.streams));
  return (
    <Section label="Platforms" title="Where it is playing" aside={formatCompact(total)}>
      <ul class="card grid gap-3.5">
        {normalizedPlatforms(song).map(([service, streams]) => {
          const { name, icon, colour } = SERVICES[service];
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

/*
 * Compares how much a subject was played on the services the player has turned on. Bars and
 * percentages have different bases: a bar is measured against the largest service shown, a
 * percentage against the subject's total streams. Turning off the largest service therefore
 * lengthens the other bars, while their percentages stay the same.
 */
import { formatCompact } from '../../../core/format';
import { sentence } from '../../../i18n/sentence';
import { LISTENING, type ListeningService } from '../../../sim/model/listening';
import { Icon } from '../../../ui/icon';
import { BarRow } from '../bar-row';
import { LISTENING_SERVICES } from '../figures/listening-services.data';
import { percentOf } from '../figures/percent-of';
import type { DeepDiveFigures, Subject } from './figures';
import { Panel } from './panel';
import type { AnalyticsPreferences } from './preferences';

/** The colours of the deep dives. */
const COLOURS: Record<ListeningService, string> = {
  spotify: '#1db954',
  apple: '#fa233b',
  soundcloud: '#ff7a00',
  pulse: '#00f2ea',
  tidal: '#38bdf8',
};

interface PlatformsProps {
  figures: DeepDiveFigures;
  of: Subject['kind'];
  shown: AnalyticsPreferences['platforms'];
}

export function Platforms({ figures: { platforms, streams }, of, shown }: PlatformsProps) {
  const services = LISTENING.filter((service) => shown[service]);
  // With 460 and 1,100 plays the bars fill to about 0.42 and 1. The 1 in front avoids a division
  // by zero if nothing was played, and gives `Math.max` a finite result when no service is shown.
  const largest = Math.max(1, ...services.map((service) => platforms[service]));
  return (
    <Panel title="Platform performance">
      {services.length === 0 && <p class="small">Turn on at least one platform in Customize.</p>}
      <ul class="grid gap-5">
        {services.map((service) => {
          const { name, icon } = LISTENING_SERVICES[service];
          const heard = platforms[service];
          return (
            <BarRow
              key={service}
              mark={<Icon name={icon} />}
              name={name}
              figure={formatCompact(heard)}
              share={heard / largest}
              colour={COLOURS[service]}
              note={
                of === 'song'
                  ? sentence`${percentOf(heard, streams)}% of song streams`
                  : sentence`${percentOf(heard, streams)}% of album streams`
              }
            />
          );
        })}
      </ul>
    </Panel>
  );
}

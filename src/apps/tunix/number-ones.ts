import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { showApp } from '../../shell/phone/open-app';
import type { WeeklyEventLog } from '../../sim/week/week';
import { ownContenders, tunixChart } from '../../world/charts/tunix-charts';
import { GLOBAL, homeFirst, inWords } from './regions';
import './record';
import { way } from './way';

/** Tells of songs that are number 1 on Tunix worldwide or at home, the first time that they are. */
export function tellNumberOnes(log: WeeklyEventLog): void {
  const home = homeFirst().find(({ country }) => country === state.country);
  for (const region of home ? [GLOBAL, home] : [GLOBAL]) {
    // In most weeks, only songs that were first before can be. Then nobody needs the chart.
    if (
      ownContenders(region.country).every(({ id }) => state.tunixNumberOnes.includes(`${region.key}:${id}`))
    )
      continue;
    const [first] = tunixChart(region.country);
    const key = `${region.key}:${first?.id}`;
    if (!first?.isPlayer || state.tunixNumberOnes.includes(key)) continue;
    state.tunixNumberOnes.push(key);
    const song = { bold: `“${first.title}”` };
    log.push({
      kind: 'good',
      about: 'charts',
      parts: region.country
        ? sentence`★ ${song} is number 1 on Tunix in ${inWords(region)}`
        : sentence`★ ${song} is number 1 on Tunix worldwide`,
      leadsTo: () => showApp(way, 'collection', { of: `chart:${region.key}` }),
    });
  }
}

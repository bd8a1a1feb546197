import { open, showToast } from '../../core/page';
import { noStreams } from '../../core/record/streams';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { addPlatforms, splitPlatforms } from '../../sim/model/platform-split';
import { addCountryStreams, forgetCountryChart } from './country-charts';

const PRICE = 5_000;
const STREAMS = 10_000;

/** The player pays for a push in one country: every song that is out is heard there at once. */
export function runRegionalPromo(countryCode: string): void {
  if (state.cash < PRICE) throw new Refusal('Broke', 'Need $5,000 for promo.');
  state.cash -= PRICE;

  const split = splitPlatforms(STREAMS);
  for (const song of state.songs) {
    if (song.status !== 'released') continue;
    song.streams = (song.streams || 0) + STREAMS;
    song.weeklyStreams = (song.weeklyStreams || 0) + STREAMS;
    song.peakWeeklyStreams = Math.max(song.peakWeeklyStreams || 0, song.weeklyStreams);
    addCountryStreams(song, countryCode, STREAMS);
    for (const figures of ['platStreams', 'monthlyPlatStreams', 'lastWeeklyPlatformStreams'] as const) {
      song[figures] = addPlatforms(song[figures] ?? noStreams(), split);
    }
  }
  forgetCountryChart(countryCode);
  showToast('Promo Live', `Boosting charts in ${countryCode}!`, 'info');
  open('openRegionalChart', { country: countryCode });
}

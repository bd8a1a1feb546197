import { open, showToast } from '../../core/page';
import { isReleased } from '../../core/record/is-it-out';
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
    if (!isReleased(song)) continue;
    song.streams += STREAMS;
    song.weeklyStreams += STREAMS;
    song.peakWeeklyStreams = Math.max(song.peakWeeklyStreams, song.weeklyStreams);
    addCountryStreams(song, countryCode, STREAMS);
    for (const figures of ['platStreams', 'monthlyPlatStreams', 'lastWeeklyPlatformStreams'] as const) {
      addPlatforms(song[figures], split);
    }
  }
  forgetCountryChart(countryCode);
  showToast('Promo Live', `Boosting charts in ${countryCode}!`, 'info');
  open('openRegionalChart', { country: countryCode });
}

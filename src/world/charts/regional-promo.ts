import { checkPrice, type Price, pay } from '../../common/price';
import { open, showToast, updateUI } from '../../core/page';
import { isReleased } from '../../core/record/is-it-out';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { addPlatforms, splitPlatforms } from '../../sim/model/platform-split';
import { addCountryStreams, forgetCountryChart } from './country-charts';
import './promoted-countries';

export const REGIONAL_PROMO: Price = {
  cash: 5_000,
  bookedAs: 'Promotion',
  activity: 'promotion',
  tooPoor: ['Broke', 'Need $5,000 for promo.'],
};
/** For each released song in that country. */
export const PROMO_STREAMS = 10_000;

/** Refuses a second campaign in the same week: whoever is rich could otherwise buy the top of every chart. */
export function checkRegionalPromo(countryCode: string): void {
  if (!state.songs.some(isReleased)) throw new Refusal('Nothing to Promote', 'Release a song first.');
  if (state.countryPromos[countryCode] === state.week) {
    throw new Refusal(
      'Already boosted this week',
      'This campaign began this week. Another one would add nothing.',
      'Already boosted this week',
    );
  }
  checkPrice(REGIONAL_PROMO);
}

/** The player pays for promotion in a country. All released songs gain streams there at once. */
export function runRegionalPromo(countryCode: string): void {
  checkRegionalPromo(countryCode);
  const songs = state.songs.filter(isReleased);
  pay(REGIONAL_PROMO);
  state.countryPromos[countryCode] = state.week;

  const split = splitPlatforms(PROMO_STREAMS);
  for (const song of songs) {
    song.streams += PROMO_STREAMS;
    song.weeklyStreams += PROMO_STREAMS;
    song.peakWeeklyStreams = Math.max(song.peakWeeklyStreams, song.weeklyStreams);
    addCountryStreams(song, { [countryCode]: PROMO_STREAMS });
    // Not in the figures of the month: they tell what the apps paid, and these listeners were paid for.
    addPlatforms(song.platStreams, split);
    song.lastWeeklyPlatformStreams = addPlatforms({ ...song.lastWeeklyPlatformStreams }, split);
  }
  forgetCountryChart(countryCode);
  updateUI();
  showToast('Promo Live', sentence`Boosting charts in ${countryCode}!`, 'info');
  open('openRegionalChart', { country: countryCode });
}

/*
 * Sells a promotion in one country: it makes sure there is a song to promote, takes the price,
 * then adds the same amount to the total, weekly, country and platform streams of each released
 * song.
 */
import { type Price, pay } from '../../common/price';
import { open, showToast, updateUI } from '../../core/page';
import { Refusal } from '../../core/refusal';
import { releasedSongs } from '../../core/released-songs';
import { sentence } from '../../i18n/sentence';
import { addPlatforms, splitPlatforms } from '../../sim/model/platform-split';
import { addCountryStreams, forgetCountryChart } from './country-charts';

export const REGIONAL_PROMO: Price = {
  cash: 5_000,
  bookedAs: 'exchange',
  tooPoor: ['Broke', 'Need $5,000 for promo.'],
};
/** For each released song in that country. */
export const PROMO_STREAMS = 10_000;

/** The player pays for promotion in a country. All released songs gain streams there at once. */
export function runRegionalPromo(countryCode: string): void {
  const songs = releasedSongs();
  if (songs.length === 0) throw new Refusal('Nothing to Promote', 'Release a song first.');
  // Comes after the check for songs, so a player without any is refused before paying.
  pay(REGIONAL_PROMO);

  const split = splitPlatforms(PROMO_STREAMS);
  for (const song of songs) {
    song.streams += PROMO_STREAMS;
    song.weeklyStreams += PROMO_STREAMS;
    // Reads the weekly streams just raised above, so the peak can't end up below them.
    song.peakWeeklyStreams = Math.max(song.peakWeeklyStreams, song.weeklyStreams);
    addCountryStreams(song, { [countryCode]: PROMO_STREAMS });
    addPlatforms(song.platStreams, split);
    addPlatforms(song.monthlyPlatStreams, split);
    // The spread makes a new object, also when no figures were stored yet.
    song.lastWeeklyPlatformStreams = addPlatforms({ ...song.lastWeeklyPlatformStreams }, split);
  }
  forgetCountryChart(countryCode);
  updateUI();
  showToast('Promo Live', sentence`Boosting charts in ${countryCode}!`, 'info');
  open('openRegionalChart', { country: countryCode });
}

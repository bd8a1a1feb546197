import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { COUNTRY_DATA } from '../../data/countries';
import { MODEL_CONFIG } from '../../sim/model/model-config.data';

/** What the song streamed in a country this week. */
export function getSongRegionalChartStreams(song: Song, countryCode: string): number {
  return Math.max(0, Math.floor(Number(song.regionalWeekly?.[countryCode]) || 0));
}

/** Enters streams of one country, for this week and for the song's whole life. */
export function addCountryStreams(song: Song, countryCode: string, streams: number): void {
  song.regionalWeekly ??= {};
  song.regionalStreams ??= {};
  for (const ledger of [song.regionalWeekly, song.regionalStreams]) {
    ledger[countryCode] = (ledger[countryCode] || 0) + streams;
  }
}

/** Spreads a sudden boost that belongs to no single country over all of them. The last one takes what is left over. */
export function addSongRegionalWeeklyStreams(song: Song, amount: number): void {
  const extra = Math.floor(amount);
  if (!(extra > 0)) return;
  const home = COUNTRY_DATA[state.country ?? ''] ? state.country : 'US';
  const markets = Object.entries(COUNTRY_DATA).map(
    ([code, { weight }]) => [code, weight + (code === home ? MODEL_CONFIG.REACH_HOME_BONUS : 0)] as const,
  );
  const total = markets.reduce((sum, [, weight]) => sum + weight, 0);
  const last = markets.at(-1)?.[0];

  let remaining = extra;
  for (const [code, weight] of markets) {
    const share = code === last ? remaining : Math.min(remaining, Math.floor((extra * weight) / total));
    addCountryStreams(song, code, share);
    remaining -= share;
  }
}

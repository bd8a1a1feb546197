import { type Price, pay } from '../../../common/price';
import { uniform, whole } from '../../../core/chance';
import { CHART_DATA } from '../../../core/chart-world';
import { formatMoney } from '../../../core/format';
import { count } from '../../../core/numbers';
import { open, showToast, updateUI } from '../../../core/page';
import { getPlayerPlatformName } from '../../../core/player-profile';
import { isReleased } from '../../../core/record/is-it-out';
import type { SampleInfo } from '../../../core/record/song-credits';
import { refuseUnread } from '../../../core/refusal';
import { sentence } from '../../../i18n/sentence';
import { generateNPCDiscography } from '../../../world/artists/discography';
import { ownSongs } from '../../catalog/ownership';
import { changeSession, session } from '../session';

/** A song that can be sampled. */
export interface SampleSource {
  title: string;
  artist: string;
  streams: number;
  /** The player's own songs are free to use. */
  isOwn: boolean;
  cover: string | null;
}

/** The price of the rights to a song with this many streams. */
export function calcSampleFee(streams: number): number {
  const fee = Math.floor((Math.max(streams, 1_000) / 1e6) ** 0.6 * 80_000);
  return Math.min(200_000, Math.max(2_000, fee));
}

export const feeOf = ({ isOwn, streams }: SampleSource): number => (isOwn ? 0 : calcSampleFee(streams));

export const ownSources = (): SampleSource[] =>
  ownSongs()
    .filter(isReleased)
    .map(({ title, streams, coverArt }) => ({
      title,
      artist: getPlayerPlatformName(),
      streams,
      isOwn: true,
      cover: coverArt,
    }));

export const chartSources = (): SampleSource[] =>
  CHART_DATA.songs
    .map((song) => ({ ...song, artist: song.artist || song.artistName || '' }))
    .filter(({ title, artist, isPlayer }) => title && artist && !isPlayer)
    .slice(0, 80)
    .map(({ title, artist, weeklyStreams, streams, cover }) => ({
      title,
      artist,
      streams: weeklyStreams || streams || Math.floor(uniform(1e6, 9e6)),
      isOwn: false,
      cover,
    }));

const TRACKS_OF_AN_ALBUM = [1, 2, 3];

/** Songs of an invented artist: all singles, and a few tracks from each album. */
export function catalogueOf(artist: string): SampleSource[] {
  const { singles, albums } = generateNPCDiscography(artist);
  return [
    ...singles.map(({ title, streams, cover }) => ({ title, streams, cover })),
    ...albums.flatMap(({ title, cover }) =>
      TRACKS_OF_AN_ALBUM.map((track) => ({
        title: `${title} — Track ${track}`,
        streams: whole(200_000, 20_199_999),
        cover,
      })),
    ),
  ].map((song) => ({ ...song, artist, isOwn: false }));
}

/** Chooses a sample. It replaces the last one, whose fee is not paid back. */
export function chooseSample(source: SampleSource): void {
  const { title, artist, streams, isOwn } = source;
  changeSession({
    sample: {
      songTitle: title,
      artistName: artist,
      streams,
      clearanceFee: feeOf(source),
      cleared: isOwn,
      ownSong: isOwn,
    },
  });
  open('studio-session');
  showToast('Sample Selected', `"${title}" by ${artist}`, 'success');
}

/** The price of the rights to the chosen sample. */
export function licenceFee({ clearanceFee }: SampleInfo): Price & { cash: number } {
  const cash = count(clearanceFee);
  return {
    cash,
    bookedAs: 'Song Sample',
    tooPoor: ['Not Enough Cash', `Clearance fee: ${formatMoney(cash)}`],
  };
}

/** Buys the rights at once. The money isn't paid back if the song is never finished. */
export function clearSampleLicense(): void {
  const sample = session.value?.sample;
  if (!sample) return;
  if (sample.cleared) {
    showToast('Already Cleared', 'This sample is already licensed.', 'info');
    return;
  }
  const fee = licenceFee(sample);
  pay(fee);
  changeSession({ sample: { ...sample, cleared: true } satisfies SampleInfo });
  updateUI();
  showToast('Sample Cleared', sentence`License secured for ${formatMoney(fee.cash)}`, 'success');
}

export function removeSample(): void {
  refuseUnread(false);
  changeSession({ sample: null });
}

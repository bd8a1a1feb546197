import { uniform } from '../../../core/chance';
import type { Song } from '../../../core/record/song';
import type { PlatformStreams } from '../../../core/record/streams';
import { MODEL_CONFIG } from '../../model/model-config.data';

const { soundify, tunix, soundwave, tixdal, pulse } = MODEL_CONFIG.PLATFORM_RATES;
const DOWNLOAD_PRICE = 0.99;
/** Dollars for a CD or a vinyl record of a single. */
const COPY_PRICE = 12;
/** One in so many streams sells such a copy. */
const STREAMS_PER_COPY = 1_000;

/** Dollars earned by a week's streams. VidTube pays separately, for its own views. */
export function streamingRevenue(streams: PlatformStreams, levelBonus: number): number {
  const paid =
    streams.spotify * soundify +
    streams.apple * tunix +
    streams.soundcloud * soundwave +
    streams.tidal * tixdal +
    streams.pulse * pulse;
  return paid * (1 + levelBonus);
}

/**
 * Sells downloads and copies of the song to some of its listeners, and returns the income in dollars. With
 * `isSoldAsAlbum`, copies are left to the album.
 */
export function sellSong(song: Song, streams: number, isSoldAsAlbum: boolean): number {
  const buyers = (listeners: number) => Math.floor((streams / listeners) * uniform(0.5, 1.5));
  const downloads = song.hasDigital ? buyers(200) : 0;
  const copies = song.hasPhysical && !isSoldAsAlbum ? buyers(STREAMS_PER_COPY) : 0;
  song.digitalSales += downloads;
  song.physicalSales += copies;
  return downloads * DOWNLOAD_PRICE + copies * COPY_PRICE;
}

/** The player's share of a song's income. On somebody else's record, it is a quarter. */
export function playersShareOf({ guestFeature, rightsLost, royaltySplit = 1 }: Song): number {
  if (rightsLost) return 0;
  return guestFeature ? 0.25 : royaltySplit;
}

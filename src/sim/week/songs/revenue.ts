import { uniform } from '../../../core/chance';
import type { Song } from '../../../core/record/song';
import type { PlatformStreams } from '../../../core/record/streams';
import { MODEL_CONFIG } from '../../model/model-config.data';

const { soundify, tunix, soundwave, tixdal, pulse } = MODEL_CONFIG.PLATFORM_RATES;
const DOWNLOAD_PRICE = 0.99;
const COPY_PRICE = 12;

/** Dollars for a week's streams. VidTube pays for its own views. */
export function streamingRevenue(streams: PlatformStreams, levelBonus: number): number {
  const paid =
    streams.spotify * soundify +
    streams.apple * tunix +
    streams.soundcloud * soundwave +
    streams.tidal * tixdal +
    streams.pulse * pulse;
  return paid * (1 + levelBonus);
}

/** Some listeners buy the song. `isSoldAsAlbum`: its copies are those of its album. Answers with the dollars. */
export function sellSong(song: Song, streams: number, isSoldAsAlbum: boolean): number {
  const buyers = (listeners: number) => Math.floor((streams / listeners) * uniform(0.5, 1.5));
  const downloads = song.hasDigital ? buyers(200) : 0;
  const copies = song.hasPhysical && !isSoldAsAlbum ? buyers(1_000) : 0;
  song.digitalSales += downloads;
  song.physicalSales += copies;
  return downloads * DOWNLOAD_PRICE + copies * COPY_PRICE;
}

/** The part of a song's money that is the player's. On a record of somebody else three quarters are theirs. */
export function playersShareOf({ guestFeature, rightsLost, royaltySplit = 1 }: Song): number {
  if (rightsLost) return 0;
  return guestFeature ? 0.25 : royaltySplit;
}

import { uniform } from '../../../core/chance';
import type { Song } from '../../../core/record/song';
import type { PlatformStreams } from '../../../core/record/streams';
import { state } from '../../../core/state';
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

/** What a label that the player has left keeps of that. Whoever has signed there again pays it by their contract. */
export function partOfFormerLabel({ mastersWith }: Song): number {
  const { signed, id } = state.label;
  return mastersWith && !(signed && id === mastersWith.id) ? 1 - mastersWith.royalty / 100 : 0;
}

import { canPay } from '../../../common/price';
import { formatMoney } from '../../../core/format';
import { open } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { weeksOut } from '../../../music/catalog/song-facts';
import { isFilmed } from '../../../music/catalog/song-videos';
import type { Invitation } from '../../../shell/features';
import { outlook } from './outlook';
import { PLAIN, videoPrice } from './plan';

const NEW_FOR_WEEKS = 4;

const adsOn = (song: Song): number =>
  outlook({ ...PLAIN, songId: song.id, projectId: null, scheduledWeek: null }, song).ads;

/** A new single without a music video, if ads are likely to pay for a simple one within a year. */
export function songWorthFilming(): Song | undefined {
  const price = videoPrice(PLAIN);
  const isCandidate = (song: Song) =>
    isReleased(song) &&
    !song.project &&
    !song.isFeature &&
    weeksOut(song) <= NEW_FOR_WEEKS &&
    !isFilmed(song, 'music_video');
  return canPay(price)
    ? state.songs.find((song) => isCandidate(song) && adsOn(song) >= price.cash!)
    : undefined;
}

export function worthFilming(): Invitation | undefined {
  const song = songWorthFilming();
  if (!song) return undefined;
  const { id, title } = song;
  return {
    call: 'New video',
    advice: {
      name: 'Shoot a music video',
      why: sentence`Ads on one for “${title}” should bring ${formatMoney(adsOn(song))} in a year.`,
      go: () => open('openVidTubeForSong', { id }),
    },
  };
}

/*
 * Finds a released song that still needs a music video and turns it into a suggestion for the
 * player. New singles come first, and a song for the contract is only looked for if there is none.
 * Nothing is suggested while the player can't pay for a plain video.
 */
import { obligations } from '../../../business/labels/obligations';
import { canPay } from '../../../common/price';
import { open } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { weeksOut } from '../../../music/catalog/song-facts';
import { isFilmed } from '../../../music/catalog/song-videos';
import type { Invitation } from '../../../shell/features';
import { PLAIN, videoPrice } from './plan';

const NEW_FOR_WEEKS = 4;

/** The music videos that the player's contract still asks for. */
const videosOwed = (): number => obligations().find(({ what }) => what === 'videos')?.left ?? 0;

/** A new single without a music video. */
export function songWorthFilming(): Song | undefined {
  const price = videoPrice(PLAIN);
  const isCandidate = (song: Song) =>
    isReleased(song) &&
    !song.project &&
    !song.isFeature &&
    weeksOut(song) <= NEW_FOR_WEEKS &&
    !isFilmed(song, 'music_video');
  if (!canPay(price)) return undefined;
  // Takes the first match in the order of the list. The search for the label filters into a new
  // array before it sorts, so `state.songs` keeps its order.
  return state.songs.find((song) => isCandidate(song)) ?? songForTheLabel();
}

/** If the contract asks for videos, any song will do, and the one with the most listeners brings most. */
const songForTheLabel = (): Song | undefined =>
  videosOwed() === 0
    ? undefined
    : state.songs
        .filter((song) => isReleased(song) && !song.isFeature && !isFilmed(song, 'music_video'))
        .sort((one, other) => other.streams - one.streams)[0];

/**
 * The reason given depends on what the contract asks for, not on how the song was found: while
 * videos are owed, a new single is also presented as a choice for the contract.
 */
export function worthFilming(): Invitation | undefined {
  const song = songWorthFilming();
  if (!song) return undefined;
  const { id, title } = song;
  return {
    call: 'New video',
    advice: {
      name: 'Shoot a music video',
      why:
        videosOwed() > 0
          ? sentence`Your contract still asks for a music video. “${title}” would be a good choice.`
          : sentence`“${title}” doesn't have one yet.`,
      go: () => open('openVidTubeForSong', { id }),
    },
  };
}

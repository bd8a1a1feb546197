import { handleOf } from '../../../common/accounts';
import { formatCompact } from '../../../core/format';
import { isReleased } from '../../../core/record/is-it-out';
import { releaseWeekOf } from '../../../core/record/release';
import { state } from '../../../core/state';
import type { Words } from '../worded';
import type { Happening, Occasion } from './happenings';

/** What the player did this week, or has not done for long. */
export function playerHappenings(): Happening[] {
  const { songs, projects, videos, week, fans } = state;
  const out = songs.filter((song) => isReleased(song) && !song.guestFeature);
  if (out.length === 0) return [];
  const album = projects.find((each) => isReleased(each) && week - releaseWeekOf(each) === 1);
  // The critic has just heard them.
  const song = out.find(({ firstReviewsWeek }) => firstReviewsWeek === week);
  const video = videos.find(({ releasedWeek }) => releasedWeek === week - 1);
  const opened = out.find(({ officialDebutWeek }) => officialDebutWeek === week - 1);
  const silent = week - Math.max(...out.map(releaseWeekOf));
  return [
    album && about('newAlbum', { title: album.title }),
    song?.rivalDropped && about('sameDay', { title: song.title, rival: song.rivalDropped }),
    song && about('newSong', { title: song.title }),
    video && about('newVideo', { title: video.title }),
    opened?.officialDebutStreams &&
      about('opening', { title: opened.title, streams: formatCompact(opened.officialDebutStreams) }),
    silent >= LONG_SILENCE && silent % 6 === 0 && about('silence', { weeks: silent }),
    fans >= 2 && fans < 1_000 && about('smallCrowd', { fans: Math.floor(fans) }),
  ].filter((happening) => typeof happening === 'object');
}

const LONG_SILENCE = 12;

const about = (occasion: Occasion, words: Words): Happening => ({
  occasion,
  words: { artist: state.name, handle: handleOf(state.name), ...words },
  isPlayer: true,
});

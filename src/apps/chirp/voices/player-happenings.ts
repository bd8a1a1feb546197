import { handleOf } from '../../../common/accounts';
import type { Words } from '../../../common/worded';
import { pick } from '../../../core/chance';
import { firstSorted } from '../../../core/first-sorted';
import { formatCompact } from '../../../core/format';
import { isReleased } from '../../../core/record/is-it-out';
import { releaseWeekOf } from '../../../core/record/release';
import { cameOutAgain } from '../../../core/record/song';
import { isPlayed, type TourStop } from '../../../core/record/tour-stop';
import { state } from '../../../core/state';
import type { Happening, Occasion, Stage } from './happenings';

/** What the player did this week, or hasn't done for a long time. */
export function playerHappenings(): Happening[] {
  const { songs, projects, videos, movies, week, fans } = state;
  const out = songs.filter((song) => isReleased(song) && !song.guestFeature);
  if (out.length === 0) return [];
  const album = projects.find((each) => isReleased(each) && week - releaseWeekOf(each) === 1);
  // A song counts as new in the week in which the critic reviews it.
  const song = out.find((each) => each.firstReviewsWeek === week && !cameOutAgain(each));
  const video = videos.find(({ releasedWeek }) => releasedWeek === week - 1);
  const film = movies.find(({ releasedWeek }) => releasedWeek === week - 1);
  const show = pick(showsLastWeek());
  // The debut of a remaster isn't news.
  const opened = out.find(
    ({ officialDebutWeek, knownFor }) => officialDebutWeek === week - 1 && knownFor === undefined,
  );
  const silent = week - Math.max(...out.map(releaseWeekOf));
  const inside = weeksInside();
  return [
    inside > 0 && about('free', { weeks: inside }),
    album && about('newAlbum', { title: album.title }),
    song?.rivalDropped && about('sameDay', { title: song.title, rival: song.rivalDropped }),
    song && about('newSong', { title: song.title }),
    video && about('newVideo', { title: video.title }),
    film && about('newFilm', { title: film.title }),
    show && about('show', { city: show.city, venue: show.venue }),
    opened?.officialDebutStreams &&
      about('opening', { title: opened.title, streams: formatCompact(opened.officialDebutStreams) }),
    inside === 0 && silent >= LONG_SILENCE && silent % 6 === 0 && about('silence', { weeks: silent }),
    fans >= 2 &&
      fans < WELL_KNOWN && {
        ...about('smallCrowd', { fans: formatCompact(Math.floor(fans)) }),
        stage: crowdOf(fans),
      },
  ].filter((happening) => typeof happening === 'object');
}

/** Concerts of the tour that is on the road. */
const showsLastWeek = (): TourStop[] =>
  (state.tour.schedule ?? []).filter((stop) => isPlayed(stop) && stop.showWeek === state.week - 1);

const LONG_SILENCE = 12;
/** Above this number of fans, nobody posts about the number. */
const WELL_KNOWN = 25_000;

function crowdOf(fans: number): Stage {
  if (fans < 30) return 'handful';
  if (fans < 300) return 'dozens';
  return fans < 1_000 ? 'hundreds' : 'thousands';
}

/** How long the artist was in prison, if this is the first week of freedom. */
function weeksInside(): number {
  const { week = 0, served = 0 } = state.prisonTerms.at(-1) ?? {};
  return state.week === week + served + 1 ? served : 0;
}

/** Fans mostly talk about this many of the player's songs. */
const LIKED = 8;
/** This many fans post about a song without any news. */
const LISTENERS = 3;

/** Posts of fans about songs of the player that they just listen to. */
export function songsOfPlayer(): Happening[] {
  const charting = state.chartHistory.hot100.at(-1)?.find(({ isPlayer }) => isPlayer);
  const out = state.songs.filter((song) => isReleased(song) && !song.guestFeature);
  if (out.length === 0) return [];
  const liked = firstSorted(out, LIKED, (one, other) => other.weeklyStreams - one.weeklyStreams);
  return [
    ...(charting
      ? [{ ...about('playing', { title: charting.title, rank: charting.rank! }), stage: 'charting' as const }]
      : []),
    ...Array.from({ length: LISTENERS }, () => about('playing', { title: pick(liked)!.title })),
  ];
}

const about = (occasion: Occasion, words: Words): Happening => ({
  occasion,
  words: { artist: state.name, handle: handleOf(state.name), ...words },
  isPlayer: true,
});

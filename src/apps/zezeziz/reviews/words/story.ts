/*
 * Turns one reviewed release into a list of things worth telling, each a key of `STORIES` with the
 * words that go with it and a flag for the big ones. `storiesOf` compares the release with the
 * artist's earlier reviews and hands its `tell` closure on to `tellOfSong`, which may hand it to
 * `tellOfTrack`. All of them push into the same list, so the order of the calls is the order of
 * the result. Only the album that a song belongs to comes from the shared `state`; the rest is
 * read from the arguments.
 */
import { AGE_YEAR, WEEKS_A_YEAR } from '../../../../core/calendar';
import type { Review } from '../../../../core/record/press';
import type { Project } from '../../../../core/record/project';
import { releaseWeekOf } from '../../../../core/record/release';
import type { Song } from '../../../../core/record/song';
import { state } from '../../../../core/state';
import { songsToPlay } from '../../../../music/catalog/tracks';
import { isCompilation } from '../../../../sim/model/album-songs';
import { inWords, nth } from './number-words';
import type { STORIES } from './stories.data';

/**
 * The name is checked against the keys of `STORIES`, so a misspelt story doesn't compile. The
 * words are optional because some stories, such as 'debut', need none.
 */
type Story = [name: keyof typeof STORIES, words?: Record<string, string | number>];

/** A review with the song or album that it is about. */
export interface Judged {
  review: Review;
  /**
   * The two are told apart by whether the object has a `songs` property, here and in `themeOf` and
   * `isFirst`. A `Song` must therefore never get a property of that name.
   */
  work: Song | Project;
}

/** The other reviews of the artist, oldest first. */
type Earlier = readonly Judged[];

/** From this score on, a work is a great one. */
const GREAT = 8;
/** By how much a score must differ from the last one to be worth a word. */
const LEAP = 1.5;
/** Songs within four weeks. Busy artists have five or six. */
const MANY_A_MONTH = 8;
/**
 * In weeks, and twelve itself is long enough. A gap of `AGE_YEAR` or more no longer counts as a
 * silence.
 */
const LONG_SILENCE = 12;
/**
 * The song under review is counted too, so five earlier ones with its theme are enough.
 */
const SAME_AGAIN = 6;

/** Everything worth telling about the release, the most remarkable things first. `isBig` must not be left out. */
export function storiesOf(judged: Judged, all: Earlier): { story: Story; isBig: boolean }[] {
  const { review, work } = judged;
  // A review without a week counts as week 0, so no review from week 0 or later is earlier than
  // it.
  const week = review.reviewedWeek ?? 0;
  // Strictly earlier, which leaves out the review itself and everything else from its week. For
  // week 40, a review from week 39 counts and another from week 40 doesn't.
  const earlier = all.filter((other) => (other.review.reviewedWeek ?? 0) < week);
  const isAlbum = 'songs' in work;
  // Albums are compared with albums and songs with songs. `in` binds tighter than `===`, so this
  // compares two booleans. The filter keeps the order, and `at(-1)` and `slice` below rely on the
  // newest being last.
  const alike = earlier.filter((other) => 'songs' in other.work === isAlbum);
  const stories: { story: Story; isBig: boolean }[] = [];
  // The words are built before `isSo` is looked at, even for a story that isn't told. That's why
  // the callers put `?? ''` or `?.` on values that may be missing. `isSo` only has to be truthy,
  // so an object or a string will do.
  const tell = (isSo: unknown, isBig: boolean, ...story: Story) => {
    if (isSo) stories.push({ story, isBig });
  };

  if (isAlbum) {
    tell(work.isLiveAlbum && work.recordingCity, true, 'live', { city: work.recordingCity ?? '' });
    tell(isCompilation(work) && isMostlyOld(work), true, 'compilation');
    tell(work.isRemaster || work.isAnniversary, true, 'remaster');
    tell(work.parentId || work.isReissue, true, 'edition');
    // Live albums, compilations, remasters and editions stop here, so they're never measured
    // against earlier albums or called a first album or a comeback. One album can still bring
    // several of these four stories.
    if (stories.length > 0) return stories;
    // Something must have been reviewed before, so this is for artists known for their songs. An
    // album with nothing before it gets neither this story nor 'debut', which is for songs.
    tell(alike.length === 0 && earlier.length > 0, true, 'firstAlbum');
  }
  // `isFirst` looks for this very review in `all`, so the list has to contain it for a debut to be
  // told. No earlier week may have a review of either kind.
  tell(earlier.length === 0 && !isAlbum && isFirst(judged, all), true, 'debut');
  tell(work.isComeback, true, review.score >= 6.5 ? 'comeback' : 'fallenBack');
  tell(work.leaked, true, 'leaked');
  if (!isAlbum) tellOfSong(work, judged, tell);

  // Only the last six songs count, and `find` takes the oldest number one among them. `!isAlbum`
  // comes first because it makes the cast true: for a song, `alike` holds nothing but songs.
  const hit = alike.slice(-6).find((other) => !isAlbum && (other.work as Song).hitNumberOne);
  tell(hit && review.score >= 6.5, false, 'numberOne', { hit: hit?.review.title ?? '' });
  const last = alike.at(-1);
  if (last) {
    const { title, score } = last.review;
    const words = { last: title, lastScore: score.toFixed(1) };
    // At most one of 'better' and 'worse' can be told. After a 6.0, a 7.5 is just enough for
    // 'better', while a 7.4 gets neither.
    tell(review.score - score >= LEAP, false, 'better', words);
    tell(score - review.score >= LEAP, false, 'worse', words);
    // This review and the two before it must all reach `GREAT`, as with 8.0, 8.4 and 9.1. The
    // length check is needed because `every` would also pass with only one earlier review.
    tell(
      [review, ...alike.slice(-2).map((each) => each.review)].every(isGreat) && alike.length > 1,
      false,
      'streak',
    );
    // The gap runs from the latest review of either kind, not from `last`, so a song ends the
    // silence before an album. If that review has no week, the gap is 0 and no silence is told.
    const weeks = week - (earlier.at(-1)?.review.reviewedWeek ?? week);
    tell(weeks >= LONG_SILENCE && weeks < AGE_YEAR, false, 'silence', { weeks: inWords(weeks) });
  }
  // What follows is for songs only. The return also narrows `work` to a `Song` for the compiler.
  if (isAlbum) return stories;

  // The window is this week and the three before it, but other songs from this week are already
  // left out of `alike`. For week 40, seven songs from weeks 37 to 39 and this one make 8, which
  // is just enough for 'busy'.
  const count = alike.filter((other) => week - (other.review.reviewedWeek ?? 0) < 4).length + 1;
  tell(count >= MANY_A_MONTH && !work.project, false, 'busy', { count: inWords(count), nth: nth(count) });
  // Needs at least four earlier songs, or nearly every second song would be in a new genre. A
  // single earlier song in this genre, however old, rules it out.
  tell(alike.length > 3 && !alike.some((other) => other.review.genre === review.genre), false, 'newGenre');
  // Two songs without a theme also match each other here, since `undefined` equals `undefined`.
  // The check of `themeOf(work)` below keeps such a count from being told.
  const again = alike.filter(
    (other) =>
      week - (other.review.reviewedWeek ?? 0) < WEEKS_A_YEAR && themeOf(other.work) === themeOf(work),
  );
  const times = again.length + 1;
  tell(themeOf(work) && times >= SAME_AGAIN, false, 'sameTheme', { count: inWords(times), nth: nth(times) });
  return stories;
}

/** An album that only lists songs may also be made of new ones. */
function isMostlyOld(album: Project): boolean {
  const tracks = songsToPlay(album);
  // A song from the same week as the album counts as new.
  const old = tracks.filter((song) => releaseWeekOf(song) < releaseWeekOf(album));
  // It takes more than half: 6 old songs of 10 are enough, 5 aren't. An album without tracks gives
  // 0 > 0, which is false.
  return old.length > tracks.length / 2;
}

const isGreat = ({ score }: Review): boolean => score >= GREAT;

/** Of several songs in the first week, only one is the first. */
const isFirst = ({ review }: Judged, all: Earlier): boolean =>
  all.find(({ work }) => !('songs' in work))?.review.id === review.id;

/**
 * The first entry of `themes` wins, and `theme` steps in when the list is empty. Albums have no
 * theme here, so callers must expect `undefined`.
 */
export const themeOf = (work: Song | Project): string | undefined =>
  'songs' in work ? undefined : (work.themes[0] ?? work.theme);

/**
 * Adds what only a song can have, through the `tell` of `storiesOf`. It's called before the
 * comparisons with earlier reviews, so its stories come ahead of them in the list.
 */
function tellOfSong(
  song: Song,
  { review }: Judged,
  tell: (isSo: unknown, isBig: boolean, ...story: Story) => void,
): void {
  // A song without a duration gets 0 seconds, which is neither long nor short below.
  const { sampleData: sample, rivalDropped: rival, durationSeconds: seconds = 0 } = song;
  tell(sample && !sample.ownSong, true, 'sample', {
    sample: sample?.songTitle ?? '',
    original: sample?.artistName ?? '',
  });
  tell(rival, true, 'rival', { rival: rival ?? '' });
  // Both ids are turned into strings, so a number on one side still matches the same id as a
  // string on the other.
  const album = state.projects.find(({ id }) => String(id) === String(song.project));
  // A song that came out in another week than its album is told as a song of its own, without its
  // place on the album.
  if (album && album.releasedWeek === song.releasedWeek) tellOfTrack(song, album, review, tell);
  tell(song.trendingTheme && review.score >= 6.5, false, 'trend');
  // Rounding sets the real limits: 330 seconds become 6 minutes and count as long, 329 become 5.
  // At the other end 149 seconds become 2 and count as short, while 150 become 3.
  const minutes = Math.round(seconds / 60);
  tell(minutes >= 6, false, review.score >= 6.5 ? 'long' : 'tooLong', { minutes: inWords(minutes) });
  // `seconds > 0` keeps songs of unknown length out, since their 0 minutes would pass as short. A
  // short song with a low score gets no story for it, unlike a long one.
  tell(seconds > 0 && minutes <= 2 && review.score >= 6.5, false, 'short');
}

/** On the day of an album, each of its songs is also a part of it. */
function tellOfTrack(
  song: Song,
  album: Project,
  review: Review,
  tell: (isSo: unknown, isBig: boolean, ...story: Story) => void,
): void {
  const tracks = songsToPlay(album);
  // Sorts a copy, because `sort` changes its array and the play order is still needed for the
  // track number, the opener and the closer. Of equally good songs, the one played first stays in
  // front.
  const byQuality = [...tracks].sort((one, other) => other.quality - one.quality);
  // Counts from 1 for the reader. `indexOf` and the comparisons below go by identity, so `song`
  // has to be the same object that `songsToPlay` returns, not a copy of it.
  const words = { album: album.title, track: tracks.indexOf(song) + 1 };
  if (tracks.length < 3) return;
  // The first match wins, so a song gets one story at most. The best and the weakest are told
  // whatever the score, and a best song that also opens the album is called the best. The weakest
  // needs a quality below 60, or it goes on as an ordinary track. From there on, a score below 6.5
  // ends it without a story.
  if (song === byQuality[0]) tell(true, false, 'albumBest', words);
  else if (song === byQuality.at(-1) && song.quality < 60) tell(true, false, 'albumWeakest', words);
  else if (review.score < 6.5) return;
  else if (song === tracks[0]) tell(true, false, 'albumOpener', words);
  else if (song === tracks.at(-1)) tell(true, false, 'albumCloser', words);
  else tell(true, false, 'albumTrack', words);
}

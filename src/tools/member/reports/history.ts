/*
 * Turns the records of a career into one kind of entry that a list can show. Albums, singles,
 * awards and tours are each mapped from the state, the firsts are then picked from those lists,
 * and historyOf sorts what the tab asks for. Nothing is stored, so the entries match the state at
 * the time of the call.
 */
import { AWARD_SHOWS } from '../../../career/awards/award-shows.data';
import { WEEKS_A_YEAR } from '../../../core/calendar';
import { formatCompact } from '../../../core/format';
import { bothForms } from '../../../core/ids';
import { isReleased } from '../../../core/record/is-it-out';
import { releaseWeekOf } from '../../../core/record/release';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { inSense } from '../../../i18n/in-language';
import { albumTypeOf } from '../../../music/catalog/album-facts';
import { streamsOf } from '../../../music/catalog/song-totals';
import { projectAllTracks, quickSongsOf } from '../../../music/catalog/tracks';
import { cvtGameReleaseYear } from '../../../music/release/release-date';

export type HistoryTab = 'timeline' | 'releases' | 'awards' | 'tours' | 'milestones';

export interface HistoryEntry {
  year: number;
  /** The week of the career in which it was released. */
  week?: number;
  /**
   * Never empty for releases, awards and tours, because each of them falls back to a general word.
   */
  title: string;
  /** Those of music are only worked out when they are shown, because a long career has thousands. */
  line: string | (() => string);
  cover?: string | null;
  /** Shown if there is no cover. */
  icon: string;
  /** For releases: the screen with more about them. */
  leadsTo?: { type: 'song' | 'project'; id: number };
}

/**
 * Stands in for the year of an award or a tour that has none, or whose year is 0 or no number.
 */
const FIRST_YEAR = 2024;

/** Everything that one tab lists, the latest year first. It is worked out anew each time. */
export function historyOf(tab: HistoryTab): HistoryEntry[] {
  const allAlbums = albums();
  const releases = [...allAlbums, ...singles()];
  const awards = allAwards();
  const tours = allTours();
  // The firsts need the finished lists, so they come last, and all lists are made whichever tab is
  // shown.
  const milestones = firsts(releases, awards, tours);
  const entries = { releases, awards, tours, milestones };
  const shown = tab === 'timeline' ? Object.values(entries).flat() : entries[tab];
  // Sorting keeps the order of entries with the same year, so on the timeline the releases of a
  // year come before its awards, tours and firsts.
  return [...shown].sort((one, other) => other.year - one.year);
}

function albums(): HistoryEntry[] {
  // Made once and shared by the lines of all albums, instead of once for each album.
  const songsOf = quickSongsOf();
  return state.projects.filter(isReleased).map((album) => ({
    year: cvtGameReleaseYear(album),
    week: releaseWeekOf(album),
    title: album.title || 'Untitled release',
    line: () =>
      `${albumTypeOf(album)} · ${formatCompact(streamsOf(projectAllTracks(album, songsOf(album))))} streams`,
    cover: album.coverArt,
    icon: 'compact-disc',
    leadsTo: { type: 'project', id: album.id },
  }));
}

/** Songs that no album lists, not even one that is still being made. */
function singles(): HistoryEntry[] {
  // Ids may be stored in another form than the song's own, so the set takes any type, and a song
  // that isn't found by its id is looked up in both forms.
  const listed = new Set<unknown>(state.projects.flatMap(({ songs }) => songs));
  const isListed = ({ id }: Song) => listed.has(id) || bothForms(id).some((form) => listed.has(form));
  return state.songs.filter((song) => isReleased(song) && !isListed(song)).map(single);
}

const single = (song: Song): HistoryEntry => ({
  year: cvtGameReleaseYear(song),
  week: releaseWeekOf(song),
  title: song.title || 'Untitled song',
  line: () => `Single · ${formatCompact(song.streams)} streams`,
  cover: song.coverArt,
  icon: 'music',
  leadsTo: { type: 'song', id: song.id },
});

/**
 * Keeps the result as a fact, so that firsts needn't read it out of the translated line.
 */
interface Award extends HistoryEntry {
  isWon: boolean;
}

/**
 * An unknown show gives an empty text, which the caller filters out so that no lone dot is left in
 * the line.
 */
const showName = (id: string): string => AWARD_SHOWS.find((show) => show.id === id)?.shortName ?? '';

function allAwards(): Award[] {
  const known = state.awardHistory.map(({ year, title, category, result, showId, img }): Award => {
    const isWon = result === 'won';
    return {
      year: Number(year) || FIRST_YEAR,
      title: title || category || 'Award',
      line: [inSense(result || 'Nomination', 'an award'), showName(showId)].filter(Boolean).join(' · '),
      cover: img,
      icon: 'trophy',
      isWon,
    };
  });
  // A win may be in both lists. Year and title are compared after the fallbacks, so a trophy of
  // 2026 without a title but with the category "Best Song" matches the same win in the award
  // history, and is left out.
  const isKnown = ({ year, title }: HistoryEntry) =>
    known.some((award) => award.year === year && award.title === title);
  const trophies = state.myAwards.map(
    ({ year, title, category, img }): Award => ({
      year: Number(year) || FIRST_YEAR,
      title: title || category || 'Award win',
      line: 'Winner',
      cover: img,
      icon: 'trophy',
      isWon: true,
    }),
  );
  return [...known, ...trophies.filter((trophy) => !isKnown(trophy))];
}

const allTours = (): HistoryEntry[] =>
  state.tourHistory.map(({ year, name, type, cancelled, fansGained, cities, schedule, cover }) => {
    // If the number of cities is missing or 0, the entries of the schedule are counted.
    const shows = cities || schedule.length;
    return {
      year: year || FIRST_YEAR,
      title: name || type || 'Tour',
      line: `${cancelled ? 'Cancelled' : 'Completed'} · ${formatCompact(fansGained)} fans · ${shows} shows`,
      cover,
      icon: 'plane',
    };
  });

function firsts(
  releases: readonly HistoryEntry[],
  awards: readonly Award[],
  tours: readonly HistoryEntry[],
): HistoryEntry[] {
  // Of the releases of one year, an album comes before a single.
  const year = releases.reduce((first, each) => Math.min(first, each.year), Number.POSITIVE_INFINITY);
  // Without releases the year is infinite and this list is empty, so there is no first release
  // either.
  const firstYear = releases.filter((each) => each.year === year);
  const albums = firstYear.filter(({ leadsTo }) => leadsTo?.type === 'project');
  // The release is spread into its milestone, which thus keeps the year, the cover and the link,
  // while its title moves into the line. The win is built by hand instead and shows a star.
  const release = earliest(albums.length > 0 ? albums : firstYear, since);
  const win = earliest(
    awards.filter(({ isWon }) => isWon),
    since,
  );
  const tour = earliest(tours, since);
  return [
    ...(release ? [{ ...release, title: 'First release', line: release.title, icon: 'rocket' }] : []),
    ...(win
      ? [
          {
            year: win.year,
            title: 'First award win',
            line: 'A career-defining recognition',
            icon: 'star',
          },
        ]
      : []),
    ...(tour ? [{ ...tour, title: 'First tour', line: tour.title, icon: 'globe' }] : []),
  ];
}

/** The lists have the newest entry first, so of two in the same week or year, the later one in the list is older. */
function earliest<Entry>(entries: readonly Entry[], when: (entry: Entry) => number): Entry | undefined {
  let first = entries[0];
  let least = Number.POSITIVE_INFINITY;
  for (const entry of entries) {
    const week = when(entry);
    // "Less or equal" lets a later entry win a tie: of the weeks 5, 3 and 3, the last one is
    // taken. An empty list gives undefined.
    if (week <= least) [first, least] = [entry, week];
  }
  return first;
}

/**
 * The releases compared in firsts are of one year, so their week of the career decides. Awards and
 * tours have no week, count as 0, and are told apart by the year and then by their place in the
 * list.
 */
const since = ({ year, week = 0 }: Pick<HistoryEntry, 'year' | 'week'>): number => WEEKS_A_YEAR * year + week;

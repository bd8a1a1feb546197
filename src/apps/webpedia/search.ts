/*
 * Collects what the search can find and filters it. `everything` brings released works, awards,
 * the years of the timeline and the records page into one shape, each with the step that opens it.
 * `found` then compares the words of a query with the texts of each item, so it needs to know
 * nothing about where an item came from.
 */
import { searchedBy } from '../../common/search';
import { formatCompact } from '../../core/format';
import { isReleased } from '../../core/record/is-it-out';
import { releasedSongs } from '../../core/released-songs';
import { state } from '../../core/state';
import { inBothLanguages } from '../../i18n/in-language';
import { cvtGameReleaseYear } from '../../music/release/release-date';
import { openApp } from '../../shell/phone/open-app';
import { timelineEvents, yearsOf } from './timeline';
import { way } from './way';

interface WikiSearchItem {
  kind: 'Song' | 'Project' | 'Award' | 'Year' | 'Page';
  title: string;
  line: string;
  go: () => unknown;
}

/** Everything that the search can find. */
export const everything = (): WikiSearchItem[] => [
  ...releasedSongs().map((song) => ({
    kind: 'Song' as const,
    title: song.title || 'Untitled',
    line: `${cvtGameReleaseYear(song)} · ${formatCompact(song.streams || 0)} streams`,
    go: () => way.visit('work', { kind: 'song', id: song.id }),
  })),
  ...state.projects.filter(isReleased).map((project) => ({
    kind: 'Project' as const,
    title: project.title || 'Untitled',
    line: `${cvtGameReleaseYear(project)} · ${project.type || 'Project'}`,
    go: () => way.visit('work', { kind: 'project', id: project.id }),
  })),
  ...state.myAwards.map(({ category, year }) => ({
    kind: 'Award' as const,
    title: category || 'Award win',
    line: year ? String(year) : 'Year not recorded',
    // Awards have no page of their own in the encyclopedia, so this leads to another app.
    go: () => openApp('Awards'),
  })),
  ...yearsOf(timelineEvents()).map((year) => ({
    kind: 'Year' as const,
    title: String(year),
    line: 'Career timeline',
    // The years come from the timeline's own events, so a year in which nothing was recorded can't
    // be found.
    go: () => way.visit('timeline', { year }),
  })),
  {
    kind: 'Page',
    title: 'Chart records',
    line: 'Career chart achievements',
    go: () => way.visit('records'),
  },
];

/** The items in which every word of the query occurs. */
export function found(items: readonly WikiSearchItem[], query: string): WikiSearchItem[] {
  // Spaces at either end leave empty words: ' award NOT ' gives four, the first and last empty.
  // Those have to match everything, or a trailing space would empty the list.
  const words = query.split(/\s+/).map(searchedBy);
  return items.filter(({ kind, title, line }) => {
    const isWork = kind === 'Song' || kind === 'Project';
    // The words may be spread over these texts: for '2024 song', the year is in the line and
    // 'song' is the kind. Titles of works are compared only as they are, the other texts in both
    // languages.
    const texts = [inBothLanguages(kind), isWork ? title : inBothLanguages(title), inBothLanguages(line)];
    return words.every((finds) => finds(...texts));
  });
}

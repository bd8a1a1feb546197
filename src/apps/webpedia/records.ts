/*
 * Works out the chart records from the saved career. Released songs and projects first become
 * entries, which join a work with its streams, its exact debut and its facts from the chart
 * history. `record` then picks the entry with the highest measure and puts it in words. The last
 * three records are plain counts, which name no work. No result is kept here, so each call reads
 * the state again.
 */
import { formatCompact } from '../../core/format';
import { count } from '../../core/numbers';
import { isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { releasedSongs } from '../../core/released-songs';
import { state } from '../../core/state';
import {
  getOfficialProjectDebut,
  getOfficialSongDebut,
  isExactDebutRecord,
} from '../../music/catalog/official-debut';
import { streamsOf } from '../../music/catalog/song-totals';
import { projectAllTracks } from '../../music/catalog/tracks';
import {
  cvtReleaseChartFacts,
  type ReleaseChartFacts,
  rowsOfPlayer,
} from '../../world/charts/release-standing';
import type { WorkRef } from './way';

interface ChartRecord {
  name: string;
  figure: string;
  /** The work that holds the record, or why there is none. */
  holder: string;
  /**
   * Absent for the counts and for records that nobody holds.
   */
  leadsTo?: WorkRef;
}

export const NONE = 'Not recorded';

interface Entry {
  work: Song | Project;
  leadsTo: WorkRef;
  /**
   * For a project, the sum over the songs whose `project` is its id. Songs that a compilation
   * merely lists add nothing.
   */
  streams: number;
  /**
   * Null without an exact debut record. `debuts` drops such entries first, which is what the
   * `debut!` in the measures relies on.
   */
  debut: number | null;
  facts: ReleaseChartFacts;
}

/** The player's chart records. Between equals, the newer work comes first. */
export function chartRecords(): ChartRecord[] {
  const songs = songEntries();
  const projects = projectEntries();
  const onCharts = songs.filter(({ facts }) => facts.charted);
  // Counts the saved weeks at rank 1: ranks 1, 1 and 12 give 2.
  const weeksAtTop = ({ facts }: Entry) => facts.weeklyRanks.filter(({ rank }) => rank === 1).length;
  // A smaller peak is better, so `reached(10)` also counts the songs that `reached(1)` counts.
  // Only charted songs are asked, because `peak!` needs a peak.
  const reached = (place: number) => onCharts.filter(({ facts }) => facts.peak! <= place).length;
  const debuts = (entries: readonly Entry[]) => entries.filter(({ debut }) => debut !== null);
  const streamed = ({ streams }: Entry) => formatCompact(streams);
  // Only an album's own songs compare it with others, or compilations and deluxe editions would always win.
  const streamedInAll = ({ work }: Entry) => formatCompact(streamsOf(projectAllTracks(work as Project)));
  const debuted = ({ debut }: Entry) => formatCompact(debut);
  const noDebut = 'No exact first-week record';

  // For the best peak, the songs are sorted by streams beforehand: of two that peaked at 1, the
  // one with more streams then holds the record. The peak is negated because `record` looks for
  // the highest measure, and -1 beats -40.
  return [
    record('Biggest exact song debut', debuts(songs), ({ debut }) => debut!, debuted, noDebut),
    record('Biggest exact project debut', debuts(projects), ({ debut }) => debut!, debuted, noDebut),
    record('Most-streamed song', songs, ({ streams }) => streams, streamed, 'No released songs'),
    record(
      'Most-streamed project',
      projects,
      ({ streams }) => streams,
      streamedInAll,
      'No released projects',
    ),
    record(
      'Best Hot 100 peak',
      onCharts.toSorted((one, other) => other.streams - one.streams),
      ({ facts }) => -facts.peak!,
      ({ facts }) => `#${facts.peak}`,
      'No charted songs',
    ),
    record(
      'Longest-charting song',
      onCharts,
      ({ facts }) => facts.weeks,
      ({ facts }) => inWeeks(facts.weeks),
      'No charted songs',
    ),
    record(
      'Most weeks at No. 1',
      onCharts.filter((entry) => weeksAtTop(entry) > 0),
      weeksAtTop,
      (entry) => inWeeks(weeksAtTop(entry)),
      'No saved No. 1 weeks',
    ),
    { name: 'No. 1 singles', figure: String(reached(1)), holder: 'From saved Hot 100 performance' },
    { name: 'Top 10 singles', figure: String(reached(10)), holder: 'From saved Hot 100 performance' },
    {
      name: 'Charted projects',
      figure: String(projects.filter(({ facts }) => facts.charted).length),
      holder: 'From saved Top 200 performance',
    },
  ];
}

const inWeeks = (weeks: number): string => (weeks === 1 ? '1 week' : `${weeks} weeks`);

/**
 * With streams of 900 and 4,000, the second entry wins. An empty list gives `NONE`, with `missing`
 * as the reason in place of a holder.
 */
function record(
  name: string,
  entries: readonly Entry[],
  measure: (entry: Entry) => number,
  inWords: (entry: Entry) => string,
  missing: string,
): ChartRecord {
  // The sort is stable, so the order in which the entries arrive decides between equals. It also
  // copies, which matters because `songs` and `onCharts` serve several records.
  const [first] = entries.toSorted((one, other) => measure(other) - measure(one));
  if (!first) return { name, figure: NONE, holder: missing };
  return { name, figure: inWords(first), holder: first.work.title || missing, leadsTo: first.leadsTo };
}

function songEntries(): Entry[] {
  // The chart rows are grouped once for all songs and looked up by the id as text. A song that has
  // no rows gets an empty list.
  const rows = rowsOfPlayer(state.chartHistory.hot100);
  return releasedSongs().map((work) => ({
    work,
    leadsTo: { kind: 'song', id: work.id },
    streams: count(work.streams),
    debut: isExactDebutRecord(work) ? getOfficialSongDebut(work) : null,
    facts: cvtReleaseChartFacts(work, 'hot100', rows.get(String(work.id)) ?? []),
  }));
}

function projectEntries(): Entry[] {
  const rows = rowsOfPlayer(state.chartHistory.top200);
  // One pass over the songs serves all projects. Songs with 300 and 200 streams on project 20
  // leave 500 under '20'; a project without songs of its own gets 0.
  const streams = new Map<string, number>();
  for (const song of state.songs) {
    const album = String(song.project);
    streams.set(album, (streams.get(album) ?? 0) + count(song.streams));
  }
  return state.projects.filter(isReleased).map((work) => ({
    work,
    leadsTo: { kind: 'project', id: work.id },
    streams: streams.get(String(work.id)) ?? 0,
    debut: isExactDebutRecord(work) ? getOfficialProjectDebut(work) : null,
    facts: cvtReleaseChartFacts(work, 'top200', rows.get(String(work.id)) ?? []),
  }));
}

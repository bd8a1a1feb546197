/*
 * Turns the facts of a news story into a dry remark about one of its figures. The facts become up
 * to three entries, for streams, chart place and downloads, each with the texts that fit the case
 * and the words to fill in. The article's turn decides which entry is used, or that there is no
 * remark, and a second turn, counted for each list of texts, decides the wording. The counters
 * belong to the caller and move on through the callback `nextTurn`.
 */
import { type Words, worded } from '../../../common/worded';
import { formatCompact } from '../../../core/format';
import type { NewsFacts, NewsRemark } from '../../../core/record/press';
import { DOWNLOADS, PLACE, type Said, STREAMS } from '../article-texts.data';

export interface Figures {
  about: NewsRemark['about'];
  said: Said;
  words: Words;
  /** The name of the list that `said` comes from. */
  kind: string;
}

/** The figures of a song's week, in the order in which an article mentions them. */
export function figuresOf({ facts = {}, week }: { facts?: NewsFacts; week: string }): Figures[] {
  const { weeklyStreams, rank, digitalSales } = facts;
  const told: Figures[] = [];
  if (weeklyStreams !== undefined) {
    const kind = streamsKind(facts);
    told.push({ about: 'streams', kind, said: STREAMS[kind], words: streamWords(facts) });
  }
  if (rank !== undefined) {
    // A gap of 0 still counts as known, because only undefined means `alone`. Rank 1 with a gap is
    // `leader`, rank 7 with a gap is `other`, and rank 1 without one is `alone`.
    const kind = facts.gap === undefined ? 'alone' : rank === 1 ? 'leader' : 'other';
    const words = { rank, gap: formatCompact(facts.gap ?? 0), week };
    told.push({ about: 'place', kind, said: PLACE[kind], words });
  }
  if (digitalSales !== undefined) {
    const words = { sold: formatCompact(digitalSales) };
    told.push({ about: 'downloads', kind: 'all', said: DOWNLOADS, words });
  }
  return told;
}

function streamsKind({
  weeklyStreams = 0,
  totalStreams,
  lastWeeklyStreams,
}: NewsFacts): keyof typeof STREAMS {
  // If all streams came this week, the song has just opened. This has to be asked first, or a new
  // song without a figure for last week would end up as `alone`.
  if (totalStreams === weeklyStreams) return 'first';
  if (lastWeeklyStreams === undefined) return 'alone';
  return weeklyStreams > lastWeeklyStreams ? 'more' : 'less';
}

function streamWords({ weeklyStreams = 0, totalStreams, lastWeeklyStreams = 0 }: NewsFacts): Words {
  // One absolute difference serves both words, since the kind already tells the direction: 800
  // streams after 1,000 give 200.
  const change = formatCompact(Math.abs(weeklyStreams - lastWeeklyStreams));
  return {
    weekly: formatCompact(weeklyStreams),
    total: formatCompact(totalStreams ?? weeklyStreams),
    less: change,
    more: change,
  };
}

/** Two of three articles get a dry remark, never about the same figure twice in a row. */
export function remarkOn(
  story: { facts: NewsFacts; week: string },
  nextTurn: (kind: string) => number,
): NewsRemark | undefined {
  // The turn is taken even if no remark follows. `fileStory` relies on that, because it stores the
  // same counter with the story right afterwards.
  const turn = nextTurn('article');
  const figures = figuresOf(story);
  // The added third makes up for the silent article: with two figures, turns 0, 1, 3 and 4 pick
  // entries 0, 1, 0 and 1. `Math.max` keeps an empty list from giving a remainder by zero, so
  // `chosen` is simply undefined.
  const chosen = figures[Math.floor(turn / 3 + turn) % Math.max(1, figures.length)];
  if (!chosen || turn % 3 === 2) return undefined;
  const { about, kind, said, words } = chosen;
  const text = said.dry[nextTurn(`${about} ${kind}`) % said.dry.length]!;
  return { about, text: worded(text, words) };
}

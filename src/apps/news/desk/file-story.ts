import { printStory } from '../../../common/news';
import { type Words, worded } from '../../../common/worded';
import type { NewsFacts, NewsItem } from '../../../core/record/press';
import { state } from '../../../core/state';
import { remarkOn } from './figures';
import type { Wording } from './wording';

export interface Report extends Omit<NewsItem, 'id' | 'week' | 'headline' | 'body' | 'turn' | 'remark'> {
  source: string;
  facts: NewsFacts;
  /** The kind of event. Stories of one kind use their wordings in turn. */
  kind: string;
  wordings: readonly Wording[];
  words: Words;
}

/** Publishes a story. Everything that the news desk writes goes through here. */
export function fileStory({ kind, wordings, words, ...report }: Report): void {
  const [headline, body] = inTurn(wordings, nextTurn(kind));
  const remark = remarkOn({ facts: report.facts, week: `Week ${state.week}` }, nextTurn);
  printStory({
    ...report,
    headline: worded(headline, words),
    body: worded(body, words),
    turn: state._newsTurns.article,
    ...(remark && { remark }),
  });
}

/** How often a story of this kind was written before. */
export function nextTurn(kind: string): number {
  const { _newsTurns: turns } = state;
  const turn = turns[kind] ?? 0;
  turns[kind] = turn + 1;
  return turn;
}

export const inTurn = <Each>(list: readonly Each[], turn: number): Each => list[turn % list.length]!;

export const artistName = (): string => state.name || 'You';

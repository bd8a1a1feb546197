import { printStory } from '../../../common/news';
import type { NewsFacts, NewsItem } from '../../../core/record/press';
import { state } from '../../../core/state';

export interface Report extends Omit<NewsItem, 'id' | 'week' | 'turn' | 'body'> {
  source: string;
  facts: NewsFacts;
  /** The summary, worded by how many reports of this source came before. */
  body: (turn: number) => string;
}

/** The one way into the news for what the desk writes. */
export function fileStory({ body, ...report }: Report): void {
  const { _newsTurns: turns } = state;
  const before = turns[report.source] ?? 0;
  const all = Object.values(turns).reduce((sum, written) => sum + written, 0);
  turns[report.source] = before + 1;
  printStory({ ...report, body: body(before), turn: all });
}

/** Wordings take turns. Two lists whose lengths have no common divisor last as long as their product. */
export const inTurn = <Wording>(wordings: readonly Wording[], turn: number): Wording =>
  wordings[turn % wordings.length]!;

export const artistName = (): string => state.name || 'You';

import { CHART_DATA } from '../core/chart-world';
import { state } from '../core/state';

const titlesOf = (works: readonly { title: string }[]): string[] => works.map(({ title }) => title);
const namesOf = (named: readonly { name?: string }[]): string[] => named.map(({ name = '' }) => name);

/** What works and people are called, in the career and in the industry around it. */
export function careerNames(): readonly string[] {
  const { name, songs, projects, merch, videos, tour, tourHistory, label, ownedLabel } = state;
  return [
    name,
    ...[songs, projects, videos, CHART_DATA.songs, CHART_DATA.albums].flatMap(titlesOf),
    ...[
      merch,
      [tour],
      tourHistory,
      [label],
      label.mates,
      ownedLabel ? [ownedLabel] : [],
      CHART_DATA.artists,
    ].flatMap(namesOf),
  ];
}

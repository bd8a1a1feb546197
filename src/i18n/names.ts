import { CHART_DATA } from '../core/chart-world';
import { state } from '../core/state';

const titlesOf = (works: readonly { title: string }[]): string[] => works.map(({ title }) => title);
const namesOf = (named: readonly { name?: string }[]): string[] => named.map(({ name = '' }) => name);

/** What works and people are called, in the career and in the industry around it. It is asked for after every change. */
export function careerNames(): readonly string[] {
  const { name, songs, projects, merch, videos, movies, tour, tourHistory, label, ownedLabel, investments } =
    state;
  return [name, ownedLabel?.name ?? ''].concat(
    titlesOf(songs),
    titlesOf(projects),
    titlesOf(videos),
    titlesOf(movies),
    titlesOf(CHART_DATA.songs),
    titlesOf(CHART_DATA.albums),
    namesOf(merch),
    namesOf(investments),
    namesOf([tour, label]),
    namesOf(tourHistory),
    namesOf(label.mates),
    namesOf(CHART_DATA.artists),
  );
}

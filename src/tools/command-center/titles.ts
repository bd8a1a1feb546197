import { state } from '../../core/state';
import { ideaForTitle } from '../../data/titles';

const keyOf = (title: string): string => title.trim().toLowerCase();

/** Titles that the player's catalogue doesn't have yet. A number makes them new: "Amber Motel 2". */
export function freshTitles(kind: 'song' | 'album', count: number): string[] {
  const works = kind === 'album' ? state.projects : state.songs;
  const taken = new Set(works.map(({ title }) => keyOf(title ?? '')));
  return Array.from({ length: count }, () => {
    const idea = ideaForTitle(kind);
    let title = idea;
    for (let number = 2; taken.has(keyOf(title)); number++) title = `${idea} ${number}`;
    taken.add(keyOf(title));
    return title;
  });
}

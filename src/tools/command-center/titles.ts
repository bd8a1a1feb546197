import { newTitles, worksOf } from '../../data/titles';

const keyOf = (title: string): string => title.trim().toLowerCase();

/** Titles that neither the player nor the charts use. When all are taken, a number makes them new: "Amber Motel 2". */
export function freshTitles(kind: 'song' | 'album', count: number): string[] {
  const works = worksOf(kind);
  const taken = new Set(works.map(({ title }) => keyOf(title ?? '')));
  const next = newTitles(kind, works, 1);
  return Array.from({ length: count }, () => {
    const idea = next();
    let title = idea;
    for (let number = 2; taken.has(keyOf(title)); number++) title = `${idea} ${number}`;
    taken.add(keyOf(title));
    return title;
  });
}

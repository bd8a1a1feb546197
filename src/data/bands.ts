import { names } from './names';

const SEVERAL_PEOPLE = names`
  Accountants, Angels, Astronauts, Astronomers, Aunties, Boys, Brothers, Cartographers, Copperwolves, Darlings,
  Drivers, Druids, Fireflies, Germaines, Girls, Heroes, Kids, Kings, Lanterns, Lawyers, Liars, Librarians, Lovers,
  Mechanics, Ministers, Optimists, Pilgrims, Postmen, Prophets, Rebels, Rhymers, Romeos, Saints, Scholars, Sisters,
  Skaters, Sons, Swimmers, Thieves, Tigers, Titans, Twins, Twinz, Typists, Umpires, Wolves`;

/** Adapts a text to a name: `[is|are]` becomes "are" for a band. */
export const agreeing = (text: string, name: string): string =>
  text.replace(/\[([^|\]]+)\|([^\]]+)\]/g, isSeveralPeople(name) ? '$2' : '$1');

/**
 * Whether a name takes the plural: "The Copper Wolves open at No. 1", "Simon & Joe open", but "Deacon Knox opens", and
 * so do "The Boss" and "The Genius".
 */
export const isSeveralPeople = (name: string): boolean =>
  /^the .*[^su]s$|\S (&|and) \S/i.test(name) || SEVERAL_PEOPLE.some((people) => name.endsWith(` ${people}`));

import type { Ideas } from './choice';

const files = import.meta.glob<{ choices: Ideas }>('../src/**/feature.choices.ts', { eager: true });
const named = Object.values(files).flatMap(({ choices }) => Object.entries(choices));

/** Everything that a player can do, from all features. */
export const IDEAS: Ideas = Object.fromEntries(named);

const twice = named.find(([name, idea]) => IDEAS[name] !== idea);
if (twice) throw new Error(`Two features have a choice called "${twice[0]}"`);

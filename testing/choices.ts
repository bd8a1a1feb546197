import { Refusal } from '../src/core/refusal';
import type { Choice, Ideas } from './choice';

const files = import.meta.glob<{ choices: Ideas }>('../src/**/feature.choices.ts', { eager: true });
const named = Object.values(files).flatMap(({ choices }) => Object.entries(choices));

/** Everything that a player can do, from all features. */
export const IDEAS: Ideas = Object.fromEntries(named);

const twice = named.find(([name, idea]) => IDEAS[name] !== idea);
if (twice) throw new Error(`Two features have a choice called "${twice[0]}"`);

/** Preparing a choice may already be refused. */
export function thinkOf(name: string): Choice | undefined {
  try {
    return IDEAS[name]!() || undefined;
  } catch (thrown) {
    if (thrown instanceof Refusal) return undefined;
    throw thrown;
  }
}

/** Does it if the career allows it now. */
export async function doIt(name: string): Promise<void> {
  try {
    await thinkOf(name)?.tap();
  } catch (thrown) {
    if (!(thrown instanceof Refusal)) throw thrown;
  }
}

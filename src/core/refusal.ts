import { showToast } from './page';

/** Thrown by a rule that refuses what the player asked for. From any tap it reaches them as an error toast. */
export class Refusal extends Error {
  constructor(
    readonly title: string,
    message: string,
  ) {
    super(message);
    this.name = 'Refusal';
  }
}

/** What a rule would refuse with, for the button that leads to it. Null when nothing stands in the way. */
export function whyNot(check: () => void): string | null {
  try {
    check();
    return null;
  } catch (thrown) {
    if (thrown instanceof Refusal) return thrown.message.replace(/\.$/, '');
    throw thrown;
  }
}

/** A part of the game's script that a tap cannot do without: `await orRefuse(import('./share-song'))`. */
export async function orRefuse<Part>(part: Promise<Part>): Promise<Part> {
  try {
    return await part;
  } catch (fault) {
    console.error('A part of the game was not fetched', fault);
    throw new Refusal('Load Failed', 'The game could not be fetched. Please retry.');
  }
}

/** Ends work that began for a career which is no longer played. Nobody has to hear of it. */
export class CareerLeft extends Error {
  override name = 'CareerLeft';
}

/** Answers what was thrown on purpose. False for a real fault, which somebody should look at. */
export function answerThrown(thrown: unknown): boolean {
  if (thrown instanceof Refusal) showToast(thrown.title, thrown.message, 'error');
  return thrown instanceof Refusal || thrown instanceof CareerLeft;
}

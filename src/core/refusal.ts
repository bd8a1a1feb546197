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

/** Ends work that began for a career which is no longer played. Nobody has to hear of it. */
export class CareerLeft extends Error {
  override name = 'CareerLeft';
}

/** Answers what was thrown on purpose. False for a real fault, which somebody should look at. */
export function answerThrown(thrown: unknown): boolean {
  if (thrown instanceof Refusal) showToast(thrown.title, thrown.message, 'error');
  return thrown instanceof Refusal || thrown instanceof CareerLeft;
}

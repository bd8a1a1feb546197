/** Thrown by a rule that refuses what the player asked for. The screen shows it as an error toast. */
export class Refusal extends Error {
  constructor(
    readonly title: string,
    message: string,
  ) {
    super(message);
    this.name = 'Refusal';
  }
}

/** Thrown if a manager can't do something. The message is written for the player. */
export class Unable extends Error {
  override name = 'Unable';

  constructor(
    message: string,
    /** The task can't be repeated. */
    readonly isTooLate = false,
  ) {
    super(message);
  }
}

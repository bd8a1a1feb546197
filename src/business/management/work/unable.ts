/** Why a manager could not do something, in words for the player. */
export class Unable extends Error {
  override name = 'Unable';

  constructor(
    message: string,
    /** There is no second try. */
    readonly isTooLate = false,
  ) {
    super(message);
  }
}

/** Thrown when the catalogue can't help. The message is written for the player. */
export class CatalogueFault extends Error {
  override name = 'CatalogueFault';
}

/** No answer in time. */
export class TimedOut extends CatalogueFault {
  override name = 'TimedOut';
  constructor() {
    super('Search timed out. Try again.');
  }
}

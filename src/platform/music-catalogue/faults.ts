/** Why the catalogue did not help, in words for the player. */
export class CatalogueFault extends Error {
  override name = 'CatalogueFault';
}

/** The web has not answered in time. */
export class TimedOut extends CatalogueFault {
  override name = 'TimedOut';
  constructor() {
    super('Search timed out. Try again.');
  }
}

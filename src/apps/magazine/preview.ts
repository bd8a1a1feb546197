import { later } from '../../core/this-career';
import { whenPageIsIdle } from '../../platform/idle';

interface Drawing {
  release(): void;
}

const WAIT_MS = 70;

/**
 * Follows a design while it changes. Changes that come faster than it waits make one drawing, and of several that are
 * being drawn only the newest is shown.
 */
export function livePreview<Design, Drawn extends Drawing>(
  draw: (design: Design) => Promise<Drawn>,
  show: (drawn: Drawn) => void,
) {
  let newest = 0;
  let callOff = () => {};

  const run = async (design: Design) => {
    newest += 1;
    const mine = newest;
    try {
      const drawn = await draw(design);
      if (mine === newest) show(drawn);
      drawn.release();
    } catch (fault) {
      console.warn('Magazine preview failed', fault);
    }
  };
  return {
    follow(design: Design, isAtOnce = false): void {
      callOff();
      // Still after the screen that has just been opened for it.
      if (isAtOnce) callOff = whenPageIsIdle(() => void run(design), WAIT_MS);
      else callOff = later(WAIT_MS, () => run(design));
    },
    end(): void {
      callOff();
      newest += 1;
    },
  };
}

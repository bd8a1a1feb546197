import { later } from '../../../core/this-career';
import { whenPageIsIdle } from '../../../platform/idle';

interface Drawing {
  release(): void;
}

const WAIT_MS = 70;

/**
 * Keeps a preview up to date while the design changes. Several quick changes cause one drawing, and if several drawings
 * are under way, only the newest is shown.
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
      // Waits until the screen that was just opened is idle.
      if (isAtOnce) callOff = whenPageIsIdle(() => void run(design), WAIT_MS);
      else callOff = later(WAIT_MS, () => run(design));
    },
    end(): void {
      callOff();
      newest += 1;
    },
  };
}

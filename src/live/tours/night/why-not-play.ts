import { refuseOnBreak } from '../../../common/career-guard';
import { Refusal, whyNot } from '../../../core/refusal';
import { CrewNeedsRest, checkShow } from '../settle-show';

/** Why a date can't be played now, for the button that begins it. */
export const whyNotPlay = (id: unknown): string | null =>
  whyNot(() => {
    refuseOnBreak('performance');
    try {
      checkShow(id);
    } catch (thrown) {
      throw thrown instanceof CrewNeedsRest
        ? new Refusal(thrown.title, 'Your crew rests until next week')
        : thrown;
    }
  });

import { refuseOnBreak } from '../../../common/career-guard';
import { Refusal, whyNot } from '../../../core/refusal';
import { CrewNeedsRest, checkShow } from '../settle-show';

/** The reason why a show can't be played now, for its button. */
export const whyNotPlay = (id: unknown): string | null =>
  whyNot(() => {
    refuseOnBreak('performance');
    try {
      checkShow(id);
    } catch (thrown) {
      throw thrown instanceof CrewNeedsRest
        ? new Refusal(thrown.title, 'Your crew is resting until next week')
        : thrown;
    }
  });

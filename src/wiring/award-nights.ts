import { onSeated } from '../career/awards/night/night';
import { onAwardWon } from '../career/awards/record-win';
import { forgetMeasured } from '../career/levels/evaluate';
import { callToStage } from '../live/award-performance/evening';

/** An award night that was cut off goes on as soon as the career is open. */
onSeated.set([['the show wants them on the stage', callToStage]]);
onAwardWon.set([['the career level counts it at once', forgetMeasured]]);

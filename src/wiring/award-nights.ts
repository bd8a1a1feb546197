import { onAwardWon } from '../career/awards/record-win';
import { forgetMeasured } from '../career/levels/evaluate';

onAwardWon.set([['the career level counts it at once', forgetMeasured]]);

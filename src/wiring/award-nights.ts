/*
 * Makes an award win discard the remembered level measurements, so the next evaluation starts
 * afresh.
 */
import { onAwardWon } from '../career/awards/award-history';
import { forgetMeasured } from '../career/levels/evaluate';

onAwardWon.set([['the career level counts it at once', forgetMeasured]]);

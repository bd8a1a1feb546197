import { notBuilt } from '../core/not-built';
import { beforeRelease, onSongRecorded, onViralSample, onWorkReleased } from '../music/release/moments';
import { postSampleViralChirp } from '../music/studio/samples/sample-news';
import { cvtPrepareHeavyAction } from '../shell/performance/prepare-heavy-action';

onSongRecorded.set([["the player's own label may fund it", notBuilt('lblFundPlayerPreRelease')]]);

/** Music goes out: before it is judged, and once it is out. */
beforeRelease.set([
  ['saves leave it the phone for a moment', () => cvtPrepareHeavyAction()],
  ["the player's own label may fund it", notBuilt('lblAutoMarketPlayerRelease')],
]);
onWorkReleased.set([['its label is written down for good', notBuilt('cvtStampReleaseLabel')]]);
onViralSample.set([['everybody talks about the flip', postSampleViralChirp]]);

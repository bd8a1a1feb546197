/*
 * Connects the moments in the life of a song or album with the parts of the game that react to
 * them, from recording to release. Loading it fills each list; the music code then runs them
 * without knowing the label, the saving or the feed.
 */
import { lblAutoMarketPlayerRelease, lblFundPlayerPreRelease } from '../business/own-label/services';
import { hurrySave } from '../core/saving/changes';
import { onAlbumCompiled, onDraftDropped } from '../music/album-creator/draft';
import { dropStagedTracks, settleStagedTracks } from '../music/auto-music/staged-tracks';
import { cvtStampReleaseLabel } from '../music/catalog/release-label';
import { ownSongsOf } from '../music/catalog/tracks';
import { beforeRelease, onSongRecorded, onViralSample, onWorkReleased } from '../music/release/moments';
import { postSampleViralChirp } from '../music/studio/samples/sample-news';
import { cvtPrepareHeavyAction } from '../shell/performance/prepare-heavy-action';

onSongRecorded.set([["the player's own label may fund it", (song) => lblFundPlayerPreRelease([song])]]);

// Compiling settles the imported tracks, while dropping the draft below removes them.
onAlbumCompiled.set([
  ["the player's own label may fund it", (album) => lblFundPlayerPreRelease(ownSongsOf(album), album)],
  ['songs that were imported for it and left out are gone', settleStagedTracks],
]);
onDraftDropped.set([['songs that were imported for it are gone', dropStagedTracks]]);

/** Runs before the result of a release is worked out, and after the release. */
beforeRelease.set([
  ['the phone makes room for it', () => cvtPrepareHeavyAction()],
  ["the player's own label may fund it", lblAutoMarketPlayerRelease],
]);
// The label is stamped before the save, so the stored career already has it. The arrow keeps the
// released work from reaching `hurrySave` as an argument.
onWorkReleased.set([
  ['its label is written down for good', cvtStampReleaseLabel],
  ["it can't be taken back, so it is stored at once", () => hurrySave()],
]);
onViralSample.set([['people talk about the sample', postSampleViralChirp]]);

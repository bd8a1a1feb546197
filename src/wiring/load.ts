/*
 * Lists the steps for the stages of opening a career: its record is read, its chart world is read,
 * its pictures return, its look is applied, and it is shown. The steps run in the order of their
 * list, so moving one changes what it finds. The industry of the last career is cleared while the
 * record is read, before the new chart world is filled. Repairs come before the first drawing,
 * while slow work waits until the career is on the screen. There, `askQuestions` runs only if
 * `unreadReview()` gives null or undefined.
 */
import { liftServedSuspension } from '../apps/chirp/suspension/suspend';
import { loadVisualSettings, onCareerRead, onCareerShown, onChartWorldRead } from '../boot/load-career';
import { repairManagement } from '../business/management/repair-record';
import { returnExclusives } from '../business/merch/exclusives';
import { lblEnsure } from '../business/own-label/ensure';
import { cvtFundOwnedPreReleaseCatalog } from '../business/own-label/services';
import { resumeNight } from '../career/awards/night/show-night';
import { repairCareerEvolution } from '../career/evolution/record';
import { resumeInterview } from '../career/interviews/interview';
import { forgetStoredAvatars } from '../common/posts';
import { CHART_DATA } from '../core/chart-world';
import { imagesRestored } from '../core/images/put-pictures-back';
import { compressOversizedImagesInSave } from '../core/saving/picture-intake';
import { forgetOldForms } from '../core/unfinished';
import { ensureCinema } from '../life/cinema/record';
import { markLife } from '../life/death/past-life';
import { mournInmate } from '../life/jail/sentence';
import { returnConcertFee } from '../live/concerts/plan';
import { creditJointArtists } from '../music/album-creator/joint-artists';
import { keepOlderCovers } from '../music/auto-music/older-covers';
import { dropStagedTracks, setStagedTracksAside } from '../music/auto-music/staged-tracks';
import { repairCompilationSongOwnership } from '../music/catalog/ownership';
import { shortenAllAwards } from '../music/certifications/earlier-awards';
import { cvtRepairReleaseTimeline } from '../music/release/release-date';
import { welcomeWaitingGuests } from '../music/studio/draft';
import { applyLanguage } from '../shell/language/apply-language';
import { applyCareerMarks, forgetRetiredLooks } from '../shell/look/career-look';
import { applyHolidays } from '../shell/look/holidays';
import { applyCareerTheme } from '../shell/look/themes';
import { applyTypography, settleFont } from '../shell/look/typography';
import { tellUnread } from '../shell/overlays/tell-for-sure';
import { goOnReading } from '../sim/week/end-of-week';
import { unreadReview } from '../sim/week/unread-review';
import { checkPendingTransfers } from '../tools/member/wires/wires';
import { tellFacesApart } from '../world/artists/faces';
import { applyNpcEdits, gatherArtists, syncNpcArtistUniverse } from '../world/artists/universe';
import { ensureChartPools, resetChartWorld } from '../world/charts/build-world';
import { tellOlderCoversApart } from '../world/charts/covers';
import { recallOwnRanks } from '../world/charts/release-standing';
import { rebalanceNPCChartData } from '../world/charts/repair-world';
import { askQuestions } from './questions';

/** Runs when a career is in memory, before anything is drawn. */
onCareerRead.set([
  ['its language comes while the rest of it is read', applyLanguage],
  ['the life has a mark for its grave', markLife],
  ['forms of earlier versions are forgotten', forgetOldForms],
  ['guests who agreed in an earlier version wait for the next song', welcomeWaitingGuests],
  ['the industry of the last career is forgotten', resetChartWorld],
  ['the player keeps their places on the Artist 100', recallOwnRanks],
  ['old plaques take little room', shortenAllAwards],
  ['songs of an album on its way wait with it', setStagedTracksAside],
  ['songs return from compilations', repairCompilationSongOwnership],
  ['artists who were paid to share an album are on it', creditJointArtists],
  ['releases never lie in the future, and keep the label they came out on', cvtRepairReleaseTimeline],
  ["the player's label is complete", lblEnsure],
  ['it pays for the hype of what waits', cvtFundOwnedPreReleaseCatalog],
  ['a manager of an older game waits for a new contract', repairManagement],
  ['a suspension that was served is over', liftServedSuspension],
  ["the artist's story goes on", repairCareerEvolution],
  ['films of older versions are complete', ensureCinema],
  ['songs whose record is gone are in the vault again', returnExclusives],
  ['an interview that the game has cut off can begin again', resumeInterview],
]);

/** Runs when the chart world of the career is loaded. */
onChartWorldRead.set([
  ['artists join the industry', gatherArtists],
  ['artists have different faces', tellFacesApart],
  ['artists are as the player edited them', applyNpcEdits],
  ['figures suit the artists', rebalanceNPCChartData],
  ['neighbours on a chart have different covers', tellOlderCoversApart],
  ['every artist of the industry is there', syncNpcArtistUniverse],
  ['an empty world is filled', () => CHART_DATA.songs.length === 0 && ensureChartPools()],
]);

// Pictures come back separately from the rest of the career. The edits of artists were already
// applied when the chart world was read, and they are applied once more here so that their
// pictures show. The step gets what has been restored and does nothing if that holds no
// `npcEdits`. The avatars kept with the posts are forgotten in either case, so the posts take the
// current one.
imagesRestored.set([
  ['edited artists have their pictures', ({ npcEdits }) => npcEdits && applyNpcEdits()],
  ["the player's posts show the current avatar", forgetStoredAvatars],
]);

/** Applies the look that the career has chosen. */
loadVisualSettings.set([
  ['looks that the game no longer has are forgotten', forgetRetiredLooks],
  ['a career without a font gets the designed one', settleFont],
  ['colours', applyCareerTheme],
  ['language', applyLanguage],
  ['holiday decoration', applyHolidays],
  ['gold and other marks', applyCareerMarks],
  ['font and text size', applyTypography],
]);

/** Runs after the career has appeared on the screen, for work that can wait. */
onCareerShown.set([
  ['an artist who died in prison stays dead', mournInmate],
  ["the week's review is still unread", goOnReading],
  ['an award night that the game has cut off goes on', resumeNight],
  // If the player still reads the review, this is done when they close it.
  ['what still waits for an answer is asked again', () => unreadReview() ?? askQuestions()],
  ["cards that the player hasn't read open again", tellUnread],
  ['a concert that the game has cut off is paid back', returnConcertFee],
  ['money from other careers arrives', checkPendingTransfers],
  ['imported songs without an album are dropped', dropStagedTracks],
  ['covers of earlier imports are kept', keepOlderCovers],
  ['photos that are far too large shrink', () => setTimeout(compressOversizedImagesInSave, 4_000)],
]);

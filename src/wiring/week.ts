/*
 * Joins the subsystems to the weekly simulation by filling its lists of steps, from the tap on
 * Next Week to the closed review, with separate lists for a week in prison. It works by being
 * imported and exports nothing. An entry is a pair of a description and a function, and the steps
 * work on the shared career, so a step may depend on what an earlier one left there. An arrow can
 * add a condition: `chance(0.3)` offers an interview in about 3 of 10 weeks, and
 * `disableNPCChirps` skips the news of the player.
 */
import './award-nights';
import { cvtPublishDueChirps } from '../apps/chirp/compose/schedule';
import { forgetOldPosts } from '../apps/chirp/forget-posts';
import { readChirp } from '../apps/chirp/its-week';
import { liftServedSuspension } from '../apps/chirp/suspension/suspend';
import { postWeeklyChartsToChirp } from '../apps/chirp/voices/chart-posts';
import { generateWeeklyXContent } from '../apps/chirp/voices/weekly-content';
import { followOnClipTok, watchClips } from '../apps/cliptok/its-week';
import { likeOnInstapic } from '../apps/instapic/its-week';
import { generatePlayerStoryNews } from '../apps/news/desk/player-news';
import { generateWorldNews } from '../apps/news/desk/world-news';
import { subscribe, watchVideos } from '../apps/vidtube/its-week';
import { publishVideos } from '../apps/vidtube/making/publish';
import { wrapUpYear } from '../apps/wrapped/its-year';
import { createReview } from '../apps/zezeziz/reviews/review-work';
import { mogulCaptureTimelineSnapshot } from '../boot/timeline/capture';
import { processStockMarket } from '../business/exchange/market-week';
import { processLabelApprovals } from '../business/labels/answers';
import { processMateApprovals } from '../business/labels/mates/sign-off';
import { _processWeeklyLabelEvents } from '../business/labels/week-events';
import { cvtManagerWeek } from '../business/management/manager-week';
import { sellMerch } from '../business/merch/sell-merch';
import { processLabelEconomics } from '../business/own-label/week';
import { askOwner } from '../business/ventures/decisions';
import { processInvestments } from '../business/ventures/weekly-profit';
import { getPlayerAwardWinCount } from '../career/awards/award-history';
import { judgeAbsentee, openAwardSeasons } from '../career/awards/seasons';
import { cvtProcessCareerEvolutionWeek } from '../career/evolution/evolution-week';
import { generateInterviewRequest } from '../career/interviews/request';
import { awardWeekOfYear } from '../core/award-year';
import { chance, pick } from '../core/chance';
import { state } from '../core/state';
import { processNetwatchRevenue } from '../life/cinema/netwatch';
import { showPremiere } from '../life/cinema/release';
import { advanceCinemaWeek } from '../life/cinema/shoot';
import { triggerDeathSequence } from '../life/death/death';
import { triggerEventInvite } from '../life/events/invitations';
import { triggerPoliceEncounter } from '../life/jail/raid';
import { afterWeekInside, onWeekInside } from '../life/jail/sentence';
import { processJailWeek } from '../life/jail/serving';
import { generateWeeklyJobs } from '../life/jobs/jobs';
import { beginEvening, cvtStartAwardNightSequence, missEvening } from '../live/award-performance/evening';
import { beginDueNight } from '../live/festivals/night/night';
import { fesWeeklyTick } from '../live/festivals/season';
import { cvtTourAutoWeek } from '../live/tours/auto-run';
import { cvtTourSellWeek } from '../live/tours/sell-week';
import { countRosterStreams } from '../music/album-creator/label-album/roster-streams';
import { repairTrackLists } from '../music/catalog/track-order';
import { checkCertifications } from '../music/certifications/check-certifications';
import { syncItunesSalesFromStreams } from '../music/downloads/weekly-sales';
import { checkLeaks } from '../music/leaks/check-leaks';
import { cvtProcessFocusTracks } from '../music/promotion/album-radio/focus';
import { cvtProcessViralCampaignWeek } from '../music/promotion/campaigns/campaign-week';
import { releaseScheduledProjects } from '../music/release/album/plan-album';
import { growPresaveCounts } from '../music/release/album/pre-saves';
import { postponeReleases, tellOfHeldReleases } from '../music/release/held';
import { releaseScheduledSingles } from '../music/release/plan-single';
import { cvtRepairReleaseTimeline } from '../music/release/release-date';
import { checkUnclearedSamples } from '../music/studio/samples/uncleared-samples';
import { appsPublish, appsWeek } from '../sim/week/apps-week';
import { checkRandomEvents, printFillerNews, reviewRecentSong } from '../sim/week/chance-events';
import { onSummaryClosed, onSummaryShown } from '../sim/week/end-of-week';
import { setNeighbours } from '../sim/week/neighbours';
import { afterNextWeek } from '../sim/week/next-week';
import { beforeNextWeek } from '../sim/week/play-week';
import { lateWeeklyHooks, weeklyHooks } from '../sim/week/weekly-hooks';
import { mogulRunBlueprintCampaigns } from '../tools/campaigns/run-campaigns';
import { getForceHitWeeklyTarget } from '../tools/member/forced-hits/momentum';
import { FAKE_ARTISTS } from '../world/artists/pool';
import { onChartsPrinted, updateCharts } from '../world/charts/weekly-charts';
import { askQuestions } from './questions';

/** Runs when the player taps Next Week, while it is still the old week. */
beforeNextWeek.set([
  ['albums list the songs that belong to them', repairTrackLists],
  ['the player can come back to this week', mogulCaptureTimelineSnapshot],
  ['planned posts go out', cvtPublishDueChirps],
  ['focus tracks are lifted', cvtProcessFocusTracks],
  ['paid campaigns run', mogulRunBlueprintCampaigns],
]);

/** Runs while the player reads the weekly review. */
afterNextWeek.set([['posts planned for the new week go out', cvtPublishDueChirps]]);

/** Connects the subsystems that the weekly simulation calls. */
setNeighbours({
  cvtRepairReleaseTimeline,
  cvtProcessViralCampaignWeek,
  cvtTourSellWeek,
  cvtTourAutoWeek,
  checkLeaks,
  getPlayerAwardWinCount,
  getForceHitWeeklyTarget,
  _processWeeklyLabelEvents,
  triggerEventInvite,
  processJailWeek,
  triggerDeathSequence,
  triggerPoliceEncounter,
  // Draws a new name at each call. If the pool has nothing to pick from, `pick` yields no name and
  // the fallback steps in, so the simulation gets a text to print either way. The other neighbours
  // are passed on as they are, under the names by which the simulation calls them, so renaming one
  // of those functions also changes its key here.
  inventedArtist: () => pick(FAKE_ARTISTS) ?? 'Somebody New',
  createReview,
  sellMerch,
});

// Bringing out planned videos has a list of its own, apart from `appsWeek` below, where people
// subscribe, follow and watch. A step that publishes something planned belongs here, and a step in
// which people react to it belongs there.
appsPublish.set([['planned videos come out', publishVideos]]);

/**
 * Runs after all songs and albums have been counted. Keep the order: ClipTok comes first, because other apps react to
 * what goes viral there.
 */
appsWeek.set([
  ['VidTube is subscribed to', subscribe],
  ['ClipTok follows', followOnClipTok],
  ['Chirp follows and reads', readChirp],
  ['Chirp forgets old posts', forgetOldPosts],
  ['videos are watched', watchVideos],
  ['clips are watched', watchClips],
  ['Instapic follows and likes', likeOnInstapic],
]);

/** Runs after the week has been counted and the date has moved on. */
weeklyHooks.set([
  ['label mates answer', processMateApprovals],
  ['people save albums ahead', growPresaveCounts],
  ['jobs are on offer', generateWeeklyJobs],
  ['a suspension that was served ends', liftServedSuspension],
  ['other artists post', generateWeeklyXContent],
  ['music is certified', checkCertifications],
  ['a quiet week has some news', printFillerNews],
  ['people read a review', reviewRecentSong],
  ['planned singles come out', releaseScheduledSingles],
  ['planned albums come out', releaseScheduledProjects],
  ['the charts are printed', updateCharts],
  ["what others made for the label's albums is streamed", countRosterStreams],
  ['films go on', advanceCinemaWeek],
  ['shares are traded', processStockMarket],
  ['businesses earn', processInvestments],
  ['films earn', processNetwatchRevenue],
  ["the player's label has its week", processLabelEconomics],
  ['news of the player', () => state.settings.disableNPCChirps || generatePlayerStoryNews()],
  ['news of the world', generateWorldNews],
  ['invitations and requests arrive', checkRandomEvents],
  ['samples that were never cleared are found', checkUnclearedSamples],
  ['songs sell on iMusic', syncItunesSalesFromStreams],
  ['an interview is offered', () => chance(0.3) && generateInterviewRequest()],
]);
// These steps have a list apart from `weeklyHooks`, so moving one between the two changes when it
// runs and not just its place. The festivals need the second argument that the hooks are given and
// ignore the first, hence the arrow. The award seasons get the week of the year worked out when
// the step runs; computed outside the arrow, it would stay at the week in which the game was
// loaded. The seasons move on before the player is called to an award night, so keep those two in
// this order.
lateWeeklyHooks.set([
  ['festivals open, decide and print their posters', (_, since) => fesWeeklyTick(since)],
  ['the manager works', cvtManagerWeek],
  ['award seasons move on', () => openAwardSeasons(awardWeekOfYear())],
  ['the player is called to an award night', cvtStartAwardNightSequence],
  ['the label decides', processLabelApprovals],
  ['the player hears of releases that are held back', tellOfHeldReleases],
  ['the career evolves', cvtProcessCareerEvolutionWeek],
  ['the year is looked back on', wrapUpYear],
]);

/** Runs while the player reads the weekly review. */
onSummaryShown.set([
  ['a business asks its owner', askOwner],
  ['an award night begins', beginEvening],
]);

/** Runs after the player has read the weekly review. Each event waits until the last one is over. */
onSummaryClosed.set([
  ['what waits for an answer is asked', askQuestions],
  ['a new film has its premiere', showPremiere],
  ['a festival night that is due begins', beginDueNight],
]);

/** Runs when the charts of a new week are ready. */
onChartsPrinted.set([['the chart accounts post them', postWeeklyChartsToChirp]]);

/** The world doesn't wait for an artist in prison. Everything else of the career stands still there. */
onWeekInside.set([
  ['award juries decide without the artist', judgeAbsentee],
  ['an award night is missed', missEvening],
]);

// While the artist is inside, the steps in `weeklyHooks` that bring out planned singles and albums
// have their counterpart here: the releases are postponed instead. `liftServedSuspension` stands
// in both lists, so that a Chirp suspension can also end during a sentence. A new weekly step that
// must go on in prison has to be added to one of the two prison lists as well, or the sentence
// holds it up.
afterWeekInside.set([
  ['releases wait for the artist', postponeReleases],
  ['a suspension that was served ends', liftServedSuspension],
]);

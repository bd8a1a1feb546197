import { playsByItself } from '../../common/automatic-tour';
import { cvtCareerActionAllowed } from '../../common/career-guard';
import { book } from '../../common/ledger';
import { uniform } from '../../core/chance';
import { formatCompact } from '../../core/format';
import { open, showToast } from '../../core/page';
import { isGone } from '../../core/record/is-it-out';
import type { Song } from '../../core/record/song';
import type { RadioRotation } from '../../core/record/song-promotion';
import { isDue, isPending } from '../../core/record/tour-stop';
import { state } from '../../core/state';
import { getGameDateString } from '../../core/today';
import { stationWith, weeklyPlays } from '../../data/radio-stations';
import { sentence } from '../../i18n/sentence';
import { type EventKind, log, type Week } from './week';

/** Below this balance, the most expensive possession is sold for less than half of its price. */
const DEEPEST_DEBT = -10_000;
const FORCED_SALE = 0.4;

/** Pays for houses, cars and the like. Paid before this week's income arrives. */
export function payUpkeep(week: Week): void {
  if (state.assets.length === 0) return;
  const upkeep = state.assets.reduce((sum, asset) => sum + (asset.upkeep || 0), 0);
  if (upkeep > 0) {
    state.cash -= upkeep;
    log(week, 'cost', `Lifestyle Upkeep: -$${formatCompact(upkeep)}`);
    book('Lifestyle', -upkeep);
  }
  if (state.cash < DEEPEST_DEBT) repossess(week);
  else if (state.cash < 0) {
    showToast('Warning', 'Negative Balance! Sell assets or you will lose them.', 'error');
  }
}

function repossess(week: Week): void {
  const [dearest, ...kept] = [...state.assets].sort((a, b) => b.price - a.price);
  if (!dearest) return;
  const value = Math.floor(dearest.price * FORCED_SALE);
  state.assets = kept;
  state.cash += value;
  open('assetSeized', { name: dearest.name, value });
  week.weeklyEventsLog.push({
    kind: 'severe',
    strong: true,
    parts: [sentence`REPO: Lost ${dearest.name} due to debt.`],
  });
}

export function work(week: Week): void {
  doJob(week);
  tour(week);
  for (const song of state.songs) {
    if (song.radioRotation) playOnAir(song, song.radioRotation);
  }
}

function doJob(week: Week): void {
  const { job } = state;
  week.jobIncome = 0;
  if (!job) return;
  // Older jobs store their wage under another name.
  const { pay, salary } = job as { pay?: number; salary?: number };
  week.jobIncome = job.wage || pay || salary || 0;
  job.weeksLeft -= 1;
  job.earned = (job.earned || 0) + week.jobIncome;
  log(week, 'info', sentence`Job Income (${job.name}): +$${formatCompact(week.jobIncome)}`);
  if (job.weeksLeft > 0) return;
  log(week, 'good', sentence`✅ Job Complete: ${job.name} — Final payment received!`);
  state.jobHistory.push({ name: job.name, date: getGameDateString(), totalEarned: job.earned });
  state.job = null;
}

function tour(week: Week): void {
  const { tour } = state;
  if (!tour) {
    state.tour = { active: false, cooldown: 0, log: [] };
    return;
  }
  const tell = (kind: EventKind, text: string) =>
    week.weeklyEventsLog.push({ kind, parts: [text], leadsTo: () => open('touring') });
  if (tour.active && tour.phase === 'selling') {
    tour.weeksSelling += 1;
    tell('info', sentence`Tour tickets are selling (Week ${tour.weeksSelling})...`);
    // The player reads this in the new week. No show is played before they begin, not even by an automatic tour.
    const canPlay = cvtCareerActionAllowed('performance', true);
    if (canPlay && tour.schedule.some((stop) => isDue(stop, state.week + 1))) {
      tell('caution', 'Shows are due. Begin performances.');
    }
  } else if (tour.active) {
    const wasOnStage = tour.showsThisWeek > 0;
    tour.week += 1;
    tour.showsThisWeek = 0;
    if (tour.schedule.some((stop) => isDue(stop, state.week))) {
      if (!tour.autoRun) {
        tell(
          'caution',
          tour.morale > 0 ? 'Due shows are waiting. Crew morale dropped.' : 'Due shows are waiting.',
        );
        tour.morale = Math.max(0, tour.morale - 10);
      }
    } else if (tour.schedule.some(isPending)) {
      // An automatic tour plays the shows of the new week before the player reads about the old one.
      const next = state.week + 1;
      const playsAtOnce = playsByItself(tour, next) && tour.schedule.some((stop) => isDue(stop, next));
      if (!wasOnStage && !playsAtOnce) {
        tell('plain', 'Tour rest / travel week. Upcoming dates remain scheduled.');
      }
    } else tell('plain', 'Tour finished! Click Complete on dashboard.');
  }
  // The crew needs some weeks off after a tour.
  if (tour.cooldown) tour.cooldown = Math.max(0, tour.cooldown - 1);
}

/** Radio plays earn nothing and don't count as streams, but they make a song better known. */
function playOnAir(song: Song, rotation: RadioRotation): void {
  // Stations stop playing a song that was taken down.
  if (isGone(song)) {
    song.radioRotation = null;
    return;
  }
  const station = stationWith(rotation.id);
  if (!station) return;
  const plays = Math.floor(weeklyPlays(station, rotation.level) * uniform(0.8, 1.2));
  song.streams += plays;
  song.weeklyStreams += plays;
  song.platStreams.spotify += Math.floor(plays * 0.5);
  song.platStreams.apple += Math.floor(plays * 0.3);
  rotation.weeksLeft -= 1;
  if (rotation.weeksLeft <= 0) song.radioRotation = null;
}

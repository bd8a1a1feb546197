import { printStory } from '../../common/news';
import { addPostToFeed } from '../../common/posts';
import { monthAndYear } from '../../core/calendar';
import { chance, pick, uniform, whole } from '../../core/chance';
import { CHART_DATA } from '../../core/chart-world';
import { showToast } from '../../core/page';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { isOwnSingle, recentSingles } from '../../sim/model/recent-singles';
import { beforeRelease, onViralSample, onWorkReleased } from './moments';
import { OUTCOMES, type Outcome, rollOutcome } from './outcome';
import { type Launch, project, withinReach } from './projected-debut';

const OUTCOME_LUCK: Record<Outcome, readonly [from: number, to: number]> = {
  flop: [0.2, 0.6],
  normal: [0.7, 1.3],
  hit: [1.8, 3.4],
  mega_hit: [3, 5.5],
};

/**
 * Takes a song to the public. Whether it may is up to the caller, and so is asking for a save. The release week itself
 * counts no streams: the next week counts the projected debut, once.
 */
export function releaseSongInternal(song: Song): void {
  song.artistFansAtRelease ??= Math.max(0, state.fans);
  beforeRelease.run([song], null);
  song.hypeAtRelease = song.promotionBudget;
  Object.assign(song, {
    status: 'released',
    releasedWeek: state.week,
    releaseDate: monthAndYear(state.date),
    releaseYear: state.date.getFullYear(),
  });
  onWorkReleased.run(song);

  const launch = project(song, rollOutcome(song));
  announce(song);
  punishSpam(launch, song);
  punishSilence(launch);
  launch.debut *= uniform(...OUTCOME_LUCK[launch.outcome]);
  const isHit = launch.outcome === 'hit' || launch.outcome === 'mega_hit';
  song.destinyFactor = uniform(0.6, 1) + (isHit ? uniform(0, 0.6) : 0);

  Object.assign(song, {
    debutStreams: withinReach(launch, song),
    platStreams: { spotify: 0, apple: 0, soundcloud: 0, youtube: 0, tidal: 0, pulse: 0 },
    streams: 0,
    weeklyStreams: 0,
    pendingDebut: true,
    hasDigital: true,
    // What it has become shows after four weeks.
    releaseEvent: 'normal',
  });
  meetRival(launch, song);
  react(launch.outcome, song);
  if (song.sampleViral) onViralSample.run(song);
}

function announce({ title, collabs, coverArt }: Song): void {
  const guests = collabs.length > 0 ? ` ft. ${collabs.map(({ name }) => name).join(', ')}` : '';
  printStory({
    headline: `"${title}"${guests} — New Release`,
    body: `"${title}" is officially out. Its performance tag will be assessed after four tracking weeks.`,
    colorBorder: 'border-blue-500',
    icon: 'fas fa-compact-disc',
    source: state.name,
    isPlayer: true,
    coverArt,
  });
}

/** Singles that come too fast drown one another. */
function punishSpam(launch: Launch, song: Song): void {
  if (!isOwnSingle(song) || recentSingles().filter((other) => other !== song).length < 3) return;
  launch.outcome = song.quality < 70 ? 'flop' : 'normal';
  launch.debut *= song.quality < 70 ? 0.1 : 0.4;
  showToast('⚠️ Spam Penalty', 'Too many drops too fast. Algorithm shadowbanned.', 'error');
}

/** Who was away for years is forgotten at first. */
function punishSilence(launch: Launch): void {
  if (state.ghostPenaltySongs <= 0) return;
  launch.outcome = 'flop';
  launch.debut *= 0.35;
  state.ghostPenaltySongs -= 1;
  if (state.ghostPenaltySongs > 0) return;
  showToast('Career Cold ❄️', 'Fans drifted while you were away. Keep posting to warm back up.', 'error');
}

/** Sometimes a bigger name comes out on the same day. */
function meetRival(launch: Launch, song: Song): void {
  const rivals = CHART_DATA.artists.filter(
    ({ isPlayer, buzz }) => !isPlayer && (buzz ?? 0) > 1.5 * state.buzz,
  );
  if (rivals.length === 0 || !chance(0.18)) return;
  const rival = pick(rivals.slice(0, 5))?.name || 'a major artist';
  launch.outcome = OUTCOMES[Math.max(0, OUTCOMES.indexOf(launch.outcome) - 1)]!;
  song.releaseEvent = launch.outcome === 'flop' ? 'normal' : launch.outcome;
  song.debutStreams = Math.floor(song.debutStreams * 0.45);
  song.rivalDropped = rival;
  showToast('💀 Bad Timing', `${rival} dropped the same day. You're being overshadowed.`, 'error');
}

function react(outcome: Outcome, { title, rivalDropped: rival }: Song): void {
  const artist = state.name;
  if (outcome === 'mega_hit' || outcome === 'hit') {
    const thanks = outcome === 'hit' ? 'Thank you for listening.' : "Let's see where it goes.";
    state.buzz += outcome === 'hit' ? 25 : 80;
    addPostToFeed(artist, `"${title}" is out now. ${thanks}`);
    showToast('New Release', 'First-week streams will show how the song opens.', 'info');
  } else if (outcome === 'flop' && rival) {
    showToast('Bad Timing', `"${title}" faces competition from ${rival}.`, 'error');
    const remarks = [
      `ngl "${title}" woulda been bigger if ${rival} didn't drop the same day 😭`,
      `${rival} really said let me end ${artist}'s week 💀`,
      `${artist} has the worst timing omg. ${rival} ate up all the streams`,
      `bad week to drop fr. ${rival} campaign is everywhere rn`,
    ] as const;
    addPostToFeed(`ChirpUser_${whole(0, 9_998)}`, pick(remarks));
  } else if (outcome === 'flop') {
    showToast('New Release', 'Performance is assessed after four tracking weeks.', 'info');
  }
}

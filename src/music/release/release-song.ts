/*
 * Brings a song out and settles how its first week will go. The song is first marked as released
 * and announced, then a launch is rolled, and its effects go to the song and to the artist's buzz.
 * A rival can still lower the result before the artist and the feed react to it. The steps share
 * the song, the global state and the launch object, all changed in place, so their order matters.
 */
import { printStory } from '../../common/news';
import { addPostToFeed } from '../../common/posts';
import { monthAndYear } from '../../core/calendar';
import { pick, whole } from '../../core/chance';
import { showToast } from '../../core/page';
import type { Song } from '../../core/record/song';
import { noStreams } from '../../core/record/streams';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { beforeRelease, onViralSample, onWorkReleased } from './moments';
import { OUTCOMES, type Outcome } from './outcome';
import { BESIDE_RIVAL, type Launch, rollLaunch, rollRival } from './projected-debut';
import { streamsBeforeRelease } from './streams-before';

/**
 * Releases a song. The caller must have checked that this is allowed, and has to save. The release week has no streams;
 * the debut is counted in the next week.
 */
export function releaseSongInternal(song: Song): void {
  bringOut(song);
  const launch = rollLaunch(song);
  state.buzz += launch.buzz;
  if (launch.isSpam) {
    showToast('⚠️ Spam Penalty', 'Too many drops too fast. Algorithm shadowbanned.', 'error');
  }
  if (launch.isCold) warmUp();
  if (launch.isViralFlip) song.sampleViral = true;

  // This has to come before meetRival, which scales the stored debut and may replace the event.
  Object.assign(song, {
    destinyFactor: launch.destiny,
    debutStreams: launch.debut,
    // The real result is only known after four weeks.
    releaseEvent: 'normal',
  });
  // The reaction comes second because it reads the lowered outcome and the rival's name.
  meetRival(launch, song);
  react(launch.outcome, song);
  if (song.sampleViral) onViralSample.run(song);
}

/** Makes the song available and announces it, without deciding how it will do. */
export function bringOut(song: Song): void {
  // A number that is already there stays, even 0. A negative count of fans is stored as 0.
  song.artistFansAtRelease ??= Math.max(0, state.fans);
  // These handlers run while the song still has its old status and streams.
  beforeRelease.run([song], null);
  // Earlier streams are replaced: a song on two Pulse playlists starts with 2 × 60,000 = 120,000,
  // one on none with 0.
  Object.assign(song, {
    status: 'released',
    releasedWeek: state.week,
    releaseDate: monthAndYear(state.date),
    releaseYear: state.date.getFullYear(),
    // Every single sells downloads.
    hasDigital: true,
    platStreams: noStreams(),
    streams: streamsBeforeRelease(song),
    weeklyStreams: 0,
    pendingDebut: true,
  });
  onWorkReleased.run(song);
  announce(song);
}

function announce({ title, collabs, coverArt }: Song): void {
  const guests = collabs.length > 0 ? ` ft. ${collabs.map(({ name }) => name).join(', ')}` : '';
  printStory({
    headline: sentence`"${title}"${guests} — New Release`,
    body: sentence`"${title}" is officially out. Its performance tag will be assessed after four tracking weeks.`,
    colorBorder: 'border-blue-500',
    icon: 'fas fa-compact-disc',
    source: state.name,
    isPlayer: true,
    coverArt,
  });
}

/** After a long silence, the next releases flop. This counts them down. */
function warmUp(): void {
  // From 2 the counter drops to 1 and nothing is shown. From 1 it drops to 0, and the message
  // appears with this last cold release.
  state.ghostPenaltySongs -= 1;
  if (state.ghostPenaltySongs > 0) return;
  showToast('Career Cold ❄️', 'Fans drifted while you were away. Keep posting to warm back up.', 'error');
}

function meetRival(launch: Launch, song: Song): void {
  const rival = rollRival();
  if (!rival) return;
  // The first outcome in the list has none below it: index -1 gives undefined, so outcome and
  // event stay, but the streams still shrink.
  const lower = OUTCOMES[OUTCOMES.indexOf(launch.outcome) - 1];
  if (lower) song.releaseEvent = launch.outcome = lower;
  song.debutStreams = Math.floor(song.debutStreams * BESIDE_RIVAL);
  song.rivalDropped = rival;
  showToast('💀 Bad Timing', sentence`${rival} dropped the same day. You're being overshadowed.`, 'error');
}

/**
 * An outcome other than a hit, a mega hit or a flop passes without buzz, post or message.
 */
function react(outcome: Outcome, { title, rivalDropped: rival }: Song): void {
  const artist = state.name;
  if (outcome === 'mega_hit' || outcome === 'hit') {
    const thanks = outcome === 'hit' ? 'Thank you for listening.' : "Let's see where it goes.";
    state.buzz += outcome === 'hit' ? 25 : 80;
    addPostToFeed(artist, sentence`"${title}" is out now. ${thanks}`);
    showToast('New Release', 'First-week streams will show how the song opens.', 'info');
  } else if (outcome === 'flop' && rival) {
    showToast('Bad Timing', sentence`"${title}" faces competition from ${rival}.`, 'error');
    const remarks = [
      sentence`ngl "${title}" woulda been bigger if ${rival} didn't drop the same day 😭`,
      sentence`${rival} really said let me end ${artist}'s week 💀`,
      sentence`${artist} has the worst timing omg. ${rival} ate up all the streams`,
      sentence`bad week to drop fr. ${rival} campaign is everywhere rn`,
    ] as const;
    addPostToFeed(`ChirpUser_${whole(0, 9_998)}`, pick(remarks));
  } else if (outcome === 'flop') {
    showToast('New Release', 'Performance is assessed after four tracking weeks.', 'info');
  }
}

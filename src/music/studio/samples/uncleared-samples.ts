/*
 * Looks for released songs with uncleared samples, lets chance decide which are discovered, and
 * pulls those. Pulling a song logs the loss, delists it, takes damages from the player's cash, and
 * sends a letter, news and a toast. The songs are collected before the first is pulled, and the
 * game is saved once after the last.
 */
import { sendMail } from '../../../common/mail';
import { charge } from '../../../common/price';
import { chance } from '../../../core/chance';
import { formatCompact, formatMoney } from '../../../core/format';
import { count } from '../../../core/numbers';
import { open, saveGame, showToast } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import { releaseWeekOf } from '../../../core/record/release';
import type { Song } from '../../../core/record/song';
import type { SampleInfo } from '../../../core/record/song-credits';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import type { WeeklyEventLog } from '../../../sim/week/week';
import { usesUnclearedSample } from '../../catalog/gone';
import { reportTakedown } from './sample-news';

/**
 * A song whose sampleData is known to be there. isAtRisk narrows to this type, so pullSong can
 * read the sample without checking again.
 */
type SampledSong = Song & { sampleData: SampleInfo };

/** Once a week, owners of uncleared samples may discover them. */
export function checkUnclearedSamples(log: WeeklyEventLog): void {
  const found = state.songs
    .filter(isAtRisk)
    .filter((song) => chance(riskOf(state.week - releaseWeekOf(song))));
  // Without a discovery nothing has changed, so there is nothing to save.
  if (found.length === 0) return;
  for (const song of found) pullSong(song, log);
  saveGame();
}

const isAtRisk = (song: Song): song is SampledSong => isReleased(song) && usesUnclearedSample(song);

/** The chance of discovery in a week. It grows with the age of the song, and is 0 in the first week. */
const riskOf = (weeksOut: number): number => (weeksOut < 1 ? 0 : Math.min(0.85, 0.3 + 0.07 * weeksOut));

/** The review counts the money of the song's last week, but not its streams. */
const lossOf = ({ title, weeklyStreams }: Song): string =>
  weeklyStreams > 1
    ? sentence`Lost "${title}" over an uncleared sample. Its ${formatCompact(weeklyStreams)} streams aren't counted this week.`
    : sentence`Lost "${title}" over an uncleared sample.`;

/**
 * The log entry has to come first, because its text quotes the weekly streams that are set to 0 a
 * few lines later.
 */
function pullSong(song: SampledSong, log: WeeklyEventLog): void {
  log.push({
    kind: 'severe',
    parts: [lossOf(song)],
    leadsTo: () => open('showSongDetails', { id: song.id }),
  });
  song.sampleSuiteFired = true;
  // Being delisted also takes the song out of isAtRisk, so a later check doesn't pull it or charge
  // for it twice.
  song.status = 'delisted';
  song.weeklyStreams = 0;

  const { songTitle, artistName, streams } = song.sampleData;
  // A sample with 1,000,000 streams costs 10,000 + 5,000 = 15,000. If the stream count comes out
  // as 0, 100,000 is used instead, which gives 10,500.
  const damages = Math.floor(10_000 + 0.005 * (count(streams) || 100_000));
  // Takes no more than the player has, and nothing from one in debt: with 4,000 in cash, damages
  // of 15,000 become 4,000. The letter below names this amount, not the full damages.
  const taken = Math.min(damages, Math.max(0, state.cash));
  charge({ cash: taken, bookedAs: 'Fines', of: song.title });

  sendMail('legal', {
    sender: 'Label Legal Team',
    subject: sentence`URGENT: "${song.title}" — Copyright Strike & Takedown`,
    body: sentence`Your track "${song.title}" has been identified as containing an uncleared sample from "${songTitle}" by ${artistName}. The song has been withheld and removed from all streaming platforms immediately. A copyright claim has been filed and ${formatMoney(taken)} has been deducted from your account to cover initial legal damages. You may still owe additional costs depending on the rights holder. Always clear your samples before release.`,
  });
  reportTakedown(song);
  showToast('Song Removed', sentence`"${song.title}" pulled from all platforms — uncleared sample.`, 'error');
}

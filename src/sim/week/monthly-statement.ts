/*
 * Adds up a month of streaming and social income and mails it as a summary, without changing the
 * cash. The streams come from each released song's monthly counts, two of the social amounts from
 * `state`, and the other two from the caller. Nothing here resets those monthly figures, so they
 * must still hold the whole month when `sendStatement` runs.
 */
import { sendMail } from '../../common/mail';
import { monthInFull } from '../../core/calendar';
import { formatMoney } from '../../core/format';
import type { LabelDeal } from '../../core/record/business';
import type { MonthlyStatement, StreamingSource } from '../../core/record/mail';
import { noStreams, type PlatformStreams } from '../../core/record/streams';
import { releasedSongs } from '../../core/released-songs';
import { state } from '../../core/state';
import { MODEL_CONFIG } from '../model/model-config.data';

const { PLATFORM_RATES } = MODEL_CONFIG;

/** Sends a summary of the past month. The money itself was paid week by week. */
export function sendStatement({ chirp, insta }: Record<'chirp' | 'insta', number>): void {
  const streaming = streamingPayouts();
  const social = {
    vidtube: state.monthlyVidTubeRevenue,
    cliptok: state.monthlyClipTokRevenue,
    chirp,
    insta,
  };
  // Summed before anything is rounded, so the printed parts can add up to less than their total:
  // 1.6 and 1.6 print as 1 and 1, with a total of 3.
  const [streamingTotal, socialTotal] = [sum(streaming), sum(social)];
  const breakdown = inWholeDollars({ ...streaming, ...social, streamingTotal, socialTotal });
  // Rounded once, from the exact totals: 10.6 and 5.6 give a gross of 16, though the mail prints
  // 10 and 5.
  const gross = Math.floor(streamingTotal + socialTotal);
  const cut = statementCut(gross, state.label);
  sendMail('monthly_pay', {
    sender: 'Revenue Hub · All Platforms',
    subject: `Monthly Statement: ${monthInFull(state.date)}`,
    body: inWords(breakdown),
    data: { gross, cut, net: gross - cut, isSummaryOnly: true, breakdown },
  });
}

function streamingPayouts(): Record<StreamingSource, number> {
  // Starts at zero for each app, because adding to an undefined entry would give NaN and spoil the
  // totals.
  const streams = noStreams();
  for (const song of releasedSongs()) {
    for (const [app, count] of Object.entries(song.monthlyPlatStreams)) {
      streams[app as keyof PlatformStreams] += count;
    }
  }
  return {
    soundify: streams.spotify * PLATFORM_RATES.soundify,
    itunix: streams.apple * PLATFORM_RATES.tunix,
    youtubeAudio: streams.youtube * 0.002,
    tidal: streams.tidal * PLATFORM_RATES.tixdal,
    sc: streams.soundcloud * PLATFORM_RATES.soundwave,
    pulse: streams.pulse * PLATFORM_RATES.pulse,
  };
}

/** What others take of it: the label what isn't the player's royalty, and a tenth where no royalty is agreed. */
export function statementCut(gross: number, { signed, royaltyRate }: LabelDeal): number {
  // A signed artist whose rate is undefined or NaN lands here too. A rate of 0 is finite, so it
  // goes on to the next line, where the label takes everything.
  if (!signed || !Number.isFinite(royaltyRate)) return Math.floor(gross * 0.1);
  // The player's share is rounded down and the label gets the rest: 101 at 50 percent leaves the
  // player 50 and gives a cut of 51.
  return gross - Math.floor((gross * royaltyRate) / 100);
}

function inWords(breakdown: MonthlyStatement['breakdown']): string {
  // Expects amounts already in whole dollars. Typing `source` by the breakdown's own keys makes a
  // misspelled one a compile error.
  const line = (name: string, source: keyof typeof breakdown) => `${name}: ${formatMoney(breakdown[source])}`;
  return [
    'Your monthly earnings summary across all platforms.',
    '',
    '[STREAMING PAYOUTS]',
    line('Soundify', 'soundify'),
    line('Tunix', 'itunix'),
    line('Tixdal', 'tidal'),
    line('SoundWave', 'sc'),
    line('Pulse', 'pulse'),
    line('Streaming Total', 'streamingTotal'),
    '',
    '[SOCIAL MEDIA AD REVENUE]',
    line('VidTube', 'vidtube'),
    line('ClipTok', 'cliptok'),
    line('Chirp', 'chirp'),
    line('Instapic', 'insta'),
    line('Social Total', 'socialTotal'),
    '',
    'Royalties are paid weekly — this is a monthly summary only.',
  ].join('\n');
}

const sum = (amounts: Record<string, number>): number =>
  Object.values(amounts).reduce((total, amount) => total + amount, 0);

function inWholeDollars<Amounts extends Record<string, number>>(amounts: Amounts): Amounts {
  // `Object.fromEntries` forgets which keys it was given, so the cast restores them. 12.9 becomes
  // 12.
  return Object.fromEntries(
    Object.entries(amounts).map(([of, amount]) => [of, Math.floor(amount)]),
  ) as Amounts;
}

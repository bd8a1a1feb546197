/*
 * Writes a finished report as a short text and hands it to the device, either to share or to copy.
 * Both ways use the same text and pass their outcome to one function, which tells the player how
 * it went.
 */
import { formatCompact, formatMoney } from '../../core/format';
import { showToast } from '../../core/page';
import { copyText, type Shared, shareText } from '../../platform/share';
import type { AlbumReport } from './report';

const RULE = '━'.repeat(19);

/** The report as plain text, to send to friends. */
export function reportText(report: AlbumReport): string {
  // An album without a peak gets no line for it, because the spread of an empty array adds
  // nothing, not even a blank line.
  const { title, artist, type, score, verdict, streams, revenue, hits, flops, peak } = report;
  return [
    `🎵 ${title} — Album Report Card`,
    `👤 ${artist}  ·  ${type}`,
    RULE,
    `⭐ Score    ${score}/100 — ${verdict.name}`,
    `▶  Streams  ${formatCompact(streams)}`,
    `💰 Revenue  ${formatMoney(revenue)}`,
    `🔥 Hits     ${hits}  ·  📉 Flops  ${flops}`,
    ...(peak === null ? [] : [`🏆 Peak     #${peak} Hot 100`]),
    RULE,
    '#CorvantaSimulator',
  ].join('\n');
}

export async function shareReport(report: AlbumReport): Promise<void> {
  tell(await shareText(reportText(report), report.title), '📋 Copied!', 'Paste anywhere');
}

export async function copyReport(report: AlbumReport): Promise<void> {
  tell(await copyText(reportText(report)), '📋 Ready for your chat!', 'Formatted stats copied');
}

/**
 * The title and message are used only for a successful copy. Any outcome not tested here passes
 * without a toast.
 */
function tell(outcome: Shared, title: string, message: string): void {
  if (outcome === 'copied') showToast(title, message);
  if (outcome === 'not copied') {
    showToast('Not Copied', 'Your device could not copy the report.', 'error');
  }
  if (outcome === 'impossible') {
    showToast('Not Copied', 'This device has no clipboard for the report.', 'error');
  }
}

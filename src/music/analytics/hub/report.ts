import { sendMail } from '../../../common/mail';
import { whole } from '../../../core/chance';
import { formatCompact, formatMoney } from '../../../core/format';
import { saveGame, showToast } from '../../../core/page';
import { projectWith, songWith } from '../../catalog/find';
import { earningsOf, streamsOf } from '../../catalog/song-totals';
import { projectAllTracks, rowOf } from '../../catalog/tracks';

export type ReportKind = 'project' | 'song';

export interface Report {
  title: string;
  streams: number;
  revenue: number;
  /** How many people have it on at this moment. */
  listening: number;
  markets: Market[];
  /** The percentage of men among the listeners. */
  male: number;
}

interface Market {
  name: string;
  flag: string;
  streams: number;
  percent: number;
}

/** The database divides every release in the same way. */
const MARKETS = [
  ['USA', '🇺🇸', 40],
  ['UK', '🇬🇧', 15],
  ['Brazil', '🇧🇷', 12],
  ['Japan', '🇯🇵', 8],
  ['Germany', '🇩🇪', 6],
  ['Canada', '🇨🇦', 5],
] as const;

/** `height` is that of the column, as a part of the highest. */
export const PLATFORM_SPLIT = [
  { name: 'Soundify', percent: 60, height: 1, colour: '#1db954' },
  { name: 'Tunix', percent: 30, height: 0.5, colour: '#fa233b' },
  { name: 'VidTube', percent: 10, height: 0.2, colour: '#ff3b3b' },
] as const;

/** The figures of a release. For an album, those of its tracks are added up. */
export function reportOn(kind: ReportKind, id: number): Report | null {
  const work = kind === 'project' ? projectWith(id) : songWith(id);
  if (!work) return null;
  const tracks = 'songs' in work ? projectAllTracks(work) : [rowOf(work, 1, false)];
  const streams = streamsOf(tracks);
  return {
    title: work.title,
    streams,
    revenue: earningsOf(tracks),
    listening: whole(50, 549),
    markets: MARKETS.map(([name, flag, percent]) => ({
      name,
      flag,
      percent,
      streams: Math.floor((streams * percent) / 100),
    })),
    male: whole(40, 59),
  };
}

/** Sends the figures to the player's inbox. */
export function mailReport({ title, streams, revenue, markets }: Report): void {
  const paragraphs = [
    `"${title}" has ${formatCompact(streams)} streams so far, and has earned you ${formatMoney(revenue)}.`,
    markets
      .map(({ name, streams, percent }) => `${name}: ${formatCompact(streams)} (${percent}%)`)
      .join('\n'),
    PLATFORM_SPLIT.map(({ name, percent }) => `${name}: ${percent}%`).join('\n'),
  ];
  sendMail('info', {
    sender: 'Global Database',
    subject: `Analytics: ${title}`,
    body: paragraphs.filter(Boolean).join('\n\n'),
  });
  saveGame();
  showToast('Exported', 'Analysis sent to email.', 'info');
}

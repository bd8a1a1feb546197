import { sendMail } from '../../../common/mail';
import { seeded } from '../../../core/chance';
import { formatCompact, formatMoney } from '../../../core/format';
import { count } from '../../../core/numbers';
import { saveGame, showToast } from '../../../core/page';
import type { Song } from '../../../core/record/song';
import { COUNTRY_DATA } from '../../../data/countries';
import { heardInAll, LISTENING, type ListeningService } from '../../../sim/model/listening';
import { projectWith, songWith } from '../../catalog/find';
import { projectAllTracks, rowOf } from '../../catalog/tracks';
import { LISTENING_SERVICES } from '../figures/listening-services.data';
import { percentOf } from '../figures/percent-of';

export type ReportKind = 'project' | 'song';

export interface Report {
  title: string;
  streams: number;
  revenue: number;
  /** How many people have it on at this moment. */
  listening: number;
  /** The countries that play it most, the strongest first. Empty until its first week has been counted. */
  markets: Market[];
  services: { service: ListeningService; streams: number; percent: number }[];
  /** The percentage of men among the listeners. */
  male: number;
}

interface Market {
  code: string;
  name: string;
  flag: string;
  streams: number;
  percent: number;
}

/** The figures of a release. For an album, those of its tracks are added up. */
export function reportOn(kind: ReportKind, id: number): Report | null {
  const work = kind === 'project' ? projectWith(id) : songWith(id);
  if (!work) return null;
  const tracks = 'songs' in work ? projectAllTracks(work) : [rowOf(work, 1, false)];
  const streams = total(tracks, (track) => count(track.streams));
  return {
    title: work.title,
    streams,
    revenue: total(tracks, (track) => count(track.earnings)),
    listening: Math.round((total(tracks, (track) => count(track.weeklyStreams)) * MINUTES) / MINUTES_A_WEEK),
    markets: topMarkets(
      tracks.flatMap(({ song }) => song ?? []),
      streams,
    ),
    services: LISTENING.map((service) => {
      const heard = total(tracks, (track) => heardInAll(track.song ?? track)[service]);
      return { service, streams: heard, percent: percentOf(heard, streams) };
    }),
    male: 40 + Math.floor(20 * seeded(`listeners of ${kind} ${id}`)()),
  };
}

/** The length of an ordinary song. */
const MINUTES = 3;
const MINUTES_A_WEEK = 7 * 24 * 60;
const TOP = 6;

/** Divides all streams as those of the countries. Plays on the radio, for example, only add to the total. */
function topMarkets(songs: readonly Song[], all: number): Market[] {
  const heard = Object.entries(COUNTRY_DATA).map(([code, { name, flag }]) => {
    const streams = total(songs, ({ regionalStreams }) => Math.floor(count(regionalStreams[code])));
    return { code, name, flag, streams };
  });
  const everywhere = total(heard, ({ streams }) => streams);
  return heard
    .filter(({ streams }) => streams > 0)
    .sort((one, other) => other.streams - one.streams)
    .slice(0, TOP)
    .map((market) => ({
      ...market,
      streams: Math.round((market.streams / everywhere) * all),
      percent: percentOf(market.streams, everywhere),
    }));
}

const total = <Item>(items: readonly Item[], figure: (item: Item) => number): number =>
  items.reduce((sum, item) => sum + figure(item), 0);

/** Sends the figures to the player's inbox. */
export function mailReport({ title, streams, revenue, markets, services }: Report): void {
  const line = (name: string, { streams, percent }: { streams: number; percent: number }) =>
    `${name}: ${formatCompact(streams)} (${percent}%)`;
  const paragraphs = [
    `"${title}" has ${formatCompact(streams)} streams so far, and has earned you ${formatMoney(revenue)}.`,
    markets.map((market) => line(market.name, market)).join('\n'),
    services.map((each) => line(LISTENING_SERVICES[each.service].name, each)).join('\n'),
  ];
  sendMail('info', {
    sender: 'Global Database',
    subject: `Analytics: ${title}`,
    body: paragraphs.filter(Boolean).join('\n\n'),
  });
  saveGame();
  showToast('Exported', 'Analysis sent to email.', 'info');
}

import { CHART_DATA } from '../../../core/chart-world';
import type { ChartArtist } from '../../../core/record/chart';
import { state } from '../../../core/state';
import { inSense } from '../../../i18n/in-language';
import { generateNPCDiscography } from '../../../world/artists/discography';
import type { Destination } from '../way';
import { comingCover, datedReleases, isAhead, weeksUntil } from './coming';

/** A release that people are waiting for. */
interface Awaited {
  title: string;
  artist: string;
  cover: string | null;
  count: number;
  weeksLeft: number;
  isMine: boolean;
  /** Only the player's releases have a page. */
  to?: Destination;
}

export interface PresaveCard extends Awaited {
  /** The place in the ranking, starting at 1. */
  place: number;
}

const PLACES = 10;
const RIVALS = 16;
const USUAL_FANS = 500_000;

/** The releases with the most pre-saves. The player's own are always listed, whatever their place. */
export function topPresaves(): PresaveCard[] {
  const own = mine();
  const ranking = [...own, ...rivals()].sort((one, other) => other.count - one.count);
  const top = ranking.slice(0, Math.max(PLACES, own.length));
  const cards = [...top, ...own.filter((card) => !top.includes(card))];
  return cards.map((card, index) => ({ ...card, place: index + 1 }));
}

const mine = (): Awaited[] =>
  datedReleases()
    .filter((release) => (release.isAlbum ? release.work.presaveEnabled : isAhead(release)))
    .map((release) => ({
      title: release.work.title,
      artist: state.name,
      cover: comingCover(release),
      count: release.isAlbum ? release.work.presaveCount : release.work.preReleasePreSaves,
      weeksLeft: weeksUntil(release.week),
      isMine: true,
      to: release.to,
    }));

const rivals = (): Awaited[] => CHART_DATA.artists.slice(0, RIVALS).flatMap(rival);

/** What each leading artist of the industry brought out last comes again. */
function rival({ name, pic, totalFans }: ChartArtist, place: number): Awaited | [] {
  const { albums, singles } = generateNPCDiscography(name);
  const next = albums[0] ?? singles[0];
  if (!next) return [];
  const share = 0.04 + 0.012 * (place % 5);
  return {
    title: `${next.title} (${inSense('Upcoming', 'a release')})`,
    artist: name,
    cover: next.cover || pic,
    count: Math.floor((totalFans || USUAL_FANS) * share),
    weeksLeft: (place % 8) + 1,
    isMine: false,
  };
}

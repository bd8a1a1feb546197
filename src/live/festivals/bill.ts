import { CHART_DATA } from '../../core/chart-world';
import type { ChartArtist } from '../../core/record/chart';
import { state } from '../../core/state';
import { fesDecisionWeek, fesWeekOfYear, fesYear } from './calendar';
import type { Festival } from './catalogue.data';
import { type FestivalSlot, fesEntry, isBooked, isOver } from './record';
import { _fesRnd, _fesSeed } from './seeds';

/** An act on a festival's poster. */
export interface BillRow {
  name: string;
  /** Can be empty. */
  pic: string;
  /** The size of the act, or "You". */
  sub: string;
  billing: FestivalSlot | 'Second Stage';
  isPlayer: boolean;
}

/** Whether the poster is public: from the festival's decision until a week after the festival. */
export function fesBillAnnounced(festival: Festival, year = fesYear()): boolean {
  if (year !== fesYear()) return year < fesYear();
  const [today, decided, down] = [fesWeekOfYear(), fesDecisionWeek(festival), festival.eventWeek + 1];
  return decided < down ? decided <= today && today <= down : decided <= today || today <= down;
}

const ACTS = 8;
const DRAWS = 80;
const TIERS: readonly unknown[] = ['superstar', 'major', 'mid', 'indie'];

/**
 * The artists of a festival in this year, the biggest first. They aren't stored but worked out again, which gives the
 * same result as long as the order of artists in the chart world doesn't change.
 */
export function fesLineup(festival: Festival, year = fesYear()): ChartArtist[] {
  const candidates = CHART_DATA.artists.filter((artist) => !artist?.isPlayer).slice(0, depthOf(festival));
  const seed = _fesSeed(`${festival.id}${year}`);
  const drawn = new Set<ChartArtist>();
  for (let draw = 0; draw < DRAWS && drawn.size < ACTS; draw++) {
    const artist = candidates[Math.floor(_fesRnd(seed + draw * 3.7) * candidates.length)];
    if (artist) drawn.add(artist);
  }
  return [...drawn].sort((one, other) => rankOf(one) - rankOf(other));
}

/** Artists created by the player can lack a tier. */
const rankOf = ({ tier }: ChartArtist): number => (TIERS.includes(tier) ? TIERS.indexOf(tier) : TIERS.length);

/** How many of the industry's best artists a festival chooses from. Famous ones only take the top. */
function depthOf({ prestige }: Festival): number {
  if (prestige >= 90) return 30;
  if (prestige >= 80) return 55;
  return prestige >= 70 ? 90 : 140;
}

/** The poster from top to bottom, including the player. */
export function fesBill(festival: Festival, year = fesYear()): BillRow[] {
  const rows = fesLineup(festival, year).map(
    ({ name, pic, tier }, place): BillRow => ({
      name,
      pic: pic ?? '',
      sub: tier ?? '',
      billing: place < 2 ? 'Headline' : place < 5 ? 'Main Stage' : 'Second Stage',
      isPlayer: false,
    }),
  );
  const entry = fesEntry(festival.id, year);
  if (!entry || !(isBooked(entry) || isOver(entry))) return rows;
  const billing = entry.slot ?? 'Undercard';
  const player = { name: state.name, pic: state.avatar ?? '', sub: 'You', billing, isPlayer: true };
  rows.splice({ Headline: 0, 'Main Stage': 2, Undercard: rows.length }[billing], 0, player);
  return rows;
}

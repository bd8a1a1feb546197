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
  /** May be empty. */
  pic: string;
  /** How big the act is, or "You". */
  sub: string;
  billing: FestivalSlot | 'Second Stage';
  isPlayer: boolean;
}

/** Nobody knows who plays before the festival has decided, and a week after it the poster comes down. */
export function fesBillAnnounced(festival: Festival, year = fesYear()): boolean {
  if (year !== fesYear()) return year < fesYear();
  const [today, decided, down] = [fesWeekOfYear(), fesDecisionWeek(festival), festival.eventWeek + 1];
  return decided < down ? decided <= today && today <= down : decided <= today || today <= down;
}

const ACTS = 8;
const DRAWS = 80;
const TIERS: readonly unknown[] = ['superstar', 'major', 'mid', 'indie'];

/**
 * The artists who play there that year, the biggest first. They are drawn anew each time and are always the same, as long
 * as the chart world lists its artists in the same order.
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

/** Artists whom the player invented may have no tier. */
const rankOf = ({ tier }: ChartArtist): number => (TIERS.includes(tier) ? TIERS.indexOf(tier) : TIERS.length);

/** How far down the industry a festival looks. */
function depthOf({ prestige }: Festival): number {
  if (prestige >= 90) return 30;
  if (prestige >= 80) return 55;
  return prestige >= 70 ? 90 : 140;
}

/** The poster from top to bottom, with the player in the place of their slot. */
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

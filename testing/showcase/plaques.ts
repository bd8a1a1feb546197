/*
 * Fills a wall of plaques with one album and six songs whose awards follow from their units.
 * `certified` asks the certification ladder for the level and milestones and spreads these over
 * the weeks after release. `onTheWall` makes the album first, since two of the songs carry its id.
 */
import { titleCover } from '../../src/core/letter-picture';
import type { Career } from '../../src/core/record/career';
import type { Certified } from '../../src/core/record/release';
import {
  _getUsCertificationFromUnits,
  _miaaLabel,
  _miaaMilestones,
} from '../../src/music/certifications/ladder';
import { project, song } from '../careers';
import { dateText } from '../world/calendar';

/**
 * The awards of a work that was released in this week and has sold this many units, each a month after the one before.
 */
export function certified(units: number, releasedWeek: number, now: number): Partial<Certified> {
  const { level } = _getUsCertificationFromUnits(units);
  const miaaHistory = _miaaMilestones(0, units).map((each, place) => {
    // Awards never lie in the future. For a release in week 88 with `now` = 96, the first three
    // come in weeks 90, 94 and 96, the last one moved back from 98.
    const week = Math.min(now, releasedWeek + 2 + 4 * place);
    return { level: each, week };
  });
  const [first] = miaaHistory;
  // Too few units for any milestone: the empty object adds no award fields when it is spread.
  if (!first) return {};
  return {
    certification: level,
    certLabel: _miaaLabel(level, units),
    certDate: dateText(first.week),
    certWeek: first.week,
    miaaHistory,
  };
}

const NOW = 96;

/** Title, streams, week of release. */
const HITS: [string, number, number][] = [
  ['Glass Tide', 1_610_000_000, 40],
  ['Late Motel', 476_000_000, 52],
  ['What the River Told Me Before You Called (Live From the Kitchen Floor)', 162_000_000, 70],
  ['Paper Cuts', 93_000_000, 61],
  ['Oh', 21_500_000, 80],
  ['Velvet Harbor', 8_400_000, 88],
];

/** Fills the wall of plaques. */
export function onTheWall(): Partial<Career> {
  const album = project({
    id: 90_000,
    title: 'Everything the Water Kept',
    coverArt: 'assets/charts/charts(4).jpg',
    status: 'released',
    releasedWeek: 40,
    digitalSales: 2_140_000,
    ...certified(2_340_000, 40, NOW),
  });
  // A song counts one unit for 150 streams, so 1,610,000,000 streams make 10,733,333 units. Every
  // third song gets a cover drawn from its title; the others use numbered pictures, 7 and 10 for
  // the first two.
  const songs = HITS.map(([title, streams, releasedWeek], place) =>
    song({
      id: 90_001 + place,
      title,
      streams,
      releasedWeek,
      coverArt: place % 3 === 2 ? titleCover(title) : `assets/charts/charts(${place * 3 + 7}).jpg`,
      project: place < 2 ? album.id : null,
      ...certified(Math.floor(streams / 150), releasedWeek, NOW),
    }),
  );
  return { songs, projects: [album] };
}

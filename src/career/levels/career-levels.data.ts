/** `wiring/roads/` plays ten years in several ways, and fails if they don't lead out of the bedroom. */

import type { CareerStats } from './evaluate';

/**
 * One step on the career ladder: the texts that describe it and the figures it asks for. `req` is
 * partial, so a level names only the stats that matter to it. Level 6, for instance, asks for
 * hits, revenue and buzz but says nothing about fans.
 */
export interface CareerLevel {
  /**
   * Matches the place in the list, counted from 1, so an inserted level means renumbering those
   * after it.
   */
  level: number;
  name: string;
  /**
   * If it mentions a record deal, add an `unsigned` text too, as level 7 does.
   */
  desc: string;
  /** For artists without a record deal, if the description speaks of one. */
  unsigned?: string;
  /** The requirements for this level. */
  req: Partial<CareerStats>;
}

/**
 * Ordered from the lowest level to the highest. Where a stat comes back at a later level, its
 * figure never gets easier: fans go from 500 to 250,000,000, and hits stay at 2 for levels 5 and
 * 6. `chartPeak` runs the other way, from 20 at level 8 to 1 at level 10, because a lower chart
 * position is better. Even level 1 has requirements, among them 500 fans and one gig. The last
 * level drops fans and hits, and asks for an `age` of 10 and a net worth of 1,000,000,000.
 */
export const CAREER_LEVELS: readonly CareerLevel[] = [
  {
    level: 1,
    name: 'Bedroom Artist',
    desc: "You're recording tracks in your bedroom, dreaming of making it big.",
    req: { fans: 500, buzz: 20, cash: 100, gigs: 1 },
  },
  {
    level: 2,
    name: 'Finding Your Sound',
    desc: 'You are getting used to writing lyrics and producing. A small local following is forming.',
    req: { fans: 2_500, buzz: 100, cash: 500 },
  },
  {
    level: 3,
    name: 'Local Buzz',
    desc: "People in your city are starting to talk about your music. You're getting some plays.",
    req: { fans: 10_000, buzz: 300, revenue: 5_000, gigs: 2 },
  },
  {
    level: 4,
    name: 'Upcoming Talent',
    desc: 'You have a solid underground following. Blogs and local DJs are paying attention.',
    req: { hits: 1, fans: 35_000, buzz: 600, revenue: 20_000 },
  },
  {
    level: 5,
    name: 'Regional Star',
    desc: 'You dominate your local region. Your tracks are consistently hitting algorithms.',
    req: { hits: 2, fans: 150_000, buzz: 1_200, revenue: 50_000 },
  },
  {
    level: 6,
    name: 'Hype Machine',
    desc: "Your name is everywhere online. You've secured real revenue and a viral hit.",
    req: { hits: 2, revenue: 200_000, buzz: 2_500 },
  },
  {
    level: 7,
    name: 'Mainstream Act',
    desc: "You are officially mainstream. You've signed a deal and hit massive revenue milestones.",
    unsigned:
      "You are officially mainstream. You've hit massive revenue milestones, and you're your own boss.",
    req: { hits: 3, revenue: 1_000_000, fans: 750_000 },
  },
  {
    level: 8,
    name: 'Hit Machine',
    desc: 'Everything you drop charts. You are a guaranteed money-maker for the industry.',
    req: { hits: 5, revenue: 3_000_000, buzz: 4_000, chartPeak: 20 },
  },
  {
    level: 9,
    name: 'A-Lister',
    desc: 'Paparazzi follow you. Your unique sound has spawned countless imitators.',
    req: { fans: 3_000_000, buzz: 6_000, netWorth: 8_000_000, awards: 1 },
  },
  {
    level: 10,
    name: 'Global Superstar',
    desc: 'You are known globally. Sold-out arenas and international chart dominance.',
    req: { hits: 8, fans: 10_000_000, buzz: 8_000, chartPeak: 1 },
  },
  {
    level: 11,
    name: 'Megastar',
    desc: 'You are one of the biggest names in the world. Commercials, movies, and platinum plaques.',
    req: { fans: 25_000_000, buzz: 10_000, netWorth: 25_000_000, awards: 3 },
  },
  {
    level: 12,
    name: 'Legendary',
    desc: 'Your legacy is cemented. You will be remembered in music history forever.',
    req: { fans: 50_000_000, buzz: 12_000, netWorth: 60_000_000, hits: 15 },
  },
  {
    level: 13,
    name: 'Music Icon',
    desc: 'A living icon. You have conquered the industry, broken records, and achieved ultimate wealth.',
    req: { hits: 20, fans: 100_000_000, netWorth: 150_000_000, awards: 5 },
  },
  {
    level: 14,
    name: 'Hall of Famer',
    desc: 'There is nothing left to prove. You are the gold standard of music.',
    req: { hits: 25, fans: 250_000_000, netWorth: 400_000_000 },
  },
  {
    level: 15,
    name: 'Retired Mogul',
    desc: "You've stepped back from the mic to run your empire from the shadows.",
    req: { age: 10, netWorth: 1_000_000_000 },
  },
];

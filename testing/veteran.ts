/*
 * Puts together one very large career by calling the generators of songs, charts, feeds, business
 * and tours in turn. They all draw from the same dice, and the charts, feeds and tours refer to
 * the songs made first.
 */
import type { Career } from '../src/core/record/career';
import { career } from './careers';
import { business } from './world/business';
import { dateOf } from './world/calendar';
import { catalogue } from './world/catalogue';
import { chartHistory } from './world/charts';
import { dice as diceOf } from './world/dice';
import { chirpPosts, feeds } from './world/feeds';
import { playerPicture } from './world/pictures';
import { tours } from './world/tours';

/** Ten game years. */
const WEEK = 480;

/**
 * The career for speed measurements: 1,500 songs, 150 albums and every list as long as it can grow in play. It is the
 * same every time.
 */
export function veteran(albums = 150): Career {
  // Every generator moves these dice on, so the order of the calls is part of the result. A new
  // call, or two that change places, alters everything drawn after it.
  const dice = diceOf(480);
  const name = 'Juniper Vale';
  const avatar = playerPicture(dice);
  const { songs, projects } = catalogue(dice, name, WEEK, albums);
  const artist = { name, avatar, week: WEEK, songs, projects };
  // The later spreads win where they return a field that is also written above them.
  return career({
    ...artist,
    saveSlot: 1,
    date: dateOf(WEEK),
    cash: 412_800_000,
    buzz: 84_000,
    fans: 190_000_000,
    listeners: 61_000_000,
    netWorth: 460_000_000,
    careerLevel: 14,
    skills: {
      vocals: 96,
      writing: 91,
      producing: 88,
      performance: 94,
      charisma: 90,
      instruments: 82,
      management: 10,
    },
    chirpFollowers: 120_000_000,
    instapicFollowers: 152_000_000,
    cliptokFollowers: 98_000_000,
    ytSubscribers: 72_000_000,
    chartHistory: chartHistory(dice, artist, 52, 3),
    posts: chirpPosts(dice, artist),
    ...feeds(dice, artist),
    ...business(dice, WEEK),
    ...tours(dice, WEEK, songs),
  });
}

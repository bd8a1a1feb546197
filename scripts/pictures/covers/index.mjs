import { foilHeart } from './balloon.mjs';
import { collection } from './collection.mjs';
import { cherries, jumper, koi, lolly, tape } from './keepsakes.mjs';
import { blinds, eclipse, goldSea, heat, lightning, match, ringRoad, xrayDahlia } from './light.mjs';
import { arcade, goldChain, oranges, pearlRibbon, quicksilver } from './objects.mjs';
import { brokenSunset, firstTracks, lastStation, pool, terraces, thirdFloor, valleys } from './places.mjs';
import {
  behindTheStripes,
  chair,
  eye,
  fallenLetter,
  feastCloth,
  magazineMountain,
  paperbackPlanet,
  poppies,
  scissors,
  snake,
  sportsHall,
} from './print.mjs';

/**
 * The first covers in the order of their numbers. Careers store these numbers, and some charts, playlists and
 * communities always show the same one: 1 stands in for a missing cover, 5 is for what goes viral,
 * 7 for the United States, 12 for late hours and soul, 27 for Africa, 29 for Britain, 31 for the world.
 */
export const firstCovers = [
  eclipse,
  foilHeart,
  goldChain,
  pool,
  heat,
  pearlRibbon,
  lastStation,
  eye,
  arcade,
  fallenLetter,
  ringRoad,
  blinds,
  poppies,
  valleys,
  behindTheStripes,
  chair,
  match,
  scissors,
  goldSea,
  quicksilver,
  snake,
  sportsHall,
  magazineMountain,
  firstTracks,
  thirdFloor,
  xrayDahlia,
  feastCloth,
  lightning,
  terraces,
  brokenSunset,
  paperbackPlanet,
  oranges,
  lolly,
  jumper,
  koi,
  cherries,
  tape,
];

/** New covers are added at the end, because careers store the numbers. */
export const covers = [...firstCovers, ...collection];

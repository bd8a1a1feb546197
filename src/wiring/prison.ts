import { processLabelEconomics } from '../business/own-label/week';
import { missCeremonies } from '../career/awards/night/stay-away';
import { afterWeekInside, onWeekInside } from '../life/jail/sentence';
import { missFestivals } from '../live/festivals/missed';

/** The world doesn't wait for an artist in prison. */
onWeekInside.set([
  ['festivals go on without the artist', missFestivals],
  ['award shows go on without the artist', missCeremonies],
]);

afterWeekInside.set([["the player's label goes on", () => processLabelEconomics()]]);

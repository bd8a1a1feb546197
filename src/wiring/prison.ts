import { processLabelEconomics } from '../business/own-label/week';
import { missCeremonies } from '../career/awards/night/stay-away';
import { onWeekInside } from '../life/jail/sentence';
import { missFestivals } from '../live/festivals/missed';

/** The world doesn't wait for an artist in prison. */
onWeekInside.set([
  ['festivals go on without the artist', missFestivals],
  ["the player's label goes on", () => processLabelEconomics()],
  ['award shows go on without the artist', missCeremonies],
]);

import { processLabelEconomics } from '../business/own-label/week';
import { missCeremonies } from '../career/awards/night/stay-away';
import { judgeAbsentee } from '../career/awards/seasons';
import { restInside } from '../career/evolution/evolution-week';
import { missTheNight } from '../life/events/invitations';
import { afterWeekInside, onWeekInside } from '../life/jail/sentence';
import { missFestivals } from '../live/festivals/missed';
import { postponeShows } from '../live/tours/postpone';
import { postponeReleases } from '../music/release/postpone';
import { restTourCrew } from '../sim/week/life-and-work';

/** The world doesn't wait for an artist in prison. */
onWeekInside.set([
  ['festivals go on without the artist', missFestivals],
  ['award juries decide without the artist', judgeAbsentee],
  ['award shows go on without the artist', missCeremonies],
  ['nobody waits on the red carpet', missTheNight],
  ['the tour crew has time to rest', restTourCrew],
]);

afterWeekInside.set([
  ['the tour waits for the artist', postponeShows],
  ['so do releases', postponeReleases],
  ["the player's label goes on", () => processLabelEconomics()],
  ['a career break goes on', restInside],
]);

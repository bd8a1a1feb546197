import { judgeAbsentee } from '../career/awards/seasons';
import { missTheNight } from '../life/events/invitations';
import { afterWeekInside, onWeekInside } from '../life/jail/sentence';
import { postponeReleases } from '../music/release/held';

/** The world doesn't wait for an artist in prison. Everything else of the career stands still there. */
onWeekInside.set([
  ['award juries decide without the artist', judgeAbsentee],
  ['nobody waits on the red carpet', missTheNight],
]);

afterWeekInside.set([['releases wait for the artist', postponeReleases]]);

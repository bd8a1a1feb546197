/*
 * Holds the sounds and user names for generated clips as comma-separated text that `names` splits,
 * so no entry may contain a comma itself.
 */
import { names } from './names';

/** Parts for generated ClipTok videos. */
export const FAKE_SOUNDS = names`
  Late Checkout by Elliot Marchetti, Ring Road by Tariqo, Neon Laundromat by Penny Arcadia,
  Lights on Seventh by Corina Tull, Last Tram by Mateo Brandvik, Thin Walls by Soft Meridian,
  Rain Delay by Tobena Sky`;

export const FAKE_USERNAMES = names`
  laundrydayleo, mostlysoup, kitchen.moves, averagejoanna, twostepteo, notyourbassist, snackbreakmia,
  rooftop.ren, lowbatterylou`;

import { names } from '../../data/names';
import { FAKE_ARTISTS } from '../../world/artists/pool';

/** Women among the artists of the standard universe, for categories that honour only them. */
export const AWARD_FEMALE_ARTISTS = names`
  Scarlet Ardane, Camila Ferrow, Delfine Monteith, Odette Farowe, Raffaela Cienfuegos, Juliett Maren,
  Corina Tull, Hanna Westerlo, Belamy Rue, Penny Arcadia, Simone Aderley, Zenobia Wels, Ruby Kestrel,
  Anika Solvane, Tamsin Oduya, Imogen Tarow, Klara Voltage, Wren Halowick, Adaeze Blue, Monet Ambrose,
  Milla Corrivane, Tess Halorane, Dulce Marea, Stela Quade, Dalia Crowne, Lotti Vespera, Naomi Fonteyne,
  Cleo Bonheur, Sofia Belrose, Zuri Kingsway`;

const women = new Set(AWARD_FEMALE_ARTISTS.map((name) => name.toLowerCase()));

/** Who can be nominated in a category for one gender. */
export function genderedNamePool(gender: string): readonly string[] {
  if (gender === 'Female') return AWARD_FEMALE_ARTISTS;
  const others = FAKE_ARTISTS.filter((name) => !women.has(name.toLowerCase()));
  return others.length > 0 ? others : FAKE_ARTISTS;
}

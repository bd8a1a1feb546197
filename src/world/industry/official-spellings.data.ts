import { names } from '../../data/names';

/** The official spelling of all names in `STANDARD_UNIVERSE`, in the same order. */
export const OFFICIAL_SPELLINGS = names`
  Elliott Marchetti, Camilla Ferrow, Grand Marshall Tee, Scarlett Ardane, TARIQO, Delphine Monteith,
  The Copperwolves, Nico Ravello, Kidd Sovereign, Odette Farrowe, Deacon Knoxx, Rafaela Cienfuegos,
  Isaiah Merriday, SundayParade, Roman Ca$hmere, Juliet Maren, Rufus Sterling, Matteo Brandvik,
  Corinna Tull, GLASS AVENUE, Kosmo Freight, Hana Westerlo, Professor Brass, Tobenna Sky, Rello Vaughn,
  Bellamy Rue, Harbor Riot, Jerrell Whitlow, 9 Lanterns, Bennett Ashdown, M.C. Alder, Penny Arcadia!,
  Jett Marquis, HALOGENIK, Simone Adderley, Reggie Wharf, Zenobia Wells, Ruby Kestrell, Joaquín del Rayo,
  Dexx Carbon, Annika Solvane, Statik Cathedral, Tamsyn Oduya, Baxx Delmar, Imogen Tarrow, Clara Voltage,
  Wren Hallowick, Adaeze Bleu, Quill Dollar$, Monét Ambrose, Mila Corrivane, Tinder Box Saints,
  6th Terminal, OsakaDell, Tess Hallorane, DulceMarea, Dorian Easterly, SoftMeridian, Brick Holloway,
  Stella Quade, Nordlys88, Fergus Blackwall, Denim Jakoby, The Satin Hour, Dahlia Crowne, Iron/Orchard,
  Kwamé Lagoon, Pharaoh Lanes, Quincy Lavelle, Theo Larkwell, Ozan Kade, Capitán Barlovento, Zay Monarch,
  Lottie Vespera, Naomie Fonteyne, Barrel-Roll Betty, PrismFoundry, Mello Cartwright, Cléo Bonheur,
  Kemi Rotherhythe, Cassius Dell, Félix Oberon, Tito Barranca, Sophia Belrose, Hazel & the Postmen,
  Fenn Dutch, Matinée Liars, Zurii Kingsway, Jonah Everline, Etta Sorrell, Tikko Arden, Marygold Hurst,
  Dead-Letter Drivers, Marvin Pettigrew, Pale Bicycles, Valeria Quintal, Marengo Twinz, Orchid Pay Phone,
  Tré Magnolia`;

/** Further wrong spellings, each with the right one. */
export const MISSPELLINGS: readonly (readonly [string, string])[] = [
  ['Kold Harbor', 'Cold Harbor'],
  ['Havik Pine', 'Havoc Pine'],
  ['Kobi Marsh', 'Kobe Marsh'],
  ['Keyon Blu', 'Keyon Blue'],
  ['Jhonny Ceniza', 'Johnny Ceniza'],
  ['Kairo Southgate', 'Cairo Southgate'],
  ['Yardley Grim', 'Yardley Grimm'],
  ['Lorenzo Stacks', 'Lorenzo Stax'],
  ['Remy Fortuna', 'Rémy Fortuna'],
  ['Ike Fontaine', 'Ike Fontayne'],
  ['Tory Lamplight', 'Torrie Lamplight'],
  ['Aria Fontenot', 'Arya Fontenot'],
  ['Maybelle Sikes', 'Maybelle Sykes'],
  ['Cosima Blythe', 'Cosima Blyth'],
  ['Mr. Danfo', 'Mister Danfo'],
  ['Uche Sparkle', 'Uché Sparkle'],
  ['Emeka Brasswind', 'Emeka Brasswynd'],
  ['DJ Mzansi Lux', 'DJ Mzansi Luxx'],
  ['Ze do Trovao', 'Zé do Trovão'],
  ['Forro da Estacao', 'Forró da Estação'],
  ['Claude Boreal', 'Claude Boréal'],
  ['Maelle Corsaire', 'Maëlle Corsaire'],
];

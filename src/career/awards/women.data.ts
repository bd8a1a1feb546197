import { names } from '../../data/names';

/** Artists who are only known from the award shows, where they are nominated as women. */
export const AWARD_FEMALE_ARTISTS = names`
  Amara Vossberg, Livia Thornquist, Odessa Marwick, Talia Quennell, Mirela Ashgrove, Fiora Lindqvane, Nerissa Halvorne,
  Isolda Wrenfield, Zahara Bellquist, Petra Oakenshaw, Marisela Duvane, Yolanda Starkwell, Kalista Moorevane,
  Ornella Vexley, Thandeka Mbaliso, Saskia Windermoor, Rowena Castleby, Lucinda Farrowgate, Ilaria Montevesco,
  Delphina Crowmark, Noemia Tavarelle, Vasilia Korunova, Freya Aldermoon, Imara Okonjuwe, Sunniva Hjelmdal,
  Leocadia Bramanto, Jovana Petrelis, Araminta Sedgevale, Evangelina Ruizmar, Rosalba Quintavel
`;

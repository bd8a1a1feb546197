import { seeded } from '../../core/chance';
import { CHART_DATA } from '../../core/chart-world';
import type { ChartArtist } from '../../core/record/chart';
import { remembered } from '../../core/remembered';
import { state } from '../../core/state';
import { artistPicture, FACES, PEOPLE_OF_A_KIND, personPicture } from '../../data/pictures';
import { ANYBODY, BAND_NAMES, BANDS, MEN, WOMEN } from './artist-kinds.data';

export type Kind = keyof typeof FACES;

const wordsOf = (text: string): ReadonlySet<string> => new Set(text.trim().split(/\s+/));
const [women, men, bands, anybody] = [WOMEN, MEN, BANDS, ANYBODY].map(wordsOf) as [
  ReadonlySet<string>,
  ReadonlySet<string>,
  ReadonlySet<string>,
  ReadonlySet<string>,
];
const bandNames = new Set(BAND_NAMES.map((name) => name.toLowerCase()));

/** Recognises groups: words for several people, and names in capitals or with a special sign. */
const SEVERAL =
  /^(the(?! accountant)|los|les|os|die|trio|banda|orquesta|conjunto|hermanos) | and the | & |\b(choir|club|band|crew|posse|twins|sisters|brothers|saints|kings|orchestra|quartet|society)$/i;
const SHOUTED = /^(?!TARIQO$|HALOGENIK$)[A-Z][A-Z:.]{3,}\d?\b/;

/** What kind of person or group a name suggests, to choose a fitting photo. */
export const kindOf = remembered((name): Kind => {
  const [first = ''] = name.toLowerCase().split(/\s+/);
  if (bandNames.has(name.toLowerCase()) || bands.has(first) || SEVERAL.test(name) || SHOUTED.test(name)) {
    return 'bands';
  }
  return women.has(first) || (first.endsWith('a') && !men.has(first)) ? 'women' : 'men';
});

/** The picture of an artist about whom only the name is known. */
export function stockFace(name: string): string {
  const faces = FACES[kindOf(name)];
  return artistPicture(faces[Math.floor(seeded(name.toLowerCase())() * faces.length)]!);
}

/**
 * The faces of people who work behind the stage, such as managers. Nobody in the list shares one, as long as there are
 * enough. Names that fit anybody take turns.
 */
export function facesAtWork(names: readonly string[]): ReadonlyMap<string, string> {
  const given = { women: 0, men: 0 };
  return new Map(
    names.map((name) => {
      const suggested = kindOf(name);
      const takesTurns = suggested === 'bands' || anybody.has(name.toLowerCase().split(' ')[0]!);
      const isWoman = takesTurns ? given.women <= given.men : suggested === 'women';
      const kind = isWoman ? 'women' : 'men';
      const place = given[kind]++ % PEOPLE_OF_A_KIND;
      return [name, personPicture(1 + place + (kind === 'men' ? PEOPLE_OF_A_KIND : 0))];
    }),
  );
}

/** The face of one of many who apply for work. People with numbers in a row look different. */
export const faceAtWork = (name: string, number: number): string =>
  personPicture(1 + (number % PEOPLE_OF_A_KIND) + (kindOf(name) === 'women' ? 0 : PEOPLE_OF_A_KIND));

const PICTURES = {
  women: FACES.women.map(artistPicture),
  men: FACES.men.map(artistPicture),
  bands: FACES.bands.map(artistPicture),
};

/** Gives artists without a picture the one that is used least. The best-known artists choose first. */
export function giveFaces(artists: readonly ChartArtist[]): void {
  const faceOf = new Map(artists.filter(({ pic }) => pic).map(({ name, pic }) => [name, pic]));
  const wearers = new Map<string, number>();
  const wear = (face: string) => wearers.set(face, (wearers.get(face) ?? 0) + 1);
  for (const face of faceOf.values()) wear(face);
  for (const artist of byFame(artists.filter(({ pic }) => !pic))) {
    // While an industry is built, some artists are in the list twice. Both get the same picture.
    artist.pic = faceOf.get(artist.name) ?? rarestOf(PICTURES[kindOf(artist.name)], wearers);
    if (faceOf.has(artist.name)) continue;
    faceOf.set(artist.name, artist.pic);
    wear(artist.pic);
  }
}

function rarestOf(faces: readonly string[], wearers: ReadonlyMap<string, number>): string {
  let rarest = faces[0]!;
  let fewest = Number.POSITIVE_INFINITY;
  for (const face of faces) {
    const worn = wearers.get(face) ?? 0;
    if (worn < fewest) [rarest, fewest] = [face, worn];
    if (fewest === 0) break;
  }
  return rarest;
}

const byFame = (artists: readonly ChartArtist[]): ChartArtist[] =>
  [...artists].sort(
    (one, other) => other.chartScore - one.chartScore || (other.totalFans || 0) - (one.totalFans || 0),
  );

/** The number of pictures in older versions. */
const FIRST_FACES = 28;

/**
 * In older careers, about five artists shared each picture. The best-known one keeps it, and the others get new ones.
 * This only happens once: it is skipped if anybody has a newer picture.
 */
export function tellFacesApart(): void {
  const others = CHART_DATA.artists.filter((artist) => artist && !artist.isPlayer);
  const first = new Set(Array.from({ length: FIRST_FACES }, (_, index) => artistPicture(index + 1)));
  const newer = new Set(
    Object.values(FACES)
      .flat()
      .map(artistPicture)
      .filter((face) => !first.has(face)),
  );
  if (others.some(({ pic }) => newer.has(pic))) return;

  const taken = new Set<string>();
  for (const artist of byFame(others)) {
    if (!first.has(artist.pic)) continue;
    if (taken.has(artist.pic)) artist.pic = '';
    else taken.add(artist.pic);
  }
  giveFaces(others);
  const faces = new Map(others.map(({ id, pic }) => [id, pic]));
  for (const row of state.chartHistory.artists.flat()) row.pic = faces.get(row.id) ?? row.pic;
}

/**
 * Defines the magazines that can print a cover and finds them by id. The creator is opened with an
 * id, whereas a printed issue stores the name.
 */
export interface Publication {
  id: string;
  /**
   * The newsstand compares this with the name stored in each issue, so a changed name would
   * separate the magazine from covers already printed.
   */
  name: string;
  /** The subjects and style of the magazine. */
  tone: string;
  /** The magazine's colours. */
  paper: string;
  ink: string;
  /** How much a cover of this magazine brings. */
  multi: number;
}

/**
 * The order is that of the newsstand and also decides which star each magazine shows. The type
 * demands at least one entry, so the first can serve as the fallback.
 */
export const PUBLICATIONS: readonly [Publication, ...Publication[]] = [
  {
    id: 'scene',
    name: 'SCENE',
    tone: 'Culture and emerging sound',
    paper: '#f3d36a',
    ink: '#17120a',
    multi: 1,
  },
  {
    id: 'volume',
    name: 'VOLUME',
    tone: 'Charts, releases and global pop',
    paper: '#f04e5e',
    ink: '#fff',
    multi: 1.15,
  },
  {
    id: 'noir',
    name: 'NOIR',
    tone: 'Fashion, image and visual eras',
    paper: '#17171a',
    ink: '#fff',
    multi: 1.3,
  },
  {
    id: 'tempo',
    name: 'TEMPO',
    tone: 'Musicianship and songwriting',
    paper: '#57b3df',
    ink: '#07141c',
    multi: 1.2,
  },
  {
    id: 'frontrow',
    name: 'FRONT ROW',
    tone: 'Tours, performance and festivals',
    paper: '#d967c7',
    ink: '#fff',
    multi: 1.38,
  },
  {
    id: 'icon',
    name: 'ICON',
    tone: 'Prestige profiles and legacy',
    paper: '#e6d4b4',
    ink: '#21170d',
    multi: 1.65,
  },
  {
    id: 'global',
    name: 'GLOBAL SOUND',
    tone: 'International culture and impact',
    paper: '#4c75db',
    ink: '#fff',
    multi: 1.48,
  },
  {
    id: 'archive',
    name: 'THE ARCHIVE',
    tone: 'Definitive career retrospectives',
    paper: '#ece8df',
    ink: '#111',
    multi: 1.9,
  },
];

/**
 * An unknown id gives the first magazine, SCENE, so callers needn't handle a missing one.
 */
export const publicationOf = (id: string): Publication =>
  PUBLICATIONS.find((publication) => publication.id === id) ?? PUBLICATIONS[0];

/** The ways in which the catalogue can fail. Searching for one of these words causes the failure. */
export type Fault = 'busy' | 'hang' | 'late' | 'twice' | 'nonsense';

export interface Release {
  /** The release's number, from which all its ids are made. */
  at: number;
  title: string;
  artist: string;
  type: 'Album' | 'EP';
  date: string;
  genre: string;
  tracks: readonly string[];
  /** The number of the release of which this is another pressing. */
  pressingOf?: number;
  hasNoCover?: boolean;
  /** How the request for the release's details fails. */
  lookup?: Fault;
}

/** A small catalogue of invented records. */
export const RELEASES: readonly Release[] = [
  {
    at: 1,
    title: 'Paper Lanterns',
    artist: 'Mara Quill',
    type: 'Album',
    date: '2016-04-22',
    genre: 'soul',
    tracks: [
      'Kerosene',
      'Left on the Porch',
      'Small Hours',
      'Paper Lanterns',
      'Nine Miles',
      'Your Side of the River',
      'Interlude (Moth)',
      'Hold the Door',
      'What the Rain Said',
      'Morning, Eventually',
    ],
  },
  {
    at: 2,
    title: 'Paper Lanterns',
    artist: 'Mara Quill',
    type: 'Album',
    date: '2016-05-02',
    genre: 'soul',
    tracks: ['Kerosene'],
    pressingOf: 1,
  },
  {
    at: 3,
    title: 'Northbound',
    artist: 'The Hollow Pines',
    type: 'EP',
    date: '2021',
    genre: 'indie folk',
    tracks: ['Mile One', 'Gravel', 'Salt Flats', 'Northbound'],
    hasNoCover: true,
  },
  {
    at: 4,
    title: 'Closed for Tonight',
    artist: 'Mara Quill',
    type: 'EP',
    date: '2019-11-01',
    genre: 'soul',
    tracks: ['Sign on the Door'],
    lookup: 'busy',
  },
  {
    at: 5,
    title:
      '<img src=x onerror="document.title=1"> & Other Stories, Told in One Breath without a Single Comma to Spare',
    artist: '<b>Quill</b> & the Very Long Names of Upper Wexcombe Orchestra',
    type: 'EP',
    date: '',
    genre: '',
    tracks: ['"; alert(1); "', 'Intro', 'Intro'],
  },
];

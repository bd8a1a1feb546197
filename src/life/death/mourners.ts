import { SPECIAL_ACCOUNTS } from '../../common/outlets.data';
import { formatCompact } from '../../core/format';
import { counted } from '../../music/catalog/counted';
import type { PastLife } from './past-life';

/** With fewer fans, the death of an artist is no news. */
const KNOWN = 500_000;
/** Once fewer than this share of the fans are left, people have to remember who the artist was. */
const FORGOTTEN = 0.25;

/** How the world knows the artist on the day of the death. */
export function fameOf({ fans, mostFans = fans }: PastLife): 'star' | 'fallen' | 'unknown' {
  if (Math.max(fans, mostFans) < KNOWN) return 'unknown';
  return fans < mostFans * FORGOTTEN ? 'fallen' : 'star';
}

export interface Mourner {
  name: string;
  handle: string;
  pfp?: string;
  /** The account of a fan, with nothing but a crying face. */
  isCrying?: true;
  age: string;
  text: string;
  isLoud?: boolean;
  counts?: string;
}

const { smz, popbase, chartdata, grammys, billboard } = SPECIAL_ACCOUNTS;
const FAN = { name: 'Stan Account', handle: 'fanpage', isCrying: true } as const;
const FRIEND = { name: 'An Old Friend', handle: 'fromback_home' };

const handleOf = (name: string): string => name.toLowerCase().replace(/[^\p{L}\p{N}]/gu, '');
const hashtag = ({ name }: PastLife): string => `#${name.replace(/\s/g, '')}Forever`;
const works = ({ songsCount, totalStreams }: PastLife): string =>
  `${counted(songsCount, 'song')} and ${formatCompact(totalStreams)} streams`;

const MOURNERS: Record<ReturnType<typeof fameOf>, (life: PastLife) => Mourner[]> = {
  star: (life) => [
    {
      ...smz,
      age: '2m',
      isLoud: true,
      text: `BREAKING: Music legend ${life.name} has passed away. A true icon of ${life.genre}. The world is in shock. 💔`,
      counts: '500K Reposts • 1.2M Likes',
    },
    {
      ...popbase,
      age: '5m',
      text: `Rest in Peace, ${life.name}. Leaving behind a legacy of ${works(life)}. You will be missed. 🕊`,
    },
    {
      ...chartdata,
      age: '10m',
      text: `${life.name}'s entire catalog has re-entered the Global Charts following the news. Their impact was undeniable. 📈`,
    },
    { ...FAN, age: '1m', text: `I literally can't breathe right now. No no no. 😭😭😭 ${hashtag(life)}` },
  ],
  fallen: (life) => [
    {
      ...smz,
      age: '2m',
      isLoud: true,
      text: `${life.name} has passed away. There was a time when everyone knew that name. 💔`,
      counts: '12K Reposts • 31K Likes',
    },
    {
      ...popbase,
      age: '5m',
      text: `Rest in Peace, ${life.name}. ${formatCompact(life.mostFans ?? life.fans)} people once called themselves fans. What's left is ${works(life)}. 🕊`,
    },
    {
      ...chartdata,
      age: '10m',
      text: `People are playing ${life.name} again tonight, many of them for the first time in years. 📈`,
    },
    {
      ...FAN,
      age: '1m',
      text: `I hadn't listened to ${life.name} in years. Now I can't stop. I'm sorry. 😭 ${hashtag(life)}`,
    },
  ],
  unknown: (life) => [
    {
      ...FRIEND,
      age: '1h',
      isLoud: true,
      text:
        life.songsCount > 0
          ? `${life.name} is gone. Most of you never heard the songs. Play one tonight, for me. 💔`
          : `${life.name} is gone. There was always going to be a first song. 💔`,
    },
    ...(life.fans > 0
      ? [{ ...FAN, age: '40m', text: `There weren't many of us, but we were loud. 😭 ${hashtag(life)}` }]
      : []),
  ],
};

/** What people write on the day of the death. Those who knew another side of the artist come last. */
export function mournersOf(life: PastLife): Mourner[] {
  const { name, numberOnes = 0, awards = 0, films = 0, filmAwards = 0, ownLabel, weeksInPrison = 0 } = life;
  const { lastFilm } = life;
  const others: (Mourner | false)[] = [
    awards > 0 && {
      ...grammys,
      age: '14m',
      text: `${name} won ${counted(awards, 'music award')}. Tonight we're dimming the lights.`,
    },
    numberOnes > 0 && {
      ...billboard,
      age: '16m',
      text: `${name} had ${numberOnes === 1 ? 'a No. 1 hit' : `${numberOnes} No. 1 hits`}. Very few people know what that feels like.`,
    },
    films > 0 && {
      name: 'Last Row Left',
      handle: 'lastrowleft',
      age: '21m',
      text:
        filmAwards > 0
          ? `Don't forget the films. ${name} won ${counted(filmAwards, 'award')} for them. We're showing the best one at midnight.`
          : `Don't forget ${name} was on the big screen, too. We're showing the best of it at midnight.`,
    },
    lastFilm !== undefined && {
      name: lastFilm.director,
      handle: handleOf(lastFilm.director),
      age: '23m',
      text: `We hadn't finished “${lastFilm.title}”. There's a chair on set with ${name}'s name on it. Nobody wants to move it.`,
    },
    Boolean(ownLabel) && {
      name: ownLabel!,
      handle: handleOf(ownLabel!),
      age: '25m',
      text: `We've lost our founder. The studio stays open tonight for everyone who wants to come by.`,
    },
    weeksInPrison > 0 && {
      name: 'Cell 14',
      handle: 'cell_fourteen',
      age: '32m',
      text: `I did time with ${name}. Best voice on the block. Rest easy.`,
    },
  ];
  return [...MOURNERS[fameOf(life)](life), ...others.filter((post) => post !== false)];
}

/** With this many films, people remember the actor, too. */
const ACTOR = 5;

/** What fans still say years later. */
export function tributes(life: PastLife): Tribute[] {
  const { name, films = 0 } = life;
  const ofFilms: Tribute = [
    'matinee_row_b',
    `I've seen every film twice. ${name} could say more with one look than most scripts.`,
  ];
  return films < ACTOR ? ofMusic(life) : [...ofMusic(life), ofFilms];
}

type Tribute = [handle: string, text: string];

function ofMusic(life: PastLife): Tribute[] {
  const { name, songsCount } = life;
  const genre = life.genre || 'their genre';
  switch (fameOf(life)) {
    case 'star':
      return [
        ['superfan_forever', `I grew up on ${name}'s music. This doesn't feel real. 💔`],
        ['musichistory_arc', `${name} pioneered ${genre} in ways nobody else could. An era-defining artist.`],
        ['chartwatch_daily', `Entire ${name} catalog back in the top 200. The streams don't lie.`],
        ['latenight_playlist', `Put on a ${name} playlist and just cried for an hour. Legendary.`],
      ];
    case 'fallen':
      return [
        [
          'superfan_forever',
          `I grew up on ${name}'s music. Then I forgot about it. I still know every word. 💔`,
        ],
        ['musichistory_arc', `For a while, ${name} was what ${genre} sounded like. It's worth going back.`],
        ['latenight_playlist', `Put on an old ${name} playlist and just cried for an hour.`],
      ];
    case 'unknown':
      return songsCount > 0
        ? [
            [
              'latenight_playlist',
              `Found ${name} by accident at 2 a.m. and never told anyone. I should have.`,
            ],
          ]
        : [['fromback_home', `${name} was always about to record something. I'd have loved to hear it. 💔`]];
  }
}

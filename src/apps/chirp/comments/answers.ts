import { isPlayerPost } from '../../../common/posts';
import type { Words } from '../../../common/worded';
import { sameId } from '../../../core/ids';
import type { ChirpPost } from '../../../core/record/chirp';
import { canComeOut, isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import { releaseWeekOf } from '../../../core/record/release';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { COMMENTS } from './answers.data';
import type { Manner } from './people.data';
import { says } from './says';
import { standing } from './standing';
import { chirpSubject, type Subject } from './subject';

/** The answers that people may give to a post. */
export interface Answers {
  /** Answers grouped by subject. Each group is equally likely, whatever its length. */
  lists: readonly (readonly string[])[];
  /** People with a manner of their own answer in it if the post calls for one of these moods. */
  moods: readonly (keyof Manner)[];
  /** Fills the gaps in the answers. */
  words: Words;
  /** This many people answer even if everything has been said lately. */
  least: number;
}

const ENOUGH = 6;

/** People answer in the week of the post, so they know what was out by then and what the player had said. */
export function answersTo(
  subject: Subject,
  { id, week = state.week, isPoll = false }: Pick<Partial<ChirpPost>, 'id' | 'week' | 'isPoll'> = {},
): Answers {
  const { isReadyToTour, words } = standing();
  const spoken = spokenOf(subject);
  const about = { ...subject, ...spoken, week, isRepeated: isRepeated(spoken.title, { id, week }) };
  const title = about.title ? `“${about.title}”` : 'this post';
  const {
    lists,
    moods = [],
    least = ENOUGH,
  } = isPoll ? { lists: [COMMENTS.poll] } : talkOn(about, isReadyToTour);
  /** Nobody argues with a figure that is 0, or with a song that isn't out. */
  const saysSomething = (line: string) =>
    !Object.entries(words).some(([gap, word]) => (word === '' || word === '0') && line.includes(`{${gap}}`));
  return {
    lists: [...lists, ...(moods.includes('cheers') ? crowd() : [])].map((list) =>
      list.every(saysSomething) ? list : list.filter(saysSomething),
    ),
    moods,
    words: { ...words, title, rank: rankOf(about) ?? 0, ...choiceIn(about.text) },
    least,
  };
}

/** How many weeks people remember what the player kept talking about. */
const REMEMBERED = 1;
const OFTEN = 2;

function isRepeated(title: string, { id, week }: { id?: ChirpPost['id']; week: number }): boolean {
  const place = state.posts.findIndex((post) => sameId(post.id, id));
  if (!title || place < 0) return false;
  let times = 0;
  for (let at = place + 1; at < state.posts.length && times < OFTEN; at++) {
    const post = state.posts[at]!;
    if (post.week !== undefined && post.week < week - REMEMBERED) break;
    if (isPlayerPost(post) && spokenOf(chirpSubject(post)).title === title) times += 1;
  }
  return times === OFTEN;
}

interface About extends Subject {
  /** The title that people talk about. It may be a work that doesn't exist. */
  title: string;
  work?: Song | Project;
  week: number;
  /** The player has mentioned the title several times shortly before. */
  isRepeated: boolean;
}

/**
 * Finds the work that a post is about. An album may have the same name as its first song, and a track list names all
 * songs.
 */
function spokenOf({ subject, text, song, project }: Subject): Pick<About, 'title' | 'work' | 'song'> {
  const isAboutAlbum = project && (!song || project.title.includes(song.title) || /track ?list/i.test(text));
  const work = isAboutAlbum ? project : song;
  return { work, title: work?.title ?? subject, song: isAboutAlbum ? undefined : song };
}

type Talk = Pick<Answers, 'lists'> & Partial<Pick<Answers, 'moods' | 'least'>>;

const CHEERS = ['cheers'] as const;

/** What happens in the player's life, for posts that don't name a work. The first that fits decides. */
const PERSONAL: readonly (readonly [RegExp, readonly string[]])[] = [
  [
    says(
      '(?<!almost |nearly )died(?! laughing| inside)|passed away|rest in peace|funeral|' +
        'lost (?:my|our) (?:\\w+ )?(?:mother|mom|mum|father|dad|gran\\w*|nan|brother|sister|wife|husband|son|daughter|baby|uncle|aunt|cousin|friend|dog|cat)',
      'grief',
    ),
    COMMENTS.grief,
  ],
  [
    says(
      'in (?:the )?hospital|surgery|broke up|split up|divorc\\w*|heartbroken|depressed|burn(?:ed|t) out|quitting|' +
        '(?<!not |never )giving up|rejected|(?:got|was|been) (?:fired|robbed)|dropped me',
    ),
    COMMENTS.hardTimes,
  ],
  [says('cancel\\w*|postpon\\w*'), COMMENTS.statement],
  [
    says(
      'married|engaged|pregnant|having a baby|had a baby|my birthday|graduated|' +
        'signed (?:a|my|the|with)|new (?:puppy|kitten|dog|cat)',
    ),
    COMMENTS.goodNews,
  ],
  [
    says(
      "merry christmas|(?:eid|ramadan) mubarak|season['’]s greetings|" +
        'happy (?:new year|christmas|holidays?|easter|halloween|thanksgiving|hanukkah|diwali|eid|valentine\\w*)',
      'wishes',
    ),
    COMMENTS.wishes,
  ],
];

function talkOn(about: About, isReadyToTour: boolean): Talk {
  const { title, text } = about;
  const namesWork = title !== '' && text.toLowerCase().includes(title.toLowerCase());
  const personal = namesWork ? undefined : PERSONAL.find(([words]) => words.test(text));
  if (personal) return { lists: [personal[1]] };
  if (says('merch').test(text)) {
    return {
      lists: [says('sold out').test(text) ? COMMENTS.merchSoldOut : COMMENTS.merch],
      moods: CHEERS,
    };
  }
  // The picture of a post matters more than its text.
  if (says('\\w*dance\\w*|\\w*challenge|this move').test(text)) {
    return { lists: [COMMENTS.dance], moods: CHEERS };
  }
  if (/\bcovers?\b(?! art| version| song)/i.test(text)) return { lists: [COMMENTS.magazine], moods: CHEERS };
  if (says('interview|had a chat').test(text)) return { lists: [COMMENTS.interview], moods: CHEERS };
  if (says('film|video').test(text) && says('VidTube').test(text)) {
    return { lists: [COMMENTS.video], moods: CHEERS };
  }
  switch (about.type) {
    case 'tourQuestion':
      return { lists: [[isReadyToTour ? READY : NOT_READY], COMMENTS.tour] };
    case 'musicQuestion':
      if (title && !isOut(about)) return { lists: [COMMENTS.musicQuestion], moods: ['waits'] };
      if (title) return ofMusic(about);
      if (says('album|ep|mixtape').test(text)) return { lists: [COMMENTS.projectQuestion] };
      return {
        lists: [says('video|visual').test(text) ? COMMENTS.videoQuestion : COMMENTS.openMusicQuestion],
      };
    case 'music':
      return ofMusic(about);
    case 'live':
      return { lists: [COMMENTS.show], moods: CHEERS };
    case 'question':
      return { lists: [questionIn(text)] };
    case 'statement':
      return { lists: [COMMENTS.statement], moods: ['cares'] };
    case 'general':
      return ofAnything(text);
    case 'film':
      return { lists: [COMMENTS.film], moods: CHEERS };
    case 'award':
      return { lists: [COMMENTS.award], moods: CHEERS };
    case 'boast':
      return { lists: [COMMENTS.boast] };
  }
}

/** Finds the two things in a question such as "Pizza or pasta?". */
function choiceIn(text: string): Words | undefined {
  const [, one, other] = /^([\p{L}'’-]+) or ([\p{L}'’-]+)\s*\?$/iu.exec(text.trim()) ?? [];
  return one && other ? { one: one.toLowerCase(), other: other.toLowerCase() } : undefined;
}

/** What people can answer to a question that isn't about music. */
function questionIn(text: string): readonly string[] {
  if (choiceIn(text)) return COMMENTS.choice;
  if (/^who\b/i.test(text.trim())) return COMMENTS.whoQuestion;
  if (says('or').test(text)) return COMMENTS.eitherQuestion;
  return says('who|where|when|what|why|how|which').test(text)
    ? COMMENTS.openQuestion
    : COMMENTS.plainQuestion;
}

const READY = 'Yes — {venue} fit your current {fans}-fan reach.';
const NOT_READY = 'I would build one more release first, then start with small venues.';

function ofAnything(text: string): Talk {
  if (says('sold out|sellout').test(text)) return { lists: [COMMENTS.soldOut], moods: CHEERS };
  if (says('peace|love|grateful|blessed|thank you|thanks', 'thanks').test(text)) {
    return { lists: [COMMENTS.warm], moods: ['cares'] };
  }
  if (says('studio|recording|writing|demos?').test(text)) return { lists: [COMMENTS.openMusic] };
  return {
    lists: [
      says('hi|hey|hello|good morning|good night', 'greeting').test(text)
        ? COMMENTS.greeting
        : COMMENTS.context,
    ],
  };
}

const isOut = ({ work, week }: About): boolean =>
  work !== undefined && !canComeOut(work) && releaseWeekOf(work) <= week;

/** Counts as a new song up to this many weeks after its release. */
const STILL_NEW = 1;
const OLD = 10;

/** Answers about music. People only praise what they can have heard. */
function ofMusic(about: About): Talk {
  const { song, work, week } = about;
  if (!work) return { lists: [COMMENTS.openMusic] };
  if (!isOut(about)) {
    const lists = song ? [COMMENTS.coming] : [COMMENTS.comingAlbum, COMMENTS.coming];
    return { lists, moods: ['waits', 'cheers'] };
  }
  if (about.isRepeated) return { lists: [COMMENTS.again], moods: CHEERS, least: 2 };
  const age = week - releaseWeekOf(work);
  const lists: (readonly string[])[] = [song ? COMMENTS.release : COMMENTS.albumRelease];
  if (age <= STILL_NEW) lists.push(COMMENTS.newSong);
  if (age > OLD) lists.push(COMMENTS.oldSong);
  if (song && song.quality < 50) lists.push(COMMENTS.weakSong);
  if (song && song.quality >= 85) lists.push(COMMENTS.strongSong);
  if (rankOf(about)) lists.push(COMMENTS.onTheChart);
  return { lists, moods: ['heard', 'cheers'] };
}

/** The chart position of the song that a post is about. */
function rankOf({ song }: About): number | null | undefined {
  if (!song || !isReleased(song)) return undefined;
  return state.chartHistory.hot100.at(-1)?.find(({ isPlayer, id }) => isPlayer && sameId(id, song.id))?.rank;
}

const FEW = 1_000;
const MANY = 1_000_000;

function crowd(): (readonly string[])[] {
  if (state.fans < FEW) return [COMMENTS.fewFans];
  return state.fans >= MANY ? [COMMENTS.manyFans] : [];
}

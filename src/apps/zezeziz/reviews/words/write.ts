/*
 * Turns a bare score into a printed review: a one-sentence verdict as the blurb and, if the
 * reviewed work can still be found, a body of up to two paragraphs. One pass gathers the lines
 * already used and pairs the reviews with their works, then gives each review without words its
 * own pen. That pen is handed through all the sentence writers, which ask it whether a list still
 * has something new, have it say a line and fill the gaps. A writer with nothing fitting to say
 * returns undefined, and the body drops it. The results are written straight into the review
 * objects, and the page is updated once at the end.
 */
import { creditNames } from '../../../../common/credits';
import { worded } from '../../../../common/worded';
import { updateUI } from '../../../../core/page';
import type { Review } from '../../../../core/record/press';
import type { Project } from '../../../../core/record/project';
import type { Song } from '../../../../core/record/song';
import { guestNames } from '../../../../core/record/song-credits';
import { state } from '../../../../core/state';
import { songsToPlay } from '../../../../music/catalog/tracks';
import * as albums from './albums.data';
import { inWords } from './number-words';
import { linesUsedIn, type Pen, penFor } from './pen';
import * as people from './people.data';
import { ANY_SOUND, ASIDES, GOOD_GENRE, GOOD_SOUND, POOR_SOUND, STYLES } from './sounds.data';
import { STORIES, TOP_AND_LOW } from './stories.data';
import { type Judged, storiesOf, themeOf } from './story';
import { GOOD_KIND, GOOD_WORDS, KINDS, POOR_KIND, POOR_WORDS, SAME_THEME, SUBJECTS } from './themes.data';
import { type Band, FALLEN_ALBUMS, PEAK, VERDICTS } from './verdicts.data';

/** In long careers, older reviews get their text when the player opens them. */
const SHELF = 100;

/** Writes the texts of reviews that only have a score so far, the oldest first. */
export function writeMissingWords(reviews: readonly Review[] = state.reviews.slice(0, SHELF)): void {
  // A review counts as unwritten while its blurb is empty, so one that has its verdict isn't
  // written again. The filter makes a new array, so reversing it leaves the caller's list alone.
  const wordless = reviews.filter(({ isPlayer, blurb }) => isPlayer && !blurb).reverse();
  // Without this, a call with nothing to write would still gather all the lines and works and
  // refresh the page.
  if (wordless.length === 0) return;
  const used = linesUsedIn(state.reviews);
  // The kind is part of the key because a song and a project may have the same id: "song 7" and
  // "project 7" stay apart. The words must match the values of review.type, or the lookup below
  // finds nothing.
  const works = new Map(
    [...state.songs, ...state.projects].map((work) => [
      `${'songs' in work ? 'project' : 'song'} ${work.id}`,
      work,
    ]),
  );
  // Reviews whose work is no longer in the state drop out here. They then don't count as earlier
  // reviews either, neither for the best score nor for the number of reviews in a career.
  const judged = state.reviews.flatMap((review) => {
    const work = works.get(`${review.type} ${review.workId}`);
    return work ? { review, work } : [];
  });
  // Puts the history in order of time for the story search. A review without a week counts as week
  // 0 and comes first.
  judged.sort((one, other) => (one.review.reviewedWeek ?? 0) - (other.review.reviewedWeek ?? 0));
  for (const review of wordless) {
    const pen = penFor(review, used);
    // Compared by identity, so callers must pass the very objects that are in state.reviews. A
    // copy would get a verdict but no body.
    const subject = judged.find((each) => each.review === review);
    review.blurb = printed(verdictOn(review, judged, pen));
    if (subject) review.text = printed(bodyOf(subject, judged, pen));
    // Taken after both texts are done, so that it covers the lines of the verdict and of the body.
    // linesUsedIn starts from the reviews the next time words are needed.
    review.lines = pen.said;
  }
  updateUI();
}

/** A magazine prints curly quotation marks. */
const printed = (text: string): string => text.replace(/"([^"]*)"/g, '“$1”').replace(/'/g, '’');

/** From 8.0 on it is praise, down to 4.5 it is scorn. */
function bandOf(score: number): Band {
  // The bounds meet without gaps: 8.0 is high, 7.9 and 6.5 are warm, 6.4 and 4.6 are mid, and 4.5
  // is low. The 6.5 is also where the body starts to speak well of a work, so the two should move
  // together, or a warm verdict could be followed by advice.
  if (score >= 8) return 'high';
  if (score >= 6.5) return 'warm';
  return score > 4.5 ? 'mid' : 'low';
}

/** A score that makes a bad review a disappointment and not a beginning. */
const KNOWN_FOR = 7;

/**
 * Builds the pool of opening lines and lets the pen pick one. The career so far decides which
 * extra lines join.
 */
function verdictOn(review: Review, all: readonly Judged[], pen: Pen): string {
  const { score, type, reviewedWeek: week = 0 } = review;
  // Only strictly earlier weeks count, so two reviews from the same week don't affect each other's
  // verdict.
  const earlier = all.map((each) => each.review).filter(({ reviewedWeek = 0 }) => reviewedWeek < week);
  // The 0 stands in for a first review, which has nothing to compare with and so stays below
  // KNOWN_FOR.
  const best = Math.max(0, ...earlier.map((each) => each.score));
  const { any, track, album, known = [] } = VERDICTS[bandOf(score)];
  const isAlbum = type === 'project';
  const lines = [...any, ...(isAlbum ? album : track)];
  // The 4.5 repeats the upper bound of the low band in bandOf. If that bound moves, this one has
  // to follow.
  if (best >= KNOWN_FOR) lines.push(...known, ...(isAlbum && score <= 4.5 ? FALLEN_ALBUMS : []));
  // Needs at least ten earlier reviews and a score above all of them. A 9.2 after a best of 9.0
  // qualifies, a second 9.2 doesn't.
  if (score >= 9 && score > best && earlier.length > 9) lines.push(PEAK);
  return worded(pen.say(lines), { artist: review.artist });
}

type Words = Record<string, string | number>;

/** What a sentence about this work needs to know. */
interface Subject {
  judged: Judged;
  words: Words;
  isGood: boolean;
  pen: Pen;
}

/**
 * Collects the sentences for the body and sets their order. The first paragraph is about the sound
 * and the theme, the second about tracks or credits, guests, a small story, an aside and advice.
 */
function bodyOf(judged: Judged, all: readonly Judged[], pen: Pen): string {
  const { review, work } = judged;
  const words = { artist: review.artist, title: review.title, genre: asWord(review.genre) };
  const subject: Subject = { judged, words, isGood: review.score >= 6.5, pen };
  const stories = storiesOf(judged, all);
  // Small things are only worth telling in new words.
  const small = stories.filter(({ story }) => pen.hasNew(STORIES[story[0]]));
  // The first big story wins, even if its lines have been used before. Otherwise luck picks among
  // the small ones, and with none left the index is 0 in an empty list, which gives undefined and
  // no story.
  const told = stories.find(({ isBig }) => isBig) ?? small[Math.floor(pen.luck() * small.length)];
  // The story's own words are spread last, so they win over the general ones of the same name.
  const story = told && sentenceOf(pen.say(STORIES[told.story[0]]), { ...words, ...told.story[1] });

  // Worked out before the sound, because the sound sentence may only be left out when there is one
  // about the theme. This keeps the first paragraph from being empty.
  const theme = aboutWords(subject);
  const about = [aboutSound(subject, !theme), theme];
  if (pen.luck() < 0.5) about.reverse();
  const first = told?.isBig ? [story, ...about] : about;
  const second = [
    'songs' in work ? aboutTracks(subject, work) : aboutCredits(subject, work),
    aboutGuests(subject),
    told?.isBig ? undefined : story,
    aside(subject),
    advice(subject),
  ];
  // Gaps are dropped twice: first the missing sentences, then a paragraph that ended up empty, so
  // the text has no stray spaces or blank line.
  return [first, second]
    .map((sentences) => sentences.filter(Boolean).join(' '))
    .filter(Boolean)
    .join('\n');
}

/** Sentences may begin with a gap, whose word is then written with a capital. */
const sentenceOf = (line: string, words: Words): string =>
  worded(line, words).replace(/^\p{Ll}/u, (letter) => letter.toUpperCase());

const MUSIC = new Set(['Latin', 'Classical', 'Orchestral', 'Electronic', 'Alternative', 'Dance', 'Acoustic']);

/** A genre in the middle of a sentence: "hip-hop", "K-Pop", "Latin music". */
function asWord(genre: string): string {
  // Names that need their capital are kept by how they begin, the rest go to lower case: "Jazz"
  // becomes "jazz", while "K-Pop" stays. The set is asked with the genre as it came, since it
  // holds capitalised names: "Dance" becomes "dance music".
  const word = /^(UK|K-|J-|R&B|Latin|Afro|Alté|Jersey)/.test(genre) ? genre : genre.toLowerCase();
  return MUSIC.has(genre) ? `${word} music` : word;
}

/** Artists with very many songs a year get shorter reviews before they read the same sentence twice. */
function aboutSound(
  { judged: { review, work }, words, isGood, pen }: Subject,
  isNeeded: boolean,
): string | undefined {
  // A genre that no style lists borrows the sounds of the first style.
  const { sounds: own } = STYLES.find(({ genres }) => genres.includes(review.genre)) ?? STYLES[0]!;
  const sounds = pen.hasNew(own) ? own : ANY_SOUND;
  const [good, poor] =
    'songs' in work ? [albums.GOOD_ALBUM_SOUND, albums.POOR_ALBUM_SOUND] : [GOOD_SOUND, POOR_SOUND];
  const lines = isGood ? good : poor;
  // The genre itself is worth a word as often as its sounds are.
  const plain = isGood && lines === GOOD_SOUND && pen.hasNew(GOOD_GENRE) ? GOOD_GENRE : [];
  // With a theme sentence in place, silence is better than a repeat. Without one, the line is said
  // even if it is an old one.
  if (!isNeeded && !pen.hasNew([...lines, ...plain])) return undefined;
  const line = pen.say([...lines, ...plain]);
  // A sound is asked of the pen only if the chosen line has a gap for it, so none is said that the
  // reader doesn't see. For other lines the spread of false adds nothing.
  return sentenceOf(line, { ...words, ...(line.includes('{sound}') && { sound: pen.say(sounds) }) });
}

function aboutWords({ judged: { work }, words, isGood, pen }: Subject): string | undefined {
  const isAlbum = 'songs' in work;
  const theme = isAlbum ? themeOfAlbum(work) : themeOf(work);
  if (!theme) return undefined;
  const subjects = SUBJECTS[SAME_THEME[theme] ?? theme];
  const isToldOut = !subjects || !pen.hasNew(subjects) || !pen.hasNew(isGood ? GOOD_WORDS : POOR_WORDS);
  // A song whose subjects or sentences are used up, or whose theme has no subjects, is described
  // by its kind instead. A theme without an entry in KINDS makes its own: "Summer" would give
  // "summer song". Albums skip this, as the wording is about a single song.
  if (!isAlbum && isToldOut) {
    const kind = KINDS[theme] ?? `${theme.toLowerCase()} song`;
    const lines = isGood ? GOOD_KIND : POOR_KIND;
    return pen.hasNew(lines) ? sentenceOf(pen.say(lines), { ...words, kind }) : undefined;
  }
  // Songs have passed this test already, so it decides only for albums, which then go without a
  // theme.
  if (!subjects || !pen.hasNew(subjects)) return undefined;
  const [good, poor] = isAlbum
    ? [albums.GOOD_ALBUM_WORDS, albums.POOR_ALBUM_WORDS]
    : [GOOD_WORDS, POOR_WORDS];
  return sentenceOf(pen.say(isGood ? good : poor), { ...words, subject: pen.say(subjects) });
}

/** The theme of at least half of its songs. */
function themeOfAlbum(album: Project): string | undefined {
  const themes = songsToPlay(album).map(themeOf);
  // Doubling the count avoids fractions: 2 of 4 songs are enough, 2 of 5 aren't. When two themes
  // have half each, the one that comes first in playing order wins.
  return themes.find((theme) => 2 * themes.filter((each) => each === theme).length >= themes.length);
}

function aboutTracks({ judged: { review }, pen, words }: Subject, album: Project): string | undefined {
  // Sorted best first, so the ends of the list are the strongest and the weakest track. The order
  // on the album is lost here, and only the titles and the count are used after this.
  const tracks = songsToPlay(album).sort((one, other) => other.quality - one.quality);
  const [top, low] = [tracks[0], tracks.at(-1)];
  // With fewer than three tracks, naming the best and the weakest would leave hardly anything in
  // between.
  if (!top || !low || tracks.length < 3) return undefined;
  const lines = review.score >= 7.5 ? TOP_AND_LOW.good : TOP_AND_LOW.mixed;
  return sentenceOf(pen.say(lines), {
    ...words,
    top: top.title,
    low: low.title,
    count: inWords(tracks.length),
  });
}

function aboutGuests({ judged: { work }, words, isGood, pen }: Subject): string | undefined {
  const isAlbum = 'songs' in work;
  const songs = isAlbum ? songsToPlay(work) : [work];
  // The set keeps a guest who is on several songs from being named twice. Names after the third
  // are left out.
  const names = [...new Set(songs.flatMap(({ collabs }) => guestNames(collabs)))].slice(0, 3);
  const [guest] = names;
  if (!guest) return undefined;
  // Three names read "A, B and C", two read "A and B".
  const guests = names.length > 1 ? `${names.slice(0, -1).join(', ')} and ${names.at(-1)}` : guest;
  if (isAlbum) {
    // A single guest on a whole album isn't mentioned, since the album lines are written for
    // several.
    if (names.length < 2) return undefined;
    return sentenceOf(pen.say(isGood ? albums.GOOD_ALBUM_GUESTS : albums.POOR_ALBUM_GUESTS), {
      ...words,
      guests,
    });
  }
  const alone = isGood ? people.GOOD_GUEST : people.POOR_GUEST;
  const several = isGood ? people.GOOD_GUESTS : people.POOR_GUESTS;
  return sentenceOf(pen.say(names.length > 1 ? several : alone), { ...words, guest, guests });
}

/** The people who were hired. Beats can also be bought as a pack, which is nobody to thank. */
function hiredFor({ writerCredits, producerCredits, mixerCredits }: Song) {
  // Leaves out the player, who isn't hired, and names with "pack" as a word of its own: "Drum
  // Pack" goes, "Packer" stays. Each role then has its first remaining name, or undefined if the
  // player did it alone.
  const others = (credits: readonly string[]) =>
    creditNames(credits).filter((name) => name !== state.name && !/\bpack\b/i.test(name));
  return {
    writer: others(writerCredits)[0],
    producer: others(producerCredits)[0],
    mixer: others(mixerCredits)[0],
  };
}

/** A song without guests leaves room for those behind it. */
function aboutCredits({ judged: { review }, words, pen }: Subject, song: Song): string | undefined {
  const { writer, producer } = hiredFor(song);
  // Songs with guests are left to aboutGuests, and below 7 there is no thanks to give.
  if (review.score < 7 || song.collabs.length > 0 || !(writer || producer)) return undefined;
  // With both people known, a coin toss decides who is praised. With one, it is that one, as the
  // line above made sure there is somebody.
  const isWriter = writer && (!producer || pen.luck() < 0.5);
  const lines = isWriter ? people.GOOD_WRITER : people.GOOD_PRODUCER;
  if (!pen.hasNew(lines)) return undefined;
  return sentenceOf(pen.say(lines), { ...words, writer: writer ?? '', producer: producer ?? '' });
}

function aside({ judged: { review }, isGood, pen }: Subject): string | undefined {
  const line = ASIDES[review.genre];
  // About three in ten good reviews get this far, and then only if the genre has an aside that is
  // still new. The line is used as it stands, without filling gaps, so it can't contain any.
  return isGood && line && pen.luck() > 0.7 && pen.hasNew([line]) ? pen.say([line]) : undefined;
}

/** A bad review says what would help: usually somebody who is missing from the credits. */
function advice({ judged: { work }, isGood, words, pen }: Subject): string | undefined {
  if (isGood) return undefined;
  const songs = 'songs' in work ? songsToPlay(work) : [work];
  // A role is missing only if no song on the work has anyone hired for it. One mixed track on an
  // album is enough to rule out the advice to find a mixer.
  const missing = (['writer', 'producer', 'mixer'] as const).filter((role) =>
    songs.every((song) => !hiredFor(song)[role]),
  );
  const fresh = missing.filter((each) => pen.hasNew(people.ADVICE[each]));
  // Roles with unused advice go first, but a repeat is better than none here: each review below
  // 6.5 ends with advice.
  const roles = fresh.length > 0 ? fresh : missing;
  const role = roles[Math.floor(pen.luck() * roles.length)];
  // If every role is filled, the list is empty and the role undefined, which leads to the general
  // advice.
  return sentenceOf(pen.say(role ? people.ADVICE[role] : people.GENERAL_ADVICE), words);
}

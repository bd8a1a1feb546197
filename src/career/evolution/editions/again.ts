/*
 * Makes remastered and anniversary editions of albums that are already out. `AGAIN` holds the
 * conditions and refusal texts for each kind, `checkAgain` tests them in order, and `bringOut`
 * pays and has the edition created. The exported creators add what differs: the look of the
 * copies, the history entry of a remaster, and the second wind an anniversary gives the original.
 * Failed conditions are thrown as a `Refusal` before payment, so a refused edition costs nothing.
 */
import { counted } from '../../../common/counted';
import { checkPrice, type Price, pay } from '../../../common/price';
import { addNewest } from '../../../core/add-newest';
import { monthAndYear } from '../../../core/calendar';
import { sameId } from '../../../core/ids';
import { within } from '../../../core/numbers';
import { showToast, updateUI } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { projectWith } from '../../../music/catalog/find';
import { ownSongsOf } from '../../../music/catalog/tracks';
import { bringOutAgain, type NewEdition } from '../../../music/editions/out-again';
import { remember } from '../history';
import { cvtEnsureCareerEvolution } from '../record';
import { ceStartResurgence } from '../resurgences';
import { weekName } from '../words';
import { ceProjectAge } from './albums';

export type AgainKind = 'remaster' | 'anniversary';

/**
 * The arguments of a `Refusal`, kept as data so that the error itself is created only when it is
 * thrown.
 */
type Words = Readonly<ConstructorParameters<typeof Refusal>>;

interface AgainPlan {
  /** The age in weeks from which an album can have this edition. */
  age: number;
  price: Price;
  /**
   * Whether `edition` was made from `album` in this way. Each kind compares its own parent field,
   * so an album can have one edition of each.
   */
  isOf: (edition: Project, album: Project) => boolean;
  notOut: Words;
  /**
   * Receives the number of weeks still missing.
   */
  tooYoung: (weeks: number) => Words;
  exists: Words;
  noTracks: Words;
}

/**
 * The part of the price that both kinds share. Each adds its own text for a player who can't
 * afford it.
 */
const MASTERING = { cash: 10_000, bookedAs: 'nowhere' } satisfies Price;

export const AGAIN: Record<AgainKind, AgainPlan> = {
  remaster: {
    age: 26,
    price: { ...MASTERING, tooPoor: ['Not enough cash', 'A catalog remaster costs $10.0K.'] },
    isOf: ({ remasterParentId }, { id }) => sameId(remasterParentId, id),
    notOut: ['Release required', 'Only a released album can be remastered.', 'warning'],
    tooYoung: (weeks) => [
      'Not eligible yet',
      sentence`Remastering unlocks in ${counted(weeks, 'game week')}.`,
      'info',
    ],
    exists: ['Already remastered', 'This album already has a remastered edition.', 'info'],
    noTracks: [
      'No released tracks',
      'This album needs released songs before it can be remastered.',
      'warning',
    ],
  },
  anniversary: {
    age: 52,
    price: { ...MASTERING, tooPoor: ['Not enough cash', 'Mastering an anniversary edition costs $10,000.'] },
    isOf: ({ anniversaryParentId }, { id }) => sameId(anniversaryParentId, id),
    notOut: ['Release required', 'Only released albums can receive an anniversary edition.'],
    // Ignores the missing weeks and names the limit itself, so this text has to change together
    // with `age`.
    tooYoung: () => ['Too early', 'An anniversary edition unlocks after 52 game weeks.'],
    exists: ['Already created', 'This album already has an anniversary edition.'],
    noTracks: ['No released tracks', 'This project needs released tracks first.'],
  },
};

/**
 * Songs beyond this number get no new copy, but one of them can still be the song people talk
 * about after an anniversary.
 */
const MOST_TRACKS = 30;

/** The album's songs that can be released again, in the order of the career. Anniversary tracks are new already. */
const tracksToHearAgain = (album: Project): Song[] =>
  ownSongsOf(album).filter((song) => isReleased(song) && !song.isAnniversaryTrack);

/**
 * Searches the existing projects instead of a mark on the album, so the answer depends only on
 * editions that are still there.
 */
export const isMadeAgain = (kind: AgainKind, album: Project): boolean =>
  state.projects.some((edition) => AGAIN[kind].isOf(edition, album));

/** The songs for a new edition of the album. Refuses if it isn't possible today. */
export function checkAgain(kind: AgainKind, album: Project): Song[] {
  // The order decides which refusal the player sees: someone short of cash hears about that before
  // hearing that the album has no tracks. Nothing is paid here, so this can also serve as a mere
  // test.
  const { age, price, notOut, tooYoung, exists, noTracks } = AGAIN[kind];
  if (!isReleased(album)) throw new Refusal(...notOut);
  // A remaster of an album aged 25 weeks is 26 - 25 = 1 week early and is refused. At 26 weeks the
  // difference is 0 and it passes.
  const missing = age - ceProjectAge(album);
  if (missing > 0) throw new Refusal(...tooYoung(missing));
  if (isMadeAgain(kind, album)) throw new Refusal(...exists);
  checkPrice(price);
  const songs = tracksToHearAgain(album);
  if (songs.length === 0) throw new Refusal(...noTracks);
  return songs;
}

/** Pays for an edition and releases it. Returns all songs of the album, including those that didn't fit. */
function bringOut(kind: AgainKind, album: Project, look: NewEdition) {
  // Checks right before paying, so the creators needn't do it themselves.
  const songs = checkAgain(kind, album);
  // Called for its effect alone: the anniversary later adds an entry under `careerEvolution`, so
  // that record has to exist.
  cvtEnsureCareerEvolution();
  pay(AGAIN[kind].price);
  const mastered = songs.slice(0, MOST_TRACKS);
  return { songs, mastered, edition: bringOutAgain(album, mastered, look) };
}

/** Releases a remastered edition. */
export function ce3CreateRemaster(id: number | string): Project {
  const album = projectWith(id);
  // An unknown id gets the same refusal as an unreleased album, whereas the anniversary quietly
  // returns undefined.
  if (!album) throw new Refusal(...AGAIN.remaster.notOut);
  const { edition, mastered } = bringOut('remaster', album, {
    name: 'Remastered',
    type: 'Remastered Edition',
    releaseDate: weekName(state.week),
    album: { isRemaster: true, remasterParentId: album.id },
    // The copy gains 4 points of quality but stops at 100, so 98 becomes 100.
    track: ({ quality }) => ({ isRemasteredTrack: true, quality: within(1, quality + 4, 100) }),
  });
  const { title } = edition;
  const tracks = mastered.length;
  remember({
    type: 'remaster',
    week: state.week,
    title,
    detail: sentence`${tracks} remastered tracks`,
  });
  updateUI();
  showToast('Remaster released', sentence`${title} is live with ${tracks} tracks.`, 'success');
  return edition;
}

/** Releases an anniversary edition. People also play the original again, and talk about its biggest song. */
export function cvtCreateAnniversaryEdition(id: number | string): Project | undefined {
  const album = projectWith(id);
  if (!album) return;
  const { edition, songs, mastered } = bringOut('anniversary', album, {
    name: 'Anniversary Edition',
    type: 'Anniversary Edition',
    releaseDate: monthAndYear(state.date),
    album: { isAnniversary: true, anniversaryParentId: album.id },
    // The copies don't start from zero: they take over 1% of all streams and 15% of the weekly
    // ones, with at least 100 a week.
    track: (song) => ({
      isAnniversaryTrack: true,
      streams: Math.floor(0.01 * song.streams),
      weeklyStreams: Math.max(100, Math.floor(0.15 * song.weeklyStreams)),
    }),
  });
  // The originals gain a fifth of their weekly streams, at least 500. This comes after the copies
  // are made, so their 1% is taken from the older totals.
  for (const song of mastered) song.streams += Math.max(500, Math.floor(0.2 * song.weeklyStreams));

  const { week } = state;
  addNewest('careerEvolution.anniversaryEditions', { projectId: edition.id, parentId: album.id, week });
  // `reduce` can do without a start value because an empty list has been refused. The totals
  // already include the streams added above, and on a tie the earlier song stays.
  const lead = songs.reduce((best, song) => (song.streams > best.streams ? song : best));
  ceStartResurgence(lead, { name: 'Anniversary edition release', multiplier: 1.72, icon: '💿' });
  state.buzz += 35;
  updateUI();
  showToast(
    'Anniversary edition released',
    sentence`${edition.title} is live with ${mastered.length} remastered tracks.`,
    'success',
  );
  return edition;
}

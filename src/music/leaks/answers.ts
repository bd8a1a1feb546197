/*
 * Defines the seven ways to react to leaked music and what each one does. Calling act changes the
 * leak and, depending on the answer, also the songs, the album, the hype pool or the buzz, and
 * returns the text for the player. No act reads price, isOffered, isOnce or question, so whoever
 * calls act has to deal with them first. Answers that change the start of a song go through
 * changeDebut, which applies their own debut rule to each leaked song.
 */
import { addPostToFeed } from '../../common/posts';
import type { Price } from '../../common/price';
import { chance } from '../../core/chance';
import { count } from '../../core/numbers';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { projectWith, songWith } from '../catalog/find';
import type { LeakAnswer, LeakIncident } from '../catalog/leak';
import { isSecret, leakedSongs } from '../catalog/leak-incidents';
import { callOffAlbum } from '../release/album/plan-album';
import { confirmReleaseProject } from '../release/album/release-album';
import { callOff } from '../release/plan-single';
import { releaseSongInternal } from '../release/release-song';

/** A reaction to a leak that the player can choose. */
export interface Answer {
  icon: string;
  label: string;
  /** The price and the risk, as text. */
  detail: (leak: LeakIncident) => string;
  price?: (leak: LeakIncident) => Price;
  isOffered?: (leak: LeakIncident) => boolean;
  /** Only works the first time. */
  isOnce?: true;
  /** The new factor for the first four weeks of the song, from the one before. 1 means that the leak has no effect. */
  debut?: (before: number) => number;
  /** Asked before the reaction is carried out, if it can't be taken back. */
  question?: (leak: LeakIncident) => string;
  /** Carries the reaction out and returns the result as text. */
  act: (leak: LeakIncident) => string;
}

const POOR = 'Not enough cash';
const TIRED = 'Not enough energy';

const isAlbum = ({ kind }: LeakIncident): boolean => kind === 'album';

/**
 * The two texts in the price of rework repeat these numbers and must change with them.
 */
const reworkEnergy = (leak: LeakIncident): number => (isAlbum(leak) ? 45 : 25);

/** In the order in which the player sees them. */
export const ANSWERS: Readonly<Record<LeakAnswer, Answer>> = {
  release: {
    icon: 'bolt',
    label: 'Release immediately',
    detail: () => 'Catch attention; disrupt the rollout.',
    price: () => ({ activity: 'release' }),
    debut: () => 1.12,
    act(leak) {
      const song = songWith(leak.songId ?? '');
      // An album refuses if it isn't finished, or if somebody else still has to agree. A song is out there anyway.
      if (isAlbum(leak)) confirmReleaseProject(leak.projectId ?? '');
      else if (song) releaseSongInternal(song);
      // Releasing comes first: if it throws, the leak keeps its status and brings no buzz.
      leak.status = 'resolved';
      leak.plays = Math.round(leak.plays * 1.3);
      // A reach of 50,000 brings 20 points here, but only 10 for a statement, which needs 5,000
      // people for each point.
      state.buzz += attention(leak, 2_500);
      changeDebut(leak, ANSWERS.release);
      return 'Released early to capture attention. The rollout was disrupted.';
    },
  },
  ignore: {
    icon: 'calendar-check',
    label: 'Keep the plan',
    detail: () => 'Circulation may continue.',
    isOffered: ({ response }) => response !== 'ignore',
    isOnce: true,
    debut: (before) => before,
    // The status isn't touched, so an unresolved leak goes on spreading. Once the response is
    // 'ignore', its plays grow by 1.18 × 0.12, about 14% a week, instead of 0.26 × 0.12, about 3%.
    act(leak) {
      leak.hypeChange = Math.max(-30, leak.hypeChange - 5);
      // Stops at 0: a pool of 6 becomes 0, not -4.
      state.hypePool = Math.max(0, count(state.hypePool) - 10);
      return 'Kept the original release plan. Circulation may continue.';
    },
  },
  takedown: {
    icon: 'gavel',
    label: 'Issue takedowns',
    detail: (leak) => `${isAlbum(leak) ? '$12,000' : '$3,500'} · not guaranteed`,
    price: (leak) =>
      isAlbum(leak)
        ? { cash: 12_000, bookedAs: 'nowhere', tooPoor: [POOR, 'Takedowns cost $12,000.'] }
        : { cash: 3_500, bookedAs: 'nowhere', tooPoor: [POOR, 'Takedowns cost $3,500.'] },
    debut: () => 1,
    act(leak) {
      const isRemoved = chance(isAlbum(leak) ? 0.55 : 0.72);
      // Even a failed takedown thins the copies out: 10,000 plays become 8,600, or 3,700 if it
      // works.
      leak.plays = Math.round(leak.plays * (isRemoved ? 0.37 : 0.86));
      // Returns before the status and the songs change, so an unresolved leak keeps spreading and
      // the debut factor stands.
      if (!isRemoved) return 'The takedown failed to contain circulation.';
      // Weekly growth applies only to unresolved leaks, so this status stops it.
      leak.status = 'contained';
      changeDebut(leak, ANSWERS.takedown, { leaked: false });
      return 'Most copies were removed, though not every share can be erased.';
    },
  },
  statement: {
    icon: 'bullhorn',
    label: 'Make a statement',
    detail: () => 'Improve sentiment; amplify attention.',
    isOffered: ({ history }) => !history.some(({ action }) => action === 'statement'),
    isOnce: true,
    // Raises a weaker start but spares a better one: 0.9 becomes 1.04, while 1.12 stays.
    debut: (before) => Math.max(before, 1.04),
    act(leak) {
      leak.sentiment = Math.min(100, leak.sentiment + 9);
      leak.hypeChange += 7;
      state.hypePool = count(state.hypePool) + 10;
      state.buzz += attention(leak, 5_000);
      // No marks are passed, so the leaked mark of the songs stays as it is.
      changeDebut(leak, ANSWERS.statement);
      const text = sentence`I know ${leak.title} is out there. Please wait for the official release.`;
      addPostToFeed(state.name || 'Artist', text, { byHand: 'shared' });
      return 'A public statement improved sentiment, but brought more attention to the leak.';
    },
  },
  rework: {
    icon: 'sliders',
    label: 'Rework the music',
    detail: () => 'Spend energy on a stronger final version.',
    price: (leak) => ({
      energy: reworkEnergy(leak),
      tooTired: [TIRED, isAlbum(leak) ? 'Reworking needs 45 energy.' : 'Reworking needs 25 energy.'],
    }),
    debut: () => 1.06,
    act(leak) {
      for (const song of leakedSongs(leak)) {
        // A single song gains 8, each song of an album 4, and 100 is the limit: a single at 95
        // becomes 100.
        song.quality = Math.min(100, song.quality + (isAlbum(leak) ? 4 : 8));
      }
      changeDebut(leak, ANSWERS.rework, { leaked: false });
      leak.status = 'resolved';
      // The result isn't lower than -10: -2 becomes -8, and -25 becomes -10.
      leak.hypeChange = Math.max(-10, leak.hypeChange - 6);
      return 'The final version was reworked. Extra studio time changed the release.';
    },
  },
  investigate: {
    icon: 'magnifying-glass',
    label: 'Investigate source',
    detail: () => '$1,800 · results are uncertain.',
    price: () => ({
      cash: 1_800,
      bookedAs: 'nowhere',
      tooPoor: [POOR, 'An investigation costs $1,800.'],
    }),
    isOffered: ({ investigated }) => !investigated,
    isOnce: true,
    act(leak) {
      const isFound = chance(state.securityLevel >= 2 ? 0.72 : 0.5);
      // Set whatever the result, so isOffered is false even after a search that found nothing.
      leak.investigated = true;
      leak.investigationResult = isFound ? leak.source : 'No conclusive source was found';
      return isFound
        ? sentence`Investigation points to ${leak.source.toLowerCase()}.`
        : 'The source is still unknown.';
    },
  },
  scrap: {
    icon: 'trash',
    label: 'Scrap release',
    detail: () => 'Cancel this release.',
    question: ({ title }) => sentence`Scrap ${title}? This cancels the release.`,
    act(leak) {
      // Only songs that isSecret accepts are scrapped; the others keep their status.
      for (const song of leakedSongs(leak).filter(isSecret)) {
        callOff(song);
        // Comes after callOff, so that 'scrapped' is the status that remains.
        giveUp(song);
      }
      const album = isAlbum(leak) && projectWith(leak.projectId ?? '');
      if (album) {
        callOffAlbum(album);
        giveUp(album);
      }
      leak.status = 'resolved';
      // Set outright instead of added: -30 rises to -20, and 7 falls to it.
      leak.hypeChange = -20;
      return 'The release was cancelled. Fans still remember the leak.';
    },
  },
};

/** A label that was to judge the song doesn't need to any more. */
function giveUp(work: Song | Project): void {
  work.status = 'scrapped';
  // Only a pending decision is dropped; an approval already given stays.
  if (work.approvalStatus === 'pending') work.approvalStatus = 'none';
}

/** The buzz that a leak brings: one point for each `people` who heard it. */
const attention = ({ reach }: LeakIncident, people: number): number =>
  Math.max(1, Math.round(reach / people));

/**
 * A song without a factor counts as 1. A statement makes that 1.04, and reworking then sets 1.06,
 * as its rule ignores the earlier value. An answer without a debut rule would keep the factor. The
 * marks are written along with it; takedown and rework use them to clear leaked.
 */
function changeDebut(leak: LeakIncident, { debut }: Answer, marks: Pick<Song, 'leaked'> = {}): void {
  for (const song of leakedSongs(leak)) {
    const before = song.leakDebutFactor ?? 1;
    Object.assign(song, marks, { leakDebutFactor: debut?.(before) ?? before });
  }
}

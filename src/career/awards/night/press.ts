import { handleOf } from '../../../common/accounts';
import { isOnChirp } from '../../../common/chirp-account';
import { printStory } from '../../../common/news';
import { type Outlet, SPECIAL_ACCOUNTS } from '../../../common/outlets.data';
import { playerAsAuthor, postOfOthers } from '../../../common/posts';
import { worded } from '../../../common/worded';
import { pick, whole } from '../../../core/chance';
import { capitalised } from '../../../core/format';
import { getPlayerPlatformName } from '../../../core/player-profile';
import { type ChirpStats, makePost } from '../../../core/record/chirp';
import type { SeasonNominee } from '../../../core/record/stage';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import type { AwardCategory, AwardShow } from '../award-shows.data';
import { seasonOf, winnerOf } from '../season-lists';
import { theShow } from '../the-show';
import { type NightHere, playersNight } from './night';
import { AFTERWARDS, CONGRATULATIONS, HEADLINES, RECAPS, TONIGHT, WINS } from './press.data';

/** Shows without an account use another one. */
const accountOf = ({ handleKey }: AwardShow, otherwise: Outlet): Outlet =>
  (SPECIAL_ACCOUNTS as Readonly<Record<string, Outlet>>)[handleKey] ?? otherwise;

function post(account: Outlet, text: string, stats: ChirpStats): void {
  postOfOthers(account, text, { time: 'now', stats });
}

const counted = (count: number, what: string): string => `${count} ${what}${count > 1 ? 's' : ''}`;

export function headlineOf(here: NightHere): string {
  const { show } = here;
  const { won, nominated } = playersNight(here);
  const group = won > 3 ? 'many' : won > 0 ? 'some' : nominated > 0 ? 'none' : 'guest';
  const line = pick(HEADLINES[group]);
  const words = {
    player: getPlayerPlatformName(),
    show: theShow(show),
    wins: won,
    awards: counted(won, 'award'),
    winsInWords: counted(won, 'win'),
    nominated,
    row: whole(4, 30),
  };
  return capitalised(worded(line, words));
}

export function postWin({ show }: NightHere, category: AwardCategory): void {
  const line = pick(WINS);
  const words = {
    player: getPlayerPlatformName(),
    handle: handleOf(getPlayerPlatformName()),
    name: show.name,
    short: show.shortName,
    show: theShow(show),
    category: category.name,
  };
  post(accountOf(show, SPECIAL_ACCOUNTS.billboard), worded(line, words), {
    views: 3_000_000,
    likes: 200_000,
    reposts: 80_000,
    comments: 35_000,
  });
}

/** Posts the player's speech, if they can post on Chirp. */
export function postSpeech(text: string): void {
  if (!isOnChirp()) return;
  const share = (of: number) => Math.floor(state.fans * of);
  state.posts.unshift(
    makePost({
      ...playerAsAuthor(),
      text,
      time: 'now',
      week: state.week,
      verified: true,
      pinned: false,
      isPlayer: true,
      stats: { views: share(0.3), likes: share(0.08), reposts: share(0.02), comments: share(0.01) },
    }),
  );
}

export function postRecap(here: NightHere): void {
  const { show, night } = here;
  const { won } = playersNight(here);
  const outcome =
    won > 0 ? sentence`${getPlayerPlatformName()} wins ${won}x tonight.` : 'Full results inside.';
  const close = pick(RECAPS);
  post(accountOf(show, SPECIAL_ACCOUNTS.billboard), `${show.name} ${night.year} RECAP: ${outcome} ${close}`, {
    views: 8_000_000,
    likes: 450_000,
    reposts: 180_000,
    comments: 72_000,
  });
}

interface Honour {
  category: AwardCategory;
  winner: SeasonNominee;
}

const honours = (show: AwardShow, year: number): Honour[] =>
  show.categories.flatMap((category) => {
    const winner = winnerOf(seasonOf(show, year)[category.id]);
    return winner ? [{ category, winner }] : [];
  });

/** Posts the first award that somebody else has won. */
export function postAwardResults(show: AwardShow, year: number): void {
  const [first] = honours(show, year);
  if (!first) return;
  const line = pick(CONGRATULATIONS);
  const text = worded(line, { artist: first.winner.artist, category: first.category.name });
  post(accountOf(show, SPECIAL_ACCOUNTS.chartdata), `${text} #${handleOf(show.name)}`, {
    views: 1_000_000,
    likes: 50_000,
    reposts: 20_000,
    comments: 2_000,
  });
}

const LOOK = { colorBorder: 'border-yellow-500', icon: 'fas fa-trophy', source: 'Events', facts: {} };

export function printInvitation(show: AwardShow, _year: number): void {
  printStory({
    ...LOOK,
    headline: `${show.name} Tonight!`,
    body: pick(TONIGHT),
    isPlayer: true,
    coverArt: show.img,
  });
}

/** The most winners that an article names. */
const NAMED = 6;

/** Prints the winners in the news, the player first. */
export function printWinners(show: AwardShow, year: number): void {
  const all = honours(show, year);
  const own = all.filter(({ winner }) => winner.isPlayer);
  const [first, ...others] = [...own, ...all.filter(({ winner }) => !winner.isPlayer)];
  if (!first) return;
  const { artist, isPlayer } = first.winner;
  const what = own.length > 1 ? `${own.length} Awards` : first.category.name;
  const also = others.slice(0, NAMED).map(({ category, winner }) => `${category.name}: ${winner.artist}`);
  const remark = pick(AFTERWARDS);
  printStory({
    ...LOOK,
    headline: worded('{artist} [Wins|Win] {what} at {show}', { artist, what, show: theShow(show) }),
    body: `${first.category.name} went to ${artist}. ${remark} The other winners: ${also.join(' · ')}.`,
    isPlayer,
    ...(isPlayer ? { coverArt: show.img } : { artist }),
  });
}

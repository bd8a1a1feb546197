/*
 * Writes what the world reads about a ceremony: the news story that announces it, the show's posts
 * about wins and results, and the player's speech. Posts by a show go out under the account that
 * `accountOf` finds, with a general outlet as the fallback. Their figures are fixed, while those
 * of the speech grow with the player's fans.
 */
import { handleOf } from '../../../common/accounts';
import { printStory } from '../../../common/news';
import { type Outlet, SPECIAL_ACCOUNTS } from '../../../common/outlets.data';
import { playerAsAuthor, postOfOthers } from '../../../common/posts';
import { worded } from '../../../common/worded';
import { pick } from '../../../core/chance';
import { getPlayerPlatformName } from '../../../core/player-profile';
import { makePost } from '../../../core/record/chirp';
import { state } from '../../../core/state';
import { getGameDateString } from '../../../core/today';
import { sentence } from '../../../i18n/sentence';
import { FAKE_ARTISTS } from '../../../world/artists/pool';
import type { AwardCategory, AwardShow } from '../award-shows.data';
import { theShow } from '../the-show';
import { type NightHere, playersNight } from './night';
import { WINS } from './press.data';

/** Shows without an account use another one. */
const accountOf = ({ handleKey }: AwardShow, otherwise: Outlet): Outlet =>
  (SPECIAL_ACCOUNTS as Readonly<Record<string, Outlet>>)[handleKey] ?? otherwise;

export function postWin({ show }: NightHere, category: AwardCategory): void {
  // All templates in `WINS` are filled from this one set, so a new placeholder there needs a value
  // here. An empty `shortName` falls back to the full name as well, because of `||`.
  const words = {
    player: getPlayerPlatformName(),
    handle: handleOf(getPlayerPlatformName()),
    name: show.name,
    short: show.shortName || show.name,
    show: theShow(show),
    category: category.name,
  };
  postOfOthers(accountOf(show, SPECIAL_ACCOUNTS.billboard), worded(pick<string>(WINS)!, words), {
    time: 'now',
    verified: true,
    stats: { views: 3_000_000, likes: 200_000, reposts: 80_000, comments: 35_000 },
  });
}

/** Posts what the player said to the crowd. The whole world has heard it, so nothing can stop it. */
export function postSpeech(text: string): void {
  // Rounds down to whole numbers. With 5,000 fans the speech gets 1,500 views and 50 comments, and
  // with 3 fans all four figures are 0.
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
  // Wins are counted from the season's lists, so the recap is complete only after the last
  // category has its winner.
  const { won } = playersNight(here);
  const outcome =
    won > 0 ? sentence`${getPlayerPlatformName()} wins ${won}x tonight.` : 'Full results inside.';
  // Uses the year of the night and not today's date, so a ceremony of 2031 that is held in January
  // 2032 is still recapped as 2031.
  const text = `${show.name} ${night.year} RECAP: ${outcome} A night music will never forget.`;
  postOfOthers(accountOf(show, SPECIAL_ACCOUNTS.billboard), text, {
    time: 'now',
    verified: true,
    stats: { views: 8_000_000, likes: 450_000, reposts: 180_000, comments: 72_000 },
  });
}

/** The show congratulates somebody, if the player wasn't there to win. */
export function postAwardResults(show: AwardShow): void {
  // The name is drawn from `FAKE_ARTISTS` and not read from the season's lists, so this works
  // before any winner is stored.
  const text = `Congratulations to ${pick(FAKE_ARTISTS)} for taking home the big award tonight! What a performance! 🎤 #${handleOf(show.name)}`;
  postOfOthers(accountOf(show, SPECIAL_ACCOUNTS.chartdata), text, {
    time: getGameDateString(),
    verified: true,
    stats: { views: 1_000_000, likes: 50_000, reposts: 20_000, comments: 2_000 },
  });
}

export function printInvitation(show: AwardShow): void {
  printStory({
    colorBorder: 'border-yellow-500',
    icon: 'fas fa-trophy',
    source: 'Events',
    headline: `${show.name} Tonight!`,
    body: 'The stars are gathering for the biggest night in music.',
    isPlayer: true,
    coverArt: show.img,
  });
}

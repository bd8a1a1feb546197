import { handleOf } from '../../common/accounts';
import { sendMail } from '../../common/mail';
import { type Outlet, SPECIAL_ACCOUNTS } from '../../common/outlets.data';
import { postOfOthers } from '../../common/posts';
import { type Words, worded } from '../../common/worded';
import { awardSeasonYear, weekOfCareer } from '../../core/award-year';
import { pick, whole } from '../../core/chance';
import { capitalised, listed } from '../../core/format';
import { showToast } from '../../core/page';
import type { ChirpStats } from '../../core/record/chirp';
import { cameOutAsHit } from '../../core/record/song';
import type { Nomination } from '../../core/record/stage';
import { state } from '../../core/state';
import { getRandomLocalPFP } from '../../data/pictures';
import { sentence } from '../../i18n/sentence';
import { streamsOf } from '../../music/catalog/song-totals';
import type { AwardShow } from './award-shows.data';
import { worksOf } from './contender';
import { CHEERS, CONFIRMED, NOMINATED, NOMINATIONS_OUT, NOT_THIS_TIME } from './shortlist-news.data';
import { theShow } from './the-show';

type Lines = readonly [string, ...string[]];

/** Announces the player's nominations everywhere. */
export function tellOfNominations(show: AwardShow, nominated: readonly Nomination[]): void {
  const { name, shortName, eventWeek } = show;
  const isOne = nominated.length === 1;
  const week = weekOfCareer(eventWeek);
  const categories = listed(nominated.map(({ catName, catId }) => catName || catId));
  sendMail('info', {
    sender: `${name} Committee`,
    subject: sentence`🎉 Nomination Confirmed — ${name}`,
    body: letter(show, CONFIRMED, {
      nomination: isOne ? 'nomination' : 'nominations',
      category: isOne ? 'category' : 'categories',
      categories,
      week,
    }),
  });
  const isHeard = announce(show, NOMINATED, {
    views: 4_000_000,
    likes: 180_000,
    reposts: 72_000,
    comments: 28_000,
  });
  if (isHeard) cheer(shortName || name);
  showToast(
    `🏆 Nominated — ${name}`,
    isOne
      ? sentence`1 nomination: ${categories}. The ceremony is in week ${week}.`
      : sentence`${nominated.length} nominations: ${categories}. The ceremony is in week ${week}.`,
    'success',
  );
}

function cheer(show: string): void {
  const fan = { name: `superfan${whole(0, 9_998)}`, handle: `superfan${whole(0, 9_998)}` };
  postOfOthers(
    { ...fan, pfp: getRandomLocalPFP() },
    worded(pick(CHEERS), {
      handle: handleOf(state.name),
      show,
    }),
    { time: '3m', stats: { views: 120_000, likes: 14_000, reposts: 3_800, comments: 920 } },
  );
}

export function tellOfRejection(show: AwardShow): void {
  const { name } = show;
  sendMail('info', {
    sender: `${name} Committee`,
    subject: sentence`${name} — Submission Result`,
    body: letter(show, NOT_THIS_TIME, { weakness: weakness() }),
  });
  announce(show, NOMINATIONS_OUT, { views: 3_500_000, likes: 145_000, reposts: 58_000, comments: 21_000 });
}

/** The text of a mail. It differs from the last ones. */
function letter(show: AwardShow, lines: Lines, words: Words): string {
  const line = pick(lines);
  return capitalised(worded(line, { show: theShow(show), ...words })).replace(' ¶ ', '\n\n');
}

/** The weakest point of the player's season. */
function weakness(): string {
  const { songs } = worksOf(awardSeasonYear());
  const quality = songs.reduce((sum, song) => sum + song.quality, 0) / Math.max(1, songs.length);
  if (streamsOf(songs) < 500_000) return 'streaming numbers';
  if (quality < 60) return 'average song quality';
  const hasHit = songs.some(cameOutAsHit);
  return hasHit ? 'catalog depth and consistency' : 'a certified hit track';
}

/** Posts about the nominations, if the show has an account. */
function announce({ name, handleKey }: AwardShow, lines: Lines, stats: ChirpStats): boolean {
  const account = (SPECIAL_ACCOUNTS as Readonly<Record<string, Outlet>>)[handleKey];
  if (!account) return false;
  const line = pick(lines);
  postOfOthers(account, worded(line, { show: name.replace(/^The /, '') }), { time: 'now', stats });
  return true;
}

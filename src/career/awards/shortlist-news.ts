import { handleOf } from '../../common/accounts';
import { sendMail } from '../../common/mail';
import { type Outlet, SPECIAL_ACCOUNTS } from '../../common/outlets.data';
import { postOfOthers } from '../../common/posts';
import { freshLine } from '../../common/read-lately';
import { worded } from '../../common/worded';
import { awardSeasonYear } from '../../core/award-year';
import { whole } from '../../core/chance';
import { showToast } from '../../core/page';
import type { ChirpStats } from '../../core/record/chirp';
import type { Nomination } from '../../core/record/stage';
import { state } from '../../core/state';
import { streamsOf } from '../../music/catalog/by-album';
import type { AwardShow } from './award-shows.data';
import { worksOf } from './contender';
import { CHEERS, NOMINATED, NOMINATIONS_OUT } from './shortlist-news.data';
import { theShow } from './the-show';

type Lines = readonly [string, ...string[]];

/** The player is on the shortlist, and everybody hears of it. */
export function tellOfNominations(show: AwardShow, nominated: readonly Nomination[]): void {
  const { name, shortName, eventWeek } = show;
  const isOne = nominated.length === 1;
  const categories = nominated.map(({ catName, catId }) => catName || catId).join(', ');
  sendMail('info', {
    sender: `${name} Committee`,
    subject: `🎉 Nomination Confirmed — ${name}`,
    body: `Congratulations. After an extremely competitive review period, ${theShow(show)} committee has confirmed your ${isOne ? 'nomination' : 'nominations'} in the following ${isOne ? 'category' : 'categories'}: ${categories}.\n\nThe ceremony takes place in Week ${eventWeek}. This is a rare achievement — most submitted artists are not selected. We look forward to seeing you there.`,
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
    `${nominated.length} ${isOne ? 'nomination' : 'nominations'}: ${categories}. Ceremony Wk ${eventWeek}`,
    'success',
  );
}

function cheer(show: string): void {
  const fan = { name: `superfan${whole(0, 9_998)}`, handle: `superfan${whole(0, 9_998)}` };
  postOfOthers(
    { ...fan, pfp: `assets/charts/charts(${whole(1, 32)}).jpg` },
    worded(freshLine(`cheers for ${show} ${awardSeasonYear()}`, CHEERS), {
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
    subject: `${name} — Submission Result`,
    body: `Thank you for submitting to ${theShow(show)} this season. After careful deliberation, your work did not make the shortlist. The competition this cycle was fierce — the nominated artists represent the very best in the industry this year.\n\nFocus area for next season: ${weakness()}. We encourage you to keep creating and resubmit when your body of work is stronger.`,
  });
  announce(show, NOMINATIONS_OUT, { views: 3_500_000, likes: 145_000, reposts: 58_000, comments: 21_000 });
}

/** What the season lacked most. */
function weakness(): string {
  const { songs } = worksOf(awardSeasonYear());
  const quality = songs.reduce((sum, song) => sum + song.quality, 0) / Math.max(1, songs.length);
  if (streamsOf(songs) < 500_000) return 'streaming numbers';
  if (quality < 60) return 'average song quality';
  const hasHit = songs.some(({ releaseEvent }) => releaseEvent === 'hit' || releaseEvent === 'mega_hit');
  return hasHit ? 'catalog depth and consistency' : 'a certified hit track';
}

/** Not every show has an account, and the player may not want to hear of others. */
function announce({ id, name, handleKey }: AwardShow, lines: Lines, stats: ChirpStats): boolean {
  const account = (SPECIAL_ACCOUNTS as Readonly<Record<string, Outlet>>)[handleKey];
  if (!account || state.settings.disableNPCChirps) return false;
  const line = freshLine(`nominations of ${id} ${awardSeasonYear()}`, lines);
  postOfOthers(account, worded(line, { show: name.replace(/^The /, '') }), { time: 'now', stats });
  return true;
}

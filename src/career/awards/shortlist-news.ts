/*
 * Spreads the jury's decision through mails, posts and toasts. A nomination brings a letter, a
 * post by the show, a fan's reply to the news and a toast; a rejection brings a letter with advice
 * and a post. Both paths share announce, which reports whether the show could post at all. Nothing
 * here changes an entry, so the decision must already have been made.
 */
import { handleOf } from '../../common/accounts';
import { sendMail } from '../../common/mail';
import { type Outlet, SPECIAL_ACCOUNTS } from '../../common/outlets.data';
import { postOfOthers } from '../../common/posts';
import { awardSeasonYear } from '../../core/award-year';
import { whole } from '../../core/chance';
import { afterThe } from '../../core/format';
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
import { theShow } from './the-show';

/** Announces the player's nominations everywhere. */
export function tellOfNominations(show: AwardShow, nominated: readonly Nomination[]): void {
  const { name, shortName, eventWeek } = show;
  const { length } = nominated;
  // Expects at least one nomination: an empty list would give the plural texts with no category in
  // them. An entry without a category name shows its id.
  const categories = nominated.map(({ catName, catId }) => catName || catId).join(', ');
  // Two words change with the number, nomination and category, so each form is a sentence of its
  // own.
  const confirmed =
    length === 1
      ? sentence`Congratulations. After an extremely competitive review period, ${theShow(show)} committee has confirmed your nomination in the following category: ${categories}.`
      : sentence`Congratulations. After an extremely competitive review period, ${theShow(show)} committee has confirmed your nominations in the following categories: ${categories}.`;
  const ceremony = sentence`The ceremony takes place in Week ${eventWeek}. This is a rare achievement — most submitted artists are not selected. We look forward to seeing you there.`;
  sendMail('info', {
    sender: `${name} Committee`,
    subject: sentence`🎉 Nomination Confirmed — ${name}`,
    body: `${confirmed}\n\n${ceremony}`,
  });
  const isHeard = announce(
    show,
    `The ${afterThe(name)} nominations are officially announced. The shortlist this year is incredibly competitive. Congratulations to all nominees. 🏆 Full list below.`,
    { views: 4_000_000, likes: 180_000, reposts: 72_000, comments: 28_000 },
  );
  // The fan reacts to the show's post, so without an account for the show there is no cheering
  // either.
  if (isHeard) cheer(shortName || name);
  showToast(
    `🏆 Nominated — ${name}`,
    length === 1
      ? sentence`1 nomination: ${categories}. Ceremony Wk ${eventWeek}.`
      : sentence`${length} nominations: ${categories}. Ceremony Wk ${eventWeek}.`,
    'success',
  );
}

function cheer(show: string): void {
  const fan = { name: `superfan${whole(0, 9_998)}`, handle: `superfan${whole(0, 9_998)}` };
  // The handle is made from the player's current name at the time of posting, and the text keeps
  // it from then on.
  postOfOthers(
    { ...fan, pfp: getRandomLocalPFP() },
    `@${handleOf(state.name)} got nominated at the ${show}?? I KNEW IT. we been saying this for months. 😭🏆`,
    { time: '3m', stats: { views: 120_000, likes: 14_000, reposts: 3_800, comments: 920 } },
  );
}

export function tellOfRejection(show: AwardShow): void {
  const { name } = show;
  const thanks = sentence`Thank you for submitting to ${theShow(show)} this season. After careful deliberation, your work did not make the shortlist. The competition this cycle was fierce — the nominated artists represent the very best in the industry this year.`;
  // The advice is worked out when the letter is written, so later releases don't alter it.
  const advice = sentence`Focus area for next season: ${weakness()}. We encourage you to keep creating and resubmit when your body of work is stronger.`;
  sendMail('info', {
    sender: `${name} Committee`,
    subject: sentence`${name} — Submission Result`,
    body: `${thanks}\n\n${advice}`,
  });
  // The result is ignored here, because no other post depends on this one.
  announce(
    show,
    `${name} nominations are out. This year's shortlist represents the strongest field we've seen in years. Congratulations to all nominees. 🏆`,
    { views: 3_500_000, likes: 145_000, reposts: 58_000, comments: 21_000 },
  );
}

/** The weakest point of the player's season. */
function weakness(): string {
  // Looks at the songs of the current award season; albums and videos don't count. The checks run
  // in a fixed order and the first that applies is the answer. With 600,000 streams and qualities
  // of 50 and 64, the streams pass, but the average of 57 is below 60, so the answer is the
  // average song quality.
  const { songs } = worksOf(awardSeasonYear());
  // Dividing by at least 1 gives 0 for a season without songs, where 0 / 0 would be NaN and slip
  // past the comparison with 60.
  const quality = songs.reduce((sum, song) => sum + song.quality, 0) / Math.max(1, songs.length);
  if (streamsOf(songs) < 500_000) return 'streaming numbers';
  if (quality < 60) return 'average song quality';
  const hasHit = songs.some(cameOutAsHit);
  return hasHit ? 'catalog depth and consistency' : 'a certified hit track';
}

/** Posts about the nominations, if the show has an account. */
function announce({ handleKey }: AwardShow, text: string, stats: ChirpStats): boolean {
  // The cast allows a lookup with any key and makes the type admit that there may be no account.
  const account = (SPECIAL_ACCOUNTS as Readonly<Record<string, Outlet>>)[handleKey];
  if (!account) return false;
  postOfOthers(account, text, { time: 'now', stats });
  return true;
}

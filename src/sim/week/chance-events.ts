import { isBuzzFrozen } from '../../common/career-guard';
import { sendMail } from '../../common/mail';
import { printStory } from '../../common/news';
import { worded } from '../../common/worded';
import { chance, pick, whole } from '../../core/chance';
import { CHART_DATA } from '../../core/chart-world';
import { formatCompact } from '../../core/format';
import { open } from '../../core/page';
import { isReleased } from '../../core/record/is-it-out';
import type { Review } from '../../core/record/press';
import { releaseWeekOf } from '../../core/record/release';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { FEATURE_REQUESTS } from './feature-requests.data';
import { neighbours } from './neighbours';
import { biggestAsking, verseFee } from './verse-fee';
import type { EventLine, WeeklyEventLog } from './week';

/** Prints a story in some weeks without news. */
export function printFillerNews(): void {
  if (!chance(0.2)) return;
  printStory({
    headline: 'Industry Quiet',
    body: 'Slow week for music.',
    colorBorder: 'border-gray-500',
    icon: 'fas fa-mug-hot',
    source: 'System',
    isPlayer: false,
  });
}

/** What people who read a "Best New" review bring. */
const BEST_NEW = { buzz: 50, fans: 5_000, shareOfFans: 0.01 };

/** Sometimes people talk about the review of a new song. The best news comes first, and each only once. */
export function reviewRecentSong(log: WeeklyEventLog): void {
  if (!chance(0.2)) return;
  const recent = state.songs.filter((song) => isReleased(song) && state.week - releaseWeekOf(song) < 4);
  const unread = recent
    .map((song) => neighbours.createReview(song))
    .filter((review) => review && !review.wasInNews);
  const review = unread.find((each) => each?.isBNM) ?? unread[0];
  if (!review) return;
  review.wasInNews = true;
  const leadsTo = () => open('readReview', { id: review.id });
  if (review.isBNM)
    log.push({ kind: 'good', about: 'review', isNews: true, parts: bestNew(review), leadsTo });
  else log.push({ kind: 'info', about: 'review', parts: [`Review: ${review.title}`], leadsTo });
}

/** A small artist can win no more fans than they have. */
function bestNew({ title }: Review): EventLine['parts'] {
  const { buzz, fans, shareOfFans } = BEST_NEW;
  const won = Math.floor(Math.min(state.fans, Math.max(fans, state.fans * shareOfFans)));
  state.buzz += buzz;
  state.fans += won;
  const gains = [
    ...(isBuzzFrozen() ? [] : [`+${buzz} buzz`]),
    ...(won > 0 ? [`+${formatCompact(won)} fans`] : []),
  ];
  return [
    ...sentence`Best New Track: ${{ bold: title }}`,
    ...(gains.length > 0 ? [` · ${gains.join(', ')}`] : []),
  ];
}

/** More buzz than this brings no more invitations. */
export const MOST_INVITED = 2_000;

/** The chance of an invitation in a week. */
export const chanceOfInvitation = (buzz: number): number =>
  Math.max(buzz > 100 ? 0.01 : 0, Math.min(MOST_INVITED, buzz) / 50_000);

/** Sometimes invites the artist somewhere, or asks them for a feature. */
export function checkRandomEvents(): void {
  const { buzz, careerLevel } = state;
  if (chance(chanceOfInvitation(buzz))) neighbours.triggerEventInvite();
  if (careerLevel >= 5 && buzz > 300 && chance(0.1)) requestFeature();
}

/** The other artist is never much bigger than the player. */
function requestFeature(): void {
  const { buzz } = state;
  const ceiling = biggestAsking();
  const artist = pick(
    CHART_DATA.artists.filter((each) => !each.isPlayer && each.buzz <= ceiling && each.buzz >= buzz * 0.2),
  );
  const artistBuzz = artist ? artist.buzz || 300 : whole(200, 699);
  const asking = artist ? artistBuzz : whole(100, 399);
  const offer = verseFee(asking);
  sendMail('feature_request', {
    sender: artist?.name || neighbours.inventedArtist(),
    subject: 'Feature Request?',
    body: worded(pick(FEATURE_REQUESTS), { offer: `$${formatCompact(offer)}` }),
    data: { offer, artistBuzz },
  });
}

import { sendMail } from '../../common/mail';
import { printStory } from '../../common/news';
import { chance, pick, uniform, whole } from '../../core/chance';
import { CHART_DATA } from '../../core/chart-world';
import { formatCompact } from '../../core/format';
import { isReleased } from '../../core/record/is-it-out';
import { releaseWeekOf } from '../../core/record/release';
import { state } from '../../core/state';
import { later } from '../../core/this-career';
import { neighbours } from './neighbours';
import type { WeeklyEventLog } from './week';

/** Some weeks the industry has nothing to say. */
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

/** The year is announced once there is something to look at. */
export const HAS_WRAPPED: boolean = false;

/** In January the old year is looked back on, if the artist was there in it. */
export function wrapUpYear(log: WeeklyEventLog): void {
  const year = state.date.getFullYear();
  if (state.date.getMonth() !== 0 || state.lastWrappedCalendarYear === year) return;
  state.lastWrappedCalendarYear = year;
  state.forceHitCount = 0;
  if (!HAS_WRAPPED || firstYear() === year) return;
  log.push({ kind: 'good', strong: true, parts: [`🎁 Soundify Wrapped ${year - 1} is ready!`] });
  later(2_000, () => neighbours.generateSoundifyWrapped(year - 1));
}

function firstYear(): number {
  const begin = new Date(state.date);
  begin.setDate(begin.getDate() - 7 * (state.week - 1));
  return begin.getFullYear();
}

/** Now and then a critic listens to something new. */
export function reviewRecentSong(log: WeeklyEventLog): void {
  if (!chance(0.2)) return;
  const isReviewed = (title: string) => state.reviews.some((review) => review.title === title);
  const song = state.songs.find(
    (each) => isReleased(each) && state.week - releaseWeekOf(each) < 4 && !isReviewed(each.title),
  );
  if (!song) return;
  neighbours.createReview(song, 'song');
  // Nothing is announced that cannot be read.
  if (isReviewed(song.title)) log.push({ kind: 'info', parts: [`Review: ${song.title}`] });
}

/** Somebody wants the artist there, or on their song. */
export function checkRandomEvents(): void {
  const { buzz, careerLevel } = state;
  const invited = Math.max(buzz > 100 ? 0.01 : 0, Math.min(0.04, buzz / 50_000));
  if (chance(invited)) neighbours.triggerEventInvite();
  if (careerLevel >= 5 && buzz > 300 && chance(0.1)) requestFeature();
}

/** Who asks is never far above the artist, and the higher their level, the bigger the names. */
function requestFeature(): void {
  const { buzz, careerLevel } = state;
  const ceiling = buzz * (careerLevel >= 11 ? 2 : careerLevel >= 8 ? 1.3 : 0.8);
  const artist = pick(
    CHART_DATA.artists.filter((each) => !each.isPlayer && each.buzz <= ceiling && each.buzz >= buzz * 0.2),
  );
  const artistBuzz = artist ? artist.buzz || 300 : whole(200, 699);
  const asking = artist ? artistBuzz : whole(100, 399);
  const offer = Math.floor(asking * 8 + buzz * 3 + uniform(0, 2_000));
  sendMail('feature_request', {
    sender: artist?.name || neighbours.inventedArtist(),
    subject: 'Feature Request?',
    body: `Yo, I'm working on a new track and I think you'd fit the vibe perfectly. I can offer $${formatCompact(offer)} for a verse. Let me know.`,
    data: { offer, artistBuzz },
  });
}

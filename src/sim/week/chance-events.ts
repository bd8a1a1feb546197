import { sendMail } from '../../common/mail';
import { printStory } from '../../common/news';
import { chance, pick, uniform, whole } from '../../core/chance';
import { CHART_DATA } from '../../core/chart-world';
import { formatCompact } from '../../core/format';
import { isReleased } from '../../core/record/is-it-out';
import { releaseWeekOf } from '../../core/record/release';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { neighbours } from './neighbours';
import type { WeeklyEventLog } from './week';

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

/** Sometimes the critics review a new song. They get nothing before it is out. */
export function reviewRecentSong(log: WeeklyEventLog): void {
  if (!chance(0.2)) return;
  const reviewed = new Set(state.reviews.map(({ title }) => title));
  const song = state.songs.find(
    (each) => isReleased(each) && state.week - releaseWeekOf(each) < 4 && !reviewed.has(each.title),
  );
  if (!song) return;
  neighbours.createReview(song);
  log.push({ kind: 'info', parts: [`Review: ${song.title}`] });
}

/** More buzz than this brings no more invitations. */
const MOST_INVITED = 2_000;

/** The chance of an invitation in a week. */
const chanceOfInvitation = (buzz: number): number =>
  Math.max(buzz > 100 ? 0.01 : 0, Math.min(MOST_INVITED, buzz) / 50_000);

/** Sometimes invites the artist somewhere, or asks them for a feature. */
export function checkRandomEvents(): void {
  const { buzz, careerLevel } = state;
  if (chance(chanceOfInvitation(buzz))) neighbours.triggerEventInvite();
  if (careerLevel >= 5 && buzz > 300 && chance(0.1)) requestFeature();
}

/** The other artist is never much bigger than the player. The higher the level, the bigger the names. */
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
    body: sentence`Yo, I'm working on a new track and I think you'd fit the vibe perfectly. I can offer $${formatCompact(offer)} for a verse. Let me know.`,
    data: { offer, artistBuzz },
  });
}

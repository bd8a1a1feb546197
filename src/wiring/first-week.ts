import { generateWeeklyXContent } from '../apps/chirp/voices/weekly-content';
import { generatePlayerStoryNews } from '../apps/news/desk/player-news';
import { onFirstWeek, sendWelcomeMail } from '../boot/new-career/launch';
import { addPostToFeed } from '../common/posts';
import { markLife } from '../life/death/past-life';
import { generateWeeklyJobs } from '../life/jobs/jobs';
import { checkDailyLogin } from '../tools/member/rewards/offer-tribute';
import { rebuildWorldFromPacks } from '../world/charts/build-world';
import { initChartData } from '../world/charts/seed';
import { updateCharts } from '../world/charts/weekly-charts';

/** Runs when a new career begins. */
onFirstWeek.set([
  ['the life has a mark for its grave', markLife],
  ['jobs are on offer', generateWeeklyJobs],
  ['the industry is founded', rebuildWorldFromPacks],
  [
    'Chirp welcomes the player',
    () =>
      addPostToFeed('System', 'Welcome to Chirp! Start posting to gain fans.', {
        isPlayer: false,
        byGame: true,
      }),
  ],
  ['other artists post', generateWeeklyXContent],
  ['the charts get their first songs, albums and artists', initChartData],
  ['the first charts are out', updateCharts],
  ['the news introduce the player', generatePlayerStoryNews],
  ['the manager writes', sendWelcomeMail],
  ['the gift of the day is offered', checkDailyLogin],
]);

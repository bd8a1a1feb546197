import { addPostToFeed } from '../../apps/chirp/add-post-to-feed';
import { generateWeeklyXContent } from '../../apps/chirp/weekly-content';
import { getGameDateString } from '../../core/calendar';
import { state } from '../../core/state';
import { steps } from '../../core/steps';
import { generateWeeklyJobs } from '../../life/jobs/weekly-jobs';
import { checkDailyLogin } from '../../tools/god-mode/daily-tribute';
import { rebuildWorldFromPacks } from '../../world/charts/rebuild-world';
import { initChartData } from '../../world/charts/seed';
import { updateCharts } from '../../world/charts/update-charts';

const firstWeek = steps('first week');

firstWeek.set([
  ['jobs are on offer', generateWeeklyJobs],
  ['the industry is founded', rebuildWorldFromPacks],
  ['the feed says hello', () => addPostToFeed('System', 'Welcome to X! Start posting to gain fans.', true)],
  ['others post as well', generateWeeklyXContent],
  ['charts have songs to rank', initChartData],
  ['the first charts are out', updateCharts],
  ['the manager writes', sendWelcomeMail],
  ['a gift waits every day', checkDailyLogin],
]);

/** The world that a new artist wakes up in. */
export function initGame(): void {
  firstWeek.run();
}

function sendWelcomeMail(): void {
  state.emails.push({
    id: 1,
    sender: 'Manager',
    subject: 'Welcome to the Industry',
    body: 'Welcome to the Corvanta Simulator!\n\nCheck this inbox weekly for updates, payouts, and opportunities.',
    type: 'info',
    time: getGameDateString(),
    read: false,
    data: {},
  });
}

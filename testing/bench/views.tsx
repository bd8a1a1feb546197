/*
 * Counts how often two kept views are drawn again when nothing changes. The frame is rendered into
 * the body, both views are shown once, and the shared drawing counter is read before and after ten
 * more rounds. A result of 0 means that both were reused.
 */
import { render } from 'preact';
import { DashboardView } from '../../src/career/dashboard/dashboard-view';
import { provideFeatures } from '../../src/shell/features';
import { Frame } from '../../src/shell/frame';
import { currentView } from '../../src/shell/router/path';
import { switchView } from '../../src/shell/router/switch-view';
import { drawings } from '../../src/shell/stage';

/** How often contents are drawn again while the player switches between two views and changes nothing. */
export async function drawingsWithoutChange(): Promise<number> {
  const view = { draw: DashboardView, keep: true };
  provideFeatures([{ views: { dashboard: view, songs: view } }]);
  render(<Frame />, document.body);
  await visit();
  const before = drawings.count;
  // Two views drawn once each make 2, so the counter must have started at 0.
  if (before !== 2 || currentView.value !== 'songs') throw new Error('The views were not drawn.');
  for (let visits = 0; visits < 10; visits++) await visit();
  render(null, document.body);
  return drawings.count - before;
}

async function visit(): Promise<void> {
  for (const view of ['dashboard', 'songs'] as const) {
    switchView(view);
    await new Promise((drawn) => requestAnimationFrame(() => setTimeout(drawn)));
  }
}

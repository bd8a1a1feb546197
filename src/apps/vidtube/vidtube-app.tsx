/*
 * Puts the app together by handing its navigation and its table of pages to the shared page shell.
 */
import { AppPages, type PageEntries } from '../../shell/phone/app-pages';
import { AnalyticsPage } from './analytics/analytics-page';
import { ChannelPage } from './channel/channel-page';
import { CreatorPage } from './making/creator-page';
import { PlaylistPage } from './playlists/playlist-page';
import css from './vidtube.module.css';
import { WatchPage } from './watch/watch-page';
import { type Pages, way } from './way';

/**
 * The keys are the names given to `way.visit`, such as 'playlist' or 'watch', so a page must be
 * listed under the name by which it is visited.
 */
const PAGES: PageEntries<Pages> = {
  channel: { draw: ChannelPage },
  analytics: { draw: AnalyticsPage },
  playlist: { draw: PlaylistPage },
  watch: { draw: WatchPage },
  creator: { draw: CreatorPage, hasDock: true },
};

export const VidTubeApp = () => <AppPages way={way} pages={PAGES} class={css.look} />;

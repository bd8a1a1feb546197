/**
 * What most players need first, fetched while they look at the launcher: a new career, the tabs, the studio, and everything
 * that only happens when time passes, such as an award night.
 */
import { storeWaitingWeeks } from '../boot/timeline/capture';
import { onVisibilityChange } from '../platform/page-life';
import '../boot/new-career/create-view';
import '../business/ventures/decision-card';
import '../career/awards/night/invitation-card';
import '../career/awards/night/scene/night-scene';
import '../life/jail/news-card';
import '../life/jail/raid-card';
import '../live/award-performance/offer';
import '../music/studio/pages';
import '../music/studio-tab/studio-tab';
import '../shell/world/world-view';
// The week ends with it.
import '../sim/week/summary-view';
import './week';
import './first-week';

// The running career has been saved by then: that listener is older.
onVisibilityChange((isHidden) => isHidden && void storeWaitingWeeks());

/**
 * Everything that only happens when time passes: in a week, and when a new career begins. It is loaded while the player
 * reads the dashboard.
 */
import { storeWaitingWeeks } from '../boot/timeline/capture';
import { onVisibilityChange } from '../platform/page-life';
// The week ends with it.
import '../sim/week/summary-view';
import './week';
import './first-week';

// The running career has been saved by then: that listener is older.
onVisibilityChange((isHidden) => isHidden && void storeWaitingWeeks());

/**
 * Everything that only happens when time passes: in a week, and when a new career begins. It is loaded while the player
 * reads the dashboard.
 */
import './charts';
import './first-week';
import './prison';
import './week';

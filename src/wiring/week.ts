import { notBuilt } from '../core/not-built';
import { cvtRepairReleaseTimeline } from '../music/release/release-date';
import { joinWeek } from '../sim/week/neighbours';
import { afterNextWeek } from '../sim/week/next-week';
import { beforeNextWeek } from '../sim/week/play-week';

/** Next Week was tapped. What is planned for the old week still happens in it. */
beforeNextWeek.set([
  ['albums list the songs that belong to them', notBuilt('mogulRepairProjectTracks')],
  ['the player can come back to this week', notBuilt('mogulCaptureTimelineSnapshot')],
  ['planned posts go out', notBuilt('cvtPublishDueChirps')],
  ['focus tracks are lifted', notBuilt('cvtProcessFocusTracks')],
  ['promotion plans run', notBuilt('mogulRunBlueprintCampaigns')],
]);

/** The player reads how it went. */
afterNextWeek.set([['posts planned for the new week go out', notBuilt('cvtPublishDueChirps')]]);

/** What a week asks for in the middle of its phases. */
joinWeek({ cvtRepairReleaseTimeline });

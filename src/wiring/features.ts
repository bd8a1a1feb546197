import { chirpEarnings } from '../apps/chirp/earning/feature';
import { chirp } from '../apps/chirp/feature';
import { chirpCommunities } from '../apps/chirp/groups/feature';
import { chirpProfiles } from '../apps/chirp/profile/feature';
import { chirpSettings } from '../apps/chirp/settings/feature';
import { chirpPosts } from '../apps/chirp/thread/feature';
import { clipTok } from '../apps/cliptok/feature';
import { forbs } from '../apps/forbs/feature';
import { iMusic } from '../apps/imusic/feature';
import { instapic } from '../apps/instapic/feature';
import { magazine } from '../apps/magazine/feature';
import { mail } from '../apps/mail/feature';
import { news } from '../apps/news/feature';
import { pulse } from '../apps/pulse/feature';
import { rateCritic } from '../apps/ratecritic/feature';
import { rirezaz } from '../apps/rirezaz/feature';
import { soundify } from '../apps/soundify/feature';
import { soundWave } from '../apps/soundwave/feature';
import { tixdal } from '../apps/tixdal/feature';
import { tunix } from '../apps/tunix/feature';
import { vidTube } from '../apps/vidtube/feature';
import { vodUvozir } from '../apps/voduvozir/feature';
import { webpedia } from '../apps/webpedia/feature';
import { artistWebsite } from '../apps/website/feature';
import { wrapped } from '../apps/wrapped/feature';
import { zezEziz } from '../apps/zezeziz/feature';
import { careers } from '../boot/feature';
import { finance } from '../business/finance/feature';
import { labels } from '../business/labels/feature';
import { management } from '../business/management/feature';
import { awards } from '../career/awards/feature';
import { dashboard } from '../career/dashboard/feature';
import { interviews } from '../career/interviews/feature';
import { reach } from '../career/reach/feature';
import { coverArt } from '../imaging/feature';
import { events } from '../life/events/feature';
import { jobs } from '../life/jobs/feature';
import { albumPages } from '../music/album-page/feature';
import { aheadOfSongs } from '../music/analytics/ahead';
import { songPages } from '../music/analytics/feature';
import { autoMusic } from '../music/auto-music/feature';
import { discographies } from '../music/catalog/discography/feature';
import { musicLists } from '../music/catalog/lists/feature';
import { works } from '../music/catalog/works/feature';
import { leaks } from '../music/leaks/feature';
import { aheadOfAlbums } from '../music/projects/ahead';
import { projectCreator } from '../music/projects/creator/feature';
import { editions } from '../music/projects/editions/feature';
import { albumRadio } from '../music/promotion/album-radio/feature';
import { albumAnnouncements } from '../music/promotion/announcement/feature';
import { campaigns } from '../music/promotion/campaigns/feature';
import { songPromotion } from '../music/promotion/feature';
import { radio } from '../music/promotion/radio/feature';
import { albumRollout } from '../music/promotion/rollout/feature';
import { albumReleases } from '../music/release/album/feature';
import { singleReleases } from '../music/release/feature';
import { studio } from '../music/studio/feature';
import { studioTab } from '../music/studio-tab/feature';
import { frame } from '../shell/feature';
import { provideFeatures } from '../shell/features';
import { guides } from '../shell/guide/feature';
import { week } from '../sim/week/feature';
import { billboard } from '../world/billboard/feature';
import { homeCountry } from '../world/home-country/feature';
import { industry } from '../world/industry/feature';

/** Everything the player can open. The phone's directory lists the apps in this order. */
provideFeatures([
  aheadOfSongs,
  aheadOfAlbums,
  frame,
  guides,
  careers,
  dashboard,
  week,
  jobs,
  studioTab,
  studio,
  projectCreator,
  autoMusic,
  singleReleases,
  albumReleases,
  leaks,
  songPages,
  campaigns,
  albumAnnouncements,
  songPromotion,
  albumRollout,
  albumRadio,
  radio,
  works,
  editions,
  albumPages,
  musicLists,
  discographies,
  coverArt,
  billboard,
  homeCountry,
  industry,
  instapic,
  chirp,
  chirpPosts,
  chirpCommunities,
  chirpSettings,
  chirpEarnings,
  chirpProfiles,
  clipTok,
  vidTube,
  soundify,
  tunix,
  iMusic,
  soundWave,
  tixdal,
  pulse,
  zezEziz,
  rateCritic,
  vodUvozir,
  news,
  magazine,
  rirezaz,
  forbs,
  mail,
  artistWebsite,
  webpedia,
  awards,
  interviews,
  reach,
  finance,
  labels,
  management,
  events,
  wrapped,
]);

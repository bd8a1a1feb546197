import type { Screens } from '../src/core/page';
import type { Career } from '../src/core/record/career';
import type { Song } from '../src/core/record/song';
import { jointAlbumsOf } from '../src/music/catalog/discography/discography';
import { AT_THE_GRAMOPHONES, BEFORE_THEIR_SONG, NIGHT_OF_OTHERS, TROPHIES } from './showcase/award-night';
import { BEFORE_THE_AWARDS, IN_THE_RUNNING, ON_THE_SHORTLIST } from './showcase/awards';
import type { BESIDE } from './showcase/beside';
import { atNight, IN_SPRING } from './showcase/festivals';
import { DEAL, DELIVERED, RICHLY_SIGNED, SIGNED, waitingForMates } from './showcase/label';
import { onTheWall } from './showcase/plaques';
import { comeback, onBreak, readyToReturn } from './showcase/story';
import { pastToursOf, tourOf } from './showcase/tour';

/** A screen as a player comes to it: opened by its name, or an app of the phone, then a few taps further. */
export type Place = (
  | Opened<keyof Screens>
  | { screen: `app ${string}` | keyof typeof BESIDE; props?: never }
) & {
  /** What the controls are called, or what is searched for. */
  taps?: readonly (string | { search: string })[];
  /** How this career differs from the others, for this look alone. */
  given?: Partial<Career>;
};
type Opened<Name extends keyof Screens> = Name extends unknown
  ? { screen: Name; props?: Partial<Screens[Name]> }
  : never;

/**
 * Every screen of the game, as far as the career has something to show there. Whoever builds another adds its line: it
 * is then read by a machine, timed and photographed with all others.
 */
export function screensOf(career: Career): readonly Place[] {
  const released = career.songs.filter(({ status }) => status === 'released');
  const out = released[0]?.id;
  const single = career.songs.find(({ status, project }) => status !== 'released' && !project)?.id;
  const album = career.projects.find(({ status }) => status === 'released')?.id;
  const planned = career.projects.find(({ status }) => status !== 'released')?.id;
  const dated = career.songs.find(({ status, project }) => status === 'scheduled' && !project)?.id;
  const pulled = career.songs.find(({ status }) => status === 'delisted')?.id;
  const scrapped = career.songs.find(({ status }) => status === 'scrapped')?.id;
  const givenUp = career.projects.find(({ status }) => status === 'scrapped')?.id;
  const rival = career.chartHistory.artists.at(-1)?.find(({ isPlayer }) => !isPlayer)?.name;
  const announced = career.projects.find(({ presaveEnabled }) => presaveEnabled)?.id;
  const post = career.posts[0]?.id;
  const leak = career.leakIncidents[0]?.id;
  const asset = career.assets[0]?.id;
  const campaign = career.danceChallenges[0]?.id;
  const product = career.merch[0]?.id;

  const canTour = career.songs.filter(({ status }) => status === 'released').length >= 5;

  const justOut = (song: Song): Song =>
    song.id === single
      ? { ...song, status: 'released', releasedWeek: career.week, pendingDebut: true, debutStreams: 189_700 }
      : song;

  const turnedDown = {
    ...SIGNED,
    songs: career.songs.map((song) =>
      song.id === single ? { ...song, approvalStatus: 'rejected' as const } : song,
    ),
  };

  const of = (id: unknown, places: readonly Place[]) =>
    id === undefined ? [] : places.map((place) => ({ ...place, props: { id, ...place.props } }) as Place);

  return [
    ...HUBS,
    ...of(out, OF_SONGS_OUT),
    ...of(single, OF_SONGS_AHEAD),
    ...of(single, [{ screen: 'showSongDetails', given: { songs: career.songs.map(justOut) } }]),
    ...of(single, [
      { screen: 'meetingVerdict', given: turnedDown },
      { screen: 'openAnrRejectionOptions', given: turnedDown },
    ]),
    ...of(planned, [{ screen: 'showProjectDetails', given: waitingForMates(career, planned) }]),
    ...of(album, OF_ALBUMS_OUT),
    ...of(planned, OF_ALBUMS_AHEAD),
    ...of(dated, OF_SONGS_WITH_A_DATE),
    ...of(announced, OF_ALBUMS_WITH_A_DATE),
    ...of(pulled, [{ screen: 'showSongDetails' }, { screen: 'song that left Soundify' }]),
    ...of(scrapped, [{ screen: 'showSongDetails' }]),
    ...of(givenUp, [{ screen: 'showProjectDetails' }]),
    ...making(career),
    ...(out
      ? [
          ...NIGHT.map(
            (step): Place => ({ screen: 'fesOpenHub', given: { fes: atNight(career.fes, step, released) } }),
          ),
          {
            screen: 'fesOpenHub' as const,
            given: { fes: atNight(career.fes, 'set', released) },
            taps: ['Work the crowd'],
          },
        ]
      : []),
    ...turningPoints(career),
    ...(out ? OLD_MUSIC : []),
    ...of(leak, [{ screen: 'showDecisionModal' }]),
    ...of(asset, [{ screen: 'sellLuxuryAsset' }]),
    ...of(campaign, [{ screen: 'showCampaignResult' }]),
    ...of(post, OF_POSTS),
    ...of(product, OF_PRODUCTS),
    ...PHONE,
    ...career.emails.map(({ subject }): Place => ({ screen: 'app Mail', taps: [subject] })),
    ...career.news
      .slice(0, 1)
      .map(({ headline }): Place => ({ screen: 'news', taps: ['Your story', headline] })),
    ...career.fes.news.slice(0, 1).map(({ headline }): Place => ({ screen: 'fesOpenHub', taps: [headline] })),
    ...career.magazineIssues.map(({ id }): Place => ({ screen: 'openMagazineIssue', props: { id } })),
    ...(out ? OF_LISTENED : ALIKE_IN_EVERY_CAREER),
    ...(canTour ? TOURS_AHEAD : []),
    ...(canTour ? onTheRoad(career) : []),
    ...(rival
      ? [
          { screen: 'openSoundifyArtistProfile' as const, props: { name: rival } },
          { screen: 'app Rirezaz' as const, taps: [rival] },
        ]
      : []),
    ...jointAlbumsOf(career.songs).map(
      ({ title }): Place => ({ screen: 'openJointAlbumDetail', props: { title } }),
    ),
  ];
}

const OLD_MUSIC: readonly Place[] = (
  [
    ['Catalog', 'eligible'],
    ['Catalog', 'eligible', 'PLAN CATALOG CAMPAIGN'],
    ['Editions', 'Deluxe'],
    ['Editions', 'Remaster'],
    ['Editions', 'Remix'],
  ] as const
).map((taps) => ({ screen: 'openCareerEvolutionHub', taps }));

/** What a career looks like while nothing is heard of the artist, and when they return. */
const turningPoints = ({ careerEvolution: story }: Career): readonly Place[] => {
  if (!story) return [];
  const away = { careerEvolution: onBreak(story) };
  const waiting = { careerEvolution: readyToReturn(story) };
  return [
    { screen: 'dashboard', given: away },
    { screen: 'songs', given: away },
    { screen: 'openCareerEvolutionHub', given: away, taps: ['Break'] },
    { screen: 'openCareerEvolutionHub', given: away, taps: ['Break', 'VIEW TIMELINE'] },
    { screen: 'openCareerEvolutionHub', given: away, taps: ['Break', 'RETURN EARLY'] },
    { screen: 'dashboard', given: waiting },
    { screen: 'openCareerEvolutionHub', given: waiting, taps: ['Break'] },
    { screen: 'openCareerEvolutionHub', given: waiting, taps: ['Break', 'PLAN COMEBACK'] },
    { screen: 'openCareerEvolutionHub', given: { careerEvolution: comeback(story) } },
  ];
};

/** A tour on its way from the first idea to its first ticket. */
const TOURS_AHEAD: readonly Place[] = (
  [
    [],
    ['Likely result'],
    ['Main Set'],
    ['Add headliner'],
    ['Add headliner', 'fans ·'],
    ['Next: the route'],
    ['Next: the route', 'General Admission'],
    ['Next: the route', 'Add a night', ' seats'],
    ['Next: the route', 'Build a route'],
    ['Next: the route', 'Build a route', 'Preview route'],
    ['Next: the route', 'Next: review'],
  ] as const
).map((taps) => ({ screen: 'initiateTourPlanning', taps }));

/** A tour that is on sale, on the road, and over. */
function onTheRoad(career: Career): readonly Place[] {
  const onSale = { tour: tourOf(career, { phase: 'selling', played: 0 }) };
  const running = { tour: tourOf(career, { phase: 'on_road', played: 4 }) };
  const done = { tour: tourOf(career, { phase: 'on_road', played: 8 }) };
  const past = { tourHistory: pastToursOf(career) };
  const [played, due] = running.tour.schedule.slice(3).map(({ id }) => id) as [string, string];
  return [
    { screen: 'touring', given: onSale },
    { screen: 'touring', given: running },
    { screen: 'touring', given: running, taps: ['Crew & show'] },
    { screen: 'touring', given: running, taps: ['Crew & show', 'Merch Stand'] },
    { screen: 'touring', given: running, taps: ['Crew & show', 'Route planner'] },
    { screen: 'touring', given: running, taps: ['Records'] },
    { screen: 'touring', given: running, taps: ['Records', 'Record this tour'] },
    { screen: 'touring', given: running, taps: ['Records', 'Milestones'] },
    { screen: 'touring', given: running, taps: ['Tour home'] },
    { screen: 'touring', given: done, taps: ['Complete tour'] },
    { screen: 'dashboard', given: running },
    { screen: 'tour-date', given: running, props: { id: due } },
    { screen: 'tour-date', given: running, props: { id: due }, taps: ['Ticket prices'] },
    { screen: 'tour-date', given: running, props: { id: due }, taps: ['Move to another week'] },
    { screen: 'tour-date', given: running, props: { id: due }, taps: ['Change venue'] },
    { screen: 'tour-date', given: running, props: { id: due }, taps: ['Invite guest appearance'] },
    { screen: 'tour-date', given: running, props: { id: due }, taps: ['Invite guest appearance', 'fans'] },
    { screen: 'tour-date', given: running, props: { id: played } },
    { screen: 'performTourStop', given: running, props: { id: due } },
    { screen: 'performTourStop', given: running, props: { id: due }, taps: ['Take the stage'] },
    { screen: 'viewTourHistory', given: past },
    { screen: 'viewTourHistory', given: past, taps: ['Delete tours'] },
    { screen: 'showLocalGigs' },
    { screen: 'openTourHistoryDetail', given: past, props: { index: 0 } },
  ];
}

const catalogued = (search: string) => [{ search }, 'Search catalogue'] as const;
const NIGHT = ['arrival', 'site', 'backstage', 'setlist', 'set', 'result'] as const;
const AT_STATION = { stationId: 'local' };
const HUBS: readonly Place[] = [
  { screen: 'dashboard' },
  { screen: 'dashboard', given: ON_THE_SHORTLIST },
  { screen: 'songs' },
  { screen: 'songs', taps: ['Catalog'] },
  { screen: 'songs', taps: ['Catalog', { search: 'o' }] },
  { screen: 'songs', taps: ['Studio actions'] },
  { screen: 'world' },
  { screen: 'world', given: ON_THE_SHORTLIST },
  { screen: 'social' },
  { screen: 'options' },
  { screen: 'options', taps: ['Appearance'] },
  { screen: 'options', given: { settings: { autoSubmitAwards: true } }, taps: ['General settings'] },
  { screen: 'alerts' },
  { screen: 'loading', props: { week: 12, tip: 'A song that nobody waits for still finds its listeners.' } },
  { screen: 'summary' },
  { screen: 'finance' },
  { screen: 'openLifeStats' },
  { screen: 'openLifeStats', taps: ['Net'] },
  { screen: 'openLoanModal', props: { kind: 'borrow' } },
  { screen: 'openLifestyleShop' },
  { screen: 'openLifestyleShop', taps: ['Aviation'] },
  { screen: 'openLifestyleShop', taps: ['Estates'] },
  { screen: 'openLifestyleShop', taps: ['Portfolio'] },
  { screen: 'openLabelHub' },
  { screen: 'openManagement' },
  { screen: 'manager-contract', props: { id: 'indie' } },
  { screen: 'renderJobCenter' },
  { screen: 'openCountrySelectorUI' },
  { screen: 'fan-breakdown' },
  { screen: 'openCareerEvolutionHub' },
  { screen: 'openCareerEvolutionHub', taps: ['Break'] },
  { screen: 'openCareerEvolutionHub', taps: ['Break', 'Full Break'] },
  { screen: 'openCareerEvolutionHub', taps: ['History'] },
  { screen: 'openCareerEvolutionHub', props: { section: 'catalog' } },
  { screen: 'openCareerEvolutionHub', props: { section: 'catalog' }, taps: ['All albums'] },
  { screen: 'openCareerEvolutionHub', props: { section: 'catalog' }, taps: ['Edition eligibility'] },
  { screen: 'openCareerEvolutionHub', props: { section: 'fans' } },
  { screen: 'openCareerEvolutionHub', props: { section: 'editions' } },
  { screen: 'career-trends' },
  { screen: 'career-regions' },
  { screen: 'career-festivals' },
  { screen: 'touring' },
  { screen: 'openInterviewHub' },
  { screen: 'fesOpenHub' },
  { screen: 'fesOpenHub', taps: ['SEASON'] },
  { screen: 'fesOpenHub', taps: ['SEASON', 'History'] },
  { screen: 'fesOpenDetail', props: { id: 'nye' } },
  { screen: 'fesOpenDetail', props: { id: 'sxse' } },
  { screen: 'fesOpenDetail', props: { id: 'glasto' }, given: IN_SPRING },
  { screen: 'fesOpenDetail', props: { id: 'glasto' }, given: IN_SPRING, taps: ['Your pull'] },
  { screen: 'active-interview' },
  { screen: 'openConcertHub' },
  { screen: 'openRadioHub' },
  { screen: 'networkWithDJ', props: AT_STATION },
  { screen: 'openNPCEditor' },
  { screen: 'openArtistPacks' },
  { screen: 'read-guide' },
  { screen: 'dev-log' },
  { screen: 'stream-guide' },
  { screen: 'apology-letter' },
  { screen: 'underConstruction', props: { title: 'Cinema' } },
  { screen: 'assetSeized', props: { name: 'Lake House', value: 240_000 } },

  { screen: 'billboard' },
  { screen: 'openChartView', props: { chart: 'top200' } },
  { screen: 'openChartView', props: { chart: 'artists' } },
  { screen: 'openRegionalChart', props: { country: 'JP' } },
  { screen: 'openCountrySelector' },
  { screen: 'cvtOpenChartMenu' },
  { screen: 'openPlayerHistory' },

  { screen: 'catalog' },
  { screen: 'discography' },
  { screen: 'discography-chart' },
  { screen: 'openDiscographyBar', props: { tab: 'song' } },
  { screen: 'openTrackVault' },
  { screen: 'feature-history' },
  { screen: 'openFullList', props: { type: 'singles' } },
  { screen: 'openFullList', props: { type: 'projects' } },
  { screen: 'showReleasedScreen' },
  { screen: 'showUnreleasedScreen' },
  { screen: 'showReleasesScreen' },
  { screen: 'analysis-hub' },
  { screen: 'openCertification' },
  { screen: 'openCertification', taps: ['Info & rules'] },
  { screen: 'openAchievements' },
  { screen: 'openAchievements', taps: ['World records'] },

  { screen: 'openSongCreator' },
  { screen: 'openTrendingThemes' },
  { screen: 'openProjectCreator' },
  { screen: 'openAutoMusic' },
  { screen: 'coverArtMenu', props: { title: 'Glass Tide', use() {} } },
  { screen: 'openSecurityMenu' },
  { screen: 'openSocialCampaignHub' },
];

/** A song and an album while they are made. Only one with a title can go on. */
const making = ({ songCreationDraft }: Career): readonly Place[] => [
  ...[
    ['All themes'],
    ['Songwriter'],
    ['Collaborations'],
    ['Sample a Track'],
    ['Lyrics'],
    ['Expected quality'],
    ...(songCreationDraft ? STUDIO_STEPS : []),
  ].map(
    (taps): Place => ({ screen: 'openSongCreator', props: { resume: Boolean(songCreationDraft) }, taps }),
  ),
  ...(songCreationDraft ? ALBUM_STEPS : []).map((taps): Place => ({ screen: 'openProjectCreator', taps })),
];

const STUDIO_STEPS = [
  ['Close'],
  ['Continue'],
  ['Continue', 'Continue'],
  ['Continue', 'Continue', 'Record track'],
];

const TO_TRACKS = ['Another idea', 'Add Cover', 'Use Game Asset', 'Random cover', 'EP', 'Next'];
const TO_DETAILS = [
  ...TO_TRACKS,
  'Glass Tide',
  'Late Motel',
  'Paper Cuts',
  'Lead single: Glass Tide',
  'Next',
];
const ALBUM_STEPS = [
  TO_TRACKS,
  [...TO_TRACKS, 'Joint artists', '+ Add'],
  TO_DETAILS,
  [...TO_DETAILS, 'Next'],
];

const OF_SONGS_OUT: readonly Place[] = [
  { screen: 'showSongDetails' },
  { screen: 'openSongDeepDive' },
  { screen: 'openSongPlatformBreakdown' },
  { screen: 'openSingleSnapshot' },
  { screen: 'openEditSongUI' },
  { screen: 'openRemixCreator' },
  { screen: 'confirmDeleteSong' },
  { screen: 'openSnippetStudio' },
  { screen: 'openDanceChallengeStudio' },
  { screen: 'startSongPromoInterview' },
  { screen: 'cvtOpenTrackRadioPitch' },
  { screen: 'openAnalysisDetail', props: { kind: 'song' } },
  { screen: 'submitWorkForAwards', props: { type: 'song' } },
  { screen: 'submitWorkForAwards', given: BEFORE_THE_AWARDS, props: { type: 'song' } },
  {
    screen: 'submitWorkForAwards',
    given: BEFORE_THE_AWARDS,
    props: { type: 'song' },
    taps: ['chance of a nomination'],
  },
];

const OF_SONGS_AHEAD: readonly Place[] = [
  { screen: 'showSongDetails' },
  { screen: 'openReleaseStrategy' },
  { screen: 'promptReleaseDate' },
  { screen: 'openSocialRolloutModal' },
  { screen: 'leakSnippet' },
];

const OF_SONGS_WITH_A_DATE: readonly Place[] = [
  { screen: 'showSongDetails' },
  { screen: 'cancelScheduledSongRelease' },
];

const OF_ALBUMS_WITH_A_DATE: readonly Place[] = [
  { screen: 'showProjectDetails' },
  { screen: 'openAlbumReleaseSetup' },
];

const OF_ALBUMS_OUT: readonly Place[] = [
  { screen: 'showProjectDetails' },
  {
    screen: 'releaseSuccessful',
    props: { buzzGain: 120, presales: 12_400, beats: 4, beatsBuzz: 80 },
  },
  { screen: 'openAlbumPerformance' },
  { screen: 'createDeluxeVersion' },
  { screen: 'createReissueVersion' },
  { screen: 'openAlbumEditions' },
  { screen: 'hostListeningParty' },
  { screen: '_albumCreateMovie' },
  { screen: 'cvtOpenAlbumRadio' },
  { screen: 'openEditProjectUI' },
  { screen: 'confirmDeleteProject' },
];

const OF_ALBUMS_AHEAD: readonly Place[] = [
  { screen: 'showProjectDetails' },
  { screen: 'addSongToProject' },
  { screen: 'openAlbumReleaseSetup' },
  { screen: 'openAlbumReleaseSetup', taps: ['Schedule album drop'] },
  { screen: 'openAlbumAnnouncementStudio' },
];

const OF_POSTS: readonly Place[] = [
  { screen: 'cvtOpenChirpComments' },
  { screen: 'openPostOptions' },
  { screen: 'openChirpPostBoost' },
  { screen: 'openPostInteractions' },
  { screen: 'startQuotePost' },
  { screen: 'cvtOpenChirpModeration' },
  { screen: 'openChirpReply' },
];

const SUSPENDED = { chirpBanned: true, chirpBanWeek: 1, chirpBanDuration: 4 };

const TO_LAUNCH = [
  'Continue to design',
  'Use the cover of Everything the Water Kept',
  'Continue to price',
  'Continue to link',
];
/** In a store that sells. */
const OF_PRODUCTS: readonly Place[] = [
  { screen: 'openMerchDetail' },
  { screen: 'openMerchDetail', taps: ['Restock'] },
  { screen: 'openBundleCreator' },
  { screen: 'openFullMerchCreator', props: { type: 'vinyl' }, taps: TO_LAUNCH.slice(0, 2) },
  { screen: 'openFullMerchCreator', props: { type: 'cd' }, taps: TO_LAUNCH },
  { screen: 'openFullMerchCreator', taps: [...TO_LAUNCH, 'Continue to review'] },
  { screen: 'openFullMerchCreator', props: { type: 'hoodie' }, taps: [...TO_LAUNCH.slice(0, 2), '+ Text'] },
  { screen: 'openFullMerchCreator', props: { type: 'poster' }, taps: TO_LAUNCH.slice(0, 2) },
];

const PHONE: readonly Place[] = [
  { screen: 'app Chirp' },
  { screen: 'app Chirp', taps: ['Explore'] },
  { screen: 'app Chirp', taps: ['Groups'] },
  { screen: 'app Chirp', taps: ['Alerts'] },
  { screen: 'app Chirp', taps: ['Home', 'Your profile'] },
  { screen: 'app Chirp', taps: ['Home', 'Your profile', 'Chirp settings'] },
  { screen: 'openCommunityDetail', props: { id: 'popheads' } },
  { screen: 'openXCompose' },
  { screen: 'openChirpPollComposer' },
  { screen: 'openChirpEditProfile' },
  { screen: 'renderChirpCreatorStudio' },
  { screen: 'openChirpBlueModal' },
  { screen: 'openChirpVerificationModal' },
  { screen: 'openChirpGoldTickModal' },
  { screen: 'openChirpSilverVerifyModal' },
  { screen: 'confirmChirpDeactivation' },
  { screen: 'app Soundify' },
  { screen: 'app Soundify', taps: ['Search'] },
  { screen: 'app Soundify', taps: ['Search', { search: 'a song of nobody' }] },
  { screen: 'app Soundify', taps: ['Search', 'New Music Friday'] },
  { screen: 'app Soundify', taps: ['Charts'] },
  { screen: 'app Soundify', taps: ['Charts', 'Top Songs'] },
  { screen: 'app Soundify', taps: ['Charts', 'Your stats'] },
  { screen: 'app Soundify', taps: ['Charts', 'Create', 'Build a playlist'] },
  { screen: 'app Soundify', taps: ['Edit profile', 'Analytics'] },
  { screen: 'app Mail' },
  { screen: 'news' },
  { screen: 'openMagazineHub' },
  { screen: 'merch' },
  { screen: 'merch', taps: ['Store appearance'] },
  { screen: 'openMerchAnalytics' },
  { screen: 'openMerchWardrobe' },
  { screen: 'openFullMerchCreator' },
  { screen: 'openFullMerchCreator', taps: ['Continue to design'] },
  { screen: 'openFullMerchCreator', taps: ['Continue to design', 'Continue to price'] },
  { screen: 'openMagazineCreator' },
  { screen: 'openMagazineArchive' },
  { screen: 'app Awards' },
  { screen: 'app Awards', taps: ['Award History'] },
  { screen: 'openAwardDetail', props: { showId: 'billboard' } },
  { screen: 'openAwardSubmission' },
  { screen: 'openTrophyCabinet' },
  { screen: 'app Webpedia' },
  { screen: 'app Rirezaz' },
  { screen: 'app Rirezaz', taps: ['CHARTS', 'Careers'] },
];

const TO_ROSTER = [
  'Another idea',
  'Label Album',
  'Harbour Lights',
  'Add Cover',
  'Use Game Asset',
  'Random cover',
  'Next',
];
const WALL = onTheWall();
const TO_STAGE = ['Local Dive Bar', 'Glass Tide', 'Start Show'];
const GRAMOPHONES = { showId: 'grammy' };
const OF_LISTENED: readonly Place[] = [
  { screen: 'app Awards', given: BEFORE_THE_AWARDS },
  { screen: 'app Awards', given: ON_THE_SHORTLIST },
  { screen: 'app Awards', given: BEFORE_THE_AWARDS, taps: ['Award History'] },
  { screen: 'openAwardSubmission', given: BEFORE_THE_AWARDS },
  { screen: 'openAwardSubmission', given: BEFORE_THE_AWARDS, taps: ['The Gramophones'] },
  { screen: 'openAwardDetail', given: BEFORE_THE_AWARDS, props: GRAMOPHONES },
  {
    screen: 'openAwardDetail',
    given: BEFORE_THE_AWARDS,
    props: GRAMOPHONES,
    taps: ['Submit to Record of the Year'],
  },
  {
    screen: 'openAwardDetail',
    given: BEFORE_THE_AWARDS,
    props: GRAMOPHONES,
    taps: ['Submit to Record of the Year', 'chance of a nomination for Late Motel'],
  },
  { screen: 'openAwardDetail', given: IN_THE_RUNNING, props: GRAMOPHONES },
  {
    screen: 'openAwardDetail',
    given: IN_THE_RUNNING,
    props: GRAMOPHONES,
    taps: ['Open Campaign Center'],
  },
  { screen: 'openAwardDetail', given: ON_THE_SHORTLIST, props: GRAMOPHONES },
  { screen: 'openAwardDetail', given: AT_THE_GRAMOPHONES, props: GRAMOPHONES },
  { screen: 'invitation to the Gramophones', given: AT_THE_GRAMOPHONES },
  { screen: 'call to the stage of the Gramophones', given: BEFORE_THEIR_SONG },
  {
    screen: 'call to the stage of the Gramophones',
    given: BEFORE_THEIR_SONG,
    taps: ['Accept performance', 'Continue to Ceremony'],
  },
  { screen: 'award night', given: AT_THE_GRAMOPHONES },
  { screen: 'award night', given: AT_THE_GRAMOPHONES, taps: ['Take your seat'] },
  { screen: 'award night', given: AT_THE_GRAMOPHONES, taps: ['Take your seat', 'See the nominees'] },
  {
    screen: 'award night',
    given: AT_THE_GRAMOPHONES,
    taps: ['Take your seat', 'See the nominees', 'Open the envelope'],
  },
  {
    screen: 'award night',
    given: { ...AT_THE_GRAMOPHONES, activeNominations: [] },
    taps: ['Take your seat', 'Skip this category'],
  },
  { screen: 'award night of others', given: NIGHT_OF_OTHERS },
  { screen: 'award won', given: AT_THE_GRAMOPHONES },
  { screen: 'award lost', given: AT_THE_GRAMOPHONES },
  { screen: 'award night', given: AT_THE_GRAMOPHONES, taps: ['Skip to final results'] },
  { screen: 'openTrophyCabinet', given: TROPHIES },
  { screen: 'openTrophyCabinet', given: TROPHIES, taps: ['Gramophones'] },
  { screen: 'openConcertHub', taps: ['Local Dive Bar', 'Glass Tide'] },
  { screen: 'openConcertHub', taps: [...TO_STAGE, 'Hype Crowd', 'High Five Fans', 'High Five Fans'] },
  { screen: 'openConcertHub', given: { lastConcertWeek: null }, taps: [...TO_STAGE, 'End Show'] },
  { screen: 'openCertification', given: WALL },
  { screen: 'openCertification', given: WALL, taps: ['Countries'] },
  { screen: 'openCertification', given: WALL, taps: ['Countries', 'South Africa'] },
  { screen: 'openCertification', given: WALL, taps: ['Newest certification'] },
  { screen: 'plaque', given: WALL, props: { id: 90_002, type: 'song' } },
  { screen: 'plaque', given: WALL, props: { id: 90_000, type: 'project', country: 'JP' } },
  { screen: 'showProjectDetails', given: WALL, props: { id: 90_000 } },
  { screen: 'openAchievements', given: { instapicFollowers: 7e8 }, taps: ['World records'] },
  { screen: 'app Soundify', taps: ['Glass Tide'] },
  { screen: 'app Soundify', taps: ['Pin a track'] },
  { screen: 'app Soundify', taps: ['Low Season'] },
  { screen: 'app Soundify', taps: ['Ring Road'] },
  { screen: 'app Soundify', taps: ['see more of the bio'] },
  { screen: 'app Soundify', taps: ['Songs for the last bus home'] },
  { screen: 'app Soundify', taps: ['Songs for the last bus home', 'Playlist options', 'Add Songs'] },
  { screen: 'app Soundify', taps: ['Everything the Water Kept'] },
  { screen: 'app Soundify', taps: ['Edit profile', 'Analytics', 'Songs', 'Glass Tide'] },
  { screen: 'app Soundify', taps: ['Edit profile', 'Artist merch'] },
  { screen: 'app Soundify', taps: ['Edit profile', 'Analytics', 'Settings'] },
  { screen: 'app Soundify', given: { soundifyWhiteMode: true }, taps: ['Edit profile', 'Analytics'] },
  { screen: 'app Chirp', given: { chirpWhiteMode: true }, taps: ['Home', 'Your profile'] },
  { screen: 'openXUserList', props: { type: 'followers', handle: 'NovaReyes' } },
  { screen: 'openCommunityDetail', props: { id: 'my' } },
  { screen: 'openMagazineCreator', taps: ['Letters'] },
  { screen: 'openRadioHub', taps: ['On Air'] },
  { screen: 'openRadioHub', taps: ['Chart'] },
  { screen: 'radioVerdict', props: { ...AT_STATION, title: 'Glass Tide', level: 'Medium' } },
  { screen: 'radioInterviewModal', props: AT_STATION },
  { screen: 'payolaRadioModal', props: AT_STATION },
  { screen: 'cvtManagerReviewLabelDeal', props: DEAL },
  { screen: 'negotiateDeal', props: { labelId: 'basement' } },
  { screen: 'negotiateDeal', props: { labelId: 'basement' }, taps: ['Review Contract'] },
  { screen: 'negotiateDeal', props: { labelId: 'basement' }, given: { advancesWrittenOff: 900_000 } },
  { screen: '_showLabelRejection', props: { labelId: 'predator_records' } },
  { screen: 'openLabelHub', given: SIGNED },
  { screen: 'openContractObligations', given: SIGNED },
  { screen: 'openContractObligations', given: DELIVERED },
  { screen: 'openContractObligations', given: DELIVERED, taps: ['Call Renewal Meeting'] },
  { screen: 'renegotiateContract', given: SIGNED },
  { screen: 'terminateContract', given: SIGNED },
  { screen: 'terminateContract', given: { ...SIGNED, cash: 2_000_000 } },
  { screen: 'requestLabelAdvance', given: SIGNED },
  { screen: 'viewLabelFinancials', given: SIGNED },
  { screen: 'pitchSongToAR', given: SIGNED },
  { screen: 'openLabelPRService', given: SIGNED },
  { screen: 'openLabelRosterPanel', given: SIGNED },
  { screen: 'openLabelMateProfile', given: SIGNED, props: { place: 1 } },
  { screen: 'openLabelCollab', given: SIGNED },
  { screen: 'requestCollabSong', given: SIGNED, props: { place: 1 } },
  { screen: 'requestCollabAlbum', given: SIGNED, props: { place: 2 } },
  {
    screen: 'requestCollabSong',
    given: RICHLY_SIGNED,
    props: { place: 1 },
    taps: ['Continue — Name Your Track'],
  },
  {
    screen: 'requestCollabAlbum',
    given: RICHLY_SIGNED,
    props: { place: 2 },
    taps: ['Continue — Name Your Album', 'Edit Tracklist'],
  },
  { screen: 'proposeLabelWideAlbum', given: RICHLY_SIGNED },
  { screen: 'proposeLabelWideAlbum', given: RICHLY_SIGNED, taps: ['Greenlight'] },
  { screen: 'scoutNewArtist', given: SIGNED },
  { screen: 'openProjectCreator', given: SIGNED, taps: [...TO_ROSTER, 'The roster'] },
];

/** The small phone shows them, in the career that has little else to show. */
const ALIKE_IN_EVERY_CAREER: readonly Place[] = [
  { screen: 'new artist' },
  { screen: 'new origins' },
  { screen: 'new destiny' },
  { screen: 'launcher' },
  { screen: 'launcher', taps: ['Career tools'] },
  { screen: 'launcher', taps: ['Career tools', 'Choose slot to restore'] },
  { screen: 'menu of a career' },
  { screen: 'launcher', taps: ['Reorder careers'] },

  { screen: 'photo to cut' },
  { screen: 'openAutoMusic', taps: catalogued('nobody plays this') },
  { screen: 'openAutoMusic', taps: ['Albums', ...catalogued('mara quill'), 'Paper Lanterns'] },
  { screen: 'collabAnswer', props: { kind: 'accepted', name: 'Ida Marlow', price: 12_000 } },
  { screen: 'collabSecured', props: { sender: 'Ida Marlow', price: 24_000 } },
  { screen: 'openProjectCreator', given: SIGNED, taps: ['Label Album'] },

  { screen: 'app Chirp', given: { chirpDeactivated: true } },
  { screen: 'app Chirp', given: { ...SUSPENDED, chirpStrikes: 2 } },
  { screen: 'app Chirp', given: { ...SUSPENDED, chirpPermaBanned: true } },
  { screen: 'openChirpAppeal' },
  { screen: 'chirpPolicyWarning', props: { warning: 1 } },
  { screen: 'chirpAppealDecided', props: { isApproved: false, appeal: 3 }, given: { chirpStrikes: 2 } },
  { screen: 'cvtOpenChirpSchedule', props: { text: 'Friday.', tag: '' } },
  { screen: 'promptCreateCommunity', given: { cash: 5_000 } },
  { screen: 'openCommunityPost' },
  { screen: 'manageCommunitySettings' },
  { screen: 'app Soundify', taps: ['Edit profile', 'Change name'] },
];

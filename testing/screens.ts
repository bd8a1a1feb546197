import type { Screens } from '../src/core/page';
import type { Career } from '../src/core/record/career';

/** A screen as a player comes to it: opened by its name, or an app of the phone, then a few taps further. */
export type Place = (Opened<keyof Screens> | { screen: `app ${string}`; props?: never }) & {
  /** What the controls are called. */
  taps?: readonly string[];
};
type Opened<Name extends keyof Screens> = Name extends unknown
  ? { screen: Name; props?: Partial<Screens[Name]> }
  : never;

/**
 * Every screen of the game, as far as the career has something to show there. Whoever builds another adds its line: it
 * is then read by a machine, timed and photographed with all others.
 */
export function screensOf(career: Career): readonly Place[] {
  const out = career.songs.find(({ status }) => status === 'released')?.id;
  const single = career.songs.find(({ status, project }) => status !== 'released' && !project)?.id;
  const album = career.projects.find(({ status }) => status === 'released')?.id;
  const planned = career.projects.find(({ status }) => status !== 'released')?.id;
  const post = career.posts[0]?.id;
  const leak = career.leakIncidents[0]?.id;
  const campaign = career.danceChallenges[0]?.id;

  const of = (id: unknown, places: readonly Place[]) =>
    id === undefined ? [] : places.map((place) => ({ ...place, props: { id, ...place.props } }) as Place);

  return [
    ...HUBS,
    ...of(out, OF_SONGS_OUT),
    ...of(single, OF_SONGS_AHEAD),
    ...of(album, OF_ALBUMS_OUT),
    ...of(planned, OF_ALBUMS_AHEAD),
    ...making(career),
    ...of(leak, [{ screen: 'showDecisionModal' }]),
    ...of(campaign, [{ screen: 'showCampaignResult' }]),
    ...of(post, OF_POSTS),
    ...PHONE,
    ...career.emails.map(({ subject }): Place => ({ screen: 'app Mail', taps: [subject] })),
    ...career.news
      .slice(0, 1)
      .map(({ headline }): Place => ({ screen: 'news', taps: ['Your story', headline] })),
    ...career.magazineIssues.map(({ id }): Place => ({ screen: 'openMagazineIssue', props: { id } })),
    ...(out ? OF_LISTENED : []),
  ];
}

const HUBS: readonly Place[] = [
  { screen: 'dashboard' },
  { screen: 'songs' },
  { screen: 'songs', taps: ['Catalog'] },
  { screen: 'songs', taps: ['Studio actions'] },
  { screen: 'world' },
  { screen: 'social' },
  { screen: 'options' },
  { screen: 'options', taps: ['Appearance'] },
  { screen: 'alerts' },
  { screen: 'loading', props: { week: 12, tip: 'A song that nobody waits for still finds its listeners.' } },
  { screen: 'summary' },
  { screen: 'finance' },
  { screen: 'openManagement' },
  { screen: 'manager-contract', props: { id: 'indie' } },
  { screen: 'renderJobCenter' },
  { screen: 'openCountrySelectorUI' },
  { screen: 'fan-breakdown' },
  { screen: 'openInterviewHub' },
  { screen: 'active-interview' },
  { screen: 'openRadioHub' },
  { screen: 'networkWithDJ', props: { stationId: 'local' } },
  { screen: 'openNPCEditor' },
  { screen: 'openArtistPacks' },
  { screen: 'read-guide' },
  { screen: 'dev-log' },
  { screen: 'stream-guide' },
  { screen: 'apology-letter' },
  { screen: 'underConstruction', props: { title: 'Festivals' } },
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

const STUDIO_STEPS = [['Continue'], ['Continue', 'Continue'], ['Continue', 'Continue', 'Record track']];

const TO_TRACKS = ['Another idea', 'Add Cover', 'Use Game Asset', 'Random cover', 'EP', 'Next'];
const TO_DETAILS = [
  ...TO_TRACKS,
  'Glass Tide',
  'Late Motel',
  'Paper Cuts',
  'Lead single: Glass Tide',
  'Next',
];
const ALBUM_STEPS = [TO_TRACKS, TO_DETAILS, [...TO_DETAILS, 'Next']];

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
];

const OF_SONGS_AHEAD: readonly Place[] = [
  { screen: 'showSongDetails' },
  { screen: 'openReleaseStrategy' },
  { screen: 'promptReleaseDate' },
  { screen: 'openSocialRolloutModal' },
  { screen: 'leakSnippet' },
];

const OF_ALBUMS_OUT: readonly Place[] = [
  { screen: 'showProjectDetails' },
  { screen: 'openAlbumPerformance' },
  { screen: 'createDeluxeVersion' },
  { screen: 'createReissueVersion' },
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
  { screen: 'promptCreateCommunity' },
  { screen: 'app Soundify' },
  { screen: 'app Soundify', taps: ['Search'] },
  { screen: 'app Soundify', taps: ['Search', 'New Music Friday'] },
  { screen: 'app Soundify', taps: ['Charts'] },
  { screen: 'app Soundify', taps: ['Charts', 'Top Songs'] },
  { screen: 'app Soundify', taps: ['Charts', 'Your stats'] },
  { screen: 'app Soundify', taps: ['Create', 'Playlist'] },
  { screen: 'app Soundify', taps: ['Edit profile', 'Analytics'] },
  { screen: 'app Mail' },
  { screen: 'news' },
  { screen: 'openMagazineHub' },
  { screen: 'openMagazineCreator' },
  { screen: 'openMagazineArchive' },
  { screen: 'app Webpedia' },
  { screen: 'app Rirezaz' },
];

const OF_LISTENED: readonly Place[] = [
  { screen: 'app Soundify', taps: ['Glass Tide'] },
  { screen: 'app Soundify', taps: ['Everything the Water Kept'] },
  { screen: 'app Soundify', taps: ['Edit profile', 'Analytics', 'Songs', 'Glass Tide'] },
];

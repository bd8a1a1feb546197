/*
 * Lists the screens of the app to be looked at, with the career fields and the taps that lead to
 * each. If a song is out but the career has no clips, `clipsOf` makes some up, so that the feed
 * and the profile aren't bare. Screens that need a released song are added only if there is one.
 */
import { type Looks, when } from '../../../testing/looks';
import type { Career } from '../../core/record/career';
import type { ClipTokVideo } from '../../core/record/social';
import { CONCEPTS, STYLES } from './making/directions.data';

const SAID = [
  'POV: it is three in the morning and the chorus finally works #fyp #studio',
  'you asked for the dance so here it is',
  'Soundcheck.',
  'She heard it for the first time in the car and I will never forget that face #newmusic',
  'Tell me which line stays with you',
];

/** Clips with every concept and style. */
function clipsOf({ name, songs, week }: Career): ClipTokVideo[] {
  // At least one song needs a cover. With none, the remainder below is `NaN`, no song is found and
  // reading its title fails.
  const filmed = songs.filter(({ coverArt }) => coverArt);
  const styles = Object.keys(STYLES);
  // Going through the concepts twice gives each of them two clips. Songs, captions and styles
  // start over whenever their own list runs out.
  return [...Object.keys(CONCEPTS), ...Object.keys(CONCEPTS)].map((concept, place) => {
    const song = filmed[place % filmed.length]!;
    // Views fall with the square of the place: 4,200,000, then 1,050,000, then about 466,667. The
    // first number is also the label `4.2M views` that a tap below looks for, so the two must
    // change together.
    const views = 4_200_000 / (place + 1) ** 2;
    return {
      id: place + 1,
      user: name,
      handle: name.replaceAll(' ', ''),
      caption: `${SAID[place % SAID.length]} 🎵 ${song.title}`,
      sound: `${song.title} - ${name}`,
      cover: song.coverArt,
      views,
      likes: views * 0.08,
      comments: views * 0.003,
      shares: views * 0.007,
      releasedWeek: week - place,
      songId: song.id,
      concept,
      visualStyle: styles[place % styles.length],
      duration: 15,
      followerGain: 120,
      engagement: 9.12,
    };
  });
}

export const looks: Looks = ({ career, songOut, songAhead }) => {
  // `given` stays undefined if the career has clips of its own or no song is out. Spreading it
  // below then adds nothing, and the light look is the only change.
  const hasClips = career.tiktokVideos.length > 0;
  const given = songOut && !hasClips ? { tiktokVideos: clipsOf(career) } : undefined;
  // The clips opened by id are the second to the fifth. The first is reached by tapping its views
  // on the profile, which works only with the made-up clips, as their numbers are known.
  return [
    { screen: 'app ClipTok', given },
    { screen: 'app ClipTok', given, taps: ['Profile'] },
    { screen: 'app ClipTok', taps: ['Profile', 'music'] },
    { screen: 'app ClipTok', taps: ['Profile', 'liked'] },
    { screen: 'app ClipTok', taps: ['Profile', 'videos', 'More'] },
    { screen: 'app ClipTok', given: { ...given, cliptokLight: true }, taps: ['Profile', 'videos', 'More'] },
    { screen: 'app ClipTok', taps: ['Profile', 'Edit profile'] },
    { screen: 'openTikTokCreation' },
    ...when(songOut, [
      ...(given?.tiktokVideos ?? career.tiktokVideos)
        .slice(1, 5)
        .map(({ id }) => ({ screen: 'openClip' as const, props: { id }, given })),
      ...when(given, [{ screen: 'app ClipTok', given, taps: ['Profile', 'videos', '4.2M views'] }]),
      { screen: 'openTikTokCreation', props: { songId: songOut } },
      { screen: 'openTikTokCreation', props: { songId: songAhead } },
      { screen: 'openTikTokCreation', props: { songId: songOut }, taps: ['Browse all'] },
      { screen: 'openSongPitchModal', props: { id: songOut } },
      { screen: 'campaignResult', props: { isFlop: false, views: 840_000, fans: 3_100, streams: 52_000 } },
      { screen: 'app ClipTok', given: { ...given, cliptokLight: true }, taps: ['Profile'] },
      { screen: 'app ClipTok', given: { ...given, cliptokLight: true }, taps: ['Profile', 'Edit profile'] },
      { screen: 'openTikTokCreation', props: { songId: songOut }, given: { cliptokLight: true } },
    ]),
  ];
};

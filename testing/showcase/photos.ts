/*
 * Turns a compact table of photos into full posts and adds two stories. The table holds what
 * differs between posts, and the other figures are derived from the likes. Weeks are absolute,
 * from 31 to 96, so they suit a career that stands at about week 96.
 */
import type { InstapicPost, InstapicStory } from '../../src/core/record/social';
import type { Song } from '../../src/core/record/song';
import { chartCover } from '../../src/data/pictures';
import { idIn } from '../world/calendar';

/**
 * The optional last part holds fields that only some posts have, such as a location or a pin.
 */
type Photo = [week: number, likes: number, caption: string, images: string[], more?: Partial<InstapicPost>];

/**
 * The names on the left follow the order of the files on the right; `pool` shows the mansion
 * picture.
 */
const [club, pool, stadium, yacht] = ['club', 'mansion', 'stadium', 'yacht'].map(
  (name) => `assets/events/${name}.jpg`,
) as [string, string, string, string];
const stage = (name: string) => `assets/concertstype/${name}.png`;

/** Posts of the artist, newest first. */
const PHOTOS: readonly Photo[] = [
  [96, 18_420, 'Nobody slept. Worth it 🪩', [club, stage('club'), pool], { taggedPeople: ['Ida Marlow'] }],
  [94, 11_260, 'Glass Tide is number 7. Number SEVEN.', [chartCover(31)]],
  [91, 9_874, 'Out at sea until Sunday', [yacht, chartCover(32)], { location: 'Miami Beach' }],
  [88, 12_015, 'Soundcheck', [stage('arena')], { igHideLikes: true }],
  [84, 24_770, 'LATE MOTEL. Check in tonight.', [chartCover(24)], { igPinned: true }],
  [80, 6_310, 'The neighbours have opinions about drums', [pool]],
  [76, 7_120, '', [chartCover(29)]],
  [71, 5_984, 'First row, I saw you', [stage('theater'), stadium]],
  [66, 4_410, 'Home', [chartCover(12)]],
  [58, 3_902, 'This is the old one', [chartCover(9)], { igArchived: true }],
  [49, 2_208, 'Mañana, maybe', [chartCover(27)]],
  [31, 640, 'Eleven people came and all of them danced', [stage('dive')], { igPinned: true }],
];

/**
 * Needs at least two songs, because the two newest posts play the first two as their audio. With
 * fewer, reading the id of a missing song throws.
 */
export function photosOf(
  name: string,
  songs: readonly Song[],
): { instapicPosts: InstapicPost[]; instapicStories: InstapicStory[] } {
  const instapicPosts = PHOTOS.map(([week, likes, caption, images, more], place): InstapicPost => {
    // Rounds down to whole numbers: 18,420 likes give 626 comments.
    const part = (share: number) => Math.floor(likes * share);
    // `images` is null for a single picture, while `img` and `carouselCount` are set either way.
    // `more` is spread last, so a row of the table can override any derived field.
    return {
      id: idIn(week, 50),
      user: name,
      img: images[0]!,
      images: images.length > 1 ? images : null,
      carouselCount: images.length,
      caption,
      week,
      isPlayer: true,
      likes,
      views: likes * 12,
      reach: likes * 13,
      comments: part(0.034),
      saves: part(0.05),
      reposts: part(0.011),
      shares: part(0.029),
      engagement: 8.64,
      igAudience: 'everyone',
      ...(place < 2 && { audioSongId: songs[place]!.id, audioTitle: songs[place]!.title, audioArtist: name }),
      ...more,
    };
  });
  // The two stories fall in weeks 92 and 95.
  const instapicStories = [stage('dive'), stadium].map((img, place) => ({
    id: idIn(92 + 3 * place, 51),
    time: 0,
    img,
    week: 92 + 3 * place,
  }));
  return { instapicPosts, instapicStories };
}

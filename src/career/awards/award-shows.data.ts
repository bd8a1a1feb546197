/*
 * Holds the fixed data of the award shows: when they take place, what they cost and pay, and the
 * categories in which works compete. Small builder functions turn one line of text into a
 * category, and the list at the end puts the categories into their shows. The genre lists at the
 * top are shared by several shows, so a change to one of them reaches every category that uses it.
 * Nothing here changes during a game; the entries and results of a career refer back to this data
 * by id and, for categories, also by name.
 */
import type { AwardedWork } from '../../core/record/stage';

/**
 * In each show the entries come before the nominations and the nominations before the ceremony,
 * all within one game year, so no show runs over the turn of the year. Keep this order when
 * changing a week. The shows overlap, however: 'ama' opens in week 41, before the show that opened
 * in week 37 has announced its nominations in week 44. Code that looks for the current show must
 * therefore expect more than one.
 */
export interface AwardShow {
  /**
   * Stored in careers in two ways. A trophy carries it as its id, and the key of a past season
   * joins it to the year, as in 'ama_2030'. That key is cut at its last underscore, so the id
   * itself may contain one, but the year must stay at the end. With another id here, old trophies
   * and seasons would no longer find their show.
   */
  id: string;
  /**
   * The full name, used for the sender of mails and on the trophy page. Some names begin with
   * "The" and others don't, so sentences pass it through afterThe or theShow instead of writing an
   * article in front.
   */
  name: string;
  /**
   * For places with little room, such as toasts. Auto-submit takes the full name if this is empty.
   */
  shortName: string;
  desc: string;
  /**
   * A relative path, used directly as the source of the trophy picture. If it can't be loaded, the
   * trophy turns transparent and the layout around it stays as it is.
   */
  img: string;
  /** Weeks of the game year, from 1 to 48. Entries open in the first; the nominations and the ceremony follow below. */
  submissionWeek: number;
  /**
   * Between three and seven weeks after entries open: 'ama' goes from week 41 to 44, and the
   * longest wait is from 37 to 44.
   */
  nomWeek: number;
  /**
   * Two to four weeks after the nominations. One show already uses week 48, the last of the game
   * year, so its ceremony can't move any later.
   */
  eventWeek: number;
  /** From 65 to 100. */
  prestige: number;
  /** The entry fee for a season. */
  cost: number;
  /** For each award won. */
  winBonus: { buzz: number; cash: number; fans: number };
  /** Once a season, if there is any nomination. */
  nomBonus: { cash: number };
  /** The show's account on Chirp. */
  handleKey: string;
  venue: string;
  /** In the order of the ceremony. */
  categories: readonly AwardCategory[];
}

/**
 * The award history tells its rows apart by show, year and category name, so no two categories of
 * one show may have the same name. Different shows may share one, as with "Album of the Year".
 * Renaming a category has a price: a season logged under the old name can be found again in the
 * stored season under the new one, and then counts as two nominations.
 */
export interface AwardCategory {
  /** Unique among all shows. */
  id: string;
  /** Some words in the name have an effect: "new", "solo", "collaboration" and, for artists, genres. */
  name: string;
  /**
   * The kind of work that competes. The builders below fill it in, so a line in the list chooses
   * it by the function it calls.
   */
  type: AwardedWork;
  desc: string;
  /** The genres that are accepted. Empty for all. */
  genres?: readonly string[];
  /**
   * Set for 'bet_male' and 'bet_fem' and left out everywhere else.
   */
  gender?: 'Male' | 'Female';
}

/**
 * These lists hold genre names as plain strings, so the spelling matters. Categories refer to the
 * same array and don't copy it, so code must never add to one or sort it in place.
 */
const POP = ['Pop'];
/**
 * Includes both genres of DRILL below. A song in 'Drill' is thus on the list for "Best Rap Song"
 * as well as for "Best Drill Song", while one in 'Hip-Hop' is only on the list for the first.
 */
const RAP = ['Hip-Hop', 'Trap', 'Drill'];
const DRILL = ['Drill', 'Trap'];
const RNB = ['R&B'];
/**
 * 'Afropop' is listed here and not in POP, so the two lists have no genre in common.
 */
const AFRO = ['Afrobeats', 'Afropop'];
const DANCE = ['Electronic', 'Dance'];
/**
 * Rock categories also take 'Alternative' and 'Indie', which have no list of their own.
 */
const ROCK = ['Rock', 'Alternative', 'Indie'];
const LATIN = ['Latin'];
const COUNTRY = ['Country'];

/**
 * Works in two calls: the first fixes the type, the second takes the texts of one category. The
 * genres are only added if they are given, so a category open to all has no such field at all. For
 * example, song('soty', …) without a list yields id, name, type and desc, and readers must cope
 * with the absent field. An empty array would be kept, as it is truthy.
 */
const forWork =
  (type: AwardedWork) =>
  (id: string, name: string, desc: string, genres?: readonly string[]): AwardCategory => ({
    id,
    name,
    type,
    desc,
    ...(genres && { genres }),
  });
/**
 * With a list as the fourth argument, as in song('brs', …, RAP), the category gets the type 'song'
 * and three accepted genres.
 */
const song = forWork('song');
const project = forWork('project');
const video = forWork('video');
/**
 * Not made with forWork, because its fourth argument is a gender and not a list of genres. An
 * artist category for one genre, such as "Top R&B Artist", therefore carries that genre only in
 * its name, and a new wording can change who fits. As above, the optional field is left out when
 * nothing is given.
 */
const artist = (id: string, name: string, desc: string, gender?: 'Male' | 'Female'): AwardCategory => ({
  id,
  name,
  type: 'artist',
  desc,
  ...(gender && { gender }),
});

/**
 * All award shows of a game year. Careers store the ids of shows and categories, and the names of categories that were
 * won.
 */
export const AWARD_SHOWS: readonly AwardShow[] = [
  {
    id: 'grammy',
    name: 'The Gramophones',
    shortName: 'Gramophones',
    desc: 'The most prestigious night in music. The highest honour an artist can receive.',
    img: 'assets/trophies/gramophones.jpg',
    submissionWeek: 37,
    nomWeek: 44,
    eventWeek: 48,
    prestige: 100,
    cost: 5000,
    winBonus: { buzz: 30, cash: 50_000, fans: 200 },
    nomBonus: { cash: 5000 },
    handleKey: 'grammys',
    venue: 'Halcyon Arena, Los Angeles',
    categories: [
      song('roty', 'Record of the Year', 'Awarded to the artist and production team of a single or track.'),
      song('soty', 'Song of the Year', 'Recognizes songwriting achievement.'),
      project('aoty', 'Album of the Year', 'The highest album honor in music.'),
      artist('bna', 'Best New Artist', 'For breakthrough artists releasing their debut.'),
      artist('bprod', 'Producer of the Year', 'Non-classical producer of the year.'),
      project('bpop', 'Best Pop Vocal Album', 'Best pop album of the year.', POP),
      song('bps', 'Best Pop Solo Performance', 'Best solo pop performance.', POP),
      project('brap', 'Best Rap Album', 'Best rap or hip-hop album.', RAP),
      song('brs', 'Best Rap Song', 'Best rap or hip-hop track.', RAP),
      project('brnb', 'Best R&B Album', 'Best R&B album of the year.', RNB),
      song('brnbs', 'Best R&B Song', 'Best R&B track of the year.', RNB),
      song('bafro', 'Best Afrobeats Performance', 'Best Afrobeats or Afropop track.', AFRO),
      project('bafroalb', 'Best Afrobeats Album', 'Best Afrobeats album of the year.', AFRO),
      project('belec', 'Best Electronic/Dance Album', 'Best electronic or dance album.', DANCE),
      song('brocks', 'Best Rock Performance', 'Best rock track of the year.', ROCK),
      project('blatin', 'Best Latin Pop Album', 'Best Latin pop album.', LATIN),
      project('bcountry', 'Best Country Album', 'Best country album of the year.', COUNTRY),
      song('bdrill', 'Best Drill Song', 'Best drill track of the year.', DRILL),
    ],
  },
  {
    id: 'vma',
    name: 'The Storyboards',
    shortName: 'Storyboards',
    desc: 'Celebrating the greatest music videos and cultural moments of the year.',
    img: 'assets/trophies/storyboards.jpg',
    submissionWeek: 18,
    nomWeek: 24,
    eventWeek: 28,
    prestige: 75,
    cost: 2500,
    winBonus: { buzz: 180, cash: 20_000, fans: 500 },
    nomBonus: { cash: 2000 },
    handleKey: 'vmas',
    venue: 'Foundry Hall, Brooklyn',
    categories: [
      video('voty', 'Video of the Year', 'The award that every director wants.'),
      artist('aoty_v', 'Artist of the Year', 'The defining artist of the past 12 months.'),
      song('soty_v', 'Song of the Year', 'The biggest song of the year.'),
      artist('bnew_v', 'Best New Artist', 'Breakthrough artist of the year.'),
      artist('pushv', 'Fan Vote Best New Artist', 'Fan-powered new artist award.'),
      video('bpop_v', 'Best Pop Video', 'Best pop music video.', POP),
      video('bhh_v', 'Best Hip-Hop Video', 'Best hip-hop music video.', RAP),
      video('brnb_v', 'Best R&B Video', 'Best R&B music video.', RNB),
      video('bafro_v', 'Best Afrobeats Video', 'Best Afrobeats music video.', AFRO),
      video('brock_v', 'Best Rock Video', 'Best rock music video.', ROCK),
      video('blat_v', 'Best Latin Video', 'Best Latin music video.', LATIN),
      video('bedm_v', 'Best Electronic Video', 'Best electronic/dance music video.', DANCE),
    ],
  },
  {
    id: 'billboard',
    name: 'Global Chart Awards',
    shortName: 'Chart Awards',
    desc: 'Awards decided purely by chart performance and streaming data.',
    img: 'assets/trophies/charts.jpg',
    submissionWeek: 7,
    nomWeek: 13,
    eventWeek: 17,
    prestige: 80,
    cost: 1000,
    winBonus: { buzz: 80, cash: 25_000, fans: 100 },
    nomBonus: { cash: 3000 },
    handleKey: 'billboard',
    venue: 'Mirador Arena, Las Vegas',
    categories: [
      artist('top_artist', 'Top Artist', 'The top-charting artist of the year.'),
      song('top_song', 'Top Hot 100 Song', 'The #1 Hot 100 song of the year.'),
      project('top_album', 'Top Tally 200 Album', 'The #1 album on the Tally 200.'),
      artist('top_new', 'Top New Artist', 'Highest-charting new artist.'),
      song('top_stream', 'Top Streaming Song', 'Most-streamed song of the year.'),
      artist('top_rnb', 'Top R&B Artist', 'Leading artist on the R&B charts.'),
      artist('top_rap', 'Top Rap Artist', 'Leading artist on the Rap charts.'),
      artist('top_pop', 'Top Pop Artist', 'Leading artist on the Pop charts.'),
      song('top_afro', 'Top Afrobeats Song', 'Most-streamed Afrobeats track.', AFRO),
      song('top_latin', 'Top Latin Song', 'Most-streamed Latin track.', LATIN),
      song('top_country', 'Top Country Song', 'Most-streamed country track.', COUNTRY),
      song('top_rock', 'Top Rock Song', 'Most-streamed rock track.', ROCK),
    ],
  },
  {
    id: 'bet',
    name: 'Soul & Culture Awards',
    shortName: 'Soul Awards',
    desc: 'Celebrating Black excellence in music, film and culture.',
    img: 'assets/trophies/soul.jpg',
    submissionWeek: 22,
    nomWeek: 28,
    eventWeek: 31,
    prestige: 85,
    cost: 1500,
    winBonus: { buzz: 220, cash: 30_000, fans: 100 },
    nomBonus: { cash: 3500 },
    handleKey: 'bet_awards',
    venue: 'Orchard Theater, Los Angeles',
    categories: [
      project('bet_aoty', 'Album of the Year', 'The defining album of the year.'),
      video('bet_soty', 'Video of the Year', 'Best music video of the year.'),
      artist('bet_male', 'Best Male R&B/Pop Artist', 'Top male artist in R&B or pop.', 'Male'),
      artist('bet_fem', 'Best Female R&B/Pop', 'Top female artist in R&B or pop.', 'Female'),
      artist('bet_hha', 'Best Hip-Hop Artist', 'Top hip-hop artist of the year.'),
      artist('bet_new', 'Best New Artist', 'Breakthrough newcomer of the year.'),
      song('bet_collab', 'Best Collaboration', 'Best joint performance.'),
      song('bet_gospel', 'Best Gospel/Inspirational', 'Top gospel or inspirational track.'),
      song('bet_rnbs', 'Best R&B Song', 'Best R&B track of the year.', RNB),
      project('bet_rnbalb', 'Best R&B Album', 'Best R&B album of the year.', RNB),
      song('bet_raps', 'Best Rap Song', 'Best rap track of the year.', RAP),
      artist('bet_afro', 'Best Afrobeats Artist', 'Top Afrobeats artist of the year.'),
      song('bet_afros', 'Best Afrobeats Song', 'Best Afrobeats track of the year.', AFRO),
    ],
  },
  {
    id: 'ama',
    name: 'Artist Choice Awards',
    shortName: 'ACAs',
    desc: 'Fan-voted awards celebrating the artists you love most.',
    img: 'assets/trophies/choice.jpg',
    submissionWeek: 41,
    nomWeek: 44,
    eventWeek: 46,
    prestige: 70,
    cost: 800,
    winBonus: { buzz: 50, cash: 15_000, fans: 250 },
    nomBonus: { cash: 1500 },
    handleKey: 'amas',
    venue: 'Velour Theatre, Hollywood',
    categories: [
      project('ama_aoty', 'Favourite Album', 'Fan-voted album of the year.'),
      song('ama_soty', 'Favourite Song', 'Fan-voted song of the year.'),
      artist('ama_artist', 'Artist of the Year', 'Fan-voted artist of the year.'),
      artist('ama_new', 'New Artist of the Year', 'Fan-voted breakthrough artist.'),
      artist('ama_pop', 'Favourite Pop Artist', 'Fan-voted pop artist.'),
      song('ama_pops', 'Favourite Pop Song', 'Fan-voted pop track.', POP),
      artist('ama_rap', 'Favourite Rap Artist', 'Fan-voted rap artist.'),
      song('ama_raps', 'Favourite Rap Song', 'Fan-voted rap track.', RAP),
      artist('ama_rnb', 'Favourite R&B Artist', 'Fan-voted R&B artist.'),
      song('ama_rnbs', 'Favourite R&B Song', 'Fan-voted R&B track.', RNB),
      artist('ama_afro', 'Favourite Afrobeats Artist', 'Fan-voted Afrobeats artist.'),
      song('ama_afros', 'Favourite Afrobeats Song', 'Fan-voted Afrobeats track.', AFRO),
      artist('ama_country', 'Favourite Country Artist', 'Fan-voted country artist.'),
      artist('ama_rock', 'Favourite Rock Artist', 'Fan-voted rock artist.'),
      artist('ama_latin', 'Favourite Latin Artist', 'Fan-voted Latin artist.'),
      artist('ama_edm', 'Favourite Electronic Artist', 'Fan-voted electronic/dance artist.'),
    ],
  },
  {
    id: 'ihart',
    name: 'Heartwave Radio Music Awards',
    shortName: 'Heartwave Awards',
    desc: 'Celebrating radio hits and the songs that defined the airwaves.',
    img: 'assets/trophies/heartwave.jpg',
    submissionWeek: 6,
    nomWeek: 9,
    eventWeek: 13,
    prestige: 65,
    cost: 600,
    winBonus: { buzz: 20, cash: 12_000, fans: 100 },
    nomBonus: { cash: 1000 },
    handleKey: 'iheartawards',
    venue: 'Neon Palace, Las Vegas',
    categories: [
      song('ih_aoty', 'Song of the Year', 'The song that owned radio this year.'),
      artist('ih_artist', 'Artist of the Year', 'The defining radio artist.'),
      artist('ih_new', 'Best New Pop Artist', 'Hottest new pop artist.'),
      artist('ih_fan', 'Fan Army Award', 'Fan-powered award.'),
      song('ih_pop', 'Best Pop Song', 'Best pop track on radio.', POP),
      song('ih_rap', 'Best Rap Song', 'Best rap track on radio.', RAP),
      song('ih_rnb', 'Best R&B Song', 'Best R&B track on radio.', RNB),
      song('ih_afro', 'Best Afrobeats Song', 'Best Afrobeats track on radio.', AFRO),
      song('ih_country', 'Best Country Song', 'Best country track on radio.', COUNTRY),
      song('ih_rock', 'Best Rock Song', 'Best rock track on radio.', ROCK),
      song('ih_latin', 'Best Latin Song', 'Best Latin track on radio.', LATIN),
      song('ih_edm', 'Best Electronic Song', 'Best electronic/dance track on radio.', DANCE),
    ],
  },
];

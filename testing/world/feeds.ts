/*
 * Fills an invented career's social apps, press and inbox with entries up to week `now`. Except
 * for `reviews`, the lists come from `since`, which picks each entry's week and hands it to a
 * callback that takes the rest from `dice` and the artist's songs. The dice are shared state:
 * adding, removing or reordering a draw changes what is drawn after it from the same seed. `feeds`
 * needs at least one released song, because it picks songs for its videos and fan reviews without
 * checking.
 */
import type { Career } from '../../src/core/record/career';
import { type ChirpPost, makePost } from '../../src/core/record/chirp';
import type { InstapicPost } from '../../src/core/record/social';
import { dateText, idIn } from './calendar';
import type { Dice } from './dice';
import { ARTISTS, CITIES, shippedCover, title } from './names';
import { playerPicture } from './pictures';

type Artist = Pick<Career, 'name' | 'avatar' | 'week' | 'songs'>;

/** `count` entries, newest first, spread evenly over the career. */
function since<T>(now: number, count: number, entry: (week: number, place: number) => T): T[] {
  // Place 0 lands on `now` itself, and rounding up keeps the last place at week 1 or later while
  // `now` is above zero. With `now` 520 and 40 entries the step is 13 weeks: 520, 507 and so on
  // down to 13. A `count` above `now` puts several entries in one week.
  return Array.from({ length: count }, (_, place) => entry(Math.ceil(now - (place * now) / count), place));
}

/** Posts are never removed from Chirp: the week's charts, posts of others, and one for every release. */
export function chirpPosts(dice: Dice, { name, avatar, week: now, songs }: Artist): ChirpPost[] {
  const handle = name.replaceAll(' ', '');
  return since(now, now, (week) => {
    const releases = songs.filter(({ releasedWeek }) => releasedWeek === week);
    // `from` is spread last, so what a caller gives replaces the defaults of the chart account.
    // `place` tells the posts of one week apart: charts take 0 to 2, others 10 to 13, and the
    // player's own start at 20.
    const post = (place: number, from: Partial<ChirpPost>) =>
      makePost({
        id: idIn(week, place),
        user: 'Hot 100 Updates',
        handle: 'Hot100Charts',
        text: '',
        time: '7h',
        week,
        stats: {
          views: dice.whole(10_000, 4_000_000),
          likes: dice.whole(500, 180_000),
          reposts: dice.whole(50, 60_000),
          comments: dice.whole(20, 28_000),
        },
        pinned: false,
        isPlayer: false,
        pfp: 'assets/pfp/hot100.jpg',
        verified: true,
        postImg: null,
        ...from,
      });
    const player = { user: name, handle, isPlayer: true, pfp: avatar };
    // Drawn once a week, so the three chart posts show the same ten lines under different
    // headlines.
    const topTen = Array.from(
      { length: 10 },
      (_, rank) => `${rank + 1}. "${title(dice)}" by ${dice.pick(ARTISTS)}`,
    );
    const charts = ['HOT 100', "THIS WEEK'S HOT 100 TOP 10", 'TALLY 200'].map((chart, place) =>
      post(place, { text: `${chart} — WEEK ${week} UPDATE\n\n${topTen.join('\n')}` }),
    );
    // Names in `ARTISTS` hold exactly one space, so replacing the first is enough; the player's
    // name may hold more.
    const others = Array.from({ length: 4 }, (_, place) => {
      const user = dice.pick(ARTISTS);
      const text = `Still thinking about how ${name} closed the show in ${dice.pick(CITIES)}.`;
      return post(10 + place, { user, handle: user.replace(' ', ''), text, pfp: shippedCover(dice) });
    });
    const own = releases.map((song, place) =>
      post(20 + place, { ...player, text: `My new song "${song.title}" is OUT NOW! Stream it everywhere!` }),
    );
    // Charts were drawn first, yet the player's own posts lead their week. `flat` joins the weeks
    // and keeps them newest first.
    return [...own, ...others, ...charts];
  }).flat();
}

/** Every fourth post of the last years has as many photos as a post can have. */
function photos(dice: Dice, place: number): Partial<InstapicPost> {
  // `place` counts from the newest post, so of 240 posts the newest 80 carry generated pictures:
  // 20 posts with ten and 60 with one, 260 in all. Older posts only name a shipped file.
  if (place >= 80) return { img: shippedCover(dice), images: null };
  const images = Array.from({ length: place % 4 ? 1 : 10 }, () => playerPicture(dice));
  return { img: images[0]!, images: images.length > 1 ? images : null, carouselCount: images.length };
}

/** The other apps, the press and the inbox, each as long as it can get before the weekly clean-up shortens it. */
export function feeds(dice: Dice, { name, avatar, week: now, songs }: Artist): Partial<Career> {
  const out = songs.filter(({ status }) => status === 'released');
  // `news` and `emails` count 60 and 100 weeks of their own and shift them to end at `now`: in
  // week 520 the news goes back to 461 and the mail to 421. Below week 100 the oldest mail would
  // fall before week 1.
  return {
    instapicPosts: since(now, 240, (week, place) => ({
      id: idIn(week, 30),
      user: name,
      pfp: avatar,
      ...photos(dice, place),
      caption: `Back in ${dice.pick(CITIES)}.`,
      likes: dice.whole(10_000, 900_000),
      views: dice.whole(100_000, 9_000_000),
      week,
      isPlayer: true,
      comments: dice.whole(100, 9_000),
      saves: dice.whole(100, 9_000),
      reach: dice.whole(100_000, 9_000_000),
      engagement: 6.4,
    })),
    tiktokVideos: since(now, 40, (week) => ({
      id: idIn(week, 31),
      user: name,
      handle: name.replaceAll(' ', ''),
      pfp: avatar,
      caption: 'Tour bus at four in the morning #fyp',
      sound: 'Original Sound',
      cover: playerPicture(dice),
      views: dice.whole(100_000, 90_000_000),
      likes: dice.whole(10_000, 9_000_000),
      comments: dice.whole(100, 90_000),
      shares: dice.whole(100, 90_000),
      releasedWeek: week,
      songId: dice.pick(out).id,
      concept: 'Studio',
      visualStyle: 'Raw',
      duration: 15,
    })),
    videos: since(now, 500, (week, place) => {
      // Several videos can share a week, so `place` is added to the id to keep those apart. The 12
      // newest get a generated cover, the rest reuse the song's.
      const song = dice.pick(out);
      return {
        id: idIn(week, 32) + place,
        title: `${song.title} (Official Music Video)`,
        songId: song.id,
        songTitle: song.title,
        projectId: song.project,
        genre: song.genre,
        videoType: 'music_video',
        cover: place < 12 ? playerPicture(dice) : song.coverArt,
        desc: '',
        views: dice.whole(1_000_000, 900_000_000),
        likes: dice.whole(50_000, 9_000_000),
        comments: Array.from({ length: 4 }, () => ({
          user: '@latebus',
          text: 'On repeat since Friday',
          likes: 812,
        })),
        releasedWeek: week,
        duration: '3:42',
        durationSeconds: 222,
        monetized: true,
        revenue: dice.uniform(1_000, 900_000),
      };
    }),
    news: since(60, 60, (week) => ({
      headline: `"${title(dice)}" holds its place in the top ten`,
      body: 'The song spends another week among the most played of the world.',
      week: `Week ${now - 60 + week}`,
      isPlayer: false,
      source: 'Chart Report',
      refType: 'npcSong',
      refId: `npc_song_${dice.whole(0, 300)}`,
      artist: dice.pick(ARTISTS),
      facts: { rank: dice.whole(1, 10), weeklyStreams: dice.whole(1_000_000, 90_000_000) },
    })),
    emails: since(100, 100, (week) => ({
      id: idIn(now - 100 + week, 33),
      sender: 'PR Team',
      subject: 'INVITATION: The Fashion Gala',
      body: 'You are on the list.\n\nThe ticket is $25,000. Dress for the cameras.',
      type: 'event_invite',
      time: dateText(now - 100 + week),
      read: true,
      actionTaken: false,
      data: { eventId: 'met_gala' },
    })),
    alerts: since(now, 40, (week) => ({
      id: idIn(week, 34),
      title: 'Viral Post!',
      msg: 'The timeline is talking about you!',
      type: 'success',
      time: dateText(week),
    })),
    reviews: out.slice(0, 500).map((song, place) => ({
      id: `fork-song-${song.id}`,
      workId: song.id,
      type: 'song',
      title: song.title,
      artist: name,
      genre: song.genre,
      score: 6 + (place % 40) / 10,
      blurb: 'Polished production can’t quite mask the lack of new ideas.',
      isBNM: place % 9 === 0,
      cover: song.coverArt,
      date: song.releaseDate,
      isPlayer: true,
    })),
    fanReviews: since(now, 2_000, (week, place) => {
      // Goes round the released songs in turn: with 300 of them, place 300 is back at the first.
      // `place / 10_000` stays below 0.2 and separates the ids of reviews from the same week.
      const song = out[place % out.length]!;
      return {
        id: idIn(week, 35) + place / 10_000,
        songId: song.id,
        songTitle: song.title,
        artistName: name,
        isAlbum: false,
        rating: dice.whole(1, 5),
        text: `"${song.title}" has not left my headphones since it came out`,
        reviewer: 'mara_on_repeat',
        week,
        likes: dice.whole(0, 9_000),
        isPlayer: true,
      };
    }),
  };
}

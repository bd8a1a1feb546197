import { names } from '../data/names';

/** A Chirp account of the press, the charts or an academy. */
export interface Outlet {
  name: string;
  handle: string;
  pfp: string;
  verified: true;
  /** The line under its name. */
  desc: string;
}

const outlet = (name: string, handle: string, pfp: string, desc: string): Outlet => ({
  name,
  handle,
  pfp: `assets/${pfp}`,
  verified: true,
  desc,
});

export const SPECIAL_ACCOUNTS = {
  smz: outlet('SMZ', 'SMZ', 'pfp/tmz.jpg', 'Breaking news, gossip, and exclusives.'),
  popbase: outlet('Pop Zone', 'PopZone', 'pfp/popbase.jpg', 'Your #1 source for pop culture.'),
  chartdata: outlet(
    'Chart Stats',
    'ChartStats',
    'pfp/chartdata.jpg',
    'Music charts, awards, and stats in real-time.',
  ),
  musicenthusiast: outlet(
    'Music Vibe',
    'MusicVibe',
    'pfp/enthusiast.jpg',
    'Promoting the best underground and mainstream art.',
  ),
  grammys: outlet('The Gramophones', 'Gramophones', 'pfp/grammy.jpg', "Celebrating music's biggest night."),
  vmas: outlet('Storyboards', 'Storyboards', 'pfp/vma.jpg', 'Celebrating the best music videos.'),
  billboard: outlet('Tally', 'Tally', 'awards/billboard.png', 'The global authority on music rankings.'),
  hot100: outlet(
    'Hot 100 Updates',
    'Hot100Charts',
    'awards/billboard.png',
    'The definitive singles chart updates in real-time.',
  ),
  b200: outlet('Tally 200', 'Tally200', 'awards/billboard.png', 'The definitive albums chart updates.'),
  critic: outlet(
    'The Music Critic',
    'MusicNerdReviews',
    'pfp/enthusiast.jpg',
    'Honest album and track reviews. No bias.',
  ),
};

/** More names that no artist may have: papers that post now and then, the game, and its apps. */
export const OFFICIAL_NAMES = names`
  Music News, Music News Daily, VOLUME, System, Corvanta, Chirp, Soundify, Instapic, ClipTok, VidTube`;

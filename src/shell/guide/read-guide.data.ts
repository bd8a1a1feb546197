export interface GuideSection {
  icon: string;
  color: string;
  title: string;
  content: readonly { h: string; p: string }[];
}

/**
 * The written guide. It names the figures of the weekly model: whoever changes those reads it again. Topics that say
 * "not open yet" change when the place they speak of opens.
 */
export const cvtGuideSections: readonly GuideSection[] = [
  {
    icon: 'route',
    color: '#a78bfa',
    title: 'Career Levels',
    content: [
      {
        h: 'The Ladder',
        p: 'There are 15 levels, from Bedroom Artist to Retired Mogul. You rise as soon as you meet everything the next one asks for.',
      },
      {
        h: 'What Counts',
        p: 'Fans, buzz, revenue, hits and more count together, and each level asks for a different mix. Tap View Tasks on your level card to see what is missing.',
      },
      {
        h: 'What Levels Open',
        p: 'Each level raises how many fans you can hold and how far one song can go in a week, and adds a country that hears you. From level 3 on, every stream also pays a little more.',
      },
    ],
  },
  {
    icon: 'fire',
    color: '#f87171',
    title: 'Buzz',
    content: [
      {
        h: 'What It Is',
        p: 'Buzz is how much the industry talks about you. It lifts the streams of all your songs and the first week of the next one.',
      },
      {
        h: 'How It Fades',
        p: 'In a quiet week you lose 5% of the buzz above your base. A release holds it for six weeks, and steady streams hold it too. Fans, songs and hits raise the base it never falls below.',
      },
      {
        h: 'How To Raise It',
        p: 'Release songs that land: a hit adds 1,800 buzz and a mega hit 6,000, while a flop costs 200. More weekly streams lift it as well.',
      },
    ],
  },
  {
    icon: 'microphone',
    color: '#60a5fa',
    title: 'Recording Music',
    content: [
      {
        h: 'The Studio',
        p: 'A session costs at least $5,000 and some energy. Release the song as a single, or collect songs for an EP (3 to 7 tracks), a mixtape or a studio album (8 to 30).',
      },
      {
        h: 'Song Quality',
        p: 'Your own skills weigh most. Writers, beats, guests and more takes add points, and so does a mastering style that suits the genre. Luck moves the result by up to 5.',
      },
      {
        h: 'Release Strategy',
        p: 'Drop a single at once, or give it a date up to 52 weeks ahead and promote it until then. Physical copies cost $5,000 to press and sell beside the streams.',
      },
      {
        h: 'The Vault',
        p: 'Recorded songs wait in the vault of the Studio for as long as you like. Nothing there earns money until you release it.',
      },
    ],
  },
  {
    icon: 'chart-line',
    color: '#34d399',
    title: 'Streams & Charts',
    content: [
      {
        h: 'Why Streams Matter',
        p: 'Streams pay you every week, bring new fans and keep your buzz up. A thousand plays on Soundify pay about $4.',
      },
      {
        h: 'Weekly Charts',
        p: 'Songs, albums and artists are ranked anew every week, yours beside the whole industry. Open Billboard in World.',
      },
      {
        h: 'Certifications',
        p: 'Gold and platinum reward what a song has collected over its whole life. The office that awards them is not open yet.',
      },
      {
        h: 'Soundify & Playlists',
        p: 'Soundify shows your monthly listeners and your artist page. Pitch a song to an editorial playlist before it is out or in its first weeks; each pitch takes 15 energy.',
      },
    ],
  },
  {
    icon: 'guitar',
    color: '#fbbf24',
    title: 'Gigs & Touring',
    content: [
      {
        h: 'Small Gigs',
        p: 'Jobs in World may have work for a wedding singer. It pays better than the café, and you need no fans for it.',
      },
      {
        h: 'Bigger Stages',
        p: 'Concerts has its place in World but is not open yet. Until then your records make your name.',
      },
      {
        h: 'City To City',
        p: 'Touring is not open yet either. Tap your fans on the dashboard to see which countries already listen.',
      },
      { h: 'Festivals', p: 'Festivals is listed in World and not open yet.' },
    ],
  },
  {
    icon: 'share-nodes',
    color: '#e879f9',
    title: 'Social Media',
    content: [
      {
        h: 'Five Platforms',
        p: 'Instapic, Chirp, ClipTok, VidTube and Soundify make up most of your reach. The Social Hub shows how many people follow you on each.',
      },
      {
        h: 'Posting',
        p: 'Start on Chirp. Posts of the last four weeks bring followers, so a few now and then do more than a burst once a year.',
      },
      {
        h: 'Follower Growth',
        p: 'Followers come from your streams, your buzz and your posts. Where you have followers and stay active, some of them turn into fans.',
      },
      {
        h: 'Instapic Bio Links',
        p: 'A link in your bio leads followers to your music. Instapic itself is not open yet, though people follow you there already.',
      },
    ],
  },
  {
    icon: 'handshake',
    color: '#38bdf8',
    title: 'Labels & Collabs',
    content: [
      {
        h: 'Staying Independent',
        p: 'You start without a label. Nobody takes a share of your streams, and you decide alone what comes out when.',
      },
      {
        h: 'Label Deals',
        p: 'A label pays an advance, keeps a share of your streams and takes the advance back out of your royalties first. Labels are not signing yet.',
      },
      {
        h: 'Collaborations',
        p: 'Invite guests while you build a song in the studio. Their fans come to the first week, and a bigger name can turn the song into a hit.',
      },
      { h: 'Your Own Label', p: 'Founding a label is not possible yet.' },
    ],
  },
  {
    icon: 'shirt',
    color: '#fb923c',
    title: 'Merch',
    content: [
      { h: 'Creating Merch', p: 'The merch store is not open yet, so new careers start without products.' },
      {
        h: 'Making It Special',
        p: 'Fans pay more for what is rare: a signed piece is worth 80% more to them, one of a limited run 15%.',
      },
      {
        h: 'Weekly Income',
        p: 'Products in a career sell by themselves every week while there is stock. Fans find about $30 fair for a T-shirt and $60 for a hoodie; above that, fewer buy.',
      },
    ],
  },
  {
    icon: 'wallet',
    color: '#4ade80',
    title: 'Money & Finance',
    content: [
      {
        h: 'Where It Comes From',
        p: 'Streams and song sales pay every week, and so does a job. With 10,000 followers, Chirp pays you for your posts.',
      },
      {
        h: 'Where It Goes',
        p: 'Sessions, guests and promotion cost the most. In weeks above $5,000 you also pay income tax, from 3% up to 25%, and 5% more on Extreme.',
      },
      {
        h: 'The Finance Screen',
        p: 'Tap your cash at the top of the screen to see what came in and what went out.',
      },
      {
        h: 'Investments',
        p: 'Investments is listed in World and not open yet. Until then, put your money into better songs.',
      },
    ],
  },
  {
    icon: 'floppy-disk',
    color: '#94a3b8',
    title: 'Save Slots & Tips',
    content: [
      {
        h: 'Ten Careers',
        p: 'You can keep ten careers side by side. Main Menu in the settings takes you to all of them.',
      },
      {
        h: 'Automatic Saving',
        p: 'The game saves after every change. Export a backup under Save & backup now and then: it brings a career back even if you lose your phone.',
      },
      {
        h: 'First Steps',
        p: 'Short of money? Take a job before your first session. Then release one good song instead of three quick ones.',
      },
    ],
  },
];

export interface GuideSection {
  icon: string;
  color: string;
  title: string;
  content: readonly { h: string; p: string }[];
}

/** The written guide. It contains figures of the weekly simulation and prices: check it when you change those. */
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
        p: 'Fans, buzz, revenue, hits and more count together, and each level asks for a different mix. Tap View Tasks on your level card to see what is missing. Later ones want awards: each show under Awards in World takes entries for a few weeks a year. On Hard and Extreme, levels ask for less money, fewer awards and lower chart places.',
      },
      {
        h: 'When One Takes Long',
        p: 'After four months on a level, your fans start to bring their friends, and more of them every week. They stop when you release nothing for four months, and for good at level 10.',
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
        p: 'Release songs that land: a hit adds 1,800 buzz and a mega hit 6,000, while a flop costs 200, or a quarter of a smaller buzz. More weekly streams lift it as well.',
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
        p: 'A session costs at least $5,000. Release the song as a single, or collect songs for an EP (3 to 7 tracks), a mixtape (7 to 30) or a studio album (8 to 30).',
      },
      {
        h: 'Song Quality',
        p: 'Your own skills weigh most. Writers, beats, guests and more takes add points, and so does a mastering style that suits the genre. Luck moves the result by up to 5.',
      },
      {
        h: 'Release Strategy',
        p: 'Drop a single at once, or give it a date up to 52 weeks ahead. Teasers, radio and interviews make people wait for it, and whoever waits counts in the first week.',
      },
      {
        h: 'The Vault',
        p: 'Recorded songs wait in the vault of the Studio for as long as you like. They earn nothing there, and now and then one leaks.',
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
        p: 'Songs, albums and artists are ranked anew every week, yours beside the whole industry. Open Tally in World.',
      },
      {
        h: 'Certifications',
        p: 'Gold and platinum look at everything a song has collected, not at its best week. A quiet song that people keep playing gets there, too.',
      },
      {
        h: 'Soundify & Playlists',
        p: 'Soundify for Artists shows who listens and what each song brings. Pitch a song to the editors of a playlist before it is out or in its first weeks: later they no longer take it.',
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
        p: 'Everybody starts in front of people who came for something else. Local Gigs in World cost some energy and bring the first fans. Jobs often has work for a wedding singer: it pays better than the café.',
      },
      {
        h: 'Bigger Stages',
        p: 'Five songs that are out make a tour. People pay to hear what they know: two or three songs that everybody can sing fill a hall sooner than a long catalogue. Look after its tickets and play every night yourself, or switch on auto-run and read in the week’s review how it went.',
      },
      {
        h: 'City To City',
        p: 'Tap your fans on the dashboard to see which countries listen. A campaign wins you new fans in one of them. Its button says how many, and for how much.',
      },
      {
        h: 'Festivals',
        p: 'Apply under Festivals in World while a window is open; each page names your odds and what raises them. Most of the crowd is there for somebody else: a fresh single gives them a reason to look you up afterwards.',
      },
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
        p: 'Start on Chirp. Every post brings followers for five weeks, so one now and then does more than ten at once and a year of silence.',
      },
      {
        h: 'Follower Growth',
        p: 'Followers come from your streams, your buzz and your posts. Where you have followers and stay active, some of them turn into fans.',
      },
      {
        h: 'Instapic Bio Links',
        p: 'The link in your bio takes the curious to your page on Soundify, until you put an address of your own in its place.',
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
        p: 'You start without a label: nobody takes a share of your streams, and you decide what comes out when. If the work grows over your head, hire somebody under Management in World.',
      },
      {
        h: 'Label Deals',
        p: 'A label pays an advance and keeps a share of your streams. Your own share goes to the label as well until the advance is paid back, so a large one is not a gift. Under Label in World you see who wants to sign you, and can bargain before you do.',
      },
      {
        h: 'Collaborations',
        p: 'Invite guests while you build a song in the studio. Their fans come to the first week, and a bigger name can turn the song into a hit.',
      },
      {
        h: 'Your Own Label',
        p: 'Whoever owns the label keeps its share and pays its bills. Learn on your own songs first what a release costs and what it brings back.',
      },
    ],
  },
  {
    icon: 'shirt',
    color: '#fb923c',
    title: 'Merch',
    content: [
      {
        h: 'Creating Merch',
        p: 'Your store is under Merch in World. It sells to people who already like you. Fans and buzz decide how many want it, so a hit is the best moment for a new piece.',
      },
      {
        h: 'Making It Special',
        p: 'Fans pay more for what is rare: a signed piece is worth 80% more to them, one of a limited run 15%.',
      },
      {
        h: 'Weekly Income',
        p: 'What is in stock sells by itself every week. Fans find about $30 fair for a T-shirt and $60 for a hoodie; above that, fewer buy.',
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
        p: 'Streams and sales pay every week, and so does a job. Ads on Chirp start at 10,000 followers and are pocket money: about $12 a month at first.',
      },
      {
        h: 'Where It Goes',
        p: 'Sessions, guests and promotion cost the most. A label keeps its share of what your streams earn.',
      },
      {
        h: 'The Finance Screen',
        p: 'Tap your cash at the top of the screen to see what came in and what went out.',
      },
      {
        h: 'Investments',
        p: 'Cash that lies around earns nothing. Put it to work: a better session or a stronger campaign pays for years.',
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

/**
 * Holds the text of the written guide: ten sections with 36 topics between them, in the order in
 * which the player sees them. `ReadGuide` loops over the sections and draws a foldable block for
 * each, with the topics inside. Nothing is imported or calculated here, so figures such as the
 * $5,000 for a session are plain words that no type check compares with the game. Some facts also
 * stand in the steps of the tour, such as the 15 levels, the ten careers and the names of the five
 * platforms, so a change to one of those has to be made in both places.
 */
export interface GuideSection {
  /**
   * The name handed to `Icon`, such as `route` for the career levels. It is typed as a plain
   * string, so a misspelt name still compiles and has to be caught by looking at the page. The
   * icon stands beside the title in the button that opens the section, so it shows whether the
   * section is open or closed.
   */
  icon: string;
  /**
   * A CSS colour, which the view writes into the custom property `--hue` on the section. For
   * Career Levels that gives `--hue: #a78bfa`. The ten sections have ten different colours. Since
   * the type is just a string, a value that CSS can't read as a colour would pass the type check
   * too. Use a complete colour value, not the name of a class, because it goes into an inline
   * style.
   */
  color: string;
  /**
   * The heading on the button, which stays visible while the section is closed. It is also the
   * list key in `ReadGuide`, so two sections must not share a title. The ids of the elements don't
   * come from it but from the position in the list: moving Buzz from second to first place would
   * change its body id from `cvt-guide-body-1` to `cvt-guide-body-0`, while rewording its title
   * would leave that id alone.
   */
  title: string;
  /**
   * The topics in reading order, with `h` as the heading and `p` as the paragraph below it. `h` is
   * also the list key, so it must be unique within its section, though another section may use the
   * same words. The button shows the length of this list, so Career Levels reads "3 topics", and
   * adding one here makes it 4 without a change to the view. Both texts are shown as plain text,
   * so markup inside them would appear as typed, and a topic gets a single paragraph however long
   * `p` is. An empty list would leave a section that opens to nothing.
   */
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
        p: "There are 15 levels, from Bedroom Artist to Retired Mogul. You move up as soon as you've done everything the next one asks for.",
      },
      {
        h: 'What Counts',
        p: 'Fans, buzz, revenue, hits and more all count, and each level asks for a different mix. Tap View Tasks on your level card to see what you still need. Awards count later on, and each show takes entries for only a few weeks a year.',
      },
      {
        h: 'What Levels Bring',
        p: 'With each level you can have more fans, your songs can get more streams a week, and one more country can hear you. From level 3 on, every stream also pays a little more.',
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
        p: 'Buzz is how much people talk about you. It brings more streams to all your songs, and a bigger first week to the next one.',
      },
      {
        h: 'How It Fades',
        p: 'Buzz fades a little every week. New music, gigs and posts keep it up.',
      },
      {
        h: 'How to Raise It',
        p: 'Release songs people love. A hit brings a lot of buzz at once, and a flop costs some. More weekly streams help too.',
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
        p: 'Your own skills matter most. Writers, beats, guests and more takes add points, and so does a mastering style that suits the genre. Luck adds or takes away up to 5.',
      },
      {
        h: 'Release Strategy',
        p: 'Choose whether a single is also sold as a download or on CD and vinyl. Drop it right away, or set a date up to 52 weeks ahead. Until then, teasers, radio and interviews get people waiting for it.',
      },
      {
        h: 'The Vault',
        p: "Recorded songs can stay in the Studio's vault as long as you like. They don't earn anything there, and now and then one leaks.",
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
        p: "Every week, Tally ranks songs, albums and artists, yours and everyone else's. You'll find it in World.",
      },
      {
        h: 'Gold and Platinum',
        p: 'Certifications count every stream and sale a song has ever had, not just its best week. A quiet song that people keep playing gets there too.',
      },
      {
        h: 'Soundify & Playlists',
        p: "Soundify for Artists shows who's listening and what each song earns. Pitch a song to playlist editors before it's out or in its first weeks. After that, they won't take it.",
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
        p: 'Everyone starts out playing for people who came for something else. Local Gigs in World cost some energy and bring your first fans. Jobs often has work for a wedding singer, and it pays better than the café.',
      },
      {
        h: 'Bigger Stages',
        p: 'Once you have five songs out, you can go on tour. People pay to hear songs they know, so two or three big ones sell more tickets than a long catalog. Play every night yourself, or switch on auto-run and read how it went in your week in review.',
      },
      {
        h: 'City to City',
        p: 'A tour leads through several cities, and each night brings money, buzz and new fans. Pick countries that already listen to you. Tap your fans on the dashboard to see where they are.',
      },
      {
        h: 'Festival Season',
        p: 'Apply under Festivals in World while applications are open. Most of the crowd comes for someone else, but a new single gives them a reason to look you up afterwards.',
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
        h: 'Posting Often',
        p: 'Start on Chirp. A post brings you followers, and people talk about what you say.',
      },
      {
        h: 'Follower Growth',
        p: 'Followers come from your streams, your buzz and your posts. If you stay active, some of your followers become fans.',
      },
      {
        h: 'Instapic Bio Links',
        p: 'The link in your bio leads to your Soundify page, unless you enter a different address.',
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
        p: 'You start without a label, so you keep all your streaming money and decide what to release and when. If it gets too much, hire a manager under Management in World.',
      },
      {
        h: 'Label Deals',
        p: "A label pays you an advance and keeps a share of your streams. Until the advance is paid back, your own share goes to the label too, so a big one isn't a gift. Under Label in World you'll see who wants to sign you, and you can negotiate first.",
      },
      {
        h: 'Inviting Guests',
        p: "Invite guests while you're making a song in the studio. Their fans will listen too, and a big name can turn the song into a hit.",
      },
      {
        h: 'Your Own Label',
        p: "From Career Level 6 on, you can found one for $100M, plus what you put into its bank. Sign artists, pay for their records and keep most of what they earn. You'll find it under Label in World.",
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
        p: "Your store is under Merch in World. The more fans and buzz you have, the more you'll sell, so a hit is the best moment for a new product.",
      },
      {
        h: 'Making It Special',
        p: "Choose the color and print your own picture or words on it. Fans pay 80% more if it's signed and 15% more if it's a limited edition.",
      },
      {
        h: 'Weekly Income',
        p: 'Everything in stock sells by itself every week. Fans think $30 is fair for a T-shirt and $60 for a hoodie. Ask for more, and fewer will buy.',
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
        p: "Streams, sales and jobs pay every week. From 10,000 followers on, you also earn from ads on Chirp, but it's only pocket money: about $12 a month at first.",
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
        h: 'Your Investments',
        p: 'Under Investments in World you can buy businesses and shares, but you can also lose money on them. Money at the bank earns interest.',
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
        p: 'You can have ten careers at once. Main Menu in the settings takes you to all of them.',
      },
      {
        h: 'Automatic Saving',
        p: 'The game saves after every change, and you can go back to an earlier week. Export a backup under Save & backup now and then. With it, you can get your career back even if you lose your phone.',
      },
      {
        h: 'First Steps',
        p: 'Short on money? Take a job before your first session. Then release one good song rather than three quick ones.',
      },
    ],
  },
];

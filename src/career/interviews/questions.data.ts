/**
 * Holds the questions that interviews draw from, with three answers each and what every answer
 * does to fans and buzz. The entries are templates: `drawQuestion` picks one, fills the career's
 * names and figures into a copy, and puts that copy in the session. When the player answers,
 * `effectOf` turns the answer's numbers into gains, which add up over the interview and reach the
 * career after the last question. The table itself stays unchanged, so the same entry can serve
 * any number of interviews.
 */
export interface InterviewAnswer {
  /**
   * Goes through `fillIn`, which replaces only the first placeholder in a text, so a second one
   * would stay visible. A name that `FROM_CAREER` doesn't know stays as written, braces included.
   * For an artist without a vehicle, 'My {asset}.' becomes 'My luxury car.'
   */
  text: string;
  /**
   * A label that has no influence on the outcome, since the effect comes from `fan`, `buzz` and
   * `risk`. It needn't be unique within a question: two answers about the underwear drawer are
   * both 'Casual', so it can't serve as a key.
   */
  style: string;
  /**
   * The number of fans won, or lost if negative, as an absolute figure that doesn't grow with the
   * career. The sum over the interview also decides the grade: 15, 5 and 5 make 25, which is above
   * 20 and so 'Positive', while -10, 5 and 0 make -5, a 'Disaster'. A backlash flips the sign, so
   * a risky answer needs a positive number here, or the backlash would win fans.
   */
  fan: number;
  /**
   * Added to the career's buzz when the interview ends, with no influence on the grade. Unlike
   * fans, the total isn't kept from falling below zero there; the answers in this table are all at
   * 0 or more. More buzz also opens bigger outlets: an artist at 190 who gains 30 has 220, and
   * medium outlets invite above 200.
   */
  buzz: number;
  /** A gamble: it goes viral or backfires. */
  risk?: true;
}

/**
 * One entry of the table, or a filled-in copy of it in a session. `drawQuestion` chooses from the
 * full list each time and doesn't exclude what was asked before, so a question can come up twice,
 * even within one interview. The wording must therefore make sense without reference to an earlier
 * question.
 */
export interface InterviewQuestion {
  /**
   * The subject, copied into the session without filling in placeholders. Several questions share
   * one, such as 'Music' or 'Touring', so it doesn't identify a question.
   */
  tag: string;
  /** Can contain {song}, {fans} or {cash}. Answers can contain {asset}. */
  q: string;
  /**
   * Exactly three, which the tuple type enforces. `drawQuestion` takes them apart by position and
   * builds a new tuple, so a change in their number has to be made there as well. The order is
   * kept from the table to the session.
   */
  answers: readonly [InterviewAnswer, InterviewAnswer, InterviewAnswer];
}

/**
 * Builds an answer without a gamble. Fans come before buzz, and since both are plain numbers, the
 * compiler won't notice if they are swapped: `say('Humble', 15, 5, …)` wins 15 fans and 5 buzz.
 * For a gamble, spread the result and add `risk: true`, as the 'Aggressive' answer does. Its 10
 * fans and 100 buzz then become either 20 and 200, or -10 and 0.
 */
const say = (style: string, fan: number, buzz: number, text: string): InterviewAnswer => ({
  text,
  style,
  fan,
  buzz,
});

/** All questions for interviews. */
export const INTERVIEW_QUESTIONS: readonly [InterviewQuestion, ...InterviewQuestion[]] = [
  {
    tag: 'Music',
    q: 'A lot of people call {song} the best thing you have ever made. Are they right?',
    answers: [
      say('Humble', 15, 5, 'I only held the pen. The people who sing it back made it big.'),
      say('Tease', 5, 20, "They haven't heard what is on my hard drive."),
      say('Flex', 5, 15, "They're right, and it took me one afternoon."),
    ],
  },
  {
    tag: 'Artistry',
    q: 'What was going on in your life when you wrote {song}?',
    answers: [
      say('Vulnerable', 20, 5, "A voicemail. I still can't delete it."),
      say('Edgy', 5, 20, 'Spite. It costs nothing and it never runs out.'),
      say('Fun', 10, 5, "Cold pizza, and a drum loop that wouldn't go home."),
    ],
  },
  {
    tag: 'Gossip',
    q: 'Word is that {song} is about someone we all know. Who is it?',
    answers: [
      say('Mysterious', 10, 30, "They know. They've known since the first line."),
      say('Private', 0, 10, 'That stays between me and the microphone.'),
      say('Tease', 5, 25, 'Play the second verse again. Slowly.'),
    ],
  },
  {
    tag: 'Success',
    q: "The critics can't find a bad word for {song}. What do you do with that much praise?",
    answers: [
      say('Artistic', 15, 10, 'I painted a room in the dark. How lovely that they found the light switch.'),
      say('Confident', 10, 5, 'I nod. I was there when we made it.'),
      say('Humble', 10, 5, 'I forward it to my band. Half of it is theirs.'),
    ],
  },
  {
    tag: 'Fame',
    q: 'Your fan count says {fans} this morning. What does a number like that do to you?',
    answers: [
      say('Humble', 20, 5, 'I still sing for one person with headphones on a late bus.'),
      say('Ambitious', 15, 10, 'It makes me look for a bigger room.'),
      say('Proud', 10, 5, 'It makes me unbearable at family dinners.'),
    ],
  },
  {
    tag: 'Wealth',
    q: "They say you're worth {cash}. What is the biggest thing you ever bought?",
    answers: [
      say('Smart', 10, 5, 'My own debts. Best sleep I ever paid for.'),
      say('Flex', 5, 15, 'My {asset}. I wave at it when I walk past.'),
      say('Wholesome', 50, 10, 'A kitchen for my mother. She cried, then she complained about the tiles.'),
    ],
  },
  {
    tag: 'Drama',
    q: 'Be honest with us: has money changed you?',
    answers: [
      say('Deep', 15, 5, "It changed how people knock. I'm still the one who opens the door."),
      say('Cool', 20, 5, "I buy the good cereal now. That's the whole story."),
      say('Arrogant', -10, 50, 'It changed the list of people I have to be polite to.'),
    ],
  },
  {
    tag: 'Industry',
    q: 'You see the music industry from the inside. What is it like in there?',
    answers: [
      say('Controversial', 20, 50, 'A casino where the artists bring the chips.'),
      say('Positive', 10, 5, 'A kid with a phone can reach the whole planet. I was that kid.'),
      say('Dark', 10, 20, 'Everybody hugs you. Count your rings afterwards.'),
    ],
  },
  {
    tag: 'Beef',
    q: 'Say another artist goes after you online tonight. What do they wake up to?',
    answers: [
      say('Savage', 30, 50, 'Silence. I am in the studio. Somebody has to make what they copy.'),
      say('Saint', 20, 10, 'A kind word. I hope they sleep better then. I mean it.'),
      {
        ...say(
          'Aggressive',
          10,
          100,
          "A song about them. Give me a beat and ten minutes, and they'll need a new name.",
        ),
        risk: true,
      },
    ],
  },
  {
    tag: 'Credibility',
    q: "There are people who say that you don't write your own lyrics.",
    answers: [
      say('Proud', 20, 10, 'Every word, and I have the coffee stains to prove it.'),
      say('Honest', 5, 5, 'Not all of them. The best ones come out of a fight over a rhyme.'),
      say('Defensive', -5, 20, "And what have they written lately? Go on, I'll wait."),
    ],
  },
  {
    tag: 'Romance',
    q: 'Is there someone special in your life right now?',
    answers: [
      say('Workaholic', 20, 10, 'A mixing desk. It keeps me up all night and never says thank you.'),
      say('Classy', 5, 5, "If there is, they'll hear it from me before you do."),
      say('Tease', 5, 40, "They're watching this. Wave at the camera with me."),
    ],
  },
  {
    tag: 'Touring',
    q: 'What happens in the last ten minutes before you walk on stage?',
    answers: [
      say('Spiritual', 15, 5, 'We hold hands until it is quiet in my head.'),
      say('Party', 5, 15, 'Whatever it is, the room next door has complained about it.'),
      say('Relatable', 20, 5, 'I go to the bathroom three times and ask if my mic is on.'),
    ],
  },
  {
    tag: 'Personal',
    q: 'If music had never worked out, what would you be doing today?',
    answers: [
      say('Casual', 10, 5, 'Delivering parcels, and singing in the van.'),
      say('Destiny', 15, 10, 'Music, to an empty room. There never was a plan B.'),
      say('Dreamy', 5, 5, 'Keeping a lighthouse. Somebody has to talk to the ships.'),
    ],
  },
  {
    tag: 'Music',
    q: 'You can record with anyone who ever lived. Who gets the call?',
    answers: [
      say('Basic', 5, 5, "Whoever is number one this week. I'm only human."),
      say('Ambitious', 10, 10, 'A hundred strings and a stadium choir, all in one take.'),
      say('Solo', -5, 30, 'Nobody. I would only have to turn them down in the mix.'),
    ],
  },
  {
    tag: 'Touring',
    q: 'Which city sings the loudest?',
    answers: [
      say('Specific', 10, 5, 'Glasgow on a wet Tuesday. They sang over the fire alarm.'),
      say('Classic', 10, 5, 'Home. They came when I was terrible, too.'),
      say('Exotic', 15, 5, 'Ulaanbaatar: four thousand people, and one horse that knew the chorus.'),
    ],
  },
  {
    tag: 'Press',
    q: 'Do you read your reviews?',
    answers: [
      say('Cool', 10, 5, 'My drummer reads them to me, in voices.'),
      say('Edgy', 15, 10, 'I frame the bad ones. The hallway is nearly full.'),
      say('Deep', 20, 5, 'Once. Half of a review is my song, and half is the day somebody was having.'),
    ],
  },
  {
    tag: 'Random',
    q: 'Our audience voted for this one, we are so sorry: what is in your underwear drawer?',
    answers: [
      say('Casual', 5, 5, 'Black cotton, all the same. I get dressed in the dark.'),
      say('Casual', 5, 5, 'Whatever the laundry of the last hotel gave back.'),
      say('Wild', 10, 30, 'You assume that there is a drawer.'),
    ],
  },
  {
    tag: 'Tech',
    q: 'A machine can write a song in four seconds now. Does that scare you?',
    answers: [
      say('Honest', 10, 5, 'A little. I need four months and a crisis.'),
      say('Smart', 5, 5, 'People feared the drum machine as well. Then they danced to it.'),
      say('Confident', 15, 10, 'Call me when it gets its heart broken.'),
    ],
  },
  {
    tag: 'Personal',
    q: 'It is midnight and nobody is looking. What do you eat?',
    answers: [
      say('Relatable', 10, 0, 'Fries, in the car, so that I never have to share them.'),
      say('Classy', 5, 0, 'Oysters, and something cold that sparkles.'),
      say('Disciplined', 0, 5, 'Half a cucumber. The stage pants are already made.'),
    ],
  },
  {
    tag: 'Random',
    q: 'Settle this for us: another ten years of superhero films, yes or no?',
    answers: [
      say('Popular', 5, 0, "Yes! I'm there on opening night, in the cape."),
      say('Dark', 5, 0, 'Only if the villain wins and gets the better song.'),
      say('Boring', -5, 0, 'I tend to fall asleep during the trailers.'),
    ],
  },
  {
    tag: 'Hype',
    q: 'Everyone at home wants to know: when is the album coming?',
    answers: [
      say('Work', 10, 5, 'When the last snare sits right. I was at it until four this morning.'),
      say('Chill', -5, 0, 'When it comes. Maybe spring, maybe some other spring.'),
      say('Hype', 20, 30, 'Sooner than you think. Cancel your plans and warn the neighbors.'),
    ],
  },
  {
    tag: 'Music',
    q: 'One name, no thinking: who is the greatest artist of all time?',
    answers: [
      say('Classic', 10, 0, 'Whoever my parents danced to at their wedding.'),
      say('Controversial', 5, 10, 'Nobody on those lists. I know what a place on them costs.'),
      say('Arrogant', -10, 50, "Funny, you didn't need to ask. You invited me."),
    ],
  },
  {
    tag: 'Fashion',
    q: 'Everyone looks at what you wear. How would you describe your style?',
    answers: [
      say('Classy', 10, 5, 'One good coat, and the manners to go with it.'),
      say('Rich', 5, 10, "If it has a price tag, I'm in the wrong shop."),
      say('Edgy', 10, 10, 'As if I had fought a curtain, and the curtain apologized.'),
    ],
  },
  {
    tag: 'TV',
    q: 'A camera crew in your home for ten episodes: would you say yes?',
    answers: [
      say('Privacy', 10, 0, 'No. The show ends at my front door.'),
      say('Open', 5, 5, 'Why not, as long as they do the dishes.'),
      say('Star', 5, 20, 'Ten? Make it three seasons, and I sing the theme.'),
    ],
  },
  {
    tag: 'Deep',
    q: 'What is the best advice anyone ever gave you?',
    answers: [
      say('Dark', 10, 5, 'Read every contract as if they already hated you.'),
      say('Funny', 15, 0, 'Never sneeze into a live microphone.'),
      say('Classic', 10, 5, 'Be early, be kind, and know your words.'),
    ],
  },
  {
    tag: 'Social',
    q: "And what do you tell the people who can't stand you?",
    answers: [
      say('Dismissive', 10, 5, 'Sorry, who?'),
      say('Witty', 25, 20, 'Thank you for the streams. You never miss a release.'),
      say('Motivated', 15, 10, 'Keep going. I do my best work angry.'),
    ],
  },
];

/*
 * Holds the six questions that can come up in an interview about a song, as plain data. Each
 * question pairs several wordings with four answers, and each answer carries the fans and hype it
 * is worth before a gamble is settled. Two small helpers build the answers, and the choice between
 * them decides whether an answer is a gamble. The gamble stands last in each list here, but code
 * that needs it should look for its mark, as promotion.test.ts does, and not for its place.
 */
import { lines } from '../../../data/names';

/**
 * The figures are base amounts. The tests expect a gamble that goes viral to pay 1.8 times both,
 * so 600 fans and 500 hype become 1,080 and 900. If it backfires, 0.4 times the fans are lost,
 * here 240, and no hype is gained.
 */
export interface PromoAnswer {
  text: string;
  style: string;
  fans: number;
  hype: number;
  /** A gamble: it goes viral or backfires. */
  risk?: true;
}

/**
 * Each wording has to contain {song}, where the title goes in; a test fails on one without it.
 */
export interface PromoQuestion {
  /**
   * Has to differ from question to question: a test counts three different tags among the three
   * questions of an interview.
   */
  tag: string;
  /** Different wordings of the question. */
  asks: readonly string[];
  /**
   * The tuple makes the compiler refuse a question with three or five answers, but it doesn't
   * demand a gamble among them.
   */
  answers: readonly [PromoAnswer, PromoAnswer, PromoAnswer, PromoAnswer];
}

/**
 * Leaves risk out altogether instead of setting it to false, because the type allows only true or
 * nothing.
 */
const say = (text: string, style: string, fans: number, hype: number): PromoAnswer => ({
  text,
  style,
  fans,
  hype,
});
/**
 * Builds on say, so a field added there reaches the gambles too.
 */
const dare = (text: string, style: string, fans: number, hype: number): PromoAnswer => ({
  ...say(text, style, fans, hype),
  risk: true,
});

/** Questions about a song. One of the answers to each is a gamble. */
export const SONG_INTERVIEW_QUESTIONS: readonly PromoQuestion[] = [
  {
    tag: 'Origin Story',
    asks: lines`
      Every song starts somewhere: what is the story behind {song}?
      Take us back to the day {song} began. What happened?
      Where does {song} come from?`,
    answers: [
      say(
        "I wrote it in a week when I couldn't call anyone, and every word of it happened.",
        'Authentic',
        800,
        600,
      ),
      say('We put on a beat, and an hour later the whole thing was just there.', 'Casual', 300, 400),
      say("I'm still standing too close to it, so ask me again in a year.", 'Mysterious', 500, 700),
      dare(
        'It belongs to the streets that raised me, and everybody else is only listening in.',
        'Bold',
        600,
        500,
      ),
    ],
  },
  {
    tag: 'Sound Direction',
    asks: lines`
      If {song} takes you somewhere new: was that the plan?
      Did you always mean to sound the way you do on {song}?
      Is {song} where you wanted to arrive all along?`,
    answers: [
      say("Yes, I've been walking toward this sound for a long time.", 'Confident', 700, 500),
      say('Not at all, it just felt right and I stayed out of its way.', 'Humble', 400, 300),
      say('The music explains itself better than I ever could.', 'Artsy', 500, 600),
      dare('The safe songs are over, and anyone who misses them can stay there.', 'Disruptive', 900, 700),
    ],
  },
  {
    tag: 'Target Audience',
    asks: lines`
      Who did you have in mind when you made {song}?
      When you sang {song}, who were you singing to?
      Who is {song} for, if you had to write a name on it?`,
    answers: [
      say('The people who knew the words when the room was half empty.', 'Loyal', 700, 500),
      say('Everyone, from the back of the club to the front seat of the family car.', 'Ambitious', 800, 600),
      say('Only me, and it still surprises me that others hear themselves in it.', 'Artistic', 300, 400),
      dare("The charts, because I didn't make it to come second.", 'Raw', 600, 800),
    ],
  },
  {
    tag: 'Behind The Music',
    asks: lines`
      What was the hardest part of making {song}?
      What kept you awake while you were making {song}?
      What did {song} ask of you that no song had asked before?`,
    answers: [
      say(
        'Getting the feeling right: I sang one line for two days until I believed it.',
        'Thoughtful',
        800,
        500,
      ),
      say('Trusting myself, because I came close to deleting it more than once.', 'Vulnerable', 900, 600),
      say('Nothing was hard, some songs simply let you win.', 'Confident', 300, 300),
      dare(
        'Telling everybody no when they wanted it softer, and not changing a note.',
        'Rebellious',
        700,
        800,
      ),
    ],
  },
  {
    tag: "What's Next",
    asks: lines`
      Where do you go from here, once everyone knows {song}?
      {song} is one door. Where does it lead?
      Where does the road go after {song}?`,
    answers: [
      say('To a whole project, because this is only its first page.', 'Teaser', 800, 900),
      say("Nowhere yet, it's one release at a time and this one deserves all of me.", 'Grounded', 400, 300),
      say('On tour, because I want to hear it shouted back at me.', 'Energetic', 700, 600),
      dare(
        "Somebody you would never expect is on the next one, and that's all you get.",
        'Cryptic',
        900,
        1_000,
      ),
    ],
  },
  {
    tag: 'Reception',
    asks: lines`
      Somebody stops you to say that they love {song}: how does that feel?
      Picture a stranger on the bus, humming {song}. How does that feel?
      How does it feel when people are kind about {song}?`,
    answers: [
      say("Like a gift, and I'd thank every one of them in person if I could.", 'Grateful', 700, 500),
      say('Good, but I know that my best song is still to come.', 'Hungry', 800, 600),
      say("Every song means something different to everyone, so I don't keep score.", 'Balanced', 500, 400),
      dare("I'm not surprised, it was special before anyone else heard it.", 'Cocky', 600, 700),
    ],
  },
];

/*
 * Holds the texts from which lyrics are put together. A quick line is one of `QUICK_LINES` with
 * the song's themes in it, for example "love, party". The assistant takes a verse by mood from
 * `VERSES` and, by style, adds a part from `SECTIONS` below it. Line breaks inside the templates
 * are part of the lyrics, so indenting a line would put blanks into the player's text.
 */
import type { Mood, Style } from './choices';

/** Two lines about any theme. */
export const QUICK_LINES: readonly ((theme: string) => string)[] = [
  (theme) => `I wrote "${theme}" on a napkin and the waiter sang it back,
Now the kitchen wants a chorus and the dishes keep the track.`,
  (theme) => `Call it ${theme}, call it Tuesday, call it nothing much at all,
But the neighbors know the words now and they're coming through the wall.`,
  (theme) => `They said it can't be ${theme} if you're dancing while you cry,
So I did it in the supermarket, aisle of rice and rye.`,
  (theme) => `If ${theme} had a ringtone, it'd be buzzing on my shelf,
I'd let it go to voicemail and then sing it to myself.`,
];

/** A verse with a word chosen by the player, the word to use if they chose none, and a verse that needs no word. */
interface Verses {
  /**
   * The word is inserted as it is, so characters such as `$&` have no special meaning. It stands
   * in the third line of each of these verses.
   */
  around: (word: string) => string;
  /**
   * Must fit the same gap as the player's word, since `around` is called with it when only blanks
   * were typed.
   */
  otherwise: string;
  /**
   * Picked as an alternative to `around` even if the player typed a word, which then doesn't
   * appear.
   */
  alone: string;
}

/**
 * Shared by the moods without verses of their own. Here `alone` has two lines instead of four.
 */
const ANY_MOOD: Verses = {
  around: (word) => `There's thunder in my ribcage and it's learning how to sing,
I don't know what tomorrow wants, but this is what I bring.
So tell them it was ${word} that got me off the floor,
And I'm not going quietly, I never did before.`,
  otherwise: 'stubbornness',
  alone: `They told me I was far too much, I asked them for the key,
Then sang it half a tone above the place they wanted me.`,
};

/**
 * The record type demands an entry for every mood, so a mood added to `MOODS` doesn't compile
 * until it has verses here.
 */
export const VERSES: Record<Mood, Verses> = {
  Heartbroken: {
    around: (word) => `You left a hoodie and a fern I couldn't keep alive,
I water it by crying, now it's six foot five.
The gutters whisper ${word} every time it rains,
And I've got no umbrella, only excellent refrains.`,
    otherwise: 'something',
    alone: `I took you off my phone and then I checked you on my mom's,
Your new one has a sailboat now, I have a plate of crumbs.
They say that time's a healer, but it never takes my call,
So I'm slow-dancing with the coat you left behind you in the hall.`,
  },
  Flexing: {
    around: (word) => `My watch is so expensive that it doesn't do the time,
It tells me I look wonderful and bills me for the rhyme.
Got ${word} on the license plate, the valet took a bow,
I never learned to drive it, but I own the garage now.`,
    otherwise: 'diamonds',
    alone: `My sofa has a sofa, and that sofa has a view,
My pool is full of smaller pools, and one of them's for you.
I tip the cash machine because it's always been polite,
And my shadow travels first class with the window seat at night.`,
  },
  Party: {
    around: (word) => `The bass is in the staircase and the neighbors brought a cake,
They came to say be quiet, now they're dancing wide awake.
Put ${word} on the speakers, put your shoes up on the shelf,
If the ceiling won't come down to us, I'll raise the floor myself.`,
    otherwise: 'anything',
    alone: `"One more song," we said at midnight, "one more song," we said at two,
Now the sun is on the guest list and it's asking after you.
We lost a shoe, we found a drum, we never found the host,
But the kitchen's got a DJ and he's scratching buttered toast.`,
  },
  Romantic: ANY_MOOD,
  Angry: ANY_MOOD,
  Inspiring: ANY_MOOD,
};

/** An additional part for each style. */
export const SECTIONS: Record<Style, ((mood: Mood) => string) | null> = {
  Simple: null,
  // Ignores the mood. With its title it has five lines, so below a verse of four and a blank line
  // the text has ten.
  Complex: () => `(Verse 2)
I folded up a metaphor and mailed it to the moon,
It came back stamped "too beautiful, and heavy for one tune."
So I'm trimming every syllable to fit inside the frame,
There's nothing rhymes with orange, so I rhymed it with my name.`,
  // Inserts the key of the mood, not its label: `Party` gives "Party vibes", not "Party & Hype
  // vibes".
  Repetitive: (mood) => `(Hook)
Oh-oh, turn it up, then up again,
${mood} vibes, ${mood} vibes,
Oh-oh, from the top, and count to ten.`,
};

/*
 * Holds the sentences for reviews of whole albums, as a good and a poor list for each of three
 * topics: the sound, the words and the guests. A slot such as {genre} has no dollar sign, so
 * JavaScript keeps it as plain text, and it has to be filled in later. Pen.say knows a line only
 * by its text, so the same sentence in two lists would count as one.
 */
import { lines } from '../../../../data/names';

/**
 * Each line has one slot, either {genre} or {sound}, so the two never compete in a sentence. A
 * full stop follows every {sound}, because a sound may bring its own clause: "It has a bass that
 * holds everyone's coat."
 */
export const GOOD_ALBUM_SOUND = lines`
  From the first song to the last it's {genre} with the windows open.
  On every song you start to look forward to something. Mostly it's {sound}.
  It treats {genre} like a big house and opens every door.
  My notes on the sound are short: {sound}. Then a heart.
  If someone asks you what {genre} can do, hand them this.
  It moves in {genre}, and it has visitors from everywhere.
  The whole album seems to grow out of one sound: {sound}.
  It never has to raise its voice. It has {sound}.
  Most {genre} albums run out of ideas after four songs. This one has spares.
  It sounds like one long evening with friends and {sound}.
  The band plays {genre} like people who've eaten together.
  Good headphones help. You'd hate to miss {sound}.`;

/**
 * Two of these have no slot at all, so filling in has to cope with a line that stays as it is.
 * {sound} names what the album lacks in "Why not {sound}?", but what one song does have in "One
 * song has {sound}."
 */
export const POOR_ALBUM_SOUND = lines`
  It's {genre} from end to end, and you begin to count the ends.
  One song has {sound}. The others have only heard about it.
  It has one idea of {genre}, and it has it again and again.
  Somewhere in the middle I'd have paid for {sound}.
  All the songs have the same speed, the same key and the same shoes.
  Next time, make ten different songs before you make one album of {genre}.
  It takes {genre} for a walk round the same block.
  Around the middle an album needs something new. Why not {sound}?
  The songs borrow each other's drums, and no one gives them back.
  It knows what {genre} looks like. It hasn't been inside yet.`;

/**
 * {subject} is in every line, so an album without a known subject can't use this list. It follows
 * words like "about", "under" and "after", and so has to be a noun phrase that can stand in
 * mid-sentence.
 */
export const GOOD_ALBUM_WORDS = lines`
  It never says the same thing twice, and most of it is about {subject}.
  Again and again, each time from another side, it comes back to {subject}.
  By the end you know all there is to know about {subject}, and you'd like to know more.
  You could file it under {subject}.
  If diaries had choruses, you could call it a diary about {subject}.
  Song by song it builds a small museum to {subject}.
  It's about what comes after {subject}.
  Who needs a whole album about {subject}? We do, it turns out.
  It tells a long story without once pointing at it. It's about {subject}.
  If I had to say what holds it together, I'd say {subject}.
  You'll put it on for the tunes. You'll keep it for what it says about {subject}.
  One song after the other adds something to what we know about {subject}.
  It has one subject, and it's in love with it: {subject}.
  I've read whole shelves of books that knew less about {subject}.`;

/**
 * These need a {subject} too, and they speak of several songs ("After five songs", "Keep one
 * song"), so they'd be wrong for a single.
 */
export const POOR_ALBUM_WORDS = lines`
  Most of it is about {subject}. After five songs we'd understood.
  I still couldn't tell you what happened, and it's a whole album about {subject}.
  One song can be a feeling. This many is a meeting about {subject}.
  Like someone who's forgotten their keys, it keeps coming back to {subject}.
  It tries one single way to write about {subject}.
  Write more from there: the good songs are about {subject}.
  It's in no hurry to get to the point, which is {subject}.
  Keep one song, the truest, about {subject}. Throw out its cousins.`;

/**
 * The verbs are fixed in the plural ("drop by", "are on it"), and "none of them" expects several
 * people. With one name in {guests} the grammar breaks.
 */
export const GOOD_ALBUM_GUESTS = lines`
  {guests} drop by, and none of them outstays the chorus.
  The guest list reads {guests}. For once, the guests came for the music.
  {guests} are on it, and you'd still know whose house it is.
  It gets help from {guests}, and it never leans.
  Look out for {guests}. They've all brought their good shoes.`;

export const POOR_ALBUM_GUESTS = lines`
  {guests} are on it, and they're the ones I remember.
  It calls in {guests}, and they do what they can.
  With {guests} around, you notice who isn't singing.
  The guest list says {guests}. The songs say "please stay".`;

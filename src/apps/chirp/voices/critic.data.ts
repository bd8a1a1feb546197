/*
 * Holds the critic's wording as two tables, one for single songs and one for whole albums. In
 * both, a quality is compared with the `from` values from top to bottom and the first one it
 * reaches wins, so entries must run from high to low. The texts are templates: names in braces,
 * such as {title} or {rating}, are filled in from the words that the critic's code passes along,
 * and brackets such as [has|have] offer the singular verb form first and the plural second. A song
 * text may use title, artist and rating, and an album text also count and top. A new placeholder
 * needs a matching word in that code.
 */
import { lines } from '../../../data/names';

/** The critic's texts about a song, by its quality: the first entry whose `from` it reaches. */
export const SONG_REVIEWS: readonly { from: number; texts: readonly string[] }[] = [
  {
    from: 88,
    texts: lines`
      "{title}" by {artist}: {rating}. I took notes for the first minute, then I put the pen away.
      {rating} for "{title}". {artist} [has|have] written the song other people will be compared to.
      I tried to find the weak part of "{title}". I am still looking. {rating}.
      "{title}" ends and the room stays quiet. That is the review. {rating}, {artist}.
      {artist} made "{title}" sound easy, which is the hardest thing there is. {rating}.
      Every choice in "{title}" is the right one. I don't write that sentence often. {rating}.
      {rating}. {artist}, whoever told you to leave that silence before the last chorus of "{title}" deserves a raise.
      Played "{title}" for a friend who hates everything. He asked for the title. {rating}.
      "{title}" is what a masterpiece sounds like before anyone has agreed on it. {rating} for {artist}.
      You get one first listen of "{title}". Sit down for it. {rating}.
      {artist} [doesn't|don't] chase the moment on "{title}". The moment will have to catch up. {rating}.
      {rating}. No notes for {artist}. I have cancelled my afternoon.
      Somebody will write a thesis about "{title}". Let me be the first footnote. {rating}, {artist}.
      "{title}": {rating}. I would like to complain about how long I had to wait for a song like this.`,
  },
  {
    from: 75,
    texts: lines`
      "{title}" by {artist} knows exactly what it wants, asks once and gets it. {rating}.
      {rating} for "{title}". The hook arrives early and never outstays its welcome.
      {artist} [is|are] on form: "{title}" has a chorus with shoulders. {rating}.
      The second verse of "{title}" is where {artist} [wins|win] me over. {rating}.
      "{title}" is built like a good chair. Nothing wobbles. {rating}.
      {rating}. {artist} [trusts|trust] the melody on "{title}", and the melody deserves it.
      I came to "{title}" with my arms folded. They are no longer folded. {rating}.
      Great record, "{title}". One idea short of a classic. {rating}, {artist}.
      {artist} [leaves|leave] out everything "{title}" doesn't need. More of this, please. {rating}.
      "{title}" sounds expensive in the right places and cheap in the right places. {rating}.
      Someone in the studio said no at the right time. "{title}" is better for it. {rating}.
      {rating}: "{title}" is the rare song that gets better when you turn it up and when you turn it down.
      {artist} [sings|sing] "{title}" as if nobody had booked the room after them. {rating}.
      If "{title}" is where {artist} [is|are] heading, I'll carry the bags. {rating}.`,
  },
  {
    from: 60,
    texts: lines`
      "{title}" by {artist}: a good song that is a little too pleased to be one. {rating}.
      {rating}. The verses of "{title}" do the work, the chorus takes the credit.
      {artist} [keeps|keep] it solid on "{title}". I'd have liked one wrong note. {rating}.
      I like "{title}". I'd like it more if it ended thirty seconds earlier. {rating}.
      "{title}" will sound fine in a car, and cars are important. {rating} for {artist}.
      Good bones, nice paint. "{title}" gets {rating}.
      {artist} [has|have] a real voice, and on "{title}" you hear it about half of the time. {rating}.
      {rating} for "{title}". It does nothing wrong, and I mean that both ways.
      The bridge of "{title}" hints at a braver song. I want to hear that one, {artist}. {rating}.
      "{title}" grew on me. Slowly, like ivy, but it grew. {rating}.
      {artist} [plays|play] it safe with "{title}" and [wins|win] on points. {rating}.
      A decent evening out, "{title}". I was home by eleven. {rating}.
      {rating}: "{title}" has one great line. {artist} [knows|know], because it comes four times.
      Not the song {artist} will be remembered for, but "{title}" earns its place. {rating}.`,
  },
  {
    from: 45,
    texts: lines`
      "{title}" by {artist} has two ideas, and they are not on speaking terms. {rating}.
      {rating}. There is a song somewhere inside "{title}". Bring a torch.
      {artist} [sounds|sound] as if "{title}" was due on Friday. {rating}.
      I have heard "{title}" three times and could not hum it for money. {rating}.
      "{title}" starts well, and then it remembers other songs. {rating} for {artist}.
      The drums on "{title}" are trying. Somebody should help them. {rating}.
      Half of "{title}" works. Sadly the halves take turns. {rating}, {artist}.
      {rating} for "{title}": fine from the next room.
      {artist} can do better than "{title}", and I suspect {artist} [knows|know] it. {rating}.
      "{title}" is a sketch with a release date. {rating}.
      I wanted to like "{title}". We agreed to stay friends. {rating}.
      One more week in the studio would have done "{title}" good. Two, even better. {rating}.
      The chorus of "{title}" knocks, but no one opens. {rating} for {artist}.
      {rating}. "{title}" isn't bad. It just isn't finished, {artist}.`,
  },
  {
    from: Number.NEGATIVE_INFINITY,
    texts: lines`
      "{title}" by {artist}: {rating}. I have had better conversations with hold music.
      {rating} for "{title}". The fade-out is the highlight.
      I listened to "{title}" so that you don't have to. {rating}. You're welcome.
      {artist}, who signed off on "{title}", and are they all right? {rating}.
      "{title}" is not a long song, and yet it took most of my day. {rating}.
      {rating}. Everything on "{title}" is out of place except the exit.
      I checked whether "{title}" was a demo. It was not. {rating}, {artist}.
      Some songs need time. "{title}" needs a lawyer. {rating}.
      "{title}" gets {rating}, most of it for turning up.
      {artist} [rhymes|rhyme] a word with itself on "{title}". Twice. {rating}.
      The microphone was on during "{title}". That is all I can confirm. {rating}.
      {rating}. My neighbour knocked during "{title}". For once I agreed with him.
      There is honesty in "{title}": it never pretends to be good. {rating} for {artist}.
      Back to the studio with "{title}", {artist}. Take a lamp. {rating}.`,
  },
];

/** Openings that fit any album, each with endings by the mean quality of the tracks. */
export const ALBUM_REVIEWS: readonly {
  /**
   * The opening and the chosen verdict are joined with a single space. An opening without a full
   * stop therefore needs verdicts that carry the sentence on in lower case: '{artist} went {count}
   * deep on "{title}"' continues with 'and came back up with something worth returning to.' The
   * rating stands either in the opening or in all of its verdicts, so that each review shows it
   * once. Keep to that when adding an entry, because verdicts aren't shared between openings.
   */
  opening: string;
  /**
   * Ordered from the highest `from` to the lowest. With the steps 80, 60 and 0, a mean of 72
   * misses 80 and takes the verdict at 60. With the steps 75 and 0, the same 72 falls to the last
   * one. If 0 came first, it would match every album. The closing entry at 0 catches the rest,
   * which means a mean quality must not be negative. The songs' table ends with negative infinity
   * instead and has no such limit.
   */
  verdicts: readonly { from: number; verdict: string }[];
}[] = [
  {
    opening: 'ALBUM REVIEW: "{title}" by {artist}. {rating}.',
    verdicts: [
      {
        from: 80,
        verdict: 'One mood, one voice, no filler. "{top}" is the standout on a record that hangs together.',
      },
      { from: 60, verdict: '"{top}" is the proof that {artist} can hold a full project.' },
      { from: 0, verdict: 'An uneven record: the good minutes know that they are outnumbered.' },
    ],
  },
  {
    opening: '{artist} went {count} deep on "{title}"',
    verdicts: [
      { from: 75, verdict: 'and came back up with something worth returning to. {rating}.' },
      { from: 0, verdict: 'and lost the thread somewhere in the middle. {rating}.' },
    ],
  },
  {
    opening: 'My album of the week: "{title}" by {artist}, {rating}.',
    verdicts: [
      { from: 80, verdict: 'If you need one reason to listen, it is called "{top}".' },
      { from: 0, verdict: '"{top}" is a highlight. Start there.' },
    ],
  },
  {
    opening: 'ALBUM REVIEW: {rating} for {artist} and "{title}".',
    verdicts: [
      { from: 80, verdict: 'It moves like one long evening, and "{top}" is the hour you will talk about.' },
      {
        from: 60,
        verdict: 'Not every room is furnished, but "{top}" shows that {artist} can build a house.',
      },
      { from: 0, verdict: 'Uneven, like a road that was mended by several towns.' },
    ],
  },
  {
    opening: 'I gave "{title}" a whole evening. {artist} went {count} deep',
    verdicts: [
      { from: 75, verdict: 'and I went straight back to the beginning. {rating}.' },
      { from: 0, verdict: 'and somewhere around the middle I was doing the dishes. {rating}.' },
    ],
  },
  {
    opening: 'My album of the week: {rating} for "{title}" by {artist}.',
    verdicts: [
      { from: 80, verdict: 'Come for "{top}", cancel your plans for the rest.' },
      { from: 0, verdict: 'Keep "{top}", it is the one that stays.' },
    ],
  },
];

/** What other artists answer when the player writes to them. Nobody repeats the answer that somebody else has just given. */
export const GREETINGS = [
  'Hey {player}! Good to hear from you. We should link up in the studio sometime.',
  'Look who writes! All good here. Too much coffee, too few choruses. You?',
  "Hi {player}. I'm on a train with no signal, so if you can read this, we've reached a town.",
  'You have no idea how good your timing is. I was about to answer work mails.',
  "Hey! I heard one of your songs in a bakery last week. I pretended we're best friends.",
  "Good to see your name here. I'm asleep by ten these days, please don't tell anybody.",
  'Hello hello. Still alive, still arguing with a bass line. How are you?',
  "{player}! My drummer says hi. He doesn't know you, he just likes saying hi.",
  "Thanks for asking, nobody ever does. I'm fine. The cat is fine. The album isn't.",
  "Hi! If you're ever in town, there's a sofa and a very bad piano.",
] as const;

/** The player is paid for the verse. */
export const PROPOSALS = [
  "I'm down. I've got a song with a gap in it, and {money} for whoever fills it. The contract is attached.",
  'Yes. One verse from you, {money} from me. Sign it before my manager reads this.',
  'I hoped you would ask. I have the track, you have the voice, and the label has {money} for you.',
  "Let's do it. {money} for a verse, and you can say no to the artwork.",
] as const;

/**
 * Speaks of the artist in the third person, like the first line of `TOO_UNKNOWN`, so it suits a
 * sender who answers for the artist, not the artist. It names no figure: it has no `{buzz}`, so
 * the player gets no hint at a level that would change the answer. `{artist}` is the one gap in
 * the text, where `GREETINGS` has `{player}` and `PROPOSALS` has `{money}`, and a new line has to
 * keep to that name. With a single entry, every pick from this list gives the same text.
 */
export const BOOKED = [
  'Thank you for reaching out. {artist} is currently fully booked and not taking new features. Best of luck.',
] as const;

/** `{buzz}` is what the player would need. */
export const TOO_UNKNOWN = [
  'Thank you for reaching out. {artist} records with artists people talk about. Write again when you have {buzz} buzz.',
  "Nice songs, honestly. But {artist} won't do it below {buzz} buzz, and I only carry the messages.",
  'We get forty of these a day. The ones with at least {buzz} buzz go on the good pile. Best of luck.',
  "It's a no for now. Ask me again at {buzz} buzz and I'll pretend it was my idea.",
] as const;

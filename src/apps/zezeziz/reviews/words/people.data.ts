/*
 * Supplies the remarks about the people on a song: its guests, its hired writer or producer, and
 * the advice for those who hired no one. Lines carry two kinds of marks: slots like {guest}, and
 * pairs like [walks|walk] with the singular verb first. Pen.say returns a line with its marks
 * still in it and remembers it by that raw text. So the marks should be resolved after the choice;
 * a line filled in earlier would be looked up as a different string, and its past uses wouldn't be
 * found.
 */
import { lines } from '../../../../data/names';

/**
 * {guest} may be one person or a group, which is why the present-tense verbs come in pairs. One
 * singer gives "walks in on the second verse and leaves the lights on", a duo gives "walk in" and
 * "leave". A pair agrees with the name before it, not with the whole line: in "{artist} [asks|ask]
 * the question, {guest} [answers|answer] it" a band and a solo guest need "ask" and "answers".
 * Forms like "could've" and "brought" are the same for both and need no pair.
 */
export const GOOD_GUEST = lines`
  {guest} [walks|walk] in on the second verse and [leaves|leave] the lights on.
  {guest} [knows|know] exactly how much to give, which is almost everything.
  Inviting {guest} was the easy part. Keeping up with them was harder, and {artist} did.
  {guest} could've stolen the song. It was only borrowed, and it came back shinier.
  You'd think {guest} had lived next door to this song for years.
  When {guest} [comes|come] in, the whole thing stands up straighter.
  {guest} [gets|get] the best line, and it was generous of {artist} to let that happen.
  The part with {guest} is the part you'll play twice.
  {artist} and {guest} finish each other's sentences.
  {guest} could've phoned it in, and [drives|drive] there instead.
  There are guests, and there's {guest}, who [does|do] the washing-up.
  Between them, {artist} and {guest} leave no room for doubt.
  {guest} [sounds|sound] surprised to be having this much fun.
  I'd listen to {artist} and {guest} read out a train timetable.
  The verse by {guest} is worth the ticket.
  {guest} [adds|add] the salt.
  You can hear {guest} smiling, and it's catching.
  If {artist} and {guest} aren't friends yet, someone should book a table.
  {guest} [slips|slip] in through the back and [ends|end] up on the roof.
  Good guests bring wine. {guest} brought a melody.
  {guest} [makes|make] a late entrance and a lasting one.
  {artist} [asks|ask] the question, {guest} [answers|answer] it, and no one's wiser or sadder for it.
  Some features are a name on a sticker. {guest} [is|are] a reason.
  It's hard to say who's visiting whom, {artist} or {guest}.`;

/**
 * The blame goes to the song and mostly spares the guest, as in "Even {guest} can't carry two
 * people's luggage." A new line needs a verb pair wherever one person and a group would differ:
 * "[is|are] a big name", but plain "can't carry". None of these uses {artist}, so a guest's name
 * is enough to fill them.
 */
export const POOR_GUEST = lines`
  {guest} [comes|come] by, [looks|look] around, and [leaves|leave].
  {guest} [does|do] what can be done.
  It wakes up for {guest}, and lies down again afterwards.
  You don't invite {guest} and then hand over eight bars of nothing.
  {guest} [sounds|sound] like a guest who was given the wrong address.
  The part with {guest} is the best one. That's the good news and the bad.
  {guest} [tries|try] to open a window. It's painted shut.
  Even {guest} can't carry two people's luggage.
  {guest} [is|are] a big name for a small room.
  Whatever {guest} cost, write the song first next time.
  {guest} [deserves|deserve] a second verse, and the song deserves a first one.
  It leans on {guest} like a bike on a wall.`;

/**
 * For several separate guests in one song. The verbs are plain plurals ("turn up", "take turns",
 * "fit"), without pairs, so one guest belongs in GOOD_GUEST instead. {guests} also opens some
 * sentences, and should read as a finished list of names, with its own "and".
 */
export const GOOD_GUESTS = lines`
  {guests} all turn up, and for once there's a chair for everyone.
  With {guests} on board it could've sunk. It flies.
  {guests} take turns, and no one looks at the clock.
  It's a full house with {guests}, and still you always know who's speaking.
  {guests}: a guest list like a good dinner party, and no one talks about work.
  Somehow {guests} fit into one song, and the song breathes in.`;

/**
 * With four lines this pool is soon used up. Pen.say then takes the line whose nearest use is
 * furthest away: if the four were last used 3, 9, 12 and 30 weeks from this review, none is new,
 * and the one at 30 is said again. Two lines at the same distance go to the earlier one in the
 * list, since only a greater distance replaces the best so far.
 */
export const POOR_GUESTS = lines`
  {guests} are all here, and no one's brought a song.
  With {guests} in one room, someone should've been in charge.
  {guests}: too many cooks, and the soup's still cold.
  It has {guests} and needed one good verse.`;

/** For people who were hired. */
export const GOOD_WRITER = lines`
  {writer} had a hand in the words, and it's a steady hand.
  {writer} helped to write it. You can tell by what isn't there.
  There's a line that must be by {writer}, and I'm jealous of it.
  {writer} and {artist} should write together until one of them gives up.
  With {writer} on the lyrics, even the "ooh" means something.
  Credit to {writer} for the second verse, where most songs go to sleep.`;

/**
 * {producer} has to be one person, since "gives", "builds" and "makes" are fixed in the singular.
 * {artist} can still be a band, so its verb comes as a pair: "{producer} builds the room. {artist}
 * [rearranges|rearrange] the furniture."
 */
export const GOOD_PRODUCER = lines`
  {producer} produced it, and left the gaps where they hurt most.
  The production by {producer} has the good manners to be exciting.
  {producer} gives every sound its own chair.
  You can hear {producer} holding back, and that's the art.
  {producer} builds the room. {artist} [rearranges|rearrange] the furniture.
  Whatever {producer} did to those drums, don't tell the neighbours.
  {producer} makes a small studio sound like a big night.`;

/**
 * The jobs whose absence a critic can remark on. ADVICE is a Record over this type, so a new job
 * added here won't compile until it has its own lines there. The lines state the gap as a fact
 * ("The credits list no producer"), so a job should only be looked up when the credits really lack
 * it. When nothing is missing there's no key for it; GENERAL_ADVICE covers that case.
 */
export type Missing = 'writer' | 'producer' | 'mixer';

/** What a critic advises an artist who did this work alone. */
export const ADVICE: Record<Missing, readonly string[]> = {
  writer: lines`
    There's no writer in the credits but {artist}. A second pen would've found the second verse.
    Next time, share the words with a writer. Even a cheap one crosses things out.
    What it needs is a writer: someone to ask "and then?"
    {artist} wrote it alone, and you can hear no one saying "that line again".
    Hire a writer. Not for more words, for fewer.
    A songwriter would have turned this into a chorus over lunch.
    No one else wrote on this. Sit down with a writer, and bring the good line.
    The voice is ready. The words need a writer's red pencil.
    My advice costs nothing, a young writer costs little: get one.
    With a writer in the room, the last verse wouldn't have been the first one again.
    Spend the next cheque on a writer, not on a jacket.
    The idea's worth a proper writer. Ask one in before you record again.
    Two people write better than one, if the second one's a writer.
    Give the words to a writer for a day. You'll get fewer back, and better ones.
    A writer would've stopped at the good line.
    Everyone needs someone who says "no, again". That someone's called a writer.`,
  producer: lines`
    It was made without a producer, and the drums know it.
    The credits list no producer. That's the empty chair you hear.
    Get a producer. It's the difference between a room and a song.
    A producer would've thrown out half of it, the right half.
    {artist} produced it alone. Brave, and audible.
    It deserves a beat that someone lost sleep over. Hire a producer.
    Before the next one, put a producer on the list, right after coffee.
    What's missing has a name and a day rate: a producer.
    One afternoon with a real producer would do more than ten more takes.
    The song's all right. It's wearing someone else's beat. Find a producer.
    You can learn to produce, and you will. Until then, pay someone.
    A good producer would've asked what this song is for.
    The beat does what it's told. A producer would've taught it to talk back.
    I'd have spent the money on a producer and borrowed the jacket.
    Find a producer who's slightly out of your reach, and reach.
    With a producer in the room, half of these sounds would've gone home early.`,
  mixer: lines`
    No one's credited for the mix. That's why the voice is in the cupboard.
    Let someone else mix it. Fresh ears are cheaper than new microphones.
    With a mixing engineer you'd hear the words, and they're worth hearing.
    Everything's in there, all at the same height. A mixer would've built stairs.
    It was mixed at home, and home was noisy.
    The missing name on the sleeve is the mixing engineer.
    Hire someone to mix the next one. The bass has asked for it too.
    The parts are good and no one introduced them. That's what a mixer does.
    It's a better song than it sounds. Have the next one mixed.
    Somewhere behind the cymbals there's a singer. An engineer would have found the way.`,
};

/** For works on which all of them were hired. */
export const GENERAL_ADVICE = lines`
  The team's fine. Give them another take, and then one more.
  All the right people are in the credits. Let them disagree next time.
  More takes, fewer releases, and this'll come good.
  Play it live ten times before you record the next one. The crowd edits for free.
  Everyone who's needed was there. Now give them more time.
  Slow down. One song a month, and make it the one you can't stop singing.
  Find a mastering style that suits the music. It's the last coat of paint, and it shows.
  Next time, ask the people in the credits what they'd change. One of them knows.`;

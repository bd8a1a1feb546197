/*
 * Holds the sentence templates for stories about a song placed on a playlist: headlines for any
 * list, first sentences sorted by playlist id, and a general set for ids without an entry. All of
 * it is plain data and chooses nothing itself. Gaps such as `{title}` and pairs such as `[is|are]`
 * are still open here, so a text must have both resolved before it is shown. A headline and a
 * first sentence are written to stand together: the headlines name the playlist, while the
 * sentences below just say “the list”, “it” or “they”, or don't mention it.
 */
import { lines } from '../../../data/names';

/**
 * Each headline contains `{playlist}`, and a new one should too, because none of the first
 * sentences has that gap and the reader would not learn which list is meant. Beside it stands
 * either the title or the artist, so code that fills these needs all three values at hand. The
 * quotation marks belong to the template, so `{title}` takes the bare title; one that is already
 * quoted would get two pairs. In a pair such as `[makes|make]` the singular comes first and the
 * plural second: “makes” suits one singer, “make” a band with a plural name. Keep that order in
 * new lines.
 */
export const PLAYLIST_HEADLINES = lines`
  “{title}” is on {playlist}
  {playlist} takes “{title}”
  {artist} [makes|make] it onto {playlist}
  Now on {playlist}: “{title}”
  {playlist} has room for {artist}
  “{title}” lands on {playlist}
  {playlist} calls, {artist} [answers|answer]`;

/** What a place on a playlist means, by the playlist's id, because each has different listeners. */
export const PLAYLIST_LEADS: Readonly<Record<string, readonly string[]>> = {
  hits: lines`
    The biggest list on Soundify has a new line in it, and it says “{title}”.
    “{title}” now plays between songs that your dentist knows.
    Supermarkets use this list. {artist} will meet “{title}” at the cheese counter.
    Few songs get in, and none of them stays forever. “{title}” is in.
    Millions leave this list running. Sooner or later they reach “{title}”.`,
  rap: lines`
    The list is strict about verses. “{title}” got past the door.
    The editors listened to “{title}” and nodded, which is all they ever do.
    Somebody there likes how {artist} puts one word next to another.
    Rappers check this list before they check their messages. They will find “{title}”.`,
  pop: lines`
    The list claims to know the future of pop. This week it sounds like “{title}”.
    “{title}” is now officially ahead of its time, by about two weeks.
    The future of pop has a chair for {artist}.
    It was probably the chorus. It usually is.`,
  rock: lines`
    “Legends only”, says the list. It says “{title}”, too.
    “{title}” stands among songs that are older than some of its listeners.
    {artist} [is|are] a monument now. No pigeons yet.
    The guitars had to move closer together for “{title}”.`,
  indie: lines`
    Someone heard “{title}” and lit a candle.
    “{title}” has moved in with the cardigans.
    Bedrooms all over the world have “{title}” in them now.
    {artist} [sits|sit] between nine songs about the same kitchen.`,
  viral: lines`
    The list counts what people send each other, and they’re sending “{title}”.
    “{title}” is sent to people who never asked. That’s how you get here.
    Fifty songs that the internet can’t leave alone. One of them is “{title}”.
    {artist} [is|are] in the company of three dances and a cat.`,
  radar: lines`
    The radar picked something up. It is “{title}”, not a bird.
    The list shows people what they nearly missed. This time it is {artist}.
    “{title}” used to be a small dot. Now the dot has a name.
    Anyone who follows {artist} has run out of excuses.`,
  friday: lines`
    It is a long list with a short memory, and “{title}” is on it.
    People plan their Friday around it. “{title}” is part of the plan.
    Friday has a soundtrack, and {artist} [is|are] somewhere in the middle of it.
    “{title}” gets a whole Friday to make an impression.`,
  discover: lines`
    The list introduces strangers. “{title}” will be shaking a lot of hands.
    Somebody who has never heard of {artist} is about to.
    It knows what you like before you do. Apparently you like “{title}”.
    The algorithm went for a walk and came home with “{title}”.`,
  afro: lines`
    They turned it up for “{title}”.
    “{title}” is hot enough, says the list that should know.
    Windows open, please: {artist} [is|are] on.
    The list lives between the dance floor and the car. So does “{title}” now.`,
  late: lines`
    “{title}” is officially for after midnight.
    Taxi drivers will know “{title}” first.
    {artist} [joins|join] the songs that people play when they should be asleep.
    Nobody is honest before eleven. “{title}” can wait.`,
  afrostation: lines`
    The list crosses borders for a living, and “{title}” is on board.
    “{title}” got on. It has a seat by the window.
    From Lagos to Johannesburg it now plays {artist}.
    Mind the gap: “{title}” comes right after a log drum.`,
  street: lines`
    The list likes them loud. “{title}” qualifies.
    “{title}” can now be heard from cars with very dark windows.
    It is for people who walk fast. {artist} [keeps|keep] up.
    The pavement has been informed about “{title}”.`,
  soul: lines`
    They took “{title}” in and dimmed the lights.
    “{title}” sits with the big voices now.
    People cook to this list. {artist} [goes|go] well with onions.
    The list never hurries. It got round to “{title}” all the same.`,
  rising: lines`
    Tomorrow’s names stand around here today. {artist} [is|are] one of them.
    Before the big lists comes this one, and “{title}” is on it.
    People will say that they knew “{title}” from here. Some of them will be right.
    Someone has put out a chair for {artist}.`,
  rewind: lines`
    “{title}” is officially a fond memory.
    The list goes back for good songs. It went back for “{title}”.
    {artist} [is|are] worth a second listen, and a third.
    “{title}” has aged well. So, it says here, have we.`,
};

/** For playlists without a text of their own. */
export const ANY_PLAYLIST = lines`
  One more way to run into {artist} by accident.
  “{title}” has a place on the track list.
  The list was updated, and “{title}” is in it.`;

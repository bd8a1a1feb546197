/*
 * Holds the wordings for news about the player: viral songs, milestones, chart places, videos,
 * films, business, guests and tours. `fileStory` reads a wording as a headline and a body, picks
 * it from its list by turn and has `worded` fill it in. A name in braces therefore needs a word of
 * the same name in the report. Of two forms in brackets, such as [has|have], the first reads right
 * after a single name and the second after “You”, which `artistName` returns for a player without
 * a name. Where an object groups several lists, the case has to be chosen before the turn.
 */
import { stories } from './wording';

/** `{streams}` is this week's figure, `{more}` the increase since last week. */
export const VIRAL = {
  surge: stories`
    “{title}” is everywhere on Chirp
    {artist} had {streams} streams this week, and Chirp talks about little else.

    Chirp has picked its song: “{title}”
    {streams} streams in a week. {artist} may want to mute the mentions.

    “{title}” has left the fan pages
    Even people who couldn’t say whose it is are quoting it. {streams} streams this week, {more} more than last.

    First a few posts, then all of them: “{title}”
    The song by {artist} jumped to {streams} streams this week.

    You don’t find “{title}”. It finds you
    {artist} took over the timelines and had {streams} streams this week.

    No one scrolls far without {artist}
    “{title}” surged to {streams} streams this week.

    “{title}” goes viral
    That’s {more} more streams than last week. {artist} [has|have] {streams} now, and Chirp has an earworm.

    The group chat has heard of {artist}
    “{title}” went round this week until it had {streams} streams.`,
  /** When the song came out this week. */
  opening: stories`
    “{title}” is out, and everywhere
    {streams} streams in the first week. {artist} can’t open Chirp without meeting {artist}.

    Chirp needed a week to learn “{title}” by heart
    {artist} released it, and {streams} streams later it is on every timeline.

    “{title}” goes viral before the paint is dry
    The new song by {artist} had {streams} streams in its first week.

    The week on Chirp had one subject: “{title}”
    {artist} put it out, and {streams} streams came back.

    Nobody had to be told twice about “{title}”
    {streams} streams in a week for {artist}, and as many opinions.

    {artist} [releases|release], Chirp repeats
    “{title}” had {streams} streams by the end of its first week.
    “{title}” was out for an hour before the jokes about it were
    By the end of the week {artist} had {streams} streams and nine parodies.

    Chirp hums. It is “{title}”
    {artist} needed one week for {streams} streams.

    {artist} [interrupts|interrupt] everybody
    “{title}” came out this week, and {streams} streams later people have gone back to what they were saying.

    The first week of “{title}” was a loud one
    {streams} streams for {artist}, most of them with the window open.

    If you heard it twice today, it was “{title}”
    The new one by {artist} opened with {streams} streams.

    {artist} [has|have] given Chirp something to do
    It is called “{title}” and was played {streams} times in its first week.

    “{title}” skipped the part where no one knows it
    {streams} streams in seven days. {artist} [was|were] hardly done pressing the button.

    Someone posted one line of “{title}”. Then everyone did
    The first week brought {artist} {streams} streams.

    New song, full timelines: {artist}
    “{title}” opened with {streams} streams.

    Muting “{title}” did not help
    {streams} streams in a week. The neighbors of Chirp users know {artist} now, too.`,
  /** When the song had already gone viral within the last month. */
  again: stories`
    “{title}” won’t calm down
    Another jump for {artist}: {streams} streams, {more} more than the week before.

    Chirp is not done with “{title}”
    {artist} [goes|go] viral with the same song again, now at {streams} streams a week.

    “{title}” finds people who missed it the first time
    There were enough of them. {artist} had {streams} streams this week.

    A second wave for {artist}
    “{title}” went up by {more} streams to {streams}.

    “{title}”, still on every timeline
    {streams} streams this week. {artist} can stop refreshing and go to bed.`,
};

/** One text for each tier, the smallest first. `{tier}` is the tier that was passed, `{now}` the current count. */
export const FOLLOWERS = stories`
  {artist} [passes|pass] {tier} followers on Chirp
  Posts no longer vanish into the night. {now} people read along, and each post draws a few more than the last.

  A stadium reads along with {artist}
  {tier} followers on Chirp, {now} to be exact. Nobody has to shout anymore.

  {artist} [has|have] passed {tier} followers, typos included
  {now} accounts on Chirp follow now. A photo of breakfast would do well.

  Half a million people follow {artist}
  The Chirp count stands at {now}. Some of them are even polite.

  {artist} [hits|hit] a million on Chirp
  Past {tier} followers, at {now}. A “good morning” now needs a press officer.

  {artist} [types|type], a country reads
  {now} followers on Chirp. That’s {tier}, and a few towns on top.

  Very few accounts get here: {artist}
  {tier} followers on Chirp are in the mirror, and {now} on the clock.

  {artist} [runs|run] out of Chirp
  {now} followers. There aren’t many rooms bigger than {tier}.`;

/**
 * Again one text for each tier, in the order of `LISTENER_TIERS` in player-news.ts. The second
 * text says half a million, the third seven digits and the fifth eight digits, so they can't be
 * shuffled. A new tier needs a new text at the same place. If 250,000 were added to the tiers
 * alone, after 100,000, then 500,000 would move to third place and meet the text about seven
 * digits. All texts assume that the count is higher than it ever was.
 */
export const LISTENERS = stories`
  {artist} [has|have] passed {tier} monthly listeners
  {now} people on Soundify came by this month, which is a career high. It fills a few arenas, if they all stand.

  Half a million listen to {artist}
  Soundify counts {now} monthly listeners, the most so far.

  {artist} [reaches|reach] seven digits on Soundify
  {now} monthly listeners, a career high. Somebody in the family will print this out.

  {now} people a month press play on {artist}
  It has never been more, and {tier} is history.

  Eight digits for {artist}
  {now} monthly listeners on Soundify. A career high, until further notice.

  A country’s worth of ears for {artist}
  {now} monthly listeners. That is the highest it has been, and there was a time when ten was good.

  {artist} [is|are] past {tier} on Soundify
  With {now} monthly listeners the list of names above gets short.

  Soundify has hardly a bigger number for {artist}
  {now} monthly listeners, a career high. The rest of the planet is asleep or has no phone.`;

/** Texts by the rank of the first entry. */
export const FIRST_ENTRY = {
  top: stories`
    {artist} [has|have] a first Hot 100 entry, and it is No. 1
    “{title}” opens at #1. Some people do this in the other order.`,
  high: stories`
    {artist} [is|are] on the Hot 100, and high up
    The first entry ever is “{title}”, at #{rank}. Well, hello.`,
  middle: stories`
    {artist} [is|are] on the Hot 100
    “{title}” comes in at #{rank}. It is the first time, and that can only be said once.`,
  low: stories`
    {artist} [makes|make] the Hot 100
    #{rank} is near the bottom, but it is the bottom of the right list. “{title}” is the first to get there.`,
};

/**
 * For a rank better than all earlier ones; a first entry belongs to `FIRST_ENTRY`, as several
 * texts here speak of an older record. `top` is for rank 1 and writes the number out. One wording
 * is enough for it, because nothing beats rank 1 and it can be a new best only once. `high` sets a
 * limit for whoever chooses the case: “can count the songs above on two hands” is true down to
 * #11, which has ten songs above it, and false from #12 on.
 */
export const NEW_PEAK = {
  top: stories`
    {artist} [has|have] a No. 1
    “{title}” is #1 on the Hot 100. There is no place above it. We checked.`,
  high: stories`
    {artist} [has|have] never been this high
    “{title}” is #{rank} this week, the best place so far.

    A new personal best for {artist}
    #{rank}, with “{title}”. From here you can read the names at the top without glasses.

    {artist} [climbs|climb] past {artist}
    #{rank} with “{title}” beats every place before it.

    The air gets thinner for {artist}
    “{title}” stands at #{rank}, higher than anything before.

    {artist} can count the songs above on two hands
    “{title}” is #{rank} on the Hot 100. It is the best place yet.`,
  other: stories`
    {artist} [goes|go] higher than before
    “{title}” is #{rank} on the Hot 100 this week, a new best.

    {artist}’s old record is gone
    It was nice while it lasted. The new one is #{rank}, with “{title}”.

    #{rank} is new for {artist}
    “{title}” takes the name further up the Hot 100 than any song so far.

    {artist} [adds|add] a step to the ladder
    “{title}” reaches #{rank}, the best place of the career to date.

    Further up than ever: {artist}
    “{title}”, #{rank} this week.

    {artist} [moves|move] the bar
    It hangs at #{rank} now. “{title}” put it there.`,
};

/** The artist passed somebody on the Hot 100, or was passed, and that is the news of the week. */
export const PASSING = {
  passes: stories`
    {artist} passed {rival}
    “{title}” is #{rank} on the Hot 100, and “{rivalTitle}” sees it from behind.

    {rival} had to let {artist} through
    Last week “{rivalTitle}” was ahead. Now “{title}” is, at #{rank}.

    {artist} can see {rival} in the mirror
    “{title}” overtook “{rivalTitle}” and stands at #{rank}.

    “{title}” found the way around “{rivalTitle}”
    {artist} [is|are] #{rank} this week, in front of {rival}.

    One fewer name between {artist} and the top
    It was {rival}. “{title}” is #{rank} now.

    {artist} left {rival} behind
    #{rank} for “{title}”. There was no time to wave.
    {rival} looked left, {artist} went right
    “{title}” is #{rank}, and “{rivalTitle}” is behind it.

    {artist} borrowed {rival}’s place
    #{rank}, with “{title}”. No one has said when it’s due back.

    A small step on the Hot 100, a long face for {rival}
    “{title}” by {artist} went past “{rivalTitle}” and is #{rank}.

    {artist} and {rival} have changed seats
    “{title}” sits at #{rank} now, with “{rivalTitle}” somewhere behind.`,
  isPassed: stories`
    {rival} passed {artist}
    “{rivalTitle}” went by, and “{title}” is #{rank} on the Hot 100.

    {artist} had to let {rival} through
    “{title}” is #{rank} this week. The song in front used to be behind.

    “{rivalTitle}” was behind “{title}”. Was
    {rival} [is|are] ahead now. {artist} [stands|stand] at #{rank}.

    {artist} [knows|know] what {rival} [looks|look] like from behind
    “{title}” is #{rank}, after a week in which “{rivalTitle}” was faster.

    There is a new name in front of {artist}
    It is {rival}, with “{rivalTitle}”. “{title}” is #{rank}.

    {rival} did not stop to say hello to {artist}
    “{rivalTitle}” passed “{title}”, which is #{rank} now.
    {rival} took the inside lane
    “{rivalTitle}” is in front of “{title}” by {artist}, which stands at #{rank}.

    {artist} held the door, {rival} walked through
    It was “{rivalTitle}”. “{title}” is #{rank} this week.

    “{title}” has company, from behind and now from the front
    {artist} [stands|stand] at #{rank}. “{rivalTitle}” by {rival} went past.`,
};

/**
 * For a video that has been seen already. Every wording mentions `{views}`, and with a count of 0
 * one of them would say “So did 0 others”, so such a video belongs to `NEW_VIDEO`. The count is
 * filled in when the story is published and doesn't grow afterwards, which is why the texts say
 * “so far” or “at the time of writing”.
 */
export const VIDEO = stories`
  {artist} [has|have] a new video: “{video}”
  It is on VidTube and has {views} views so far.

  “{video}” can be watched now
  {views} views for {artist} at the time of writing.

  Lights, camera, {artist}
  “{video}” is out, with {views} views on the counter.

  {artist} [moves|move], in “{video}”
  The video is up and has been played {views} times.

  Press play on “{video}”
  {artist} did. So did {views} others.

  Now with pictures: {artist}
  “{video}” is out on VidTube, at {views} views.

  {artist} [puts|put] a face to the song
  “{video}” stands at {views} views.`;
/**
 * For a video without a single view. The texts say so in words and use no `{views}`, so they
 * become untrue with the first view. The list is shorter than `VIDEO`, but one turn counter can
 * serve both, because `inTurn` takes the remainder by the length of the list it gets: turn 4 gives
 * the second wording here and the fifth one there.
 */
export const NEW_VIDEO = stories`
  {artist} [has|have] a new video: “{video}”
  Nobody has seen it yet. You could be early for once.

  “{video}” is up
  The counter under the new video by {artist} still shows a zero.

  First in the line for “{video}”
  No one is. The new video by {artist} has no views yet.`;

/** Films and series with the player. `{critics}` is their score out of 100. */
export const FILM = stories`
  {artist} [is|are] on the screen in “{film}”
  It’s out, and the critics give it {critics} out of 100.

  “{film}” opens, and there’s {artist}
  The reviews are in, too: {critics} out of 100.

  Lights, camera, {artist}
  “{film}” is out. The critics watched to the end and gave it {critics} out of 100.

  What {artist} did all those weeks
  Filming. “{film}” is out now, and the critics say {critics} out of 100.

  “{film}”: {critics} out of 100
  That’s what the critics say. {artist} can be seen in it, and it’s your turn to judge.

  {artist} [has|have] been in make-up
  The result is called “{film}”. The critics give it {critics} out of 100.

  A familiar face in “{film}”
  It belongs to {artist}. The critics looked at the rest, too: {critics} out of 100.

  Popcorn, please: “{film}” is here
  {artist} learned the lines by heart. The critics gave {critics} out of 100.`;

/**
 * For the opening of a business of any trade; the texts don't say what is sold. `{business}`
 * begins one headline, ends another and stands in the middle of a third, so it has to be a bare
 * name that reads well without an article and is capitalized already. All wordings speak of
 * something new, so they suit the opening and not a later week. A record label has its own texts
 * in `OWN_LABEL`.
 */
export const BUSINESS = stories`
  {artist} [owns|own] something without a chorus
  It’s called {business}, and it’s open.

  Music by night, {business} by day
  {artist} [has|have] gone into business. The accountant is said to be smiling.

  {business} has a famous name on the lease
  It belongs to {artist}. There are no discounts for fans, but you can ask.

  {artist} [opens|open] {business}
  Nobody expects the owner to stand behind the counter. People will look anyway.`;

/**
 * For the week in which the player founds a label: it is open and still looking for voices. Later
 * hits of its artists are told with the lists in label-stories.data.ts. The words differ between
 * the two: here `{artist}` is the player, while there the player is `{player}` and `{artist}` is
 * the one who was signed. A wording that moves from one file to the other needs its names changed,
 * or it will praise the wrong person.
 */
export const OWN_LABEL = stories`
  {artist} [signs|sign] the checks now
  {label} is a record label, and it’s open. Demos, please knock.

  The music business has a new door: {label}
  {artist} [has|have] founded a record label and is looking for voices.`;

/** `{terms}` is the price and the delivery time, as far as they are known: " for preorder at $40". */
export const MERCH = stories`
  {artist} [sells|sell] something new: {item}
  It is in the store now{terms}.

  New in {artist}’s store: {item}
  Available{terms}. Allow a minute for the packaging.

  {item}, by {artist}
  The store has it{terms}.

  {artist} [restocks|restock] the shelf
  There is room on it for one new thing: {item}{terms}.

  Something to explain to your guests: {item}
  {artist} [has|have] put it in the store{terms}.

  {artist} [has|have] thought of your birthday
  {item} is in the store{terms}.

  You can now own {item}
  {artist} [has|have] it in the store{terms}. What you do with it is your business.

  The {artist} store has news
  It is called {item} and can be found there{terms}.`;

/**
 * For the player's own song with guests; a verse on somebody else's song belongs to `GUEST_VERSE`.
 * `{guests}` can hold one name or several in a row, so no verb that follows it alone may depend on
 * the number. “{guests} picked up” works for one guest as well as for three, while “{guests} is on
 * it” would not. Where the verb does change, as in [shares|share], it belongs to `{artist}`.
 */
export const FEATURE = stories`
  {artist} and {guests} share “{title}”
  The song is out, with all the names on it.

  {artist} didn’t make “{title}” alone
  The credits also say {guests}.

  “{title}” has company: {guests}
  {artist} made room in the booth, and it can be heard now.

  {guests} and {artist}, on one song
  It is called “{title}” and it is out.

  {artist} made a call. {guests} picked up
  The result is “{title}”.

  At least two names on the door of “{title}”
  The first is {artist}. The next is {guests}.

  {artist} [shares|share] the microphone
  On “{title}” it goes to {guests}, too.

  Who is that on “{title}”?
  Next to {artist} it is {guests}. You heard right.

  {artist} [brings|bring] {guests} along
  “{title}” is out, and so is the secret.`;

/** The player sings a verse on another artist's song. */
export const GUEST_VERSE = stories`
  {artist} [turns|turn] up on a song by {host}
  It is called “{title}”, and the verse is worth the wait.

  {host} invited {artist}
  “{title}” is out, with one more voice than usual.

  Hear {artist} on someone else’s song
  The song is “{title}”, and the someone is {host}.

  {artist} [does|do] {host} a favor
  You can hear it on “{title}”. Favors like that are usually paid.

  {host} rang, {artist} came
  The verse is on “{title}”.`;

/**
 * The first of the tour lists: a tour is announced, gets under way, and then is done, broken off
 * or called off before the first show. Here the tickets are on sale and nothing has been played,
 * so the texts look ahead and mention no money. `{stops}` has to bring its own noun, in the
 * plural: “12 shows” gives “12 shows are on sale”, while a bare 12 would leave the reader asking
 * what there are twelve of.
 */
export const TOUR_ANNOUNCED = stories`
  {artist} [announces|announce] {tour}
  {stops} are on sale. Somewhere, a bag is being packed far too early.

  Tickets for {tour} are here
  {artist} [has|have] {stops} to fill, and a few weeks to learn all the words again.

  {artist} [is|are] coming, maybe even to you
  {tour} has {stops}. Check whether you live near one.

  The dates of {tour} are out
  {artist} [plans|plan] {stops}. The couch may have to do without you for an evening.`;
/**
 * For the start of the tour. “The first one is always the longest drive” and “Someone still has to
 * sing them” fit only while the shows lie ahead, so these texts don't suit a report from halfway.
 * `{stops}` is the whole plan, as in “20 shows on the schedule”, and not the number played so far.
 * There is no word for earnings, since there is nothing to add up yet.
 */
export const TOUR_ACTIVE = stories`
  {artist} [is|are] on the road: {tour}
  {stops} on the schedule, and one bag too many in the van.

  {tour} begins
  {artist} [has|have] {stops} to play. The first one is always the longest drive.

  Pack something warm, {artist}
  {tour} has {stops} on the list.

  The posters for {tour} are up
  {artist} [plans|plan] {stops}. Someone still has to sing them.`;
/**
 * For a tour that was played to its end. Every wording uses both `{stops}` and `{earnings}`, so
 * the report needs both words. `{stops}` counts the shows played, and `{earnings}` is a finished
 * amount with its currency: “20 shows” and “$3M” give “It made $3M in 20 shows.” The texts look
 * back in a good mood, so a tour that ended early needs the next list instead.
 */
export const TOUR_DONE = stories`
  {artist} [comes|come] home: {tour} is over
  {stops}, {earnings}, and a lot of laundry.

  That was {tour}
  {artist} played {stops} and took {earnings}. The van has been returned, mostly.

  The last light of {tour} is out
  {stops} and {earnings} for {artist}, who may now sleep in a bed.

  {artist} [finishes|finish] {tour}
  It made {earnings} in {stops}. The ringing in the ears will last another week.`;
/**
 * For a tour that stops after at least one show. `{stops}` means something else here than in the
 * announcement: only the shows that took place. If 8 of 20 were played, the word has to be “8
 * shows”; with the planned 20, the text would say that the artist played 20 shows “before
 * canceling the rest”. `{earnings}` is what had come in by then, and all three wordings mention
 * it.
 */
export const TOUR_CANCELLED = stories`
  {artist} [calls|call] off {tour}
  It ends early, after {stops} and {earnings}.

  No more dates for {tour}
  {artist} [stops|stop] after {stops}. {earnings} had come in by then.

  {tour} ends before its end
  {artist} played {stops} and earned {earnings} before canceling the rest.`;
/**
 * For a tour that ends before its first show. `{artist}` and `{tour}` are the only words needed,
 * as there are no shows and no earnings to report; `TOUR_CANCELLED` would have to say “after 0
 * shows”. The texts promise that not one show was played and that tickets are refunded, so a
 * single show played is enough to make this the wrong list.
 */
export const TOUR_CALLED_OFF = stories`
  {artist} [calls|call] off {tour}
  Not one show was played. Everyone with a ticket gets their money back.

  {tour} won't happen
  {artist} [cancels|cancel] every date. The tickets will be refunded, the babysitters won't.

  No {tour} after all
  All dates are off, and {artist} [stays|stay] at home.`;

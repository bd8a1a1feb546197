/*
 * Holds the headline and body texts for chart news, grouped by what happened to the song. momentOf
 * picks a key from the song's rank, its last rank and the earlier charts, and chartReport then
 * uses that key to fetch the group and pairs it with the values for the placeholders. A text may
 * only use values that mean something for its group: chartReport sets {last} to 0 for a song
 * without a last rank, and {weeks} is 0 when the length of a lead is unknown. That is why
 * opensOnTop, arrives and returns never mention {last}, and leadsOn never mentions {weeks}.
 */
import { stories } from './wording';

/**
 * Stories about a song near the top of the Hot 100. `{rival}` is the artist next to it, or the one who lost or took its
 * place, and `{rivalTitle}` their song. `{gap}` is the difference in streams to the next song. `[opens|open]` agrees
 * with the name before it.
 */
export const CHART_STORIES = {
  opensOnTop: stories`
    {artist} [opens|open] at No. 1
    “{title}” needed no time at all. It enters the Hot 100 at #1, and {rival} [makes|make] room.

    No waiting for {artist}
    “{title}” is new, and it is #1. Last week that chair was {rival}’s.

    “{title}” by {artist} skips the line
    One week old and #1 on the Hot 100. Everyone else took the stairs.

    {artist} [arrives|arrive], {rival} [moves|move] over
    “{title}” starts at #1 on this week’s chart.

    A first week for the scrapbook: {artist} at No. 1
    {weekly} streams put “{title}” at #1 before most people knew the words.

    New song, new No. 1: {artist}
    “{title}” came out, “{rivalTitle}” came down. So went the week at #1.

    {artist} [does|do] it on the first try
    “{title}” debuts at #1, {gap} streams ahead of everybody.

    “{title}” by {artist} goes straight to the top
    #1 in its first week. From here there is only one direction, but no one has to take it yet.

    {artist} [has|have] the loudest release of the week
    “{title}” goes in at #1 and ends the lead of {rival}.

    The new one by {artist} is the one
    #1, to be exact. “{title}” opens the Hot 100 in its first week.`,
  climbsToTop: stories`
    {artist} [gets|get] there: No. 1
    “{title}” was #{last} last week. Now it is #1, and {rival} [is|are] looking up.

    “{title}” by {artist} takes the last step
    From #{last} to #1, in week {run} on the chart.

    {artist} [passes|pass] {rival} on the way to No. 1
    Last week #{last}, this week #1: “{title}” leads the Hot 100.

    Patience pays for {artist}
    “{title}” reaches #1 after {run} weeks on the chart. Not every hit is in a hurry.

    The long way up: {artist} [is|are] No. 1
    “{title}” came from #{last} while “{rivalTitle}” ran out of breath. #1 is where they met.`,
  backOnTop: stories`
    {artist} [is|are] back at No. 1
    “{title}” had the top of the Hot 100 before and lost it. This week {rival} [knows|know] the feeling, and “{title}” is #1.

    “{title}” by {artist} wasn’t finished
    #1 again, after #{last} last week. {rival} had it on loan.

    Second helping for {artist}
    “{title}” returns to #1 on the Hot 100.

    {artist} [takes|take] the top back
    #1 once more for “{title}”. “{rivalTitle}” kept the seat warm.`,
  secondWeek: stories`
    {artist} [keeps|keep] No. 1
    Week two at #1 for “{title}”. {rival} [is|are] next in line, {gap} streams behind.

    “{title}” by {artist} was no accident
    It is #1 for a second week. The first one can be luck.

    A second week for {artist} at No. 1
    “{title}” stays at #1 and holds off {rival} by {gap} streams.

    Still {artist}, still “{title}”
    Two weeks at #1. The locks have been changed.

    Nobody moves {artist} from No. 1
    Number two on the Hot 100 is “{rivalTitle}”. #1 is “{title}”, as it was last week.

    {artist} [likes|like] the view from No. 1
    #1 for a second week. “{title}” has {gap} streams of air behind it.

    The new owner stays: {artist}
    “{title}” is #1 again, which makes two weeks.`,
  holdsTop: stories`
    {artist} [makes|make] it {weeks} weeks
    “{title}” is #1 again. {rival}, in second, is {gap} streams short.

    “{title}” by {artist} is getting comfortable
    Week {weeks} at #1, and no one within {gap} streams.

    {artist} and the view from No. 1
    It hasn’t changed for {weeks} weeks. “{title}” is #1 and {rival} [follows|follow].

    {weeks} weeks, one song: {artist} [leads|lead]
    New music came in again this week. None of it got past “{title}” at #1.

    The top is taken, and by {artist}
    “{title}” is #1 for week {weeks}. {rival} may wait in second.

    {artist} [doesn’t|don’t] blink at No. 1
    Week {weeks} at #1 for “{title}”. {rival} [is|are] {gap} streams away.

    The {artist} song that your neighbor knows by now
    “{title}”, #1 for {weeks} weeks. The neighbor’s dog knows it, too.

    Same name on the door: {artist}
    “{title}” holds #1 on the Hot 100, {weeks} weeks in a row now.

    {artist} [is|are] in no mood to leave
    {weeks} weeks at #1. “{title}” has stopped looking at its watch.

    {rival} [tries|try], {artist} [stays|stay]
    “{title}” has had a {weeks}-week run at #1. The difference was {gap} streams.`,
  longLead: stories`
    {artist} [has|have] held No. 1 for {weeks} weeks
    Everything that came out in the meantime stands behind “{title}”. It is still #1.

    “{title}” by {artist} has become the weather
    #1 for {weeks} weeks. People have stopped asking and started dressing for it.

    {artist} could do this asleep
    “{title}” is #1 for week {weeks}, {gap} streams clear of {rival}.

    Who stops {artist}?
    Not {rival}, in second. “{title}” is in week {weeks} at #1.

    Another week, another No. 1 for {artist}
    “{title}” has {weeks} of them now, all in a row. #1, as before.

    {artist} [is|are] still in the big chair
    {weeks} weeks at #1 with “{title}”. {rival} [has|have] been measured for it.

    The Hot 100 starts with {artist}, as usual
    “{title}” is #1 for week {weeks}. The interesting part begins at #2.

    “{title}” by {artist}: {weeks} weeks and counting
    At #1 nothing moved. Second place goes to “{rivalTitle}”.

    {artist} [runs|run] out of room on the wall
    One frame for each week at #1 makes {weeks}. “{title}” isn’t done.

    What {artist} [has|have] and you haven’t
    {weeks} weeks at #1 in a row, with “{title}”.`,
  endlessLead: stories`
    {artist} [enters|enter] week {weeks} at No. 1
    “{title}” has been #1 for longer than some careers last.

    “{title}” by {artist} has its own zip code
    #1, for {weeks} weeks. {rival} [gets|get] the letters next door.

    {weeks} weeks. {artist}.
    That is the story, and “{title}” is still #1.

    Children will ask about this: {artist}, {weeks} weeks at No. 1
    “{title}” leads by {gap} streams, as if it had come out on Friday. #1, again.

    We have printed this before: {artist} [is|are] No. 1
    “{title}”, week {weeks} at #1. Only the date at the top of the page is new.

    {artist} and “{title}”: {weeks} weeks at the top
    {rival} [is|are] the latest to come second to this #1.

    Still {artist} at No. 1
    Week {weeks} at #1 for “{title}”. Our headline writer has asked for a holiday.

    A word for everyone behind {artist}
    Patience. “{title}” has been #1 for {weeks} weeks, and no song has ever led forever.

    {artist} [outlives|outlive] another Monday
    “{title}” is #1 for week {weeks}. Somewhere a statistician is very happy.

    Wake us when {artist} [moves|move]
    {weeks} weeks at #1 with “{title}”, {gap} streams in front.`,
  leadsOn: stories`
    {artist} [stays|stay] at No. 1
    “{title}” is #1 on the Hot 100, as it was last week. {rival} [is|are] second.

    No change at the top: {artist}
    “{title}” is #1 again, {gap} streams ahead of the next song.

    {artist} won’t hand it over
    “{title}” is still #1 on the Hot 100.

    “{title}” by {artist} leads on
    #1 once more, with “{rivalTitle}” behind it.

    {artist} [has|have] been here a while
    So long that we stopped counting. “{title}” is #1.`,
  losesTop: stories`
    {artist} [loses|lose] No. 1 to {rival}
    “{title}” drops to #{rank}. The top belongs to “{rivalTitle}” now.

    {rival} [ends|end] it for {artist}
    “{title}” led the Hot 100 until last week. It is #{rank} now.

    The crown is off: {artist} at #{rank}
    “{title}” makes room for “{rivalTitle}”.

    {artist} [takes|take] the stairs down
    #{rank} for “{title}”, after #1 last week. They go both ways.

    What happened to {artist}? {rival} did
    “{title}” falls from #1 to #{rank}.

    {artist} [learns|learn] how far it is from #1 to #{rank}
    Not far. But “{title}” was the first song on the list last week, and now it is “{rivalTitle}”.

    Somebody had to make room, and it was {artist}
    “{title}” goes from #1 to #{rank} on the Hot 100.

    End of a lead for {artist}
    Last week’s #1 is this week’s #{rank}. “{title}” can say it was there.

    {artist} [wakes|wake] up at #{rank}
    “{title}” went to bed as the #1 song. Overnight came “{rivalTitle}”.

    The top has a new name on it, and it isn’t {artist}
    “{title}” is #{rank}, after leading the Hot 100 a week ago.`,
  slips: stories`
    {artist} [slips|slip] to #{rank}
    “{title}” was #{last} last week. {rival} [is|are] the next name up.

    Going down, says the elevator: {artist}
    “{title}” gets out at #{rank}. It got in at #{last}.

    {artist} [loses|lose] ground
    “{title}” drops from #{last} to #{rank}. {weekly} streams were not enough to stay.

    “{title}” by {artist} cools off
    #{last} a week ago, #{rank} now. It is still warmer than the {rest} songs below.

    Not the best week for {artist}
    “{title}” falls to #{rank}. Plenty of people would take it.

    {artist} [gives|give] way
    From #{last} to #{rank} with “{title}”. Nobody stays for free up here.

    The other direction: {artist}
    “{title}” was #{last} and is #{rank}. Gravity, no hard feelings.

    {artist} [holds|hold] on at #{rank}
    “{title}” is down from #{last}, and {gap} streams short of the next place.

    “{title}” by {artist} has seen higher places
    #{last} was one of them, last week. This week it is #{rank}.

    A quieter week for {artist}
    “{title}” goes from #{last} to #{rank} on the Hot 100.

    Traffic above {artist}
    “{title}” is #{rank}, after #{last}. The next one in front is “{rivalTitle}”.

    {artist} [is|are] still here, at #{rank}
    Here used to be #{last}. “{title}” has come down a little.

    {artist} [steps|step] back to #{rank}
    Fewer songs have to look up at “{title}” this week. It is #{rank}, after #{last}.

    Someone got past {artist}
    “{title}” was #{last} until this week’s Hot 100 came out with it at #{rank}.

    {artist} [takes|take] the stairs down
    “{title}” was #{last} last week. It stops at #{rank}, to catch its breath.

    A little less air for {artist}
    “{title}” goes from #{last} to #{rank}, with {weekly} streams this week.

    “{title}” by {artist} makes room
    It had #{last}, it has #{rank}. {rival} [is|are] the neighbor now.

    {artist} [lets|let] others pass
    “{title}” was faster last week: #{last} then, #{rank} now.

    Down, not out: {artist}
    “{title}” is #{rank} after #{last}, and {rest} songs would still like to trade.

    The chart has second thoughts about {artist}
    Last week it said #{last}. This week it says #{rank} for “{title}”.

    What {artist} had was only lent
    “{title}” borrowed #{last} and has settled for #{rank}.`,
  holdsSecond: stories`
    {artist} [is|are] second. Again.
    “{title}” stays at #2, {gap} streams behind {rival}.

    Silver for {artist}
    “{title}” keeps #2 on the Hot 100. {rival} [has|have] the other metal.

    {artist} can see the top from here
    “{title}” is #2 for another week, and “{rivalTitle}” is in the way.

    Next in line: {artist}
    It was next in line last week, too. “{title}” is #2.

    Only {rival} [stands|stand] above {artist}
    “{title}” stays at #2. The difference is {gap} streams.

    {artist} [waits|wait] at #2
    “{title}” is still #2. Waiting is most of this business.

    “{title}” by {artist}, and the one that is in the way
    #2 again, with “{rivalTitle}” at #1.

    Ask {artist} about {rival}
    “{title}” is #2 for another week. It would have taken {gap} more streams to end that.

    {artist} [stays|stay] close to the top
    “{title}” was #2, and “{title}” is #2.

    One song too many for {artist}
    There is “{title}” at #2, and there is “{rivalTitle}”.

    #2 doesn’t move, and neither does {artist}
    “{title}” keeps its place, with {weekly} streams this week.

    So near: {artist} at #2
    “{title}” stays at #2, {gap} streams short of the top.

    The quiet hit by {artist}
    No one writes headlines about #2, they say. “{title}” is there again, and here is one.

    {artist} [keeps|keep] the second chair
    It is a good chair. “{title}” had #2 last week and has it now.

    {artist} [knocks|knock] at No. 1
    Nobody opened this week either. “{title}” stays at #2.

    Runner-up is a place, too: {artist}
    “{title}” defends #2 on the Hot 100.`,
  holds: stories`
    {artist} [keeps|keep] #{rank}
    “{title}” stays where it was. The next name up is {rival}.

    #{rank} suits {artist}
    “{title}” holds the place for another week, with {weekly} streams.

    No news from {artist}, which is good news
    “{title}” is #{rank} again.

    {artist} [stays|stay] put at #{rank}
    “{title}”: #{rank} last week, #{rank} now.

    Still #{rank}, still “{title}” by {artist}
    “{rivalTitle}” is {gap} streams ahead.

    {artist} [has|have] parked at #{rank}
    “{title}” hasn’t moved since the last Hot 100.

    Room with a view for {artist}
    At #{rank}, “{title}” looks at “{rivalTitle}” from behind.

    {artist} [holds|hold] the line at #{rank}
    Below “{title}” are {rest} songs with plans.

    Same place, same song: {artist}
    “{title}” is #{rank} on the Hot 100 for another week.

    “{title}” by {artist} treads water at #{rank}
    It is nice water, though: {weekly} streams this week.

    No one asked {artist} to move
    So “{title}” is still #{rank}.

    One more week of {artist} at #{rank}
    {gap} streams lie between “{title}” and the next place up.

    {artist} [gets|get] to keep the parking space
    #{rank}, as last week, for “{title}”.

    {artist} [is|are] where you left them, at #{rank}
    It was “{title}” last week, and it is “{title}” now.

    {artist} [likes|like] it at #{rank}
    “{title}” had the choice of the whole chart and stayed.

    A week like the last one for {artist}
    “{title}” is #{rank}. It was #{rank}.

    {artist} [defends|defend] #{rank}
    “{title}” had {weekly} streams, and that was enough to stay.

    Nothing to unpack for {artist}
    “{title}” lives at #{rank} for another week, one door down from {rival}.

    “{title}” by {artist} won’t budge
    #{rank} again, and {rest} songs are waiting behind it.`,
  arrives: stories`
    {artist} [comes|come] in at #{rank}
    “{title}” is out, and this is where it landed. {rival} [is|are] the next name up.

    A good start for {artist}
    “{title}” opens at #{rank}. {rival} had the better week by {gap} streams.

    {artist} [has|have] a new song, and it shows
    “{title}” enters the Hot 100 at #{rank}.

    “{title}” by {artist} lands high
    First week, #{rank}, {weekly} streams.

    New at #{rank}: {artist}
    “{title}” came out this week. Ahead of it is “{rivalTitle}”.

    {artist} [moves|move] in at #{rank}
    “{title}” is new, one door down from {rival}.

    Enter {artist}, at #{rank}
    “{title}” is in its first week on the chart.

    {artist} didn’t start small
    A first week at #{rank} for “{title}”. Most songs never see it.

    Somebody pressed play on {artist}
    {weekly} times, in fact. “{title}” is new at #{rank}.

    {rival} [gets|get] a new neighbor: {artist}
    “{title}” enters the Hot 100 at #{rank}, right behind.

    The week’s new name near the top is {artist}
    “{title}”, out since this week, #{rank}.`,
  climbs: stories`
    {artist} [moves|move] up to #{rank}
    “{title}” was #{last} last week. {rival} [is|are] next.

    “{title}” by {artist} is on its way
    Last week #{last}, this week #{rank}. You can do the sum for next week. We won’t.

    Up goes {artist}
    From #{last} to #{rank} with “{title}”.

    People keep finding “{title}” by {artist}
    It climbs from #{last} to #{rank} on the Hot 100.

    {artist} [is|are] breathing down a neck
    The neck is {rival}’s. “{title}” is up to #{rank} from #{last}, {gap} streams behind.

    {artist} [gains|gain] ground
    “{title}” rises to #{rank}. Last week it was #{last}.

    Up to #{rank}: {artist}
    “{title}” leaves #{last} behind.`,
  returns: stories`
    {artist} [is|are] on the chart again
    “{title}” comes back to the Hot 100 at #{rank}.

    Remember “{title}” by {artist}? The chart does
    It returns at #{rank}.

    {artist} [was|were] only away
    “{title}” is back on the Hot 100, at #{rank}.`,
  /** The last number 1 was by the same artist. */
  ownSuccessor: stories`
    {artist} [replaces|replace] {artist} at No. 1
    “{title}” is #1. The song it pushed down is “{rivalTitle}”, so the party stays in the house.

    The new No. 1 knows the old one: {artist}
    “{title}” follows “{rivalTitle}” to #1.

    {artist} [moves|move] “{rivalTitle}” aside
    It was #1 for the same artist last week. Now “{title}” is.

    {artist} [hands|hand] No. 1 to {artist}
    “{rivalTitle}” leaves the top, “{title}” takes it. No keys had to change pockets.

    Only {artist} could end this lead
    “{title}” is #1, and the song it beat is “{rivalTitle}”, from the same pen.

    “{title}” beats “{rivalTitle}”, and {artist} [wins|win] either way
    #1 has changed songs this week, and kept its owner.

    The top of the Hot 100 stays with {artist}
    Only the song is another: “{title}” at #1, where “{rivalTitle}” was a week ago.

    {artist}, meet {artist}
    “{title}” went to #1 this week and found “{rivalTitle}” still sitting there.

    No. 1 gets a new song and no new name
    “{title}” by {artist} leads the Hot 100. Last week it was “{rivalTitle}”, also by {artist}.`,
  /** The songs at number 1 and 2 are by the same artist. */
  firstAndSecond: stories`
    {artist} [is|are] first and second
    “{title}” is #1, and “{rivalTitle}” is right behind it.

    {artist} [wins|win] and [comes|come] second
    #1 is “{title}”. #2 is “{rivalTitle}”. The rest may talk among themselves.

    The race for No. 1 is {artist} against {artist}
    “{title}” is ahead by {gap} streams and #1. “{rivalTitle}” is the other one.

    Nobody sits next to {artist} but {artist}
    “{title}” at #1, “{rivalTitle}” below.

    {artist} [has|have] the top two
    “{title}” is #1, “{rivalTitle}” isn’t far.

    One artist, two songs, no room: {artist}
    “{title}” keeps #1 and “{rivalTitle}” guards the door.`,
  /** The next song up is by the same artist. */
  besideOwnSong: stories`
    {artist} [is|are] chasing {artist}
    “{title}” is #{rank}. The song above it is “{rivalTitle}”, and the name on it is the same.

    Only {artist} can beat {artist}
    “{title}” stands at #{rank}, right behind “{rivalTitle}”.

    {artist} [needs|need] two lines this week
    One for “{rivalTitle}”, and one for “{title}” at #{rank}.

    Double parking: {artist}
    “{title}” has #{rank}, next to “{rivalTitle}”.

    A family matter for {artist}
    “{title}” is #{rank}, directly under “{rivalTitle}”.

    {artist} [takes|take] up space
    #{rank} is “{title}”. The place above is taken as well, by “{rivalTitle}”.

    {artist} [is|are] stuck behind {artist}
    “{rivalTitle}” is in the way of “{title}”, which is #{rank}.

    Second helping of {artist}
    After “{rivalTitle}” comes “{title}”, at #{rank}.

    The {artist} stretch of the Hot 100
    It begins with “{rivalTitle}” and goes on with “{title}” at #{rank}.

    Two neighbors, one {artist}
    “{rivalTitle}” lives upstairs. “{title}” has the apartment at #{rank}.`,
  /** On the first chart of all, nothing can have moved. */
  stands: stories`
    {artist} [is|are] #{rank} on the Hot 100
    The song is “{title}”, with {weekly} streams this week.

    “{title}” by {artist} stands at #{rank}
    The Hot 100 is out, and this is one of the names at the front.

    #{rank} goes to {artist}
    “{title}” had {weekly} streams when the Hot 100 was counted.`,
} as const;

/**
 * Taken from the keys of the table, so a group and its name can't drift apart: removing a key that
 * occasionOf or momentOf still returns is a type error. A new key is allowed at once but stays
 * unused until one of those two returns it. If it is for a song that has just reached number 1, it
 * belongs in TAKES_TOP too, or the rival comes from this week's chart instead of last week's
 * number 1. For example, rank 3 after 7 gives 'climbs', and a fourth week in a row at number 1
 * gives 'holdsTop', a fifth 'longLead' and a ninth 'endlessLead'.
 */
export type ChartOccasion = keyof typeof CHART_STORIES;

import { lines } from '../../../data/names';
import type { Lines } from './press.data';

/** Those who follow the player. They write to them as much as about them. */
export const PLAYERS_FANS: Lines = {
  newSong: lines`
    "{title}" came out and i have not known peace since @{handle}
    on my 14th listen of "{title}". it's been two hours.
    @{handle} who gave you permission to write "{title}" about my life
    "{title}" IS OUT. i'm at work. i'm in the toilet at work listening to "{title}"
    everybody shut up i'm decoding the lyrics of "{title}"
    the way @{handle} just drops "{title}" like we don't have jobs
    my roommate: please play anything else. me: "{title}" (again)
    ranking my week: 1. "{title}" 2. everything else, far behind
    @{handle} i pressed play on "{title}" and my plants stood up
    new {artist} song!! "{title}"!! i'm so calm about it!!
    "{title}" hits different on the night bus, i did the research
    not me making a playlist that is only "{title}"`,
  newAlbum: lines`
    "{title}" front to back, no skips, no water, no sleep @{handle}
    calling in sick. reason: "{title}" by {artist}
    which track on "{title}" is yours? wrong. listen again.
    @{handle} "{title}" is a whole personality and i'm taking it
    i lit a candle for "{title}" and set off the alarm. worth it.
    cleaned my entire flat to "{title}". the flat thanks you @{handle}
    "{title}" discourse starts in five minutes, bring snacks
    {artist} really made "{title}" and expects us to go to bed`,
  newVideo: lines`
    paused "{title}" 40 times and i have a theory @{handle}
    the video!! "{title}"!! who is the person in the back!!
    watching "{title}" on the big television, everybody sit down
    @{handle} the lighting in "{title}" called me beautiful
    "{title}" has a plot and i'm going to need a diagram
    i want the jacket from "{title}". i want the wall from "{title}".`,
  sameDay: lines`
    {rival} releasing on OUR day?? i had a cake ordered @{handle}
    i only have ears for "{title}" this week, sorry {rival}
    same day as {rival} and still the better song. i said it.
    {rival} has the budget, we have "{title}" and no sleep
    who schedules these things. justice for "{title}" @{handle}
    my playlist has room for two but my heart has room for "{title}"`,
  takesTop: lines`
    NUMBER ONE. NUMBER ONE. @{handle} NUMBER ONE 😭
    "{title}" IS #1 AND I WAS HERE
    i told my dentist that {artist} is #1. she was happy for us.
    @{handle} you're #1!! go outside and yell!!
    we did it. i personally streamed "{title}" until my phone got warm
    {artist} at #1 is my roman empire, my birthday and my tax refund`,
  holdsTop: lines`
    week {weeks} at #1, this is just where @{handle} lives now
    "{title}" is still #1. my neighbours are aware.
    {weeks} weeks. at some point they have to give @{handle} the keys
    other songs may queue behind "{title}" in an orderly fashion
    {weeks} weeks at #1 and i still scream every time
    #1 for {weeks} weeks?? @{handle} leave some for the others (don't)`,
  losesTop: lines`
    so {artist} is not #1 this week. we don't talk about it.
    "{title}" will always be #1 in this house @{handle}
    who is {rival} and why are they in our seat
    ok {rival}, enjoy it. we know where the play button is.
    @{handle} #1 was too small for you anyway
    i demand a recount. "{title}" forever.`,
  closeRace: lines`
    {gap} STREAMS. EVERYBODY PLAY "{title}" NOW
    @{handle} is {gap} streams away from #1, why are you asleep
    i could have closed a gap of {gap} streams if i hadn't gone to that wedding
    {rival} fans checking the gap: {gap}. sweating yet?
    cancel school, "{title}" needs {gap} streams
    {gap} streams short. i blame everyone who sleeps`,
  entry: lines`
    @{handle} IS ON THE HOT 100. #{rank}. i need to sit down
    "{title}" at #{rank}!! i've never been so proud of a number
    #{rank}. tiny number, huge feelings. go @{handle}
    called my mum to say {artist} is on the chart at #{rank}. she asked who. she knows now.
    screenshotting "{title}" at #{rank} for the museum
    the Hot 100 finally has taste. "{title}", #{rank}.`,
  climb: lines`
    "{title}" up {places} places, keep going, don't look down
    from #{from} to #{rank} @{handle} do you need a helmet
    +{places}. my streaming finger is sore and it was worth it
    every week i refresh the chart for "{title}" and this week it refreshed ME. #{rank}!
    #{rank}!!! "{title}" is taking the lift
    @{handle} climbing like somebody left the cookies upstairs`,
  fall: lines`
    "{title}" fell to #{rank} and nobody at work understands
    #{from} to #{rank}. it's fine. i'm fine. @{handle} are you fine
    charts are a social construct. anyway, stream "{title}"
    i took one weekend off and "{title}" drops {places} places. never again.
    "{title}" isn't falling, it's getting a run-up
    @{handle} #{rank} is still a number and i'm still here`,
  shortStay: lines`
    one week on the chart, a lifetime in my headphones @{handle}
    "{title}" left the Hot 100. i have not left "{title}".
    we had one week. it was a good week.
    the Hot 100 doesn't deserve "{title}" anyway
    gone after a week?? i went to the dentist ONCE
    @{handle} don't read the charts today, read this instead: we love you`,
  farewell: lines`
    {weeks} weeks on the Hot 100. rest well "{title}", you earned it
    crying at the bus stop because "{title}" left the chart after {weeks} weeks
    "{title}" is off the chart and my calendar makes no sense
    thank you for {weeks} weeks @{handle}. same time next song?
    {weeks} weeks. some friendships are shorter.
    everybody light a candle for "{title}", {weeks} weeks on the Hot 100`,
  staying: lines`
    {weeks} weeks on the chart. "{title}" pays rent there
    "{title}" has been on the Hot 100 longer than i've had this job
    happy {weeks} weeks to "{title}", i got you a cake @{handle}
    week {weeks}. "{title}" is part of the building now.
    {weeks} weeks in a row!! @{handle} teach us discipline`,
  milestone: lines`
    {streams} streams on "{title}" and roughly half are me
    @{handle} {streams}!!! i can't even count that far
    "{title}" passed {streams} streams. i'd like to thank my charger.
    {streams} streams. remember when it was us and your cousin @{handle}
    i was there for stream one of "{title}" and i'm here for {streams}
    {streams} people can't be wrong (some of us pressed play twice)`,
  silence: lines`
    {weeks} weeks without a new song. i've started humming to the fridge.
    @{handle} blink twice if there's an album
    day {weeks} times seven of waiting for {artist}
    my {artist} playlist is so old it has opinions about the weather
    @{handle} no pressure but also pressure. it's been {weeks} weeks.
    somebody check on @{handle}, {weeks} weeks is long
    {weeks} weeks. i've learned to knit. come back @{handle}`,
  smallCrowd: lines`
    there are {fans} {artist} fans and i plan to be unbearable about it later
    {fans} of us. in ten years i'll say i was here @{handle}
    found {artist} today. only {fans} people know. act normal.
    @{handle} hi! i'm one of your {fans} fans! which one are you?
    {fans} fans and the group chat is already dramatic
    telling people about {artist} like it's a secret restaurant
    @{handle} i like you so much that i told my sister. that makes {fans}.
    one day a stadium will sing this. today it's {fans} people and me in the shower.`,
};

/** People who have opinions about everybody. */
export const PEOPLE: Lines = {
  takesTop: lines`
    {artist} at #1 and my group chat has 200 unread messages
    ok "{title}" deserves it, don't fight me
    {rival} fans are very quiet today
    went to sleep with {rival} at #1, woke up with {artist}. what year is it
    my barber predicted "{title}" at #1. i'm asking him about everything now.
    so nobody was going to tell me {artist} is #1?`,
  closeRace: lines`
    {artist} and {rival} are {gap} streams apart and i've never cared about maths more
    pick a side: "{title}" or "{rivalTitle}". no, you can't like both.
    the {artist} and {rival} thing is better than television
    {gap} streams between #1 and #2. i could do that in a weekend.
    i work with a {rival} fan and a {artist} fan. lunch is tense.
    just play "{title}" and "{rivalTitle}" at the same time and let them sort it out`,
  crowd: lines`
    {count} songs by {artist} on one chart. leave some air for the rest of us
    the Hot 100 is just {artist} and guests at this point
    {artist} has {count} songs on the chart. i have {count} socks.
    opened the charts. {artist}. scrolled. {artist}. closed the charts.
    {count} songs at once. when does {artist} eat`,
  shortStay: lines`
    pour one out for "{title}", one week on the chart
    i actually liked "{title}"?? where did everybody go
    "{title}" by {artist} was on the Hot 100 for a week. i've had colds that lasted longer.
    me and "{title}": both exhausted after one week of work
    justice for "{title}" by {artist}, genuinely`,
  albumTakesTop: lines`
    "{title}" is the #1 album and i know every word of track three
    {artist} really has the #1 album. good for them. good for us.
    my dad bought "{title}" by {artist}. on purpose.
    the whole office is doing "{title}" from start to finish today
    #1 album for {artist}. i'd like to thank my long commute.`,
  entry: lines`
    who let {artist} make "{title}" this catchy
    "{title}" straight in at #{rank}, my ears aren't ready
    i heard "{title}" in three shops today. #{rank} explains it.
    new {artist} on the chart, cancel my quiet evening
    didn't have "{title}" at #{rank} on my list for this week
    my taxi driver turned up "{title}". five stars for both of them.
    {artist} at #{rank} and i found out from my grandpa
    "{title}" has been in my head since breakfast and i haven't had breakfast
    ok who's {artist} and why do i know all the words to "{title}"
    put "{title}" on for one minute, that was an hour ago`,
};

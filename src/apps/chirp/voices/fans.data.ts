/*
 * Holds the wording of social posts as plain tables, with no logic of its own. Each table maps an
 * occasion, such as a new song or a fall in the chart, to interchangeable posts, one per text
 * line. Braces mark values to be filled in, and pairs such as [is|are] give a singular and a
 * plural verb. A post may therefore use only values its occasion supplies: {rank} suits a chart
 * entry, while the "playing" posts keep to title, artist and handle. The tables cover different
 * occasions, so a lookup must cope with a missing key. The general public's posts never use
 * {handle}.
 */
import { lines } from '../../../data/names';
import type { Lines, Regular } from './happenings';

/** Fans of the player, who write to them and about them. */
export const PLAYERS_FANS: Lines = {
  newSong: lines`
    "{title}" came out and i have not known peace since @{handle}
    on my 14th listen of "{title}". it's been two hours.
    @{handle} who gave you permission to write "{title}" about my life
    "{title}" IS OUT. i'm at work. i'm in the toilet at work listening to "{title}"
    everyone shut up i'm decoding the lyrics of "{title}"
    the way @{handle} just drops "{title}" like we don't have jobs
    my roommate: please play anything else. me: "{title}" (again)
    ranking my week: 1. "{title}" 2. everything else, far behind
    @{handle} i pressed play on "{title}" and my plants stood up
    new {artist} song!! "{title}"!! i'm so calm about it!!
    "{title}" hits different on the night bus, i did the research
    not me making a playlist that is only "{title}"
    new song, new me, same headphones. "{title}"
    "{title}" came out and my to-do list went out the window
    @{handle} i'm at the part with the part. if you know you know
    first listen of "{title}" in the bath. dropped nothing. proud
    who else is at "{title}" o'clock
    ok i need everybody to stop what they're doing and put "{title}" on
    "{title}"?? in THIS economy??
    i was going to have an early night. then "{title}"
    my review of "{title}": noise i can't spell
    @{handle} you could have warned my heart. a text would have done`,
  free: lines`
    {artist} IS OUT. i repeat. {artist} IS OUT OF PRISON
    {weeks} weeks without @{handle}. never again. please behave
    my FREE {artist} shirt is finally just a shirt
    somebody get @{handle} a sandwich and a microphone
    the songs about those {weeks} weeks are going to end me
    welcome home @{handle}. we kept your seat warm and your songs loud
    @{handle} please. there are so many legal hobbies
    the prison choir has lost its best voice. welcome back {artist}
    i crossed out {weeks} weeks on the kitchen calendar for {artist}. my mother has questions
    wrote to {artist} every week in there. {weeks} stamps. worth every one
    turned my speakers towards the street today. {artist} is free, everybody gets to hear it
    {artist} has seen a cell from the inside for {weeks} weeks and i can't last a day without my phone`,
  newAlbum: lines`
    "{title}" front to back, no skips, no water, no sleep @{handle}
    calling in sick. reason: "{title}" by {artist}
    which track on "{title}" is yours? wrong. listen again.
    @{handle} "{title}" is a whole personality and i'm taking it
    i lit a candle for "{title}" and set off the alarm. worth it.
    cleaned my entire flat to "{title}". the flat thanks you @{handle}
    "{title}" discourse starts in five minutes, bring snacks
    {artist} really made "{title}" and expects us to go to bed
    track one of "{title}" and i've already cancelled saturday
    @{handle} i'm on my second time through and i've found a favourite. it's all of them
    "{title}" in the dark, on the floor, like our ancestors
    my group chat has split into two camps over track two of "{title}"
    made a cake for "{title}". it's flat. the album isn't
    "{title}" is out and my boss has a migraine that i gave him
    i've alphabetised my feelings about "{title}". still at a
    {artist} made an album and i made a spreadsheet. we're both artists`,
  newVideo: lines`
    paused "{title}" 40 times and i have a theory @{handle}
    the video!! "{title}"!! who is the person in the back!!
    watching "{title}" on the big television, everyone sit down
    @{handle} the lighting in "{title}" called me beautiful
    "{title}" has a plot and i'm going to need a diagram
    i want the jacket from "{title}". i want the wall from "{title}".`,
  newFilm: lines`
    saw "{title}". cried at the bit with the door. it was just a door @{handle}
    {artist} ACTS now?? some of us can't even do one thing
    i paid for "{title}" and whispered "that's my singer" for two hours. i was asked to leave
    "{title}" has no songs in it and i still clapped after every scene
    @{handle} i believed you were that person. i wanted to ring that person's mother
    took my gran to "{title}". she now has opinions about lenses
    "{title}": popcorn 4/10, @{handle} 11/10
    the way {artist} looked out of that window in "{title}". give the window an award, too
    i'm not saying i've seen "{title}" three times. the man at the cinema is saying it
    "{title}" made me forget my phone for two hours. i have 41 missed calls`,
  show: lines`
    i was in {city}. i have no voice and no regrets @{handle}
    {city} last night. my ears are ringing and i've decided to keep it
    the person next to me in {city} cried so hard that i gave them my sleeve
    @{handle} you looked at me in {city}. it was dark. you looked at me
    lost one shoe at {venue}. if found, please play it something nice
    {venue} has stairs and i ran up all of them. worth it. knees disagree
    whoever held my drink in {city} during the last song: you're family now
    i know what the ceiling of {venue} looks like because i was lifted
    drove four hours to {city}, sang for two, drove four back. would do it again on a tuesday
    @{handle} come back to {city}, we've only just got our breath
    the whole of {city} sang the wrong words at the same time and it was perfect
    my phone video from {city} is two hours of my own elbow
    {venue} owes me a new throat
    row 31 at {venue} is the best row. we have a group chat now
    security in {city} was dancing. i saw you, kevin`,
  sameDay: lines`
    {rival} releasing on OUR day?? i had a cake ordered @{handle}
    i only have ears for "{title}" this week, sorry {rival}
    same day as {rival} and still the better song. i said it.
    {rival} [has|have] the budget, we have "{title}" and no sleep
    who schedules these things. justice for "{title}" @{handle}
    my playlist has room for two but my heart has room for "{title}"`,
  takesTop: lines`
    NUMBER ONE. NUMBER ONE. @{handle} NUMBER ONE 😭
    "{title}" IS #1 AND I WAS HERE
    i told my dentist that {artist} [is|are] #1. she was happy for us.
    @{handle} you're #1!! go outside and yell!!
    we did it. i personally streamed "{title}" until my phone got warm
    {artist} at #1 is my roman empire, my birthday and my tax refund
    #1. i'm at the dentist. i'm screaming with my mouth open anyway
    we used to fit around a table. #1. no i'm not crying @{handle}
    {artist} [is|are] #1 and i have a meeting at nine. i'll be there in body
    told the whole bus. the bus clapped. one man got off
    "{title}" is #1!! whoever bought me these headphones, it's your fault
    #1!!!!!!!! (my neighbour just did one knock. one knock means yes)
    my mum rang to say that you're #1. MY MUM. she calls wifi the box
    @{handle} i said it at christmas. nobody listened. listen now
    excuse me, is this seat taken? no? #1 then
    number one and i'm still in my socks`,
  backOnTop: lines`
    "{title}" is BACK at #1. it went out for milk, i always believed
    #1 again!! i hadn't even put the balloons away
    {rival} kept the seat warm. how kind. #1 @{handle}
    it left. it thought about it. it came back. like my cat
    "{title}" has been to #1 twice now. i've been to the gym once
    told you. TOLD you. "{title}" forgot its umbrella up there`,
  ownSuccessor: lines`
    "{title}" took #1 from "{rivalTitle}" and it's all the same genius @{handle}
    so {artist} beat {artist}. i'm on both sides and i'm winning
    only one person could throw "{rivalTitle}" off the top and it was its mum
    #1 to #1. @{handle} leave some oxygen
    which one do i play now?? "{title}"? "{rivalTitle}"? i've two ears. done`,
  double: lines`
    #1 song AND #1 album. i've run out of hands to clap with
    both charts. BOTH. @{handle} i'm telling the priest
    "{title}" and "{album}" on top of everything. my ceiling is next
    album #1, song #1, me on the floor, also #1`,
  albumTakesTop: lines`
    "{title}" IS THE #1 ALBUM. the whole thing. every song. even the quiet one
    #1 album!! i'd like to thank track two for raising me
    told my boss that "{title}" is #1. he said that's not a reason to leave at noon. it was
    @{handle} #1 album, and i bought one for my gran and one for her budgie
    my favourite album is everybody's favourite album. i feel seen and a bit crowded
    "{title}" at #1. the sleeve is already on my wall, now the wall is worth something
    we took the album chart. i brought sandwiches`,
  albumHoldsTop: lines`
    {weeks} weeks as the #1 album. i've only left the floor twice
    "{title}" is still the #1 album and i'm still on track four
    #1 album again. @{handle} my gran says hello and well done, in that order
    {weeks} weeks. i know where every breath on "{title}" is
    other albums have heard of "{title}" by now`,
  opening: lines`
    {streams} in the first week. i know at least nine of those personally
    "{title}" opened with {streams} streams and i've got a sore thumb
    {streams}!! @{handle} that's more than people who've read my thesis
    first week: {streams}. second week: let me stretch first`,
  holdsTop: lines`
    week {weeks} at #1, this is just where @{handle} lives now
    "{title}" is still #1. my neighbours are aware.
    {weeks} weeks. at some point they have to give @{handle} the keys
    other songs may queue behind "{title}" in an orderly fashion
    {weeks} weeks at #1 and i still scream every time
    #1 for {weeks} weeks?? @{handle} leave some for the others (don't)`,
  reigns: lines`
    {weeks} weeks. i was a different person when this started @{handle}
    #1 again and my cake budget is gone
    my baby has only ever known "{title}" at #1
    week {weeks}. the neighbours send flowers now
    {weeks} weeks at #1 and my ex still pretends not to know "{title}"
    i've stopped setting an alarm for the chart. week {weeks}, i trust it
    at this point i check #2 first, to see who's waiting`,
  rules: lines`
    {weeks} weeks. they've stopped printing the other names, i assume
    "{title}" has been #1 for {weeks} weeks. i've changed jobs, hair and fridge
    week {weeks}. there are plants named after "{title}" now. mine
    we don't celebrate any more, we just nod. {weeks} weeks
    {weeks} weeks at #1, @{handle} do you get post there
    children learn to count with this song. week {weeks}`,
  losesTop: lines`
    so {artist} [is|are] not #1 this week. we don't talk about it.
    "{title}" will always be #1 in this house @{handle}
    excuse me {rival}, that's our seat
    ok {rival}, enjoy it. we know where the play button is.
    @{handle} #1 was too small for you anyway
    i demand a recount. "{title}" forever.
    it's called making room. it's called manners. @{handle}
    #2 has a better view of #1 anyway
    wore black to the supermarket today. for "{title}"
    {rival}, it's yours for a week. there's milk in the fridge
    we don't lose #1, we lend it`,
  closeRace: lines`
    {gap} STREAMS. EVERYBODY PLAY "{title}" NOW
    @{handle} is {gap} streams away from #1, why are you asleep
    i could have closed a gap of {gap} streams if i hadn't gone to that wedding
    {rival} fans checking the gap: {gap}. sweating yet?
    cancel school, "{title}" needs {gap} streams
    {gap} streams short. i blame everyone who sleeps`,
  firstEntry: lines`
    @{handle} IS ON THE HOT 100. #{rank}. i need to sit down
    called my mum to say {artist} [is|are] on the chart at #{rank}. she asked who. she knows now.
    the Hot 100 finally has taste. "{title}", #{rank}.
    THE REAL CHART. WITH THE NUMBERS. @{handle} #{rank}
    i was told this would never happen, by me. "{title}", #{rank}
    we're on the Hot 100. we. i say we. @{handle}
    woke my brother up for this. #{rank}. he doesn't even like music
    from our little group to #{rank}. somebody hold my drink`,
  anotherEntry: lines`
    another one!! "{title}" joins the family at #{rank}
    #{rank} for "{title}". i've run out of wall for the printouts @{handle}
    new song, new number, same me, same pyjamas. #{rank}
    "{title}" at #{rank}. the older songs have made room on the sofa
    you'd think i'd be calm by now. #{rank}. i'm not calm
    they keep doing this to my mondays. "{title}", #{rank}
    one more for the collection. "{title}" came in at #{rank}`,
  entry: lines`
    "{title}" at #{rank}!! i've never been so proud of a number
    #{rank}. huge feelings. go @{handle}
    screenshotting "{title}" at #{rank} for the museum
    #{rank} 😭
    in at #{rank}. i'd like to thank my bus, my battery and my left ear
    it's in. "{title}" is IN. #{rank}`,
  returns: lines`
    "{title}" is BACK. #{rank}. i never took the poster down
    it left the chart. it thought about it. it's at #{rank} @{handle}
    #{rank}!! "{title}" went out for air, that's all
    i said see you soon to "{title}" and people laughed. #{rank}
    "{title}" climbed back in through the window. #{rank}
    told my gran that "{title}" is back at #{rank}. she never noticed it was gone. loyal
    again at #{rank}. "{title}" still has its key @{handle}
    you can't get rid of "{title}". people have tried. #{rank}`,
  climb: lines`
    "{title}" up {places} places, keep going, don't look down
    from #{from} to #{rank} @{handle} do you need a helmet
    +{places}. my streaming finger is sore and it was worth it
    every week i refresh the chart for "{title}" and this week it refreshed ME. #{rank}!
    #{rank}!!! "{title}" is taking the lift
    @{handle} climbing like someone left the cookies upstairs`,
  fall: lines`
    "{title}" fell to #{rank} and no one at work understands
    #{from} to #{rank}. it's fine. i'm fine. @{handle} are you fine
    charts are a social construct. anyway, stream "{title}"
    i took one weekend off and "{title}" drops {places} places. never again.
    "{title}" isn't falling, it's getting a run-up
    @{handle} #{rank} is still a number and i'm still here`,
  passes: lines`
    "{title}" just walked past {rival} without saying hello
    {rival} [was|were] in front of us last week. was.
    bye "{rivalTitle}", we have a chart to climb @{handle}
    "{title}" passed {rival} and i have printed the chart and framed it
    i used to look up at {rival}. now i have to bend down @{handle}
    overtaking {rival} on the inside lane. that's my artist.
    told my boss "{title}" is above "{rivalTitle}" now. he said it's a meeting.
    sorry {rival}, nothing personal, we only stream out of love`,
  isPassed: lines`
    {rival} passed us?? everybody wake up, back to "{title}"
    "{rivalTitle}" is above "{title}" now and i will be taking no questions
    {rival} may have this week. THIS week. @{handle}
    one place behind {rival}. i can see their shoes.
    who let {rival} through @{handle}
    ok who forgot to press play, {rival} [is|are] in front of us
    i like "{rivalTitle}" too but not ABOVE "{title}"
    congratulations {rival} (through my teeth)`,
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
    {weeks} weeks of "{title}". some friendships are shorter.
    everyone light a candle for "{title}", {weeks} weeks on the Hot 100`,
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
  handful: lines`
    {fans} of us. if everybody brings a friend we need a second table
    @{handle} hi! i'm one of your {fans} fans! which one are you?
    {artist} fan meeting today. both chairs were taken
    i know most {artist} fans by name. it's {fans}, it's not hard
    {fans} fans. my class was bigger and it had less talent
    our fan club has {fans} members and one cake tin. hello
    we could all fit in my car if @{handle} sits on my lap
    first rule of the {artist} fan club: tell people, there are {fans} of us`,
  dozens: lines`
    there are {fans} {artist} fans and i plan to be unbearable about it later
    {fans} of us. in ten years i'll say i was here @{handle}
    found {artist} today. only {fans} people know. act normal.
    {fans} fans and the group chat is already dramatic
    telling people about {artist} like it's a secret restaurant
    @{handle} i like you so much that i told my sister. that makes {fans}.
    one day a stadium will sing this. today it's {fans} people and me in the shower.
    met another {artist} fan at the bakery. we screamed. there are {fans} of us, what are the odds
    {fans} people on this planet have taste. hi everyone`,
  hundreds: lines`
    {fans} of us now. someone made a badge
    {fans} fans. we need a treasurer
    last month i knew everybody here. now there are {fans} and two of them are called Kevin
    @{handle} there are {fans} of us, that's a full train
    {fans} people. the local paper writes about less
    we've outgrown my living room. {fans}. shoes everywhere
    {fans} of us. the bus company has asked for a word
    there's a {artist} fan in my street now. we wave. we're both {fans}
    {fans} fans. someone suggested a newsletter. someone always does
    i used to say you won't know them, you won't. now {fans} people do
    {fans} fans and already somebody says they were here first. (it was me)
    saw a stranger with {artist} on their phone. we nodded like spies
    {fans}?? @{handle} who ARE all these people`,
  thousands: lines`
    {fans} of us. i used to know everyone's birthday
    {fans} fans. there's one in my dentist's office. it's the dentist
    overheard someone explain {artist} to someone else. wrongly. i stayed quiet. proud of me
    when did we become {fans} people. who let Greg in
    my town has fewer people than {artist} [has|have] fans
    @{handle} remember when it was you, me and the sound guy
    {fans}!! we could fill the ice rink. carefully
    someone at work discovered {artist} this week. i said oh, who? i wanted to hear it from them
    there's a {artist} sticker on the lamp post outside mine and it wasn't me this time
    we're {fans} now and i still get the good seat in my heart
    {fans} of us and the quiz night still has no winner
    heard {artist} from a passing bike. the bike didn't even look at me
    {fans} fans. my mum is one of them, she says since before me
    somebody in the queue had the same {artist} shirt. we pretended not to see it
    one day a stadium will sing this. we're {fans}, so today it's a small stadium
    {fans} people, and i've been asked to stop saying i was the third
    the {artist} group chat has a sub-chat now. for the calm ones
    my hairdresser likes {artist}. i talked for so long that i'm nearly bald
    there are so many of us that i've met one i can't stand. {fans}. we've arrived
    {fans}. @{handle} do you still read these? blink`,
  charting: lines`
    "{title}" at #{rank}. that's my whole update
    checked the chart. #{rank}. checked the fridge. nothing. so it's one out of two
    #{rank} this week. i'd like it noted that i also vacuumed to it
    @{handle} #{rank}! i told the plumber, he was very nice about it
    still on there. "{title}". #{rank}. hello
    #{rank}
    "{title}" sits at #{rank} like it bought the chair
    good morning only to #{rank}
    my gran cuts the chart out of the paper. you're #{rank}, between the crossword and the fish
    #{rank}. not bad for a song i first heard in a car park
    if you need me i'm staring at #{rank}
    the chart says #{rank}, my heart says don't be silly
    #{rank}!!! sorry, i do this every week
    i have one mood and it's #{rank}`,
  playing: lines`
    "{title}" and dishes. "{title}" and rain. "{title}" and nothing at all
    put "{title}" on for my plants again. the fern is coming round
    @{handle} "{title}" came on at the petrol station and i overfilled
    one headphone died and i heard only half of "{title}". both halves are good, i've now checked
    explaining {artist} to my grandfather with two spoons
    i have a "{title}" voice and a normal voice. my boss got the first one today
    "{title}" got me up the hill. all of the hill
    dreamt that {artist} borrowed my ladder. woke up, counted the ladder
    the wifi was out, so i sang "{title}" myself. the wifi is back. the neighbours asked for it
    today's weather: "{title}"
    someone in the next toilet hummed "{title}". i hummed back. we'll never speak of it
    @{handle} my toddler says your name now. before mine
    "{title}" is 4% of my battery and 90% of my personality
    burnt the rice. it was worth it. "{title}"
    asked for "{title}" at the wedding. the DJ sighed. then he danced
    i skip every song to get to "{title}" and then i play it twice, to be fair to it
    lost an argument, played "{title}", won it in the shower
    new route to work, so that "{title}" fits exactly
    "{title}" on repeat, cat on keyboard, sorry for the vvvvvvv
    @{handle} i named my sourdough after you. it rises
    my barber asked what i want. i said like in "{title}". he understood
    did a {artist} quiz with friends. came second. there were two of us
    somebody asked for my emergency contact. i nearly said @{handle}
    my therapist now also listens to "{title}". she says it's for work
    "{title}" makes my bike faster, i have no proof, i have wind
    cancelled on everybody tonight. it's me, soup and "{title}"
    it's a "{title}" kind of day, leave the washing
    told my date that {artist} [is|are] my religion. second date is on thursday
    woke up with "{title}" in my head, no idea who put it there (me, at 2 am)
    i've listened to {artist} for so long that my phone suggests me to them`,
};

/** People who comment on all artists. */
export const PEOPLE: Lines = {
  takesTop: lines`
    {artist} at #1 and my group chat has 200 unread messages
    ok "{title}" deserves it, don't fight me
    {rival} fans are very quiet today
    went to sleep with {rival} at #1, woke up with {artist}. what year is it
    my barber predicted "{title}" at #1. i'm asking him about everything now.
    so nobody was going to tell me {artist} [is|are] #1?`,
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
    {artist} [has|have] {count} songs on the chart. i have {count} socks.
    opened the charts. {artist}. scrolled. {artist}. closed the charts.
    {count} songs at once. who feeds {artist}`,
  shortStay: lines`
    pour one out for "{title}", one week on the chart
    i actually liked "{title}"?? where did everyone go
    "{title}" by {artist} was on the Hot 100 for a week. i've had colds that lasted longer.
    me and "{title}": both exhausted after one week of work
    justice for "{title}" by {artist}, genuinely`,
  albumTakesTop: lines`
    "{title}" is the #1 album and i know every word of track three
    {artist} really has the #1 album. good for them. good for us.
    my dad bought "{title}" by {artist}. on purpose.
    the whole office is doing "{title}" from start to finish today
    #1 album for {artist}. i'd like to thank my long commute.`,
  firstEntry: lines`
    ok who's {artist} and why do i know all the words to "{title}"
    never heard of {artist} before breakfast. by lunch i was defending them
    {artist}? sounds like someone who'd fix your roof. great song though
    didn't have a {artist} on my list for this week. adding one
    everybody's pretending they knew {artist} already. i saw your faces`,
  playing: lines`
    "{title}" came on in the lift and no one got out
    if you see a woman crying in a parked car: it's "{title}", she's fine, i'm fine
    my dentist plays "{title}". i can't sing along and he knows it
    "{title}" at the supermarket. two of us at the yoghurts, swaying
    i don't even follow music and i know "{title}" in three languages
    whoever plays "{title}" at 7 am in our courtyard: louder, i can't hear the bass
    walked into a door because of "{title}". the door was fine
    "{title}" has been in my head so long it should pay rent
    overheard: is that {artist}? no, that's the washing machine. it was {artist}
    my neighbour practises "{title}" on the tuba. day nine. we're nearly there
    turned on the radio for the weather. got "{title}". no idea if i need a coat
    a man on a horse just went past playing "{title}". i have no further information
    my phone thinks i'm sad. i played "{title}" eleven times, i'm THRILLED
    "{title}" in the waiting room. nobody wants to be next
    somebody drew the cover of "{title}" on our bin. it's the nicest bin in the street
    forgot why i went upstairs. stood there. sang "{title}". went down again
    kids choir did "{title}" at the school fair. one of them did the guitar with his mouth
    the ice cream van has switched to "{title}". the seagulls are confused
    my dad, 64, in the garden, alone, "{title}", full choreography
    i've got a meeting in two minutes and "{title}" is three minutes long. so they'll wait`,
  returns: lines`
    "{title}" is back on the chart?? i had only just got it out of my head
    so "{title}" came back. at #{rank}. like my brother, with laundry
    who put "{title}" on again. #{rank}. own up
    "{title}" at #{rank} again. some songs don't do goodbyes`,
  entry: lines`
    who let {artist} make "{title}" this catchy
    "{title}" straight in at #{rank}, my ears aren't ready
    i heard "{title}" in three shops today. #{rank} explains it.
    new {artist} on the chart, cancel my quiet evening
    didn't have "{title}" at #{rank} on my list for this week
    my taxi driver turned up "{title}". five stars for both of them.
    {artist} at #{rank} and i found out from my grandpa
    "{title}" has been in my head since breakfast and i haven't had breakfast
    put "{title}" on for one minute, that was an hour ago`,
};

/**
 * Adds a fan threshold to the name, handle and posts that a regular account has. The list below
 * runs from the lowest threshold to the highest, so a larger following adds clubs without
 * replacing earlier ones: at 400,000 fans the entries for 10,000, 150,000 and 400,000 have been
 * reached, and those for 1,000,000 and 5,000,000 have not. Entries store just the part that
 * follows the artist's name, and the handle may be shorter than the name, as with "PH" for
 * "Philippines". All the clubs have posts for newSong, charting and playing; other occasions, such
 * as climb or holdsTop, appear in a single club.
 */
interface FanClub extends Regular {
  /** The club is founded when the player has this many fans. */
  from: number;
}

/** Fan accounts for one artist. Their names begin with the artist's name. */
export const FAN_CLUBS: readonly FanClub[] = [
  {
    from: 10_000,
    name: 'Daily',
    handle: 'Daily',
    says: {
      newSong: lines`
        "{title}" IS OUT. Link in our hearts.
        New song day! Everyone stretch first.
        We've updated the list of songs we can't choose between. New: "{title}".
        "{title}" is here. All our plans for today were rude anyway.
        The group chat has heard "{title}". The group chat needs a minute.
        First listen of "{title}": done. Second listen: you may not talk to us.
        Admin set six alarms for "{title}" and was awake before all of them.`,
      newAlbum: lines`
        The admin has taken the week off. "{title}" is out.
        "{title}", start to finish, no skipping. We'll know.
        We've ranked every song on "{title}". They're all first.`,
      charting: lines`
        Today's count: "{title}" at #{rank}. Today's mood: also #{rank}.
        #{rank} this week. Good work everybody, drink something.
        "{title}" is at #{rank}. Second admin here, first admin is lying down.
        Chart check: #{rank}. Mug check: empty.`,
      climb: lines`
        Up {places}! The admin has left the building to run around it.
        {places} up. Somebody tell the admin's mother, she follows this closely.
        Up {places} this week. We clapped. On a train.`,
      fall: lines`
        Down {places}. We're not saying anything. We're just turning up the volume.
        Down {places}. Charts are drawn by people who don't dance.
        {places} down. The song hasn't changed. We've checked, all night.`,
      silence: lines`
        Day off for {artist}. Week {weeks} of days off.
        {weeks} weeks, no song. We have started to review the old photos by shoe.`,
      playing: lines`
        Nothing happened today. "{title}" happened to be on, though.
        Admin question: what were you doing when you first heard "{title}"? Admin was defrosting a freezer.
        Slow day. Here's "{title}" again, in case you dropped yours.
        Someone thought they saw {artist} buying onions. It was a different person. That's all we have.
        Poll in our heads: "{title}" in the morning or at night? Yes won.
        We've been asked to post less. Anyway, "{title}".
        Reminder that "{title}" exists. Reminder that water exists.
        The admin's neighbor asked what that song is. It's "{title}". We have a new member.
        We counted. There are eleven seconds in "{title}" that we'd save from a fire.
        New profile picture. It's the old one, but we looked at it again.
        Quiz night! Question one: "{title}". That's the question.
        Somebody made {artist} out of pasta. We're told it's a good likeness from the left.
        The admin tried to explain "{title}" to a cat. The cat stayed for all of it.
        We were asked for our top five. It's "{title}", and then it gets difficult.
        Today in this account's history: also "{title}".
        If you can read this, you aren't listening to "{title}" with your eyes closed.
        Lost: one glove, at the stop where we all sang "{title}". Sentimental value.
        A member got married. The first dance was "{title}". So was the second.
        We don't know what {artist} had for breakfast. We have theories. There is a spreadsheet.
        Somebody hummed "{title}" in a library. The whole shelf joined in.
        The admin is learning "{title}" on the recorder. We've asked the admin to stop.
        Our meeting had one item, "{title}", and ran over by two hours.
        It's raining where the admin lives. Where the admin lives, it's also "{title}".`,
    },
  },
  {
    from: 150_000,
    name: 'Brasil',
    handle: 'Brasil',
    says: {
      newSong: lines`
        SAIU "{title}" E NINGUÉM AQUI ESTÁ BEM
        "{title}" já é hino e saiu ontem`,
      charting: lines`
        #{rank} e o fã-clube inteiro no chão
        "{title}" em #{rank}. culpa nossa. de nada`,
      holdsTop: lines`{weeks} SEMANAS. alguém segura a presidente do fã-clube`,
      playing: lines`
        oi @{handle}, sexta é bom pra você? o Brasil inteiro tá livre
        mutirão de "{title}" hoje às 20h, tragam carregador
        a gente aprendeu inglês com "{title}". por isso a gente fala assim
        fizemos uma faixa de doze metros. agora só falta o show
        {artist}, a mãe da Duda já deixou você dormir lá
        1 real pra cada vez que ouvi "{title}" hoje e eu pago a passagem`,
    },
  },
  {
    from: 400_000,
    name: 'Philippines',
    handle: 'PH',
    says: {
      newSong: lines`"{title}" is out and the whole jeepney was informed`,
      charting: lines`
        #{rank}!! nag-iyakan na ang admins
        "{title}" at #{rank}. balik trabaho. joke lang, stream ulit`,
      playing: lines`
        @{handle} we saved you a seat, it's next to the electric fan
        choir practice for "{title}" at my tita's, bring rice
        six hours of traffic, two hundred people, one song. "{title}"
        kung pupunta kayo dito, kakanta kami nang mas malakas sa speakers. sorry in advance
        admin is late today, admin's lola borrowed the phone to play "{title}"`,
    },
  },
  {
    from: 1_000_000,
    name: 'Deutschland',
    handle: 'DE',
    says: {
      newSong: lines`"{title}" ist da. Pünktlich. We are moved.`,
      charting: lines`
        #{rank}. Die Mitgliederversammlung hat geklatscht (einstimmig).
        "{title}": #{rank}. Wir haben es ausgedruckt und gelocht.`,
      playing: lines`
        Stammtisch heute: Diskussion über Zeile drei von "{title}". Three hours. No result. Good beer.
        @{handle} der Parkplatz vor dem Vereinsheim ist reserviert. Seit zwei Jahren.
        Der Fanclub hat jetzt eine Satzung. Paragraph 1: "{title}".
        Hanover is ready. Hanover is always ready. No one asks Hanover.`,
    },
  },
  {
    from: 5_000_000,
    name: 'Naija',
    handle: 'Naija',
    says: {
      newSong: lines`"{title}" don land. Lagos, oya`,
      charting: lines`#{rank} and we never even start`,
      playing: lines`
        @{handle} when you dey come? the jollof don ready since january
        our fan club get four thousand members and one generator. "{title}" first, light later
        we play "{title}" for the church car park. pastor say one more
        dem say Ghana fans loud pass us. "{title}" tonight, eight o'clock, bring pot`,
    },
  },
];

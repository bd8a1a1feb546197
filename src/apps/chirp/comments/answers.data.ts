import { lines } from '../../../data/names';

/** What fans answer, by the subject of the post. The gaps are filled with real figures of the career. */
export const COMMENTS = {
  /** For posts that say nothing anybody could answer. */
  lowSignal: lines`
    did your cat post this
    is this for us or for somebody specific
    i've read it four times and i need a hint
    blink twice if someone has your phone
    strong start. and then?
    ok
    my horoscope was clearer than this
    pocket post?
    i'm going to pretend i understood
    is it a code. is it lyrics. is it lunch
    you dropped the rest of the sentence, i'll look for it
    noted`,

  soldOut: lines`
    SOLD OUT?? i blinked and missed it, congratulations!!
    please tell me there's a second night
    i got two tickets and suddenly i have nine best friends
    is there a waiting list for the waiting list
    standing outside counts as going, right
    my ticket is in a frame until then
    who has a spare one, i can pay in lasagne
    proud of you and furious at the website
    queue number 8,412. i'll remember that number forever
    can you get a bigger room, i'll help carry chairs
    sold out!! and you were scared nobody would come
    i'll be the one crying next to the exit, either side of it`,
  merch: lines`
    do you have it in "i've just eaten"
    i own four of these and one neck
    my wallet has left the group
    what's the postage to the end of the world. asking for me
    told myself no more merch. it's in the basket
    does it shrink. do i
    is it machine washable, i cry a lot
    bought one for me and one for the me who spills
    does it come in black. does it come in blacker
    my wardrobe is 80% you and one interview shirt
    ordered it. now i live next to the letterbox
    can i wear this to a funeral, it's a relaxed family
    my mum wants one too and i don't know how to feel about it
    payday is friday. please hold one. please hold it gently
    one more of these and i have to declare it at customs
    i've worn the last one so often that it sings
    who's modelling it, and is he okay, he looks cold
    there goes the holiday
    this would go so well with my other eleven
    i don't need it. anyway, it arrives on tuesday`,
  merchSoldOut: lines`
    i was typing my address. MY ADDRESS
    restock? my alarm is set, my card is warm
    to the person who got the last one: wear it well. i'm outside
    it was in my basket. it was IN my basket
    sold out while i was looking for my glasses
    congratulations, i'm furious
    i'll take the one from the shop window
    i only went to measure myself
    does anyone need theirs on weekends
    i got one!! i'm not taking it off, and i'm a swimmer
    please print one more. just one. medium
    restock it slowly, i have thick fingers`,
  warm: lines`
    sending it right back to you ❤️
    this made my tuesday, and it isn't even tuesday
    we love you, drink some water
    ok now i'm tearing up on the train, thanks
    no, thank YOU
    i read this to my plants
    you're welcome, i think, what did we do
    somebody hug somebody
    it's mutual
    my phone is warm now, or is that me
    keep going, we've got the snacks
    i needed that today, thank you
    this is why i still have this app
    same to you and to whoever made your tea this morning
    ❤️
    we didn't do much, we just pressed play a lot
    stop it, i'm at work
    don't thank us, sleep
    saving this for a bad monday
    love you too, now go and eat something`,
  /** When somebody has died. Nobody jokes here. */
  grief: lines`
    i'm so sorry
    i'm so sorry for your loss
    oh no. oh, i'm sorry
    no words. just a whole row of people sitting next to you
    thinking of you and everyone at home tonight
    you don't have to answer any of us
    i lit a candle in the kitchen
    i lost mine in march. it gets quieter, not smaller
    hold on to your people today
    sending love, and nothing you have to reply to
    they were lucky to have you
    tell us about them one day, if you like
    cancel everything. we'll be here
    my whole family sends yours a hug
    may the memories be kind to you
    eat something warm, even if it's only toast
    hug the ones who are there
    there's no right way to do this. be gentle with yourself
    so much love to you
    i'll be thinking of you when i turn the light off`,
  /** When the player is ill, left, turned down or close to giving up. */
  hardTimes: lines`
    oh no. are you okay
    that's rotten, i'm sorry
    please don't read any numbers today
    whatever you decide, we're not going anywhere
    i'd like to speak to the manager of this week
    one bad day. you've had good ones, and more are coming
    get some sleep before you decide anything
    who do i have to write a letter to
    is somebody with you
    i've been there. soup, a friend, no big decisions
    it won't feel like this forever
    you've got us, for what it's worth. we're loud and we can cook
    put your phone in a drawer. we'll still be here
    ok, now i'm cross on your behalf
    hang in there
    take it an hour at a time
    sending a very long hug
    come and be sad over here, there's room
    their loss, and i'd say so in court
    you don't have to be brave on here`,
  goodNews: lines`
    CONGRATULATIONS!!
    i screamed and woke the baby
    oh, this is lovely. i needed lovely today
    i'm so happy for you that i had to sit down
    who's making the cake
    tell us everything, and start at the start
    i knew it. i told my plants
    well deserved. i'm crying at a bus stop
    raising my tea to you
    somebody throw something soft and colourful
    best thing i've read since breakfast
    i put on a clean shirt for this news
    about time something good happened on this app
    my mum says congratulations and asks if you eat enough
    yes!! yes. sorry. yes!!
    can i come. i'll bring my own chair
    happy for you, a bit jealous, mostly happy
    we should all get the day off for this
    hugging my monitor, my boss is looking
    good things for good people, finally`,
  /** For Christmas, New Year and the like. */
  wishes: lines`
    same to you and everyone at your table
    right back at you! is there any food left
    same to you, from a very full sofa
    and to you! my gran waves
    you too!! and no work today
    thank you! i'm hiding from my cousins in the bathroom
    to you as well. one of my aunts is already dancing
    likewise! i've eaten too much to type
    the same to you, twice
    and a good one to you! it's raining here and nobody minds
    back at you, with bells on
    same to you from the night shift
    you too! now put your phone under a cushion
    thank you, i was hoping somebody would say it
    and to whoever has to do the washing-up
    same here, my neighbours have started singing
    to you too, and to your very patient family
    same to you! the dog got a hat`,
  greeting: lines`
    hiii, how's your day going
    hello from the bus, everybody waves
    hey you! did you sleep at all
    morning! or whatever it is where you are
    hi. i've been awake for four minutes
    oh, company! come in
    hello hello, coffee or tea
    hey! my dog says hi as well, he's new here
    hi from row 14, window seat
    and good whatever-time to you
    you're up early. or late. are you okay
    hi! i was just talking about you. only nice things
    hello from a waiting room, number 31 is next
    hey, you caught me eating cereal`,
  context: lines`
    wait, what happened
    i feel like i walked in halfway through
    is this good news or bad news, i need to know which face to make
    context please, my lunch break is short
    go on…
    i'm nodding, but only to be polite
    is this about the thing
    you can't leave it there, i have plans tonight
    me too, whatever it is
    felt that. not sure what it was, but i felt it
    somebody explain this to my group chat, we're split
    ok but are you fine
    i'll allow it
    that could be a lyric, write it down
    storytime please
    this has big sunday evening energy
    agreed, and i'd like to know with what
    tell me more, i've got soup on
    okay, and then what did she say
    i've read this in three different voices now
    put this on a mug
    we'll need a diagram
    same, but with more cheese
    this explains a lot. not to me, but a lot
    who are you subtweeting. blink if it's me
    my brain is buffering, give me a second
    you typed that, read it back, and thought: yes. respect
    i'd watch the film of this
    i agree, and if it turns out i don't, i'll be back
    this is exactly what it says on my fridge
    sounds like a you thing. i support it
    is this the whole post or does it come with a lid
    nodding slowly, in a supermarket
    sent this to my sister. she sent back a potato
    i don't know what this means, but my shoulders dropped
    it's always the quiet posts`,

  /** For questions that can be answered with yes or no. */
  plainQuestion: lines`
    need a bit more context before i ruin your life with advice
    yes. no. can you say more
    what does your gut say
    ask your mum, then do the opposite, then say she was right
    can i phone a friend
    no idea, but i have strong feelings
    great question, wrong person
    my answer is on its way by post
    i'd say yes, but i also said yes to a fringe once
    yes, but not on an empty stomach
    i thought about this for ten minutes on the toilet. yes.
    why is this harder than my exams
    yes!! (i didn't read the question)
    no, and i'm ready to be talked out of it
    my horoscope says yes, my bank says no
    maybe. write that down as a yes
    i shook my magic ball. it says to ask your drummer
    asked the dog. one tail wag, make of that what you will
    only if you want to. so yes
    yes, and blame me if it goes wrong`,
  /** For questions with "or" that don't name two simple things. */
  eitherQuestion: lines`
    depends, which one comes with snacks
    flip a coin and see what you hope for
    whatever you pick, pick it like you mean it
    the first one. i don't make the rules
    i asked my brother and now we're not speaking
    honestly? neither
    both, obviously, you're not in court
    the second one, and i'll fight about it
    the first one, said twice, in a firm voice
    second one. no. first. wait
    whichever you'd still pick at four in the morning
    the one you wrote down first. you know you want to
    can it be a bit of both, like my hair`,
  /** For questions with who, where, when, what or how, which can't be answered with yes or one of two things. */
  openQuestion: lines`
    asking the real questions
    i was hoping you'd tell us
    great question, wrong person
    no idea, but i have strong feelings
    asked the whole bus. silence
    looked it up. now i have two questions
    i know, but i'm not allowed to say
    can we have this as multiple choice
    ask me again after coffee
    my gran would know. she isn't telling
    commenting so that i find the answer later
    no one has ever asked us that. give us a minute
    this is what i lie awake over
    putting this to the group chat, back in nine hours
    is this going to be in the test
    i had an answer and then i sneezed
    depends who's asking. oh, it's you. hi
    my therapist asks me that as well
    wrong answers only, please, i'm good at those
    you first`,
  /** For questions such as "Who is awake?". */
  whoQuestion: lines`
    me
    not me, officially
    present
    me, but don't tell my boss
    my whole street, judging by the noise
    me and one very loud pigeon
    depends. is there food
    guilty
    us. all of us. we've been waiting for someone to ask
    not my husband. i've checked
    me!! what do i win
    me, and i've been told to be quiet about it`,
  /** For questions such as "Tea or coffee?". The answer picks one of the two. */
  choice: lines`
    {one}. next question
    {other}, and i'll fight about it
    {one} on weekdays, {other} when nobody's looking
    {other}. i've thought about this more than about my pension
    my whole family is {one}. i moved out
    {one}!! who even asks
    {other}, but say it quietly, i live with a {one} person
    both. i have two hands
    neither. soup
    {one}. my dentist says {other}. we've agreed not to talk about it
    {other} if it's raining
    {one}, obviously. (i'm writing this next to a lot of {other})
    is this about today or about life? {one}
    flipped a coin: {other}. flipped it again: {one}. ok, {one}
    {other}. final answer. can i call somebody
    started a vote in my kitchen. {one} 2, {other} 2, the dog abstained
    {one}, and i don't trust people who say {other}
    {other} first, {one} after, sleep never
    a wise woman once said {one}. it was me, just now
    {one}. {one}. {one}. sorry, what was the other one
    my heart says {one}, my calendar says {other}
    you've split this comment section in two, i hope you're proud. {other}
    {one} is for life, {other} is a phase
    i was {other} for years. then i met my wife. {one}
    who hurt you that you have to ask. {one}
    {other}. screenshot it, i stand by this
    {one}, but only if you're also {one}
    asked my gran. she said {other} and hung up`,
  poll: lines`
    voted for the second one and i'd do it again
    my finger slipped. my finger was right
    i'd like to see who voted for the other one. names and addresses
    where's the button for all of them
    this split my family. dinner's in two rooms
    voted. now what. do i get a sticker
    i changed my mind right after. can i come back in
    the wrong one is winning, as in most things
    recount!!
    i voted with my heart, my brain is at work
    i read the options twice. they read me back
    three percent, where are you, let's meet
    my gran voted as well, she thinks it's for a cruise
    asked a friend, did the opposite, feel great
    democracy, but with better shoes
    whoever wrote these options knows me
    i'd have added one with cheese
    result's fine, i'm moving to another country
    can we vote again when i'm less hungry
    i waited for the last minute, for the drama
    none of you can be trusted and i love you
    the last one is always lonely, so i took it
    i refuse to choose. (first one)
    my dog pressed it. he stands by it`,
  projectQuestion: lines`
    is the track list done or is it still a list of feelings
    play us thirty seconds and we'll vote
    only if it's ready, we can wait. loudly.
    how many songs are finished, be honest
    yes, and leave one sad one on it for me
    if you have to ask, it needs one more week
    ten songs or i'm telling everyone
    is there an interlude. i love an interlude.
    what's it called? i'd like to get the tattoo early
    do it before the weather changes, i need a season for it
    would you listen to it in one go? there's your answer
    yes, but put the strange one first
    don't cut the long one
    whenever you stop changing the order`,
  videoQuestion: lines`
    a video helps most in the first two weeks, so yes, soon
    only if there's a story in it, we've seen enough walking
    get the song out first, then give us something to look at
    yes, and please no slow motion rain
    do it in one take, with your own curtains
    i'd watch you do the dishes to that song
    put your band in it, they're funny
    if there's a horse in it i'm in
    spend the money on the light, not on the car
    yes. i have popcorn and no plans`,
  openMusicQuestion: lines`
    what are the options, i'm very good at this
    give us a preview and we'll decide for you
    do you have a date in mind or just a mood
    whichever one you keep humming
    the one that scares you a bit
    yes to everything, i have headphones
    the fast one! is there a fast one?
    the one your drummer likes
    do it on a friday, i get paid on fridays
    play both to a taxi driver
    not the one with the whistling. is there one with whistling?
    the short one, we'll play it twice
    ask me again when i've heard it. so, play it.
    i trust you more than i trust me`,
  openMusic: lines`
    when when when when
    loud or quiet? i need to prepare my neighbours
    one small preview, we won't tell anybody
    who's in the studio with you, wave at them
    is it the one you were humming in that clip
    the good kind of music or the other good kind
    go go go, we'll be quiet
    how late is it there and have you eaten
    i can hear the kettle from here
    give the engineer a biscuit
    please make it long enough for my commute
    is there going to be a choir. i can be a choir.
    don't delete the first take
    my ears are clean and ready
    sad or dancing? both is allowed
    write one about people who reply too fast
    we'll wait outside with soup
    take your time. not too much of it though
    turn the guitar up, whatever it is
    whatever it is, the answer is more bass`,

  /** Follows the direct answer to the question, which depends on the career. */
  tour: lines`
    start in {market}, that's where people actually play you
    {market} first or i'm writing a letter
    open with {top}, close with {top}, everybody goes home happy
    {fans} fans. you can't all fit in my living room, so yes
    {venue} would be perfect, you can still see faces in {venue}
    i'd rather see you in {venue} than on my phone
    {topWeekly} streams this week for {top}. those are people, and people have legs
    buzz is at {buzz}. go while they're talking
    two nights in {market}, then see how your voice feels
    please don't skip the small towns, we have chairs
    do {venue} now, bigger rooms later. let them beg
    if {top} isn't in the set i'm asking for my bus fare back
    {fans} people would like a word with your booking person
    check who's free in {market} before you print posters
    bring the band, not a laptop, and yes
    my only condition is that it doesn't start at eleven
    a buzz of {buzz} doesn't keep forever, book the van
    {topWeekly} weekly streams say yes, my bank account says please wait for payday
    yes but rest days. actual rest days. i'm watching you
    yes. end of meeting.
    i can drive the van. i've seen a van
    put {market} on the poster in big letters and watch
    my town has one venue and it's also the library. come anyway
    do you have enough songs or are you going to tell stories. both fine
    somewhere with a roof, please
    {venue}, a good piano and no support act that shouts
    i'll sell the shirts. i'm very persuasive
    if you come to {market} my cousin has a sofa and opinions
    yes!! but warm up first, my uncle didn't and look at him
    one question: will there be a seat for someone's dad
    play {top} second. no one's ready for it second
    do ten shows, not forty. i want you alive
    the people of {market} are already arguing about parking
    i've had the outfit ready for a year, so hurry
    only if you learn to say good evening in every language
    yes, and film one night for those of us with exams
    go where you're loved first. then go where it rains
    matinee? some of us have bedtimes
    {fans} of us and everyone claims to live in the middle`,
  musicQuestion: lines`
    {title} needs a friday and a good night's sleep before it
    if you don't put {title} out i'll hum it until somebody does
    is {title} mixed yet or are we still in the scary part
    do it while everybody's still asking for new music
    tell us a week ahead so i can clear my calendar
    single first, everything else later
    what does your producer say
    does it come with a video or do we bring our own
    yes, but not in the same week as all the big names
    play it to one person who'll be honest. not your mum.
    would you still like it in a year? then yes
    ask again after you've heard it in a car
    is that a question or a threat
    fifteen seconds of {title} and i've cancelled dinner
    why are you asking us, we always say yes
    yes yes yes and also yes
    i'd like to see the rest before i vote
    {title} at midnight, so that i can be tired and happy
    drop it before someone else has the same idea
    only if you promise not to change that bit
    don't you dare leave {title} on a hard drive
    my vote costs one more snippet
    put {title} out and let it find its people
    no. kidding. YES
    if you're still nervous about it, it's a good one
    {title} sounds like summer. release it in winter, we need it more
    not on a monday. nothing good was ever born on a monday
    let the song decide. songs know
    the snippet has been in my head since i saw this, so you owe me
    how is this even a question
    sleep on it, then do it anyway
    my whole office voted. eleven yes, one wants a remix already
    yes, but who do i talk to about a longer ending
    i'd change nothing, and i haven't heard it
    is it about me. if it's about me, yes
    do it and turn your phone off for a day
    release it, go for a walk, don't count
    you know that we know that you already have a date`,
  boast: lines`
    the confidence is louder than the chorus and i respect it
    {topWeekly} streams a week, ok, you may continue
    somebody screenshot this for the documentary
    {fans} fans just nodded at the same time
    big words from someone who still can't parallel park
    humble? never met her
    i'd argue but i've heard {top}
    say it again, slower, for the awards people
    buzz at {buzz} and ego at twice that
    your mum called, she agrees
    let {top} do the talking, it's better at it
    the {fans} of us will allow it
    and yet you're here reading comments with us
    the numbers say {topWeekly} this week, so technically you're right
    careful, the ceiling is lower than you think
    this is going on a mug
    with a buzz of {buzz} i'd be unbearable too
    you were nicer before {top}
    ok superstar, who's taking out the bins
    confidence: 10. modesty: out of office.
    who are you talking to. is it the mirror
    i had a cat like this
    true, but my gran says it's rude to be right so loudly
    give me a tenth of that for my job interview
    the shoelace is open, champion
    prove it. sing something. in a lift
    posting this to my boss with no explanation
    and the trousers? also unstoppable?
    easy now, even the sun sets
    finally some honesty on this app
    i'd say the same if i had written {top}
    {fans} witnesses and not one of them objected
    do you want a medal or a snack
    i'm printing this for my fridge
    write that down before you wake up
    keep that energy for soundcheck
    somebody let the wifi know
    it's giving captain of a very small boat
    yes. and? (i say this with love)
    my therapist would like to borrow this sentence`,

  /** For a released song. */
  release: lines`
    {title} is already in my head and i haven't paid for it
    who did you write {title} about, just the first letter
    the second verse of {title} knows too much about me
    headphones or speakers for {title}? first time matters
    is there a video for {title} or do i have to imagine it
    {title} goes straight to the kitchen playlist
    what was the first line you wrote for {title}
    please tell me {title} has a long version
    {title} on the night bus. try it. report back.
    how long did {title} take you
    which part are you proudest of
    the drums!! who played the drums
    my sister just texted me the link in capitals
    i'm pressing play and not answering the door
    will you play it live
    ok, {title} and a long way home
    my flatmate knocked to complain and stayed for the end
    i've had {title} on while doing my taxes. still like it. that's love
    where were you when you wrote this, i want to go there
    my driving instructor turned it up
    that little breath before the last chorus
    sent {title} to three people. two replied. one is crying
    do the neighbours know you can do this
    the bass line is following me around the house
    i don't like new songs. i like this one. i'm confused
    it took me four plays to hear the second voice. who is that
    ironed a shirt to {title}. the shirt has never looked better
    {title}, window open, pasta on. don't call me
    i'd like to complain: it ends
    i get the words wrong in {title} and mine are also good
    you can't just say {title} and leave
    my baby stopped crying at the intro. you're hired
    put {title} on at the gym and lifted my own opinion of myself
    is the piano real. it sounds like it has a past
    this one's for people who walk fast
    my upstairs neighbour now plays {title} too. we have never spoken
    does anyone else hear a train in it
    i'll need the chords by friday, i have a campfire
    when it goes quiet!! i looked around!!
    i'm going to be normal about {title} (i'm on the floor)
    my gran asked for "the one with the tune". it was {title}
    listened to {title} in the dentist's chair. 10/10, no cavities
    thank you for not making it five minutes. or do make it five minutes
    i lost my keys, but i have {title}
    this is what my morning needed and what my evening will get
    the chorus arrives like a friend with food
    what's the word after "never"? my group chat is at war
    i told my ex about {title}. that's how good it is
    tried to skip the intro to save time, went back to apologise to it
    {title} at the bus stop. the whole bus stop.
    i hummed it in a meeting and someone hummed back
    so we're just going to ignore that bridge? no. we are not
    the last ten seconds. that's the comment
    i have questions about the third line and i'd like them answered under oath
    {title} has replaced my alarm. i'm late but happy
    my kids sing {title} wrong and i'm not correcting them
    played it once for me, once for the cat
    the cat asked for it again
    which instrument is the one that goes wooo
    okay i get it now. it needed the second listen
    i've got {title} on in the van. deliveries may be late
    walked past my own house because the song wasn't over
    my headphones died in the middle and so did i
    it's the kind of song you lend to people
    who do i thank for the handclaps
    did you record this at night? it sounds like night
    turned {title} on for the potatoes. the potatoes took forever. good
    i wasn't even sad. now i'm a bit sad. nice
    nobody in this laundrette is talking any more
    the way you say "anyway" in it
    i'm learning it on the recorder, sorry in advance
    add it to the songs i can't play while cooking
    {title} in the rain is a different song. try it
    my dad heard it and said "who's this then". that's five stars from him
    you sound happy on this one. are you happy
    i have {title} stuck between two teeth
    rewound it for the "oh"
    there's a version of me that didn't click this. poor thing
    {title} and my knee brace. we're going running
    asked my phone what i like. it said {title}. it's learning
    the drummer deserves a raise and a biscuit
    i'm from a very quiet family. this morning all five of us sang
    {title} passes the staircase test: i took them two at a time
    the guitar sounds like it forgives somebody
    left it on for the builders. they've asked what's next
    you rhymed that?? in public??
    ok who's cutting onions at minute two
    my ears went left and my heart went right
    wrote the chorus on my cast. the doctor approved
    if {title} was a soup i'd have seconds
    i'm in a car park, i've arrived, i'm not getting out
    can't decide whether it's a morning song or a midnight song, so i'm up
    played it to the baby bump. kick on the two and the four
    that little laugh at the end. keep it. never cut it
    i've got {title} in one ear and my boss in the other. {title} is winning
    thank you for the quiet bit, i could hear my own fridge agree
    the choir at the back, is that you nine times or nine people
    my nan says it's got a good middle, like her trifle
    is it about the sea. everything good is about the sea
    {title} made me call my brother. we talked about {title}
    the beat walks like my uncle after a wedding
    learned the whole thing on the tram, performed it on the tram, banned from the tram
    i was fine and then the strings came in. are those strings
    {title} smells like a summer i didn't have
    do you know that you breathe before every hook? it's my favourite part
    played it at quarter speed. it's also a good song for whales
    sold my bike, kept the song
    your neighbour must be so tired and so lucky
    i set it as my alarm and now i sleep in to hear it
    we had a power cut and my flat voted to use the last battery on {title}
    how does it know about my tuesday
    one song and my whole kitchen is a film
    i'm not crying, it's the air conditioning, i'm outside
    found a typo in the lyrics, kept it, it's mine now
    {title} plays and my cactus flowers. i don't make the rules
    i like how it doesn't explain itself
    the silence after {title} is also yours, i assume
    can someone slow clap, i've got my hands full
    my upstairs and my downstairs agree for the first time
    told my driving examiner it relaxes me. passed. it's you, you passed
    you sound closer than usual. did you move the microphone or me
    {title} fits exactly into one cigarette break, says my non-smoking colleague
    i've run out of people to send it to, so hello to my dentist
    the first word of it. just the first word
    saving {title} for a good day. it's been an hour. it's a good day
    my granddad wants to know if you dance to it or sit. we said yes
    it goes round in my head with a little hat on
    who hurt you and can they do it again, musically speaking`,
  /** For a song released this week or last week. */
  newSong: lines`
    first listen done. second listen started before i finished typing this
    refreshed the page until it was there
    IT'S HERE. i repeat, it is here
    i took a late lunch for this
    i was promised a quiet friday
    out now and already on in my kitchen
    stayed up for it, look at me, i'm glowing (i'm tired)
    first day of {title}, i'll tell my children
    i pressed play with my eyes closed
    new song, new person, who's this
    day one. i'd like it noted
    somebody ring a bell somewhere
    good things happen to people who refresh
    happy birthday to {title}
    downloaded it on a train with one bar of signal. i believed
    i had one job today and it was this
    cancelled my plans, my plans were also to listen to this
    hello {title}, there's your hook, put your coat there`,
  /** For a song that has been out for a long time. */
  oldSong: lines`
    still on my list. still near the top
    how is {title} not old yet
    i got through a whole winter with {title}
    found {title} late and now i'm loud about it
    we moved house to {title}. twice
    {title} was playing when i met my neighbour. we share a hedge now
    it's been a while and i still do the little drum bit on the table
    played {title} so often that the song knows me
    put it on again today, like visiting a friend
    the friend who showed me {title} moved away, the song stayed
    some songs leave. this one has a key
    {title} is the only thing on my phone older than my haircut`,
  /** For a song on the Hot 100. */
  onTheChart: lines`
    #{rank} 😭
    #{rank}. i've told everyone on this train
    number {rank}!! out of how many? still!!
    #{rank} and i did my part (the whole night)
    my mum thinks #{rank} is your house number
    saw you at #{rank} and bought a cake, it's a small cake
    #{rank} on the chart, #1 in my shower
    who do i call to get it higher than #{rank}
    #{rank}. write it on the fridge
    looked it up, #{rank}, looked again, still there
    #{rank}!! i knew you when you were a demo
    i can say that i know a song at #{rank}. people move over for me now
    #{rank} is my new favourite number
    {title} is at #{rank} and my brother owes me ten
    #{rank}. the ones above you should lock their doors`,
  /** For an artist who keeps posting about the same song. */
  again: lines`
    we heard you. we hear {title} as well
    you again! hi again!
    yes. still. yes
    i have three versions of this post now
    it's on, it's on
    {title}, you said. noted, framed
    is your phone stuck or is it love
    i liked it yesterday and i'm liking it today, i'm a simple machine
    it's fine. i also tell people things four times
    i've started answering in my sleep
    ok but how was your day
    we're at the part where we just wave
    say something about your lunch instead
    i'll listen again if you go outside
    this is the reminder about the reminder
    {title} has a better press office than my country
    you're like my dad with his new drill
    still listening, boss
    i've run out of people to tell
    new post, same song, same me, same bus
    i know this post. we went to school together
    at this point the song could post about you
    one more and i get a free coffee
    my thumb likes these by itself now
    did we not scream loud enough yesterday
    {title} (reprise)
    i'd be worried if you stopped
    yes dear
    put it on the loudspeaker van, we'll drive
    this is how my gran talks about the moon landing
    proud? you? no, doesn't show at all
    you posted, i pressed play, we're a machine
    who's counting. (it's me. it's a lot)
    my notifications are just you and the dentist
    same time tomorrow?
    i've got the song, i've got the shirt, i've got the neighbours against me
    you could say the alphabet and i'd press the heart
    previously on {title}
    tell us something about {title} that isn't {title}
    i read it in the voice of the last one
    you're allowed to enjoy this. carry on
    bring a second song next time, this one needs company
    i'm not tired of it. my flatmate is tired of it
    they should name a day after it, then you'd have to post only once
    hello, it's me, from under the last post
    i'll say what i said last time, but louder
    the song is fine, go and drink something
    there it is, my daily {title}
    ok, ONE more listen, for you
    someone give this artist a second topic and a biscuit
    i was about to forget. thank you
    no new information, still happy
    can i answer with a thumbs up from now on
    it's getting longer in my head every time you say it
    if this is a spell, it's working`,
  /** Honest friends, for songs of low quality. */
  weakSong: lines`
    i like the cover
    the idea is there. it's waving at us from far away
    not my favourite of yours, but i'm still in the car
    was that the final mix or did somebody lean on something
    the intro is nice. i'd have stayed in the intro
    you'll laugh about this one with us one day
    i like you more than i like {title}, is that ok
    maybe it's my speaker
    live this could work, with a different middle. and beginning
    give it to me again in a year
    you rushed it, didn't you. it's alright
    the words are good! i can nearly hear them
    my ears said hm and my heart said aw
    two good lines in {title}, keep those, build a house on them
    i played it for my brother. he asked if i was okay
    everybody has a {title}. next!
    brave. that's the word i'm going with
    it grew on me a bit. like moss
    the next one's going to be great, i can feel it
    respectfully: what was the trumpet thinking`,
  /** For songs of very high quality. */
  strongSong: lines`
    i had to pull over
    no one speak to me until tomorrow
    you knew. when you finished this, you KNEW
    there's a before and an after {title} and i'm typing from after
    i've stopped what i was doing. i don't remember what it was
    my dad doesn't like music. he asked me to send it to him
    i forgot to breathe in the second half, please add a warning
    they'll play {title} at weddings, at funerals and in lifts
    how do you go to the shops after making something like this
    i listened standing up. it felt right
    someone in a school band is going to start because of {title}
    every note has a job and none of them is late
    it's the sort of song where you look at the speaker
    put it in a museum, but leave the door open so we can hear it
    i don't cry at songs. i'm just checking how my face works
    i was going to write something funny
    the room got bigger
    you can retire. please don't retire
    three minutes ago i was a different woman
    i believe everything you say in it, even the bit about the boat`,
  /** For a released album. */
  albumRelease: lines`
    {title} from the first track to the last, phone in a drawer
    no skips. i tried. my thumb refused
    which track first? wrong answer: the single
    track three is my whole personality now
    i've got a favourite and it isn't the one everyone's going to pick
    who put the order together, they deserve flowers
    the way one song walks into the next
    listened to {title} on the floor, as is tradition
    track two!! i'll say no more, go in blind
    started {title} on a train and i'm now in a town i don't know
    i need a week, a notebook and a blanket
    the quiet one in the middle. you know which
    i'll be ranking these until spring
    can we talk about the last song. can we hold hands and talk about the last song
    {title} is on in the whole flat, each room its own song
    somebody check on the people who listened alone
    played it in order, then backwards, my flatmate has left
    put {title} on for a long drive and took the long way
    is there vinyl. i don't own a player. is there vinyl
    the one that everybody skips will be mine, i'll look after it
    my gran is at track four and has written down questions
    i was going to sleep early
    i hear what you did between the first and the last song. clever
    {title} is a whole evening and i've got the evening
    the hidden best one is hiding very well. found it
    thank you for making an actual album with an actual end`,
  /** For music that nobody has heard yet. */
  coming: lines`
    {title} already lives in my head and i've never heard it
    a date. a day. a month. a season. anything
    how do i go to work knowing that {title} exists
    is {title} loud or is {title} "sit down for this"
    just tell me if i need tissues
    i'll be there before the song is
    you can't tease {title} and then go to sleep
    i have told everyone. everyone wants to know more. i know nothing
    what's {title} about? you can lie
    leave {title} on the doorstep and ring twice
    i'm making space on my phone, goodbye 400 photos of my dinner
    does your mum know the words already
    give us one line. one. a small one
    okay i'm awake now
    my finger is above the play button and there's no play button
    counting sleeps
    are we talking days or "soon" soon
    is there a chorus or do we have to earn it
    please be longer than two minutes, i've arranged a babysitter
    i've started warming up my ears
    what colour is it? songs have colours. don't look at me like that
    i want to hear {title} so badly that i made one up in the shower
    "soon" is not a day of the week
    and you just sit there. with it. on your computer
    i'd trade my weekend for thirty seconds
    the working title was better. i don't know it, but it was
    my bet: it starts quietly and then it doesn't
    who played on it, is it the bass player with the hat
    i'm not impatient, i'm punctual early
    does it have hands in the air or hands in the pockets
    that's a title you can't forget. {title}. look, it works
    if it's sad, say so now, i have eyeliner
    my dog turned his head when i said {title} out loud
    put me down for two
    tell the mixing person to hurry, politely, with cake
    there's a whole row of us on this sofa, waiting
    what do i wear
    no sneak peek? not even through the fence?
    i've promised my sister she'll hear it second
    the way i dropped my sandwich
    do we bring anything
    on a scale from window to door, how open are you to sharing a verse
    i'll listen to {title} in the dark like a serious person
    good title. now the rest of it, please
    saved the date. there is no date. saved all of them
    why do you do this to us on a school night
    i bet the chorus has a number in it
    i need {title} for a long drive i haven't planned yet
    you smiled in the last clip, so it's good, isn't it
    don't overthink it. i'm doing that for you
    will it work on small speakers. asking for my kitchen
    every time you say "almost done" a fan grows a grey hair
    one of us is excited and it's all of us
    i've heard nothing and i'm already defending it
    hurry up, my ringtone is embarrassing
    come here, {title}, psst psst psst
    is there a guest on it? cough once for yes
    i'm putting the kettle on and leaving it on
    when it's out i'm taking the day off and calling it a religious holiday
    i like not knowing. no i don't
    my calendar only has birthdays and {title}
    are you nervous? i'm nervous
    this is the longest trailer for three minutes of my life
    i've ironed the good shirt for {title}
    how do you keep {title} in a drawer, mine don't even hold socks
    i asked my horoscope about {title}. it said patience. i've changed horoscopes
    will there be a countdown, i own a whistle
    whoever leaks {title} gets a strongly worded letter and my address
    if i fall asleep now, is it sooner
    the title alone got me off the sofa
    {title}?? you can't say {title} to someone who's holding soup
    i've told my landlord that rent depends on it
    is it a summer song? i've got the legs out already
    i'll take the demo. i'll take the voice memo. i'll take you humming into a sock
    everyone stay calm and form a messy line
    three words about it. two. a vowel
    you looked at the camera as if you knew something. you KNOW something
    i'm so ready that i'm early, and now i'm standing here
    my cousin claims he's heard {title}. my cousin also claims he's tall
    let it sleep if it must, but wake it gently and soon
    mum says no new songs before dinner. she's wrong about this`,
  comingAlbum: lines`
    how many songs, how many tears, in numbers please
    is the order final. i have opinions about orders
    my money is on track five
    {title} sounds like a place. can i live there
    read the titles twice and wrote a short film
    which one's the long one
    the last track always gets me, and i don't even know it yet
    these titles read like a week i once had
    i've guessed the sad one. don't tell me
    saved it ahead and felt very adult
    one of these is about a dog. i can feel it
    my favourite is the second title, on looks alone
    no interlude? brave
    {title} in full, at my place, bring a cushion
    please no track that is just a voicemail. okay, one
    i'm going to hear them in order like a gentleman
    printed the list, hung it over my desk, my boss likes number three
    is there a lyric sheet. i like to read along and feel things
    i've taken a friday off for {title}. which friday
    what happened between track one and the last one, who hurt you
    i don't want singles, i want the whole dinner
    our listening party has eleven people and four chairs
    what's the shortest one? i'm starting small
    {title} better have a song for people who are always early`,
  dance: lines`
    i did it. my knee did not
    can i do it sitting down
    my mum learned it faster than me and she's telling people
    i've knocked over a lamp. worth it
    is the left arm supposed to go there
    my dad is in the garden practising. we let him
    tried it in the office kitchen, met the boss
    posted mine, please don't look at my socks
    whoever invented this has no furniture
    slower version for people with a back, please
    the whole bakery did it. the bread is late
    i can do the first half, and then i leave my body
    i'm in, where do i put my feet
    my physio says hi and also no
    that turn. THAT TURN. i live on the carpet now
    my class did it and the teacher was best
    the dog does it better and he has no thumbs
    do you do it to the right or to the left, my house is divided
    filmed it eleven times, deleted ten
    is falling over part of it? then yes
    nailed it (nobody was there)
    i'm seventy-one and it's all in the hips
    we did it at a wedding, the cake survived
    my brother says it's easy. my brother is in a chair with ice
    tutorial? for the tutorial?
    did it in the lift. the doors opened.
    finally something to do with my arms
    i've got rhythm, it's just not this one
    i showed it to the kids. they showed me the door
    can my cat and i enter as a duo
    watch until the end, my nan comes in
    ok i did it in the car park and somebody joined in`,
  magazine: lines`
    bought two, one to read and one to not touch
    the coat!! who do i have to know to get the coat
    my newsagent has put you next to the fishing magazines
    you look like you know something
    is that your real hair or the magazine's
    i'm framing it in the bathroom, where the good pictures are
    my gran has cut you out. it's an honour
    finally a cover i'm not ashamed to read on the bus
    page 1 done. it's the cover. what a page
    they got your good side. both of them
    did they let you keep the chair
    the headline!! who wrote the headline
    everybody at the hairdresser's has read it now
    i want that light in my kitchen
    you look tired in a very expensive way
    sold out at the station, a man was reading it and i read with him
    i only came for the crossword, and there you are
    the eyes are following me to the fridge
    someone tell the photographer to take my passport picture
    is there a poster inside. i'm an adult. is there a poster inside
    my barber has it open on your page. i asked for the same. we'll see
    it's on my coffee table. i bought a coffee table
    what did you think about in that picture? lunch?
    you on a cover. and i knew you when you were a thumbnail
    read the interview twice and i still don't know what you had for breakfast
    this is the first magazine i've bought since the one with the free sandals
    cheekbones by whom
    the shop lady said "pretty". i said "and talented". we're friends now`,
  interview: lines`
    watched it twice, once for you and once for the chair
    you laughed at the right moment
    who picked that first question, were they okay
    the bit where you didn't answer. loudest answer of all
    i'd have said the same, with more swearing
    my mum says you have lovely manners
    you touched your ear when they asked about the album. we SAW
    that went better than my driving test
    is the long version anywhere, i've a long evening
    the host was more nervous than you
    you should do this more. you should do this less. i don't know
    took notes. no reason
    the pause!! i held my breath with you
    somebody give that host a glass of water
    finally, a question that wasn't about clothes
    thank you for not telling them everything
    watched it with subtitles to be sure
    the way you said "next question"
    did they feed you at least
    i've learned three things, and one is about soup`,
  video: lines`
    paused it at every window. there's someone in the third one
    whose dog is that and is he available
    the light in the kitchen scene
    i want to live in that stairwell
    watched it on the big television, the cat watched too
    so who left at the end?? was it you??
    was the rain real or rented
    the extra with the hat deserves a series
    i cried at the car park. at a car park
    that last shot has no right
    did you do the running yourself, my knees want to know
    there's a clock in it and the time means something, i'm sure`,

  show: lines`
    is there an age limit, asking for my dad
    what time are you actually on, not what the ticket says
    are there any tickets left or just hope
    please play {top}, i've practised
    front row or the quiet bit at the back?
    will there be new songs in the set
    i'm bringing earplugs and a banner
    somebody come with me, my friends have no taste
    i'll be the one who claps too early
    is there a cloakroom? i have a big coat and big feelings
    my boots are ready. i'm wearing them now. i'm at work
    can you see row R from up there? wave at row R
    how do i get home after, does anybody live north
    sing the slow one early, i have a babysitter until ten
    is it outdoors? does the sky know?
    i've drawn a map from my seat to the chips
    what do people wear. what do i wear. send help
    i lost my voice on the way to the last one
    say the name of our town right and we're yours forever
    please don't make us do the left side right side thing. ok, once
    i'm coming alone, so look for the happiest person
    my first concert since the one with the power cut
    does the balcony count as being there
    bring a jumper, it gets cold by the river
    i'd like to order one encore in advance
    my sister has the ticket, i have the car. we're negotiating
    who's opening? i like to love someone before everyone else does
    last time i went home with one shoe. two would be nice
    if you play {top} i'm going to be a problem for row F
    counting down in sandwiches: nine to go`,
  film: lines`
    are you the good one or the interesting one
    please do your own stunts, but small ones
    is there a song of yours in it
    who do i bribe for the soundtrack
    cinema, popcorn, me, crying
    did you have to learn an accent
    save me a seat at the premiere
    if your character dies i'm leaving a review
    do you get to keep the costume
    is it the kind with subtitles or the kind with explosions
    my dad will wait until it's on television and then tell me the end
    how many takes did the crying need
    i'd watch you play a lamp
    is there a horse? you never say if there's a horse
    i'll be first in line, with my own blanket
    who plays your mum? does your mum know`,
  award: lines`
    i'm framing {title}
    who are you taking to the ceremony
    have you written a speech or are you going to cry
    what are you wearing, this is urgent
    which category, i need to start campaigning
    whatever happens, my shelf has a place for you
    if they get this wrong i'm cancelling my television
    please thank us by name, all of us
    put it in the bathroom, like the real ones do
    i've practised your surprised face, for you
    is there food there? eat before
    my office has a sweepstake and you're my horse
    look at the camera when they read the names. we'll be waving
    i cleared a shelf. i don't know why, it's your award
    win or lose, wear the good shoes
    thank the bass player, no one ever does`,
  statement: lines`
    take all the time you need, we're not going anywhere
    thank you for telling us yourself
    rest. the songs will keep.
    you don't owe anyone a schedule
    proud of you for saying it
    i'd rather have you well than have you on time
    no hard feelings, really
    sleep, soup, no phone. in that order.
    we'll keep the lights on
    that can't have been easy to write
    be kind to yourself too
    it's okay. it really is okay.
    ignore the loud ones, most of us get it
    come back when it's fun again
    i'll water the group chat while you're away
    everybody needs a minute sometimes
    it takes some courage to post that
    hugs from the last row
    the door's open, whenever
    see you when we see you ❤️
    i took a break once. best thing i ever made
    your old songs still work, don't worry
    no answer needed. just wanted to leave this here
    go outside, look at a tree, tell nobody
    thank you for all of it so far
    you were allowed to stop before you had to
    we've got plenty to listen to, go and lie down
    no one who matters is cross
    turn off the notifications, that includes me
    i know this feeling. it moves, slowly, but it moves
    let somebody else carry the bags for a while
    a person first. the rest can wait
    take the long way back
    breathe. that's all that's on the list today
    same here, a while ago. it got better on a thursday
    sending nothing but quiet`,

  /** Answers to an earlier comment. */
  eachOther: lines`
    @{other} that's what i wanted to say, give it back
    @{other} are you okay? same
    @{other} louder, they can't hear you in the kitchen
    @{other} marry me or at least send me your playlist
    @{other} go to bed
    @{other} you were wrong last week as well and i love you for it
    @{other} who let you in
    @{other} is my cousin, everyone be nice
    @{other} screenshotting this for your wedding
    @{other} we should start a band. what do you play? perfect, me neither
    @{other} i read that in your voice and i don't know your voice
    @{other} speak for yourself (you did, and well)
    @{other} i'm getting that printed on a towel
    @{other} where are you sitting? i'm the one waving
    @{other} no. well, yes. but no
    @{other} this is why my mum likes you more
    @{other} i was normal until i read this
    @{other} someone give this person a microphone. not a loud one
    @{other} i agree, and i'm annoyed about it
    @{other} do you also have a job
    @{other} can you explain that to my dad, he's standing here
    @{other} we said we wouldn't cry before lunch
    @{other} you again!! hi!!
    @{other} put it in a letter and post it to the government
    @{other} i've followed you for this one sentence, don't let me down
    @{other} it's not a competition, but i said it first, in my head
    @{other} my whole tram just read this over my shoulder and nodded
    @{other} blocked. unblocked. come back
    @{other} you've met my neighbour, then
    @{other} ten points. i don't know what they're for
    @{other} same, but on a horse
    @{other} delete this, i was saving it for my own comment
    @{other} hold my hand, we're going in again
    @{other} thank you for your service
    @{other} is right, and it's ruining my evening`,
  /** For artists with hardly any fans, under good news. */
  fewFans: lines`
    first comment!! do i win something
    hello to the other two people in here
    one day this will have a thousand comments and i'll scroll down to mine
    it's nice here, you can hear everybody
    i know four people who know you. i'm three of them
    found you by accident, staying on purpose
    saying hi before you get too big to read this
    is it just me or is it just us
    your biggest fan (i've checked, it's {fans} people, i'm the tallest)
    i'll bring a friend next time
    quick, before it gets crowded
    i've told my whole street. it's a short street
    {fans} of us, and somehow we already have drama
    do you reply to everyone? asking as everyone
    you followed me back and i told my mum
    early enough to get a good seat
    i'd like to apply for president of the fan club. is there a fan club
    there should be more people here. where is everyone
    hi, i'm the one from the bar on thursday. the loud one
    it's like a living room in here. shoes off?`,
  /** For artists with millions of fans. */
  manyFans: lines`
    you won't see this, but my hamster is named after you
    if you read this, say hello to my mum. she's called Denise
    comment 3,000 and i still feel like the first
    {fans} fans and i can't find one in my village
    i'm somewhere in the middle of this, waving
    can everybody else leave for a minute, i want to say something
    replying just so that i'm in the documentary
    hi from the back, can't see a thing, having a great time
    i scrolled for six minutes and nobody has said it yet: nice shoes
    i was here when we fitted in one bus
    my granddaughter explained you to me. i'm sold
    you follow no one and yet i feel followed
    {fans} people and my sister still says it's a phase
    liked this so fast that i hurt my thumb
    is there a queue for comments
    if this gets one like i'm telling my boss
    i don't even go here, i just live here now
    somebody at my bank has you as a ringtone
    i met my wife under a post like this
    the intern who reads this: drink some water`,
} satisfies Record<string, readonly string[]>;

import { lines } from '../../../data/names';

/** What fans answer, by what a post is about. The gaps are filled with the career's real figures. */
export const COMMENTS = {
  /** The post says nothing that anybody could answer. */
  lowSignal: lines`
    did your cat post this
    is this for us or for somebody specific
    i've read it four times and i need a hint`,

  soldOut: lines`
    SOLD OUT?? i blinked and missed it, congratulations!!
    please tell me there's a second night
    i got two tickets and suddenly i have nine best friends
    is there a waiting list for the waiting list`,
  warm: lines`
    sending it right back to you ❤️
    this made my tuesday, and it isn't even tuesday
    we love you, drink some water
    ok now i'm tearing up on the train, thanks`,
  greeting: lines`
    hiii, how's your day going
    hello from the bus, everybody waves
    hey you! did you sleep at all`,
  context: lines`
    wait, what happened
    i feel like i walked in halfway through
    is this good news or bad news, i need to know which face to make
    context please, my lunch break is short`,

  plainQuestion: lines`
    depends, what's the other option
    need a bit more context before i ruin your life with advice
    yes. no. can you say more
    what does your gut say`,
  projectQuestion: lines`
    is the track list done or is it still a list of feelings
    play us thirty seconds and we'll vote
    only if it's ready, we can wait. loudly.
    how many songs are finished, be honest`,
  videoQuestion: lines`
    a video helps most in the first two weeks, so yes, soon
    only if there's a story in it, we've seen enough walking
    get the song out first, then give us something to look at`,
  openMusicQuestion: lines`
    what are the options, i'm very good at this
    give us a preview and we'll decide for you
    do you have a date in mind or just a mood
    whichever one you keep humming`,
  openMusic: lines`
    when when when when
    loud or quiet? i need to prepare my neighbours
    one small preview, we won't tell anybody
    who's in the studio with you, wave at them`,

  /** After the direct answer, which follows from the career. */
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
    yes but rest days. actual rest days. i'm watching you`,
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
    ask again after you've heard it in a car`,
  boast: lines`
    the confidence is louder than the chorus and i respect it
    {topWeekly} streams a week, ok, you may continue
    somebody screenshot this for the documentary
    {fans} fans just nodded at the same time
    big words from somebody who still can't parallel park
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
    confidence: 10. modesty: out of office.`,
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
    i'm not ready and i'm pressing play
    will you play it live`,
  show: lines`
    is there an age limit, asking for my dad
    what time are you actually on, not what the ticket says
    are there any tickets left or just hope
    please play {top}, i've practised
    front row or the quiet bit at the back?
    will there be new songs in the set
    i'm bringing earplugs and a banner
    somebody come with me, my friends have no taste`,
  film: lines`
    are you the good one or the interesting one
    please do your own stunts, but small ones
    is there a song of yours in it
    who do i bribe for the soundtrack
    cinema, popcorn, me, crying
    did you have to learn an accent
    save me a seat at the premiere
    if your character dies i'm leaving a review`,
  award: lines`
    i'm framing {title}
    who are you taking to the ceremony
    have you written a speech or are you going to cry
    what are you wearing, this is urgent
    which category, i need to start campaigning
    whatever happens, my shelf has a place for you
    if they get this wrong i'm cancelling my television
    please thank us by name, all of us`,
  statement: lines`
    take all the time you need, we're not going anywhere
    thank you for telling us yourself
    rest. the songs will keep.
    you don't owe anybody a schedule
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
    hugs from the last row`,
} satisfies Record<string, readonly string[]>;

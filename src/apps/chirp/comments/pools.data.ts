import { lines } from '../../../data/names';

/** What fans answer, by the subject of the post. The gaps are filled with real figures of the career. */
export const POOLS = {
  /** For posts that say nothing anybody could answer. */
  lowSignal: lines`
    is this for us or for somebody specific
    i've read it four times and i need a hint
    i'm going to pretend i understood`,

  soldOut: lines`
    SOLD OUT?? i blinked and missed it, congratulations!!
    please tell me there's a second night
    sold out!! and you were scared nobody would come
    is there a waiting list for the waiting list`,
  warm: lines`
    sending it right back to you ❤️
    no, thank YOU
    i needed that today, thank you
    we love you, drink some water`,
  greeting: lines`
    hiii, how's your day going
    hey you! did you sleep at all
    hello from the bus, everybody waves`,
  context: lines`
    wait, what happened
    context please, my lunch break is short
    is this good news or bad news, i need to know which face to make
    tell me more, i've got soup on`,
  plainQuestion: lines`
    need a bit more context before i ruin your life with advice
    what's the other option
    yes. no. can you say more
    depends, what happens if you don't`,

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
    ask me again when i've heard it. so, play it.`,
  openMusic: lines`
    when when when when
    loud or quiet? i need to prepare my neighbours
    one small preview, we won't tell anybody
    who's in the studio with you, wave at them`,

  /** Together with a direct answer, which depends on the career. */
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
    do {venue} now, bigger rooms later. let them beg
    {fans} people would like a word with your booking person
    check who's free in {market} before you print posters
    a buzz of {buzz} doesn't keep forever, book the van
    {topWeekly} weekly streams say yes, my bank account says please wait for payday
    put {market} on the poster in big letters and watch
    if you come to {market} my cousin has a sofa and opinions
    play {top} second. no one's ready for it second
    the people of {market} are already arguing about parking
    {fans} of us and everyone claims to live in the middle`,
  musicQuestion: lines`
    {title} needs a friday and a good night's sleep before it
    is {title} mixed yet or are we still in the scary part
    don't you dare leave {title} on a hard drive
    tell us a week ahead so i can clear my calendar
    single first, everything else later
    what does your producer say
    does it come with a video or do we bring our own
    yes, but not in the same week as all the big names
    play it to one person who'll be honest. not your mum.
    would you still like it in a year? then yes
    ask again after you've heard it in a car
    i'd like to see the rest before i vote`,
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
    let {top} do the talking
    the {fans} of us will allow it
    and yet you're here reading comments with us
    the numbers say {topWeekly} this week, so technically you're right
    careful, the ceiling is lower than you think
    this is going on a mug
    with a buzz of {buzz} i'd be unbearable too
    you were nicer before {top}
    ok superstar, who's taking out the bins
    confidence: 10. modesty: out of office.`,

  /** The music may not be out yet, so nobody claims to have heard it. */
  release: lines`
    who did you write {title} about, just the first letter
    headphones or speakers for {title}? first time matters
    is there a video for {title} or do i have to imagine it
    what was the first line you wrote for {title}
    please tell me {title} has a long version
    how long did {title} take you
    is {title} for the morning or for midnight
    {title} goes straight to the kitchen playlist
    who's playing the drums on {title}
    who heard {title} first, and did they cry
    which part are you proudest of
    will you play it live
    did you record it at night or after breakfast
    where were you when you wrote this, i want to go there
    is it about the sea. everything good is about the sea`,
  show: lines`
    please play {top}, i've practised
    is there an age limit, asking for my dad
    what time are you actually on, not what the ticket says
    are there any tickets left or just hope
    front row or the quiet bit at the back?
    will there be new songs in the set
    who's opening? i like to love someone before everyone else does
    is there a cloakroom? i have a big coat and big feelings`,
  film: lines`
    are you the good one or the interesting one
    is there a song of yours in it
    who do i bribe for the soundtrack
    did you have to learn an accent
    do you get to keep the costume
    is it the kind with subtitles or the kind with explosions
    how many takes did the crying need
    who plays your mum? does your mum know`,
  award: lines`
    is it for {title}
    who are you taking to the ceremony
    have you written a speech or are you going to cry
    what are you wearing, this is urgent
    which category, i need to start campaigning
    who else is nominated, i'm making a list
    is there food there? eat before
    where will you put it if you win`,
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
    everybody needs a minute sometimes
    it takes some courage to post that
    the door's open, whenever
    see you when we see you ❤️`,
} satisfies Record<string, readonly string[]>;

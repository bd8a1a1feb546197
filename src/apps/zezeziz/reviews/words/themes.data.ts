/*
 * Holds the phrases and sentences from which a remark about a song's words can be put together. A
 * theme leads to its phrases in `SUBJECTS` or to a name in `KINDS`, and `SAME_THEME` maps three
 * older names to keys that `SUBJECTS` has. The sentences come in a good and a poor list for each
 * of the two slots, `{subject}` and `{kind}`. The tables are keyed by plain strings, so the
 * compiler won't notice a theme that's missing: 'Ambition' has a kind but no subjects. Whoever
 * looks something up must be ready to find nothing.
 */
import { lines } from '../../../../data/names';

/** What songs with each theme are about. All of them fit after "about". */
export const SUBJECTS: Readonly<Record<string, readonly string[]>> = {
  Love: lines`
    loving someone who hums
    the first weeks, when no one sleeps
    staying
    two toothbrushes in one glass
    falling for the wrong person at the right party
    marrying your best argument
    a love that's good with maps
    waiting for someone at the wrong gate
    saying it first
    love at the age when you should know better
    someone who always takes the window seat
    a face you know by heart
    the long way home with the right person
    a kiss that made two people miss a bus
    falling in love with the neighbour's voice
    being loved on a bad day
    an old couple at a bus stop
    a first date with the wrong umbrella
    learning someone's coffee order
    hands that find each other in the dark
    loving a night worker
    the text you read eleven times
    growing old next to someone, loudly
    letters that were never answered
    the smell of someone's coat
    a wedding with no guests
    missing someone who's in the next room
    being on the same side at last
    a love that began as a bet
    the sofa you bought together
    falling for someone over a broken lift
    loving someone from another time zone
    the first night in a new flat, with no curtains
    a promise made on a ferry
    someone who laughs at the wrong moment, like you
    two bad cooks in one small kitchen
    asking the question on the wrong bridge
    loving a person who's never on time
    what you'd save if the house burned
    a good morning, and who says it
    holding an umbrella over the wrong person
    a love letter in the wrong letterbox
    two people who can't agree on a film
    being missed
    someone who sings in the shower, badly
    a ring in a coat pocket
    falling in love in a second language
    a goodbye that took four hours
    the one who stayed to help with the chairs`,
  Heartbreak: lines`
    dividing up the records
    the side of the wardrobe that's empty
    an ex who's doing fine
    deleting the pictures one by one
    still knowing the number by heart
    the plant they left behind
    a breakup in a supermarket
    the friends who had to choose
    giving back a key`,
  Money: lines`
    money, and who picks up once it's gone
    counting it twice
    being poor in nice shoes
    a loan from a cousin
    what the rich eat at midnight
    the price of things that used to be free`,
  Party: lines`
    a party that ran out of everything but people
    dancing with your coat on
    the neighbours who came to complain and stayed
    the last song before the lights go on
    losing one shoe and nothing else
    a kitchen at three in the morning`,
  Politics: lines`
    who gets to speak, and who sweeps up after
    a town that was promised a bridge
    power, and the people who queue for it
    a ballot paper with coffee on it`,
  Flexing: lines`
    a watch that's worth more than the room
    having made it, and making sure you know
    parking where everyone can see
    a jacket with its own seat on the plane
    being recognised at the wrong shop`,
  Struggle: lines`
    rent, mostly
    working two jobs and dreaming in a third
    the long way up
    a winter with one radiator
    getting back up and pretending it was planned`,
  Success: lines`
    arriving and finding the room half empty
    winning, and who isn't there to see it
    what it cost to get here
    the view from the top, with a little vertigo
    calling your old teacher`,
  Happy: lines`
    being happy and not asking why
    a good day with no witnesses
    whistling in a lift
    the kind of joy that embarrasses teenagers`,
  Sad: lines`
    a sadness with its own chair
    crying in a parked car
    the quiet after bad news
    rain that takes it personally`,
  Angry: lines`
    being right, loudly
    a door that was slammed, and why
    the things you think of too late, on the stairs
    a letter that should never have been sent`,
  Chill: lines`
    doing nothing, and doing it well
    an afternoon that no one planned
    lying on the floor on purpose`,
  Energetic: lines`
    running because you can
    the hour before everything begins
    too much coffee and a plan`,
  Dark: lines`
    what the street light doesn't reach
    the thoughts you have at four in the morning
    a house with one room you don't go into`,
  Romantic: lines`
    two people and one umbrella
    walking someone home the long way
    a dinner that neither of them ate
    a slow dance with no music on`,
  Melancholic: lines`
    missing something you never had
    a seaside town in November
    an old coat with a ticket in the pocket`,
  Hopeful: lines`
    the first light after a long night
    packing a bag before the letter comes
    things that might still work out`,
  Confident: lines`
    walking in without knocking
    knowing what you're worth, to the cent
    not explaining yourself`,
  Anxious: lines`
    checking the stove twice
    a phone that doesn't ring
    the minute before the results`,
  Peaceful: lines`
    a lake with no one on it
    putting the phone in a drawer
    making up with the neighbours`,
  Sensual: lines`
    a hand on the small of a back
    the space between two people on a sofa
    a look held one second too long`,
  Empowered: lines`
    getting up again, taller
    leaving with your head high
    saying no and sleeping well`,
  Rebellious: lines`
    breaking the rule and then the ruler
    climbing the fence instead of reading the sign
    not going home when you're told to`,
  Vulnerable: lines`
    leaving the door unlocked
    the sentence you rehearse and never say
    asking for help, badly`,
  Playful: lines`
    flirting with no plan at all
    stealing chips from a friend's plate
    a game in which no one keeps score`,
  Mysterious: lines`
    a letter with no sender
    someone who's gone when you turn round
    a key that fits no door`,
  Bittersweet: lines`
    the last day of a good summer
    selling the house you grew up in
    dancing at an ex's wedding`,
  Uplifting: lines`
    a hill that's worth it
    friends who turn up with boxes and a van
    being carried by strangers`,
  Lonely: lines`
    a city full of lit kitchens
    dinner for one at the window
    being the last one on the bus`,
  Determined: lines`
    getting there on foot
    trying it a ninth time
    not letting go of the rope`,
  Jealous: lines`
    someone else's holiday pictures
    an ex with better hair
    hearing them laugh at another table`,
  Grateful: lines`
    thanking your mother properly, for once
    friends who lent you money and never asked
    the small things that held`,
  Fearless: lines`
    jumping first and looking later
    swimming out too far
    telling the boss`,
  Reflective: lines`
    the person you nearly became
    reading your old diaries with one eye shut
    looking back without falling over`,
  Celebratory: lines`
    a toast that goes on too long
    a street that's been closed for the party
    everyone you love in one kitchen`,
  Desperate: lines`
    the last train and no ticket
    calling a number you'd deleted
    begging, almost with dignity`,
  Dreamy: lines`
    falling asleep on a night train
    a talk you may have dreamt
    clouds, mostly, and someone in them`,
  Haunting: lines`
    a voice on an old answering machine
    someone who still has a chair at the table
    footsteps upstairs in a house with no upstairs`,
  Warm: lines`
    soup, company, and rain outside
    a jumper that smells of someone
    coming home to a light left on`,
  Cold: lines`
    two people being very polite
    a bed with one warm side
    an answer in one word`,
  Tender: lines`
    looking after someone who'd never ask
    what you say when they're asleep
    a plaster on a small knee`,
  Chaotic: lines`
    losing your keys, your shoes and the plot
    a Saturday that got out of hand
    everything at once, in no order`,
  Nostalgic: lines`
    a summer that gets longer every year
    a friend you never called back
    the street before they painted it
    cheap ice cream and borrowed bikes`,
  Futuristic: lines`
    love after the software update
    a city that doesn't exist yet
    what the robots will sing about us`,
  Gritty: lines`
    a night shift and the morning after it
    rust, rain and bus fares
    the part of town that isn't on the postcard`,
  Psychedelic: lines`
    colours that talk back
    a long afternoon with the ceiling
    time, which melts twice`,
  Minimalist: lines`
    one thought, turned slowly in the light
    almost nothing, and how much that is
    an empty room that sounds good`,
  Epic: lines`
    a battle that may just be a Monday
    the end of the world, seen from the balcony
    heroes, storms and a very long bridge`,
  'Lo-Fi': lines`
    rain, homework and a sleeping cat
    a bedroom at two in the afternoon
    small thoughts on cheap equipment`,
  Depression: lines`
    days that don't begin
    a curtain that stays shut
    getting as far as the door`,
  Social: lines`
    a group chat with one reader
    being seen by everyone and known by few`,
  'Diss Track': lines`
    someone who'll know exactly who's meant
    an old friend, and not kindly
    a rival and their haircut`,
};

/** Names that older songs have for their themes. */
export const SAME_THEME: Readonly<Record<string, string>> = {
  Nostalgia: 'Nostalgic',
  Hope: 'Hopeful',
  Rebellion: 'Rebellious',
};

/** What people call a song with such a theme. For all others it's "a sad song", "a dreamy song". */
export const KINDS: Readonly<Record<string, string>> = {
  Ambition: 'song about wanting more',
  Heartbreak: 'breakup song',
  Politics: 'protest song',
  Flexing: 'show-off song',
  Struggle: 'song about hard times',
  Success: 'song about making it',
  Depression: 'song about a dark time',
  Social: 'song about people',
  'Diss Track': 'diss track',
  Minimalist: 'song of few words',
};

/** Many subjects end with a clause of their own, so the sentence has to end there, too. */
export const GOOD_WORDS = lines`
  You'll believe every word it says about {subject}.
  It never once says so, but it's about {subject}.
  I thought I'd heard enough songs about {subject}. I hadn't.
  There isn't a wasted word in it. It's about {subject}.
  Who'd have thought you could dance to {subject}?
  It tells you, as if it had happened this morning, about {subject}.
  By the end you'll have an opinion about {subject}.
  Others write a whole book about {subject}. This needs two verses.
  It's about {subject}. It's also about you, sorry.
  It finds something new to say about {subject}. It says it once.
  It's the truest thing my aunt has ever heard about {subject}.
  It doesn't blink when it gets to {subject}.
  Anyone can sing about {subject}. It takes nerve to be funny about it.
  I won't spoil the line about {subject}.
  It's told by someone who was there, and it's about {subject}.
  I rang a friend afterwards. We talked for an hour about {subject}.
  It manages to be kind, even about {subject}.
  People will quote it whenever the talk turns to {subject}.
  You'll be dancing before you notice what it's about: {subject}.
  In the second verse it turns out to be about {subject}. I had to stop the car.
  There are no big words in it, only {subject}.
  It spends a whole verse on {subject}. I wanted two.
  Everyone has a story about {subject}. This is now mine.
  It looks you in the eye and sings about {subject}.
  I've got a drawer full of songs about {subject}. This one goes on top.
  It begins as a joke and ends up being about {subject}.
  If you ask them, they'll say it's about nothing. It's about {subject}.
  You don't need the title to know what it's about: {subject}.
  It's the first song I'd play to someone who's never known {subject}.
  The subject's as old as music: {subject}. The words are from today.
  Two lines in, and you can see it in front of you: {subject}.
  It has a good deal to say about {subject}.
  What's it about? On the bus I'd have said {subject}. At home I wasn't so sure.
  It could've been sentimental. It's about {subject}, after all.
  The whole room went quiet at the part about {subject}.
  Someone had to write it down one day: {subject}.
  I could live without most songs, but not without the one about {subject}.
  It takes its time, as you should with {subject}.
  One short chorus, and you'll see it all: {subject}.
  It would make a good film, the one about {subject}.
  It's brave enough to be simple about {subject}.
  There are prettier subjects than {subject}. There are few prettier songs.`;

/**
 * Every line has exactly one `{subject}`, followed by a full stop or a comma. That leaves room for
 * subjects with commas of their own: "Cut every line that isn't about money, and who picks up once
 * it's gone. There'll be one good verse left." No verb may depend on the slot, because a subject
 * can be singular, plural or an "-ing" phrase. Subjects begin with a small letter, so the slot
 * can't open a sentence either. With "checking the stove twice", one line becomes "It mentions
 * checking the stove twice. Then it changes the subject." A new line has to read well with all the
 * phrases in `SUBJECTS`, not just with one theme.
 */
export const POOR_WORDS = lines`
  So far it's about rhyming. It wants to be about {subject}.
  Say it in half the words. It's only about {subject}.
  We hear it four times, so I can tell you that it's about {subject}.
  The words read like a postcard about {subject}.
  Tell me one thing that only you saw. It's about {subject}, isn't it?
  The feeling's there. What's missing is a second verse about {subject}.
  It's on the tip of its tongue. I think it's {subject}.
  Next time, tell us less about your feelings and more about {subject}.
  Try again, slower. There's a real song in {subject}.
  I don't believe the rhymes. I do believe the part about {subject}.
  It's in a great hurry to get away from its own subject, {subject}.
  I had to ask what it's about. It's {subject}.
  It uses big words where small ones would do. It's about {subject}.
  You can tell that it really happened. Now make me feel it: {subject}.
  Give it a name, a street and a time of day, and it'll work. It's about {subject}.
  The first verse says all there is to say about {subject}. Then it waits.
  It's a page from a diary, not a song yet, about {subject}.
  It's told from too far away. Take us closer to {subject}.
  It would be a fine song if it trusted us to understand {subject}.
  If I've got it right, and I may not have, it's about {subject}.
  The good line's in the middle, and it's about {subject}.
  It explains to us, patiently, what we already know about {subject}.
  Cut every line that isn't about {subject}. There'll be one good verse left.
  It has the right subject, {subject}. It has the wrong pencil.
  It mentions {subject}. Then it changes the subject.
  Read the words aloud to a friend. If they ask about {subject}, you're getting there.`;

/** For artists who have sung about everything that belongs to a theme this year. */
export const GOOD_KIND = lines`
  A good {kind} tells the truth. This one tells it twice.
  You'd think there were enough songs of this sort. Then comes a {kind} like this.
  It's a {kind} for people who don't like being told how to feel.
  If you only need one {kind} this year, take this one.
  It's a {kind}, and it isn't sorry.
  Every party needs a {kind}. This one also works alone.
  I asked for a {kind} and got a friend.
  It's a {kind} that's read a few books.
  Some write a {kind} with a calendar in hand. This has a pulse.
  It's a {kind}, and I'd play it to someone who needs the opposite.
  There's a {kind} on every record. They aren't all like this.
  You can call it a {kind}. I call it Tuesday, since it's been on all day.
  If you'd told me I'd cry at a {kind}, I'd have brought a tissue.
  It's a {kind} with its shirt buttoned wrong, and it's all the better for it.
  A {kind} can be a small thing. This one fills the kitchen.
  It does what a {kind} should do, and then it does something else.
  My mother doesn't like music, and she's asked me for the name of this {kind}.
  It's a {kind} that you can also use on other days.
  It isn't the first {kind} in the world. It behaves as if it were.
  Other people need a whole film for what this {kind} does before the chorus.
  It's what you'd get if a {kind} had a sense of humour.
  You'll want to write a {kind} yourself, and then you'll see how hard it is.
  Save this {kind} for someone who's earned it.
  It's a {kind} that holds the door for the next one.
  I was in no mood for a {kind}. It didn't ask.
  You could give this {kind} to a stranger and be understood.
  Some days only a {kind} will do. Keep this one in the glove box.
  If this {kind} were a person, I'd introduce it to my parents.
  It's a {kind} for the top of the stairs and the end of the day.
  A {kind} usually asks for sympathy. This one offers some.
  You'll find a {kind} in every taxi. You'll stay in the taxi for this one.
  It's the {kind} that the others will be measured by, at least on my street.
  I know three people who need this {kind} right now, and I'm one of them.
  It treats you like a grown-up, which is rare in a {kind}.
  It's a {kind} with a back door, and that's where it gets good.
  There's no better {kind} to wash a car to.
  As a {kind} it's perfect. As a reason to be late it's even better.
  It's a {kind}, and then, near the end, it's suddenly yours.
  It's a {kind} that never raises its voice, and you'll hear it in the next room.
  I keep a list of songs for long drives. It has a new {kind}.
  Put it next to any other {kind}, and the other one looks at its shoes.
  For a {kind}, it has very good manners and very bad intentions.
  Halfway through this {kind} I put down my coffee. It went cold.
  You could sing this {kind} at a bus stop without explaining yourself.
  Most people have one {kind} in them. {artist} had this one.
  They say that no one needs another {kind}. They hadn't heard it.
  This {kind} gets shorter every time you play it.
  You'll know every word of this {kind} by Friday.
  It's only a {kind} in the way that the sea's only water.
  I don't often use the word "lovely". This {kind} can have it.
  It's a {kind} with one good idea, and the idea would do for three.
  Nothing in this {kind} is louder than it has to be.
  When this {kind} was over, the room felt a size too big.
  Someone will learn the guitar because of this {kind}.
  Give this {kind} one verse before you judge it. You won't need two.`;

/**
 * Unlike a subject, a kind is a short singular noun phrase, so the slot may stand in the middle of
 * a sentence and have a verb after it: "This breakup song ends where it should've begun." The
 * article or other lead-in belongs to the sentence, which is why the entries in `KINDS` have none;
 * with one, "half a {kind}" would get two. The longer kinds need a try as well, since "song about
 * hard times" brings its own "about": "A song about hard times needs one surprise." Each line uses
 * `{kind}` once and no other slot, whereas `GOOD_KIND` has one line that also needs `{artist}`.
 */
export const POOR_KIND = lines`
  It's a {kind} that hasn't met anyone yet.
  The world has one more {kind} now. It'll manage.
  Write the {kind} that only you could write. This one was anyone's.
  It's a {kind}, because it says so on every line.
  Leave the {kind} alone for a while. Write about your street.
  It's a {kind} made from other ones.
  A {kind} needs one surprise. I'd have taken any.
  It knows how a {kind} should sound, and so do we.
  I've met this {kind} before. It had a different coat on.
  There's a {kind} in here somewhere, behind all the adjectives.
  A {kind} should cost the singer something. This one was free.
  Before you write the next {kind}, go for a walk and take a pencil.
  It's half a {kind}. I'd like to hear the other half.
  If this {kind} were a letter, I'd ask who it's for.
  It's a {kind} that looks over your shoulder while it talks to you.
  Ask three friends for their favourite {kind}, and find out why.
  Every line of this {kind} could be in another one, and most of them are.
  You can hear a better {kind} knocking. Let it in.
  This {kind} ends where it should've begun.
  A {kind} can be simple. It can't be vague.
  It has the manners of a {kind}, and none of the trouble.
  This {kind} is on tiptoe. Put your feet down.`;

/*
 * Describes what music sounds like, in two layers that are put together later. STYLES and
 * ANY_SOUND hold short phrases, such as "a riff that doesn't ask", and GOOD_SOUND and POOR_SOUND
 * hold the sentences with a {sound} slot for them. GOOD_GENRE needs no phrase, only a {genre} and
 * sometimes an {artist}, so it still works when no sound is left to mention. ASIDES stands apart:
 * it's keyed by genre, has four entries, and gives undefined for any other name. The album
 * sentences use the same {sound} slot, so a phrase has to fit those as well.
 */
import { lines, names } from '../../../../data/names';

/**
 * Ties a group of related genres to the phrases that suit them. A phrase begins with a small "a"
 * or "an" and has no full stop, because the sentence around it brings its own: "How about
 * {sound}?" with "a talking drum with opinions" becomes "How about a talking drum with opinions?"
 * It also has to fit after "it's", "for" and "with", not just after "there's". The genres are
 * split at commas with names, but the sounds are written one to a line, since some have a comma
 * inside, like "a cowbell, and quite right too".
 */
interface Style {
  genres: readonly string[];
  /** What one hopes to hear in such music. All are singular and fit after "there's". */
  sounds: readonly string[];
}

/**
 * Each genre name stands in one group only, so the order of the groups doesn't matter to a search
 * for the exact name. A search for part of a name would go wrong: "Pop Punk" contains "Pop" but
 * belongs with Rock, and "Country Pop" belongs with Pop. Spellings count as different names, which
 * is why "Hip-Hop" and "Hip Hop" are both listed. The groups differ in size, from eighteen sounds
 * for Pop to five for Jazz's quieter neighbours such as Gospel and Ambient. Given five sounds,
 * Pen.say has nothing new after five uses within a year; hasNew tells beforehand, and ANY_SOUND
 * can step in.
 */
export const STYLES: readonly Style[] = [
  {
    genres: names`Pop, Latin Pop, Country Pop, Folk Pop, Hyperpop, K-Pop, J-Pop`,
    sounds: lines`
      a chorus you could see from space
      a bridge that turns the lights on
      a handclap in exactly the right place
      a synth as bright as a new fridge
      a key change with no shame at all
      a whispered line before the last chorus
      a melody a child could sing and few adults could write
      a bassline with its sleeves rolled up
      a hook with its own dance
      a second voice that giggles
      a pre-chorus better than most people's chorus
      a drum fill that trips and bows
      a verse that winks
      a synth from your parents' wedding
      a chorus that comes a bar early because it can't wait
      a string of nonsense syllables that make perfect sense
      a last line that takes it all back
      a beat made for walking out on someone`,
  },
  {
    genres: names`Hip-Hop, Hip Hop, UK Rap, Grime, Trap, Drill`,
    sounds: lines`
      a drum loop with dust on it
      a bassline that walks like it owns the street
      a verse without one spare word
      a snare like a slammed car door
      a rhyme that lands two bars after you'd stopped waiting for it
      a piano loop from a much sadder record
      a breath that others would've cut out
      a low end you feel in your teeth
      a hi-hat that never sits down
      an ad-lib that's funnier than the line before it
      a bass slide that moves the furniture
      a flute loop with bad intentions`,
  },
  {
    genres: names`R&B, Soul, Neo-Soul`,
    sounds: lines`
      a harmony stacked four voices high
      a bass note held just past decency
      a voice that cracks where it should
      a guitar lick like a raised eyebrow
      a groove with all the time in the world
      an electric piano in a dim room
      a high note on very thin ice
      a pause that says more than the chorus
      a backing vocal that knows a secret
      a drum beat leaning back in its chair`,
  },
  {
    genres: names`Electronic, House, Deep House, Techno, Trance, Dance`,
    sounds: lines`
      a synth line that blinks like a city at night
      a build that takes its time
      a kick drum with excellent posture
      a filter that opens like a garage door
      a chord that never quite lands
      a voice cut into confetti
      a bass you hear with your knees
      a silence right before the drop
      a melody made of three notes and nerve
      an arpeggio climbing the fire escape`,
  },
  {
    genres: names`Drum and Bass, Dubstep, UK Garage, Jersey Club`,
    sounds: lines`
      a break cut to ribbons
      a skipping beat that never falls
      a bassline that wobbles like a bad ladder
      a voice sped up until it smiles
      a drop that empties the bar
      a snare that's already in the next street`,
  },
  {
    genres: names`Funk, Disco`,
    sounds: lines`
      a bassline that can't keep still
      a guitar scratching at the door
      a horn stab with perfect timing
      a string section in sequins
      a handclap from a better decade
      a cowbell, and quite right too`,
  },
  {
    genres: names`Afrobeats, Amapiano, Afro-Pop, Afro-Fusion, Alté`,
    sounds: lines`
      a log drum that rolls in like a friendly truck
      a guitar line as light as a shirt
      a shaker that runs the whole house
      a call that the whole room answers
      a groove that never has to raise its voice
      a horn line with sun in it
      a talking drum with opinions
      a chorus that travels well
      a bassline that smiles first
      a backing vocal straight from the street corner`,
  },
  {
    genres: names`Reggae, Dancehall`,
    sounds: lines`
      a bassline as wide as a river
      a guitar on the off-beat, never late
      an organ bubbling at the back
      an echo that comes back with a friend
      a rhythm that leans on the wall
      a toast shouted over the second verse`,
  },
  {
    genres: names`Latin, Reggaeton, Bachata, Salsa`,
    sounds: lines`
      a trumpet that walks in as if it had paid for the party
      a guitar that flirts with everyone
      a conga that never misses a step
      a chorus built for balconies
      a beat that won't take no for an answer
      a piano dancing on two legs
      a pair of bongos with gossip
      a last verse sung to one person in the room`,
  },
  {
    genres: names`Country, Folk, Acoustic`,
    sounds: lines`
      a steel guitar that remembers your name
      a fiddle at the back of the porch
      a last line that turns the story round
      a guitar recorded so close that you hear the fingers
      a second voice a little further from the fire
      a tune that could be two hundred years old
      a banjo in a hurry
      a verse that names the village`,
  },
  {
    genres: names`Rock, Metal, Punk, Pop Punk`,
    sounds: lines`
      a riff that doesn't ask
      a guitar solo that knows when to leave
      a drummer with something to prove
      a chorus made of gravel
      an amp turned up one notch too far
      a bass that holds everyone's coat
      a scream with good diction
      a chord played by someone late for a bus
      a drum fill that falls down the stairs
      a feedback howl left in for company`,
  },
  {
    genres: names`Alternative, Indie`,
    sounds: lines`
      a guitar that jangles like keys
      a voice that sounds as if it just woke up
      a bassline smarter than the words
      a drum take with the mistakes left in
      a keyboard from a flea market
      a chorus that shrugs and means it
      a guitar line walking home alone
      a tambourine with low expectations`,
  },
  {
    genres: names`Jazz`,
    sounds: lines`
      a saxophone thinking out loud
      a brush on a snare, like rain in no hurry
      a piano chord with one wrong note, the right one
      a double bass pacing up and down
      a solo that finds its own way home
      a trumpet with its hat pulled down`,
  },
  {
    genres: names`Gospel`,
    sounds: lines`
      a choir that lifts the roof and puts it back
      an organ that's seen it all
      a clap on two and four that you'll join in with
      a last chorus that refuses to be the last
      a voice that could wake the village`,
  },
  {
    genres: names`Classical, Orchestral`,
    sounds: lines`
      a cello line that never hurries
      a string section holding its breath
      an oboe alone in a big room
      a crescendo you can see coming for miles
      a silence as well written as the notes`,
  },
  {
    genres: names`Ambient, Lo-fi, Lo-Fi`,
    sounds: lines`
      a chord that takes a minute to arrive
      a tape hiss like distant rain
      a piano heard through a wall
      a beat as soft as slippers
      a drone with a window in it`,
  },
];

/** The same for any music, for artists whose genre has been described enough this year. */
export const ANY_SOUND = lines`
  a pause in exactly the wrong place, which makes it right
  a second verse that's better than the first
  a last chorus with the brakes off
  an intro that doesn't waste your time
  a middle that no one saw coming
  a piano that's a little out of tune, on purpose
  a drum that comes in late and apologises to no one
  a voice recorded so close that you hear the smile
  a line sung twice, and meant differently
  a laugh left in at the end
  a melody that goes up where others go home
  a note held until it means something
  a beat that leaves room for your own feet
  a harmony that comes in like an old friend
  an ending that simply stops
  a bassline you could walk home to
  a chorus that waits until you need it
  a bridge worth crossing
  a breath before the big line
  a guitar that only plays four notes, the right four
  a tambourine, used like pepper
  a verse that's almost spoken
  a crack in the voice that money can't buy
  a tempo that makes you stand up straight
  an echo from the far end of a corridor
  a choir of three people pretending to be thirty
  a rhythm borrowed from a washing machine
  a melody that turns up again, wearing a hat
  a quiet part that makes you check the speakers
  a string part that costs nothing and looks like a million
  an organ two streets away
  a whistle that'll drive your family mad`;

/**
 * About the sound of a good work. Many sounds end with a clause of their own, so a sentence or a comma has to end there,
 * too.
 */
export const GOOD_SOUND = lines`
  Listen for this: {sound}.
  It's all there in the first ten seconds, even {sound}.
  Just when you're settled in, there's {sound}.
  The secret is {sound}.
  Underneath it all there's {sound}.
  Someone had the sense to leave room for {sound}.
  You come for the chorus. You stay for {sound}.
  I'd have been happy with nothing but {sound}.
  What lifts it off the ground? I'd say it's {sound}.
  The whole thing turns on {sound}.
  The whole thing hangs from {sound}, and nothing drops.
  All day I've been humming one thing: {sound}.
  Be patient, because there's a reward: {sound}.
  I've lost count of how often I went back for {sound}.
  My notes say "{sound}", underlined twice.
  Take away the rest and you'd still have {sound}.
  The best seat in the house goes to {sound}.
  If you only remember one thing, it'll be {sound}.
  It's the little things. Here, for example, it's {sound}.
  A lesser artist would've buried the best bit, {sound}.
  Hidden in the second verse there's {sound}.
  It's {genre} with the windows open. Outside, there's {sound}.
  It has what {genre} needs most: {sound}.
  Anyone who plays {genre} will envy them one thing: {sound}.
  Those who teach {genre} may want to write this down: {sound}.
  It could've been any song. Then there's {sound}.
  Whoever thought of it should get flowers: {sound}.
  A word about the sound: {sound}. And another word: yes.
  I won't describe the best moment. All right, it's {sound}.
  You'll be doing the dishes, and suddenly there it is: {sound}.
  It's {genre} down to the shoelaces, with {sound}.
  There's a lot going on, but your ear keeps finding {sound}.
  Good {genre} always has one thing you can't explain. Here it's {sound}.
  It opens quietly and keeps its treasure for later: {sound}.
  You could build a house on {sound}.
  On paper it's nothing special: {sound}. On headphones it's a holiday.
  The neighbours have asked me about {sound}.
  The reason I missed my stop was {sound}.
  Turn it up and wait for {sound}.
  It took me three listens to notice {sound}.
  Halfway through, someone opens a door, and there's {sound}.
  If I could steal one thing from it, I'd take {sound}.
  Half of the charm is {sound}.
  They could've stopped there. Instead they added {sound}.
  Play it on a train, and look out of the window when you get to {sound}.
  I played it to the cat. Her ears went up at {sound}.`;

/** Without anything special to hear. */
export const GOOD_GENRE = lines`
  As {genre} goes, this is the deep end.
  Most {genre} this year stands still. This moves.
  It keeps the rules of {genre} and breaks the furniture.
  You don't need to like {genre} for this.
  It remembers why people fell for {genre} in the first place.
  If you've given up on {genre}, come back for an evening.
  It plays {genre} the way others tell stories.
  There's a lot of {genre} about. There isn't much like this.
  It treats {genre} like a family recipe: with respect, and more garlic.
  Anyone can make {genre}. Few can make it smile.
  It's {genre}, freshly washed.
  It sounds as if {genre} had been invented for it.
  Some people play {genre}. {artist} [speaks|speak] it.
  This is {genre} with nothing to prove, which proves it.
  Put it on, and someone will ask you what else you know in {genre}.
  It has one foot in {genre} and the other out of the window.
  People who hate {genre} should hear this first. People who love it already have.
  If {genre} had a front door, I'd hang this on it.
  You can tell that {artist} grew up on {genre}, and then grew.
  It's {genre} without the fancy dress.
  The rules of {genre} are on page one. This begins on page two.
  Play it to the people who say that {genre} all sounds the same.
  It does for {genre} what a good night's sleep does for the rest of us.
  I know people who've made {genre} for twenty years and never got this far.
  It's {genre}, and it's also none of your business.
  It sits in the middle of {genre} and looks in all directions.
  Somewhere a shop is going to file this under {genre}. It'll need a bigger shelf.
  Explaining {genre} to my father took ten years. This would've done it in one go.
  There's {genre} for the gym and {genre} for the bath. This is for both.
  It wears {genre} like a jacket that fits at last.
  It's the sort of {genre} you lend to someone and never get back.
  I've heard {genre} with more money in it, and less to say.
  It makes {genre} look easy. It isn't. I've tried.
  If someone asks you what {genre} is, don't explain. Press play.
  It left home for {genre}, and it still sends postcards.
  You'd know it was {genre} from the next room. You'd still go and look.
  Somewhere between old {genre} and whatever comes next, {artist} found a chair.
  Some {genre} only works at night. This works at breakfast.
  It's {genre} for grown-ups, and their children will steal it.
  Put on any {genre} from last year after this. It'll sound like homework.`;

/**
 * One list does the work of two here: some lines need {sound}, others only {genre}, and "Good
 * {genre} needs {sound}" needs both. So both values should be at hand before a line is picked. The
 * lines also disagree about the sound. In "What's missing is {sound}" the song lacks it, in "The
 * best idea in it is {sound}" the song has it, so two of them with the same phrase could
 * contradict each other in one review. As in GOOD_SOUND, the phrase has to be followed by
 * punctuation; here it's a full stop or a question mark each time.
 */
export const POOR_SOUND = lines`
  The best idea in it is {sound}.
  For a moment there's {sound}. Build on that.
  What's missing is {sound}.
  Imagine the same song with {sound}.
  We'll talk again when there's {sound}.
  It needs one thing to hold on to. I suggest {sound}.
  I kept waiting for {sound}. I'd wait again.
  Good {genre} needs {sound}. This has a metronome.
  It's {genre} by the book, and the book's from the library.
  It remembers to be {genre} and forgets to be a song.
  Somewhere under the mud there's {sound}.
  One surprise would help. It needn't be much: {sound}.
  It has all the furniture of {genre}, and no one's home yet.
  It's {genre} with the handbrake on.
  Nothing stands out, so make something stand out. How about {sound}?
  As {genre} goes, it's still in the shallow end, with its arms up.
  Cut the first half minute and begin with {sound}.
  It might've got away with it if there'd been {sound}.
  It wants to be {genre} so much that it forgets to breathe.
  The {genre} is all there. The spark's on its way.
  I only sat up once, and that was for {sound}.
  Learn the rules of {genre} first. Then please break them.
  The drums are polite, and {genre} isn't a polite business.
  Play it to three people who love {genre}, and watch their feet.
  Every sound in it comes from a box marked "{genre}". Open another box.
  Turn half of it off. What's left might be {sound}.
  It has the speed of {genre}, and the temperature of a waiting room.
  You've heard the {genre} that you love. Now write what's missing from it.
  If there's a second version, let it begin with {sound}.
  I'd swap the whole second verse for {sound}.
  It's {genre} with its coat still on.
  Ten seconds in, you know the rest. Surprise us with {sound}.
  Leave more room, and put one thing in it: {sound}.
  It sounds like {genre} heard through someone else's headphones.
  The recipe for {genre} is right. Someone forgot the salt.
  It's good {genre} for a lift, if you're only going up one floor.
  I wrote down one thing to keep: {sound}.
  You can't hum it, and you can't argue with it. Good {genre} lets you do both.`;

/** A remark in passing about the sound that each of these genres is known for. */
export const ASIDES: Readonly<Record<string, string>> = {
  'Hip-Hop': "The drum machine's low end deserves a credit of its own.",
  Pop: 'And yes, the hook will be in your head on Sunday too.',
  Rock: 'Guitar riffs were declared dead again last month. No one told this one.',
  Electronic: 'For a landscape made of ones and zeros, it has surprisingly good air.',
};

import { lines } from '../../../../data/names';

/** What happened around a release, told in one sentence. The most remarkable ones come first. */
export const STORIES = {
  debut: lines`
    It's the first thing {artist} [has|have] ever released. Remember where you were.
    Hello, {artist}. Everyone's first song is a letter to strangers, and this one's arrived.
    Not many people knew {artist} last week. That's how it always begins.`,
  firstAlbum: lines`
    It's {artist}'s first album, and a first album only happens once.
    After all those singles, {artist} finally [has|have] a spine to put on a shelf.
    First albums are made of everything you've ever thought. You can hear that here.`,
  comeback: lines`
    {artist} went away and came back with this. The break was well spent.
    It's the first sign of life after the break, and the pulse is good.
    Some artists come back because they need the money. {artist} came back because of this.`,
  fallenBack: lines`
    It's the first one after the break, and it still has sleep in its eyes.
    {artist} went away and came back. The music hasn't yet.`,
  numberOne: lines`
    How do you follow a number one? {artist} did it by not trying to.
    After “{hit}” went to number one, the easy thing would've been the same song again. It isn't.
    The number one before it casts a long shadow, and it's nice and cool in there.`,
  sample: lines`
    It's built on “{sample}” by {original}, and it pays the debt with interest.
    You'll recognise a piece of “{sample}”. {original} would've smiled.
    It borrows from “{sample}”, and brings it back cleaner.
    The bit you know is “{sample}” by {original}. The bit you'll remember isn't.
    It takes “{sample}” by {original} out for a drive, top down.
    There's a slice of “{sample}” in it, cut by someone who was hungry.`,
  leaked: lines`
    Half the town had heard it before it came out. The other half was only being polite.
    It leaked. It would've deserved a proper entrance.
    Someone couldn't wait and leaked it. Don't do that, though I see why.
    You may know it from the leak. It sounds better with its shoes on.`,
  rival: lines`
    It came out on the same day as {rival}. Bad luck, and no fault of the music.
    {rival} released music on the same day. Hear both, and take your time with this one.
    Sharing a release day with {rival} is like sharing an umbrella with a parade.
    Everyone was looking at {rival} that day. Look here.`,
  better: lines`
    “{last}” got {lastScore} here. Someone's been working.
    It's a long way up from “{last}”, and they took the stairs.
    If you gave up after “{last}”, this is your moment to come back.
    I was hard on “{last}”. I'd like to think it helped.
    “{last}” was the run-up. This is the jump.
    Put it next to “{last}” and you'd swear it's another artist.
    Whatever changed since “{last}”, keep changing it.
    After “{last}” I'd have bet against this. I'd have lost my bike.
    It's got everything that “{last}” was looking for.
    You can hear that “{last}” kept someone awake at night.`,
  worse: lines`
    After “{last}” I'd hoped for more.
    “{last}” got {lastScore} here. This sounds like the day after.
    Go back to “{last}” and listen to what you did there. Do that.
    It lives next door to “{last}” and borrows its sugar.
    We know they can do it. “{last}” is the proof.
    “{last}” set the bar. This one walks under it.
    Put “{last}” on afterwards. It's only fair to everyone.
    It's the sort of record that makes you miss “{last}”.`,
  busy: lines`
    It's their {nth} song in four weeks. Some things are better for waiting.
    That's {count} songs in a month. The postman's asked for help.
    At {count} songs a month, even a good one hardly gets to sit down.
    They've released {count} songs in four weeks. I'd like to meet whoever does the laundry.
    This month's {count} songs could've been one very good one.
    {artist} [releases|release] songs like others post pictures: {count} this month.
    There were {count} new songs by {artist} on my desk this month. I've bought a bigger desk.
    With {count} songs in four weeks, you start to know the band's coffee order.`,
  silence: lines`
    We'd waited {weeks} weeks for something new. It didn't feel rushed.
    It's been quiet for {weeks} weeks. Quiet suits them, and so does this.
    After {weeks} weeks without a song, you forget a voice. This reminds you.
    {weeks} weeks is a long time in music. Someone's used them.`,
  albumBest: lines`
    It's the best thing on “{album}”. Start there.
    If you only take one song from “{album}”, take this one.
    The whole of “{album}” leans towards this song.
    Every album has one song that pays the rent. On “{album}” it's this one.
    “{album}” has a best song, and I'm looking at it.
    Play it before the rest of “{album}”, and you'll want the rest.
    If “{album}” were a street, this would be the house with the garden.
    I've marked one song on “{album}” with a star. It's this one.
    It's the song that people will buy “{album}” for.
    On “{album}” everything else gets ready for this.
    Half of “{album}” would like to be this song when it grows up.
    It's the reason “{album}” exists, or it ought to be.
    Take “{album}” to a party and play this one first.`,
  albumWeakest: lines`
    On “{album}” it's the song you'd make tea to.
    It's the one song on “{album}” that doesn't know why it was invited.
    “{album}” would be stronger without it, and it'd be happier as a B-side.
    “{album}” goes to get a drink during this one.
    It's on “{album}” because someone had counted on another song.
    If “{album}” ever runs late, this is the one to leave behind.
    On “{album}” it stands at the back and holds the coats.`,
  albumOpener: lines`
    It opens “{album}”, and it holds the door.
    As the first song on “{album}”, it shakes your hand and takes your coat.
    First song on “{album}”, and it already knows how the story ends.
    “{album}” begins here, and it begins well.
    It's how “{album}” says good evening.
    It opens “{album}” like someone opening curtains.
    “{album}” puts it first, so you know who's talking.
    You can't begin an album much better than “{album}” does here.
    It's the front door of “{album}”, and the paint's still wet.
    It starts “{album}” in second gear and never looks back.
    Before “{album}” has really begun, it's already got you.`,
  albumCloser: lines`
    It closes “{album}”, and then you sit there for a bit.
    As the last song on “{album}”, it turns off the lights room by room.
    It has the last word on “{album}”, and it uses it well.
    “{album}” ends here, and it doesn't want to.
    It's where “{album}” puts its shoes back on.
    It sends you home from “{album}” with a slice of cake.
    The last song on “{album}” is the one you'll take to bed.
    “{album}” couldn't have ended on anything else.
    It ends “{album}” with the door left open.
    After this, “{album}” is over, and the room's bigger than before.
    It's the last song on “{album}”, and it's in no hurry to be.`,
  albumTrack: lines`
    On “{album}” it's track {track}. Don't skip to it, arrive at it.
    It sits in the middle of “{album}” like a friend in the middle of a sofa.
    You'll find it on “{album}”, at number {track}, being itself.
    “{album}” needed a song like this at about this point.
    It makes more sense on “{album}”, between its neighbours.
    At track {track}, “{album}” looks out of the window for a moment. This is that moment.
    Hear it on “{album}” first, then alone. They're two different songs.
    It's track {track} on “{album}”, where most albums go for a smoke.
    Without it, “{album}” would have a hole in its jumper.
    On “{album}” it comes just in time.
    “{album}” changes its shoes here, at track {track}.
    I first met it on “{album}”, and we've stayed in touch.
    It keeps “{album}” honest.
    Track {track} of “{album}”, and there's still fuel.
    “{album}” catches its breath here, and so do you.
    By track {track} you know your way around “{album}”. Then it moves the stairs.
    On “{album}” it's the song between two better-known ones. Don't be fooled.
    It's where “{album}” stops showing off and starts talking.
    Someone will tell you it's their favourite on “{album}”. Keep that someone.
    At track {track}, “{album}” rolls up its sleeves.
    You'll miss it on the first round through “{album}” and wait for it on the second.
    It's the quiet worker on “{album}”.
    It comes at number {track} on “{album}”, and it comes with snacks.
    “{album}” turns a corner here, and the light's different.
    In the family that is “{album}”, it's the aunt with the stories.
    It's track {track} on “{album}”, and I'd already stopped counting.
    On “{album}” it's easy to overlook. Please don't.
    It does the heavy lifting on “{album}”, and no one thanks it. Thank you.
    If “{album}” has a kitchen, this is where it is.
    It holds the two halves of “{album}” together, like a good belt.`,
  newGenre: lines`
    It's their first go at {genre}, and they didn't ask for directions.
    {artist} and {genre}: I didn't see it coming either.
    They've never made {genre} before. You'd never know, and I'm telling you anyway.
    Changing to {genre} takes courage when your fans have learnt the old steps.`,
  sameTheme: lines`
    It's their {nth} song about this in a year. There's a whole shelf of it now.
    They've been here before: {count} songs in a year on one theme. Go outside, look at something else.
    With {count} songs a year on the same subject, {artist} could teach it.
    One theme, {count} songs, one year. I admire the patience, mostly my own.
    Of the year's songs by {artist}, {count} have had the same thing on their mind.`,
  streak: lines`
    That's three great ones in a row. I've stopped calling it luck.
    They're on a run, and no one's found the brakes.
    It follows two other great ones, and it isn't even out of breath.
    I keep waiting for the bad one. It keeps not coming.
    This is what it looks like when someone can't miss.
    The last two were this good as well. It's getting hard to write these.
    Critics like a fall. {artist} [doesn't|don't] seem interested.
    Another week, another one for the wall.`,
  trend: lines`
    Everyone's writing about this at the moment. Few do it with a straight face.
    It's the theme of the season, and here's someone who means it.
    The subject's in fashion. This'll still fit when it isn't.
    You'll hear a lot of songs about this in the coming weeks. Hear this one first.`,
  long: lines`
    It takes {minutes} minutes and knows what to do with them.
    At {minutes} minutes it asks a lot. Say yes.
    {minutes} minutes is long for a song, and short for a journey like this.`,
  tooLong: lines`
    It takes {minutes} minutes. Three would've done.
    At {minutes} minutes you could've learnt to play it by the end.`,
  short: lines`
    It's gone after two minutes, like the last biscuit.
    It's so short that you'll play it twice by accident.
    Under two minutes, and nothing's missing.`,
  live: lines`
    It was recorded live in {city}, and you can hear that someone spilt a drink.
    The crowd in {city} sings so loudly that it should get royalties.
    Live in {city}: the songs have been on the road, and the road did them good.`,
  compilation: lines`
    You know these songs. In a row, they tell you how you've been.
    It's a collection, and it's the quickest way to explain {artist} to your father.
    Nothing in it is new, and it's good to see them all in one room.`,
  /** The songs of an old album, and nothing else. */
  remaster: lines`
    Nothing's been added. Something's been wiped off the glass.
    The same songs, and now you can hear the room as well.
    You know every note. So does the person who cleaned them.`,
  edition: lines`
    It's an album you know, with a few more songs in its pockets.
    A second visit to a record that's kept the kettle on.
    You own most of it already. You'll want the rest.`,
} as const satisfies Record<string, readonly string[]>;

/** On the tracks of an album. */
export const TOP_AND_LOW = {
  good: lines`
    Start with “{top}”. If that doesn't get you, check your pulse.
    “{top}” is the song people will ask for by humming it.
    Of the {count} songs, “{top}” is the one that'll outlive us.
    Everyone will have a favourite. Mine's “{top}”, until tomorrow.
    It's worth it for “{top}” alone, and there's plenty around it.
    “{top}” is the heart of it. You'll hear it beat from the first song on.
    By the time “{top}” comes along, you've stopped doing anything else.
    Play “{top}” to a friend and watch their eyebrows.
    I keep going back to “{top}”, like to a window.
    The {count} songs hold hands, and “{top}” leads the way.
    If there's any justice, “{top}” will be on every radio by summer.
    “{top}” sits in the middle of everything like a good fire.`,
  mixed: lines`
    Keep “{top}”. Have a quiet word with “{low}”.
    “{top}” shows what they can do, and “{low}” shows what time it was.
    “{top}” is worth your evening. “{low}” can wait in the car.
    With {count} songs like “{top}”, this would've been another review. One of them is “{low}”.
    Start with “{top}”, leave before “{low}”.
    “{low}” should've stayed in the drawer. “{top}” should be on the radio.
    There's a lot of road between “{top}” and “{low}”.
    Build the next album on “{top}”. Learn from “{low}”, then let it go.
    “{top}” gets away with it. “{low}” gets caught.
    I'd trade “{low}” for one more minute of “{top}”.
    Between “{top}” and “{low}” lies the whole problem.
    Everything that “{top}” gets right, “{low}” forgets again.`,
} as const;

/*
 * Holds the opening sentences of reviews, sorted by how good the score was and by what is being
 * judged, plus two small extra lists for special cases in a career. A score is first turned into
 * one of the four bands, and that band's entry in the table gives the candidates. verdictOn in
 * write.ts joins the lists that fit into one pool and has the pen say one line of it. The extras
 * are exported apart from the table because they depend on the artist's earlier scores as well as
 * the band. It is all constant text, so the rules about who may read what live with the code that
 * builds the pool.
 */
import { lines } from '../../../../data/names';

/** How much the critics liked a work. */
export type Band = 'high' | 'warm' | 'mid' | 'low';

/**
 * The sentence lists of one band. The pool for a review is "any" plus either "track" or "album",
 * and "known" joins only when an earlier review reached 7 or more. For example, an album scored
 * 4.0 by a beginner draws from 8 general and 5 album lines, 13 in all. After an earlier 8.0 the
 * same album also gets the 5 known lines and the 2 in FALLEN_ALBUMS, which makes 20. Because
 * "known" is optional, a band can leave it out, as "high" does, and the reader then falls back to
 * an empty list.
 */
interface Verdicts {
  /**
   * Lines that go into the pool for songs and albums alike, so a sentence here must not speak of a
   * track list, a chorus or anything else that only one of them has. The only gap that gets filled
   * in a verdict is {artist}, because verdictOn passes no other word: a {title} or {genre} belongs
   * in the body of the review. Square brackets hold two forms of a verb, as in [makes|make], for
   * artists who take the singular or the plural. Double quotes must come in pairs within a line,
   * since they are turned into curly ones two at a time.
   */
  any: readonly string[];
  /**
   * Lines for every review whose type isn't 'project'. They may mention a verse, a chorus or an
   * ending, which an album line can't. They share the pool with "any" at equal footing, line by
   * line, so the longer this list is, the larger its part of the pool. These are the longest lists
   * in each band. The line is stored as the blurb and the body is written separately, so a
   * sentence here can't lean on anything the body says, such as a guest or a theme.
   */
  track: readonly string[];
  /**
   * Lines for reviews of type 'project'. They can talk about order, length and songs to skip, but
   * not about a particular number of songs, because nothing here is checked against the work: the
   * choice rests on the score, the type and the earlier scores alone. Lines that name the best and
   * the weakest track belong to the body, where the songs are at hand. In the low band this list
   * is open to beginners too, so scorn meant for someone with a reputation goes into "known" or
   * FALLEN_ALBUMS.
   */
  album: readonly string[];
  /** For artists who have had better reviews. Beginners get no scorn. */
  known?: readonly string[];
}

/** The first sentence of a review. It stands alone, on the cards too. */
export const VERDICTS: Record<Band, Verdicts> = {
  high: {
    any: lines`
      A tour de force of sonic architecture.
      Redefines the boundaries of the genre with surgical precision.
      An introspective masterpiece that feels both ancient and futuristic.
      A shimmering, kaleidoscopic journey into the artist's psyche.
      Everyone else can take the week off.
      It does the hardest thing in music: it sounds easy.
      I took notes for a minute. Then I put the pen down.
      {artist} [makes|make] it look like breathing.
      It has the nerve to be simple.
      You don't listen to it. You move in.
      It's not perfect. It's better than that: it's alive.
      Bold where it could've been clever, and clever where it could've been loud.
      It sounds expensive in the one way money can't buy.
      Clear the shelf. This one's staying.
      It leaves fingerprints.
      So well made that you forget anyone made it.
      Everything leans forward. Nothing falls over.
      No tricks, no mirrors, and still something disappears.
      It wears its heart on a very well-cut sleeve.
      This is what all the others were practising for.
      Whatever's in the studio kettle, buy more of it.
      The kind of record that makes critics late with their copy.
      Grown-up, reckless, and in tune.
      Every detail has a job, and none of them is late.`,
    track: lines`
      The next song on the playlist has every reason to be nervous.
      It opens like a door, and you won't find the handle again.
      A song so sure of itself that it whispers.
      Play it once for the tune, and again to find out how it's done.
      Nothing in it is new, and you've never heard it before.
      You'll think you know it from childhood. You don't. It's just that good.
      A small song with an enormous shadow.
      It knows exactly when to stop, which is more than I can say for my colleagues.
      Somewhere a rival has just switched off the radio and gone for a long walk.
      It earns its chorus, and then it earns it again.
      You could take out any instrument and it'd still stand. Please don't.
      There's not a lazy second in it.
      It walks in late, says one thing, and everyone repeats it for a year.
      It makes patience sound like a party.
      It'll be played at weddings by people who haven't understood it, and that's a compliment.
      You can hear the exact second at which good turns into great.
      The quiet parts are louder than most people's loud ones.
      It's over too soon, and that's the only thing wrong with it.
      {artist} [has|have] written the song that others will be measured by this year.
      {artist} could've stopped after the first verse and still won.
      A song to burn the rice to.
      It's built like a good joke: you see it coming, and it still gets you.
      Play it to someone who says they don't care for music.
      You'll hear it in shops for ten years and never once mind.
      There are cleverer songs this month. There isn't a better one.
      It has so much to say, and so little need to say it.
      Heartfelt, without the handkerchief.
      I've looked for the weak spot. I'm still looking, and I'm having a lovely time.
      It turns the lights up so slowly that you only notice once you can see everything.
      Half the country will hum it by Friday. The other half will pretend not to.
      Reviewing a song this good feels like talking in the cinema.
      It takes one idea for a long walk and comes home with three.
      Someone should put it behind glass. Then someone should break the glass.
      It arrives whole, like weather.
      I'd swap half my records for the middle of this one.
      Not a hair out of place, and still it looks as if it slept in its clothes.
      It has the confidence of a cat on a piano, and hits all the right keys.
      A good song asks for your attention. This one simply has it.
      It has a lump in its throat and a spring in its step.
      It gets under your skin, puts the kettle on, and stays.
      You could hang a whole career on this.
      Its one fault is that the rest of the day sounds worse.
      When people ask me what I mean by "good", I'll play them this.
      It burns slowly and leaves no ash.
      The last note hangs there like a coat that no one wants to take down.
      Three listens in, I'd cancelled my evening.
      It comes in through the kitchen and ends up running the house.
      You'll want to ring someone about it.
      It dances as if the floor had been waiting.
      Some songs grow on you. This one was already there.
      They'll teach this one.
      I'm told it took weeks. It sounds like it took a breath.
      It's the song you'd send into space to make us look good.`,
    album: lines`
      An album in the old sense: take one song out and the rest will ask where it went.
      I meant to skip through it. I sat down instead.
      It has a first song, a last song, and a reason for every one between them.
      Put the phone away, close the door, and give it the hour it asks for.
      An album with no songs to skip. I checked twice.
      It's not a pile of singles. It's a house, and every room has a window.
      The year's other albums have just become the year's other albums.
      {artist} [has|have] made the record that the posters always promised.
      By the last song you'll feel you've been somewhere and met people.
      It's the rare album that gets better when you know what's coming.
      You could live on this one for a winter.
      Play it in order. Someone clearly lost sleep over that order.
      It ends, and the silence afterwards belongs to it too.
      A record to lend to people you trust.`,
  },
  warm: {
    any: lines`
      A solid effort that occasionally gets bogged down in its own ambition.
      One good idea short of a great one.
      It'll win you over on the third listen. Give it three.
      Good bones, good heart, and one coat of varnish too many.
      Nearly there, and the view from here is already fine.
      Handsome, well fed, and a touch too well behaved.
      Everything works. Next time, let something break.
      You can hear how good the next one's going to be.
      A little less polish and this could cut glass.
      Solid ground. Now jump.
      Better than it needed to be, and not yet as good as it could've been.
      All the feeling's there. Some of it is still in its packaging.
      It reaches for the top shelf and gets the second one.
      Worth your evening, if not yet your diary.
      It's at its best when it forgets that we're listening.
      Warm, generous, and one size too large.
      Pleasant company, with flashes of something wilder.
      The engine's running beautifully. Where are we going?`,
    track: lines`
      A song with a lovely face and sensible shoes.
      Strong enough to stand up, not yet strong enough to dance.
      You'll hum it on the stairs and lose it at the door.
      The chorus is worth the wait. The wait's a little long.
      It knocks politely where it could've come in through the window.
      Half of it is excellent. The other half is holding its coat.
      A warm handshake of a song.
      It plays its best card a little early.
      There's a bolder song inside it, banging on the lid.
      It gets two things very right and one thing nearly.
      It improves any room it's in, without ever running it.
      It smiles at you from across the room and never quite comes over.
      The verses drive. The chorus looks for a parking space.
      Clever, catchy, and slightly pleased with both.
      There's a minute in here that I'd frame.
      It hits the mark and then apologises to it.
      A proper tune, dressed for the office.
      I liked it more each time, and I liked it to begin with.
      It could lose a verse and no one would call the police.
      A good song with a great one's handwriting in the margins.
      You'll trust it with your keys by the end.
      It tells a good story and then explains it.
      A slow smile of a song.
      If the ending were as brave as the beginning, I'd be out of big words.
      Nothing to skip, one thing to rewind.
      A fine day out with someone who checks the forecast.
      Give it good speakers and an open window.
      It leaves the party on time, which is a pity.
      It's two good songs sharing a flat.
      You'd stay on the line for it.
      It walks you home and forgets to come in.
      A good song in a week of better ones, or the other way round.
      It has one foot on the accelerator and one on the brake.
      The second verse is a present. The third is the receipt.
      Someone loved this song enough to finish it. Almost.
      You'd lend it your bike, though not your car.
      It makes a promise in the first minute and keeps most of it.
      The tune's in the room before you are, and out again too soon.
      It's the friend of a great song, and they look alike.
      A song for the good half of a bad day.
      It laughs at its own joke, but the joke's good.
      Two more nights on the chorus, and I'd be writing something else.
      It gets a little shy just when it should take its coat off.
      It's more charming than it knows, and cleverer than it needs to be.
      It runs up the stairs and stops to read the notices.
      Play it loud. It's better when it can't hear itself think.
      Everything's in its place. I miss the place where nothing is.
      I'd dance to it with people I know.
      A song you'd gladly meet again.
      It's good, and it's waiting for someone to say so. There.
      It keeps a great line for the very end, so stay.
      There's a great song behind it, holding its breath.`,
    album: lines`
      A good album with a great EP inside it.
      Strong start, strong finish, and a middle that's looking for its glasses.
      It could lose three songs and gain a whole star.
      Play the first half on the way there and the second half if there's traffic.
      More hits than misses, and the misses at least swing.
      An album that knows who it is on every second song.
      It has the songs. It doesn't have the order yet.
      It stays a little longer than its welcome, but it does the dishes.
      I'd have put the last song first. I'd still have played them all.`,
    known: lines`
      Competent and catchy, but lacks the danger of their earlier work.
      They've been better than this, and they'll be better again.`,
  },
  mid: {
    any: lines`
      It aims for the stars but lands safely on the roof.
      Polished production can't quite mask the lack of new ideas.
      Somewhere between a promise and an excuse.
      Well meant, half built.
      It means every word, and could do with fewer of them.
      I wanted to like it more, and so did the music.
      There's talent here. There's also a lot of hallway.
      It has the right ingredients and the wrong oven.
      It could use an argument with someone who knows better.
      So careful that nothing happens to it.
      It's honest, and a little out of breath.
      One more week of work and this would've been another review.
      It takes no risks, and the risks are hurt.
      The bones are here. Now it needs some meat.`,
    track: lines`
      There's a good song in here. It needs someone to let it out.
      It starts a conversation and then checks its phone.
      A first draft in its Sunday clothes.
      The hook's there. It just isn't sharp yet.
      You can see what it wants to be from here, with binoculars.
      It's friendly, it's tidy, and it's gone.
      It sounds like a rehearsal at which everyone got on very well.
      It sits down just when it should get up.
      Not bad. But no one ever ran through the rain for "not bad".
      A cup of tea made with love and lukewarm water.
      It has a beginning, a middle, and another middle.
      It keeps clearing its throat.
      The melody waves from a passing train.
      It's got the nerve. It hasn't got the tune yet.
      A decent song that's afraid of its own chorus.
      It's a sketch of a house you'd like to live in.
      You'd nod along, and then you'd ask who's next.
      It keeps its best line for a moment when no one's listening.
      Fine for the car. Not yet worth the drive.
      It isn't lost. It's just going round the block again.
      There's one bar that's really good. Build the next song on that bar.
      Halfway through, it looks at its watch. So do I.
      It asks a good question and hums over the answer.
      You'll like the second minute. Stay for that.
      A shy song in a loud jacket.
      It's nice. I've looked for another word, and it's nice.
      The wheels turn and the car stays where it is.
      It has good manners and cold hands.
      It's waiting for permission. Granted.
      You can hear the good idea arrive and look for a seat.`,
    album: lines`
      Moments of brilliance are scattered amongst filler tracks.
      Three good songs went on holiday together and brought everyone they know.
      An album that would make a very good single.
      It's long, and it knows it, and it goes on.
      The songs are fine. They've just never met each other.
      There's an album in here that's half as long and twice as good.
      I remember two of them, and I've just heard it.`,
    known: lines`
      They know how to do this. Perhaps that's why they didn't.
      It coasts, and the road goes uphill.`,
  },
  low: {
    any: lines`
      It isn't good yet. It might be the reason the next one is.
      The feeling's real. Almost nothing else has been plugged in.
      It doesn't lack heart. It lacks a second opinion.
      Nothing here is beyond repair, and everything here needs it.
      It's hard to hear what it wants over the sound of it trying.
      The mistakes are at least its own.
      Take it as a rehearsal. It was a useful one.
      Not ready. Better it hears that from me than from an empty room.`,
    track: lines`
      It has a pulse. That's where you begin.
      There's a tune in the next room, and the door's shut.
      It sounds like a voice memo that got ideas.
      A brave go at a song that needed more than bravery.
      It trips over the first step and apologises all the way down.
      It falls apart, but it falls in time.
      Keep the title. Start again from there.
      Every song needs a reason. This one has a running time.
      It's a demo. There's nothing wrong with demos, as long as they stay at home.
      Half the notes are right, which is also true of a doorbell.
      The ambition's audible. So is the fridge.
      There's one line I wrote down. Write ten more like it.
      It gives up at about the point where songs usually begin.
      I'd like to hear this again in a year, by the same people, with time.
      It rushes to a chorus that isn't there.
      The tune goes left, the words go right, and the listener stays where they are.
      It's got the courage of a much better song.
      One day this'll be a story they tell in interviews.
      The parts haven't been introduced to each other.
      It was finished before it was started.
      The song's lost. Someone should've gone with it.
      I played it to the cat. She was kind, and so I'll try to be.
      It's all elbows. So was every good song once.
      You can hear someone learning. Keep the tape.
      It knocks at the right door and runs away.
      The demo of a demo, and I mean that with some hope.`,
    album: lines`
      It's too early for an album. Two of these, done properly, would've been enough.
      A long way to go for one good chorus.
      Brave to make so many songs. Braver to keep only the best.
      An album needs songs that need each other. These are strangers in a lift.
      The track list is the most finished thing about it.`,
    known: lines`
      Sonic wallpaper for a generation that has stopped listening.
      It feels like an algorithm generated this in a basement.
      An unfortunate misstep in an otherwise promising career.
      Under any other name you'd never have heard it. Lucky other name.
      They can do this in their sleep, and this time they did.`,
  },
};

/** Only for albums by artists who have had better reviews. */
export const FALLEN_ALBUMS = lines`
  A confused, derivative mess that fails to justify its runtime.
  Lacks the raw emotion required to pull off such a grand concept.`;

/** Only for the best review of a career. */
export const PEAK = 'This is the sound of an artist operating at the peak of their powers.';

/*
 * Supplies the raw material for short fan reviews: names to post under, and for each number of
 * stars a list of openings and a list of endings. A review is put together from one opening and
 * one ending of the same star level, which gives many different texts from short lists. The title
 * appears in the openings and the artist only in endings, so a pair never repeats either name. As
 * in the critic's texts, braces mark words to fill in and brackets hold the singular and plural
 * verb forms.
 */
import { lines, names } from '../../../data/names';

/**
 * Commas separate the names and the line breaks are only layout, so a name can't contain a comma
 * itself. The names are written as account handles, in lower case with underscores in place of
 * spaces.
 */
export const FAN_REVIEWER_NAMES = names`
  mara_on_repeat, tobi_listens, juno_bside, lena_loops, kofi_turntable, ana_liner_notes, milo_first_play,
  suri_headphones, pavel_hooks, noor_chartwatch, dee_deep_cuts, finn_reviews, yuki_volume_up, rosa_encore,
  bex_top_ten, tomas_rewinds, aiko_last_train, wale_loud_and_clear, ingrid_b_sides, duda_no_fone, hugo_first_row,
  marisol_en_bucle, owen_hums, zeynep_plays_it_twice, bram_from_the_back, nadia_night_shift, leo_skips_nothing`;

/**
 * Used as the key of the templates, so the compiler demands an entry for each of the five levels
 * and rejects a sixth. A computed rating has to be rounded and kept within 1 to 5 first, since a
 * lookup with 0 or 4.5 finds nothing. The lists may differ in length from level to level: 32
 * openings and 32 endings make 1,024 reviews with five stars, and 22 of each make 484 with one
 * star. Some endings name their own score, such as "four stars, the fifth is in the post", so they
 * can't be moved to another level.
 */
export type Stars = 1 | 2 | 3 | 4 | 5;

/** Fan reviews by stars. Any opening fits any ending. */
export const FAN_REVIEW_TEMPLATES: Record<Stars, { opening: readonly string[]; ending: readonly string[] }> =
  {
    5: {
      opening: lines`
      ok "{title}" just moved in and i'm not asking for rent.
      i have been normal about "{title}" for zero minutes.
      "{title}" at night with the window open. that's it.
      my whole street knows "{title}" now, sorry.
      i played "{title}" to my mum and she texted me the lyrics.
      there was a me before "{title}" and he was boring.
      "{title}" fixed my week.
      i wanted to do the dishes and ended up dancing to "{title}".
      whoever let "{title}" happen, thank you.
      not one second of "{title}" is wasted.
      i heard "{title}" once and missed my stop.
      "{title}" goes straight on the list of things i'd defend in court.
      walked home the long way because of "{title}".
      i've explained "{title}" to my dentist.
      put "{title}" on and the washing machine joined in.
      there's a chair in my kitchen that belongs to "{title}" now.
      someone in my building plays "{title}" too and we nod on the stairs.
      "{title}" came with me to an exam.
      first time: hm. second time: oh no. "{title}".
      i lent "{title}" to a friend and want it back.
      it's raining and "{title}" is on. leave me here.
      "{title}" makes me text people i miss.
      my bus driver asked me to stop humming "{title}". then he started.
      i've had "{title}" on since tuesday and the tea is cold.
      "{title}" knows where i live.
      whatever "{title}" costs, it should cost more.
      i closed my eyes for "{title}" and missed a delivery.
      "{title}" came on and nobody at the table spoke.
      i've stopped asking people if they know "{title}". i just start singing.
      "{title}" got me through a monday and most of a tuesday.
      the walls here are thin, so the whole house loves "{title}".
      i'd like to meet whoever doesn't like "{title}", and help.`,
      ending: lines`
      {artist} [understands|understand] me and we've never met
      ten out of five
      crying but in a fun way 😭
      {artist} please take a holiday, you've earned it
      no one talk to me until it's over
      headphones on, world off
      i'd give it six but there are only five
      {artist} [doesn't|don't] miss 🎯
      the goosebumps have goosebumps
      play it at my wedding, i'll find somebody
      this one's for life
      again. again. again.
      five stars and a biscuit
      i'd carry its bags
      my knees agree
      nobody touch the volume
      the neighbours can thank me later
      worth every battery
      i'm learning it on the recorder
      i have nothing funny to say, it's just good
      see you on the floor
      wrote to my mum about it
      i'd tattoo it on the dog, if he agreed
      someone hold my soup
      my heart has a new ringtone
      that's my whole review, i'm busy listening
      put it in the time capsule
      i'm not lending it to anybody
      good night to everything else
      my cat has a favourite part
      i checked, there's no sixth star
      carry me home, slowly`,
    },
    4: {
      opening: lines`
      "{title}" is so good it makes me want a car.
      came for one listen of "{title}", stayed for dinner.
      "{title}" sneaks up on you.
      i was going to skip "{title}" and then it didn't let me.
      the middle of "{title}" though.
      "{title}" is exactly right for the walk home.
      really, really like "{title}".
      "{title}" got better every time, and it started well.
      my running playlist needed "{title}".
      "{title}" makes the bus feel like a film.
      didn't expect to hum "{title}" at work.
      turned "{title}" up twice.
      "{title}" does something nice with my mornings.
      first half of "{title}": great. second half: also great.
      lent an ear to "{title}", got it back warm.
      "{title}" works at low volume, which is how i live.
      a stranger in a queue told me about "{title}".
      heard "{title}" through a wall first. still good through air.
      "{title}" is on my list for guests.
      my plant leaned towards "{title}".
      "{title}" is one small step from my favourite.
      played "{title}" while painting a door. good door.
      "{title}" found me in the cereal aisle.
      i forgive "{title}" its two slow minutes.
      "{title}" has good manners and a loud laugh.
      told my brother about "{title}". he already knew. annoying.
      "{title}" goes well with rain and badly with maths.
      the more i hear "{title}" the taller it gets.`,
      ending: lines`
      one star off because it ends
      {artist} [is|are] cooking and i'm hungry
      almost perfect, which is more fun than perfect
      i'd pay for the ticket
      my flatmate agrees and she hates everything
      {artist} [gets|get] it
      the drums deserve their own fan club
      solid four, would hum again
      saved it, shared it, went to bed happy 🫶
      if the ending was longer i'd move in
      {artist} [knows|know] what they're doing
      telling everyone, gently
      four stars, the fifth is in the post
      i'd cross the road for it
      only next door's dog objects
      the kind you hum in lifts
      would lend it to my sister
      keeps well in the fridge
      good coat on it
      nods all round
      i'll defend it at dinner
      one more listen and we'll see
      it has a key to my flat, not yet a drawer
      close the door, it's getting good
      i'd wait in a short queue for it
      half a star is missing, i'll look under the sofa
      it would make a very good neighbour
      my feet have voted`,
    },
    3: {
      opening: lines`
      "{title}" is fine. i mean it, fine.
      i like "{title}" more than i remember it.
      "{title}" is good company while cooking.
      half of me loves "{title}".
      "{title}" has a great minute.
      played "{title}" three times to be fair.
      "{title}" does what it says on the tin.
      not mad at "{title}".
      "{title}" could have gone further.
      i'd leave "{title}" on if it came on.
      "{title}" and i are seeing how it goes.
      somewhere between nice and very nice: "{title}".
      i've had "{title}" on twice and it hasn't moved in yet.
      "{title}" is like a nice hotel near a motorway.
      the first minute of "{title}" made promises.
      "{title}" is there, i'm there, we nod.
      some of "{title}" is lovely and some is furniture.
      liked "{title}" in the car, less in the kitchen.
      "{title}" reminded me of something i couldn't place.
      i'd give "{title}" a lift home.
      "{title}" could do with a window.
      not sure what "{title}" wants from me.
      "{title}" is a good idea with its coat still on.
      i hummed "{title}" once and then it was a different song.
      "{title}" is the friend you see at other people's parties.
      "{title}" gets nicer towards the end, like most meetings.
      played "{title}" for my plants. no comment.
      "{title}" passed me on the stairs and said hello.`,
      ending: lines`
      part of me was checking the time
      i know {artist} [has|have] a bigger one in there
      three stars, no hard feelings
      ask me again next week
      it's the kind you grow into, maybe
      {artist} had me, then i looked out of the window
      good hook, sleepy verse
      would clap politely 👏
      no skips, no screams
      {artist} played it safe and so do i
      it's a maybe with a good haircut
      background music, but nice background
      ask my brother, he has opinions
      three stars, neatly arranged
      we'll always have the intro
      it's alright, and alright is a lot some days
      maybe louder
      my left foot tapped, the other one didn't
      back in the drawer, not in the bin
      fine with soup
      i'll try again in autumn
      no one got hurt
      i'd recommend it to a cousin, not to a brother
      three stars, they look good in a row
      it needs a nap or a trumpet
      i've paid more for less
      call me when it's sure
      the bassist was awake, at least`,
    },
    2: {
      opening: lines`
      i really tried with "{title}".
      "{title}" lost me at the second verse.
      was "{title}" finished?
      "{title}" is like a text that says 'k'.
      i wanted "{title}" to be a moment and it was a minute.
      "{title}" sounds like monday.
      the cover is better than "{title}".
      "{title}" went in one ear and waited there.
      somebody wake up "{title}".
      i gave "{title}" a second chance and it was late.
      "{title}" has the energy of a queue.
      nope, "{title}" isn't for me.
      "{title}" arrived without its suitcase.
      i kept waiting for "{title}" to start.
      tried "{title}" in three rooms.
      "{title}" and i had a long evening.
      someone left the lid off "{title}".
      i found my keys during "{title}". that was the best part.
      "{title}" is a sketch of a nap.
      gave "{title}" my good headphones. they're hurt.
      "{title}" feels like a form to fill in.
      if "{title}" was a colour it'd be beige.
      "{title}" asked me to wait and then it was over.
      i wrote a shopping list during "{title}". good list.
      "{title}" is all hallway and no room.`,
      ending: lines`
      still love you {artist}, drink some water
      two stars for the effort
      the beat deserved better
      {artist} can do so much more than this
      i checked if my headphones were broken
      next one please
      my cat left the room 🐈
      it's giving first draft
      i'll pretend i didn't hear it, {artist}
      maybe live it's different
      back to my sad playlist
      one star is for the intro
      the second star is for the cover
      i blame the weather
      no soup could save it
      we'll say no more about it
      my sister calls it brave
      it owes me four minutes
      see you at the next one
      {artist}, go and look at the sea
      please check the wiring
      i've been kinder to parking tickets
      we all have a bad tuesday
      somebody give it a hug and a chorus
      the first star is for turning up`,
    },
    1: {
      opening: lines`
      no. just "{title}" and no.
      i want my minutes back from "{title}".
      "{title}" made me like silence.
      who asked "{title}" to come.
      i skipped "{title}" and the next song applauded.
      "{title}" is a cry for help.
      played "{title}" at a party. there is no party now.
      "{title}" is what elevators dream about.
      my phone suggested i stop "{title}".
      "{title}" is not it.
      i've heard better doors than "{title}".
      deleted "{title}", then emptied the bin.
      "{title}" made my soup go cold.
      i paused "{title}" and felt taller.
      my neighbour complained about "{title}" and i took his side.
      "{title}" goes on for longer than it lasts.
      i've returned "{title}" to the wild.
      somewhere a printer is humming "{title}".
      "{title}" walked in with its shoes on.
      i have a favourite silence now. it's the one after "{title}".
      the smoke alarm did it better than "{title}".
      "{title}" frightened a cushion.`,
      ending: lines`
      {artist} blink twice if you need help 💀
      one star because zero isn't a button
      even the chorus wanted to leave
      who approved this, {artist}
      i said what i said
      never again
      and i'm a fan
      the worst part is that it's catchy in a bad way
      {artist} [owes|owe] me an apology and a coffee
      moving on with my life
      my ears have filed a complaint
      respectfully, what was that
      one star, and it's cold out there
      bring a lawyer
      the cat has packed
      refund of time, please
      the skip button sends its regards
      i'd rather queue
      good luck to everybody involved
      let's all have some water
      i've told the group
      someone open a window`,
    },
  };

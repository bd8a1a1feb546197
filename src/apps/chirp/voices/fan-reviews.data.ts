import { lines, names } from '../../../data/names';

export const FAN_REVIEWER_NAMES = names`
  mara_on_repeat, tobi_listens, juno_bside, lena_loops, kofi_turntable, ana_liner_notes, milo_first_play,
  suri_headphones, pavel_hooks, noor_chartwatch, dee_deep_cuts, finn_reviews, yuki_volume_up, rosa_encore,
  bex_top_ten`;

export type Stars = 1 | 2 | 3 | 4 | 5;

/**
 * What fans write, by their stars: any opening with any ending. Their numbers are equal, so that a text returns only
 * after all pairs.
 */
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
      "{title}" goes straight on the list of songs i'd defend in court.`,
      ending: lines`
      {artist} [understands|understand] me and we've never met
      ten out of five
      crying but in a fun way 😭
      {artist} please take a holiday, you've earned it
      nobody talk to me until it's over
      headphones on, world off
      i'd give it six but there are only five
      {artist} [doesn't|don't] miss 🎯
      the goosebumps have goosebumps
      play it at my wedding, i'll find somebody
      this one's for life
      again. again. again.`,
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
      turned "{title}" up twice.`,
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
      telling everyone, gently`,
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
      somewhere between nice and very nice: "{title}".`,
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
      background music, but nice background`,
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
      nope, "{title}" isn't for me.`,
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
      one star is for the intro`,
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
      deleted "{title}", then emptied the bin.`,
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
      respectfully, what was that`,
    },
  };

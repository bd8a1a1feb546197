import { lines } from '../../../data/names';
import type { Lines } from './press.data';

/**
 * How artists speak of themselves. Everybody has one of these tempers for life, so that the proud are proud in good
 * weeks and in bad ones.
 */
export const TEMPERS: readonly Lines[] = [
  // Proud.
  {
    takesTop: lines`
      #1. I'd act surprised, but I'm not an actor.
      "{title}". #1. You're welcome.
      They asked me where I see myself in five years. Here. I see myself here.
      #1 looks good on me. Most numbers do.
      Dear {rival}, the chair is very comfortable. Thank you.`,
    losesTop: lines`
      #1 was getting boring anyway. Have fun, @{rivalHandle}.
      I left the light on for you, @{rivalHandle}. You'll need it to find the way down.
      Lending #1 to {rival}. Lending.
      Week off. Back soon. Don't touch my things, @{rivalHandle}.
      Congratulations to {rival} on my spot.`,
    closeRace: lines`
      {gap} streams. Sleep well, @{rivalHandle}.
      Second place is first place with patience.
      I can hear {rival} refreshing the chart from here.
      {gap} streams behind and still the better shoes.
      Objects in the mirror are closer than they appear, @{rivalHandle}.`,
    entry: lines`
      "{title}". #{rank}. And I was only warming up.
      #{rank} on arrival. I've had worse hotel rooms.
      Hello, Hot 100. You may sit.
      #{rank}. Put it on the fridge.
      They said take it slow, so "{title}" took #{rank}.`,
    shortStay: lines`
      "{title}" was too good for the chart. It left.
      One week on the Hot 100. It was lucky to have me.
      Some songs are for the charts. "{title}" is for people with taste.
      I don't check charts. Who's asking?
      Quality over quantity. One week of quality.`,
  },
  // Warm.
  {
    takesTop: lines`
      "{title}" is #1 and I'm sitting on the kitchen floor. Thank you. All of you.
      You did this. I just sang it. #1!
      Called my grandmother. She asked what I am number one of. Love you all.
      I wrote "{title}" on a bad day. Look at it now. Thank you.
      Thank you for #1. @{rivalHandle}, your song is still my alarm clock.`,
    losesTop: lines`
      What a ride. Congratulations @{rivalHandle}, "{rivalTitle}" is beautiful.
      Thank you for every day at #1. {rival} deserves it, go and listen.
      Dancing to "{rivalTitle}" in my kitchen, honestly. Well done @{rivalHandle}.
      #1 was a lovely place to visit. Take care of it, @{rivalHandle}.
      Not sad. Okay, a little. Mostly thankful. Hugs to {rival}.`,
    closeRace: lines`
      So close! @{rivalHandle}, dinner's on whoever wins next week.
      {gap} streams from #1. You people are unbelievable. Thank you.
      Being next to {rival} on any list is an honour.
      Somebody tell my heart it's only a chart. {gap} streams!
      #2 with "{title}" and I couldn't love you more.`,
    entry: lines`
      "{title}" is on the Hot 100 at #{rank}! I screamed in a supermarket.
      #{rank}! To everybody who pressed play: I owe you a hug.
      We recorded "{title}" with a broken heater. #{rank}. Warm now.
      Woke up to #{rank}. Went back to check. Still #{rank}. Thank you.
      My band is crying, my dog is confused. #{rank}!`,
    shortStay: lines`
      One week on the chart, and you made it a lovely one. On to the next song.
      "{title}" left the Hot 100. Your messages about it didn't. Thank you.
      Not every song stays. I still love "{title}".
      Thanks for the week! Tea, notebook, piano. See you soon.
      If "{title}" found one person who needed it, that's a hit.`,
  },
  // Dry.
  {
    takesTop: lines`
      Apparently I'm #1. There was no cake.
      "{title}" is #1. My landlord has sent a heart.
      #1. The view is mostly clouds.
      I have been told to look happy. #1.
      Good news for "{title}", bad news for my afternoon nap.`,
    losesTop: lines`
      I'm no longer #1. The toaster still works, so we go on.
      @{rivalHandle} the wifi password is on the fridge.
      From #1 to not #1. Shorter emails, at least.
      {rival} has the top spot now. I have a sandwich.
      Well, that was loud. Your turn, @{rivalHandle}.`,
    closeRace: lines`
      {gap} streams short of #1. I blame my uncle. He has no internet.
      #2. The silver medal of medals.
      {rival} and I are separated by {gap} streams and a hedge.
      Missed #1 by {gap} streams. Had soup.
      They say I should feel rivalry with {rival}. I feel hungry.`,
    entry: lines`
      "{title}" is at #{rank}. I was told this is good.
      #{rank}. My accountant used an exclamation mark.
      New entry at #{rank}. Same trousers.
      I'm on the Hot 100. Please stop calling before noon.
      #{rank}, says the chart. Take out the bins, says my calendar.`,
    shortStay: lines`
      "{title}" spent one week on the chart. So did I, emotionally.
      In and out. Like a good burglar.
      One week. I didn't even unpack.
      The chart and I have decided to see other people.
      "{title}" is off the Hot 100 and on my nerves.`,
  },
];

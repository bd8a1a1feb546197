import { lines } from '../../../data/names';
import type { Lines } from './happenings';

/** How artists talk about themselves. Each artist keeps the same temper for life, in good weeks and bad ones. */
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
    firstEntry: lines`
      "{title}". #{rank}. And I was only warming up.
      #{rank} on arrival. I've had worse hotel rooms.
      Hello, Hot 100. You may sit.
      #{rank}. Put it on the fridge.
      They said take it slow, so "{title}" took #{rank}.`,
    anotherEntry: lines`
      #{rank}. Another one for the corridor.
      "{title}" is in. Everybody else, breathe in.
      New at #{rank}. The old ones were getting lonely.
      I said I'd take the week off. Then "{title}" took #{rank}.
      #{rank}. You may begin to copy.`,
    holdsTop: lines`
      Week {weeks}. I've started calling it my street.
      Still #1. I'd move over, but who for?
      #1 again. I'm told there are other numbers.`,
    reigns: lines`
      {weeks} weeks at #1. My mirror has asked for a break.
      {weeks} weeks. They've asked whether I'd like to rent or buy.`,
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
      Thank you for every day at #1. {rival} [deserves|deserve] it, go and listen.
      Dancing to "{rivalTitle}" in my kitchen, honestly. Well done @{rivalHandle}.
      #1 was a lovely place to visit. Take care of it, @{rivalHandle}.
      Not sad. Okay, a little. Mostly thankful. Hugs to {rival}.`,
    closeRace: lines`
      So close! @{rivalHandle}, dinner's on whoever wins next week.
      {gap} streams from #1. You people are unbelievable. Thank you.
      Being next to {rival} on any list is an honour.
      Somebody tell my heart it's only a chart. {gap} streams!
      #2 with "{title}" and I couldn't love you more.`,
    firstEntry: lines`
      "{title}" is on the Hot 100 at #{rank}! I screamed in a supermarket.
      #{rank}! To everyone who pressed play: I owe you a hug.
      We recorded "{title}" with a broken heater. #{rank}. Warm now.
      Woke up to #{rank}. Went back to check. Still #{rank}. Thank you.
      My band is crying, my dog is confused. #{rank}!`,
    anotherEntry: lines`
      "{title}" is on the Hot 100 at #{rank}, and it still feels like the first time. Thank you.
      You'd think one gets used to it. I just hugged a postman. #{rank}!
      #{rank} for "{title}". My little sister picked the title. She wants a bicycle.
      New song, old butterflies. Thank you for #{rank}.
      "{title}" nearly didn't make it out of the drawer. #{rank}. Look in your drawers.`,
    reigns: lines`
      {weeks} weeks at #1. I've run out of thank yous, so I'm baking.
      {weeks} weeks. My grandmother has stopped asking when I'll get a job.`,
    holdsTop: lines`
      Still you. Still #1. Still crying at the kettle.
      #1 again!! I checked it twice and then I rang my old teacher.
      "{title}", week {weeks}. Whoever keeps playing it: are you okay? I love you.`,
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
      {rival} [has|have] the top spot now. I have a sandwich.
      Well, that was loud. Your turn, @{rivalHandle}.`,
    closeRace: lines`
      {gap} streams short of #1. I blame my uncle. He has no internet.
      #2. The silver medal of medals.
      {rival} and I are separated by {gap} streams and a hedge.
      Missed #1 by {gap} streams. Had soup.
      They say I should feel rivalry with {rival}. I feel hungry.`,
    firstEntry: lines`
      "{title}" is at #{rank}. I was told this is good.
      #{rank}. My accountant used an exclamation mark.
      New entry at #{rank}. Same trousers.
      I'm on the Hot 100. Please stop calling before noon.
      #{rank}, says the chart. Take out the bins, says my calendar.`,
    anotherEntry: lines`
      "{title}" has entered the chart. I have entered the bath.
      #{rank}. The label rang. I let it ring nicely.
      Another song, another number. This one is {rank}.
      "{title}" is new at #{rank}. I had forgotten that it was today.
      #{rank}. My mother asked if that is in metres.`,
    holdsTop: lines`
      Week {weeks} at #1. I have watered the plant.
      Still at the top. No one has come up with a chair.
      #1 again. The bins went out as usual.`,
    reigns: lines`
      {weeks} weeks. At some point it's just an address.
      {weeks} weeks at #1. The plant has died, otherwise fine.`,
    shortStay: lines`
      "{title}" spent one week on the chart. So did I, emotionally.
      In and out. Like a good burglar.
      One week. I didn't even unpack.
      The chart and I have decided to see other people.
      "{title}" is off the Hot 100 and on my nerves.`,
  },
];

/** Bands, where several people share one account. */
export const BAND: Lines = {
  takesTop: lines`
    We're #1. The drummer found out last, as with everything.
    "{title}" is #1 and we've stopped arguing for almost an hour.
    #1! One of us is crying. We won't say who. It's the bass player.
    Four people, one van, #1. Thank you.
    Dear {rival}, we'll keep it tidy up here.
    We voted on what to write. Three for thank you, one for ha.
    #1! We rang the first drummer. He hung up. Fair.
    We're number one and there's one of those small shower caps missing. These things are connected.
    "{title}" is #1. Our old teacher says we're still too loud.`,
  losesTop: lines`
    #1 was lovely. We left a note for {rival} about the boiler.
    Well played, @{rivalHandle}. Our singer is fine. Our singer is in the garden.
    We had the top, and now we have rehearsal.
    {rival} took #1 and we took the bus. Congratulations.
    Back to second breakfast. Well done @{rivalHandle}.
    {rival} [has|have] the top now. We have the van, and it started at the first try.
    We've held a meeting about it. There were biscuits. Congratulations @{rivalHandle}.
    #1 is a lot of people's turn. Good one, {rival}.
    We lost #1 and found the capo. So.`,
  closeRace: lines`
    {gap} streams short. We're looking at the guitarist, who forgot to press play.
    #2! There are more of us than of most #1s, so we call it a draw.
    {gap} streams. That's everybody's cousin once.
    We'd like to thank our mothers, and ask them for {gap} more.
    So close that we've already had the argument about who holds it.
    Second. We've decided to call it harmony.
    {gap} streams behind {rival}. The bass player says he doesn't feel it. He never feels it.`,
  entry: lines`
    "{title}" is on the Hot 100 at #{rank}. We're in the van, screaming in harmony.
    #{rank}. We'll split it fairly.
    New at #{rank} with "{title}". The drummer wants it said that he said so.
    We recorded "{title}" in a garage with a freezer in it. You can hear the freezer. #{rank}!
    #{rank}! Nobody is leaving the band this week.
    The keyboard has a sticky key. It's on "{title}". It's at #{rank}.
    #{rank}! We all wanted to post this, so we sang it in the kitchen first.
    "{title}" took eleven takes. This is take nine. #{rank}.
    In at #{rank}. Someone's cousin has already asked for a ticket. We don't have a tour.
    We nearly called "{title}" something else. Two of us still do. #{rank}.
    #{rank}, and the singer has bought everyone chips. Write that down.
    New on the chart, at #{rank}. Same argument about the set list.
    "{title}" is at #{rank}. The guitarist's mum knew before we did.
    Woke the drummer up for this. #{rank}. He said nice, and asked what time it is.`,
  shortStay: lines`
    "{title}" left the Hot 100. We're blaming each other alphabetically.
    One week on the chart. Some of us were on holiday.
    We had a week. It was a good week. Next song, come on.
    "{title}" is off the chart and back in the set, where it's safe.
    In and out in a week. That's also how we were in most of our schools.
    "{title}" was on the chart for a week. It brought us back a magnet.
    One week! We've had bass players for less.`,
  reigns: lines`
    {weeks} weeks at #1. We've run out of things to throw out of windows, so we're gardening.
    {weeks} weeks. No one has left the band. That's the real record.
    Week {weeks}. Our mothers have formed a committee.
    {weeks} weeks up here, and still one bathroom.`,
  holdsTop: lines`
    {weeks} weeks at #1. We've bought a second kettle.
    Still #1. The van has been washed. Once.
    Week {weeks}. The drummer has started introducing himself to birds.
    #1 again. We took turns being humble. It's the keyboard's day.
    Still up here. We've labelled our cups.
    {weeks} weeks. One of us has started a diary, and three of us are worried.`,
};

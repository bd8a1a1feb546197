import { lines } from '../../../data/names';
import { communityPicture } from '../../../data/pictures';

/**
 * The communities that come with the app, and what people write there. `{leader}` is the artist at number 1 of the Hot
 * 100, `{title}` their song.
 */
export const FAKE_COMMUNITIES = [
  {
    id: 'popheads',
    name: 'Pop Parliament',
    members: 150_000,
    img: communityPicture('popheads'),
    texts: lines`
      Motion: the second chorus should always be longer. All in favour?
      Order! ORDER! One bridge at a time.
      Opposed to the last motion, and to whoever proposed it, on account of their ringtone.
      I move that we talk about "{title}" for the rest of the sitting.
      The honourable member from the back row has not listened to the album.
      Petition to bring back the fade-out. 4,000 signatures, most of them mine.
      Key changes are not a personality, Marjorie.
      Can the mods please stop voting for themselves
      {leader} [has|have] the floor. {leader} [has|have] had the floor for a while, actually.
      Unpopular opinion: I like the popular one.
      Vote of no confidence in my headphones. Carried.
      I've prepared nineteen slides on handclaps, may I
      Point of information: it's called {community}, so please behave like one.
      Abstained. I was dancing.
      The session is closed. The karaoke room is open.
      Who keeps bringing a tambourine
      Minutes of the last meeting: we cried, we ranked, we adjourned.
      I represent people who skip the intro. We are many and we are ashamed.`,
  },
  {
    id: 'hiphopheads',
    name: 'Sixteen Bars',
    members: 200_000,
    img: communityPicture('hiphopheads'),
    texts: lines`
      counted them. fifteen. who took one
      drop your favourite opening line, no explanations
      my mum rapped the whole second verse at dinner and now i have to move out
      this place is called {community} and half of you can't count to eight
      hot take: the ad-libs were the song
      he rhymed orange. nobody claps. HE RHYMED ORANGE
      beat switch at two minutes, i dropped my plate
      no sleep, new verse, who wants it (it's about no sleep)
      top five, dead or alive or on holiday. go
      is "{title}" even rap. discuss, politely, ha ha
      my producer tag is my nan saying my full name
      wrote eight bars on the bus, missed my stop, got eight more
      battle on friday, bring respect and a coat, the heating's off
      not everything needs a guest verse. this does. hi, it's me
      samples should come with a recipe
      the drums say one thing and the hi-hat says another and i believe them both
      who's got the instrumental, asking for my shower
      old heads, young heads, all welcome. fat heads in the other thread`,
  },
  {
    id: 'indie',
    name: 'Indie Basement',
    members: 80_000,
    img: communityPicture('indie'),
    texts: lines`
      I liked them before they had a second cassette.
      Show tonight, nine people max, bring your own chair.
      The basement is flooded again. The reverb is incredible.
      You can't call it lo-fi if you can hear the singer, sorry.
      Found a band. Not telling you. Okay, three vowels, no website.
      Our drummer is leaving to find himself. He's in the kitchen.
      I don't listen to the Hot 100. "{title}" is at #1, I heard.
      Is anybody selling a four-track? Is anybody giving away a four-track?
      My record came warped and now I prefer it.
      Support act was better. Support act is always better. I am the support act.
      He tuned for eleven minutes. Best part of the set.
      {community} rule four: no clapping on the one.
      Wrote a song about moss. It's getting passed around, moss people are loyal.
      Someone brought a saxophone down here and no one stopped them
      The merch is a lemon. It's twelve. I bought two.
      My zine is out. It's one page. It's about another zine.
      Who else cried at the soundcheck
      All my favourite bands have broken up, and two of them were mine.`,
  },
  {
    id: 'producers',
    name: 'Bedroom Producers',
    members: 50_000,
    img: communityPicture('producers'),
    texts: lines`
      kick_final_FINAL_2_use_this_one.wav
      my neighbour's drill is in the mix now. it's in key
      how do i make it warmer? i've tried turning the heating on
      spent six hours on a snare. it's the same snare
      is it normal to hate it by the second chorus
      day 40 of the eight bar loop. i live here now
      if it sounds good in the car it's done. i don't have a car
      recorded vocals in the wardrobe, now the shirts want points
      compression finally clicked for me. it's unclicked again
      somebody teach me how to finish things
      what's on the bass of "{title}"? sounds like a fridge in love
      i EQ'd for an hour and the channel was muted
      free drum kit: it's my kitchen, 34 sounds, one is the cat
      my mum came in during the take. keeping it
      the trick is to turn everything down except your expectations. no wait
      {community} feedback thread. be kind, we're all in pyjamas
      bounced it, went to bed, heard the mistake in my dream
      sold a beat!! to my brother!! for a sandwich!!`,
  },
  {
    id: 'kpop',
    name: 'K-Pop Stans',
    members: 500_000,
    img: communityPicture('kpop'),
    texts: lines`
      comeback in 4 days and i have 11 alarms
      my lightstick has a lightstick
      who understood the concept film, i have string and a wall
      pulled the same photocard three times. it's fate. or it's the printer
      streaming party tonight, hydrate, blink, change hands
      the bridge. the hair. the bridge. the HAIR
      i learned korean for one sentence and it was about soup
      there are seven of them and i'm late for all of their birthdays
      fancam of my dad watching the video, 3 minutes, do not miss 2:12
      my boss bought the album for the poster. we don't talk about it, we just nod
      not the maknae reading my comment in my dreams again
      trade: one limited card for my old life back
      the choreo has a floor part and i have a downstairs neighbour
      {community} is calm today. nobody trust it
      someone translate that live before i invent my own version
      they said they're resting, so let them rest!!! (refreshing)
      bias wrecked at a bus stop. tell my family
      i told myself one album. there are four versions. i have no self`,
  },
] as const;

/** What people write in an artist's community. `{artist}` is that artist. */
export const MEMBERS_TEXTS = lines`
  This community is undefeated 🔥
  Who else is streaming {artist} right now?
  We need more mods in here tbh.
  Can we talk about {community}?
  Listening to this on repeat 🎧
  Vibes are immaculate today.
  Just dropped a cover, check it out!
  hi, i'm new, is there a tour of the place
  my {artist} playlist is in alphabetical order. fight me
  which song would you play to a goat
  {artist} if you read this: no pressure, but we've made a banner
  introduce yourself with a line. i'll start: that one
  somebody in here lives in my street. i can feel it
  the group photo is up, i'm the elbow
  changed my ringtone again. it's still {artist}
  does anybody else hear a door in the intro or is it my door
  rule one of {community}: be nice. rule two: be early
  meet-up at the fountain on saturday, we're the ones humming
  i made a drawing of {artist}. it looks like my uncle. posting it anyway
  can the loud people and the quiet people please sit apart
  baked something in the shape of the logo. is there a logo. it's round
  my wife joined. act normal, everyone
  poll: first listen, in bed or on the stairs?
  three years ago i had no hobbies. now i have you lot
  who has the setlist in my heart, page two is missing
  just here to say good night to {community}
  dad joined too. he has questions. he has typed them all in one sentence
  i don't post much. hello. that's it, see you in spring
  whoever sent me the scarf: it fits, i'm crying
  someone asked me what {artist} sounds like and i did it with my hands
  no news is good news. is there news
  lost my voice defending the third verse at a barbecue`;

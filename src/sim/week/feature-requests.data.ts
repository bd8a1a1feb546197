/** What other artists write if they want a verse from the player. */
export const FEATURE_REQUESTS = [
  "Yo, I'm working on a new track and I think you'd fit the vibe perfectly. I can offer {offer} for a verse. Let me know.",
  "I've got sixteen empty bars and your voice in my head. {offer} if you fill them. Interested?",
  "Big fan, small request: one verse on my next single. There's {offer} in the budget for it.",
  "My producer won't stop playing me your songs. If he's going to be like this, you may as well be on mine. {offer} for a verse?",
  'The second verse of my new song is just me humming. It needs you. I can pay {offer}.',
  "Quick one. New track, great beat, no feature yet. {offer} for you if you're up for it.",
  "I'll be honest, I wrote this one with you in mind and then got too shy to ask. {offer} for a verse. There, I asked.",
  "We should have done this ages ago. I've got a song that wants two people on it, and {offer} for the second one.",
  "Can I send you a demo? If you like it, there's {offer} for a verse. If you don't, we never spoke.",
  'My label asked who I want on the next one. I only gave them one name. They said {offer}. What do you say?',
  "I'm in the studio until Friday, and there's a gap in this song exactly your size. {offer}?",
  "You don't know me that well, but your verse would make this song. I've put {offer} aside for it.",
  "My little brother says I'm only cool if you're on my next track. Help me out. {offer} for a verse.",
  "I've tried this verse myself eleven times. It's yours. {offer}, and I'll bring lunch.",
] as const;

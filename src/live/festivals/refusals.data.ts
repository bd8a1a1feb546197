/** How a festival turns an artist down. More people apply than fit on the bill, and it is never about their work. */
export const REFUSALS = [
  'We had more applications than slots, and we cannot include you this year, {artist}. The decision is no reflection of your work.',
  'There were nine of you for every slot, {artist}, and we can’t fit you in this year. It says nothing about your songs.',
  'The poster only has so much paper, {artist}, and more people applied than fit on it. Please don’t read anything about your music into that.',
  'We had more applications than slots. We argued about yours for longer than most, {artist}, and the answer this year is still no. It isn’t about the work.',
  'More artists applied than a weekend has hours. We can’t include you this year, {artist}, and that’s about the clock, not the songs.',
  'Our stages are full, and our inbox is fuller. There is no slot for you this year, {artist}. Your work had nothing to do with it.',
  'We’d need a second field to say yes to everyone, {artist}. This year we have one, and it’s taken. Think no worse of your songs.',
  'It came down to the last few slots, and there were more of you than of them. Not this year, {artist}. Your songs are still playing in our office.',
  'We’ve written this letter more often than we wanted to. There were too many applications, {artist}, and we can’t include yours this year. It’s no comment on the music.',
  'Every slot is gone, and the pile of people who should have had one is still on the table. You’re in it this year, {artist}. That isn’t a verdict on your work.',
] as const;

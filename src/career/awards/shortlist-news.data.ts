import { said } from '../../data/names';

/** From the show's own account when the player is on its list. */
export const NOMINATED = said`
  The {show} nominations are officially announced. The shortlist this year is incredibly competitive. Congratulations to all nominees. 🏆 Full list below.
  Five names a category, and somebody's mother is already on the phone. The {show} nominations are here. 🏆
  The jury has slept, and so may you: the {show} shortlist is out. Congratulations to everybody on it.
  If you are reading the {show} nominations for the third time: yes, that is your name. 🏆
  Here they are, the {show} nominees. Start writing those speeches. Keep them short.
  We argued until two in the morning. These are the {show} nominees.`;

/** The same when they are not. */
export const NOMINATIONS_OUT = said`
  {show} nominations are out. This year's shortlist represents the strongest field we've seen in years. Congratulations to all nominees. 🏆
  The {show} shortlist is published. Five places a category is never enough, and we know it.
  Our jury has decided, and will be avoiding parties for a while. The {show} nominations are out. 🏆
  The {show} nominees have been told. The others will tell us what they think of it, as every year.
  A long list, a short list, a lot of coffee: the {show} nominations are here.
  The {show} nominations are online. Please be kind to each other in the comments. 🏆`;

/** Somebody who has always known. */
export const CHEERS = said`
  @{handle} got nominated at the {show}?? I KNEW IT. we been saying this for months. 😭🏆
  woke my whole flat up. @{handle}. {show}. NOMINATED. 🏆
  my @{handle} folder has a new subfolder and it's called {show}
  ok who had @{handle} at the {show} on their card, because I did and I want my fiver
  @{handle} nominated at the {show} and me at work pretending to read an email 😭
  told my barber about @{handle} two years ago. going back today to say one word: {show}`;

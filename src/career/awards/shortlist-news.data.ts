import { said } from '../../data/names';

/** Posts by the show about a nomination of the player. */
export const NOMINATED = said`
  The {show} nominations are officially announced. The shortlist this year is incredibly competitive. Congratulations to all nominees. 🏆 Full list below.
  Five names a category, and somebody's mother is already on the phone. The {show} nominations are here. 🏆
  The jury has slept, and so may you: the {show} shortlist is out. Congratulations to everybody on it.
  If you are reading the {show} nominations for the third time: yes, that is your name. 🏆
  Here they are, the {show} nominees. Start writing those speeches. Keep them short.
  We argued until two in the morning. These are the {show} nominees.`;

/** Posts by the show if the player isn't nominated. */
export const NOMINATIONS_OUT = said`
  {show} nominations are out. This year's shortlist represents the strongest field we've seen in years. Congratulations to all nominees. 🏆
  The {show} shortlist is published. Five places a category is never enough, and we know it.
  Our jury has decided, and will be avoiding parties for a while. The {show} nominations are out. 🏆
  The {show} nominees have been told. The others will tell us what they think of it, as they do every year.
  A long list, a short list, a lot of coffee: the {show} nominations are here.
  The {show} nominations are online. Please be kind to each other in the comments. 🏆`;

/** Posts by old fans. */
export const CHEERS = said`
  @{handle} got nominated at the {show}?? I KNEW IT. we been saying this for months. 😭🏆
  woke my whole flat up. @{handle}. {show}. NOMINATED. 🏆
  my @{handle} folder has a new subfolder and it's called {show}
  ok who had @{handle} at the {show} on their card, because I did and I want my fiver
  @{handle} nominated at the {show} and me at work pretending to read an email 😭
  told my barber about @{handle} two years ago. going back today to say one word: {show}`;

/** Mails to nominees. ¶ begins a paragraph. */
export const CONFIRMED = said`
  Congratulations. After an extremely competitive review period, {show} committee has confirmed your {nomination} in the following {category}: {categories}. ¶ The ceremony takes place in Week {week}. This is a rare achievement — most submitted artists are not selected. We look forward to seeing you there.
  It is our pleasure to tell you before anybody else does: you are nominated at {show}. Your {category}: {categories}. ¶ Please keep the evening of Week {week} free, and tell your family before they read it online.
  The votes are counted, and you're on the shortlist at {show}: {categories}. ¶ The ceremony is in Week {week}. Speeches are limited to forty-five seconds, so you may want to begin now.
  The jury of {show} has listened to everything that was sent in, and kept coming back to you. You are up for: {categories}. ¶ A seat near the aisle is reserved for Week {week}. Aisle seats are for people who may have to get up.
  Somebody on our committee said "well, obviously" when your name came up. You're nominated at {show} for: {categories}. ¶ We will see you in Week {week}.
  This letter is short, because the list is, and you're on it. Your {category} at {show}: {categories}. ¶ Doors open early in Week {week}.`;

/** Mails to players who weren't nominated. */
export const NOT_THIS_TIME = said`
  Thank you for submitting to {show} this season. After careful deliberation, your work did not make the shortlist. The competition this cycle was fierce — the nominated artists represent the very best in the industry this year. ¶ Focus area for next season: {weakness}. We encourage you to keep creating and resubmit when your body of work is stronger.
  The jury of {show} has met, and your entry is not among the nominees. It was heard to the end, which can't be said of all of them. ¶ What the jury missed most: {weakness}.
  We are sorry to write this: {show} will take place without a nomination for you this year. ¶ If you ask us what to work on, the notes of three jurors agree: {weakness}.
  There were five places in each category at {show}, and a great many good records. Yours was one of the others. ¶ The jury's note beside your entry reads: {weakness}.
  Your entry to {show} was heard, discussed and, in the end, passed over. ¶ Before next season, work on this first: {weakness}.
  The nominees of {show} are out, and we wanted you to hear it from us: you aren't on the list. ¶ In a word, what was missing: {weakness}.`;

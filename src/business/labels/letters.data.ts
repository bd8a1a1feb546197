/**
 * Holds the wording of the label's letters: its answers to songs and albums, the legal notice that
 * closes a contract early, and the mail that departments send unasked. There is no logic here, so
 * whoever sends a letter has to choose a list, take one line and fill the placeholders in braces.
 * The type makes an empty list a compile error, so the first line of a list is never `undefined`.
 * A replacement has to fit the grammar around it: in the reminders `{albums}` stands right before
 * "to be delivered", so it must bring its own verb, as in "one album remains".
 */
type Lines = readonly [string, ...string[]];

/** What a label says about a song that it releases, by quality. */
export const LIKED: readonly (readonly [from: number, says: Lines])[] = [
  [
    80,
    [
      'We love "{title}". Nobody in the meeting asked to skip ahead.',
      '"{title}" is the one. Our radio people asked for it before we could send it.',
      'We played "{title}" twice, and the second time the whole corridor stood in the door.',
      'Whoever told you to keep "{title}" in a drawer was wrong. We love it.',
      'We had notes ready for "{title}". We threw them away.',
    ],
  ],
  [
    60,
    [
      'We like "{title}". The chorus was still with us in the elevator.',
      '"{title}" got four yeses and a nod, and the one who nodded never nods.',
      'We love where "{title}" goes after the second verse.',
      'Good news about "{title}": it\'s a yes, and it didn\'t take long.',
      '"{title}" works. We tried it in the car, and it works there, too.',
    ],
  ],
  [
    0,
    [
      '"{title}" split the room, but the right half won. It\'s a yes.',
      '"{title}" is rough, and we\'ve decided that this is the point. It\'s a yes.',
      '"{title}" isn\'t perfect. We\'d still rather put it out than argue about it.',
      'We had our doubts about "{title}". Then somebody hummed it at lunch.',
    ],
  ],
];

/**
 * These sentences have no placeholder and speak of the song only as "it", so they make sense only
 * after a sentence that has named the song, such as one from `LIKED`. The sum is written out as
 * $10k in all four lines, and nothing here ties it to the money that is booked. If the sum
 * changes, each line has to be edited by hand, or the letter promises a different budget. Album
 * letters need no such addition: the lines of `ALBUM_LIKED` already mention the budget, so one of
 * these after them would say it twice.
 */
export const BUDGETED: Lines = [
  "We've set aside a $10k promo budget for it.",
  "There's a $10k promo budget behind it.",
  'Marketing has $10k waiting for it.',
  "Its promo budget is $10k, and it's already signed off.",
];

/**
 * Refusals come from one flat list, whatever the quality. The decision to refuse has to be made
 * before `LIKED` is searched, because its last row starts at 0 and still accepts the song. A
 * quality of 5 looked up there would find that row, not a refusal. The rows of `LIKED` run from
 * the highest threshold down, so a search for the first one that isn't above the quality takes the
 * row of 60 for 79, and the row of 80 for 80. No line here promises money, so a sentence from
 * `BUDGETED` must not follow one of these.
 */
export const PASSED: Lines = [
  'We listened to "{title}", and it doesn\'t sound like a hit right now. Keep working on it, or try something else.',
  'We gave "{title}" a fair hearing, and we don\'t hear a hit in it yet. Work on it some more, or play us another one.',
  '"{title}" isn\'t there yet. We\'d rather wait for a hit than release a maybe.',
  'We wanted to like "{title}" more than we do. As it is, we don\'t hear a hit.',
];

/** The same for an album, by its mean quality. Only the best ones are masterpieces, as critics would say, too. */
export const ALBUM_LIKED: readonly (readonly [from: number, says: Lines])[] = [
  [
    88,
    [
      '"{title}" is a masterpiece. It\'s cleared for release, and its marketing budget is secured.',
      'I don\'t use this word in meetings, but "{title}" is a masterpiece. It\'s cleared, and marketing has its budget.',
      'We played "{title}" to the end, and then nobody said anything for a while. A masterpiece. It\'s cleared for release, and the marketing budget is secured.',
    ],
  ],
  [
    75,
    [
      '"{title}" went around the office without anyone asking us to play it. It\'s cleared for release, with a marketing budget to match.',
      "Two people here have a favorite song on \"{title}\", and they don't agree. That's a good sign. It's cleared for release, and the marketing budget is secured.",
      '"{title}" holds up from the first song to the last. It\'s cleared for release, and marketing can\'t wait to spend its budget.',
    ],
  ],
  [
    60,
    [
      'We like "{title}", and two of us like it a lot. It\'s cleared for release, and the marketing budget is secured.',
      '"{title}" grew on us. The third listen did it. It\'s cleared for release, and the marketing budget is secured.',
      'There are three singles on "{title}", and some good company for them. It\'s cleared for release, with its marketing budget.',
    ],
  ],
  [
    0,
    [
      "\"{title}\" isn't our loudest release this year, but it's honest work. It's cleared for release, and marketing has its budget.",
      'Not everyone here hears what you hear in "{title}". We trust you. It\'s cleared for release, and marketing has its budget.',
      '"{title}" will find its people, even if it takes a while. It\'s cleared for release, and marketing has its budget.',
    ],
  ],
];

/** Confirms an early release. `{masters}` says who owns the music from now on. */
export const RELEASED =
  'We confirm receipt of your termination payment. You are released from your recording agreement.\n\n{masters} All unreleased collaborative projects have been recalled and cannot be released. Re-recording or redistributing them needs our written consent.\n\n— Legal Affairs';

/**
 * One of these texts takes the place of `{masters}` in `RELEASED`. That template goes on with a
 * space and a new sentence, so each text has to end with a full stop and without a space of its
 * own. The choice has to agree with `songsOfLabel`: where the player owns the masters, that list
 * is empty, and `yours` is true. Otherwise the released recordings with label mates are lost, and
 * `theirs` names just these, since the filter there leaves solo songs alone. Whoever changes that
 * filter has to change this wording as well.
 */
export const MASTERS_AFTERWARDS = {
  yours: 'Under §4 you keep your masters. All promotion that the label has paid for ends today.',
  theirs:
    'Under §4 the label keeps all masters of recordings with label mates that were made under the contract.',
};

/** What the departments write on their own. An artist reads some of these several times in a contract. */
export const LETTERS = {
  priority: [
    "Everyone here has put your name on the same list: you're one of our priority artists this quarter. There'll be more promotion behind your next release.\n\nKeep delivering.\n\n{executive}",
    "I said your name in the quarterly meeting, and for once nobody argued. You're a priority, and your next release will get the promotion to match.\n\nDon't make me regret it.\n\n{executive}",
    "Short version: you're at the top of the list this quarter. Marketing will put more behind your next release.\n\nI'm looking forward to the next one.\n\n{executive}",
  ],
  reminder: [
    'This is a formal reminder that {albums} to be delivered under your recording agreement.\n\nWe watch delivery timelines closely. Further delay will affect your standing at the label.\n\nLegal Affairs\n{label}',
    'We refer to our earlier letter. Under your recording agreement, {albums} to be delivered.\n\nPlease let us know when we can expect delivery. The delay has been noted on your file.\n\nLegal Affairs\n{label}',
    'Our records show that {albums} to be delivered under your agreement. A release date would help everyone, and most of all you.\n\nLegal Affairs\n{label}',
  ],
  /** For artists who have released nothing lately. */
  holdIdle: [
    "We're worried about your output, and about what we're reading about you. Until that changes, your promotional support is on hold. You'll notice it on playlists and in placement.\n\nTalk to us, and play us something.\n\n{executive}",
    "It's been quiet around you, and not in a good way. We've put your promotion on hold again, so playlists will be harder to get.\n\nA new song would be a good start.\n\n{executive}",
    "Nobody here can tell me when your next record comes. So for now there's no promotion, and no calls to the playlists.\n\nGive me something to work with.\n\n{executive}",
  ],
  /** For those who work but aren't liked. */
  holdBusy: [
    "The music isn't the problem. You are, or that's what I keep hearing in meetings. Your promotional support is on hold, and you'll notice it on playlists and in placement.\n\nCome by and mend it. Our press office can help.\n\n{executive}",
    "I argued for you again, and I lost again. There's no promotion for now, and no calls to the playlists.\n\nYou need friends in this building.\n\n{executive}",
    "Another season, another meeting in which nobody wanted to spend money on you. Your support stays on hold.\n\nLet our press office smooth things over. It's what they're for.\n\n{executive}",
  ],
  audit: [
    'We have gone over your income again. Under your 360 agreement a further payment of {money} was processed. It covers brand and appearance income that had not been reported.\n\nThe finance team\n{label}',
    'Our review of your other income is complete. It came to {money} under your 360 agreement, and the payment has been made from your account.\n\nThe finance team\n{label}',
  ],
  sync: [
    "A streaming platform has licensed one of your recordings from our catalog. As holder of the masters, we keep the sync fee. As a gesture of good faith, we're passing on a part of it: {money}, which is now in your account.\n\nBusiness Affairs",
    'One of your recordings will be heard in a series soon. We hold the masters, so the fee is ours, but {money} of it is yours, and already in your account.\n\nBusiness Affairs',
    'A streaming platform wanted one of your songs for a trailer, and got it. The sync fee stays with us as the holder of the masters. Your part is {money}, paid today.\n\nBusiness Affairs',
  ],
  budget: [
    "There's {money} for your next campaign. You'll find it under Label Resources whenever you need a marketing push.\n\nMarketing\n{label}",
    "We had {money} left over, and your name came up. It's under Label Resources, for your next marketing push.\n\nMarketing\n{label}",
    "Good news from the third floor: {money} for your campaigns. It's under Label Resources until you spend it.\n\nMarketing\n{label}",
  ],
} as const satisfies Record<string, Lines>;

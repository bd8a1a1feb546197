import type { Concession, Mood } from './negotiate';

/** The body language of the label's representative. */
export const GESTURES: Readonly<Record<Mood['name'], string>> = {
  'Eager to Sign': 'Has uncapped the pen',
  Interested: 'Leans over the table',
  Hesitant: 'Taps the folder',
  Offended: 'Has folded their arms',
  'Will Walk': 'Reaches for their coat',
};

export const OPENING = 'That’s our offer. Take it as it is, or tell me what’s missing.';

/** Answers to a requested advance or royalty. */
export const ANSWERS: Readonly<Record<'advance' | 'royalty', Readonly<Record<Mood['name'], string>>>> = {
  advance: {
    'Eager to Sign': 'You could have asked for more. Forget I said that.',
    Interested: 'I can live with that number.',
    Hesitant: 'That’s a lot of records to sell first.',
    Offended: 'No one in this building has ever been paid like that.',
    'Will Walk': 'At that price I’m going home. Put it on paper and see.',
  },
  royalty: {
    'Eager to Sign': 'A small share and a short meeting. I like you.',
    Interested: 'A fair share. Go on.',
    Hesitant: 'Every point of that comes out of my budget.',
    Offended: 'We’re a label, not a charity.',
    'Will Walk': 'Then release it yourself. Good luck with the boxes.',
  },
};

export const GIVEN: Readonly<Record<Concession, string>> = {
  '360': 'A cut of everything you do? Then there’s more in it for you.',
  masters: 'Now we’re talking. Recordings outlive every contract.',
  control: 'We hear every song first, and you get eight points more.',
};

export const TAKEN_BACK: Readonly<Record<Concession, string>> = {
  '360': 'Keep your T-shirts. I’ll keep the second check.',
  masters: 'You want your masters back? Then I want my money back.',
  control: 'Your songs, your name on the flops. The old rate, then.',
};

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

export const BUDGETED: Lines = [
  "We've set aside a $10k promo budget for it.",
  "There's a $10k promo budget behind it.",
  'Marketing has $10k waiting for it.',
  "Its promo budget is $10k, and it's already signed off.",
];

export const PASSED: Lines = [
  'We listened to "{title}", and it doesn\'t sound like a hit right now. Keep working on it, or try something else.',
  'We gave "{title}" a fair hearing, and we don\'t hear a hit in it yet. Work on it some more, or play us another one.',
  '"{title}" isn\'t there yet. We\'d rather wait for a hit than release a maybe.',
  'We wanted to like "{title}" more than we do. As it is, we don\'t hear a hit.',
];

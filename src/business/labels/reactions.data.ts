import type { Concession, Mood } from './negotiate';

/** The body language of the label's representative. */
export const GESTURES: Readonly<Record<Mood['name'], string>> = {
  'Eager to Sign': 'Has uncapped the pen',
  Interested: 'Leans over the table',
  Hesitant: 'Taps on the folder',
  Offended: 'Has folded their arms',
  'Will Walk': 'Reaches for the coat',
};

export const OPENING = 'That is our offer. Take it as it is, or tell me what is missing.';

/** Answers to a requested advance or royalty. */
export const ANSWERS: Readonly<Record<'advance' | 'royalty', Readonly<Record<Mood['name'], string>>>> = {
  advance: {
    'Eager to Sign': 'You could have asked for more. Forget that I said so.',
    Interested: 'I can live with that number.',
    Hesitant: 'That is a lot of records we have to sell first.',
    Offended: 'Nobody in this building has ever been paid like that.',
    'Will Walk': 'At that price I go home. Put it on paper and see.',
  },
  royalty: {
    'Eager to Sign': 'A small share and a short meeting. I like you.',
    Interested: 'A fair share. Go on.',
    Hesitant: 'Every point of that comes out of my budget.',
    Offended: 'We are a label, not a charity.',
    'Will Walk': 'Then release it yourself. Good luck with the boxes.',
  },
};

export const GIVEN: Readonly<Record<Concession, string>> = {
  '360': 'A part of everything you do? Then there is more in it.',
  masters: 'Now we are talking. Recordings outlive every contract.',
  control: 'We hear every song first, and you get eight points more.',
};

export const TAKEN_BACK: Readonly<Record<Concession, string>> = {
  '360': 'Keep your T-shirts. I keep the second cheque.',
  masters: 'You want them back. So do I, the money.',
  control: 'Your songs, your name on the flops. The old rate, then.',
};

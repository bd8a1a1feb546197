/*
 * Holds what the label's representative says and does during a negotiation. Gestures and answers
 * are keyed by the name of the mood, the other two lists by the right that is given up or taken
 * back. The record types demand a text for each key, so a new mood or concession doesn't compile
 * without one.
 */
import type { Concession, Mood } from './negotiate';

/** The body language of the label's representative. */
export const GESTURES: Readonly<Record<Mood['name'], string>> = {
  'Eager to Sign': 'Has uncapped the pen.',
  Interested: 'Leans over the table.',
  Hesitant: 'Taps the folder.',
  Offended: 'Has folded their arms.',
  'Will Walk': 'Reaches for their coat.',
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

/**
 * These lines follow the arithmetic of the terms: a 360 deal doubles the expected advance, and
 * giving up control adds eight points of royalty, up to the maximum of 60.
 */
export const GIVEN: Readonly<Record<Concession, string>> = {
  '360': 'A cut of everything you do? Then there’s more in it for you.',
  masters: 'Now we’re talking. Recordings outlive every contract.',
  control: 'We hear every song first, and you get eight points more.',
};

/**
 * Taking masters back divides the expected advance by five, for example from 50,000 to 10,000.
 */
export const TAKEN_BACK: Readonly<Record<Concession, string>> = {
  '360': 'Keep your T-shirts. I’ll keep the second check.',
  masters: 'You want your masters back? Then I want my money back.',
  control: 'Your songs, your name on the flops. The old rate, then.',
};

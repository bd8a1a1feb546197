/** Posts about a festival night. `{name}` is the player, `{fest}` the festival. */
export const FESTIVAL_TALK = {
  noshow: [
    '{fest} booked {name} and {name} just… did not turn up?? how',
    'paid for {fest} to look at an empty stage where {name} was supposed to be',
    'not showing up to {fest}. incredible career move from {name}',
    'we stood at {fest} for 40 minutes waiting for {name}. nobody said a word to us',
  ],
  disaster: [
    '{name}, you owe everybody at {fest} a refund and a sandwich',
    'worst set i have seen at {fest} and i have seen a tent fall on a band. {name} why',
    'people were walking out of the {name} set at {fest} like there was a fire drill',
    '{name} at {fest} was so bad it came round to being interesting. and then it went bad again',
  ],
  flat: [
    'i was rooting for {name} at {fest} and it just never got going',
    '{name} at {fest} was fine. for that slot fine is a problem',
    'good songs, zero energy. {name} at {fest} in four words',
    'the crowd at {fest} talked through half of {name}. i know because i was one of them',
  ],
  legendary: [
    'i will be telling people i was at {fest} for {name} until i am old',
    '{name} turned {fest} into their own show and everyone else was just visiting',
    'whatever {name} had at {fest}, bottle it',
    'that {name} set at {fest} is on every year-end list already. calling it',
  ],
} as const;

import { stories } from './wording';

/** A singer's first film. `{critics}` is its score out of 100. */
export const FIRST_FILM = stories`
  From the stage to the screen
  {artist} can be seen in “{film}” now. The critics say {critics} out of 100.`;

/** Films and series in which the player can only be heard. */
export const VOICE_ROLE = stories`
  You know that voice
  It’s {artist} in “{film}”. The critics say {critics} out of 100.

  Heard in “{film}”: {artist}
  You won’t see the face. The critics give it {critics} out of 100.

  {artist} went to work in slippers
  Nobody sees you in a recording booth. “{film}” is out, with {critics} out of 100 from the critics.`;

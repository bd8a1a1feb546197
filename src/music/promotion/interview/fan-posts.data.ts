/** What a fan posts after an interview about a song that isn't out yet. */
export const FAN_WAITS = [
  '{name} gave a fire interview about "{song}"! 🎤 Can\'t wait for this.',
  'just heard {name} talk about "{song}" for ten minutes. i need it now 🎤',
  '{name} said three sentences about "{song}" and i cleared my calendar 🎤',
  'not {name} refusing to hum a single note of "{song}" on air 😭',
  'the interviewer has heard "{song}" and i have not. unfair. {name}, please 🎤',
  'writing "{song}" on my hand so i don\'t forget. {name} made it sound that good 🎤',
  'if "{song}" is half as good as {name} talking about it, we are fine 🎤',
  '{name} got quiet when they asked about "{song}". that\'s how you know 🎤',
  'my mother sent me the {name} interview. my mother! she wants "{song}" too 🎤',
  'they asked {name} about "{song}" and the answer was a laugh. what does that mean 🎤',
] as const;

/** What a fan posts after an interview about a song that people can hear. */
export const FAN_HEARS = [
  '{name} gave a fire interview about "{song}"! 🎤',
  '{name} explained "{song}" on air, and now i have to hear it all over again 🎤',
  'finally somebody asked {name} the right questions about "{song}" 🎤',
  'missed my stop because of the {name} interview. worth it. playing "{song}" on the way back 🎤',
  '{name} talks about "{song}" as if it were nothing. it is not nothing 🎤',
  'i thought i knew "{song}". then i heard the {name} interview 🎤',
] as const;

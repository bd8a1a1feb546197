/** For a festival that is a single night, in place of the letter about a field. */
export const CALL_FOR_A_NIGHT =
  'If you’ve been saving a set for one big night, {venue} in {city} has the stage. The {year} lineup is confirmed in week {week}.';

/** How a festival asks artists to apply. Fourteen of these letters come every year, and none is like the nine before it. */
export const CALLS = [
  'We are building the {year} bill for {venue} in {city}. Submissions are open until the lineup is confirmed in week {week}.',
  'The {year} poster is still blank, and {venue} in {city} is booked. You can apply until we confirm the lineup in week {week}.',
  'It’s that time again: {venue} in {city} needs acts for {year}. We’re reading applications until week {week}, when the lineup is confirmed.',
  'Our bookers have cleared their desks for {year}. Send us your application for {venue} in {city} before the lineup is confirmed in week {week}.',
  'We’re looking for the people who will play {venue} in {city} in {year}. The window closes when we confirm the lineup in week {week}.',
  'Every slot at {venue} in {city} is free today. By week {week}, when the {year} lineup is confirmed, none will be.',
  'Somebody has to open {venue} in {city} in {year}, and somebody has to close it. Apply until the lineup is confirmed in week {week}.',
  'Applications for {year} are open. We decide in week {week} who plays {venue} in {city}, and we read everything until then.',
  'If you’ve been saving a set for a field full of people, {venue} in {city} has the field. The {year} lineup is confirmed in week {week}.',
  'We start the {year} bill with an empty page, as always. It has to be full by week {week}, and {venue} in {city} is waiting.',
] as const;

/**
 * Holds the sentences for what happens around the shows: the road, the ticket sale and the street
 * in front of the venue. newsOfTravel picks a list of TRAVEL by distance and transport and
 * supplies only city and way. newsOfSale picks from SALE and supplies city, sold, seats and all,
 * whichever list it takes. A new line must keep to the words of its group, or its gap has nothing
 * to fill it. The lists for the street are keyed by weather instead, and name only {city} and
 * {venue}. Lines asks for at least one sentence, which is also what say demands of a list.
 */
type Lines = readonly [string, ...string[]];

/** Sentences for a week without a show, by means of transport. {city} is the next stop, {way} the distance. */
export const TRAVEL = {
  van: [
    '{way} to {city}. The heater in the van only works on your side.',
    '{way} to {city} in the van. Everyone knows everyone’s snoring by now.',
    'A free day at a car wash. {city} is {way} away.',
    'The van has a new noise. It is {way} to {city}, and nobody mentions it.',
    '{way} to {city}. You drove, the others argued about the music.',
    'Two flat tires and one very good soup on the way to {city}.',
  ],
  bus: [
    '{way} to {city}. Someone wrote a chorus in the back of the bus.',
    'A free day. The crew found a lake, and {city} is {way} away.',
    '{way} to {city}. The last film was bad, and everybody cried.',
    'The bus stood still for a day, and so did everyone on it. Next is {city}.',
    'Laundry, phone calls home, a haircut that will be talked about. Next is {city}.',
    'The driver knows a shorter way to {city}. It took three hours longer.',
  ],
  jet: [
    '{way} to {city}. You slept through all of it.',
    'A free day, and a hotel with a piano. {city} is {way} away.',
    'The cases have left already. You haven’t. {city} is {way} away.',
  ],
  flight: [
    '{way} to {city}. The cases fly first, and you hope to see them again.',
    'Over to {city}, {way}. No one on the crew knows what day it is.',
    'Somewhere in the {way} to {city}, it was Tuesday twice.',
    'The crew is asleep on its bags, with {way} to go to {city}.',
    '{way} to {city}. Customs opened every case and asked for a ticket.',
    'You woke up at four and went looking for breakfast. {city} was shut.',
  ],
  stay: [
    'A week off in {city}. They know your order at the bakery by now.',
    'You’re staying in {city}, and the crew has found its café.',
    'Another week in {city}. The hotel has stopped asking how long.',
  ],
} as const satisfies Record<string, Lines>;

/** Sentences for weeks in which tickets are being sold. */
export const SALE = {
  soldOut: [
    '{city} is sold out.',
    'Not one ticket is left for {city}.',
    '{city} has put up the sign: sold out.',
  ],
  allFull: [
    'Every night is sold out.',
    'There’s nothing left to sell. Your promoter has gone fishing.',
    'All {all} tickets are gone. Your promoter has stopped answering the phone.',
  ],
  ahead: [
    '{city} goes fastest: {sold} of {seats}.',
    'They’re quick in {city}: {sold} of {seats} are gone.',
    '{city} leads, with {sold} of {seats} tickets.',
  ],
  behind: [
    '{city} is taking its time: {sold} of {seats}.',
    'Nobody hurries in {city}: {sold} of {seats}.',
    '{city} is the slowest to wake up: {sold} of {seats}.',
  ],
  all: ['{all} people have a ticket so far.', 'That makes {all} tickets in total.'],
} as const satisfies Record<string, Lines>;

/**
 * All three keys are required, so a fourth kind of weather won't compile until both QUEUE and
 * QUIET have lines for it. Mild is the kind for everything in between: its lines speak of rain,
 * wind and clouds, while sleet and snow belong to cold and thunder to hot. A line in the wrong
 * list would contradict the weather it is shown for.
 */
type Weather = Record<'cold' | 'hot' | 'mild', Lines>;

/** What the player sees in front of the venue before the show, by weather. Used in turn. */
export const QUEUE: Weather = {
  cold: [
    'It’s freezing in {city}, and the queue goes around the block anyway.',
    'They have been outside since noon. Someone brought soup for everyone.',
    'You can see their breath from the dressing room. They sing to keep warm.',
    'Sleet since this morning. The first row is wrapped in a tent.',
    'It got dark at five in {city}. The queue has lit its phones.',
  ],
  hot: [
    'The asphalt is soft in {city}, and there isn’t a free spot left in the shade of {venue}.',
    'The crew hands out water to the queue, and runs out of it twice.',
    'Thunder over {city}. No one gives up their place.',
    'The sun goes down behind {venue}, and they are singing out there already.',
    'Everyone in the queue is sunburnt on the same side.',
  ],
  mild: [
    'It’s raining in {city}, and the queue goes around the block anyway.',
    'A soft evening in {city}. They sit on the curb and sing your second verse wrong.',
    'Wind in {city}: a poster with your face has just passed the window.',
    'The queue has a guitar. It knows two of your songs.',
    'People in the queue have drawn numbers on their hands.',
    'Clouds over {city}, and a whole street in your colors.',
  ],
};

/**
 * The counterpart of QUEUE for a street with few people or none. It has the same keys and the same
 * gaps, so one weather and one set of words fit either. Its lines must not mention a crowd, just
 * as those of QUEUE take one for granted.
 */
export const QUIET: Weather = {
  cold: [
    'It is freezing in {city}. Anyone who comes out tonight means it.',
    'Snow is on its way, they say. The street in front of {venue} is quiet.',
  ],
  hot: [
    'Too hot for {city}: they’ll come once the sun is down.',
    'Everyone in {city} is at the pool. A few stand at the door.',
  ],
  mild: [
    'The street in front of {venue} is quiet. Someone asks if this is the right door.',
    'Rain on {city}. A few wait under the roof of the bus stop.',
    'No one comes early in {city}, says the man at the door.',
  ],
};

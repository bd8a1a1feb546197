/*
 * Supplies the parts for invented titles: forms for songs, forms for albums and one list of words
 * that both share. The `*` in a form marks the place of the word, so "Slow *" and "Piano" make
 * "Slow Piano". With 40 song forms and 64 words there are 2,560 possible song titles.
 */
import { names } from './names';

/**
 * Titles for what invented artists released before the career, put together from a form and a word. Don't change the
 * order, because titles are chosen by position.
 */
export const SONG_FORMS = names`
  After the *, Slow *, Hello *, * for Two, Behind the *, Secret *, No More *, * on Repeat, Before the *,
  Lonely *, My Own *, * in Reverse, Without the *, Stolen *, Dear *, * Till Monday, Beyond the *, Plastic *,
  Not Your *, * or Nothing, Back to the *, Sleepless *, Oh *, * Without You, Past the *, Lucky *, Only *,
  * Like Ours, Forget the *, Sunday *, More *, * Again, Over the *, Haunted *, Your Old *, * in Blue, Goodbye *,
  Empty *, Our *, * After Hours`;

/**
 * The 24 forms allow 1,536 album titles with the shared words. Each needs its `*`, which can stand
 * at the start, in the middle or at the end: "* Theory", "What the * Said", "Hotel *".
 */
export const ALBUM_FORMS = names`
  The * Tapes, Songs for the *, * Season, Notes from the *, * and Other Stories, The * Years, Letters to the *,
  * in Four Acts, Everything but the *, * Theory, Waiting for the *, The * Complex, Music for the *, * Department,
  What the * Said, * Diaries, A Map of the *, * Forever, Postcards from the *, * for Beginners, Hotel *, * Kingdom,
  Friends of the *, * Club`;

/**
 * Singular and plural words are mixed, such as "Airport" and "Candles", and some begin with a
 * vowel. The forms suit them all because none puts "a" or "an" directly before the `*` or uses a
 * verb that depends on the number. A new word has to fit the song forms and the album forms alike.
 */
export const TITLE_WORDS = names`
  Airport, Jukebox, Rooftop, Bakery, Thunder, Suitcase, Harbor, Candles, Escalator, Fireworks, Ladder, Sidewalk,
  Carousel, Garage, Moonlight, Bicycle, Telephone, Courtyard, Traffic, Lantern, Ballroom, Umbrella, River, Telescope,
  Curtains, Ferry, Piano, Corridor, Wildfire, Library, Headphones, Parade, Driveway, Lighthouse, Sunrise, Basement,
  Postcard, Gravel, Elevator, Ocean, Fairground, Armchair, Weather, Pier, Streetlights, Kitchen, Valley, Alarm, Subway,
  Garden, Horizon, Doorbell, Coastline, Market, Staircase, Radio, Tunnel, Backseat, Lobby, Stadium, Snowfall, Lake,
  Highway, Chandelier`;

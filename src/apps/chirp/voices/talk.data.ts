import { lines, names } from '../../../data/names';

/** About a song by another artist that is near the top of the charts. */
export const BY_OUTLETS = lines`
  "{title}" by {artist} is everywhere this week.
  {artist} [has|have] everybody talking about "{title}".
  Play "{title}" by {artist} at a party and watch who sings along.
  Which song can't you get out of your head? Ours is "{title}" by {artist}.
  The shops have found a favourite: "{title}" by {artist}.`;

/** By artists, about a song of theirs. */
export const BY_ARTISTS = lines`
  Thank you for every play of "{title}".
  Who's singing "{title}" in the shower? Be honest.
  "{title}" sounds best with the windows open.
  Rehearsals all week. "{title}" has never been louder.
  Studio day. "{title}" needs company.`;

/** To the artist of a song. */
export const BY_FANS = lines`
  @{handle} "{title}" got me through this week
  my whole street knows "{title}" now, sorry @{handle}
  nobody talk to me until "{title}" is over
  @{handle} please play "{title}" at my wedding
  ranking my week: 1. "{title}" 2. everything else, far behind`;

/** About the player, by the club of their fans. */
export const BY_FAN_CLUBS = lines`
  Song of the day: "{title}". As every day.
  We've ranked every song by {artist}. They're all first.
  Slow day. Here's "{title}" again, in case you dropped yours.
  Good morning to everybody who woke up with "{title}".
  Daily reminder: "{title}", and drink some water.`;

/** The names of fan accounts. Each account adds a number. */
export const FAN_NAMES = names`
  Alex, Emma, James, Olivia, Daniel, Sophie, Marcus, Chloe, Ryan, Hannah, Tyler, Grace, Ethan, Lily, Jordan,
  Megan, Lucas, Zoe, Noah, Maya, Kevin, Ella, Adam, Nina`;

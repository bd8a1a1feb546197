/*
 * Holds the stories about songs by artists on the player's label. `reportLabelHits` takes the
 * first list for ranks 2 to 40 and the second for rank 1. It passes the words label, player,
 * artist, title and rank, so a wording can use no other placeholder. `{artist}` is the signed
 * artist here, while `{player}` is the owner of the label.
 */
import { stories } from './wording';

/** Records by artists whom the player has signed. `{label}` is the player's own label. */
export const LABEL_HIT = stories`
  {label} has a hit on its hands
  “{title}” by {artist} is at #{rank} on the Hot 100 this week.

  {player} signed {artist}. Now everyone hears why
  “{title}” is at #{rank} on the Hot 100, and the sleeve says {label}.

  Good ears at {label}
  {artist} [is|are] at #{rank} with “{title}”. The contract already looks cheap.

  The contract says {player}, the chart says {artist}
  “{title}” stands at #{rank} on the Hot 100, released by {label}.

  From the roster of {label} to #{rank}
  {artist} did it with “{title}”, and {player} gets to read the figures first.

  {label} isn’t a hobby any more
  “{title}” by {artist} is at #{rank} this week. Hobbies don’t chart.`;

/**
 * Used at rank 1 only, so the place is written out and `{rank}` isn't needed. These wordings have
 * their own turn counter, `label number one`, and don't move the one for hits.
 */
export const LABEL_NUMBER_ONE = stories`
  {label} is number one
  “{title}” by {artist} leads the Hot 100, and {player} owns the label.

  The number one belongs to {artist}, the contract to {player}
  “{title}” tops the Hot 100 this week for {label}.

  {player} heard it first
  “{title}” by {artist}, signed to {label}, is the number one song this week.`;

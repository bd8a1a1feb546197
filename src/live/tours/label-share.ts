/** What the label takes of the player's part of a show, whatever else the contract says. */
export const LABEL_SHARE_OF_SHOWS = 0.15;

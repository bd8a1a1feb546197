/** One song of the player's catalogue, from the studio to its last stream. */
export interface Song {
  id: number;
  title: string;
  [field: string]: unknown;
}

/** An album, EP, deluxe edition, reissue or compilation. */
export interface Project {
  id: number;
  title: string;
  [field: string]: unknown;
}

/** A change of the whole industry. Nobody can touch it meanwhile. */
export interface Undertaking {
  /** Two of the same never run at once. */
  id: string;
  title: string;
  /** What happens first. */
  line: string;
  work: (report: (line: string, part: number) => void) => Promise<void>;
}

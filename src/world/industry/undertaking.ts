/** Work that changes the whole industry. The player has to wait for it. */
export interface Undertaking {
  /** Only one with the same id can run at a time. */
  id: string;
  title: string;
  /** The first message on the loading screen. */
  line: string;
  work: (report: (line: string, part: number) => void) => Promise<void>;
}

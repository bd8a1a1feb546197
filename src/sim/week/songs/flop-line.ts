import { pick } from '../../../core/chance';
import { sentence } from '../../../i18n/sentence';

/** Ways to say that a song has flopped. `few` is what it didn't reach in four weeks. */
const WAYS: readonly [Telling, ...Telling[]] = [
  (title, few) => sentence`📉 ${title} flopped: fewer than ${few} streams in four weeks.`,
  (title, few) => sentence`📉 ${title} never took off, with fewer than ${few} streams in four weeks.`,
  (title, few) => sentence`📉 Hardly anyone has found ${title}: fewer than ${few} streams in four weeks.`,
  (title, few) => sentence`📉 Four weeks on, ${title} still has fewer than ${few} streams.`,
  (title, few) => sentence`📉 ${title} needed ${few} streams in four weeks and didn't get them.`,
  (title, few) => sentence`📉 Four weeks brought ${title} fewer than ${few} streams.`,
];

type Telling = (title: string, few: string) => string;

export const flopLine = (): Telling => pick(WAYS);

import { wrapOf } from '../wrap';

export function StoryView({ year }: { year: number }) {
  const wrap = wrapOf(year);
  return wrap ? <h1>{wrap.yearTitle}</h1> : null;
}

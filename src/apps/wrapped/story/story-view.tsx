import { goBack } from '../../../shell/router/path';
import { wrapOf } from '../wrap';
import { CARDS } from './cards';
import { Story } from './story';

/** The story of a year. It only shows what was written down in January. */
export function StoryView({ year }: { year: number }) {
  const wrap = wrapOf(year);
  if (!wrap) return null;
  return (
    <Story cards={CARDS} about={{ wrap }} progress="Wrap progress" close="Close Wrap" onClose={goBack} />
  );
}

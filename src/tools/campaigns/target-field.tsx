/*
 * Lets works go into a `ChoiceField` and a work come out. The field knows only text values, so
 * each work is given a key, and the chosen key is looked up again among `works`.
 */
import { albumTypeOf } from '../../music/catalog/album-facts';
import { Cover } from '../../ui/cover';
import { ChoiceField } from '../choice/choice-field';
import { isAlbum, type Target, targetOf, type Work } from './target';

/**
 * With the type in the key, a song and an album that both have id 7 stay apart, as "s:7" and
 * "p:7".
 */
const keyOf = ({ type, targetId }: Target): string => `${type}:${targetId}`;

interface TargetFieldProps {
  works: readonly Work[];
  chosen: Work | undefined;
  onChange: (work: Work) => void;
}

/** Lets the player choose one of their songs or albums. */
export function TargetField({ works, chosen, onChange }: TargetFieldProps) {
  return (
    <ChoiceField
      label="Music"
      value={chosen && keyOf(targetOf(chosen))}
      options={works.map((work) => ({
        value: keyOf(targetOf(work)),
        label: work.title || 'Untitled',
        line: isAlbum(work) ? albumTypeOf(work) : 'Song',
        picture: () => <Cover src={work.coverArt} size={44} />,
      }))}
      onChange={(key) => {
        // A key that matches none of the works changes nothing.
        const next = works.find((work) => keyOf(targetOf(work)) === key);
        if (next) onChange(next);
      }}
    />
  );
}

/*
 * Replays the winners of the categories that were just skipped, paced by `useBeats`.
 */
import { Icon } from '../../../../ui/icon';
import { Face, nameOf } from '../../pieces/face';
import { winnerOf } from '../../season-lists';
import { missed } from '../ceremony';
import type { NightHere } from '../night';
import css from './hall.module.css';
import { useBeats } from './use-beats';

const EACH_MS = 650;

/** Shows the winners of skipped categories one by one. The last one stays. */
export function Meanwhile({ here: { show, season, night } }: { here: NightHere }) {
  const { currentIdx } = night;
  // With `currentIdx` 7 and 3 missed, this takes indices 4 to 6. The times become 650 and 1300, so
  // `beat` ends at 2, the last winner. If none were missed, `given[0]` is undefined and nothing is
  // shown.
  const given = show.categories.slice(currentIdx - missed.value, currentIdx);
  const beat = useBeats(given.slice(1).map((_, place) => (place + 1) * EACH_MS));
  const category = given[beat];
  const winner = category && winnerOf(season[category.id]);
  if (!winner) return null;
  return (
    <p class={css.meanwhile}>
      <span key={beat} data-you={winner.isPlayer}>
        <Face of={winner} size={36} />
        <span class="min-w-0">
          <span class="small block">{category.name}</span>
          <b dir="auto">{nameOf(winner)}</b> <Icon name="trophy" class="text-(--accent) text-[12px]" />
        </span>
      </span>
    </p>
  );
}

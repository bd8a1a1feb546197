/*
 * Shows the card for a level that has just been reached. The outer component follows the
 * celebrated level and draws the dialog only while there is one. The button and a click beside the
 * card both call `endCelebration`, which clears that value, so the card needs no open or closed
 * state of its own.
 */
import { formatCompact, formatMoney } from '../../core/format';
import { state } from '../../core/state';
import { inLanguage } from '../../i18n/in-language';
import { LEVEL } from '../../shell/overlays/levels';
import { useDialog } from '../../shell/overlays/use-dialog';
import { Figure } from '../../ui/figure';
import { TileLabel } from '../../ui/tile-label';
import { useLive } from '../../ui/use-live';
import type { CareerLevel } from './career-levels.data';
import { LevelEmblem, levelColour } from './level-emblem';
import { celebratedLevel, descriptionOf, endCelebration } from './level-up';
import css from './level-up-card.module.css';

export function LevelUpCard() {
  const level = useLive(celebratedLevel);
  // The climb can reach the next level 500 ms later, while this card is still open. The new key
  // then mounts a fresh dialog instead of reusing the old one.
  return level && <Celebration key={level.level} level={level} />;
}

function Celebration({ level }: { level: CareerLevel }) {
  const dialog = useDialog<HTMLDivElement>(level, LEVEL.celebration);
  // These are the artist's figures at the time of drawing, not what the level asked for.
  const figures = [
    ['Fans', formatCompact(state.fans)],
    ['Buzz', formatCompact(state.buzz)],
    ['Cash', formatMoney(state.cash)],
  ] as const;

  // Clicks inside the card bubble up to the same handler, so the target is compared: only a click
  // on the backdrop itself closes the celebration.
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the keyboard closes it with Escape
    // biome-ignore lint/a11y/useKeyWithClickEvents: the keyboard closes it with Escape
    <div
      id="lvlup-overlay"
      class={css.celebration}
      style={{ '--tier': levelColour(level.level), zIndex: LEVEL.celebration }}
      onClick={(event) => event.target === event.currentTarget && endCelebration()}
    >
      <div
        ref={dialog}
        role="dialog"
        aria-modal="true"
        aria-labelledby="lvlup-heading"
        tabIndex={-1}
        class={css.card}
      >
        <div class={css.dots} aria-hidden="true">
          {Array.from({ length: 12 }, (_, dot) => (
            <i key={dot} style={{ '--dot': dot }} />
          ))}
        </div>
        <h2 id="lvlup-heading" class={`label ${css.heading}`}>
          Level Unlocked
        </h2>
        <LevelEmblem level={level.level} />
        <p class="figure text-[64px]">{level.level}</p>
        <p class="figure mt-2 text-[26px]">{level.name}</p>
        <p class="mt-3 text-ink-2 italic">"{inLanguage(descriptionOf(level))}"</p>
        <div class={css.bar} />
        <dl class="grid w-full grid-cols-3 gap-2">
          {figures.map(([name, figure]) => (
            <div key={name} class="min-w-0 rounded-tile bg-white/5 px-1.5 py-3">
              <dt>
                <TileLabel>{name}</TileLabel>
              </dt>
              <dd class="mt-1">
                <Figure size={17}>{figure}</Figure>
              </dd>
            </div>
          ))}
        </dl>
        <button type="button" class={css.button} onClick={endCelebration}>
          Keep Grinding 🔥
        </button>
      </div>
    </div>
  );
}

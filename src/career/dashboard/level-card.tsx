/*
 * Draws the card of the current career level and, below it, a task list that can be unfolded. One
 * progress value from 0 to 100 feeds the bar, the ring and the printed percentage, so the three
 * agree. A click on the level's name, description or bar opens the progression modal, while the
 * toggle under the ring only changes what this card shows.
 */
import { useState } from 'preact/hooks';
import { inLanguage } from '../../i18n/in-language';
import { Icon } from '../../ui/icon';
import { ProgressBar } from '../../ui/progress-bar';
import { ProgressRing } from '../../ui/progress-ring';
import { WholeWords } from '../../ui/whole-words';
import { currentLevel, descriptionOf, nextLevel } from '../levels/level-up';
import { LevelTasks, openCareerProgressionModal } from '../levels/progression';
import { levelProgress, requirementLines } from '../levels/requirement-lines';
import css from './dashboard.module.css';

/** The career level, and how far it is to the next one. */
export function LevelCard() {
  const level = currentLevel();
  const next = nextLevel();
  // At the highest level there is no next one to measure, so the progress is fixed at 100, which
  // fills the bar and the ring. Both take a share from 0 to 1, hence the division by 100 below.
  // The text is rounded down: 99.6 prints as 99%, so 100% is never shown too early.
  const progress = next ? levelProgress(requirementLines(next)) : 100;
  // Starts closed. LevelTasks is only mounted while open, but its container stays in the page,
  // hidden, so that the button's aria-controls has an element to point to.
  const [showsTasks, showTasks] = useState(false);
  return (
    <>
      <section id="level-card-container" class={css.level}>
        <button type="button" class={css.way} onClick={openCareerProgressionModal}>
          <span class={`figure ${css.name}`} id="current-level-name">
            <WholeWords>{level.name}</WholeWords>
          </span>
          <span class={`line-clamp-4 ${css.desc}`} id="current-level-desc">
            {descriptionOf(level)}
          </span>
          <ProgressBar value={progress / 100} id="level-progress-bar" />
          <span class="mt-2 block text-small text-ink-2">
            <span id="next-level-name">{next ? `Next: ${inLanguage(next.name)}` : 'Max Level'}</span>{' '}
            <b class="text-ink" id="next-level-progress">
              {Math.floor(progress)}%
            </b>
          </span>
        </button>
        <div class={css.badge}>
          <ProgressRing
            size={92}
            thickness={6}
            parts={[{ share: progress / 100, colour: 'var(--color-violet)' }]}
          >
            <span class="label block text-[10px]">Level</span>
            <b class="figure text-[32px]" id="current-level-badge">
              {level.level}
            </b>
          </ProgressRing>
          <button
            id="btn-level-toggle"
            type="button"
            aria-expanded={showsTasks}
            aria-controls="level-expand-area"
            class={`finger min-h-6 rounded-full px-2.5 text-label font-bold ${showsTasks ? 'bg-white text-black' : 'bg-violet-soft text-violet-light'}`}
            onClick={() => showTasks(!showsTasks)}
          >
            {showsTasks ? 'Hide Tasks' : 'View Tasks'}{' '}
            <Icon name={showsTasks ? 'chevron-up' : 'chevron-down'} />
          </button>
        </div>
      </section>
      <div id="level-expand-area" hidden={!showsTasks}>
        {showsTasks && <LevelTasks />}
      </div>
    </>
  );
}

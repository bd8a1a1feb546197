/*
 * Draws the career level next to a record with a ring around it, and below them a list of tasks
 * that can be opened. The current and the next level are looked up at each drawing, and the next
 * one supplies the percentage, the bar and the line about what is missing most. The only state
 * kept here is whether the tasks are open. The cover comes from the caller, and without one the
 * record gets a plain label.
 */
import { useState } from 'preact/hooks';
import { state } from '../../core/state';
import { inLanguage, textOrName } from '../../i18n/in-language';
import { labelNow } from '../../music/catalog/release-label';
import { Cover } from '../../ui/cover';
import { Icon } from '../../ui/icon';
import { ProgressBar } from '../../ui/progress-bar';
import { ProgressRing } from '../../ui/progress-ring';
import { WholeWords } from '../../ui/whole-words';
import { isLevelFixed } from '../levels/fixed-level';
import { currentLevel, descriptionOf, nextLevel } from '../levels/level-up';
import { LevelTasks, openCareerProgressionModal } from '../levels/progression';
import { mostMissing, overallShare, requirementLines } from '../levels/requirement-lines';
import { hypeProgress } from './figures';
import css from './hero.module.css';

/** The career level, beside the artist's most successful record. The ring shows the hype. */
export function Hero({ cover }: { cover?: string | null }) {
  const level = currentLevel();
  // There is no next level at the top of the career or if the player has fixed the level. The text
  // below the bar tells these two apart.
  const next = nextLevel();
  // This is a percentage, unlike the share that the bar takes, which is why it is divided there:
  // 45 becomes 0.45. Without a next level it counts as complete.
  const progress = next ? overallShare(requirementLines(next)) : 100;
  // Without a next level, or if nothing is named as missing, this is empty and its line isn't
  // drawn.
  const need = next && mostMissing(next);
  // The tasks start closed. Their container stays in the page even then, because the button refers
  // to it by id, but `LevelTasks` is created only while they are open.
  const [showsTasks, showTasks] = useState(false);

  // The ring and the bar measure different things. The ring follows the buzz and is full from
  // 250,000 on, so 200,000 fills it to 0.8, while the bar follows the requirements of the next
  // level. The whole text block is one button that opens the career progression, and the button
  // for the tasks stands beside it rather than inside, since buttons can't be nested.
  return (
    <>
      <section id="level-card-container" class={css.hero}>
        <div class={css.record}>
          <div id="buzz-ring-wrapper">
            <ProgressRing
              size={244}
              thickness={4}
              parts={[{ share: hypeProgress(state.buzz), colour: 'var(--color-hype)' }]}
            />
          </div>
          <div class={`vinyl ${css.disc}`} id="db-vinyl">
            {cover ? <Cover src={cover} size={60} round /> : <span class={css.label} />}
          </div>
        </div>
        <div class={css.side}>
          <button type="button" class={css.level} onClick={openCareerProgressionModal}>
            <span class={`label block truncate ${css.status}`}>
              <span id="current-level-badge">Level {level.level}</span> · <LabelStatus />
            </span>
            <span class={`figure ${css.name}`} id="current-level-name">
              <WholeWords>{level.name}</WholeWords>
            </span>
            <span class={css.desc} id="current-level-desc">
              {descriptionOf(level)}
            </span>
            <ProgressBar value={progress / 100} id="level-progress-bar" />
            <span class="mt-2 block text-small whitespace-nowrap text-ink-2 large-text:whitespace-normal">
              <b class="text-ink" id="next-level-progress">
                {progress}%
              </b>{' '}
              <span id="next-level-name">
                {next ? `Next: ${inLanguage(next.name)}` : isLevelFixed() ? 'Set by you' : 'Max Level'}
              </span>
            </span>
            {need && <span class="mt-1 block text-small text-ink leading-snug">{need}</span>}
          </button>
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

/** The player's label. */
const LabelStatus = () => (
  <bdi id="world-label-status" class={state.label.signed ? 'text-blue-400' : 'text-ink'}>
    {textOrName(labelNow())}
  </bdi>
);

import { state } from '../../core/state';
import { Cover } from '../../ui/cover';
import { ProgressBar } from '../../ui/progress-bar';
import { ProgressRing } from '../../ui/progress-ring';
import { currentLevel, levelProgress, nextLevel } from '../levels/level-up';
import { openCareerProgressionModal } from '../levels/progression-modal';
import { hypeProgress } from './figures';
import './hero.css';

/** The career level beside the best-selling record, which wears the hype as a ring. */
export function Hero({ cover }: { cover?: string | null }) {
  const level = currentLevel();
  const next = nextLevel();
  const progress = levelProgress();

  return (
    <section class="hero">
      <div class="hero-hype" id="buzz-ring-wrapper">
        <ProgressRing
          size={244}
          thickness={4}
          parts={[{ share: hypeProgress(state.buzz), colour: 'var(--color-hype)' }]}
        />
      </div>
      <div class="hero-disc" id="db-vinyl">
        {cover ? <Cover src={cover} size={60} round /> : <span class="hero-label" />}
      </div>
      <button type="button" class="hero-level" onClick={openCareerProgressionModal}>
        <span class="label" id="current-level-badge">
          Level {level.level}
        </span>
        <span class="figure hero-name" id="current-level-name">
          {level.name}
        </span>
        <span class="hero-desc" id="current-level-desc">
          {level.desc}
        </span>
        <ProgressBar value={progress} id="level-progress-bar" />
        <span class="mt-2 block text-small text-ink-2">
          <b class="text-ink" id="next-level-progress">
            {Math.floor(progress * 100)}%
          </b>{' '}
          <span id="next-level-name">{next ? `Next: ${next.name}` : 'Max Level'}</span>
        </span>
      </button>
    </section>
  );
}

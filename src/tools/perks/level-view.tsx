import { useState } from 'preact/hooks';
import { CAREER_LEVELS } from '../../career/levels/career-levels.data';
import {
  isLevelFixed,
  mogulApplyCareerLevel,
  mogulUseNormalCareerProgression,
} from '../../career/levels/fixed-level';
import { formatCompact } from '../../core/format';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { getLevelCeilings } from '../../sim/model/level-ceilings';
import { MainButton } from '../../ui/main-button';
import { PlainButton } from '../../ui/plain-button';
import { RowText } from '../../ui/row-text';
import { ScreenHeader } from '../../ui/screen-header';
import { Tick } from '../../ui/tick';

/** The career level of the player's choice, with what it changes. */
export function LevelView() {
  const [chosen, choose] = useState(state.careerLevel);
  const now = getLevelCeilings();
  const then = getLevelCeilings(chosen);
  const { level, name, desc } = CAREER_LEVELS[chosen]!;
  const isFixed = isLevelFixed();
  const isSame = chosen === state.careerLevel;
  const ApplyButton = isSame ? PlainButton : MainButton;
  return (
    <div class="flex h-full flex-col bg-night">
      <ScreenHeader title="Career level" line={isFixed ? 'Set by you' : 'Your career decides'} />
      <section class="px-edge pt-2 pb-4">
        <p class="label">{sentence`Level ${level}`}</p>
        <p class="figure mt-2 text-[30px]">{name}</p>
        <p class="small mt-2">{desc}</p>
        <p class="mt-3 text-[14px]">
          {sentence`A song reaches ${formatCompact(then.streamPerSong)} streams a week at most.`}{' '}
          {!isSame && sentence`Now: ${formatCompact(now.streamPerSong)}.`}
        </p>
      </section>
      <ul class="min-h-0 flex-1 overflow-y-auto border-line border-t px-edge">
        {CAREER_LEVELS.map((each, index) => (
          <li key={each.level} class="sheet-row">
            <Tick isOn={index === chosen} />
            <RowText isPressed={index === chosen} onClick={() => choose(index)}>
              <span class="block font-[620]">{each.name}</span>
              <span class="small block">{sentence`Level ${each.level}`}</span>
            </RowText>
            <span class="row-end small">{formatCompact(getLevelCeilings(index).streamPerSong)}</span>
          </li>
        ))}
      </ul>
      <div class="flex flex-col gap-2 border-line border-t px-edge pt-3 pb-[max(env(safe-area-inset-bottom),14px)]">
        <p class="small text-center">
          {isFixed
            ? "You won't move up, whatever you achieve."
            : "You'd stay there until you let your career decide again."}
        </p>
        {/* Nobody should stop their own career by tapping the bright button. */}
        <ApplyButton disabled={isFixed && isSame} onClick={() => mogulApplyCareerLevel(chosen)}>
          {sentence`Stay at level ${level}`}
        </ApplyButton>
        {isFixed && (
          <PlainButton onClick={mogulUseNormalCareerProgression}>Let my career decide again</PlainButton>
        )}
      </div>
    </div>
  );
}

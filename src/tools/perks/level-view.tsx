/*
 * Lets the player pick a career level and apply it. The pick is local state, an index into
 * `CAREER_LEVELS`: it starts from the level in the game state, the choice sheet changes it, and
 * the emblem, the number and the description follow it. Nothing is passed on to the game until a
 * button in the dock is pressed, and the second of those ignores the pick.
 */
import { useState } from 'preact/hooks';
import { CAREER_LEVELS } from '../../career/levels/career-levels.data';
import { mogulApplyCareerLevel, mogulUseNormalCareerProgression } from '../../career/levels/fixed-level';
import { LevelEmblem } from '../../career/levels/level-emblem';
import { state } from '../../core/state';
import { MainButton } from '../../ui/main-button';
import { Page } from '../../ui/page';
import { PlainButton } from '../../ui/plain-button';
import { ChoiceButton } from '../choice/choice-field';
import { openChoice } from '../choice/choice-sheet';
import { HomeButton } from '../hub/home-button';

/**
 * The index counts from 0 and must lie inside `CAREER_LEVELS`: the `!` checks nothing at run time,
 * so taking an undefined entry apart would throw.
 */
const nameOf = (index: number): string => {
  const { level, name } = CAREER_LEVELS[index]!;
  return `Level ${level} · ${name}`;
};

/** The career level of the player's choice, with what it changes. */
export function LevelView() {
  const [chosen, choose] = useState(state.careerLevel);
  const choosing = () =>
    openChoice('CAREER LEVEL', {
      line: 'Mogul requirement override',
      options: CAREER_LEVELS.map((_, index) => ({ value: String(index), label: nameOf(index) })),
      chosen: [String(chosen)],
      // Options travel as strings, so index 3 goes out as "3" and comes back through `Number`. An
      // empty answer keeps the earlier pick.
      onDone: ([index]) => index !== undefined && choose(Number(index)),
    });
  return (
    <Page
      title="Career level"
      line="Stay at any level you like"
      trailing={<HomeButton />}
      dock={
        <div class="grid gap-2">
          <MainButton onClick={() => mogulApplyCareerLevel(chosen)}>Apply this level</MainButton>
          <PlainButton onClick={mogulUseNormalCareerProgression}>Return to normal progression</PlainButton>
        </div>
      }
    >
      <LevelEmblem level={chosen + 1} />
      <p class="figure mb-5 text-center text-[64px]">{chosen + 1}</p>
      <div id="m6-career-current">
        <ChoiceButton
          label="Career level"
          value={nameOf(chosen)}
          hint="Tap to choose any career tier"
          onClick={choosing}
        />
      </div>
      <p class="small mt-3">{CAREER_LEVELS[chosen]!.desc}</p>
    </Page>
  );
}

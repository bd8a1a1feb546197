import { useState } from 'preact/hooks';
import { Chip } from '../../ui/chip';
import { Growing } from '../../ui/growing';
import { SectionTitle } from '../../ui/section-title';
import { CreditBlock } from './credit-block';
import { GuestBlock } from './guest-block';
import { LyricRow } from './lyrics/lyric-row';
import { MOST, toggleTheme } from './pickers/choices';
import { openThemeSelector } from './pickers/theme-picker';
import { THEME_CATEGORIES } from './pickers/themes.data';
import { SampleBlock } from './samples/sample-block';
import type { Session } from './session';
import { TrackFacts } from './track-facts';
import { DemandMark } from './trends/demand-mark';

/** The step for title, genres, themes and people. */
export function SetupStep({ made }: { made: Session }) {
  return (
    <>
      <TrackFacts made={made} />
      <Themes themes={made.themes} />
      <SectionTitle title="Credits" />
      <div class="card py-1">
        <CreditBlock made={made} kind="writers" />
        <CreditBlock made={made} kind="beats" />
        <GuestBlock made={made} />
        <SampleBlock made={made} />
        <LyricRow lyrics={made.lyrics} />
      </div>
    </>
  );
}

/** The most likely themes as buttons, all others in a list. */
function Themes({ themes }: { themes: readonly string[] }) {
  // Keeps the order while the player taps.
  const [shelf] = useState(() => [
    ...new Set([...themes, ...THEME_CATEGORIES.Topic, ...THEME_CATEGORIES.Vibe]),
  ]);
  const added = themes.filter((theme) => !shelf.includes(theme));
  return (
    <>
      <SectionTitle
        title="Vibe / Mood"
        aside={
          <>
            {themes.length} of {MOST}
            <button type="button" class="finger ml-3 text-violet-light" onClick={openThemeSelector}>
              All themes
            </button>
          </>
        }
      />
      <div class="side-scroll">
        <Growing onePhone={8}>
          {[...added, ...shelf].map((theme) => (
            <Chip key={theme} isOn={themes.includes(theme)} onClick={() => toggleTheme(theme)}>
              {theme}
            </Chip>
          ))}
        </Growing>
      </div>
      <DemandMark theme={themes[0]} />
    </>
  );
}

/*
 * Shows the bottom sheet for choosing themes, one category at a time. Themes reads the chosen
 * themes from the session and keeps the open category in local state, so it starts at Mood
 * whenever the sheet is mounted anew. Each ThemeCard calls toggleTheme, which enforces the limits
 * and stores the change at once. The Done button therefore just closes the sheet.
 */
import { useState } from 'preact/hooks';
import { closeBottomSheet, openSheet } from '../../../shell/overlays/sheet';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';
import { SegmentedTabs } from '../../../ui/segmented-tabs';
import { useLive } from '../../../ui/use-live';
import { session } from '../session';
import css from '../studio.module.css';
import { MOST, toggleTheme } from './choices';
import { getThemeVisuals, THEME_CATEGORIES, type ThemeCategory } from './themes.data';

/**
 * Sets which tabs exist and their order. A new group in THEME_CATEGORIES gets no tab until it is
 * named here.
 */
const CATEGORIES = ['Mood', 'Topic', 'Vibe'] as const;

export const openThemeSelector = (): void => openSheet('', Themes);

function Themes() {
  const themes = useLive(session)?.themes ?? [];
  const [category, setCategory] = useState<ThemeCategory>('Mood');
  // "Dreamy" counts under both Mood and Vibe, so the tab counts can add up to more than the total.
  // With Dreamy and Love chosen, each tab shows 1 while the header says 2/3.
  const chosenIn = (name: ThemeCategory) =>
    THEME_CATEGORIES[name].filter((theme) => themes.includes(theme)).length;
  const tabs = CATEGORIES.map((name) => [name, name, undefined, chosenIn(name)] as const);
  return (
    <div class="flex min-h-0 flex-col">
      <header class="shrink-0 px-edge pb-2">
        <h2 class="title">Creative Direction</h2>
        <p class="small mt-0.5 mb-3">Define the soul of your track.</p>
        <SegmentedTabs label="Kind of theme" tabs={tabs} current={category} onChange={setCategory} />
        <p class="small mt-3">
          Pick up to {MOST} — {themes.length}/{MOST} selected
        </p>
      </header>
      <div key={category} class={css.themes}>
        {THEME_CATEGORIES[category].map((theme) => (
          <ThemeCard key={theme} theme={theme} isChosen={themes.includes(theme)} />
        ))}
      </div>
      <div class="shrink-0 px-edge pt-2 pb-[max(env(safe-area-inset-bottom),16px)]">
        <MainButton onClick={closeBottomSheet}>Done</MainButton>
      </div>
    </div>
  );
}

function ThemeCard({ theme, isChosen }: { theme: string; isChosen: boolean }) {
  // The two colours become a gradient; Happy gives linear-gradient(140deg, #f59e0b, #c2410c).
  const { icon, colours, isLight } = getThemeVisuals(theme);
  return (
    <button
      type="button"
      aria-pressed={isChosen}
      class={`bar-text ${css.theme} ${isLight ? 'text-black/80' : 'text-white'}`}
      style={{ background: `linear-gradient(140deg, ${colours.join(', ')})` }}
      onClick={() => toggleTheme(theme)}
    >
      <Icon name={icon} class="text-title" />
      <span class="font-[680] text-body">{theme}</span>
      {isChosen && (
        <span class={css.badge}>
          <Icon name="check" />
        </span>
      )}
    </button>
  );
}

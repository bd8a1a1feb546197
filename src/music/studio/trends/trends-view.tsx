/*
 * Shows this week's themes with their demand, the top one in a large panel and then all of them in
 * a list. It draws and sorts nothing itself: `openTrendingThemes` prepares
 * `state.weeklyThemeTrends` before it opens the page. A tap on a row hands the whole theme to
 * `startThemedSong`, which takes its name and popularity into the new session.
 */
import { state } from '../../../core/state';
import { Icon } from '../../../ui/icon';
import { Page } from '../../../ui/page';
import { ProgressBar } from '../../../ui/progress-bar';
import { RowText } from '../../../ui/row-text';
import type { TrendTheme } from './record';
import { startThemedSong } from './trends';

/** The themes in demand this week. A tap starts a song. */
export function MarketForecast() {
  const themes = state.weeklyThemeTrends;
  // The first entry is the most wanted only because the list was sorted beforehand. With an empty
  // list, `top` is undefined and the panel is left out.
  const [top] = themes;
  return (
    <Page title="Market Forecast">
      {top && <TopTrend theme={top} />}
      <div class="label mt-6 mb-1 flex justify-between gap-4">
        <h2>Topic Breakdown</h2>
        <span class="text-right">Current Demand</span>
      </div>
      <ul>
        {themes.map((theme) => (
          <li key={theme.name} class="sheet-row min-h-14 py-2">
            <ThemeTile theme={theme} />
            <RowText onClick={() => startThemedSong(theme)}>
              <span class="flex items-baseline justify-between gap-3">
                <span class="font-[640]">{theme.name}</span>
                <span class="font-[640]" style={{ color: bandOf(theme.popularity) }}>
                  {theme.popularity}%
                </span>
              </span>
              <ProgressBar
                value={theme.popularity / 100}
                colour={bandOf(theme.popularity)}
                class="mt-1.5 h-1"
              />
            </RowText>
            <Icon name="chevron-right" class="-mr-1 text-small text-ink-3" />
          </li>
        ))}
      </ul>
      <p class="small pt-5 text-center text-balance">Data updates every week based on season &amp; trends.</p>
    </Page>
  );
}

/**
 * The theme's own colour tints the background and the large icon, so `color` must be a value that
 * CSS `color-mix` accepts.
 */
function TopTrend({ theme }: { theme: TrendTheme }) {
  const { name, icon, color, popularity } = theme;
  return (
    <section
      class="relative overflow-hidden rounded-card border border-line p-5"
      style={{
        background: `linear-gradient(135deg, color-mix(in srgb, ${color} 34%, var(--color-stage)), var(--color-stage) 80%)`,
      }}
    >
      <span class="absolute -right-3 -bottom-5 text-[112px] opacity-15" style={{ color }}>
        <Icon name={icon} />
      </span>
      <p class="label text-ink-2">Top Trend This Week</p>
      <p class="figure mt-3 text-[38px]">{name}</p>
      <p class="mt-2 font-[640]">{popularity}% Popularity</p>
      <p class="small mt-1 max-w-[230px] text-balance">Songs with this theme get a massive viral boost.</p>
    </section>
  );
}

/**
 * The colour is handed over as the CSS variable `--tint`, which leaves it to the class how to use
 * it.
 */
function ThemeTile({ theme: { icon, color } }: { theme: TrendTheme }) {
  return (
    <span class="icon-tile icon-tile-tinted" style={{ '--tint': color }}>
      <Icon name={icon} />
    </span>
  );
}

/**
 * Colours both the figure and the bar of a row, so the two agree. The limits are exclusive: 81 is
 * up, 80 and 51 are gold, 50 down to 20 stay neutral, and 19 is down.
 */
function bandOf(popularity: number): string {
  if (popularity > 80) return 'var(--color-up)';
  if (popularity > 50) return 'var(--color-gold)';
  return popularity < 20 ? 'var(--color-down)' : 'var(--color-ink-3)';
}

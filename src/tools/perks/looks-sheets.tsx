/*
 * Two sheets for the look of the game, one for colours and one for the layout of the social
 * screen. Each lists the keys of a table, marks the one in use and applies a tap at once, without
 * a separate confirm button. Both close the sheet as part of applying; a layout is also written to
 * the settings and saved here, while a theme is handed to `applyTheme`.
 */
import { open, saveGame, showToast, updateUI } from '../../core/page';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { applyTheme, currentTheme, THEMES, type ThemeName } from '../../shell/look/themes';
import { closeModal, showModal } from '../../shell/overlays/modal';
import { SOCIAL_LAYOUTS, type SocialLayout, socialLayout } from '../../shell/social/layout';
import { Icon } from '../../ui/icon';
import css from './looks.module.css';

export const openThemes = (): void => showModal('Colors', Themes);

function Themes() {
  const choose = (name: ThemeName) => {
    closeModal();
    // The theme has to be set before `updateUI`, so that the refresh already finds the new one.
    applyTheme(name);
    updateUI();
  };
  return (
    <div class="grid grid-cols-2 gap-2.5">
      {(Object.keys(THEMES) as ThemeName[]).map((name) => (
        <button
          key={name}
          type="button"
          aria-pressed={name === currentTheme()}
          class={css.theme}
          data-theme-name={name}
          onClick={() => choose(name)}
        >
          <i aria-hidden="true" />
          <b>{THEMES[name]}</b>
        </button>
      ))}
    </div>
  );
}

export const openSocialLayoutEditor = (): void => showModal('Social Screen Layouts', Layouts);

/**
 * `OUTLINES` is defined further down the module. That works because it is read while the sheet
 * renders, after the module has loaded.
 */
function Layouts() {
  return (
    <>
      <p class="small mb-3 text-center">Change the structural design of your Social Hub.</p>
      <div class="grid gap-2">
        {(Object.keys(SOCIAL_LAYOUTS) as SocialLayout[]).map((layout) => {
          const { icon, title, line } = SOCIAL_LAYOUTS[layout];
          const isOn = layout === socialLayout();
          return (
            <button
              key={layout}
              type="button"
              aria-pressed={isOn}
              class="flex w-full items-center gap-3 rounded-tile border-2 border-line bg-night p-3 text-left active:opacity-70"
              style={isOn ? { borderColor: OUTLINES[layout] } : undefined}
              onClick={() => applySocialLayout(layout)}
            >
              <span class="icon-tile">
                <Icon name={icon} />
              </span>
              <span>
                <span class="block font-[620] text-ink">{title}</span>
                <span class="small block">{line}</span>
              </span>
            </button>
          );
        })}
      </div>
    </>
  );
}

/** Around the layout that is on. */
const OUTLINES: Record<SocialLayout, string> = { default: '#3b82f6', bento: '#a855f7', grid: '#22c55e' };

/**
 * The new layout must be in the settings before the save and before the hub opens, or both would
 * work with the old one. The toast names the key in capitals, such as "BENTO", not the title from
 * the list.
 */
function applySocialLayout(layout: SocialLayout): void {
  // Copying the old settings first keeps the others; the later key wins over the copied layout.
  state.settings = { ...state.settings, socialLayout: layout };
  saveGame();
  closeModal();
  open('openMembershipHub', { tab: 'premium' });
  showToast('Layout Applied', sentence`Social screen changed to ${layout.toUpperCase()}.`, 'success');
}

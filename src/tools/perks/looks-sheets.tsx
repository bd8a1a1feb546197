import { saveGame, showToast } from '../../core/page';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { applyTheme, currentTheme, THEMES, type ThemeName } from '../../shell/look/themes';
import { closeModal, showModal } from '../../shell/overlays/modal';
import { SOCIAL_LAYOUTS, type SocialLayout, socialLayout } from '../../shell/social/layout';
import { Icon } from '../../ui/icon';
import { RowText } from '../../ui/row-text';
import { Tick } from '../../ui/tick';
import css from './looks.module.css';

export const openThemes = (): void => showModal('Colors', Themes);

function Themes() {
  const choose = (name: ThemeName) => {
    closeModal();
    applyTheme(name);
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

function Layouts() {
  return (
    <>
      <p class="small mb-3 text-center">Change the structural design of your Social Hub.</p>
      {(Object.keys(SOCIAL_LAYOUTS) as SocialLayout[]).map((layout) => {
        const { icon, title, line } = SOCIAL_LAYOUTS[layout];
        return (
          <div key={layout} class="sheet-row">
            <span class="icon-tile">
              <Icon name={icon} />
            </span>
            <RowText isPressed={layout === socialLayout()} onClick={() => applySocialLayout(layout)}>
              <span class="block font-[620]">{title}</span>
              <span class="small block">{line}</span>
            </RowText>
            <Tick isOn={layout === socialLayout()} />
          </div>
        );
      })}
    </>
  );
}

function applySocialLayout(layout: SocialLayout): void {
  state.settings = { ...state.settings, socialLayout: layout };
  saveGame();
  closeModal();
  showToast('Layout Applied', sentence`Social screen changed to ${layout.toUpperCase()}.`, 'success');
}

/*
 * Draws one button for the phone's language and one for each language that has texts, and marks
 * the choice. The marks are worked out from the career's settings at each draw, so nothing here
 * has to be kept in step. A tap runs `choose`, which hands the code to `changeLanguage`.
 */
import { state } from '../../core/state';
import { inLanguage } from '../../i18n/in-language';
import { getCurrentLanguage } from '../../i18n/language';
import { SUPPORTED_LANGUAGES } from '../../i18n/languages';
import { hasTexts } from '../../i18n/texts';
import { Icon } from '../../ui/icon';
import { leaveSettingsSection } from '../settings/settings-rows';
import { changeLanguage } from './apply-language';

/** The languages of the game, each by its own name. A choice leads back to the front page of the settings. */
export function LanguageGrid() {
  // A career without a choice counts as "auto". If that comes to "de", the first button gets the
  // German flag and the mark, and the German button stays unmarked.
  const chosen = String(state.settings.language || 'auto');
  const current = getCurrentLanguage();
  const flag = SUPPORTED_LANGUAGES.find(({ code }) => code === current)?.flag ?? '🌍';
  return (
    <div id="settings-language-grid" class="grid grid-cols-2 gap-2 pt-2 large-text:grid-cols-1">
      <Choice isOn={chosen === 'auto'} code="auto" flag={flag} name={inLanguage('Phone Default')} />
      {SUPPORTED_LANGUAGES.filter(({ code }) => hasTexts(code)).map(({ code, native, flag }) => (
        <Choice
          key={code}
          isOn={chosen !== 'auto' && code === current}
          code={code}
          flag={flag}
          name={native}
        />
      ))}
    </div>
  );
}

/**
 * The section closes after the new language is in place. If the fetch fails, `changeLanguage`
 * throws and the list stays open.
 */
const choose = async (code: string) => {
  await changeLanguage(code);
  leaveSettingsSection();
};

interface ChoiceProps {
  isOn: boolean;
  code: string;
  flag: string;
  name: string;
}

const Choice = ({ isOn, code, flag, name }: ChoiceProps) => (
  <button
    type="button"
    aria-pressed={isOn}
    class={`relative flex min-h-16 items-center gap-3 rounded-tile border px-4 text-start font-[680] ${isOn ? 'border-violet bg-violet-soft' : 'border-line bg-stage'}`}
    onClick={() => choose(code)}
  >
    <span class="sign text-[20px]">{flag}</span>
    <span translate={false} class="min-w-0 flex-1 break-words leading-tight">
      {name}
    </span>
    {isOn && <Icon name="check" class="absolute end-2.5 top-2.5 text-label text-violet-light" />}
  </button>
);

/*
 * Lets the player pick the theme, accent colour, hero style and font of the site, under a small
 * picture of it. A tap writes the choice straight into the site record through changeSite, which
 * then calls updateUI. The picture and the pressed buttons are both drawn from siteNow, so they
 * follow the same record.
 */
import type { ComponentChildren } from 'preact';
import { capitalised } from '../../../core/format';
import { showToast } from '../../../core/page';
import { MainButton } from '../../../ui/main-button';
import { ScreenHeader } from '../../../ui/screen-header';
import { ACCENTS, FONTS, HERO_STYLES, THEMES } from '../looks';
import { changeSite } from '../publishing';
import { MiniSite } from '../site/mini-site';
import { siteNow } from '../site/site';
import { way } from '../way';
import css from '../website.module.css';

/**
 * Object.keys is typed as plain strings, so its result is cast to this. The cast is sound because
 * the tables of looks are constants without other keys.
 */
type Named<Names extends object> = (keyof Names & string)[];

/** Every choice counts at once and can be seen at the top. */
export function DesignPage() {
  const site = siteNow();
  // Theme and face are the looked-up values and not the stored keys, which is why the buttons
  // below compare them with table entries.
  const { theme, accent, hero, face } = site;
  // The choices are already stored by now. This only confirms them and goes home, so leaving the
  // page another way loses none of them.
  const save = () => {
    showToast('✅ Design Saved!', 'Design updated');
    way.goToTab('home');
  };
  return (
    <>
      <ScreenHeader title="🎨 Design" />
      <div class={css.held}>
        <MiniSite site={site} isLow />
      </div>
      <div class="grid gap-6 px-edge pt-4 pb-4">
        <Group name="Theme" class={css.themes}>
          {(Object.keys(THEMES) as Named<typeof THEMES>).map((key) => {
            // The pressed state compares theme objects by identity, so it works only while siteNow
            // hands out the very object from THEMES. A copy with equal colours would leave every
            // theme unpressed. What gets stored is the key.
            const { background, card, name } = THEMES[key];
            return (
              <button
                key={key}
                type="button"
                aria-pressed={THEMES[key] === theme}
                onClick={() => changeSite({ theme: key })}
              >
                <i style={{ background: `linear-gradient(135deg, ${background}, ${card})` }} />
                {name}
              </button>
            );
          })}
        </Group>
        <Group name="Accent Color" class={css.accents}>
          {ACCENTS.map(([colour, name]) => (
            <button
              key={colour}
              type="button"
              aria-label={name}
              aria-pressed={colour === accent}
              class="finger"
              style={{ '--colour': colour }}
              onClick={() => changeSite({ accentColor: colour })}
            />
          ))}
        </Group>
        <Group name="Hero Style" class={css.options}>
          {HERO_STYLES.map((style) => (
            <button
              key={style}
              type="button"
              aria-pressed={style === hero}
              onClick={() => changeSite({ headerStyle: style })}
            >
              {capitalised(style)}
            </button>
          ))}
        </Group>
        <Group name="Font" class={css.options}>
          {(Object.keys(FONTS) as Named<typeof FONTS>).map((font) => (
            <button
              key={font}
              type="button"
              aria-pressed={FONTS[font] === face}
              style={{ fontFamily: FONTS[font] }}
              onClick={() => changeSite({ font })}
            >
              {capitalised(font)}
            </button>
          ))}
        </Group>
        <MainButton onClick={save}>Save Design</MainButton>
      </div>
    </>
  );
}

interface GroupProps {
  name: string;
  /**
   * Lands on the box around the buttons, not on the fieldset, and so decides how they are laid
   * out.
   */
  class?: string;
  children: ComponentChildren;
}

/**
 * A fieldset with a legend gives the buttons a common name for screen readers. The class is
 * renamed because that word is reserved in JavaScript.
 */
const Group = ({ name, class: look, children }: GroupProps) => (
  <fieldset>
    <legend class="label mb-2.5">{name}</legend>
    <div class={look}>{children}</div>
  </fieldset>
);

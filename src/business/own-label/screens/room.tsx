/*
 * Supplies the frame, panels, buttons, logos and status words that the label's screens are put
 * together from. Colour travels as CSS custom properties: Room and InLabelColours turn the label's
 * theme into variables on a wrapping div, and whatever is drawn inside inherits them. A piece
 * placed outside such a wrapper does not get the label's values. Nothing here keeps state; taps go
 * back to the caller through callbacks.
 */
import type { ComponentChildren } from 'preact';
import { pickImage } from '../../../core/page';
import type { LabelRelease, OwnedLabel, RosterArtist } from '../../../core/record/own-label';
import { forThisCareer } from '../../../core/this-career';
import { inLanguage, inSense } from '../../../i18n/in-language';
import { drawn } from '../../../i18n/sentence';
import { Cover } from '../../../ui/cover';
import { Icon } from '../../../ui/icon';
import { Page } from '../../../ui/page';
import { WideButton, type WideButtonProps } from '../../../ui/wide-button';
import { lblTermColor, lblTermLabel, lblWeeksLeft } from '../contracts';
import { plaqueOf } from '../releases';
import { accentForShapes, accentForText, type LabelTheme, lblTheme, letterOn } from '../theme';
import css from './label.module.css';

/**
 * Shapes and text get separately adapted accents, so the raw accent is never set as a variable.
 * The letter colour in --on-accent is worked out from the adapted shape colour, because that is
 * the fill the letters stand on. The violet names are set too, so that classes such as
 * border-violet and bg-violet-soft follow the label.
 */
export const coloursOf = ({ accent, a, b, glow }: LabelTheme) => ({
  '--accent': accentForShapes(accent),
  '--color-violet': accentForShapes(accent),
  '--color-violet-light': accentForText(accent),
  '--color-violet-pale': accentForText(accent),
  '--color-violet-soft': `color-mix(in srgb, ${accentForShapes(accent)} 18%, transparent)`,
  '--accent-ink': accentForText(accent),
  '--on-accent': letterOn(accentForShapes(accent)),
  '--accent-glow': glow,
  '--panel-a': a,
  '--panel-b': b,
});

interface RoomProps {
  /**
   * Null is allowed and goes to lblTheme unchanged, so a page can be drawn without a label.
   */
  label: OwnedLabel | null;
  title: ComponentChildren;
  children: ComponentChildren;
}

/** A page of the label in its colours. The way back stands in the header. */
export const Room = ({ label, title, children }: RoomProps) => (
  <div class={css.room} style={coloursOf(lblTheme(label))}>
    <Page title={title}>{children}</Page>
  </div>
);

/** The sheets of the label lie outside its rooms, so they bring its colours along. */
export const InLabelColours = ({ label, children }: Pick<RoomProps, 'label' | 'children'>) => (
  <div class="contents" style={coloursOf(lblTheme(label))}>
    {children}
  </div>
);

export const Panel = ({ children, class: more = '' }: { children: ComponentChildren; class?: string }) => (
  <section class={`${css.panel} mt-3 ${more}`}>{children}</section>
);

/**
 * The look stands after the spread, so one passed by the caller is overridden.
 */
export const GoButton = (props: WideButtonProps) => <WideButton {...props} look={css.go!} />;

/** Many logos are cut out. */
export const pickLogo = (): Promise<string | null> => forThisCareer(pickImage({ keepsTransparency: true }));

/**
 * An uploaded picture wins over the icon. The icon grows with the tile: at the default 48 its font
 * size is 48 * 0.42 = 20.16px. Just a leading fa- is cut off, so fa-crown becomes crown and a name
 * without the prefix stays as it is.
 */
export const Logo = ({
  label,
  size = 48,
}: {
  /**
   * Asking for two fields lets a caller pass an altered copy, as Imprint does to show a building.
   */
  label: Pick<OwnedLabel, 'logoImage' | 'iconFa'>;
  size?: number;
}) =>
  label.logoImage ? (
    <Cover src={label.logoImage} size={size} />
  ) : (
    <span
      class={`${css.accent} grid shrink-0 place-items-center rounded-[26%] bg-riser`}
      style={{ width: `${size}px`, height: `${size}px`, fontSize: `${size * 0.42}px` }}
    >
      <Icon name={label.iconFa.replace(/^fa-/, '')} />
    </span>
  );

/** Icons are stored with their old prefix. */
export const LabelIcon = ({ icon, color }: { icon: string; color?: string }) => (
  <span
    class="grid size-11 shrink-0 place-items-center rounded-[13px] bg-white/7 text-[17px]"
    style={{ color }}
  >
    <Icon name={icon.replace(/^fa-/, '')} />
  </span>
);

export function MoodWord({ mood }: { mood: number }) {
  // The lower bounds are inclusive: 70 is Happy, 69 and 40 are Restless, 39 is Unhappy.
  const [word, tone] =
    mood >= 70 ? ['Happy', 'text-up'] : mood >= 40 ? ['Restless', 'text-gold'] : ['Unhappy', 'text-down'];
  return <span class={tone}>{inSense(word, 'an artist')}</span>;
}

/** How long an artist's contract still lasts. */
export const TermLeft = ({ artist }: { artist: RosterArtist }) => (
  <span style={{ color: lblTermColor(artist) }}>
    {lblWeeksLeft(artist) ? drawn`${inLanguage(lblTermLabel(artist))} left` : 'Expired'}
  </span>
);

/** Nothing for a record that has no plaque yet. */
export function ReleasePlaque({ release }: { release: LabelRelease }) {
  const plaque = plaqueOf(release);
  if (!plaque) return null;
  return (
    <b class="flex items-center gap-1.5 text-small" style={{ color: plaque.color }}>
      <Icon name="compact-disc" />
      <span>{plaque.name}</span>
    </b>
  );
}

interface ChoiceChipProps {
  /**
   * The caller holds the choice. The chip keeps none, so a tap changes nothing until isOn comes
   * back different.
   */
  isOn: boolean;
  onClick: () => void;
  children: ComponentChildren;
}

/** One of several things to choose from. The chosen one is filled with the label's colour. */
export const ChoiceChip = ({ isOn, onClick, children }: ChoiceChipProps) => (
  <button
    type="button"
    aria-pressed={isOn}
    class={`finger max-w-full shrink-0 whitespace-nowrap rounded-full border px-3.5 py-2 font-[640] text-[13px] large-text:whitespace-normal ${isOn ? css.chosen : 'border-line bg-stage'}`}
    onClick={onClick}
  >
    {children}
  </button>
);

/**
 * The lower bounds are inclusive: 80 gives text-up, 60 to 79 text-gold, 59 and below text-down.
 * ReviewCard uses it for the number and for the verdict, so the two share a tone.
 */
export const qualityTone = (quality: number): string =>
  quality >= 80 ? 'text-up' : quality >= 60 ? 'text-gold' : 'text-down';

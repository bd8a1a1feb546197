/*
 * Lets the player change how the label is run, named and coloured, or close it. Most controls read
 * their value from the label and pass a change straight to choose or to a function of the settings
 * module. Typed text is the exception: tagline, accent and name are kept as local drafts and
 * handed over on blur or at the press of a button. Picking a logo and closing the label take
 * several steps, where the order and the checks in between matter.
 */
import type { ComponentChildren } from 'preact';
import { useEffect, useId, useState } from 'preact/hooks';
import { counted } from '../../../common/counted';
import { capitalised } from '../../../core/format';
import { open } from '../../../core/page';
import type { OwnedLabel } from '../../../core/record/own-label';
import { state } from '../../../core/state';
import { MASTER_GENRES } from '../../../data/genres';
import { inSense } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { confirmSheet } from '../../../shell/overlays/question';
import { Icon } from '../../../ui/icon';
import { PlainButton } from '../../../ui/plain-button';
import { Switch } from '../../../ui/switch';
import { AUTOMATION, lblToggleAutomation } from '../delegation';
import { showTab } from '../desk';
import { LONGEST_NAME } from '../found';
import { lblMoney } from '../money-text';
import {
  choose,
  LONGEST_TAGLINE,
  lblConfirmDissolve,
  lblRename,
  lblSaveTagline,
  lblSetAccent,
  lblSetFinish,
  lblSetTheme,
  lblSetVibe,
  REBRAND,
} from '../settings';
import { LBL_FINISHES, LBL_PALETTE, LBL_THEMES, LBL_VIBES } from '../tables.data';
import { lblFinish, lblTheme, lblThemeFrom } from '../theme';
import css from './label.module.css';
import { ChoiceChip, LabelIcon, Logo, Panel, pickLogo } from './room';

/**
 * The names keep the fa- prefix because they are stored as label.iconFa and compared with it.
 * There are 8 + 7 + 1 = 16 of them, which fills two rows of the eight-column grid.
 */
const ICONS = [
  ...[
    'fa-crown',
    'fa-record-vinyl',
    'fa-compact-disc',
    'fa-bolt',
    'fa-fire',
    'fa-star',
    'fa-gem',
    'fa-skull',
  ],
  ...['fa-anchor', 'fa-feather', 'fa-moon', 'fa-sun', 'fa-tower-broadcast', 'fa-headphones', 'fa-guitar'],
  'fa-microphone',
];

interface LabelProps {
  label: OwnedLabel;
}

/**
 * Genre and the Soundify switch are set through choose by field name, while the philosophy has its
 * own function. Just the first twelve genres are offered, so a label whose genre lies beyond them
 * shows no chip as chosen.
 */
export const SettingsSection = ({ label }: LabelProps) => (
  <>
    <Operations label={label} />
    <Identity label={label} />
    <Colours label={label} />
    <Card title="Genre Focus">
      <div class="flex flex-wrap gap-2">
        {MASTER_GENRES.slice(0, 12).map((genre) => (
          <ChoiceChip key={genre} isOn={genre === label.genre} onClick={() => choose(label, 'genre', genre)}>
            {genre}
          </ChoiceChip>
        ))}
      </div>
    </Card>
    <Card title="Operating Philosophy">
      {LBL_VIBES.map(({ id, name, desc }) => (
        <Option
          key={id}
          isOn={id === label.vibe}
          name={name}
          line={desc}
          onClick={() => lblSetVibe(label, id)}
        />
      ))}
    </Card>
    <Panel>
      <OnOff
        name="Show my music on Soundify"
        line="Your own catalogue counts toward the label's public listener numbers."
        isOn={label.showOwnMusic}
        onChange={(isOn) => choose(label, 'showOwnMusic', isOn)}
      />
    </Panel>
    <Rename label={label} />
    <Close label={label} />
  </>
);

/**
 * The line is optional here, and its paragraph is left out when none is given. The heading is an
 * h2, so each card appears in the page's outline.
 */
const Card = ({ title, line, children }: { title: string; line?: string; children: ComponentChildren }) => (
  <Panel>
    <h2 class="label">{title}</h2>
    {line && <p class="small mt-1.5">{line}</p>}
    <div class="mt-3">{children}</div>
  </Panel>
);

interface OnOffProps {
  name: string;
  line: string;
  isOn: boolean;
  /**
   * Gets the new position of the switch. Operations ignores it and toggles by key, whereas the
   * Soundify row stores it.
   */
  onChange: (isOn: boolean) => void;
}

/** A tap anywhere on the row flips the switch. */
function OnOff({ name, line, isOn, onChange }: OnOffProps) {
  // Ties the row to its own switch. Several of these rows stand on one screen, and with a shared
  // id a tap on any row would reach the first switch.
  const id = useId();
  return (
    <label for={id} class="flex items-center gap-4 py-2.5">
      <span class="min-w-0 flex-1">
        <b class="block">{name}</b>
        <span class="small block">{line}</span>
      </span>
      <Switch id={id} isOn={isOn} label={name} onChange={onChange} />
    </label>
  );
}

interface OptionProps {
  isOn: boolean;
  name: string;
  line: string;
  onClick: () => void;
  /**
   * An inline background given here beats the bg-violet-soft class. The finishes use it for their
   * preview, so a chosen finish is told by its border, its coloured name and the check mark.
   */
  style?: Record<string, string>;
}

const Option = ({ isOn, name, line, onClick, style }: OptionProps) => (
  <button
    type="button"
    aria-pressed={isOn}
    class={`mt-2 flex w-full items-center gap-3 rounded-tile border p-3 text-start ${isOn ? 'border-violet bg-violet-soft' : 'border-line'}`}
    style={style}
    onClick={onClick}
  >
    <span class="min-w-0 flex-1">
      <b class={`block ${isOn ? css.accent : ''}`}>{name}</b>
      <span class="small block">{line}</span>
    </span>
    {isOn && <Icon name="check" class={css.accent} />}
  </button>
);

/**
 * The heading and icon follow the master switch alone: with it off they say Manual Mode even if
 * other switches in the list are on. The rows come from AUTOMATION, whose keys are used both to
 * read label.automation and to toggle it.
 */
const Operations = ({ label }: LabelProps) => (
  <Panel>
    <div class="mb-2 flex items-start gap-3">
      <p class="min-w-0 flex-1">
        <span class="label block">Label Operations</span>
        <b class="title mt-1.5 block">{label.automation.master ? 'CEO Mode' : 'Manual Mode'}</b>
        <span class="small mt-1 block">Choose what your staff can handle without asking you.</span>
      </p>
      <LabelIcon
        icon={label.automation.master ? 'building-circle-check' : 'hand-pointer'}
        color="var(--accent-ink)"
      />
    </div>
    <div class="divide-y divide-line">
      {AUTOMATION.map(([key, name, line]) => (
        <OnOff
          key={key}
          name={name}
          line={line}
          isOn={label.automation[key]}
          onChange={() => lblToggleAutomation(label, key)}
        />
      ))}
    </div>
  </Panel>
);

/**
 * Shows the uploaded logo or, without one, the icon picker. Clearing the logo stores null, which
 * brings the picker back with the icon the label had, since iconFa is not touched. An icon's
 * spoken name is made from its key: fa-tower-broadcast is turned into "tower broadcast" before it
 * is capitalised.
 */
function Identity({ label }: LabelProps) {
  // Typing changes this draft alone; the label gets it when the field loses focus. The fallback
  // keeps the field's value a string when no tagline is stored.
  const [tagline, setTagline] = useState(label.tagline ?? '');
  const replace = async () => {
    const picture = await pickLogo();
    // A pick without a picture changes nothing. The player may also have closed or replaced the
    // label while the picker was open, so the picture is stored only if this very object is still
    // the owned one. The comparison is by identity, so another label does not pass even with the
    // same name.
    if (picture && state.ownedLabel === label) choose(label, 'logoImage', picture);
  };
  return (
    <Card title="Identity">
      <div class="flex items-center gap-4">
        <Logo label={label} size={84} />
        <div class="grid min-w-0 flex-1 gap-2">
          <PlainButton onClick={replace}>{label.logoImage ? 'Replace logo' : 'Upload logo'}</PlainButton>
          {label.logoImage && (
            <PlainButton onClick={() => choose(label, 'logoImage', null)}>Use an icon instead</PlainButton>
          )}
        </div>
      </div>
      {!label.logoImage && (
        <>
          <p class="small mt-4 mb-2">Icon</p>
          <div class="grid grid-cols-8 gap-1.5">
            {ICONS.map((icon) => (
              <button
                key={icon}
                type="button"
                aria-label={inSense(capitalised(icon.replace('fa-', '').replaceAll('-', ' ')), 'graphic')}
                aria-pressed={icon === label.iconFa}
                class={`finger grid aspect-square place-items-center rounded-[11px] ${icon === label.iconFa ? css.go : 'bg-riser'}`}
                onClick={() => choose(label, 'iconFa', icon)}
              >
                <Icon name={icon} />
              </button>
            ))}
          </div>
        </>
      )}
      <label for="label-tagline" class="small mt-4 mb-2 block">
        Tagline
      </label>
      <input
        id="label-tagline"
        type="text"
        dir="auto"
        maxLength={LONGEST_TAGLINE}
        placeholder="Say something about the label"
        class={css.field}
        value={tagline}
        onInput={({ currentTarget }) => setTagline(currentTarget.value)}
        onBlur={() => lblSaveTagline(label, tagline)}
      />
    </Card>
  );
}

/**
 * Offers four ways to the same accent: palette, typed value, colour picker and preset theme. The
 * marks compare accents and not ids, so a theme counts as chosen whenever the current accent
 * equals its own, however that accent was set.
 */
function Colours({ label }: LabelProps) {
  const { accent, name } = lblTheme(label);
  // Holds what stands in the text field, which may be half a colour such as #7c3. It reaches the
  // label only through the Set button.
  const [typed, type] = useState(accent);
  // The initial value of useState counts just once, so without this effect the field would keep
  // the old text after a tap on the palette or a theme. It runs when the accent changes and not on
  // typing, so a draft is not overwritten midway.
  useEffect(() => type(accent), [accent]);
  return (
    <>
      <Card title="Accent Colour">
        <p class="mb-3 flex items-center gap-3">
          <i class="size-9 rounded-[10px]" style={{ background: accent }} />
          <b class="flex-1">{name}</b>
          <span class="small">{accent.toUpperCase()}</span>
        </p>
        <div class="grid grid-cols-8 gap-2">
          {LBL_PALETTE.map((colour) => (
            <button
              key={colour}
              type="button"
              aria-label={colour}
              aria-pressed={colour === accent}
              class={`finger aspect-square rounded-[10px] border-2 ${colour === accent ? 'border-white' : 'border-transparent'}`}
              style={{ background: colour }}
              onClick={() => lblSetAccent(label, colour)}
            />
          ))}
        </div>
        <div class="mt-3 flex items-center gap-2">
          <input
            type="text"
            dir="auto"
            aria-label="Accent Colour"
            maxLength={7}
            placeholder="#7c3aed"
            class={`${css.field} min-w-0 flex-1`}
            value={typed}
            onInput={({ currentTarget }) => type(currentTarget.value)}
          />
          <input
            type="color"
            aria-label="Custom accent color"
            class="size-12 shrink-0 rounded-tile"
            value={accent}
            onChange={({ currentTarget }) => lblSetAccent(label, currentTarget.value)}
          />
          <div class="shrink-0">
            <PlainButton onClick={() => lblSetAccent(label, typed)}>Set</PlainButton>
          </div>
        </div>
        <p class="small mt-3">Any colour you like. Nothing is locked.</p>
      </Card>
      <Card title="Preset Themes">
        <div class="grid grid-cols-2 gap-2">
          {LBL_THEMES.map((theme) => {
            // The preview mixes each theme's accent with the finish now in use, so all the cards
            // change when another finish is chosen.
            const { a, b } = lblThemeFrom(theme.accent, label.cardFinish);
            return (
              <button
                key={theme.id}
                type="button"
                aria-pressed={theme.accent === accent}
                class="flex min-h-16 items-end justify-between rounded-tile border border-line p-3 text-start"
                style={{ background: `linear-gradient(150deg, ${a}, ${b})`, color: theme.accent }}
                onClick={() => lblSetTheme(label, theme.id)}
              >
                <b class="min-w-0">{theme.name}</b>
                {theme.accent === accent && <Icon name="check" />}
              </button>
            );
          })}
        </div>
      </Card>
      <Card title="Card Finish" line="How strongly your colour bleeds into the panels.">
        {LBL_FINISHES.map((finish) => {
          // The reverse of the theme cards: the accent stays and the finish varies. The chosen one
          // is found by comparing objects, so lblFinish has to return the entry of LBL_FINISHES
          // itself; a copy would leave every option unmarked.
          const { a, b } = lblThemeFrom(accent, finish.id);
          return (
            <Option
              key={finish.id}
              isOn={finish === lblFinish(label.cardFinish)}
              name={finish.name}
              line={finish.desc}
              style={{ background: `linear-gradient(150deg, ${a}, ${b})` }}
              onClick={() => lblSetFinish(label, finish.id)}
            />
          );
        })}
      </Card>
    </>
  );
}

/**
 * The money in the text comes from REBRAND, but the 3 prestige is written out, so a different
 * prestige cost has to be changed here as well.
 */
function Rename({ label }: LabelProps) {
  // Starts as the current name and stays a draft until Rebrand is pressed. Leaving the field does
  // not save it, unlike the tagline.
  const [name, setName] = useState(label.name);
  return (
    <Card title="Rename Label" line={sentence`Costs ${lblMoney(REBRAND)} and 3 prestige.`}>
      <input
        type="text"
        dir="auto"
        aria-label="Label Name"
        maxLength={LONGEST_NAME}
        class={`${css.field} mb-3`}
        value={name}
        onInput={({ currentTarget }) => setName(currentTarget.value)}
      />
      <PlainButton onClick={() => lblRename(label, name)}>Rebrand</PlainButton>
    </Card>
  );
}

/**
 * Asks before dissolving the label and words the question by the state of the bank, so the player
 * sees what happens to the money first.
 */
function Close({ label }: LabelProps) {
  const { name, bank, roster } = label;
  const close = () => {
    const contracts = counted(roster.length, 'artist contract');
    // A debt is negated to read as a positive amount: a bank of -2500 is shown as a debt of 2500.
    // Exactly 0 takes the other branch and returns 0 to the player.
    confirmSheet(
      bank < 0
        ? sentence`${contracts} terminate and its debt of ${lblMoney(-bank)} is forgotten.`
        : sentence`${contracts} terminate and ${lblMoney(bank)} returns to your personal cash.`,
      () => {
        // Runs only once the player agrees. The label is dissolved before either change of screen,
        // and the hub is opened last.
        lblConfirmDissolve(label);
        showTab('dashboard');
        open('openLabelHub');
      },
      { title: sentence`Dissolve ${name}?`, yesLabel: 'Dissolve Label', noLabel: 'Cancel' },
    );
  };
  return (
    <Card
      title="Close the Label"
      line="All contracts terminate, all staff are let go, and the bank balance returns to your personal cash."
    >
      <PlainButton danger onClick={close}>
        {sentence`Dissolve ${name}`}
      </PlainButton>
    </Card>
  );
}
